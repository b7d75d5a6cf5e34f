/*
 * Finds and orders the SKUs for a product list. searchSkus first has filterSkus keep the SKUs that
 * pass all the filters, then sorts them with the comparator that comparatorFor picks. Both work
 * from the shopper, because the member type sets the prices and the branches set the stock that
 * counts. Filters that are absent do not restrict.
 */
import type {
  ProductListSort,
  ProductListType,
  QueryGetProductListArgs,
} from '../../../src/graphql/generated/schema';
import type { Branch } from '../branches';
import type { Member } from '../members';
import type { Shop } from '../shop';
import { BRANDS } from './brands';
import { CATEGORIES } from './categories';
import { priceOf } from './prices';
import { findSku, isNew, SKUS } from './products';
import { isInStock, quantityAt } from './stock';
import { TAGS } from './tags';
import type { Sku } from './types';

export type Search = Omit<QueryGetProductListArgs, 'page' | 'limit'>;

/** Who is looking: it decides the prices and the stock that count. */
export interface Shopper {
  shop: Shop;
  /**
   * When undefined, priceOf falls back to the retail price.
   */
  member: Member | undefined;
  branches: readonly Branch[];
}

/** The facet entry that stands for no restriction. */
export const ALL = 'all';

const JUST_ARRIVED_DAYS = 45;

/** The ids of a filter, none when it does not restrict. */
export function idsIn(joined: string | null | undefined): string[] {
  // "BK;;WH" gives BK and WH, while "all" anywhere in the text lifts the whole filter.
  const ids = joined?.split(';').filter(Boolean) ?? [];
  return ids.includes(ALL) ? [] : ids;
}

const wordsOf = (text: string) => text.toLowerCase().split(/\s+/).filter(Boolean);

export function matchesKeyword(sku: Sku, keyword: string | null | undefined): boolean {
  const text = `${sku.id} ${sku.product.name} ${sku.product.category.name} ${sku.color.name}`.toLowerCase();
  // Words match as parts of the text, in any order, so "fry" finds an air fryer. A blank keyword
  // has no words and matches everything.
  return wordsOf(keyword ?? '').every((word) => text.includes(word));
}

/**
 * Only a product's first colour counts, so related lists do not repeat a product, and the other
 * variants of the same model are left out.
 */
const isRelative = (sku: Sku, other: Sku | undefined): other is Sku =>
  other !== undefined && sku.product.model !== other.product.model && sku === sku.product.skus[0];

const LIST_RULES: Record<ProductListType, (sku: Sku, related: Sku | undefined) => boolean> = {
  BEST_BUY: (sku) => sku.product.isBestSeller,
  COMING_SOON: (sku) => sku.isComingSoon,
  JUST_ARRIVED: (sku) => !sku.isComingSoon && sku.product.ageInDays <= JUST_ARRIVED_DAYS,
  LIMITED_DEAL: (sku) => !sku.isComingSoon && sku.discountPercent >= 35,
  // Exactly 25, so larger discounts do not show here.
  TODAY_DEAL: (sku) => !sku.isComingSoon && sku.discountPercent === 25,
  WHATS_NEW: isNew,
  SEO_KEYWORD: () => true,
  SIMILAR_PRODUCT: (sku, related) =>
    isRelative(sku, related) && sku.product.model.kind === related.product.model.kind,
  RELATED_PRODUCT: (sku, related) =>
    isRelative(sku, related) &&
    sku.product.model.kind !== related.product.model.kind &&
    sku.product.category.trail[0] === related.product.category.trail[0],
};

/**
 * Ids in brand take precedence; brandLegacy counts only when there are none.
 */
export const chosenBrands = ({ brand, brandLegacy }: Search) =>
  BRANDS.filter((each) =>
    idsIn(brand).length > 0 ? idsIn(brand).includes(each.id) : each.legacyId === brandLegacy,
  );

export const chosenCategories = ({ path, category }: Search) =>
  CATEGORIES.filter((each) => each.path === path || each.id === category);

