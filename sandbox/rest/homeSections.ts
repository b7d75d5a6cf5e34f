/*
 * Serves the home screen's sections and the announcement texts. A `type` in the query picks a
 * builder from a table, which is called with the current shopper and returns that section's own
 * shape. Products come from the catalogue search, and pictures are addresses for generated
 * banners. Dates hang on the shop's seeding time rather than the clock, so they stay put between
 * requests.
 */
import { Router } from 'express';
import { shopperOf } from '../graphql/catalogueViews';
import { type Area, json } from '../http/area';
import { bannerUrl, type Promotion } from '../media/urls';
import { BRANDS, brandNamed } from '../shop/catalogue/brands';
import { CATEGORY_TREE } from '../shop/catalogue/categories';
import { type Search, type Shopper, searchSkus } from '../shop/catalogue/search';
import { DAY, HOUR, seededAt } from '../shop/catalogue/seed';
import { TAGS } from '../shop/catalogue/tags';
import { notFound } from '../shop/ShopError';
import { toParadeEntry, toRestBrand } from './productRecords';
import { textOf } from './query';

const PARADE_SIZE = 10;

/** These sections send paths, which the app joins to the web site's address. */
const bannerPath = (promotion: Promotion) => bannerUrl({ origin: '' }, promotion).slice(1);

/**
 * Takes seconds, where Date counts milliseconds, and gives UTC.
 */
const isoOf = (seconds: number) => new Date(seconds * 1000).toISOString();

/**
 * Adds Jakarta's seven hours and then reads the UTC text as local time: 20:30 UTC on the 1st
 * becomes 03:30 on the 2nd. Date and time are cut from the same shifted text, so the day rolls
 * over correctly.
 */
function jakartaTime(seconds: number) {
  const local = isoOf(seconds + 7 * HOUR);
  return { date: local.slice(0, 10), time: local.slice(11, 19) };
}

/**
 * The sale runs for nine hours, from one before the seeding time to eight after it. Fewer than ten
 * matches give a shorter list, and none an empty one.
 */
function parade(shopper: Shopper, title: string, productListType: Search['productListType']) {
  const start = jakartaTime(seededAt(shopper.shop) - HOUR);
  const end = jakartaTime(seededAt(shopper.shop) + 8 * HOUR);
  const skus = searchSkus(shopper, { productListType }).slice(0, PARADE_SIZE);
  return {
    title,
    start: start.date,
    start_time: start.time,
    end: end.date,
    end_time: end.time,
    parade_items: skus.map((sku) => toParadeEntry(shopper, sku)),
  };
}

/**
 * Holds functions rather than finished data, so a request builds just the section it names. A new
 * section needs only an entry here, and its key becomes the `type` to ask for.
 */
const SECTIONS: Record<string, (shopper: Shopper) => unknown> = {
  parade: (shopper) => [parade(shopper, 'Limited Deals', 'LIMITED_DEAL')],
  todays_deal: (shopper) => [parade(shopper, "Today's Deal", 'TODAY_DEAL')],

  extension: (shopper) =>
    TAGS.slice(0, 3).map((tag) => {
      // Kinds repeat across the tag's products, so the Set below keeps first appearances:
      // television, television, laptop gives television and laptop. The search covers the whole
      // tag, not just the two pictured.
      const kinds = searchSkus(shopper, { tag: tag.path }).map((sku) => sku.product.model.kind);
      return {
        image: bannerPath({
          title: tag.name,
          kinds: [...new Set(kinds)].slice(0, 2),
          width: 640,
          height: 320,
        }),
        type: 'product_list',
        url: `${shopper.shop.origin}/tag/${tag.path}`,
        value: { tag_id: tag.legacyId, tag_url: tag.path, title: tag.name },
      };
    }),

  // The large banner and its link both concern one brand, while the row beneath shows the first
  // eight in the list's order.
  shop_by_brand: ({ shop }) => ({
    banner: [
      {
        image: bannerPath({
          title: 'Pekan Dapurra',
          action: 'Belanja Sekarang',
          kinds: ['air-fryer', 'blender'],
          width: 1170,
          height: 520,
        }),
        deeplink: toRestBrand(shop, brandNamed('Dapurra')).deeplink,
      },
    ],
    brand: BRANDS.slice(0, 8).map((brand) => toRestBrand(shop, brand)),
  }),

  // Uses two levels of the tree, parents as headings and their children as items. The pictures are
  // asked for by title alone, leaving size and goods to the banner's defaults.
  shop_by_category: () =>
    CATEGORY_TREE.map(({ name, children }) => ({
      title: name,
      items: children.map((child) => ({
        title: child.name,
        banner_image: bannerPath({ title: child.name }),
      })),
    })),

  // Open from a day before seeding to a day after. These times are full ISO text in UTC, unlike
  // the parade's separate Jakarta date and time.
  popup: ({ shop }) => ({
    image: bannerPath({ title: 'Diskon Besar', width: 600, height: 800 }),
    schedule: { StartTime: isoOf(seededAt(shop) - DAY), EndTime: isoOf(seededAt(shop) + DAY) },
  }),
};

export const homeSectionsArea: Area = {
  routes: Router()
    .get(
      '/v1.6/products/homescreen',
      json(({ query }, context) => {
        const section = SECTIONS[textOf(query, 'type')];
        // An unknown type is reported as not found before any shopper is worked out.
        if (!section) throw notFound('Bagian tidak ditemukan.');
        return { data: section(shopperOf(context)) };
      }),
    )
    .get(
      '/v1.6/announcement/header',
      json((_request, { shop }) => ({
        data: [
          { markup: `Pesan online, ambil tanpa antre di <a href="${shop.origin}/contact">toko kami</a>.` },
          { markup: '<p>Torvak <b>tidak pernah</b> meminta PIN atau kode OTP.</p>' },
        ],
      })),
    )
    .get(
      '/v1.6/announcement/checkout',
      json(() => ({
        data: [
          'Barang di keranjang belum dipesan sampai checkout selesai.',
          'Pesanan yang dibayar sebelum pukul 15.00 WIB dikirim pada hari yang sama.',
        ],
      })),
    ),
};
