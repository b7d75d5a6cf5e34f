/*
 * Serves the legacy catalogue: brands, categories, search suggestions, a discovery list, a code
 * converter and the details of one SKU. Handlers look up catalogue objects, pass them through the
 * converters in productRecords and, for longer lists, cut a page with pageOf. Where price or stock
 * depends on who asks, the shopper is taken from the request context first.
 */
import { Router } from 'express';
import { shopperOf } from '../graphql/catalogueViews';
import { type Area, json } from '../http/area';
import { BRANDS } from '../shop/catalogue/brands';
import { CATEGORY_TREE } from '../shop/catalogue/categories';
import { findSku, findSkuByLegacyId, orNotFound } from '../shop/catalogue/products';
import { SAMPLE_SKUS } from '../shop/catalogue/samples';
import { POPULAR_KEYWORDS, searchSkus, suggestSkus } from '../shop/catalogue/search';
import { roll } from '../shop/catalogue/seed';
import { isInStock } from '../shop/catalogue/stock';
import { isWatched } from '../shop/watchlist';
import { toParadeEntry, toRestBrand, toRestImages, toRestItem, toRestStock } from './productRecords';
import { pageOf, textOf } from './query';

/**
 * Sorting works in place, so a copy is sorted and BRANDS keeps its own order for the alphabet
 * listing. Computing it once at load gives successive pages the same order; brands with equal
 * rolls stay in the order of BRANDS.
 */
const BRANDS_BY_POPULARITY = [...BRANDS].sort((a, b) => roll(a.name, 1000) - roll(b.name, 1000));

export const productsArea: Area = {
  routes: Router()
    .get(
      '/v1.6/products/brand',
      json(({ query }, { shop }) => {
        // Any sort value other than alphabet, including none, gives the order by popularity.
        const brands = query.sort === 'alphabet' ? BRANDS : BRANDS_BY_POPULARITY;
        return pageOf(
          query,
          brands.map((brand) => toRestBrand(shop, brand)),
        );
      }),
    )
    .get(
      '/v1.6/products/category',
      json(() => ({
        data: CATEGORY_TREE.map(({ legacyId, name }) => ({ IDCategory: legacyId, Name: name })),
      })),
    )
    .get(
      '/v1.6/products/popular-search',
      json(() => ({ data: POPULAR_KEYWORDS.map((keyword) => ({ keyword })) })),
    )
    .get(
      '/v1.6/products/autocomplete',
      json(({ query }, context) => {
        // Availability is judged for the branches of this shopper, so the same suggestion can be
        // available to one shopper and not to another.
        const { shop, branches } = shopperOf(context);
        const data = suggestSkus(textOf(query, 'q')).map((sku) => ({
          IDItem: sku.legacyId,
          Name: sku.product.name,
          image: toRestImages(shop, sku),
          category: [sku.product.category.name],
          isAvailable: isInStock(shop, sku, branches),
        }));
        return { data };
      }),
    )
    .get(
      '/v1.6/products/discovery',
      json(({ query }, context) => {
        const shopper = shopperOf(context);
        // Other types get an empty page with a total of 0 instead of an error.
        const skus =
          query.type === 'coming_soon' ? searchSkus(shopper, { productListType: 'COMING_SOON' }) : [];
        // Weight here is the plain number, while the nested item.product.Weight is text with two
        // decimals: 0.2 beside "0.20".
        const entries = skus.map((sku) => ({
          ...toParadeEntry(shopper, sku),
          Name: sku.product.name,
          Weight: sku.product.weightKg,
          launching_date: null,
        }));
        return pageOf(query, entries);
      }),
    )
    .post(
      '/v1.6/products/sku-converter',
      json(({ body }) => {
        // A body without a list of codes counts as an empty list and gives an empty object.
        const codes: string[] = Array.isArray(body?.codes) ? body.codes : [];
        // The brandNew sample is left out on purpose, as if it had no legacy id yet. A code that
        // findSku does not know maps to undefined, which JSON drops, so the client sees a missing
        // key in both cases.
        const known = codes.filter((code) => code !== SAMPLE_SKUS.brandNew);
        return { data: Object.fromEntries(known.map((code) => [code, findSku(code)?.legacyId])) };
      }),
    )
    // Digits only, so that the other areas' routes under "/products" are still reached.
    .get(
      /^\/v1\.6\/products\/(\d+)$/,
      json(({ params, query }, context) => {
        const shopper = shopperOf(context);
        const sku = orNotFound(findSkuByLegacyId(Number(params[0])));
        // Answers before the item is built, because a stock request needs no price or pictures.
        if (query.type === 'stocks') return { data: toRestStock(shopper.shop, sku) };
        const item = toRestItem(shopper, sku);
        // The item is spread first so that the discount_price below replaces its own. With a price
        // of 500, a price to pay of 450 stays 450, but 500 becomes 0, which here means no
        // discount.
        return {
          data: {
            ...item,
            discount_price: item.discount_price < item.price ? item.discount_price : 0,
            url: `p/${sku.slug}`,
            watched: isWatched(shopper.shop, shopper.member, sku),
          },
        };
      }),
    ),
};
