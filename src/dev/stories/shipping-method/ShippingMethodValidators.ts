/*
 * Builds the checks for the shipping method screen. A check may first press a way's tile or
 * another button, then compares the tree with its expected entries, laid over a few that are
 * skipped by default. Apart from the announcements, which are read from the state's answer, the
 * expected texts, weights and prices are written out. They have to be changed together with the
 * fixtures they describe.
 */
import type { StoryValidator } from '@/dev/stories/Story';
import { ABSENT, members, SKIP } from '@/dev/testkit/overrides';
import { runner } from '@/dev/testkit/runner';
import type { TestValidator, TestValidators } from '@/dev/testkit/TestValidator';
import { GetCheckoutOptionsDocument } from '@/graphql/generated/operations';
import { Images } from '@/theme/Images';
import { shippingMethodChecker } from './shippingMethodChecker';

/**
 * One string does three jobs: it keys the tile among its siblings, names the tile to press, and is
 * the title that the tile must show.
 */
type Way = 'Online' | 'Pickup' | 'COD';

/** Their defaults never hold, so they are skipped unless a validator names them. */
const UNLESS_NAMED = {
  txtShippingTitle: SKIP,
  btnShippingMethodSelfRequest: SKIP,
  viewShippingMethodCODFee: SKIP,
};

/**
 * The presses run in the order given, before anything is compared. The COD fee modal needs two:
 * `COD` among the tiles, then `btnInfo` inside the fee view.
 */
const shows = (
  title: string,
  expected: TestValidators,
  ...presses: Record<string, string>[]
): StoryValidator => ({
  title,
  validate({ tree }) {
    const test = shippingMethodChecker.startTest(tree);
    for (const path of presses) test.actionButtonPress(path);
    // The expected entries come last, so that naming `viewShippingMethodCODFee`, for example,
    // replaces its skip.
    test.isValid({ ...UNLESS_NAMED, ...expected });
  },
});

const showsOn = (way: Way, title: string, expected: TestValidators) =>
  shows(title, expected, { btnShippingType: way });

/**
 * A null or missing list counts as no announcements.
 */
const announces = (title: string, isRightCount: (count: number) => boolean): StoryValidator => ({
  title,
  validate({ tree, getData }) {
    const data = getData(GetCheckoutOptionsDocument).getCheckoutOptions.announcements ?? [];
    // Tests the fixture, not the screen: without it, a state whose announcements were changed
    // could still match its own answer under a title that no longer fits.
    runner().assertSame(isRightCount(data.length), true);
    shippingMethodChecker
      .startTest(tree)
      .isValid({ ...UNLESS_NAMED, viewInfo: { data, validator: (testID) => ({ testID }) } });
  },
});

const TILES = {
  Online: { source: Images.online, text: 'Dikirim Ekspedisi' },
  Pickup: { source: Images.pickup, text: 'Ambil tanpa Antri' },
  COD: { source: Images.cod, text: 'Diantar oleh Kurir' },
};

/**
 * A greyed tile differs by its overlay alone; icon, title and description are expected unchanged.
 */
const tile = (way: Way, isGreyed = false): TestValidator => ({
  children: {
    imgIcon: { source: TILES[way].source },
    txtTitle: { text: way },
    txtDesc: { text: TILES[way].text },
    viewDisableOverlay: { isVisible: isGreyed },
  },
});

/**
 * Partial, so a validator can name a single tile, as the one for the disabled COD does.
 */
const chooser = (tiles: Partial<Record<Way, TestValidator>>) => ({
  txtShippingTitle: { text: 'Bagaimana Anda memproses pesanan?' },
  btnShippingType: members(tiles),
});

/**
 * The base of three kinds of store row. The partly available one overrides the totals: 99 pieces
 * against 108, 297.0 kg against 333.0 kg, and Rp49.401.000 against Rp53.892.000, so 9 pieces, 36
 * kg and Rp4.491.000 fall away with the unavailable product.
 */
const ALL_IN_STOCK: TestValidators = {
  txtAvailable: { text: 'Tersedia' },
  txtSuccess: { text: 'Semua stok mencukupi' },
  txtError: ABSENT,
  viewWarning: ABSENT,
  txtTotal: { text: 'Total Produk (108 pcs · 333.0 kg)' },
  txtPrice: { text: 'Rp53.892.000' },
};

const SOLD_OUT: TestValidators = {
  txtAvailable: ABSENT,
  txtSuccess: ABSENT,
  txtError: { text: 'Semua produk kosong' },
  viewWarning: ABSENT,
  txtTotal: ABSENT,
  txtPrice: ABSENT,
};

