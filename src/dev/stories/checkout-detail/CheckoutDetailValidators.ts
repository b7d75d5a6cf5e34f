/*
 * Builds the checks that the checkout detail states run on the rendered screen. Each is an
 * `Expected` record handed to `shows`, which presses an option button if asked, derives the store
 * name, rows and total from the state's own answers, and compares the tree with them. The record
 * itself gives what the answers don't: the status line, the header buttons and the empty notice.
 * The press has to precede the comparison, because it changes the option on show.
 */
import type { StoryValidator } from '@/dev/stories/Story';
import { ABSENT, members, SKIP } from '@/dev/testkit/overrides';
import type { TestValidator, TestValidators } from '@/dev/testkit/TestValidator';
import { formatRupiah } from '@/i18n/money';
import { Images } from '@/theme/Images';
import { checkoutDetailChecker } from './checkoutDetailChecker';
import { _buildData, type DetailData, type DetailParams, optionButton } from './expectedDetail';

/**
 * Both numbers are positions in the store's `options` and also the ending of a button's test id:
 * `PRE_ORDER` reads `options[1]` and presses `btnHeaderSelection1`.
 */
const STOCK = 0;
const PRE_ORDER = 1;

interface Expected {
  /** The option whose button is pressed first. Without a press the stock option shows. */
  press?: typeof STOCK | typeof PRE_ORDER;
  /**
   * A function, because the text may count the state's unavailable items.
   */
  status(data: DetailData): string;
  /** Inside the header, in their order. */
  buttons?(data: DetailData): TestValidator[];
  /** Takes the place of the rows. */
  emptyNotice?: { title: string; description: string };
  /** Of the keys that are skipped otherwise. */
  also?: TestValidators;
}

/**
 * The list of buttons becomes a record keyed by position, `{ 0: …, 1: … }`, to match the numbered
 * test ids. Without `buttons` the optional chain skips `entries()` as well, and the record is
 * empty. No press and a press on `STOCK` both expect `Tersedia`.
 */
const header = (data: DetailData, { press, status, buttons }: Expected): TestValidator => ({
  children: {
    txtMetodeBelanja: { text: data.storeName },
    txtShippingMethodType: { text: data.wayLabel },
    txtTersedia: { text: press === PRE_ORDER ? 'Pre-Order' : 'Tersedia' },
    txtStockEnoughtOrnot: { text: status(data) },
    infoViewHeader: ABSENT,
    btnHeaderSelection: members(Object.fromEntries(buttons?.(data).entries() ?? [])),
    txtheaderSelectionActiveIndicator: ABSENT,
  },
});

/**
 * Takes the total and not the data, since an empty notice goes with a total of 0, whatever
 * subtotal was computed.
 */
const footer = (total: number): TestValidator => ({
  children: {
    viewExpandedDetail: ABSENT,
    btnExpandFooter: { children: { txtTitleTotal: { text: 'Total Belanja' } } },
    txtTotal: { text: formatRupiah(total) },
    btnCheckout: SKIP,
  },
});

function body(data: DetailData, { emptyNotice }: Expected): TestValidators {
  if (!emptyNotice) {
    return {
      viewEmptyContainer: SKIP,
      viewCheckoutDetailItem: data.rows,
      viewFooterContainer: footer(data.subtotalPrice),
    };
  }
  // No rows are named beside the notice, so `viewCheckoutDetailItem` is left to the checker's own
  // entry.
  const children = {
    imgEmpty: { source: Images.preorderUnavailable },
    txtEmptyTitle: { text: emptyNotice.title },
    txtEmptyDesc: { text: emptyNotice.description },
  };
  return { viewEmptyContainer: { children }, viewFooterContainer: footer(0) };
}

