/*
 * Turns a sale that has already been judged into an order. Stock is taken first, then the deal's
 * count rises or the bought lines leave the cart, and what was taken is kept under the order's
 * code until a cancellation gives it back. With a deposit token the same steps run as a callback
 * of the deposit payment, so a refused payment never starts them.
 */
import { memberCart, removeFromCart } from '../carts';
import type { Deal } from '../catalogue/events';
import { quantityAt, setQuantity, takeStock } from '../catalogue/stock';
import { payOrderByDeposit } from '../deposit/spending';
import type { Member } from '../members';
import { onOrderCancelled } from '../orders/lifecycle';
import type { Order, OrderDraft } from '../orders/Order';
import { createOrder } from '../orders/orders';
import { defineState, type Shop } from '../shop';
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
const holdings = defineState(() => new Map<string, Pick<Sale, 'stockBranch' | 'deal'>>());

// Deleting the entry before the stock goes back means that a second call for the same code finds
// nothing and returns no goods twice.
onOrderCancelled((shop, { code, lines }) => {
  const held = holdings(shop).get(code);
  if (!held) return;
  holdings(shop).delete(code);
  for (const { sku, quantity } of lines)
    setQuantity(shop, sku, held.stockBranch, quantityAt(shop, sku, held.stockBranch) + quantity);
  if (held.deal) held.deal.sold -= 1;
});

/** Makes the order of a sale that has passed its checks. A refused deposit token changes nothing. */
export function closeSale(
  { shop, member }: Buyer,
  { stockBranch, deal, ...draft }: Sale,
  depositToken?: string | null,
): { order: Order; depositActivityId?: string } {
  function place(): Order {
    for (const { sku, quantity } of draft.lines) takeStock(shop, sku, stockBranch, quantity);
    // A deal counts orders, not pieces: whatever the quantity, one is added here and one is taken
    // off on cancellation.
    if (deal) deal.sold += 1;
    else
      removeFromCart(
        memberCart(shop, member),
        draft.lines.map(({ sku }) => sku.id),
      );
    const { isHandledByKordavi } = invoiceTerms(shop);
    const order = createOrder(shop, { ...draft, memberId: member.id, isHandledByKordavi });
    holdings(shop).set(order.code, { stockBranch, deal });
    return order;
  }
  // An empty token counts as none, and the deposit stays untouched.
  if (!depositToken) return { order: place() };
  return payOrderByDeposit(shop, { member, token: depositToken, branch: stockBranch }, place);
}
