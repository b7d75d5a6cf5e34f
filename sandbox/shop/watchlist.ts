/*
 * Keeps a list of watched SKUs for each member of a shop. The stored arrays are not changed in
 * place: `watch` and `unwatch` put a new one in the map, so a list handed out earlier stays as it
 * was.
 */
import { ONE_OF_EACH_MODEL } from './assortment';
import { requireSku } from './catalogue/products';
import { SAMPLE_SKUS } from './catalogue/samples';
import type { Sku } from './catalogue/types';
import { demoMemberId, type Member } from './members';
import { invalid } from './ShopError';
import { defineState, type Shop } from './shop';

const MAX_WATCHED = 100;

/** Twelve products on sale, one of them sold out, and one more that was withdrawn. */
function seededSkus(): Sku[] {
  return [
    ...ONE_OF_EACH_MODEL.slice(0, 2),
    requireSku(SAMPLE_SKUS.soldOut),
    requireSku(SAMPLE_SKUS.inactive),
    ...ONE_OF_EACH_MODEL.slice(2, 11),
  ];
}

/**
 * Only the demo member starts with a list; others get theirs with the first change and count as
 * empty until then.
 */
const lists = defineState(() => new Map<number, readonly Sku[]>([[demoMemberId('verified'), seededSkus()]]));

/** Newest first. */
export const watchlistOf = (shop: Shop, member: Member) => lists(shop).get(member.id) ?? [];

export const isWatched = (shop: Shop, member: Member | undefined, sku: Sku) =>
  member !== undefined && watchlistOf(shop, member).includes(sku);

export function watch(shop: Shop, member: Member, sku: Sku): void {
  const list = watchlistOf(shop, member);
  // Checked before the limit, so a duplicate on a full list is reported as a duplicate.
  if (list.includes(sku)) throw invalid('Item sudah pernah ditambahkan ke dalam Watchlist');
  if (list.length >= MAX_WATCHED) throw invalid(`Watchlist maksimal berisi ${MAX_WATCHED} produk`);
  lists(shop).set(member.id, [sku, ...list]);
}

/** @returns how many products were taken off the list */
export function unwatch(shop: Shop, member: Member, isUnwanted: (sku: Sku) => boolean): number {
  const list = watchlistOf(shop, member);
  // If nothing matches, the list keeps its contents and the result is 0.
  const kept = list.filter((sku) => !isUnwanted(sku));
  lists(shop).set(member.id, kept);
  return list.length - kept.length;
}
