import { DAY } from '../catalogue/seed';
import { ShopError } from '../ShopError';
import type { Shop } from '../shop';
import type { Order, OrderDraft, OrderType, TransferConfirmation } from './Order';
import type { StatusId } from './statuses';

const FIRST_LEGACY_ID = 70001;
const NO_COSTS = { shipping: 0, additional: 0, insurance: 0, dropship: 0, voucher: 0 };

/** The statuses that an order of each type passes through. */
export const ROADS: Record<OrderType, StatusId[]> = {
  ONLINE: ['waiting', 'paid', 'packing', 'shipped', 'completed'],
  PICKUP: ['waiting', 'paid', 'packing', 'ready', 'completed'],
  COD: ['waiting', 'packing', 'shipped', 'completed'],
  DIRECT: ['waiting', 'completed'],
  SERVICE: ['waiting', 'paid', 'shipped', 'completed'],
};

export const orderCodeOf = (serial: number) => `INV${FIRST_LEGACY_ID + serial}`;

export function buildOrder(
  { costs, depositAmount, ...draft }: OrderDraft,
  serial: number,
  createdAt: number,
): Order {
  return {
    ...draft,
    code: orderCodeOf(serial),
    legacyId: FIRST_LEGACY_ID + serial,
    createdAt,
    costs: { ...NO_COSTS, ...costs },
    deposit: depositAmount ? { amount: depositAmount, isConfirmed: false } : undefined,
    confirmations: [],
    handOvers: [],
    log: [{ status: 'waiting', createdAt }],
  };
}

export const statusOf = (order: Order): StatusId => order.log.at(-1)?.status ?? 'waiting';

export const isUnpaid = (order: Order) => statusOf(order) === 'waiting';

export const goodsTotalOf = (order: Pick<Order, 'lines'>) =>
  order.lines.reduce((sum, { price, quantity }) => sum + price.bottom * quantity, 0);

/** Without the unique code. */
export function totalOf(order: Order): number {
  const { shipping, additional, insurance, dropship, voucher } = order.costs;
  return goodsTotalOf(order) + shipping + additional + insurance + dropship - voucher;
}

/** Undefined when cash or the deposit pays everything. `total` is what to transfer, the code included. */
export function transferOf(order: Order): { code: number; total: number } | undefined {
  const share = totalOf(order) - (order.deposit?.amount ?? 0);
  if (order.type === 'COD' || order.type === 'DIRECT' || share <= 0) return undefined;
  const code = 10 + ((order.legacyId * 37) % 90);
  return { code, total: share + code };
}

export const deadlineOf = (order: Order) =>
  isUnpaid(order) && order.type !== 'COD' && order.type !== 'DIRECT' ? order.createdAt + DAY : undefined;

/** Takes the order one step along its road; does nothing at the road's end. */
export function advance(order: Order, at: number): void {
  if (statusOf(order) === 'cancelled') return;
  const status = ROADS[order.pickupBranch ? 'PICKUP' : order.type][order.log.length];
  if (!status) return;
  order.log.push({ status, createdAt: at });
  // The courier is paid at the door.
  if (order.type !== 'COD' || status === 'completed') order.paidAt ??= at;
  if (order.deposit) order.deposit.isConfirmed = true;
  if (status === 'shipped') order.waybill = `KLT00${order.legacyId * 7919}`;
  if (status === 'ready') order.pickupCode = `PU${(order.legacyId * 15485863).toString(36).toUpperCase()}`;
}

function requireUnpaid(order: Order, message: string): void {
  if (!isUnpaid(order)) throw new ShopError('ORDER_NOT_WAITING_PAYMENT', message, { status: 409 });
}

/** The order is paid by it when no transfer remains. */
export function confirmDeposit(shop: Shop, order: Order): void {
  requireUnpaid(order, 'Pesanan ini tidak lagi menunggu pembayaran.');
  if (!order.deposit) throw new ShopError('ORDER_WITHOUT_DEPOSIT', 'Pesanan ini tidak menggunakan deposit.');
  order.deposit.isConfirmed = true;
  if (!transferOf(order)) advance(order, shop.now());
}

/** The whole total is then due by transfer. */
export function withdrawDeposit(order: Order): void {
  if (isUnpaid(order)) order.deposit = undefined;
}

/** Records the confirmation. The order is paid once the confirmed amounts cover the transfer. */
export function confirmTransfer(shop: Shop, order: Order, confirmation: TransferConfirmation): void {
  requireUnpaid(order, 'Pesanan ini tidak lagi menunggu pembayaran.');
  order.confirmations.push(confirmation);
  const transfer = transferOf(order);
  const received = order.confirmations.reduce((sum, { amount }) => sum + amount, 0);
  const isDepositSettled = order.deposit?.isConfirmed ?? true;
  if (transfer && isDepositSettled && received >= transfer.total - transfer.code) advance(order, shop.now());
}

type CancelListener = (shop: Shop, order: Order) => void;

const cancelListeners: CancelListener[] = [];

/** For the areas that hold something for an order, such as its deposit or its stock. */
export function onOrderCancelled(listener: CancelListener): void {
  cancelListeners.push(listener);
}

export function cancelOrder(shop: Shop, order: Order): void {
  requireUnpaid(order, 'Pesanan ini tidak dapat dibatalkan.');
  order.log.push({ status: 'cancelled', createdAt: shop.now() });
  for (const listener of cancelListeners) listener(shop, order);
}
