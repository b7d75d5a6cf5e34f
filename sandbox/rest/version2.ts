/*
 * Serves the home screen slides, stock per product, two discovery lists, keyword search and tag
 * pages. The list routes turn their request into a Search, which entriesOf runs and converts
 * before pageOf cuts the page. The discovery path is shared with productsArea: types known here
 * are answered here, and others are passed on with next.
 */
import { Router } from 'express';
import { shopperOf } from '../graphql/catalogueViews';
import { type Area, json } from '../http/area';
import { bannerUrl } from '../media/urls';
import { findSkuByLegacyId, orNotFound } from '../shop/catalogue/products';
import { type Search, type Shopper, searchSkus } from '../shop/catalogue/search';
import { TAGS } from '../shop/catalogue/tags';
import { notFound } from '../shop/ShopError';
import { toParadeEntry, toRestStock } from './productRecords';
import { pageOf, textOf } from './query';

const SLIDES = [
  { path: 'whats-new', title: 'Baru Rilis', kinds: ['smartphone', 'earbuds'] },
  { path: 'just-arrived', title: 'Stok Kembali', kinds: ['air-fryer', 'blender'] },
  { path: 'coming-soon', title: 'Segera Hadir', kinds: ['smartwatch', 'camera'] },
] as const;

/**
 * The keys are the type values of the query. A type added here is taken over from the legacy
 * discovery route without any change to the routes below.
 */
const DISCOVERY_LISTS = new Map<string, Search>([
  ['whats_new', { productListType: 'WHATS_NEW' }],
  ['just_arrived', { productListType: 'JUST_ARRIVED' }],
]);

/**
 * Reshapes the usual item and stock pair: the stock appears both inside the item and beside it,
 * and the overview is repeated as QuickOverview.
 */
const entriesOf = (shopper: Shopper, search: Search) =>
  searchSkus(shopper, search).map((sku) => {
    const { item, stock } = toParadeEntry(shopper, sku);
    return { Name: sku.product.name, QuickOverview: item.product.Overview, item: { ...item, stock }, stock };
  });

/**
 * Made apart from the route so that the route can first decide whether the request belongs here.
 * The empty search merely satisfies the type, since the route lets through known types alone.
 */
const discovery = json(({ query }, context) =>
  pageOf(query, entriesOf(shopperOf(context), DISCOVERY_LISTS.get(textOf(query, 'type')) ?? {})),
);

/** The version-2 services, which lie under the legacy base path too. */
export const version2Area: Area = {
  routes: Router()
    .get(
      '/v1.6/v2/products/homescreen',
      json((_request, { shop }) => ({
        data: SLIDES.map(({ path, title, kinds }) => ({
          title,
          link: `${shop.origin}/${path}`,
          // The app puts the web shop's address and a slash before it.
          image: bannerUrl({ origin: '' }, { title, kinds, action: 'Lihat Semua' }).slice(1),
        })),
      })),
    )
    .get(
      '/v1.6/v2/products/:id',
      json(({ params }, { shop }) => ({
        data: { branch: toRestStock(shop, orNotFound(findSkuByLegacyId(Number(params.id)))) },
      })),
    )
    // The other discovery lists are the legacy API's.
    .get('/v1.6/products/discovery', (request, response, next) =>
      DISCOVERY_LISTS.has(textOf(request.query, 'type')) ? discovery(request, response, next) : next(),
    )
    .get(
      '/v1.6/products/search',
      json(({ query }, context) =>
        pageOf(query, entriesOf(shopperOf(context), { keyword: textOf(query, 'q') })),
      ),
    )
    .get(
      '/v1.6/page/tag/:id',
      json(({ params, query }, context) => {
        // Compares as text, so the path must match the number exactly: 7 finds tag 7, but 07 finds
        // nothing, unlike routes that convert with Number.
        const tag = TAGS.find(({ legacyId }) => String(legacyId) === params.id);
        if (!tag) throw notFound('Tag tidak ditemukan');
        return pageOf(query, entriesOf(shopperOf(context), { tag: tag.path }));
      }),
    ),
};
