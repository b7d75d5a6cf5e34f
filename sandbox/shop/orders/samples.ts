/*
 * Builds the order history of one demo member: a run of older orders, then one order for each
 * state that SAMPLE_ORDERS names. SAMPLE_ORDERS holds only codes, computed from the place each
 * order takes in the list of `plansOf`, so the two must be kept in step. `seedOrders` turns each
 * plan into an order through `buildOrder`, dates it back from the shop's seeding time, moves it on
 * to the planned status and then applies its finishing touch, if it has one.
 */
import { ONE_OF_EACH_MODEL } from '../assortment';
import { BRANCHES, DEFAULT_BRANCH, ONLINE_BRANCH } from '../branches';
import { priceOf } from '../catalogue/prices';
import { requireSku } from '../catalogue/products';
import { SAMPLE_SKUS } from '../catalogue/samples';
import { DAY, HOUR, MINUTE, roll, seededAt } from '../catalogue/seed';
import type { Sku } from '../catalogue/types';
import { demoMemberId } from '../members';
import type { Shop } from '../shop';
import { advance, buildOrder, orderCodeOf, statusOf } from './lifecycle';
import type { Order, OrderDraft, OrderLine, OrderType } from './Order';
import type { StatusId } from './statuses';

/**
 * The older orders take the serials 0 to 11, so the named ones start at 12. Raising this would
 * upset the order by age: a thirteenth would be 152 - 12 * 11 = 20 days old, younger than the 26
 * days of the first named order.
 */
const OLDER_ORDERS = 12;

/** Shuffled for variety, and dear enough for the deposits and vouchers below. */
const GOODS = ONE_OF_EACH_MODEL.filter((sku) => sku.normalPrice >= 200_000).sort(
  (a, b) => roll(a.id, 1000) - roll(b.id, 1000),
);

/** Orders of the demo member "verified" with a known state, newest first. */
export const SAMPLE_ORDERS = {
  /** By courier from the warehouse, with insurance and a voucher. */
  unpaidTransfer: orderCodeOf(OLDER_ORDERS + 13),
  /** Rp150.000 at Jakarta Pusat, wholly by a deposit that is not confirmed yet. */
  depositPending: orderCodeOf(OLDER_ORDERS + 12),
  codOpen: orderCodeOf(OLDER_ORDERS + 11),
  /** Rp100.000 of confirmed deposit at the online branch; the rest awaits a transfer. */
  depositAndTransfer: orderCodeOf(OLDER_ORDERS + 10),
  /** Paid, but has no pickup code yet. */
  pickupPreparing: orderCodeOf(OLDER_ORDERS + 9),
  /** Has a code, and two hand-overs of its four boxes. */
  pickupReady: orderCodeOf(OLDER_ORDERS + 8),
  /** Handled by the partner, without a waybill so far. */
  dropship: orderCodeOf(OLDER_ORDERS + 7),
  /** An online order that is collected at a branch. */
  pickupOnline: orderCodeOf(OLDER_ORDERS + 6),
  /** Has a waybill and three lines: with a warranty card, an open-ended warranty, and none. */
  completed: orderCodeOf(OLDER_ORDERS + 5),
  direct: orderCodeOf(OLDER_ORDERS + 4),
  service: orderCodeOf(OLDER_ORDERS + 3),
  /** Rp150.000 at Jakarta Pusat, wholly by deposit, and completed. */
  depositPaid: orderCodeOf(OLDER_ORDERS + 2),
  codCompleted: orderCodeOf(OLDER_ORDERS + 1),
  codCancelled: orderCodeOf(OLDER_ORDERS),
};

/**
 * An order draft plus what `seedOrders` needs to bring it into its state. The member is left out
 * because it is the same for all of them and is added there.
 */
interface Plan extends Omit<OrderDraft, 'memberId'> {
  /**
   * Seconds between the placing of the order and the shop's seeding time.
   */
  age: number;
  /**
   * The status at which `seedOrders` stops advancing the order.
   */
  status: StatusId;
  /**
   * Runs last, when the order already has its status and its log.
   */
  finish?: (order: Order) => void;
}

const HOME = {
  receiver: 'Budi Santoso',
  telephone: '081200001001',
  address: 'Jl. Cempaka Wangi No. 17',
  cityName: 'Jakarta Pusat',
  provinceName: 'DKI Jakarta',
  postalCode: '10310',
};

/**
 * Used by the dropship order alone; the other orders with a delivery go to HOME.
 */
const CUSTOMER = {
  receiver: 'Ratna Kusuma',
  telephone: '081355501234',
  address: 'Jl. Dago Asri No. 5',
  cityName: 'Bandung',
  provinceName: 'Jawa Barat',
  postalCode: '40135',
};

/**
 * Spread first in a plan, so that later fields win. They replace nested objects whole: a plan with
 * its own `costs` has to repeat the shipping, as the one with insurance and a voucher does.
 */
const ONLINE = {
  type: 'ONLINE',
  branch: ONLINE_BRANCH,
  delivery: { address: HOME, courier: 'Kilat Reguler' },
  costs: { shipping: 18_000 },
} as const;
const COD = {
  type: 'COD',
  branch: ONLINE_BRANCH,
  delivery: { address: HOME },
  costs: { shipping: 15_000 },
} as const;
const PICKUP = { type: 'PICKUP', branch: DEFAULT_BRANCH, pickupBranch: DEFAULT_BRANCH } as const;

