/*
 * Sorts cart lines by whether they can be bought, and turns cart lines or a flash-sale item into
 * one common shape for checkout. `splitDataError` comes first: its three lists go into
 * `updateEnabledData`, which switches lines on or off to match. `checkoutItem` stands apart and
 * needs neither. Switched lines are copies, and the others stay the same objects.
 */
import { isRecord } from '@/core/errors/isRecord';
import type { RootState } from '@/core/store/RootState';
import type { CartMirrorLine } from '@/state/cart/cart';
import type { FlashSaleCheckoutParams } from '@/state/checkout/navigationParams';
import {
  getFinalMemberPrice,
  getStoreStock,
  type LegacyBranches,
  selectedLines,
  skuCodeOf,
} from './cartRules';

type Lines = readonly CartMirrorLine[];
type Sku = CartMirrorLine['productSKU'];

export type CartLineSplitEntry = ReturnType<typeof getStoreStock> & { data: CartMirrorLine };

type CartLineSplit = Record<'available' | 'notActive' | 'emptyStock', CartLineSplitEntry[]>;

export interface CheckoutLine {
  id: string;
  name: string;
  image: string;
  /** Of a cart line. */
  variant?: NonNullable<Sku['product']>['variants'][number];
  /** Of a flash-sale item. */
  variantStrings?: string[];
  quantity: number;
  price: number;
  productSKU: Sku | null;
}

/**
 * An inactive product counts as inactive whatever its stock. Otherwise one branch with stock is
 * enough: counts of 0 and null give `available`, since null is read as 1, while an empty list
 * gives `emptyStock`.
 */
function groupOf({ data, closestStocks }: CartLineSplitEntry): keyof CartLineSplit {
  if (!data.productSKU.isActive) return 'notActive';
  // The shop gives no count where it has plenty.
  return closestStocks.some(({ stock_item }) => (stock_item ?? 1) >= 1) ? 'available' : 'emptyStock';
}

function splitDataError(lines: Lines, selectedGroupId: string | undefined, legacyBranches?: LegacyBranches) {
  const split: CartLineSplit = { available: [], notActive: [], emptyStock: [] };
  for (const line of lines) {
    const entry = { ...getStoreStock(selectedGroupId, legacyBranches, line), data: line };
    split[groupOf(entry)].push(entry);
  }
  return split;
}

function updateEnabledData(lines: Lines | undefined, { available, notActive, emptyStock }: CartLineSplit) {
  // Lines are matched by SKU code, so the split may come from other copies of the lines.
  const codesOf = (entries: CartLineSplitEntry[]) => new Set(entries.map(({ data }) => skuCodeOf(data)));
  const buyable = codesOf(available);
  const unbuyable = codesOf([...notActive, ...emptyStock]);
  const cart = lines?.map((line) => {
    if (!line.enabled && buyable.has(skuCodeOf(line))) return { ...line, enabled: true };
    // Switching a line off also drops its selection. Switching it on again above does not select
    // it.
    if (line.enabled && unbuyable.has(skuCodeOf(line))) return { ...line, enabled: false, selected: false };
    return line;
  });
  // Untouched lines keep their identity, so comparing references finds a change. Without lines,
  // `cart` is undefined and the answer is false.
  return { isAnyChange: cart?.some((line, index) => line !== lines?.[index]) ?? false, cart };
}

const fromCartLine = ({ id = '', quantity, productSKU }: CartMirrorLine): CheckoutLine => ({
  id,
  name: productSKU.product?.name ?? '',
  image: productSKU.images?.[0]?.large ?? '',
  variant: productSKU.product?.variants[0],
  quantity,
  price: getFinalMemberPrice(productSKU.prices),
  productSKU,
});

/** The product page and the product list each hand over a record of their own shape. */
const textAt = (record: unknown, key: string) =>
  isRecord(record) && typeof record[key] === 'string' ? record[key] : '';

/**
 * Missing fields become empty text or a price of 0, and absent variant texts are dropped. The
 * quantity is fixed at one.
 */
const fromFlashSale = ({ newData: item }: FlashSaleCheckoutParams['item']): CheckoutLine => ({
  id: item?.id ?? '',
  name: item?.name ?? '',
  image: Array.isArray(item?.images) ? textAt(item.images[0], 'large') : '',
  variantStrings: ['variant_1', 'variant_2', 'variant_color']
    .map((key) => textAt(item?.variants, key))
    .filter(Boolean),
  quantity: 1,
  price: item?.price ?? 0,
  productSKU: null,
});

function checkoutItem(source: Lines | Pick<RootState['navigationParams'], 'params'> = []): CheckoutLine[] {
  // An array has no `params`, which tells cart lines from navigation state. Navigation state
  // without a flash sale gives an empty list.
  if (!('params' in source)) return selectedLines(source).map(fromCartLine);
  return source.params?.flashSale ? [fromFlashSale(source.params.item)] : [];
}

export const CartLineUtils = { splitDataError, updateEnabledData, checkoutItem };
