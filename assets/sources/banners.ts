import { alone, disc, glyph } from './glyphs';
import * as prop from './props';
import { circle, faded, gradient, group, ink, line, picture, place, rect, resized, shape, text } from './svg';

const {
  white,
  navy,
  deep,
  ocean,
  blue,
  sky,
  flame,
  orange,
  yellow,
  lemon,
  green,
  red,
  wine,
  violet,
  indigo,
} = ink;

type Wash = readonly [from: string, to: string];
const sea: Wash = [ocean, blue];
const night: Wash = [navy, ocean];
const fire: Wash = [flame, orange];
const dusk: Wash = [indigo, violet];

const ground = (width: number, height: number, [from, to]: Wash) =>
  group(
    gradient(width, height, from, to),
    faded(
      0.1,
      circle(width * 0.86, height * 0.3, height * 0.75, white),
      circle(width * 0.04, height * 1.1, height * 0.45, white),
    ),
  );

/** A ground that a view writes its own text on. */
const plain = (width: number, height: number, wash: Wash, ...shapes: string[]) =>
  picture(width, height, ground(width, height, wash), ...shapes);

const listBanner = (title: string, subtitle: string, wash: Wash, subject: string, height = 77) =>
  plain(
    375,
    height,
    wash,
    text(title, 20, height / 2, 22, white, { anchor: 'start', italic: true }),
    text(subtitle, 20, height / 2 + 19, 11, white, { anchor: 'start', weight: 500 }),
    place(subject, 318, height / 2, 60, -6),
    place(prop.sparkle(lemon), 272, height / 2 - 16, 13),
    place(prop.sparkle(white), 360, height / 2 + 18, 9),
  );

const ribbon = (words: string, fill: string, color: string = white, width = 90) =>
  picture(
    width,
    20,
    shape(`M4 0h${width - 4}l-6 10 6 10H0V4a4 4 0 0 1 4-4Z`, fill),
    text(words, width / 2 - 3, 13.5, 10, color),
  );

const bolts = (width: number, height: number) =>
  faded(
    0.16,
    place(prop.bolt(white), width * 0.88, height * 0.4, height * 0.9, 8),
    place(prop.bolt(white), width * 0.1, height * 0.7, height * 0.5, -8),
  );

// Outlined, since it is drawn on white as well as on the orange of `flashSaleBg`.
const flashSaleLettering = picture(
  82,
  24,
  text('Flash Sale', 41, 17.5, 15, flame, { italic: true, outline: white }),
);

const newGoods = group(place(prop.laptop, 42, 48, 88), place(prop.headphones, 80, 68, 44, 10));

