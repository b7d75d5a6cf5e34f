/*
 * Turns shop objects into the shapes the GraphQL schema expects, for the catalogue resolvers.
 * `shopperOf` gathers shop, member and nearby branches from a request, and the views take prices,
 * stock and watch marks from that shopper. One SKU has several views, from the small card to the
 * full `ProductSKU`. Products and SKUs refer to each other, so those links are functions that run
 * only when a query asks for the field.
 */
import type { AppScreenType, AppScreenValue } from '../../src/graphql/generated/schema';
import type { Context } from '../http/area';
import { BRANCHES, branchesNear, ONLINE_BRANCH } from '../shop/branches';
import { collectionPointsOf } from '../shop/catalogue/collectionPoints';
import { descriptionOf, overviewOf, volumeOf } from '../shop/catalogue/descriptions';
import { pictureOf, picturesOf } from '../shop/catalogue/pictures';
import { priceOf, pricesOf, toListPrice } from '../shop/catalogue/prices';
import { choicesOf, isNew } from '../shop/catalogue/products';
import { videosAndGuideOf } from '../shop/catalogue/productVideos';
import { isReminded } from '../shop/catalogue/reminders';
import { reviewSummaryOf } from '../shop/catalogue/reviewSummary';
import type { Shopper } from '../shop/catalogue/search';
import { isInStock, restockDateOf, shownQuantityAt, stockStateAt } from '../shop/catalogue/stock';
import type { Product, Sku } from '../shop/catalogue/types';
import { optionalMember } from '../shop/tokens';
import { isWatched } from '../shop/watchlist';

/**
 * A guest has no member, which is why the views read `member?.`. The branch header is handed on as
 * it came, and `branchesNear` decides what a missing one means.
 */
export const shopperOf = (context: Context): Shopper => ({
  shop: context.shop,
  member: optionalMember(context),
  branches: branchesNear(context.header('x-client-selected-branch-id')),
});

export const toAppScreen = (type: AppScreenType, title: string, value: Partial<AppScreenValue> = {}) => ({
  type,
  title,
  value,
});

/**
 * Cards know fewer states than the stock does: a SKU that is being restocked shows as sold out,
 * and only the detailed views tell the difference.
 */
const CARD_STOCK_TYPES = {
  AVAILABLE: 'AVAILABLE',
  REMAINING: 'REMANINING',
  PRE_ORDER: 'PRE_ORDER',
  RESTOCK: 'SOLD_OUT',
  SOLD_OUT: 'SOLD_OUT',
} as const;

/**
 * A model without a group code is answered with null instead of leaving the field out.
 */
const groupOf = ({ model }: Product) => ({
  code: model.groupCode ?? null,
  name: model.name,
  nameOnly: model.name,
});

function badgeOf(sku: Sku) {
  // Coming soon is tested first, so a SKU that is both coming soon and new gets the first badge.
  if (sku.isComingSoon) return 'COMING_SOON';
  return isNew(sku) ? 'NEW' : null;
}

/** The type `ProductList`. */
export function toCard(shopper: Shopper, sku: Sku) {
  const { shop, member, branches } = shopper;
  const { product } = sku;
  // An inactive SKU is unavailable whatever its stock. Stock counts over the shopper's branches
  // only, so another branch header can change the answer. The two variant fields stay undefined
  // for a product with fewer variant values. `weight` is in whole grams, so 1.25 kg becomes 1250.
  return {
    id: sku.id,
    legacyId: sku.legacyId,
    group: groupOf(product),
    imageUrl: pictureOf(shop, sku),
    url: `${shop.origin}/p/${sku.slug}`,
    isActive: sku.isActive,
    isAvailable: sku.isActive && isInStock(shop, sku, branches),
    isBestSeller: product.isBestSeller,
    isWatched: isWatched(shop, member, sku),
    price: toListPrice(priceOf(shop, sku, member?.memberType)),
    stocks: branches.map((branch) => ({
      id: branch.id,
      initial: branch.publicInitial,
      type: CARD_STOCK_TYPES[stockStateAt(shop, sku, branch)],
    })),
    variants: {
      variant1: product.variantValues[0]?.value,
      variant2: product.variantValues[1]?.value,
      variantColor: sku.color.name,
    },
    badge: badgeOf(sku),
    weight: Math.round(product.weightKg * 1000),
    weightInKg: product.weightKg,
    appScreen: toAppScreen('PRODUCT_DETAIL', product.name, { skuCode: sku.id }),
  };
}

/**
 * `price` depends on the member type, as on the card, but it goes out as `priceOf` returns it,
 * without the `toListPrice` step.
 */
export const toComingSoonSku = ({ shop, member }: Shopper, sku: Sku) => ({
  id: sku.id,
  slug: sku.slug,
  name: sku.product.name,
  image: pictureOf(shop, sku),
  group: groupOf(sku.product),
  variantValues: sku.product.variantValues,
  color: sku.color,
  price: priceOf(shop, sku, member?.memberType),
  quickOverview: overviewOf(sku.product),
  stockAvailableAt: restockDateOf(shop, sku),
});

