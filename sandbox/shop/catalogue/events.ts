/*
 * Seeds nine events, five regular and four flash sales, and answers whether a deal can be bought.
 * Schedules are laid out around the moment the shop was seeded and then compared with the shop's
 * own clock, so moving that clock opens and closes them. A flash sale is built as a regular event
 * whose goods are then replaced by deals. `canBuyDeal` first finds the deal with its event, then
 * looks at the hours and last at the quota.
 */
import { notFound, ShopError } from '../ShopError';
import { defineState, type Shop } from '../shop';
import { lessPercent } from './prices';
import { PRODUCTS, requireSku } from './products';
import { SAMPLE_SKUS } from './samples';
import { DAY, HOUR, MINUTE, seededAt } from './seed';
import type { Sku } from './types';

/** One SKU's offer in a flash sale. The app knows its ids as `eventId` and `eventLegacyId`. */
export interface Deal {
  id: string;
  legacyId: number;
  sku: Sku;
  price: number;
  quota: number;
  sold: number;
}

export interface ShopEvent {
  key: string;
  legacyId: number;
  title: string;
  description: string;
  terms: string | null;
  /**
   * Milliseconds on the shop's clock, both ends included. Null means that the event never counts
   * as running.
   */
  schedule: { start: number; end: number } | null;
  skus: Sku[];
  /** Empty for a regular event, whose goods sell at their usual prices. */
  deals: Deal[];
}

export const EVENT_KEYS = {
  /** Three days left; terms of several lines, one of them empty. */
  running: 'festival-elektronik',
  /** Five hours left; terms of one line. */
  lastDay: 'pesta-dapur',
  upcoming: 'gajian-seru',
  finished: 'cuci-gudang',
  /** Has neither a schedule nor terms. */
  unscheduled: 'pilihan-torvak',
  flashRunning: 'flash-sale',
  /** Ends two minutes after the shop was seeded. */
  flashEnding: 'flash-sale-kilat',
  flashUpcoming: 'flash-sale-besok',
  flashFinished: 'flash-sale-kemarin',
} as const;

/** The first two deals of every flash sale: one at half price, and one whose quota is used up. */
export const DEAL_SKUS = { open: SAMPLE_SKUS.plain, soldOut: SAMPLE_SKUS.longName } as const;

/**
 * Contains the event's key because the same SKU can be on offer in several flash sales, and
 * `findDeal` searches them all at once.
 */
export const dealId = (eventKey: string, skuId: string) => `${eventKey}-${skuId}`;

const TERMS = [
  'Promo berlaku selama periode berlangsung.',
  'Persediaan terbatas dan dapat habis sewaktu-waktu.',
  '',
  'Tidak dapat digabung dengan promo lain.',
].join('\n');

const QUOTA = 20;
/**
 * Dealt out by position and repeated after six. The second entry equals the quota and so makes the
 * second deal the sold-out one that DEAL_SKUS promises; keep the two in step.
 */
const SOLD = [4, QUOTA, 12, 18, 7, 1];

/**
 * Takes the first SKU of a product, and only if its `stock` is null, so a product whose first SKU
 * has a stock setting of its own is left out entirely.
 */
const ON_SALE = PRODUCTS.flatMap(({ skus }) => skus.slice(0, 1)).filter((sku) => sku.stock === null);

