/*
 * Mounts the sheets and pop-ups of the product page. Each exists just while its condition holds,
 * so it starts afresh when opened again, and closing goes back through the page's state.
 */
import type { ProductDetail } from '@/features/product/useProduct';
import { StockFavouriteView } from '@/features/stock/reminder-sheet/StockFavouriteView';
import { FlashSaleStatusPopUp } from '../flash-sale/FlashSaleStatusPopUp';
import { ProductVariantBottomSheet } from '../variants/ProductVariantBottomSheet';
import type { ProductPage } from './useProductDetailScreen';

export function PageSheets({ page, product }: { page: ProductPage; product: ProductDetail }) {
  // The reminder's tab is compared with undefined because tab 0 is a valid one to open on.
  const { shown, stock, flashSale, links } = page;
  // Loading counts just until the first data, so a later refresh leaves the list standing.
  // Preorder is offered when the goods are available online but not in the chosen group.
  const { groupStock, stockInfo } = stock;
  return (
    <>
      {page.isVariantSheetOpen && (
        <ProductVariantBottomSheet
          variants={product.variants}
          closestLocation={stock.group}
          selectedSkuId={shown.sku?.id}
          branches={shown.branches}
          onClose={page.closeVariantSheet}
          onPressApply={links.openProduct}
        />
      )}
      {stock.sheetTab !== undefined && shown.sku && (
        <StockFavouriteView
          skuId={shown.sku.id}
          email={shown.email}
          dataStocks={stockInfo.data}
          isLoadStock={stockInfo.isLoading && !stockInfo.data}
          failure={stockInfo.failure}
          enablePreorder={groupStock?.isOnlineAvailable && !groupStock.isGroupAvailable}
          currentIndex={stock.sheetTab}
          onPreorderPress={links.openWebPage}
          onClose={stock.closeReminder}
          closeRemindMeModal={stock.closeReminder}
        />
      )}
      {flashSale.status && (
        <FlashSaleStatusPopUp status={flashSale.status} onClosed={flashSale.closeStatus} />
      )}
    </>
  );
}
