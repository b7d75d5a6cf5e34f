import { alone, badge, disc, glyph } from './glyphs';
import * as prop from './props';
import { circle, group, ink, line, picture, place, rect, resized, shape, text } from './svg';

const {
  white,
  deep,
  blue,
  sky,
  ice,
  mist,
  pale,
  flame,
  orange,
  cream,
  yellow,
  green,
  mint,
  red,
  blush,
  slate,
} = ink;

const backdrop = (color: string = pale) =>
  group(
    shape('M52 5c24 0 43 17 43 43 0 27-17 47-45 47C24 95 5 79 5 53 5 25 25 5 52 5Z', color),
    place(prop.sparkle(yellow), 89, 14, 10),
    place(prop.sparkle(sky), 7, 76, 7),
    circle(13, 19, 2.2, ice),
  );

/** One object on a soft ground, with a smaller one at its foot that tells its state. */
const spot = (subject: string, accent = '', size = 100, ground: string = pale) =>
  alone(group(backdrop(ground), place(subject, accent ? 48 : 50, 49, 64), place(accent, 75, 73, 33)), size);

/** A larger composition, laid out in a box of 100 by 100. */
const scene = (width: number, height: number, ...shapes: string[]) =>
  resized(picture(100, 100, backdrop(), ...shapes), width, height);

const done = badge('check', green);
const failed = badge('x', red);
const waiting = badge('clock', orange);
const locked = badge('lock', orange);
const attention = group(circle(50, 50, 50, white), circle(50, 50, 42, orange), text('!', 50, 70, 56, white));
const unknown = group(circle(50, 50, 50, white), circle(50, 50, 42, orange), text('?', 50, 69, 54, white));
const flash = group(
  circle(50, 50, 50, white),
  circle(50, 50, 42, flame),
  place(prop.bolt(white), 50, 50, 54),
);
const code = prop.bubble(orange, text('***', 50, 70, 46, white));
const rating = prop.bubble(
  blue,
  group(...[26, 50, 74].map((x) => place(prop.star(x < 70 ? yellow : white), x, 44, 22))),
);
const locatedMap = group(place(prop.map, 50, 62, 96), place(prop.pin(flame), 50, 30, 54));
const shopper = prop.person(blue);

