/*
 * Turns the shop's differing product entries into flat cards for the product lists. `toCard` works
 * out prices, image and weight; the variant and stocked cards add fields on top of it. The
 * exported converters find the item and product in their kind of entry, then add or override what
 * differs.
 */
import { NO_IMAGE } from '@/config/constants';
import { dateFromResponseToWithSpaceFormat } from '@/i18n/dates';
import { calculateDiscount, formatRupiah } from '@/i18n/money';
import {
  type ParadeEntry,
  priceToPay,
  type RestImages,
  type RestItem,
  type RestLaunchEntry,
  type RestProduct,
} from './restProduct';

/**
 * The product is passed separately, because launch entries carry the name and weight themselves
 * and not inside the item.
 */
type Item = Omit<RestItem, 'product'>;
type Product = Pick<RestProduct, 'Name' | 'Weight'>;
type Dated = Pick<RestLaunchEntry, 'launching_date' | 'createdAt'>;

interface FlashSaleEntry {
  readonly Quota: number;
  readonly RealQty: number;
  readonly Qty: number;
  readonly FlashsalePrice: number;
  readonly Item: RestItem;
}

/**
 * A search hit names its SKU, price and image differently from an item; its converter maps them
 * before building the card.
 */
interface SearchHit
  extends Pick<RestItem, 'IDItem' | 'IDProduct' | 'IDColor' | 'discount_price' | 'product'>,
    Pick<ParadeEntry, 'stock'> {
  readonly sku_code: string;
  readonly price_normal: number;
  readonly image?: RestImages;
}

/**
 * The first large image is used, or `noImage` when there is none. The discount shows when the
 * price to pay is below the normal one, so equal prices show none.
 */
function toCard(item: Item, product: Product, noImage: string = NO_IMAGE.large) {
  // The weight is multiplied by 1000 and rounded, which also clears floating point remainders:
  // 1.005 * 1000 gives 1004.9999999999999 and becomes 1005. `Number` accepts a text such as '1.50'
  // as well.
  const price = priceToPay(item);
  return {
    id: item.IDItem,
    objDiscount: calculateDiscount(item.price, price),
    isDiscountShow: price < item.price,
    imageUrl: item.images?.large?.[0] ?? noImage,
    title: product.Name,
    oldPrice: formatRupiah(item.price),
    newPrice: formatRupiah(price),
    weightGram: Math.round(Number(product.Weight) * 1000),
  };
}

function toVariantCard(item: Item, product: Product) {
  return { ...toCard(item, product), IDProduct: item.IDProduct, IDColor: item.IDColor };
}

function toStockedCard(item: Item, product: Product, stock: ParadeEntry['stock']) {
  return { ...toVariantCard(item, product), sku: item.sku, stock };
}

function arrivalDate({ launching_date, createdAt }: Dated): string {
  // `||` also skips an empty launch date, so `createdAt` takes its place. With neither, the date
  // is an empty text.
  const date = launching_date || createdAt;
  return date ? dateFromResponseToWithSpaceFormat(date) : '';
}

export function fromComingSoonToProductUi(entry: RestLaunchEntry) {
  // Here `createdAt` is no substitute: without a launch date the card says 'Coming Soon'.
  const date = entry.launching_date ? arrivalDate(entry) : 'Coming Soon';
  return { ...toStockedCard(entry.item, entry, entry.stock), date };
}

/** @public */
export function fromWhatsNewToProductUi(entry: RestLaunchEntry) {
  return { ...toStockedCard(entry.item, entry, entry.stock), date: arrivalDate(entry) };
}

/** @public */
export function fromJustArrivedToProductUi(entry: ParadeEntry & Dated) {
  // Unlike a launch entry, this one holds its product inside the item.
  return { ...toStockedCard(entry.item, entry.item.product, entry.stock), date: arrivalDate(entry) };
}

/** @public */
export function fromProductEventResponseToUi({ item }: ParadeEntry) {
  return toVariantCard(item, item.product);
}

/**
 * The sale price is a field of its own, while `newPrice` still comes from the item. `title`
 * follows the spread, so a group name and code replace the product name.
 */
export function fromProductFlashSaleResponseToUi({ Item: item, ...sale }: FlashSaleEntry) {
  return {
    ...toVariantCard(item, item.product),
    title: item.group ? `${item.group.name} - ${item.group.code}` : item.product.Name,
    flashSalePrice: sale.FlashsalePrice,
    qtyAvailable: sale.RealQty,
    qtyTotal: sale.Quota,
    currentQty: sale.Qty,
    variants: item.variants,
    productGroup: item.group,
  };
}

/** @public */
export function fromProductResponseToProductUi({ IDItem, item, stock }: ParadeEntry & { IDItem: number }) {
  // The missing image becomes an empty text, not the placeholder, and `id` is the entry's own
  // `IDItem` rather than the item's.
  return { ...toCard(item, item.product, ''), id: IDItem, sku: item.sku, stock };
}

/** @public */
export function fromProductSearchToProductUi(hit: SearchHit) {
  const item = { ...hit, sku: hit.sku_code, price: hit.price_normal, images: hit.image };
  return toStockedCard(item, hit.product, hit.stock);
}
