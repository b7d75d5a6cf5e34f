/*
 * Builds promotional pages, each from a banner, a grid of products and links to other promotions.
 * A campaign is only a pair of texts and a catalogue search, and campaignPage turns it into a Page
 * at each request.
 */
import { ONLINE_BRANCH } from '../shop/branches';
import { EVENT_KEYS } from '../shop/catalogue/events';
import { bannerOf } from '../shop/catalogue/pictures';
import { choicesOf } from '../shop/catalogue/products';
import { type Search, searchSkus } from '../shop/catalogue/search';
import type { Shop } from '../shop/shop';
import type { CAMPAIGN_PATHS } from '../shop/webLinks';
import { link, type Page, productGrid } from './layout';

interface Campaign {
  title: string;
  subtitle: string;
  /**
   * Handed to searchSkus as it is, so a campaign's choice of products changes here alone.
   */
  search: Search;
}

export const CAMPAIGNS: Record<(typeof CAMPAIGN_PATHS)[number], Campaign> = {
  'hut-torvak': {
    title: 'HUT Torvak',
    subtitle: 'Diskon ulang tahun',
    search: { productListType: 'LIMITED_DEAL' },
  },
  'whats-new': {
    title: 'Baru Rilis',
    subtitle: 'Jadi yang pertama',
    search: { productListType: 'WHATS_NEW' },
  },
  'just-arrived': {
    title: 'Stok Kembali',
    subtitle: 'Yang Anda tunggu sudah ada',
    search: { productListType: 'JUST_ARRIVED' },
  },
  'coming-soon': {
    title: 'Segera Hadir',
    subtitle: 'Intip lebih dulu',
    search: { productListType: 'COMING_SOON' },
  },
};

export function campaignPage(shop: Shop, base: string, { title, subtitle, search }: Campaign): Page {
  // Searches without a member and at the online branch. The filter then keeps only the first SKU
  // of a product's first choice, so a product in four colours appears once. Cutting to six comes
  // last, or repeated variants would use up places.
  const skus = searchSkus({ shop, member: undefined, branches: [ONLINE_BRANCH] }, search)
    .filter((sku) => sku.hasPicture && sku === choicesOf(sku.product)[0]?.skus[0])
    .slice(0, 6);
  // Twice as wide as high, which is the aspect ratio that the banner's style sets.
  const banner = bannerOf(shop, skus, { title, subtitle, width: 1000, height: 500 });
  const more = [
    link(`${base}/event/${EVENT_KEYS.running}`, 'Festival Elektronik'),
    link(`${base}/event/${EVENT_KEYS.flashRunning}`, 'Flash Sale'),
    link(`${base}/whats-new`, 'Produk terbaru'),
  ];
  return {
    title,
    top: `<img class="banner" src="${banner}" alt="${title}">`,
    content: `${productGrid(shop, base, skus)}<h2>Promo lainnya</h2><p>${more.join(' · ')}</p>`,
  };
}