export const illustrations = {
  onboarding1: scene(
    280,
    280,
    place(prop.laptop, 25, 62, 42),
    place(prop.phone(prop.bag(blue, white)), 53, 48, 70),
    place(prop.headphones, 81, 70, 26, 10),
    place(prop.priceTag(flame, '%'), 77, 33, 26, 22),
    place(prop.coin, 22, 32, 15, -12),
  ),
  onboarding2: scene(
    280,
    280,
    line('M18 42Q26 16 50 16T83 42', sky, 1, '0.5 3'),
    place(prop.store, 50, 60, 60),
    place(prop.pin(blue), 14, 48, 16),
    place(prop.pin(flame), 50, 19, 22),
    place(prop.pin(blue), 87, 48, 16),
  ),
  onboarding3: scene(
    280,
    280,
    line('M34 25c14-12 22 10 38 6', sky, 1, '0.5 3'),
    place(prop.parcel, 26, 27, 20),
    place(prop.pin(flame), 76, 26, 19),
    line('M9 52h9M5 60h13M11 68h7', sky, 2),
    line('M16 82h70', ice, 2),
    place(prop.truck, 54, 60, 64),
  ),
  onboarding4: scene(
    280,
    280,
    place(prop.person(orange), 69, 56, 48),
    place(shopper, 35, 53, 54),
    rect(10, 78, 80, 5, deep, 2.5),
    place(prop.parcel, 53, 72, 21),
    place(badge('handshake', green), 55, 21, 21),
  ),
  onboarding: spot(prop.bag(blue, white), prop.parcel, 160),
  lokasiTerdekat: scene(
    307,
    344,
    place(prop.map, 50, 70, 76),
    place(prop.store, 50, 49, 44),
    place(prop.pin(flame), 50, 19, 20),
    place(prop.pin(blue), 21, 60, 12),
    place(prop.pin(blue), 80, 55, 12),
  ),
  accessLocationMainImage: spot(prop.phone(prop.pin(flame)), badge('locate-fixed', blue), 160),
  maintenance: picture(
    300,
    300,
    place(
      group(
        backdrop(),
        place(prop.laptop, 46, 50, 72),
        place(glyph('wrench', white), 46, 47, 22),
        place(prop.cone, 78, 68, 34),
      ),
      150,
      115,
      220,
    ),
    text('Sedang Dalam Perbaikan', 150, 254, 19, deep),
    text('Silakan kembali beberapa saat lagi', 150, 278, 13, slate, { weight: 500 }),
  ),
  customerService: scene(
    238,
    193,
    place(group(shopper, prop.headset), 48, 52, 66),
    place(prop.laptop, 70, 75, 34),
    rect(12, 84, 78, 4, deep, 2),
    place(prop.bubble(orange, prop.dots(white)), 82, 31, 26),
  ),
  ready: spot(prop.phone(prop.rocket), done, 160),
  sample: spot(prop.headphones, prop.priceTag(blue, '%')),
  updateApps: spot(prop.phone(prop.rocket), badge('refresh-cw', green), 140),
  failedInstallCodepush: spot(prop.phone(glyph('download', blue)), failed, 140),
  noInternet: spot(group(prop.cloud, place(glyph('wifi', white), 50, 54, 44)), failed, 140),

  successPaymentConfirm: spot(prop.receipt, done, 140),
  successConfirm: spot(prop.wallet, done),
  checkSuccess: spot(disc('check', green), '', 120, mint),
  fail: spot(disc('x', red), '', 120, blush),
  hours2: spot(prop.hourglass, '', 120),
  happy: spot(disc('smile', yellow, deep), '', 100, cream),
  logoutImage: spot(prop.door, badge('arrow-right', orange)),
  konfirmasiPembelian: spot(prop.clipboard, done, 140),
  deleteAccount: spot(shopper, badge('trash', red)),
  successRequestDelete: spot(prop.bin, done),
  depositLocked: spot(prop.wallet, prop.padlock, 120),
  setpindeposit: spot(prop.padlock, code),
  masterCardImage: picture(
    160,
    110,
    place(prop.bankCard(orange), 92, 46, 108, 10),
    place(prop.bankCard(deep), 68, 64, 116, -6),
  ),

  emptyReview: spot(rating, badge('pencil', orange), 140),
  savedCartEmpty: spot(prop.cart, badge('bookmark', orange), 140),
  cartEmpty: spot(prop.cart),
  emptyCart: spot(prop.cart, unknown),
  cartEmptynew: spot(prop.cart, badge('plus', green)),
  emptyWatchList: spot(prop.clipboard, badge('heart', red), 140),
  watchlistEmpty: spot(prop.bag(blue, white), badge('heart', red), 120),
  emptySearchColor: spot(prop.magnifier, '', 100),
  emptySearchResult: spot(prop.receipt, prop.magnifier),
  emptySearchResultBox: spot(prop.openBox, unknown, 140),
  plpEmptyState: spot(prop.openBox, prop.magnifier, 140),
  emptyAddress: resized(spot(locatedMap), 100, 106),
  alamatMainImage: spot(locatedMap, badge('house', blue)),
  emptyData: spot(prop.folder, prop.magnifier),
  emptyBrand: spot(prop.priceTag(blue, '?'), prop.magnifier, 120),
  emptyHistory: spot(prop.receipt, waiting),
  emptyPreOrder: spot(prop.openBox, waiting),
  preorderUnavailable: spot(prop.parcel, failed),

  defaultProfile: alone(
    group(
      rect(0, 0, 100, 100, mist),
      circle(50, 39, 18, white),
      shape('M15 100c0-25 14-37 35-37s35 12 35 37Z', white),
    ),
    120,
  ),
  emailSend: spot(prop.envelope, badge('send', green)),
  emailSend2: spot(prop.envelope, done),
  emailAlert: spot(prop.envelope, attention),
  emailLock: spot(prop.envelope, locked, 60),
  emailLock2: spot(prop.envelope, prop.padlock),
  emailResend: spot(prop.envelope, badge('rotate-cw', orange)),
  emailSuccess: spot(prop.envelope, done, 100, mint),
  emailFailed: spot(prop.envelope, failed, 100, blush),
  verifyEmail: spot(prop.envelope, badge('shield-check', green)),
  validateEmailCode: spot(prop.envelope, code),
  verifyPhone: spot(prop.phone(code), badge('shield-check', green)),
  registerPhone: spot(prop.phone(glyph('phone', blue)), badge('plus', orange)),
  whatsappIcon: spot(prop.phone(prop.bubble(green, prop.dots(white))), badge('message-circle', green)),
  aktivasiAkun: spot(shopper, done),

  dealUpcoming: spot(prop.calendar, waiting, 120),
  dealEnd: spot(prop.priceTag(flame, '%'), failed, 120),
  eventEnd: resized(spot(prop.calendar, failed), 168, 142),
  flashSaleSoldOut: spot(prop.openBox, flash, 140),
  flashSaleEnd: spot(prop.stopwatch, flash, 140),
  flashSaleJabodetabek: spot(locatedMap, flash, 140),
  flashSaleMainImage: spot(prop.bolt(orange), prop.priceTag(flame, '%'), 100, cream),

  online: alone(prop.truck, 40),
  pickup: alone(prop.store, 40),
  cod: alone(group(place(prop.parcel, 44, 46, 84), place(prop.coin, 74, 72, 48)), 40),
  pengirimanOnline: spot(prop.truck, '', 60),
  pickUpInStore: spot(prop.store, '', 60),
  cashOnDelivery: spot(prop.parcel, prop.coin, 60),
  depositIcon: alone(prop.wallet, 32),
};