export const banners = {
  mapsLocation: picture(
    350,
    80,
    rect(0, 0, 350, 80, '#D5DBE1'),
    shape('M66 0H146L136 28L58 22Z', '#A9D6A0'),
    shape('M206 34L282 40L274 80H198Z', '#A9D6A0'),
    line('M150 90C170 50 160 30 196 -10', sky, 9),
    line('M0 18L350 46M0 66L140 56M68 0L44 80M146 0L120 80M214 0L198 80M290 0L274 80', white, 6),
  ),
  whatsnewBannerNew: listBanner('What’s New', 'Produk spesial yang baru rilis', fire, prop.megaphone),
  plpJustArrived: listBanner('Just Arrived', 'Baru tiba, siap dikirim', sea, prop.parcel),
  commingSoonBannerNew: listBanner('Coming Soon', 'Segera hadir di TorvakStore', dusk, prop.calendar),
  bannerWhatsNew: listBanner('What’s New', 'Produk spesial yang baru rilis', night, prop.megaphone),
  bannerComingSoon: listBanner('Coming Soon', 'Segera hadir di TorvakStore', night, prop.calendar),
  bannerJustArrived: listBanner('Just Arrived', 'Baru tiba, siap dikirim', night, prop.parcel),
  bannerDiscovery: listBanner('Discovery', 'Temukan produk favoritmu', dusk, newGoods),
  bannerOurStore: plain(
    375,
    96,
    night,
    faded(0.3, place(prop.store, 322, 56, 88), place(prop.pin(sky), 262, 30, 26)),
  ),
  bannerMakasar: plain(
    375,
    225,
    night,
    text('Kini hadir di', 22, 80, 17, white, { anchor: 'start', weight: 500 }),
    text('Makassar', 22, 115, 33, yellow, { anchor: 'start' }),
    rect(22, 134, 124, 30, orange, 15),
    text('Kunjungi Toko', 84, 153.5, 13, white),
    place(prop.store, 284, 132, 140),
    place(prop.pin(flame), 284, 46, 44),
  ),
  popUpHutTorvak: picture(
    300,
    380,
    gradient(300, 380, blue, deep, 20),
    faded(0.12, circle(150, 215, 92, white)),
    text('Rayakan bersama kami', 150, 52, 15, white, { weight: 500 }),
    text('HUT TORVAK', 150, 94, 37, yellow, { italic: true }),
    place(prop.balloon(yellow), 52, 180, 104, -12),
    place(prop.balloon(flame), 248, 176, 104, 12),
    place(prop.headphones, 72, 262, 58, -14),
    place(prop.parcel, 232, 262, 60),
    place(prop.gift, 150, 212, 136),
    place(prop.sparkle(white), 98, 130, 16),
    place(prop.sparkle(lemon), 204, 126, 12),
    rect(60, 312, 180, 44, orange, 22),
    text('Lihat Promo', 150, 340, 17, white),
  ),

  whatsNewBg: plain(375, 90, [flame, orange]),
  whatsNewTitle: picture(
    108,
    50,
    text('What’s', 4, 20, 21, white, { anchor: 'start', italic: true }),
    text('New!', 4, 46, 29, lemon, { anchor: 'start', italic: true }),
    place(prop.sparkle(white), 95, 28, 16),
  ),
  flashSaleBg: plain(375, 340, fire, bolts(375, 200)),
  flashSaleBackground: plain(375, 120, fire, bolts(375, 120)),
  limitedDealsBg: plain(375, 120, [wine, red]),
  videoViralBg: plain(375, 120, dusk),
  flashSaleTxtIcon: flashSaleLettering,
  flashSaleTxtIconlarge: resized(flashSaleLettering, 96, 28),
  limitedDeals: picture(120, 24, text('Limited Deals', 60, 18, 16, red, { italic: true })),
  videoViralTitle: picture(110, 24, text('Video Viral', 55, 18, 17, indigo, { italic: true })),
  newHeaderShadow: picture(
    375,
    6,
    ...[0, 1, 2, 3, 4, 5].map((row) => faded(0.12 - row * 0.02, rect(0, row, 375, 1, navy))),
  ),
  flashSaleRibbon: ribbon('Flash Sale', orange),
  flashSaleRedRibbon: ribbon('Flash Sale', red),
  flashSaleYellowRibbon: ribbon('Flash Sale', yellow, navy),
  recommendation: ribbon('Rekomendasi', orange, white, 96),
  bestSeller: ribbon('Best Seller', green),
  labelDiscountEvent: ribbon('Diskon', red, white, 60),
  tagCollection: ribbon('Koleksi Torvak', blue, white, 100),
  productTagBgSmall: picture(6, 6, shape('M0 0h6v6Z', ocean)),

  comingSoonBg: plain(375, 96, dusk),
  comingSoonBgImage: picture(
    165,
    71,
    faded(
      0.5,
      line('M6 62c40 8 70-4 104-16', white, 2, '1 6'),
      place(glyph('rocket', white, { weight: 1.4 }), 134, 34, 58),
      place(prop.sparkle(white), 84, 20, 12),
    ),
  ),
  soldOutBg: plain(375, 96, [wine, red]),
  soldOutBgImage: alone(glyph('package-open', white, { weight: 1.5 }), 54),
  detailProductHeader: plain(375, 48, fire, bolts(375, 48)),
  bgCountDown: plain(375, 56, fire, bolts(375, 56)),
  bgTimer: plain(351, 48, night),
  bgtimerWaitingToStart: plain(
    351,
    152,
    night,
    faded(0.14, place(glyph('alarm-clock', white), 312, 104, 96, 12)),
  ),
  flashSaleBgPdpBg: picture(
    107,
    84,
    faded(0.6, place(prop.bolt(white), 68, 40, 84, 8), place(prop.bolt(white), 18, 24, 28, 8)),
  ),
  backgroundDeposit: plain(375, 198, sea),
  panelRating: picture(120, 24, ...[12, 36, 60, 84, 108].map((x) => place(prop.star(yellow), x, 12, 20))),

  iconFlashSale: alone(prop.bolt(orange)),
  recomendedForYou: alone(disc('thumbs-up', blue)),
  popularCategoryIcon: alone(disc('flame', flame)),
  mostSearchedIcon: alone(disc('trending-up', green)),
  videoShopping: alone(disc('clapperboard', violet)),
  torvakValueShowAnother: alone(disc('layout-grid', ink.pale, blue), 44),
};
