/*
 * Decides which sections a product page has and fills them from the page's state. Three functions
 * return views by key: banners first, then the offer, then what is there to read. A condition that
 * fails leaves a falsy value under its key, which `ProductSections` filters out before it builds
 * the tabs. The functions hold no state and call no hooks, so they can be run at every draw.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { AfterFirstDraw } from '@/components/layout/AfterFirstDraw';
import { AppText } from '@/components/text/AppText';
import type { ProductDetail } from '@/features/product/useProduct';
import { ProductReviewSectionView } from '@/features/reviews/ProductReviewSectionView';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { ProductFAQSectionView } from '../faq/ProductFAQSectionView';
import { FlashSale } from '../flash-sale/FlashSale';
import { DetailRow } from '../sections/DetailRow';
import { InactiveWarning, LotPurchase, PromotionBanner } from '../sections/notices';
import { PdpDescription } from '../sections/PdpDescription';
import { PdpPrice } from '../sections/PdpPrice';
import { ProductListSectionView } from '../sections/ProductListSectionView';
import { ProductStockBannerView, Type } from '../sections/ProductStockBannerView';
import { ProductStockSectionView } from '../stock-section/ProductStockSectionView';
import { DetailColorAndVariant } from '../variants/DetailColorAndVariant';
import type { ProductPage } from './useProductDetailScreen';

/** By key, in the order of the page. A section that is left out has no view. */
type Sections = Record<string, ReactNode>;

/**
 * These depend on the moment: a flash sale, a promotion's end or the state of the stock can bring
 * them and take them away.
 */
export function bannerSections({ shown, stock, flashSale }: ProductPage, { event }: ProductDetail): Sections {
  const { sku, entry, isArchived } = shown;
  // Tests for a number and not for truth, so a promotion with 0 left still has its banner, while
  // null means there is none.
  const promotion = typeof entry.price?.promoEndTimeRemaining === 'number' && (
    <PromotionBanner promoName={entry.price.promoName} period={shown.promotionPeriod} />
  );
  // The warning takes the promotion's place when the SKU is missing or not active. Unknown stock
  // shows a spinner while the branches are awaited and a retry after that. The sold-out banner
  // takes its date from the first stock entry of a main warehouse and goes without one if there is
  // none.
  return {
    FlashSale: event && <FlashSale data={event} onTimerEnd={flashSale.onTimerEnd} />,
    CountDown: sku?.isActive ? promotion : <InactiveWarning isArchived={isArchived} />,
    LoadFailure:
      stock.isUnknown &&
      (shown.isAwaitingBranches ? (
        <LoadingIndicator />
      ) : (
        <RetryView message={translate('error.undefined')} onRetry={shown.refresh} />
      )),
    StockBanner: stock.isSoldOut && (
      <ProductStockBannerView
        type={sku?.isComingSoon ? Type.COMING_SOON : Type.SOLD_OUT}
        availableDate={sku?.stocks.find(({ isMainWarehouse }) => isMainWarehouse)?.stockAvailableAt}
      />
    ),
  };
}

/**
 * What the customer needs to choose and buy. The name and the detail row are there for every
 * product; the others depend on the SKU, the stock or the product's information.
 */
