/*
 * Turns a link of the web shop into the screen type and value by which the app opens it.
 * resolveLink parses the link, sets other sites apart, trims the path and passes it to findTarget,
 * which tries the two lists of plain pages before the SECTIONS table. A section's handler looks
 * its subject up in the catalogue and returns undefined if there is none, which ends in the same
 * not-found error as an unknown section. The two lists also serve as key types for the page tables
 * of the web shop.
 */
import { BRANDS } from './catalogue/brands';
import { CATEGORIES } from './catalogue/categories';
import { findEvent } from './catalogue/events';
import { findSku, SKUS } from './catalogue/products';
import { TAGS } from './catalogue/tags';
import { notFound } from './ShopError';
import type { Shop } from './shop';

/** What a link of the web shop stands for in the app. */
interface LinkTarget {
  type: string;
  url: string;
  value: Record<string, unknown> | null;
}

/**
 * Undefined means that there is no such page. A type without a value is a page that needs none,
 * and resolveLink gives it null.
 */
type Found = [type: string, value?: LinkTarget['value']] | undefined;

const PUBLIC_HOST = /(^|\.)torvakstore\.(com|pw|id)$/;

/** The web shop's pages that the app shows as they are. */
export const ARTICLE_PATHS = [
  'about',
  'help',
  'terms',
  'contact',
  'contact-sales',
  'pre-order',
  'prosedur-garansi',
  'articles/store-pickup-makassar',
] as const;
export const CAMPAIGN_PATHS = ['hut-torvak', 'whats-new', 'just-arrived', 'coming-soon'] as const;

/**
 * The subject is spread last, so a title in the query cannot replace the brand's or category's own
 * name. Without a subject there is no list, while the empty object that search passes still counts
 * as one.
 */
const productList = (query: URLSearchParams, subject: object | undefined): Found =>
  subject && ['product_list', { ...Object.fromEntries(query), ...subject }];

/** By the first step of the path. Each is given the last one. */
const SECTIONS: Record<string, (name: string, query: URLSearchParams, shop: Shop) => Found> = {
  '': () => ['home'],
  p(slug) {
    const sku = SKUS.find((each) => each.slug === slug);
    return sku && ['product_detail', { id: sku.legacyId }];
  },
  item(code) {
    const sku = findSku(code);
    return sku && ['item', { id: sku.legacyId }];
  },
  related: (code) => findSku(code) && ['related', { id: code }],
  brands(path, query) {
    const brand = BRANDS.find((each) => each.path === path);
    return productList(
      query,
      brand && { brand_id: brand.legacyId, hash_brand_id: brand.id, title: brand.name },
    );
  },
  c(path, query) {
    const category = CATEGORIES.find((each) => each.path === path);
    return productList(
      query,
      category && { category_id: category.legacyId, hash_category_id: category.id, title: category.name },
    );
  },
  tag(path, query) {
    const tag = TAGS.find((each) => each.path === path);
    return productList(query, tag && { tag_id: tag.legacyId, tag_url: tag.path, title: tag.name });
  },
  search: (_name, query) => productList(query, {}),
  event(key, _query, shop) {
    const event = findEvent(shop, key);
    return event && [event.deals.length > 0 ? 'flash_sale' : 'event_detail', { id: event.legacyId, key }];
  },
  'best-buy': () => ['best_buy'],
  videos: (id) => ['video_shopping', { id }],
  // A kind of page that the app has no screen for.
  careers: () => ['career'],
};

function findTarget(shop: Shop, path: string, query: URLSearchParams): Found {
  // The whole path is compared before it is split, because an article's path may have two steps.
  if (ARTICLE_PATHS.some((each) => each === path)) return ['webview'];
  if (CAMPAIGN_PATHS.some((each) => each === path)) return ['event'];
  const steps = path.split('/');
  const [section = ''] = steps;
  // Object.hasOwn keeps inherited names such as "constructor" from passing as sections. For
  // c/dapur/panci the handler c gets "panci".
  return Object.hasOwn(SECTIONS, section) ? SECTIONS[section]?.(steps.at(-1) ?? '', query, shop) : undefined;
}

/** Takes links of the sandbox itself and of the shop's public addresses. Any other site's is "outbound". */
export function resolveLink(shop: Shop, link: string): LinkTarget {
  if (!URL.canParse(link)) throw notFound('Halaman tidak ditemukan');
  const { origin, hostname, pathname, search, searchParams, hash } = new URL(link);
  if (origin !== shop.origin && !PUBLIC_HOST.test(hostname))
    return { type: 'outbound', url: link, value: null };

  // Makes /staging/p/abc/ into p/abc, and / into the empty section that stands for home.
  const found = findTarget(shop, pathname.replace(/^\/(staging\/)?|\/$/g, ''), searchParams);
  if (!found) throw notFound('Halaman tidak ditemukan');
  const [type, value = null] = found;
  // The address moves to the sandbox's origin but keeps its untrimmed path, so a /staging/ link
  // stays in that environment.
  return { type, url: `${shop.origin}${pathname}${search}${hash}`, value };
}