/** The type `ProductSKU`. A guest is shown the reminders of `email`. */
export function toProductSku(shopper: Shopper, sku: Sku, email = shopper.member?.email) {
  const { shop, member } = shopper;
  // `stocks` lists every branch of the shop, while `stockStatus` lists only the branches of this
  // shopper. There is one picture per address, so all four image sizes share it.
  return {
    id: sku.id,
    slug: sku.slug,
    isActive: sku.isActive,
    isComingSoon: sku.isComingSoon,
    isWatched: isWatched(shop, member, sku),
    color: sku.color,
    images: picturesOf(shop, sku).map((url) => ({ original: url, small: url, medium: url, large: url })),
    prices: pricesOf(shop, sku),
    volume: volumeOf(sku.product),
    stores: collectionPointsOf(shop, sku),
    stocks: BRANCHES.map((branch) => {
      // A restock date is given only for a branch that is in this state, so the flag and the date
      // always go together.
      const isRestocking = stockStateAt(shop, sku, branch) === 'RESTOCK';
      return {
        name: branch.city,
        branchId: branch.id,
        branchPublicInitial: branch.publicInitial,
        isMainWarehouse: branch === ONLINE_BRANCH,
        isReminded: isReminded(shop, sku, branch, email),
        isStockAvailableSoon: isRestocking,
        stockRemaining: shownQuantityAt(shop, sku, branch),
        stockAvailableAt: isRestocking ? restockDateOf(shop, sku) : null,
      };
    }),
    stockStatus: shopper.branches.map((branch) => ({
      initial: branch.publicInitial,
      type: isInStock(shop, sku, [branch]) ? 'AVAILABLE' : 'SOLD_OUT',
    })),
    // This must stay a function. `toProduct` leads back to the SKUs, so it runs only when the
    // query selects the field. The written return type also spares TypeScript from inferring two
    // functions from each other.
    product: (): object => toProduct(shopper, sku.product),
  };
}

/**
 * The small SKU view at the end of the variant tree. It reports stock as yes or no for every
 * branch, not just those of the shopper.
 */
const toVariantSku = ({ shop, member }: Shopper, sku: Sku) => ({
  id: sku.id,
  slug: sku.slug,
  color: sku.color,
  image: pictureOf(shop, sku),
  price: priceOf(shop, sku, member?.memberType),
  stocks: BRANCHES.map((branch) => ({
    branchId: branch.id,
    name: branch.city,
    isStockAvailable: isInStock(shop, sku, [branch]),
  })),
});

/** Only the last level holds SKUs. */
function toVariantOptions(shopper: Shopper, choices: Product[], level = 0): object[] {
  // A product without a value at this level adds nothing. Once no product has one, the list is
  // empty, the result is empty and the recursion ends.
  const values = choices.flatMap((choice) => choice.variantValues[level] ?? []);
  // The map keeps one entry per value, so products that share 8GB make a single option, placed
  // where the value first appeared.
  return [...new Map(values.map((each) => [each.value, each])).values()].map(({ label, value }) => {
    // Only products that really have this value go down a level, so a combination nobody sells
    // never becomes an option.
    const below = choices.filter((choice) => choice.variantValues[level]?.value === value);
    const options = toVariantOptions(shopper, below, level + 1);
    // SKUs appear only where nothing lies below. For 12GB the next level yields 256GB, so its own
    // list stays empty; for 256GB the next level is empty, so the SKUs of the remaining products
    // are listed there. This expects the products of one model to have equally many variant
    // values.
    const skus = options.length > 0 ? [] : below.flatMap((choice) => choice.skus);
    return { label, value, options, skus: skus.map((sku) => toVariantSku(shopper, sku)) };
  });
}

/** The type `Product`. */
export function toProduct(shopper: Shopper, product: Product) {
  const { id, brand } = product;
  const { rating, total, reviewCount } = reviewSummaryOf(shopper.shop, product);
  // The review figures are read once and used twice, at the top and in `reviewSummary`, so both
  // places agree.
  return {
    id,
    name: product.name,
    group: groupOf(product),
    quickOverview: overviewOf(product),
    variantValues: product.variantValues,
    categoryIds: [product.category.id],
    weight: { unit: 'kg', value: product.weightKg },
    rating,
    reviewTotal: total,
    reviewSummary: { id, rating, reviewCount },
    detail: {
      id,
      ...descriptionOf(product),
      ...videosAndGuideOf(shopper.shop, product),
      brand: { name: brand.name, brandPageUrl: `${shopper.shop.origin}/brands/${brand.path}` },
    },
    // The other half of the cycle with `toProductSku`. Were both sides built at once, a single
    // product would recurse without end.
    skus: () => product.skus.map((sku) => toProductSku(shopper, sku)),
    // The tree spans all the choices of the model, not just this product, and is always wrapped as
    // one variant with the model's code.
    variants: () => [{ id: product.model.code, options: toVariantOptions(shopper, choicesOf(product)) }],
  };
}