function filterSkus({ shop, member, branches }: Shopper, search: Search): Sku[] {
  const { keyword, minPrice, maxPrice, productListType, tag } = search;
  const related = findSku(search.relatedSkuId ?? '');
  // Kept apart from brandIds so that an unknown brand finds nothing instead of lifting the filter.
  const hasBrand = idsIn(search.brand).length > 0 || Boolean(search.brandLegacy);
  const brandIds = chosenBrands(search).map((brand) => brand.id);
  // A category id is turned into its path. An unknown one stays as it is, and so matches only if a
  // trail contains that very text.
  const paths = [
    search.path,
    search.category && (CATEGORIES.find(({ id }) => id === search.category)?.path ?? search.category),
  ];
  const colors = idsIn(search.color);
  const stocks = idsIn(search.stock);
  const chosenBranches = branches.filter((branch) => stocks.includes(branch.id));

  return SKUS.filter((sku) => {
    // The price limits apply to what this member pays after discounts, not to the normal price. A
    // limit of 0 counts as none.
    const price = priceOf(shop, sku, member?.memberType).bottom;
    return (
      // An inactive SKU is found only by its own code.
      (sku.isActive || keyword?.trim().toUpperCase() === sku.id) &&
      matchesKeyword(sku, keyword) &&
      (!productListType || LIST_RULES[productListType](sku, related)) &&
      (!tag || TAGS.some((each) => each.path === tag && each.includes(sku))) &&
      (!hasBrand || brandIds.includes(sku.product.brand.id)) &&
      paths.every((path) => !path || path === ALL || sku.product.category.trail.includes(path)) &&
      (colors.length === 0 || colors.includes(sku.color.code)) &&
      (stocks.length === 0 || isInStock(shop, sku, chosenBranches)) &&
      (!search.isReadyStock || isInStock(shop, sku, branches)) &&
      (!minPrice || price >= minPrice) &&
      (!maxPrice || price <= maxPrice)
    );
  });
}

function comparatorFor({ shop, member, branches }: Shopper, { productListSort, keyword }: Search) {
  const by = (rank: (sku: Sku) => number) => (a: Sku, b: Sku) => rank(a) - rank(b);
  const price = (sku: Sku) => priceOf(shop, sku, member?.memberType).bottom;
  const shade = (sku: Sku) => sku.product.skus.indexOf(sku);
  // Counts keyword words that are not whole words of the name. The filter accepts parts of words
  // and other fields, so a SKU can pass and still have misses.
  const misses = (sku: Sku) =>
    wordsOf(keyword ?? '').filter((word) => !wordsOf(sku.product.name).includes(word)).length;
  // In BEST_MATCH a missed word weighs 10 and a colour's position 1: a second colour without
  // misses scores 1 and comes before a first colour with one miss, at 10.
  const comparators: Record<ProductListSort, (a: Sku, b: Sku) => number> = {
    BEST_MATCH: by((sku) => misses(sku) * 10 + shade(sku)),
    NAME_ASC: (a, b) => a.product.name.localeCompare(b.product.name),
    // A product's further colours arrive a week apart, which also keeps them from crowding a list.
    NEWEST: by((sku) => sku.product.ageInDays + shade(sku) * 7),
    PRICE_ASC: by(price),
    PRICE_DESC: by((sku) => -price(sku)),
    STOCK_DESC: by((sku) => -branches.reduce((sum, branch) => sum + quantityAt(shop, sku, branch), 0)),
  };
  // Without a chosen sort, a keyword puts the best match first and any other list the newest.
  return comparators[productListSort ?? (keyword ? 'BEST_MATCH' : 'NEWEST')];
}

/**
 * Sorting in place is harmless to SKUS because filterSkus returns a new array. Ties keep the
 * catalogue's order, with the samples first.
 */
export const searchSkus = (shopper: Shopper, search: Search): Sku[] =>
  filterSkus(shopper, search).sort(comparatorFor(shopper, search));

/** One SKU of each product whose name fits what has been typed, inactive ones included. */
export const suggestSkus = (text: string, limit = 10): Sku[] =>
  SKUS.filter((sku) => text.trim() && sku === sku.product.skus[0] && matchesKeyword(sku, text)).slice(
    0,
    limit,
  );

export const POPULAR_KEYWORDS = [
  'air fryer',
  'smartphone',
  'power bank',
  'kipas angin',
  'earbuds',
  'rice cooker',
];
