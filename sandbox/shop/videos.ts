/*
 * Serves the feed of shopping videos and records what was viewed. CLIPS is the source: on first
 * use each shop turns it into videos with its own addresses and with matching products from the
 * assortment. `videoFeed` pages through that list by id, and `recordView` accepts views only of
 * what the shop knows, adding them to a log of their own.
 */
import type { VideoShoppingViewRequestInput } from '../../src/graphql/generated/schema';
import type { PaletteName } from '../media/palettes';
import type { ProductKind } from '../media/productKinds';
import { demoVideoUrl, videoCoverUrl } from '../media/urls';
import { ONE_OF_EACH_MODEL } from './assortment';
import { findSku, orNotFound } from './catalogue/products';
import { slugOf } from './catalogue/seed';
import type { Sku } from './catalogue/types';
import { defineState, type Shop } from './shop';

export interface Video {
  id: string;
  title: string;
  caption: string;
  hashtags: string[];
  thumbnailUrl: string;
  videoUrl: string;
  pageUrl: string;
  /**
   * At most four, in the order of the assortment, of the kinds the clip names.
   */
  skus: Sku[];
}

/**
 * Forms one long caption: an opening line and three numbered recipes, with a blank line between
 * them.
 */
const RECIPES = [
  'Tiga resep kopi susu untuk memulai hari.',
  'Kopi susu gula aren\n1. Seduh 18 gram kopi.\n2. Tuang 20 ml gula aren.\n3. Tambahkan es batu.\n4. Siram dengan susu segar.',
  'Kopi pandan\n1. Rebus dua lembar pandan.\n2. Seduh kopi dengan airnya.\n3. Campur dengan santan encer.\n4. Sajikan dingin.',
  'Kopi jahe hangat\n1. Memarkan seruas jahe.\n2. Didihkan bersama susu.\n3. Tuang di atas kopi.\n4. Taburi kayu manis.',
].join('\n\n');

/** The last video of the feed, whose stream is missing. */
export const BROKEN_VIDEO_ID = 'nasi-pulen-tiap-hari';

/**
 * The order of the rows is the order of the feed. Adding a clip after the last one would leave the
 * broken video in the middle.
 */
const CLIPS: [title: string, palette: PaletteName, kinds: ProductKind[], caption: string][] = [
  ['Goreng Tanpa Minyak', 'orange', ['air-fryer'], 'Ayam renyah dalam 15 menit, dapur tetap bersih.'],
  ['Musik Tanpa Bising', 'purple', ['headphones', 'earbuds'], 'Kami uji peredam bisingnya di kereta pagi.'],
  ['Kopi Kafe di Rumah', 'night', ['coffee-maker', 'kettle'], RECIPES],
  ['Kamar Adem Seharian', 'teal', ['fan', 'air-purifier'], 'Tetap sejuk tanpa bikin tagihan listrik naik.'],
  ['Meja Kerja Impian', 'blue', ['laptop', 'monitor'], 'Rapi, ringkas, dan siap untuk rapat daring.'],
  ['Jus Segar 30 Detik', 'green', ['blender'], 'Es batu pun halus dalam sekali tekan.'],
  ['Bioskop di Ruang Tamu', 'red', ['television', 'soundbar'], 'Nonton bareng keluarga makin seru.'],
  ['Lari Makin Semangat', 'pink', ['smartwatch'], 'Pantau langkah, detak jantung, dan tidurmu.'],
  ['Bersih Sekali Sapu', 'yellow', ['vacuum-cleaner'], 'Debu di sela sofa tak bisa sembunyi lagi.'],
  ['Foto Liburan Estetik', 'teal', ['camera'], 'Lima trik memotret untuk pemula.'],
  ['Baterai Anti Habis', 'blue', ['powerbank', 'smartphone'], 'Teman setia perjalanan mudik.'],
  ['Nasi Pulen Tiap Hari', 'orange', ['rice-cooker'], 'Takaran air yang pas untuk setiap jenis beras.'],
];

/** In the order of the feed. */
export const videos = defineState((shop): Video[] =>
  CLIPS.map(([title, palette, kinds, caption]) => {
    // The id comes from the title, so a new title also changes the page address. Renaming the last
    // clip needs the same change in BROKEN_VIDEO_ID, or its stream would no longer be the missing
    // one.
    const id = slugOf(title);
    return {
      id,
      title,
      caption,
      hashtags: ['#TorvakViral', `#${title.replaceAll(' ', '')}`],
      thumbnailUrl: videoCoverUrl(shop, { title, palette, kinds }),
      videoUrl: id === BROKEN_VIDEO_ID ? `${shop.origin}/media/videos/missing.mp4` : demoVideoUrl(shop),
      pageUrl: `${shop.origin}/videos/${id}`,
      skus: ONE_OF_EACH_MODEL.filter((sku) => kinds.includes(sku.product.model.kind)).slice(0, 4),
    };
  }),
);

/**
 * Where a page of the feed begins and how long it is. `lastId` wins when both ids are given.
 */
interface FeedPosition {
  id?: string | null;
  lastId?: string | null;
  limit?: number | null;
}

/** The videos after `lastId`, else those from `id` on. An unknown `id` gives the feed's start. */
export function videoFeed(shop: Shop, { id, lastId, limit }: FeedPosition): Video[] {
  const all = videos(shop);
  const placeOf = (wanted: FeedPosition['id']) => all.findIndex((video) => video.id === wanted);
  // A search without a match gives -1, which both branches turn into 0. After the third video
  // (index 2) the page starts at 3; after the last of the twelve it starts at 12 and is empty.
  // With `id` the named video itself comes first.
  const start = lastId ? placeOf(lastId) + 1 : Math.max(placeOf(id), 0);
  // Ten is the default for a missing limit only; a limit of 0 gives an empty page.
  return all.slice(start, start + (limit ?? 10));
}

/** The views of videos and of their products, oldest first. */
export const videoViews = defineState((): VideoShoppingViewRequestInput[] => []);

/**
 * The checks come before the push, so a view that `orNotFound` refuses leaves no trace. The SKU
 * matters only for a product view.
 */
export function recordView(shop: Shop, view: VideoShoppingViewRequestInput): void {
  orNotFound(videos(shop).find(({ id }) => id === view.id));
  if (view.type === 'PRODUCT_VIEW') orNotFound(findSku(view.skuId ?? ''));
  // Stores a copy, so later changes to the caller's object do not reach the log.
  videoViews(shop).push({ ...view });
}