export function offerSections(page: ProductPage, product: ProductDetail): Sections {
  // The rating's press is wrapped in a function of its own, so that whatever the row passes along
  // does not reach `openReviews` as an argument.
  const { shown, stock, links } = page;
  // An archived product loses its price and the contact for larger orders, and the picker is told
  // that it is inactive.
  const { sku, isArchived } = shown;
  const info = product.detail?.info;
  // A failed tier matters just when the flash sale brings no price of its own, since that price
  // would replace the tier's anyway. An event price of 0 counts as none, as in `priceEntryOf`. The
  // stock section brings its own `AfterFirstDraw`, because `ProductSections` adds one to the
  // reading sections alone.
  return {
    Title: (
      <AppText testID="txtPdpName" role="heading" font="base16PoppinsRegular" style={styles.name}>
        {product.name}
      </AppText>
    ),
    Price: !isArchived && (
      <>
        <PdpPrice
          item={shown.entry}
          isAwaited={!shown.isTierSettled}
          watched={page.watchlist.watched}
          onPressShare={page.sharing.share}
          onpressAddToWatchlist={page.watchlist.toggle}
        />
        {shown.hasTierFailed &&
          !product.event?.price &&
          (shown.isTierLoading ? (
            <LoadingIndicator />
          ) : (
            <RetryView message={translate('detail_product.tier_unknown')} onRetry={shown.refresh} />
          ))}
      </>
    ),
    Detail: (
      <DetailRow
        ratingData={{ amountRating: product.reviewSummary?.rating, totalReview: product.reviewTotal ?? 0 }}
        sku={sku?.id ?? ''}
        isCodAvailable={stock.isCodAvailable}
        onPressRating={() => links.openReviews()}
        onCopySuccess={(message) => page.toast.current?.showAlert({ imageType: 'Success', message })}
        onCopyFailure={(message) => page.toast.current?.showAlert({ imageType: 'Error', message })}
      />
    ),
    ColorPicker: sku && (
      <DetailColorAndVariant
        skus={product.skus}
        skuId={sku.id}
        variants={product.variants}
        productInactive={isArchived}
        hideAllColorOrVariant={Boolean(product.event)}
        onPress={shown.chooseSku}
        onPressShowAllVariant={page.openVariantSheet}
      />
    ),
    Stock: sku && stock.groupStock && (
      <AfterFirstDraw>
        <ProductStockSectionView
          stock={stock.groupStock}
          stores={sku.stores}
          branches={shown.branches}
          stockGroups={stock.stockGroups}
          onRetryStockGroups={stock.retryStockGroups}
          onUpdateBranch={stock.changeGroup}
          onPressRemindMe={stock.openReminder}
          onPressPreOrder={stock.openPreOrder}
          onContactPress={links.openBranchContact}
        />
      </AfterFirstDraw>
    ),
    LotPurchase: info && (
      <LotPurchase additionalInfo={info} onPressContact={isArchived ? undefined : links.openSalesContact} />
    ),
  };
}

/**
 * The keys returned here also tell `ProductSections` which sections to space out and draw late, so
 * moving a section to another function changes how it is mounted.
 */
export function readingSections(page: ProductPage, product: ProductDetail): Sections {
  const { shown, links, reviews, questions, similarProducts, boughtTogether } = page;
  // Reviews have a view even when the list is empty or has failed, as they can also be added and
  // filtered there. Questions and the two product lists are left out while empty, and their tabs
  // with them.
  return {
    Description: product.detail && (
      <PdpDescription
        product={product}
        selectedSku={shown.sku}
        onPressBrand={links.openBrand}
        onPressReadMore={links.openDescription}
      />
    ),
    Review: (
      <ProductReviewSectionView
        testID="viewProductReview"
        dataSummary={product.reviewSummary}
        dataReview={reviews.list}
        isLoadingDataReviews={reviews.isLoading}
        failure={reviews.failure}
        currentRating={reviews.rating}
        disableAddReview={shown.isArchived}
        onAddReview={reviews.actions.onAddReview}
        onHelpful={reviews.actions.onHelpful}
        onReport={reviews.actions.onReport}
        onFilterPress={reviews.load}
        onMorePress={links.openReviews}
      />
    ),
    Faq: questions.length > 0 && (
      <ProductFAQSectionView testID="viewProductFaq" data={questions} onLoadMore={links.openQuestions} />
    ),
    ProductRelated: similarProducts.length > 0 && (
      <ProductListSectionView
        testID="viewProductRelated"
        title="Produk Serupa"
        data={similarProducts}
        onPressItem={links.openProduct}
      />
    ),
    ProductPopular: boughtTogether.length > 0 && (
      <ProductListSectionView
        testID="viewProductPopular"
        title="Produk Sering Dibeli Bersama"
        data={boughtTogether}
        onPressItem={links.openProduct}
      />
    ),
  };
}

/**
 * The name has no padding below, so the distance to the price is left to the section that follows.
 */
const styles = StyleSheet.create({
  name: { paddingHorizontal: theme.space.large, paddingTop: theme.space.medium },
});
