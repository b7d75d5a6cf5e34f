import type { calculateDiscount } from '@/i18n/money';
import type { RestColor } from '@/state/product/restProduct';

export interface LegacyCartStock {
  readonly IDBranch: number;
  readonly City: string;
  /** Absent for a stock without limit. */
  readonly stock?: number;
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

/** By SKU id. */
export type Quantities = Readonly<Record<string, number>>;

export interface MovingCart {
  readonly payload: Lines;
  /** What has gone out to the server cart and is not known to have arrived, by SKU id. */
  readonly sent: Readonly<Record<string, SentPieces>>;
}

interface SentPieces {
  readonly quantity: number;
  /** How many the server cart held before. What it holds beyond that has arrived, or been added by hand instead. */
  readonly heldBefore: number;
}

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

const skuIdOf = (line: LegacyCartItem) => line.IDSKU ?? line.sku ?? '';

/** Each SKU once, in the order of the lines. */
export function piecesOf(lines: Lines): Map<string, number> {
  const pieces = new Map<string, number>();
  for (const line of lines) pieces.set(skuIdOf(line), (pieces.get(skuIdOf(line)) ?? 0) + quantityOf(line));
  return pieces;
}

function withoutPieces(stored: Lines, skuId: string, count: number): Lines {
  let remaining = count;
  return stored.flatMap((line) => {
    if (skuIdOf(line) !== skuId || remaining === 0) return line;
    const Qty = quantityOf(line) - remaining;
    remaining = Math.max(-Qty, 0);
    return Qty > 0 ? { ...line, Qty } : [];
  });
}

/** Everything is being sent to the server cart, which holds these quantities. */
export function withAllSent({ payload }: MovingCart, held: Quantities): Pick<MovingCart, 'sent'> {
  const sent = [...piecesOf(payload)].map(([skuId, quantity]) => [
    skuId,
    { quantity, heldBefore: held[skuId] ?? 0 },
  ]);
  return { sent: Object.fromEntries(sent) };
}

/** Takes out what has arrived in the server cart, which now holds these quantities. Other SKUs stay as they are. */
export function withoutArrived(cart: MovingCart, held: Quantities): MovingCart {
  let { payload } = cart;
  const sent = { ...cart.sent };
  for (const [skuId, now] of Object.entries(held)) {
    const pieces = sent[skuId];
    if (!pieces) continue;
    const arrived = Math.min(Math.max(now - pieces.heldBefore, 0), pieces.quantity);
    payload = withoutPieces(payload, skuId, arrived);
    if (arrived < pieces.quantity) sent[skuId] = { quantity: pieces.quantity - arrived, heldBefore: now };
    else delete sent[skuId];
  }
  return { payload, sent };
}