/**
 * Works in two calls: the first fixes how the row looks, the second, made in the story, gives the
 * way and the store. `ALL_IN_STOCK` can so be expected of `Toko Jakarta Pusat` under Online and of
 * `Jakarta` under COD. The name both finds the row and is the text it must show.
 */
const storeRow =
  (subject: string, children: TestValidators, disabled = false) =>
  (way: Way, name: string) =>
    showsOn(way, `should render shipping ${subject} on shipping ${way}`, {
      btnShippingMethod: members({
        [name]: { disabled, children: { txtName: { text: name }, ...children } },
      }),
    });

/**
 * Those made by `storeRow` and the two for self service are functions, which a state has to call
 * with a way; the others go into its `test` list as they are.
 */
export const ShippingMethodValidators = {
  announcementEmptyValidator: announces('should render empty announcement', (count) => count === 0),
  announcementSingleValidator: announces('should render one announcement', (count) => count === 1),
  announcementMultiValidator: announces('should render multi announcement', (count) => count > 0),

  shippingTypeAllValidator: shows(
    'should render all shipping type',
    chooser({ Online: tile('Online'), Pickup: tile('Pickup'), COD: tile('COD') }),
  ),
  shippingTypeCODDisableValidator: shows(
    'should render disable cod shipping type',
    chooser({ COD: tile('COD', true) }),
  ),
  shippingTypeCODDisableShowErrorValidator: showsOn('COD', 'should show snackbar cod error', {
    alertMessage: {
      isVisible: true,
      children: {
        imgIcon: { source: Images.error3 },
        txtMessage: { text: 'Tersedia di wilayah Jabodetabek' },
        btnLabel: ABSENT,
      },
    },
  }),

  shippingMethodArea2Validator: storeRow('branch gudang online area 2', {
    ...ALL_IN_STOCK,
    viewWarning: {
      children: { txtMessage0: { text: 'Terdapat perbedaan harga berdasarkan wilayah asal pengiriman' } },
    },
  }),
  shippingMethodAvailableValidator: storeRow('branch available', ALL_IN_STOCK),
  shippingMethodSomeAvailableValidator: storeRow('branch some available', {
    ...ALL_IN_STOCK,
    txtSuccess: ABSENT,
    txtError: { text: '1 produk tidak dapat diproses' },
    txtTotal: { text: 'Total Produk (99 pcs · 297.0 kg)' },
    txtPrice: { text: 'Rp49.401.000' },
  }),
  shippingMethodNoAvailableValidator: storeRow('branch no available', SOLD_OUT, true),

  // Covers both outcomes, and the title follows the flag: the story passes `true` for Pickup and
  // `false` for Online and COD.
  shippingMethodSelfServiceAvailableValidator: (way: Way, isVisible: boolean) =>
    showsOn(
      way,
      `should ${isVisible ? '' : 'no '}render shipping self service available on shipping ${way}`,
      {
        btnShippingMethodSelfRequest: {
          isVisible,
          children: {
            txtName: { text: 'Self Request' },
            txtInfo: {
              text: 'Metode Self Request digunakan untuk request barang yang ingin Anda lihat langsung di toko kami.',
            },
            txtSelect: { text: 'Pilih' },
          },
        },
      },
    ),
  // Without stock, self request is looked up as an ordinary row of `btnShippingMethod` named `Self
  // Request`, disabled and sold out. The separate `btnShippingMethodSelfRequest` stays skipped
  // here.
  shippingMethodSelfServiceNoAvailableValidator: (way: Way) =>
    storeRow('self service no available', SOLD_OUT, true)(way, 'Self Request'),

  shippingMethodCODFeeValidator: showsOn('COD', 'should render shipping cod fee on shipping cod', {
    viewShippingMethodCODFee: {
      children: {
        txtTitle: { text: 'Tarif COD yang dikenakan:' },
        txtPrice: { text: 'Rp175.000 (150.1 kg - 500 kg)' },
      },
    },
  }),
  shippingMethodCODFeeInvisibleValidator: showsOn(
    'COD',
    'should no render shipping cod fee on shipping cod',
    {
      viewShippingMethodCODFee: ABSENT,
    },
  ),
  shippingMethodCODFeeModalValidator: shows(
    'should show bottom sheet cod fee',
    {
      bottomSheetCODFee: {
        isVisible: true,
        children: { txtBtmSheetTitle: { text: 'Daftar Panduan Tarif COD' } },
      },
    },
    { btnShippingType: 'COD' },
    { viewShippingMethodCODFee: 'btnInfo' },
  ),
};
