import type { CheckoutTypeFragment } from '@/graphql/generated/operations';
import type { FeeBand } from '@/navigation/params/checkout';
import { codBandOf, toRequestItems, toShippingWays, totalsOf } from './shippingWays';

const sku = (id: string, weight: number, totalWeight: number, isEnabled = true) => ({
  id,
  weight,
  totalWeight,
  isEnabled,
  stockValue: 9,
  price: 100,
  subtotal: 1000,
});

test.each([
  ['STOCK', [{ isEnabled: true, disabledText: null }]],
  ['SOLD_OUT', [{ isEnabled: false, disabledText: 'Semua produk kosong' }]],
  [null, [{ isEnabled: false, disabledText: null }]],
  ['HIDE', undefined],
] as const)('self request %s', (selfRequestType, options) => {
  const pickup: CheckoutTypeFragment = {
    type: 'PICKUP',
    text: '',
    isEnabled: true,
    disabledText: null,
    fees: null,
    stores: [],
  };
  const [way, absentCod] = toShippingWays({ pickup, selfRequestType });
  expect(way?.stores?.[0]?.options).toEqual(options);
  expect(absentCod).toEqual({});
});

test('the cart tells how many are asked about, and lines without a code or a quantity are not', () => {
  const selected = [{ qty: 2, skuID: 'A' }, { qty: 5, skuID: 'B' }, { qty: 0, skuID: 'C' }, { qty: 1 }];
  expect(toRequestItems(selected, [{ productSKU: { id: 'B' }, quantity: 3 }])).toEqual([
    { id: 'A', quantity: 2 },
    { id: 'B', quantity: 3 },
  ]);
});

test('totals cover the enabled lines, and a weightless one counts as requested', () => {
  const skuList = [sku('A', 3, 297), sku('B', 3.99999, 36), sku('C', 0, 0), sku('D', 1, 5, false)];
  expect(totalsOf({ skuList }, [{ id: 'C', quantity: 4 }])).toEqual({ count: 112, weight: 333, price: 3000 });
});

test.each([
  [0, undefined],
  [4.9, 5],
  [5, 12],
  [12, undefined],
])('%s kg falls into the band up to %s', (weight, max) => {
  const bands = [5, 12].map(
    (top): FeeBand => ({ isSelected: false, fee: 1, range: null, weight: { min: 0, max: top } }),
  );
  const options = [
    { isEnabled: false, skuList: [sku('A', 1, 1)] },
    { isEnabled: true, skuList: [sku('A', 1, weight)] },
  ];
  expect(codBandOf({ name: 'COD Fee', options }, bands)?.weight?.max).toBe(max);
});