const shows = (title: string, expected: Expected): StoryValidator<DetailParams> => ({
  title,
  validate(validation) {
    const { press, buttons, also } = expected;
    const test = checkoutDetailChecker.startTest(validation.tree);
    // Without a press the option index defaults to 0, the stock option, which is also the one on
    // show.
    const data = _buildData(validation, press);
    // Compared with `undefined` because `STOCK` is 0: a plain truth test would drop its press.
    if (press !== undefined) test.actionButtonPress(`btnHeaderSelection${press}`);
    // Later keys replace earlier ones whole, without merging their children. `also` therefore
    // comes last, so that `areaSatuNotAvailable` can put real checks in place of two skips. Button
    // 0 is checked after a press or when buttons are expected, button 1 only after a press:
    // `areaduaAvailableCanotPo` presses nothing but lists buttons, so it checks 0 and skips 1.
    test.isValid({
      txtHeaderTitle: { text: 'Detail Belanja' },
      viewHeader: header(data, expected),
      btnHeaderSelection0: { isSkip: press === undefined && !buttons },
      btnHeaderSelection1: { isSkip: press === undefined },
      sectionListContent: SKIP,
      ...body(data, expected),
      ...also,
    });
  },
});

const allEnough = () => 'Semua stok mencukupi';
const allSoldOut = () => 'Semua produk kosong';
const someShort = ({ unavailableCount }: DetailData) => `${unavailableCount} produk tidak dapat diproses`;
/**
 * For validators shared by states with and without unavailable items: a count of 0 gives `Semua
 * stok mencukupi`, a count of 3 gives `3 produk tidak dapat diproses`.
 */
const _txtStockEnoughtOrNot = (data: DetailData) =>
  data.unavailableCount > 0 ? someShort(data) : allEnough();

/**
 * Takes the counts from the answer, where `withoutPreOrder` sets the pre-order count to 0 in spite
 * of it.
 */
const asAnswered = ({ buttons }: DetailData) => buttons;

/** The screen empties a pre-order that has no more of anything than the stock has. */
const withoutPreOrder = (inStock: number) => () => [
  optionButton('Tersedia', inStock),
  optionButton('Pre Order (7-14 Hari)', 0),
];

const WITH_UNAVAILABLE: TestValidator = {
  children: { txtUnAvailable: { text: 'Produk tidak dapat diproses' } },
};

/**
 * A record without `press` checks the screen as it opens, which shows the stock option.
 */
export const CheckoutDetailValidators = {
  areaSatuHeaderTersedia: shows('should render header with "Tersedia" and no change option area 1', {
    status: allEnough,
    also: { viewEmptyContainer: ABSENT, sectionListContent: { children: { txtUnAvailable: SKIP } } },
  }),
  areaSatuHeaderBeberapaStockMencukupi: shows(
    'should render header with "Beberapa stok mencukupi" and change option area 1',
    { status: someShort, also: { sectionListContent: WITH_UNAVAILABLE } },
  ),
  areaSatuNotAvailable: shows(
    'should render header with produk tidak dapat di proses and change option area 1',
    { status: allSoldOut, also: { viewEmptyContainer: ABSENT, sectionListContent: WITH_UNAVAILABLE } },
  ),
  areaduaAvailableCanotPo: shows('should render emua stock tersedia - Tidak bisa PO area 2', {
    status: allEnough,
    buttons: withoutPreOrder(2),
  }),
  areaDuaEmpty: shows('should render empty area 2', {
    press: PRE_ORDER,
    status: allSoldOut,
    emptyNotice: {
      title: 'Layanan Pre-Order tidak tersedia',
      description: 'Stok barang tersedia untuk dibeli',
    },
  }),
  someAreaOneNoatAvailable: shows('should render some area 2 not available and cannot po', {
    status: someShort,
    buttons: withoutPreOrder(1),
  }),
  areaDuaAvailable: shows('should render area 2 not empty', {
    press: PRE_ORDER,
    status: _txtStockEnoughtOrNot,
    buttons: asAnswered,
  }),
  areaOneEmpty: shows('should render empty area 1', {
    press: STOCK,
    status: allSoldOut,
    emptyNotice: {
      title: 'Layanan tidak tersedia',
      description: 'Barang tidak tersedia, silakan lakukan pre-order',
    },
  }),
  areaOneExistButNotAvailabel: shows('should render area 1 not empty', {
    press: STOCK,
    status: _txtStockEnoughtOrNot,
    buttons: asAnswered,
    also: { sectionListContent: WITH_UNAVAILABLE },
  }),
  are2someAreaOneNotAvailable: shows('should render some area 2 not available and cannot po', {
    status: someShort,
    buttons: asAnswered,
  }),
};
