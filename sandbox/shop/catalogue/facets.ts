/*
 * Works out which filters to offer for a search and which are in force. The offer comes from
 * running the search again with some of its filters lifted, so it reflects goods that exist. The
 * filters in force come from the request itself and can name a colour without any hits.
 */
import { BRANDS } from './brands';
import { CATEGORY_TREE, type Category } from './categories';
import { SKUS } from './products';
import { ALL, chosenBrands, chosenCategories, idsIn, type Search, type Shopper, searchSkus } from './search';
import type { Sku } from './types';

/**
 * The Map keeps one entry per colour code, in the order in which the codes first appear.
 */
const colorsOf = (skus: readonly Sku[]) => [
  ...new Map(skus.map(({ color }) => [color.code, { id: color.code, name: color.name }])).values(),
];

const locationsOf = ({ branches }: Shopper) => branches.map(({ id, city }) => ({ id, name: city }));

/**
 * Works because a trail includes the parents: a leaf that has goods keeps the whole branch above
 * it. The spread copies a category before its children are replaced, which leaves the shared tree
 * intact.
 */
const prune = (categories: readonly Category[], paths: Set<string>): Category[] =>
  categories
    .filter(({ path }) => paths.has(path))
    .map((each) => ({ ...each, children: prune(each.children, paths) }));

/** What a list can be narrowed by. A choice does not take its alternatives off the offer. */
export function facetsOf(shopper: Shopper, search: Search) {
  // The brand and category stay in force here; only colour, stock and price are lifted.
  const wide: Search = {
    ...search,
    color: null,
    stock: null,
    isReadyStock: false,
    minPrice: null,
    maxPrice: null,
  };
  const skus = searchSkus(shopper, wide);
  // The brand is lifted as well for this second search. Otherwise choosing one brand would leave
  // it as the only one on offer.
  const ofAnyBrand = searchSkus(shopper, { ...wide, brand: null, brandLegacy: null });
  return {
    brand: [
      { id: ALL, name: 'Semua Brand', path: ALL },
      ...BRANDS.filter(({ id }) => ofAnyBrand.some((sku) => sku.product.brand.id === id)),
    ],
    category: prune(CATEGORY_TREE, new Set(skus.flatMap((sku) => sku.product.category.trail))),
    color: colorsOf(skus),
    stock: [{ id: ALL, name: 'Semua Lokasi' }, ...locationsOf(shopper)],
  };
}

/**
 * Colours are looked up among all SKUs, but locations only among the shopper's branches, so a
 * chosen location elsewhere is left out.
 */
export const filterInForce = (shopper: Shopper, search: Search) => ({
  brand: chosenBrands(search),
  category: chosenCategories(search),
  color: colorsOf(SKUS).filter(({ id }) => idsIn(search.color).includes(id)),
  stock: locationsOf(shopper).filter(({ id }) => idsIn(search.stock).includes(id)),
});