const events = defineState((shop): ShopEvent[] => {
  // Takes offsets from the seeding time, so negative values lie in the past: -2 days to 3 days is
  // an event that has been running for two days.
  const between = (start: number, end: number) => ({
    start: seededAt(shop) + start,
    end: seededAt(shop) + end,
  });
  // Picks every fifth SKU, starting at `index % 5`. Indexes 0 and 5 therefore draw on the same
  // goods. The legacy ids run from 401 for index 0 to 409 for index 8.
  const regular = (
    index: number,
    key: string,
    title: string,
    schedule: ShopEvent['schedule'],
    terms: string | null = TERMS,
  ): ShopEvent => ({
    key,
    legacyId: 401 + index,
    title,
    description: `${title}: produk pilihan dengan harga istimewa, hanya di Torvak.`,
    terms,
    schedule,
    skus: ON_SALE.filter((_, position) => position % 5 === index % 5),
    deals: [],
  });
  const flash = (...details: Parameters<typeof regular>): ShopEvent => {
    const event = regular(...details);
    // The two fixed deals have to come first, since their number sold depends on their position.
    // At most ten others follow.
    const skus = [...Object.values(DEAL_SKUS).map(requireSku), ...event.skus.slice(0, 10)];
    // The event with legacy id 406 numbers its deals from 40600. Twelve deals at most stay well
    // below the hundred that each event has room for.
    const deals = skus.map((sku, position) => ({
      id: dealId(event.key, sku.id),
      legacyId: event.legacyId * 100 + position,
      sku,
      price: lessPercent(sku.normalPrice, 50),
      quota: QUOTA,
      sold: SOLD[position % SOLD.length] ?? 0,
    }));
    // Replaces the regular goods, so `skus` and `deals` list the same SKUs in the same order.
    return { ...event, skus, deals };
  };
  // "Pesta Dapur" overrides the every-fifth choice with all goods on sale below the "dapur"
  // category. The indexes must stay distinct, as the legacy ids come from them.
  return [
    regular(0, EVENT_KEYS.running, 'Festival Elektronik', between(-2 * DAY, 3 * DAY)),
    {
      ...regular(
        1,
        EVENT_KEYS.lastDay,
        'Pesta Dapur',
        between(-DAY, 5 * HOUR),
        'Berlaku selama persediaan masih ada.',
      ),
      skus: ON_SALE.filter((sku) => sku.product.category.trail.includes('dapur')),
    },
    regular(2, EVENT_KEYS.upcoming, 'Gajian Seru', between(2 * DAY, 5 * DAY)),
    regular(3, EVENT_KEYS.finished, 'Cuci Gudang', between(-9 * DAY, -2 * DAY)),
    regular(4, EVENT_KEYS.unscheduled, 'Pilihan Torvak', null, null),
    flash(5, EVENT_KEYS.flashRunning, 'Flash Sale', between(-HOUR, 6 * HOUR)),
    flash(6, EVENT_KEYS.flashEnding, 'Flash Sale Kilat', between(-HOUR, 2 * MINUTE)),
    flash(7, EVENT_KEYS.flashUpcoming, 'Flash Sale Besok', between(20 * HOUR, DAY)),
    flash(8, EVENT_KEYS.flashFinished, 'Flash Sale Kemarin', between(-DAY, -20 * HOUR)),
  ];
});

export const findEvent = (shop: Shop, key: string) => events(shop).find((event) => event.key === key);

export function requireEvent(shop: Shop, key: string): ShopEvent {
  const event = findEvent(shop, key);
  if (!event) throw notFound('Event tidak ditemukan');
  return event;
}

/** By the deal's id or its legacy id. */
export function findDeal(shop: Shop, id: string | number | null | undefined) {
  // Pairs a deal with its event, because the deal alone does not know its hours. Null and
  // undefined match nothing, and a legacy id passed as text is not found.
  return events(shop)
    .flatMap((event) => event.deals.map((deal) => ({ event, deal })))
    .find(({ deal }) => deal.id === id || deal.legacyId === id);
}

const isRunning = (shop: Shop, { schedule }: ShopEvent) =>
  schedule !== null && schedule.start <= shop.now() && shop.now() <= schedule.end;

/** False outside the sale's hours; refuses a deal whose quota is used up. */
export function canBuyDeal(shop: Shop, id: string | number): boolean {
  const found = findDeal(shop, id);
  // Comes before the quota check, so a used-up deal outside its hours gives false and does not
  // throw. An unknown id gives false as well.
  if (!found || !isRunning(shop, found.event)) return false;
  if (found.deal.sold >= found.deal.quota)
    throw new ShopError('SPECIAL_EVENT_STOCK_EMPTY', 'Stok flash sale sudah habis.');
  return true;
}

/**
 * With a quota of 20, 4 sold is 20% and available, 12 is 60% and in demand, 18 is 90% and soon
 * sold out.
 */
export function dealStock({ sold, quota }: Deal) {
  const stockPercent = Math.round((sold / quota) * 100);
  // Compares the counts and not the percentage, which is rounded: 199 of 200 shows as 100 but is
  // not sold out.
  if (sold >= quota) return { stockPercent, stockType: 'SOLD_OUT', stockTypeText: 'Terjual Habis' } as const;
  if (stockPercent >= 80)
    return { stockPercent, stockType: 'SOLD_OUT_SOON', stockTypeText: 'Segera Habis' } as const;
  if (stockPercent >= 50) return { stockPercent, stockType: 'IN_DEMAND', stockTypeText: 'Laris' } as const;
  return { stockPercent, stockType: 'AVAILABLE', stockTypeText: 'Tersedia' } as const;
}