/**
 * Takes the last log entry as the moment the order became ready, so it must run after the order
 * has reached that status. Boxes 1 and 2 go an hour later and box 3 a day later, which leaves box
 * 4 to be collected.
 */
function handOverThreeOfFourBoxes(order: Order): void {
  const box = (number: number) => `BOX-${order.legacyId}-${number}`;
  const readyAt = order.log.at(-1)?.createdAt ?? order.createdAt;
  order.boxCount = 4;
  order.handOvers = [
    {
      createdAt: readyAt + HOUR,
      pickerName: HOME.receiver,
      pickerTelephone: HOME.telephone,
      boxCodes: [box(1), box(2)],
    },
    {
      createdAt: readyAt + DAY,
      pickerName: 'Wati Santoso',
      pickerTelephone: '081355507788',
      boxCodes: [box(3)],
    },
  ];
}

/** Oldest first. */
function plansOf(shop: Shop): Plan[] {
  const lineOf = (sku: Sku, quantity = 1): OrderLine => ({ sku, quantity, price: priceOf(shop, sku) });
  const plain = () => [lineOf(requireSku(SAMPLE_SKUS.plain))];
  // Slicing gives an empty list for an index past the end of GOODS, where plain indexing would
  // give a line without a SKU.
  const goods = (index: number, quantity = 1) =>
    GOODS.slice(index, index + 1).map((sku) => lineOf(sku, quantity));
  const withWarranty = (index: number, warranty: OrderLine['warranty']) =>
    goods(index).map((line) => ({ ...line, warranty }));
  const atBranch = (type: OrderType, index: number) => ({ type, branch: BRANCHES[index] ?? DEFAULT_BRANCH });

  // Every third order is a pickup, and the indexes 3 and 8 are cancelled. Index 8, for example, is
  // a cancelled pickup of one piece of goods 22, placed 152 - 88 = 64 days ago.
  const older = Array.from({ length: OLDER_ORDERS }, (_, index): Plan => {
    const way = index % 3 === 2 ? PICKUP : ONLINE;
    const status = index % 5 === 3 ? 'cancelled' : 'completed';
    return { ...way, lines: goods(14 + index, 1 + (index % 2)), age: (152 - index * 11) * DAY, status };
  });

  // The place in this list becomes the serial, and with it the order code. The first row after the
  // older ones is 12, `codCancelled`, and the last is 25, `unpaidTransfer`; a row put in between
  // shifts the codes of those after it.
  return [
    ...older,
    { ...COD, lines: goods(13), age: 26 * DAY, status: 'cancelled' },
    { ...COD, lines: goods(12), age: 21 * DAY, status: 'completed' },
    { ...PICKUP, lines: plain(), depositAmount: 150_000, age: 16 * DAY, status: 'completed' },
    {
      ...atBranch('SERVICE', 4),
      delivery: ONLINE.delivery,
      lines: goods(11),
      age: 12 * DAY,
      status: 'shipped',
    },
    { ...atBranch('DIRECT', 3), lines: goods(10), age: 9 * DAY, status: 'completed' },
    {
      ...ONLINE,
      lines: [...goods(7, 2), ...withWarranty(8, 'openEnded'), ...withWarranty(9, 'none')],
      age: 6 * DAY,
      status: 'completed',
    },
    {
      ...atBranch('ONLINE', 0),
      pickupBranch: DEFAULT_BRANCH,
      lines: goods(6),
      age: 5 * DAY,
      status: 'ready',
    },
    {
      ...ONLINE,
      delivery: { address: CUSTOMER, courier: 'Sampai Ekspres' },
      costs: { shipping: 32_000, dropship: 5_000, additional: 10_000 },
      isDropship: true,
      isHandledByKordavi: true,
      lines: goods(5),
      age: 4 * DAY,
      status: 'packing',
    },
    { ...PICKUP, lines: goods(4, 4), age: 3 * DAY, status: 'ready', finish: handOverThreeOfFourBoxes },
    { ...PICKUP, lines: goods(3), age: DAY, status: 'packing' },
    {
      ...ONLINE,
      lines: goods(2),
      depositAmount: 100_000,
      age: 5 * HOUR,
      status: 'waiting',
      // The fallback object only keeps the assignment valid for an order without a deposit;
      // nothing reads it.
      finish: (order) => Object.assign(order.deposit ?? {}, { isConfirmed: true }),
    },
    { ...COD, lines: goods(1), age: 3 * HOUR, status: 'waiting' },
    { ...PICKUP, lines: plain(), depositAmount: 150_000, age: 2 * HOUR, status: 'waiting' },
    {
      ...ONLINE,
      costs: { shipping: 18_000, insurance: 4_500, voucher: 25_000 },
      lines: goods(0),
      age: 40 * MINUTE,
      status: 'waiting',
    },
  ];
}

export const seedOrders = (shop: Shop): Order[] =>
  plansOf(shop).map(({ age, status, finish, ...draft }, serial) => {
    const order = buildOrder({ ...draft, memberId: demoMemberId('verified') }, serial, seededAt(shop) - age);
    // Grows with the log, so that steps get rising times: with one entry the next step falls 7 h
    // 11 min after the order was placed, with two 14 h 11 min.
    const nextStepAt = () => order.createdAt + order.log.length * 7 * HOUR + 11 * MINUTE;
    // Cancelling is written to the log directly, before the loop, which then has to find the
    // status already reached.
    if (status === 'cancelled') order.log.push({ status, createdAt: nextStepAt() });
    while (statusOf(order) !== status) advance(order, nextStepAt());
    finish?.(order);
    return order;
  });
