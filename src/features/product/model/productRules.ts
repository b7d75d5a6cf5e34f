import { parseHtml } from '@/components/text/parseHtml';
import { calculateDiscount, formatRupiah } from '@/i18n/money';
import type { BranchStockEntry, ProductUi } from './ProductUi';

export function composeName(group: ProductUi['productGroup']): string {
  const name = group?.name ?? '';
  return group?.code ? `${name} - ${group.code}` : name;
}

interface Amounts {
  top?: number | null;
  bottom?: number | null;
}

/** The `top` stands in for a `bottom` that is missing, as in the cart. */
export const amountToPay = (price?: Amounts | null) => price?.bottom || price?.top;

/** Without a final amount, or with 0, the normal one is to pay, and the discount is 100, which no card shows. */
export const pricesOf = (normal?: number | null, final?: number | null) => ({
  priceNormal: formatRupiah(normal ?? 0),
  priceFinal: formatRupiah(final || normal || 0),
  discount: calculateDiscount(normal ?? 0, final ?? 0).discount,
});

/** "15%", or nothing when the product has no discount to show. */
export function discountLabel({ priceNormal, discount }: ProductUi): string | undefined {
  const percent = Number(discount);
  return priceNormal && percent > 0 && percent < 100 ? `${discount}%` : undefined;
}

export const hasPieces = ({ stock_item }: BranchStockEntry) => (stock_item ?? 1) >= 1;

/** The plain text of a description, for its preview. The shop's editor escapes some pasted texts twice. */
export const removeAllHtml = (html?: string | null) =>
  parseHtml((html ?? '').replace(/&amp;(?=#?\w+;)/g, '&'))
    .map((block) => ('runs' in block ? block.runs.map(({ text }) => text).join('') : ''))
    .join(' ')
    .replace(/\s+/g, ' ')
    .trim();

/** Whether any branch at all has the SKU. A stock without a number has no limit. */
export const checkStockAvailableProductSku = (
  sku?: { stocks?: readonly { stockRemaining?: number | null }[] | null } | null,
) => sku?.stocks?.some(({ stockRemaining }) => stockRemaining !== 0) ?? false;
