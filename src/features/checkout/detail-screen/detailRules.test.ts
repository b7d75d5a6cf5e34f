/*
 * Checks the checkout rules as plain functions, with no rendering and no server. Two builders
 * supply options and stores in which just the type, the stocks and the outbound id vary, so each
 * table row shows what decides its result. The tests share no changing state and can run in any
 * order.
 */
import type { CheckoutStoreOptionType } from '@/graphql/generated/schema';
import type { Store, StoreOption } from '@/navigation/params/checkout';
import { toCheckoutParams } from './checkoutParams';
import { discountOf, shortageText, typedQuantity } from './detailLines';
import { stockRefusal, withShownOptions } from './storeOptions';

/** Ten of each SKU are wanted; the SKUs are named A, B, C. */
const option = (
  type: CheckoutStoreOptionType,
  stocks: (number | null)[],
  outboundBranchId: number | null = null,
): StoreOption => ({
  id: type,
  type,
  text: type,
  disabledText: null,
  warningText: null,
  isEnabled: true,
  isSelected: false,
  outboundBranchId: null,
  stockBranchId: 'branch',
  stockBranchName: '',
  legacy: { outboundBranchId, salesBranchId: null, stockBranchId: 12 },
  totalDisabledSku: 0,
  totalEnabledSku: 0,
  totalSku: 0,
  skuList: stocks.map((stockValue, index) => ({
    id: 'ABC'.charAt(index),
    isEnabled: (stockValue ?? 0) >= 10,
    stockValue,
    price: 1,
    subtotal: 10,
    weight: 1,
    totalWeight: 10,
  })),
});

/**
 * Without dropship and warning, so that the options alone decide the outcome.
 */
const store = (...options: StoreOption[]): Store => ({
  name: 'Toko',
  warning: null,
  dropship: null,
  options,
});

// The columns are the stocks of the stock option, those of the pre-order option, and which of the
// two remain usable, in that order. With 5 of B in stock, 6 on pre-order are more and keep both
// options; 5 on pre-order are no more and rule it out.
test.each([
  ['enough in stock', [10, 10], [99, 99], [true, false]],
  ['one short, more on pre-order', [10, 5], [0, 6], [true, true]],
  ['one short, no more on pre-order', [10, 5], [99, 5], [true, false]],
  ['sold out', [0, 0], [0, 1], [false, true]],
  ['sold out on both', [0, 0], [0, 0], [false, false]],
])('options kept when %s', (_case, stock, preOrder, kept) => {
  // Pre-order is passed first on purpose, so the expected order shows that the stock option is
  // moved to the front.
  const { options } = withShownOptions(store(option('PRE_ORDER', preOrder), option('STOCK', stock)));
  expect(options.map(({ type }) => type)).toEqual(['STOCK', 'PRE_ORDER']);
  // An option that is not kept still stands in the list; it is either disabled or has no SKUs
  // left.
  expect(options.map(({ isEnabled, skuList }) => isEnabled && skuList.length > 0)).toEqual(kept);
});

// `toBe` compares identity, so a copy with equal content would fail.
test('a store with one option, or without a stock option, stays as sent', () => {
  for (const sent of [
    store(option('STOCK', [0])),
    store(option('PRE_ORDER', [0]), option('PRE_ORDER', [10])),
  ])
    expect(withShownOptions(sent)).toBe(sent);
});

// Ten of each are wanted. A stock of null or -1 brings no refusal, whereas 0 counts as sold out
// and 1 to 9 as short. Short SKUs are named before the sold-out ones, whatever their order in the
// option.
test.each([
  [[10, null, -1], ''],
  [[0, 0], 'A, B stok telah habis. Hapus centangnya di keranjang untuk melanjutkan.'],
  [
    [0, 5, 1],
    'Stok B, C tidak mencukupi, mohon kurangi jumlah pesanan Anda. A stok telah habis. Hapus centangnya di keranjang untuk melanjutkan.',
  ],
])('stocks of %j are refused with "%s"', (stocks, message) => {
  expect(stockRefusal(option('STOCK', stocks))).toBe(message);
});

// The third column is the legacy outbound id. It turns `CheckoutType` into `pickup_online` for
// `ONLINE` as well as `PICKUP`, but not under dropship.
test.each([
  ['ONLINE', false, 2, 1, 'online', 'pickup_online'],
  ['ONLINE', true, 2, 6, 'dropship', 'dropship'],
  ['COD', false, null, 3, 'cod', 'cod'],
  ['PICKUP', false, null, 4, 'pickup', 'pickup'],
  ['PICKUP', false, 14, 7, 'pickup', 'pickup_online'],
] as const)(
  '%s, dropship %s, outbound %s: invoice type %s',
  (way, isDropship, outbound, type, method, CheckoutType) => {
    const chosen = option('STOCK', [10], outbound);
    const choice = {
      way,
      isDropship,
      option: chosen,
      store: store(chosen),
      availableItems: [],
      subtotalPrice: 10,
      allFee: [],
    };
    // `toMatchObject` looks only at the fields named here, so a change to the fees or the branch
    // would not fail this test.
    expect(toCheckoutParams(choice).shipping_method).toMatchObject({
      invoice_type: type,
      method,
      cod: way === 'COD',
      name: { CheckoutType },
    });
  },
);

// A stock of exactly 99 stays silent even for 150 pieces, while 120 gets the fixed wording that
// leaves the number out.
test.each([
  [5, 8, '5'],
  [5, 5, ''],
  [99, 150, ''],
  [120, 150, 'Stok TIdak Cukup'],
])('a stock of %s for %s pieces reads "%s"', (stock, quantity, text) => {
  // `String` stands in for the wording, so the result shows which number was passed to it.
  expect(shortageText(stock, quantity, String)).toBe(text);
});

test('the quantity field takes only digits, and no more than the stock', () => {
  // Empty text counts as 0, the leading zero is dropped, and 51 is cut to the stock of 5.
  expect(['', '04', '5', '51'].map((text) => typedQuantity(text, 5))).toEqual([0, 4, 5, 5]);
  // A refused text gives undefined, which `?? []` removes, so any text let through would leave a
  // number behind. The space matters because `Number(' ')` is 0.
  expect(['1.5', '-1', 'x', ' '].flatMap((text) => typedQuantity(text, 5) ?? [])).toEqual([]);
});

test('a discount is rounded half up, and needs a normal price', () => {
  // 100 off 800 is 12.5 percent, which rounds to 13.
  expect(discountOf({ original: 800, value: 700, total: 0 })).toBe(13);
  // Without a normal price the division by 0 is skipped.
  expect(discountOf({ original: 0, value: 700, total: 0 })).toBe(0);
});
