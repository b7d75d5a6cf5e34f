/*
 * Builds three sets of home page links. The first two turn a fixed table into links through
 * toHomeLink, with an icon made from a product kind and a colour. The third searches the catalogue
 * for each popular keyword and takes its picture and count from what the shopper would find.
 */
import type { ProductKind } from '../../media/productKinds';
import { productIconUrl } from '../../media/urls';
import { categoryAt } from '../catalogue/categories';
import { EVENT_KEYS } from '../catalogue/events';
import { pictureOf } from '../catalogue/pictures';
import { POPULAR_KEYWORDS, type Shopper, searchSkus } from '../catalogue/search';
import type { Shop } from '../shop';
import { type Destination, TO_FLASH_SALE, toEvent, toHomeLink, toTag } from './banners';

/**
 * Spread into productIconUrl after the shop, so the order of the pair must match that function's
 * parameters.
 */
type Icon = [kind: ProductKind, colour: string];

const VALUES: [title: string, Icon, Destination][] = [
  ['Flash Sale', ['smartphone', 'e63946'], TO_FLASH_SALE],
  ['Diskon Besar', ['headphones', 'f77f00'], toTag('diskon-besar')],
  ['Serba Hemat', ['powerbank', '2a9d8f'], toTag('serba-hemat')],
  ['Baru Rilis', ['smartwatch', '7b4ae2'], ['whats-new', 'WHATS_NEW']],
  ['Dapur Impian', ['air-fryer', 'e76f51'], toTag('dapur-impian')],
  ['Rumah Sejuk', ['fan', '19b0ff'], toTag('rumah-sejuk')],
  ['Kerja dari Rumah', ['laptop', '31448f'], toTag('kerja-dari-rumah')],
  ['Stok Kembali', ['blender', '43aa8b'], ['just-arrived', 'JUST_ARRIVED']],
  ['Segera Hadir', ['camera', '394152'], ['coming-soon', 'COMING_SOON']],
  ['Gajian Seru', ['gamepad', 'd6336c'], toEvent(EVENT_KEYS.upcoming)],
];

/**
 * Each key is a category path and is used three times: to look up the name, in the link and as the
 * path parameter. 'alat-masak' gives the link c/alat-masak.
 */
const POPULAR_CATEGORIES: Record<string, Icon> = {
  smartphone: ['smartphone', '2f80ed'],
  laptop: ['laptop', '8d99ae'],
  televisi: ['television', '2f3542'],
  audio: ['headphones', 'e63946'],
  'alat-masak': ['rice-cooker', 'f4a261'],
  kulkas: ['refrigerator', 'adb5bd'],
  'penyejuk-ruangan': ['fan', '2a9d8f'],
  kamera: ['camera', '394152'],
};

export const torvakValues = (shop: Shop) =>
  VALUES.map(([title, icon, to]) => toHomeLink(shop, title, productIconUrl(shop, ...icon), to));

export const popularCategories = (shop: Shop) =>
  Object.entries(POPULAR_CATEGORIES).map(([path, icon]) =>
    toHomeLink(shop, categoryAt(path).name, productIconUrl(shop, ...icon), [
      `c/${path}`,
      'PRODUCT_LIST',
      { path },
    ]),
  );

/**
 * A keyword whose results have no picture, or that finds nothing, is dropped: flatMap flattens the
 * empty array away. A keyword such as "air fryer" would get the title "Air Fryer" and the link key
 * air%20fryer.
 */
export const mostSearched = (shopper: Shopper) =>
  POPULAR_KEYWORDS.flatMap((keyword) => {
    const found = searchSkus(shopper, { keyword });
    // Takes the first result that has a picture, while totalProduct still counts the results
    // without one.
    const image = found.map((sku) => pictureOf(shopper.shop, sku)).find(Boolean);
    if (!image) return [];
    return {
      title: keyword.replace(/\b\w/g, (letter) => letter.toUpperCase()),
      totalProduct: found.length,
      link: `${shopper.shop.origin}/search?key=${encodeURIComponent(keyword)}`,
      image,
    };
  });
