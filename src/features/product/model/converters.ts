/*
 * Turns GraphQL product records of several shapes into the `ProductUi` that cards draw. Prices go
 * through `pricesOf`, which makes the texts and the discount, and names mostly through
 * `composeName`; the converters then add the stock, event or launch fields that their queries can
 * answer.
 */
import { NO_IMAGE } from '@/config/constants';
import { ProductType } from '@/config/ProductType';
import type {
  AllProductSkuByComingSoonQuery,
  GetEventQuery,
  ProductListDataPdpFragment,
  ProductListFragment,
} from '@/graphql/generated/operations';
import { toDay } from '@/i18n/dates';
import type { ProductUi } from './ProductUi';
import { composeName, pricesOf } from './productRules';

export type EventEntry = GetEventQuery['getEvent']['edges'][number];
type ComingSoonSku = AllProductSkuByComingSoonQuery['allProductSKUByComingSoon']['edges'][number];

interface ListedSku {
  id?: string;
  imageUrl?: string | null;
  group?: ProductUi['productGroup'];
  price?: { top?: number | null; bottom?: number | null } | null;
  variants?: ProductUi['variants'];
}

/**
 * An empty image address falls back too, hence `||` and not `??`.
 */
const identityOf = ({ id = '', group, imageUrl }: ListedSku) => ({
  id,
  skuId: id,
  name: composeName(group),
  imageUrl: imageUrl || NO_IMAGE.large,
  productGroup: group,
});

export function fromProductListGraphqlToProductUi(entry: ListedSku): ProductUi {
  const { price, variants } = entry;
  // Without a `top`, the `bottom` serves as the normal price as well, so both amounts are equal.
  return {
    ...identityOf(entry),
    ...pricesOf(price?.top ?? price?.bottom, price?.bottom),
    isStockAvailable: true,
    closestStocks: [],
    variants,
  };
}

/**
 * A missing `listType` counts as available, as anything other than `EVENT` does.
 */
export function fromProductEventResponseToUi(entry: EventEntry, listType?: ProductType): ProductUi {
  const { price, variants, event, appScreen } = entry;
  // The computed discount counts only if the server's text is above zero: "14%" parses to 14 and
  // lets it through, "0%" sets it to 0.
  const prices = pricesOf(price?.top, price?.bottom);
  return {
    ...identityOf(entry),
    ...prices,
    discount: price && Number.parseFloat(price.discount) > 0 ? prices.discount : 0,
    // A flash sale tells its stock through `event`.
    isStockAvailable: entry.isAvailable || listType !== ProductType.EVENT,
    isEvent: true,
    tagBestSeller: entry.isBestSeller,
    variants: { ...variants, variant_color: variants?.variantColor },
    event,
    appScreen,
  };
}

/** For the product page's strips. */
export function toProductViewData(record: ProductListDataPdpFragment | ProductListFragment): ProductUi {
  // `idProduct` exists on one of the two record shapes only and tells them apart.
  if ('idProduct' in record) {
    const { idProduct, group, imageUrl, price, variants } = record;
    return {
      id: idProduct,
      skuId: idProduct,
      name: group?.name ?? '',
      imageUrl: imageUrl || NO_IMAGE.large,
      ...pricesOf(price?.top, price?.bottom),
      variants,
    };
  }
  const [sku] = record.skus;
  const price = sku?.prices[0];
  // A product without SKUs keeps just its id and name, as spreading undefined adds nothing.
  return {
    id: record.id,
    name: record.name,
    ...(sku && {
      skuId: sku.id,
      imageUrl: sku.images[0]?.large,
      ...pricesOf(price?.top, price?.bottom),
    }),
  };
}

export function fromComingSoonGraphQlToProductUi(sku: ComingSoonSku): ProductUi {
  const { id, group, price, variantValues, stockAvailableAt } = sku;
  // `stockAvailableAt` is in seconds and `toDay` is given milliseconds; null or 0 leaves the
  // launch date out. Variant values are matched by position.
  return {
    id,
    skuId: id,
    name: group ? composeName(group) : sku.name,
    description: sku.quickOverview,
    imageUrl: sku.image,
    ...pricesOf(price?.top, price?.bottom),
    launchingDate: stockAvailableAt ? toDay(stockAvailableAt * 1000) : undefined,
    isStockAvailable: false,
    tagComingSoon: true,
    tagNew: false,
    closestStocks: [],
    variants: {
      variant_1: variantValues[0]?.value,
      variant_2: variantValues[1]?.value,
      variant_color: sku.color?.name,
    },
    productGroup: group,
  };
}
