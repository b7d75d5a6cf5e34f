/*
 * Checks the cart's rules on hand-made mirror lines, without a store or a shop. `line` builds a
 * line that can be bought, and each test changes only the marks or the stock it is about. The
 * split tests sort lines by `BRANCHES` and then feed the result to `updateEnabledData`, the same
 * two steps that `useCartSplit` takes.
 */
import type { CartMirrorLine } from '@/state/cart/cart';
import { CartLineUtils } from './CartLineUtils';
import {
  calculateTotalPrice,
  countCartTotalQty,
  hasSelected,
  isEnableAll,
  isSelectAll,
  recapCartOrder,
  recapCartOrderFinish,
} from './cartRules';

/**
 * Seen from group `bandung`, `near` is close by its group and `far` is not. `online` belongs to
 * another group as well, so `getStoreStock` can count it as close only by its id.
 */
const BRANCHES = [
  { id: 1, branch: { id: 'near', groupId: 'bandung' } },
  { id: 2, branch: { id: 'online', groupId: 'online' } },
  { id: 3, branch: { id: 'far', groupId: 'medan' } },
];

/**
 * `marks` replaces whole fields of the line, so a `productSKU` in it would drop the stocks and
 * prices made here. `IDSKU` and `IDItem` are absent unless given, as on a line not yet converted.
 */
function line(
  id: string,
  marks: Partial<CartMirrorLine> = {},
  stock: Record<string, number | null> = { near: 5 },
  isActive = true,
): CartMirrorLine {
  const stocks = Object.entries(stock).map(([branchId, stockRemaining]) => ({
    branchId,
    name: '',
    stockRemaining,
  }));
  const prices = [
    { memberType: 'DEALER', top: 120, bottom: 90 },
    { memberType: 'RETAIL_ONLINE', top: 100, bottom: null },
  ] as const;
  return {
    quantity: 2,
    selected: true,
    enabled: true,
    productSKU: { id, isActive, stocks, prices: [...prices] },
    ...marks,
  };
}

describe('totals', () => {
  const justAdded = { productSKU: { id: 'C' }, quantity: 4 };
  const lines = [line('A', { IDItem: 7, IDSKU: 'A' }), line('B', { selected: false }), justAdded, line('D')];

  // Only A and D are selected, two pieces each. Retail is 2 × 100 × 2 = 400 and a dealer pays 2 ×
  // 90 × 2 = 360. There is no `PARTNER` price, so that member pays retail.
  it.each([
    [undefined, 400],
    ['DEALER', 360],
    ['PARTNER', 400],
  ] as const)('charges %s for the selected lines only', (memberType, total) => {
    expect(calculateTotalPrice(lines, memberType)).toBe(total);
  });

  it('counts every piece, also in the old cart', () => {
    // 2 + 2 + 4 + 2 from the mirror, ticked or not, and 3 from an old line, which counts by `Qty`.
    expect(countCartTotalQty([...lines, { Qty: 3 }])).toBe(13);
  });

  it('hands the checkout every line that the total charges, converted or not', () => {
    // D was never converted: its code falls back to the SKU's id and its `item_id` is undefined,
    // which `toEqual` treats as absent.
    expect(recapCartOrder(lines)).toEqual([
      { qty: 2, item_id: 7, skuID: 'A' },
      { qty: 2, skuID: 'D' },
    ]);
    expect(recapCartOrderFinish([line('A'), line('B', { quantity: 0 })])).toEqual([{ id: 'A', quantity: 2 }]);
  });
});

it.each([
  ['none enabled', [line('A', { enabled: false })], [false, false, false]],
  ['some selected', [line('A'), line('B', { selected: false })], [true, false, true]],
  ['all enabled selected', [line('A'), line('B', { enabled: false, selected: false })], [true, true, true]],
])('selection with %s', (_name, lines, expected) => {
  expect([hasSelected(lines), isSelectAll(lines), isEnableAll(lines)]).toEqual(expected);
});

describe('the split', () => {
  // An unknown stock (null) counts as available. Nine pieces in `far` do not help a customer of
  // `bandung`, and an inactive SKU is sorted out whatever its stock.
  it.each([
    [{ near: 1 }, true, 'available'],
    [{ near: null }, true, 'available'],
    [{ near: 0, online: 3 }, true, 'available'],
    [{ near: 0, online: 0, far: 9 }, true, 'emptyStock'],
    [{ far: 9 }, true, 'emptyStock'],
    [{ near: 9 }, false, 'notActive'],
  ] as const)('sorts stock %j, active %s, into %s', (stock, isActive, group) => {
    const split = CartLineUtils.splitDataError([line('A', {}, stock, isActive)], 'bandung', BRANCHES);
    expect(split[group]).toHaveLength(1);
  });

  it('disables what cannot be bought, returns restocked lines unticked, and then rests', () => {
    const lines = [
      line('gone', {}, { near: 0 }),
      line('back', { enabled: false, selected: false }),
      line('same'),
    ];
    const split = CartLineUtils.splitDataError(lines, 'bandung', BRANCHES);
    const { cart, isAnyChange } = CartLineUtils.updateEnabledData(lines, split);

    expect(isAnyChange).toBe(true);
    expect(cart).toMatchObject([
      { enabled: false, selected: false },
      { enabled: true, selected: false },
      { enabled: true, selected: true },
    ]);
    // The second pass must find nothing to do. `useCartSplit` dispatches on any change, which
    // gives new lines and a new split, so a pass that kept reporting changes would never come to
    // rest.
    expect(CartLineUtils.updateEnabledData(cart, split).isAnyChange).toBe(false);
  });
});

it('builds checkout lines from the selected lines, or from a flash-sale item', () => {
  const lines = [line('A', { id: '1' }), line('B', { selected: false })];
  expect(CartLineUtils.checkoutItem(lines)).toMatchObject([{ id: '1', quantity: 2, price: 100, image: '' }]);

  // A flash-sale item comes from route parameters and not from the mirror: it has no SKU record
  // and no quantity, so the result carries null and 1.
  const variants = { variant_1: '8GB', variant_2: '', variant_color: 'Biru' };
  const newData = { id: 'F', name: 'Ponsel', price: 5, images: [{ large: 'f.png' }], variants };
  expect(CartLineUtils.checkoutItem({ params: { flashSale: true, item: { newData } } })).toEqual([
    {
      id: 'F',
      name: 'Ponsel',
      price: 5,
      image: 'f.png',
      variantStrings: ['8GB', 'Biru'],
      quantity: 1,
      productSKU: null,
    },
  ]);
});
