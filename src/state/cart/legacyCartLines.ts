import type { calculateDiscount } from '@/i18n/money';
import type { RestColor } from '@/state/product/restProduct';

export interface LegacyCartStock {
  readonly IDBranch: number;
  readonly City: string;
  readonly stock: number;
  readonly shortName?: string;
}

/** A line of the phone's own cart. Earlier versions stored only some of these fields. */
export interface LegacyCartItem {
  readonly IDItem: number;
  readonly IDProduct?: number;
  readonly images?: readonly string[];
  readonly nameProduct?: string;
  readonly normalPrice?: number;
  readonly discountPrice?: number;
  readonly objDiscount?: ReturnType<typeof calculateDiscount>;
  readonly isDiscountShow?: boolean;
  readonly colors?: readonly RestColor[];
  readonly amountRating?: number;
  readonly sku?: string;
  /** In grams. */
  readonly weight?: string;
  readonly warranty?: string;
  readonly description?: string;
  readonly youtubeEmbed?: string;
  readonly stock?: readonly LegacyCartStock[];
  readonly Qty?: number;
  readonly IDSKU?: string;
  readonly selected?: boolean;
  readonly enabled?: boolean;
}

type Lines = readonly LegacyCartItem[];

const FULL_LINE_QTY = 99;

const quantityOf = (line: LegacyCartItem) => line.Qty || 1;

export function withSavedCart(stored: Lines, incoming: Lines): Lines {
  const lines = [...stored];
  for (const line of incoming) {
    const marks = { IDSKU: line.sku, selected: true, enabled: true };
    const index = stored.findIndex(({ IDItem }) => IDItem === line.IDItem);
    const known = lines[index];
    if (known) lines[index] = { ...known, ...marks, Qty: quantityOf(known) + quantityOf(line) };
    else lines.push({ ...line, ...marks, Qty: quantityOf(line) });
  }
  return lines;
}

export function withProduct(stored: Lines, line: LegacyCartItem, stock: readonly LegacyCartStock[]): Lines {
  const marks = { weight: line.weight, IDSKU: line.sku, selected: false, enabled: false };
  const known = stored.find(({ IDItem }) => IDItem === line.IDItem);
  if (!known) return [...stored, { ...line, ...marks, stock, Qty: quantityOf(line) }];
  const Qty = known.Qty === FULL_LINE_QTY ? known.Qty : quantityOf(known) + quantityOf(line);
  return stored.map((other) => (other === known ? { ...known, ...marks, Qty } : other));
}

/** Removes one stored line for each given one: an item can be in the cart twice. */
export function withoutLines(stored: Lines, removed: Lines): Lines {
  const lines = [...stored];
  for (const line of removed) {
    const index = lines.findIndex(({ IDItem, sku }) => IDItem === line.IDItem && sku === line.sku);
    if (index >= 0) lines.splice(index, 1);
  }
  return lines;
}
