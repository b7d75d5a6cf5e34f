/*
 * Builds the banners and announcements of the home page. Each banner pairs a promotion, from which
 * the image's address is made, with a destination that serves both the web shop and the app. Links
 * are put together from the shop's origin at the time of the call, so the tables can be shared by
 * all shops.
 */
import type { AppScreenType, AppScreenValue } from '../../../src/graphql/generated/schema';
import { bannerUrl, type Promotion } from '../../media/urls';
import { EVENT_KEYS } from '../catalogue/events';
import { requireSku } from '../catalogue/products';
import { SAMPLE_SKUS } from '../catalogue/samples';
import type { Shop } from '../shop';

/** Where a piece of the home leads: a path of the web shop, and the same place as a screen of the app. */
export type Destination = [path: string, type: AppScreenType, value?: Partial<AppScreenValue>];

/**
 * The path comes without a leading slash, as one is added here. The title is used twice, for the
 * link and for the app's screen.
 */
export const toHomeLink = (
  shop: Shop,
  title: string,
  image: string,
  [path, type, value = {}]: Destination,
) => ({
  title,
  image,
  link: `${shop.origin}/${path}`,
  appScreen: { type, title, value },
});

/**
 * Path and screen value come from the same argument, so web and app cannot drift apart:
 * `toTag('rumah-sejuk')` gives the path tag/rumah-sejuk and the tag rumah-sejuk.
 */
export const toTag = (tag: string): Destination => [`tag/${tag}`, 'PRODUCT_LIST', { tag }];
export const toEvent = (key: string): Destination => [`event/${key}`, 'REGULAR_EVENT', { path: key }];
export const TO_FLASH_SALE: Destination = [
  `event/${EVENT_KEYS.flashRunning}`,
  'SPECIAL_EVENT',
  { path: EVENT_KEYS.flashRunning },
];

/**
 * `to` is not part of the promotion and is split off again before the image is drawn.
 */
type Banner = Promotion & { title: string; to: Destination };

/**
 * Looked up once, when the module loads. The slide takes its name, picture and link from this one
 * SKU, so they always show the same product.
 */
const FEATURED = requireSku(SAMPLE_SKUS.discounted);

/** One for each kind of screen that a banner can open. */
const SLIDES: Banner[] = [
  {
    title: 'Festival Elektronik',
    subtitle: 'Harga istimewa untuk seisi rumah',
    palette: 'blue',
    kinds: ['television', 'speaker', 'headphones'],
    to: toEvent(EVENT_KEYS.running),
  },
  {
    title: 'Flash Sale 50%',
    subtitle: 'Hanya hari ini, stok terbatas',
    palette: 'red',
    kinds: ['smartphone', 'earbuds', 'smartwatch'],
    to: TO_FLASH_SALE,
  },
  {
    title: 'Dapur Impian',
    subtitle: 'Masak lebih cepat, lebih sehat',
    palette: 'green',
    kinds: ['air-fryer', 'blender', 'rice-cooker'],
    to: toTag('dapur-impian'),
  },
  {
    title: 'Pilihan Minggu Ini',
    subtitle: FEATURED.product.model.name,
    palette: 'night',
    kinds: [FEATURED.product.model.kind],
    to: [`p/${FEATURED.slug}`, 'PRODUCT_DETAIL', { skuCode: FEATURED.id }],
  },
  {
    title: 'Baru Rilis',
    subtitle: 'Jadi yang pertama memilikinya',
    palette: 'purple',
    kinds: ['laptop', 'tablet'],
    to: ['whats-new', 'WHATS_NEW'],
  },
  {
    title: 'Stok Kembali',
    subtitle: 'Yang laris kini hadir lagi',
    palette: 'orange',
    kinds: ['coffee-maker', 'kettle'],
    to: ['just-arrived', 'JUST_ARRIVED'],
  },
  {
    title: 'Segera Hadir',
    subtitle: 'Intip produk bulan depan',
    action: 'Lihat Produk',
    palette: 'pink',
    kinds: ['camera', 'smartwatch'],
    to: ['coming-soon', 'COMING_SOON'],
  },
  {
    title: 'Garansi Resmi',
    subtitle: 'Klaim mudah di semua toko',
    action: 'Pelajari',
    palette: 'teal',
    kinds: ['refrigerator', 'washing-machine'],
    to: ['prosedur-garansi', 'WEBVIEW'],
  },
];

/**
 * These set no `action` of their own, and their frame gives none either, unlike that of the
 * slides.
 */
const SIDE_BANNERS: Banner[] = [
  {
    title: 'Rumah Sejuk',
    subtitle: 'AC dan kipas hemat listrik',
    palette: 'teal',
    kinds: ['fan'],
    to: toTag('rumah-sejuk'),
  },
  {
    title: 'Pesta Dapur',
    subtitle: 'Hari terakhir!',
    palette: 'orange',
    kinds: ['air-fryer'],
    to: toEvent(EVENT_KEYS.lastDay),
  },
];

export function homeBanners(shop: Shop) {
  // The frame is spread first, so a banner's own fields win: "Segera Hadir" keeps "Lihat Produk",
  // while "Festival Elektronik" gets "Belanja Sekarang".
  const draw = (banners: Banner[], frame: Promotion) =>
    banners.map(({ to, ...promotion }) =>
      toHomeLink(shop, promotion.title, bannerUrl(shop, { ...frame, ...promotion }), to),
    );
  return {
    slide: draw(SLIDES, { action: 'Belanja Sekarang' }),
    side: draw(SIDE_BANNERS, { width: 525, height: 384 }),
    sideMedium: [],
  };
}

/**
 * One promotion drawn at two widths with the same height, 1170 for mobile and 1920 for the web, so
 * the texts cannot differ between them.
 */
export function longBanner(shop: Shop) {
  const promotion: Promotion = {
    title: 'Pesan Online, Ambil di Toko',
    subtitle: 'Tanpa ongkir, kini juga di Makassar',
    palette: 'yellow',
    kinds: ['laptop', 'headphones', 'camera'],
  };
  return {
    link: `${shop.origin}/articles/store-pickup-makassar`,
    mobileImage: bannerUrl(shop, { ...promotion, width: 1170, height: 330 }),
    webImage: bannerUrl(shop, { ...promotion, width: 1920, height: 330 }),
  };
}

/**
 * `link` may be null, for a message that leads nowhere, so readers must test it before use.
 */
export const announcements = ({ origin }: Shop) => [
  { message: 'Bayar sebelum pukul 15.00 WIB, pesanan dikirim hari ini juga.', link: `${origin}/help` },
  { message: 'Jaga akunmu: Torvak tidak pernah meminta PIN atau kode OTP lewat telepon.', link: null },
];
