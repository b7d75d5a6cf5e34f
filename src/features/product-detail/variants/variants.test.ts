/*
 * Tests the variant tree and the choices made in it, using small hand-built trees of one and two
 * levels. SKU ids spell out their path, so an expected id shows at once which combination was
 * reached. Presses are replayed in sequence on the opening choice, which covers leaving an
 * unavailable combination as well as entering one. The remaining tests cover the summary text, the
 * colour order and nearby stock.
 */
import type { BranchGroupClose, StockBranchRecord } from '@/core/branch/branchGroups';
import type { Sku } from '../pageTypes';
import { changeVariant, openingChoice, type VariantLevel } from './variantChoice';
import {
  colorChipsOf,
  isInStockNearby,
  type VariantOption,
  type VariantSku,
  variantPairsOf,
  variantSummaryOf,
} from './variantTree';

/** A SKU's id ends in its colour. */
const leaf = (label: string, value: string, ids: string[]): VariantOption => ({
  label,
  value,
  options: [],
  skus: ids.map((id) => ({ id, color: { name: id.split('-').at(-1) } }) as VariantSku),
});
/**
 * Has no SKUs of its own; that is what makes secondLevelOf read its options as a second level.
 */
const branch = (value: string, options: VariantOption[]) => ({ label: 'RAM', value, skus: [], options });

/**
 * Red and blue swap places between S and M, so keeping a colour means finding it by name, not by
 * position. L has no red, which makes it the unavailable case.
 */
const ONE_LEVEL = [
  leaf('Ukuran', 'S', ['S-red', 'S-blue']),
  leaf('Ukuran', 'M', ['M-blue', 'M-red']),
  leaf('Ukuran', 'L', ['L-blue']),
];
/**
 * 256 is second under 8 but first under 12, and 16 has neither 128 nor 256, so values too must be
 * matched by name.
 */
const TWO_LEVELS = [
  branch('8', [leaf('Memori', '128', ['8-128-red', '8-128-blue']), leaf('Memori', '256', ['8-256-red'])]),
  branch('12', [leaf('Memori', '256', ['12-256-blue', '12-256-red'])]),
  branch('16', [leaf('Memori', '512', ['16-512-red'])]),
];

// Each row gives the starting SKU, the tree, the presses, the SKU expected at the end and further
// expected fields. From 8-256-red, pressing 16 finds no 256 and is unavailable, but the value 256
// is remembered; pressing 12 next finds it at position 0 and red at 1, giving 12-256-red. From
// 12-256-blue, pressing 8 keeps 256, has no blue there and falls back to the first colour,
// 8-256-red.
test.each<[string, VariantOption[], [VariantLevel, number][], string, object]>([
  ['S-red', ONE_LEVEL, [['variant1', 1]], 'M-red', { color: 1, isUnavailable: false }],
  ['S-red', ONE_LEVEL, [['variant1', 2]], 'S-red', { first: 2, firstValue: 'S', isUnavailable: true }],
  [
    'S-red',
    ONE_LEVEL,
    [
      ['variant1', 2],
      ['sku', 0],
    ],
    'L-blue',
    { isUnavailable: false },
  ],
  ['8-128-blue', TWO_LEVELS, [['variant1', 1]], '8-128-blue', { color: 0, isUnavailable: true }],
  [
    '8-128-blue',
    TWO_LEVELS,
    [
      ['variant1', 1],
      ['variant2', 0],
    ],
    '12-256-blue',
    { isUnavailable: false },
  ],
  [
    '8-256-red',
    TWO_LEVELS,
    [
      ['variant1', 2],
      ['variant1', 1],
    ],
    '12-256-red',
    { isUnavailable: false },
  ],
  [
    '8-256-red',
    TWO_LEVELS,
    [
      ['variant1', 2],
      ['sku', 0],
    ],
    '16-512-red',
    { secondValue: '512' },
  ],
  ['12-256-blue', TWO_LEVELS, [['variant1', 0]], '8-256-red', { second: 1, color: 0 }],
  ['12-256-red', TWO_LEVELS, [['variant2', 0]], '12-256-red', { color: 1 }],
])('from %s, case %#', (skuId, options, presses, expectedId, expected) => {
  const choice = presses.reduce(
    (now, [level, index]) => changeVariant(options, now, level, index),
    openingChoice(options, skuId),
  );
  // An unavailable choice is expected to keep the SKU it came from, so the id is checked in those
  // rows too.
  expect(choice).toMatchObject({ ...expected, sku: { id: expectedId } });
});

test('a SKU outside the tree selects nothing', () => {
  expect(openingChoice(ONE_LEVEL, 'other').sku).toBeUndefined();
});

// For 8-256-red the 2 colours are counted on 128, the first second-level choice, not on 256. In
// the last row the second level is itself the colour, so its 2 entries are the colour count and no
// third part follows.
test.each([
  ['L-blue', ONE_LEVEL, '1 Warna, 3 Ukuran', ['L']],
  ['8-256-red', TWO_LEVELS, '2 Warna, 3 RAM,\n2 Memori', ['8', '256']],
  [
    'red',
    [branch('8', [leaf('Warna', 'a', ['red']), leaf('Warna', 'b', ['blue'])])],
    '2 Warna, 1 RAM',
    ['8', 'a'],
  ],
])('the summary and the values of %s', (skuId, options, summary, values) => {
  expect(variantSummaryOf(options, skuId)).toBe(summary);
  expect(variantPairsOf(options, skuId).map(({ value }) => value)).toEqual(values);
});

// `own` leads although its stock is 0. `unlimited` and `some` rank equal and keep their input
// order, since the sort is stable.
test("the page's colour leads, and sold-out colours come last", () => {
  const skus = Object.entries({ empty: 0, unlimited: null, own: 0, some: 2 }).map(
    ([id, stockRemaining]) => ({ id, color: { name: id }, stocks: [{ stockRemaining }] }) as Sku,
  );
  expect(colorChipsOf(skus, 'own').map(({ name }) => name)).toEqual(['own', 'unlimited', 'some', 'empty']);
});

// b2 counts as the online warehouse and b3 through the customer's group. b4 has stock too, but
// belongs to neither.
test.each([
  ['b2', true],
  ['b3', true],
  ['b4', false],
])('stock at %s counts in the sheet: %s', (branchId, expected) => {
  const branches = [2, 3, 4].map((id) => ({ id, branch: { id: `b${id}` } }) as StockBranchRecord);
  const sku = { stocks: [{ branchId, isStockAvailable: true }] } as VariantSku;
  expect(isInStockNearby(sku, { branches: [{ id: 3 }] } as BranchGroupClose, branches)).toBe(expected);
  // Without a group the answer is undefined, even for stock in the online warehouse.
  expect(isInStockNearby(sku, undefined, branches)).toBeUndefined();
});
