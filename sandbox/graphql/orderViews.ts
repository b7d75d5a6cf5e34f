/*
 * Turns an order of the shop into the nested object that GraphQL clients read. `toOrder` is the
 * entry: it asks the lifecycle functions for status, totals and deadline, and leaves delivery and
 * pickup to `toDetail` and money to `toPaymentInformation`, which builds on `toBill`. A view is
 * computed from the order at the moment of the call, so it has to be built after any change that
 * it should show.
 */
import { logoUrl } from '../media/urls';
import { type Branch, ONLINE_BRANCH } from '../shop/branches';
import { pictureOf } from '../shop/catalogue/pictures';
import { toListPrice } from '../shop/catalogue/prices';
import { guaranteeOf } from '../shop/orders/documents';
import { deadlineOf, goodsTotalOf, isUnpaid, statusOf, totalOf, transferOf } from '../shop/orders/lifecycle';
import type { Order } from '../shop/orders/Order';
import { STATUSES, type StatusId } from '../shop/orders/statuses';
import type { Shop } from '../shop/shop';

const SHOP_ACCOUNTS = [
  { bank: 'BCA', accountNumber: '555 012 3456' },
  { bank: 'Mandiri', accountNumber: '155 00 5550123 4' },
  { bank: 'BNI', accountNumber: '0555 012 789' },
];

/**
 * `name` arrives with the spread, and `title` repeats it for clients that read that field.
 */
export const toStatus = (id: StatusId) => ({ id, ...STATUSES[id], title: STATUSES[id].name });

/**
 * Compared by identity: a copy of `ONLINE_BRANCH` would show its city instead.
 */
const nameOf = (branch: Branch) => (branch === ONLINE_BRANCH ? 'Gudang online' : branch.city);

/**
 * Latitude alone decides whether there is a position, so a branch must have both coordinates or
 * neither.
 */
const toPickupInformation = ({ id, city, address, latitude, longitude, readableId }: Branch) => ({
  name: `Torvak ${city}`,
  address: `${address.street}, ${address.locality}, ${address.region} ${address.postalCode}`,
  branchId: id,
  geocode: latitude === null ? null : { latitude, longitude },
  readableId,
});

/**
 * Null until the first hand-over. With `boxCount` 5 and two hand-overs of 2 and 1 boxes, the
 * pickers get numbers 1 and 2, `pickedBoxCount` is 3 and `unpickedBoxCount` is 2.
 */
function toPickupHistory({ handOvers, boxCount = 0 }: Order) {
  if (handOvers.length === 0) return null;
  const list = handOvers.map(({ boxCodes, ...handOver }, index) => ({
    ...handOver,
    pickerNumber: index + 1,
    totalBox: boxCodes.length,
    details: boxCodes.map((boxCode) => ({ boxCode })),
  }));
  const pickedBoxCount = list.reduce((sum, { totalBox }) => sum + totalBox, 0);
  return { list, pickedBoxCount, unpickedBoxCount: boxCount - pickedBoxCount };
}

function toDetail(order: Order) {
  const { delivery, pickupBranch, costs } = order;
  const isCod = order.type === 'COD';
  // At most one of `cod` and `online` is filled, while the pickup fields depend on the branch
  // alone. The voucher is shown as a deduction: 25000 becomes -25000. Subtracting from 0 keeps an
  // unused voucher at 0, where a unary minus would give -0.
  return {
    cod: isCod ? delivery : null,
    online:
      delivery && !isCod
        ? { ...delivery, airWaybillCode: order.waybill, deliveryType: delivery.courier }
        : null,
    pickup: pickupBranch && { code: order.pickupCode },
    pickupInformation: pickupBranch && toPickupInformation(pickupBranch),
    pickupOnlineHistory: toPickupHistory(order),
    totalInformation: { ...costs, items: goodsTotalOf(order), voucher: 0 - costs.voucher },
    totalBox: order.boxCount,
    isPickupOnline: order.type === 'ONLINE' && pickupBranch !== undefined,
  };
}

function toBill(shop: Shop, order: Order) {
  // Cash on delivery needs no transfer, so the unique code is 0 and no bank account is offered.
  if (order.type === 'COD') {
    const total = totalOf(order);
    return {
      billing: { value: total, method: { name: 'Bayar di Tempat' } },
      bankTransfer: { uniqueCode: { code: 0, total }, bankAccounts: [] },
    };
  }
  // Without a transfer, both `billing` and `bankTransfer` are absent from the payment information,
  // rather than null.
  const uniqueCode = transferOf(order);
  if (!uniqueCode) return {};
  const bankAccounts = SHOP_ACCOUNTS.map(({ bank, accountNumber }) => ({
    id: `account-${bank}`,
    name: 'PT Torvak Niaga Indonesia',
    accountNumber,
    bank: { idv1: bank.toUpperCase(), name: bank, image: logoUrl(shop, bank) },
  }));
  return {
    billing: { value: uniqueCode.total, method: { idv1: 'BANK_TRANSFER', name: 'Bank Transfer' } },
    bankTransfer: { uniqueCode, bankAccounts },
  };
}

function toPaymentInformation(shop: Shop, order: Order) {
  const { deposit, paidAt } = order;
  // Before payment only a confirmed deposit counts as paid: 20000 confirmed gives 20000,
  // unconfirmed gives 0. Once `paidAt` is set, the deposit no longer matters: a total of 100000
  // with transfer code 123 gives 100123.
  const confirmedDeposit = deposit?.isConfirmed ? deposit.amount : 0;
  return {
    ...toBill(shop, order),
    deposit: deposit && { isConfirmed: deposit.isConfirmed, value: deposit.amount, usage: deposit.amount },
    totalPayment: paidAt ? totalOf(order) + (transferOf(order)?.code ?? 0) : confirmedDeposit,
    paidAt,
  };
}

/** The GraphQL type `Order`. */
export function toOrder(shop: Shop, order: Order) {
  // Read once, so that the flags in `state` and the `status` field agree. Log ids are built from
  // positions, so they stay stable only while entries are appended at the end.
  const status = statusOf(order);
  return {
    id: `order-${order.legacyId}`,
    legacyId: order.legacyId,
    code: order.code,
    createdAt: order.createdAt,
    isHandledByKordavi: order.isHandledByKordavi ?? false,
    isDropship: order.isDropship ?? false,
    waitingPaymentExpiredAt: deadlineOf(order),
    total: totalOf(order),
    type: { id: order.type },
    items: order.lines.map((line) => ({
      id: line.sku.id,
      imageUrl: pictureOf(shop, line.sku),
      name: line.sku.product.name,
      price: toListPrice(line.price),
      quantity: line.quantity,
      weight: line.sku.product.weightKg * line.quantity,
      guarantee: guaranteeOf(order, line),
    })),
    state: {
      isCancelable: isUnpaid(order),
      isCancelled: status === 'cancelled',
      isCompleted: status === 'completed',
      isFinished: status === 'completed',
      isNeedPaymentConfirmation: isUnpaid(order),
    },
    status: toStatus(status),
    detail: toDetail(order),
    paymentInformation: toPaymentInformation(shop, order),
    log: order.log.map((entry, index) => ({
      id: `log-${order.legacyId}-${index}`,
      createdAt: entry.createdAt,
      status: toStatus(entry.status),
    })),
    salesBranchName: nameOf(order.branch),
    outboundBranchName: nameOf(order.pickupBranch ?? order.branch),
    stockBranchName: nameOf(order.branch),
  };
}
