import { memberCart, removeFromCart } from '../carts';
import type { Deal } from '../catalogue/events';
import { quantityAt, setQuantity, takeStock } from '../catalogue/stock';
import { payOrderByDeposit } from '../deposit/spending';
import type { Member } from '../members';
import { onOrderCancelled } from '../orders/lifecycle';
import type { Order, OrderDraft, OrderLine } from '../orders/Order';
import { createOrder } from '../orders/orders';
import { ShopError } from '../ShopError';
import { defineState, type Shop } from '../shop';
import { type Items, linesOf } from './basket';
import { invoiceTerms } from './invoiceTerms';

export interface Buyer {
  shop: Shop;
  member: Member;
}

export interface Sale extends Omit<OrderDraft, 'memberId'> {
  stockBranch: OrderDraft['branch'];
  /** A flash-sale purchase, which bypasses the cart. */
  deal?: Deal;
}

/** What the orders made here hold until they are cancelled, by order code. */
const holdings = defineState(
  () => new Map<string, Pick<Sale, 'stockBranch' | 'deal'> & { memberId: number }>(),
);

onOrderCancelled((shop, { code, lines }) => {
  const held = holdings(shop).get(code);
  if (!held) return;
  holdings(shop).delete(code);
  for (const { sku, quantity } of lines)
    setQuantity(shop, sku, held.stockBranch, quantityAt(shop, sku, held.stockBranch) + quantity);
  if (held.deal) held.deal.sold -= 1;
});

export const hasBoughtDeal = ({ shop, member }: Buyer, deal: Deal) =>
  [...holdings(shop).values()].some((held) => held.deal === deal && held.memberId === member.id);

/** Only what lies in the cart, each line once, can be bought. So an order that is sent again is refused. */
export function linesFromCart({ shop, member }: Buyer, items: Items): OrderLine[] {
  const inCart = new Map(memberCart(shop, member).lines.map(({ sku, quantity }) => [sku.id, quantity]));
  if (items.every(({ id, quantity }) => inCart.get(id) === quantity && inCart.delete(id)))
    return linesOf(shop, member, items);
  throw new ShopError(
    'CHECKOUT_CART_CHANGED',
    'Isi keranjang telah berubah. Periksa keranjang dan riwayat pesanan Anda.',
    { status: 409 },
  );
}

/** Makes the order of a sale that has passed its checks. A refused deposit token changes nothing. */
export function closeSale(
  { shop, member }: Buyer,
  { stockBranch, deal, ...draft }: Sale,
  depositToken?: string | null,
): { order: Order; depositActivityId?: string } {
  function place(): Order {
    for (const { sku, quantity } of draft.lines) takeStock(shop, sku, stockBranch, quantity);
    if (deal) deal.sold += 1;
    else
      removeFromCart(
        memberCart(shop, member),
        draft.lines.map(({ sku }) => sku.id),
      );
    const { isHandledByKordavi } = invoiceTerms(shop);
    const order = createOrder(shop, { ...draft, memberId: member.id, isHandledByKordavi });
    holdings(shop).set(order.code, { stockBranch, deal, memberId: member.id });
    return order;
  }
  if (!depositToken) return { order: place() };
  return payOrderByDeposit(shop, { member, token: depositToken, branch: stockBranch }, place);
}
