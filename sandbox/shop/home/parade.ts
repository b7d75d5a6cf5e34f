/*
 * Builds the home page's parade from a per-shop choice of type and event. setHomeParade edits that
 * choice, and homeParade reads it on each call, so a change shows in the next result. Both types
 * return the same outer fields, but an event parade takes its items from the event's deals and a
 * display parade from a catalogue search.
 */
import type { HomeParadeType } from '../../../src/graphql/generated/schema';
import { dealStock, EVENT_KEYS, requireEvent } from '../catalogue/events';
import { pictureOf } from '../catalogue/pictures';
import { priceOf, toListPrice } from '../catalogue/prices';
import { type Shopper, searchSkus } from '../catalogue/search';
import { isInStock } from '../catalogue/stock';
import { defineState, type Shop } from '../shop';

interface ParadeChoice {
  type: HomeParadeType;
  /** The flash sale whose hours it keeps: one that is running, upcoming or finished. */
  eventKey: string;
}

const choice = defineState((): ParadeChoice => ({ type: 'EVENT', eventKey: EVENT_KEYS.flashRunning }));

/**
 * Merges into the stored choice, so a field left out of the changes keeps its value.
 */
export function setHomeParade(shop: Shop, changes: Partial<ParadeChoice>): void {
  Object.assign(choice(shop), changes);
}

/** An event parade shows the flash sale's deals, a display parade the catalogue's own discounts. */
export function homeParade(shopper: Shopper) {
  const { shop, member, branches } = shopper;
  const { type, eventKey } = choice(shop);
  // Looked up for both types, because a display parade still counts down to the event's schedule.
  const { title, schedule, deals } = requireEvent(shop, eventKey);
  const link = `${shop.origin}/event/${eventKey}`;

  if (type === 'EVENT') {
    const items = deals.map((deal) => ({
      id: deal.sku.id,
      imageUrl: pictureOf(shop, deal.sku),
      link,
      price: toListPrice({ top: deal.sku.normalPrice, bottom: deal.price }),
      ...dealStock(deal),
    }));
    return { type, title, countdown: schedule, link, items };
  }

  // At most ten, in the search's own order. Each item links to its product page, so the parade
  // itself has no link.
  const items = searchSkus(shopper, { productListType: 'LIMITED_DEAL' })
    .slice(0, 10)
    .map((sku) => ({
      id: sku.id,
      imageUrl: pictureOf(shop, sku),
      link: `${shop.origin}/p/${sku.slug}`,
      price: toListPrice(priceOf(shop, sku, member?.memberType)),
      stockType: isInStock(shop, sku, branches) ? 'AVAILABLE' : 'SOLD_OUT',
    }));
  return { type, title: 'Penawaran Terbatas', countdown: schedule, link: null, items };
}
