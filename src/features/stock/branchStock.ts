/*
 * Turns one branch's stock record into the label, colour and optional test id shown for it. A
 * pre-order or sold-out `stockStatus` decides first; without one the remaining count decides, and
 * a count of 0 falls through to the flag for stock that is expected soon.
 */
import type { ProductDetailFragment } from '@/graphql/generated/operations';
import type { StoreStockType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';

type Sku = ProductDetailFragment['skus'][number];

/** A collection point. */
export type ProductStore = Sku['stores'][number];

/** Only a record that was built from a collection point has `stockStatus`. */
export type BranchStock = Sku['stocks'][number] & { stockStatus?: StoreStockType | null };

export function stockStatusOf(stock: BranchStock): { text: string; color: string; testID?: string } {
  const { stockStatus, stockRemaining, branchId } = stock;
  const soldOut = { text: translate('detail_product.sold2'), color: Colors.black300 };
  if (stockStatus === 'PRE_ORDER') {
    const testID = `txtBranchStockPreorderLekas${branchId}`;
    return { text: translate('detail_product.preorder'), color: Colors.green500, testID };
  }
  if (stockStatus === 'SOLD_OUT') return { ...soldOut, testID: `txtBranchStockSoldLekas${branchId}` };
  // Null has to be handled before the next test: null also differs from 0 and would go into the
  // text as the total. A count of 3 passes both lines and gives the text with 3.
  if (stockRemaining === null) return { text: translate('detail_product.ready'), color: Colors.green500 };
  if (stockRemaining !== 0)
    return { text: translate('detail_product.stock', { total: stockRemaining }), color: Colors.orange500 };
  if (!stock.isStockAvailableSoon) return soldOut;
  return { text: translate('detail_product.available_soon'), color: Colors.orange500 };
}
