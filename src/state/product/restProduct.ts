import { isRecord } from '@/core/errors/isRecord';
import {
  amount,
  flag,
  list,
  needed,
  number,
  optional,
  type Read,
  type Reader,
  record,
  text,
  textOrNumber,
  unread,
} from '@/core/rest/readers';

/** The product records of the REST API, as far as the application reads them. */

const product = record({
  IDProduct: number,
  Name: text,
  /** In kilograms. */
  Weight: number,
  /** Out of ten. */
  Rating: number,
  Guarantee: text,
  /** HTML, like `Information`. */
  Overview: text,
  Information: text,
  Video: text,
  guide_url: text,
  box_item: unread,
});
export type RestProduct = Read<typeof product>;

const images = record({ medium: list(text), large: list(text), ori: list(text) });
export type RestImages = Read<typeof images>;

export const color = record({ IDColor: needed(number), color: record({ Name: text }) });
export type RestColor = Read<typeof color>;

/** A branch without a number of pieces has no limit. */
const STOCK = { IDBranch: needed(number), stock_item: number, shortName: text };
export const stock = record(STOCK);
/** Each list has its own name for the city. */
export const namedStock = record({ ...STOCK, Name: text, City: text });

export const ITEM = {
  IDItem: needed(number),
  IDProduct: number,
  IDColor: number,
  sku: needed(text),
  price: needed(amount),
  /** For "no discount" it may be 0 or absent: see `priceToPay`. */
  discount_price: amount,
  images: optional(images),
  group: optional(record({ name: needed(text), code: text })),
  variants: optional(record({ variant_1: text, variant_2: text, variant_color: text })),
  product: (value) => product(isRecord(value) ? value : {}),
} satisfies Record<string, Reader<unknown>>;
const item = record(ITEM);
export type RestItem = Read<typeof item>;

export const priceToPay = <Item extends { price?: number; discount_price?: number }>(
  item: Item,
): number | Item['price'] => item.discount_price || item.price;

export const productDetail = record({
  ...ITEM,
  /** The product page's path on the web site. */
  url: text,
  color: list(color),
  watched: flag,
  open_graph: unread,
  volume: unread,
});
export type RestProductDetail = Read<typeof productDetail>;

const PARADE_ENTRY = { item, stock: list(stock) };
const paradeEntry = record(PARADE_ENTRY);
export type ParadeEntry = Read<typeof paradeEntry>;

export const watchListEntry = record({ ...PARADE_ENTRY, isActive: flag });

export const paradeSection = record({
  title: text,
  start: text,
  start_time: text,
  end: text,
  end_time: text,
  parade_items: list(paradeEntry),
});
export type ParadeSection = Read<typeof paradeSection>;

/** An entry of the coming-soon, what's-new and just-arrived lists, which keep the product beside the item. */
export const launchEntry = record({
  Name: text,
  QuickOverview: text,
  Weight: number,
  item: record({ ...ITEM, estimated_arrive_date: text, stock: list(stock) }),
  stock: list(stock),
  launching_date: textOrNumber,
  createdAt: textOrNumber,
});
export type RestLaunchEntry = Read<typeof launchEntry>;

/** What the SKU converter takes, and what it answers. */
export interface SkuCodes {
  readonly codes: readonly string[];
}

export type ItemIdsBySku = Readonly<Record<string, number | undefined>>;

/** A SKU that it does not name has no item id yet; so has each one when it names none. */
export const itemIdsBody = record({
  data: (ids): ItemIdsBySku =>
    Object.fromEntries(Object.entries(isRecord(ids) ? ids : {}).map(([sku, id]) => [sku, number(id)])),
});
