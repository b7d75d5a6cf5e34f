/*
 * Serves the web shop's pages through Express and answers the app's question of what a link stands
 * for. Pages pass through serve, which works out the base address, calls the page's own function
 * and renders the result. The deeplink route returns resolveLink's answer as JSON instead.
 */
import { type RequestHandler, Router } from 'express';
import { type Area, contextOf, json } from '../http/area';
import { orNotFound, SKUS } from '../shop/catalogue/products';
import type { Shop } from '../shop/shop';
import { resolveLink } from '../shop/webLinks';
import { ARTICLES } from './articles';
import { CAMPAIGNS, campaignPage } from './campaigns';
import { heading, type Page, productGrid, renderPage } from './layout';

/**
 * The base joins the shop's origin to the path under which the router is mounted, so a page's
 * links stay in the environment that was asked.
 */
const serve =
  (
    pageOf: (base: string, shop: Shop, params: { slug?: string }) => Page,
  ): RequestHandler<{ slug?: string }> =>
  ({ baseUrl, params }, response) => {
    const { shop } = contextOf(response);
    const base = shop.origin + baseUrl;
    response.type('html').send(renderPage(base, pageOf(base, shop, params)));
  };

const productPage = serve((base, shop, { slug }) => {
  // The slug names one SKU, but the page shows all SKUs of its product.
  const { product } = orNotFound(SKUS.find((sku) => sku.slug === slug));
  return {
    title: product.name,
    top: heading(product.name, product.model.features.join(' · ')),
    content: productGrid(shop, base, product.skus),
  };
});

/** Stands for the lists, which the app shows as screens of its own. */
const shopWindow = serve((base, shop) =>
  campaignPage(shop, base, {
    title: 'Torvak Store',
    subtitle: 'Produk terlaris',
    search: { productListType: 'BEST_BUY' },
  }),
);

/**
 * A body without a url becomes the text "undefined", which is no address, so resolveLink answers
 * not found.
 */
const routes = Router()
  .post(
    '/v1.6/v2/page/deeplink',
    json(({ body }, { shop }) => ({ data: resolveLink(shop, String(body?.url)) })),
  )
  .get('/p/:slug', productPage)
  .get(['/', '/best-buy', '/search', '/careers', '/r/l/:group'], shopWindow)
  .get(['/brands/:name', '/c/*name', '/tag/:name', '/event/:name', '/videos/:name'], shopWindow);

// The tables' keys are the routes, so a new article or campaign needs no change here.
for (const [path, article] of Object.entries(ARTICLES)) routes.get(`/${path}`, serve(article));
for (const [path, campaign] of Object.entries(CAMPAIGNS)) {
  routes.get(
    `/${path}`,
    serve((base, shop) => campaignPage(shop, base, campaign)),
  );
}

/** The web shop's pages, and the service that turns their links into screens. */
export const webShopArea: Area = { routes };
