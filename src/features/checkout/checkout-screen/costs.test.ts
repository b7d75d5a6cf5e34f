/*
 * Checks which rows costSummary lists for each kind of order, in which order, and what they add up
 * to. The cases share one basket and override single amounts.
 */
import { IDInvoiceType } from '@/config/constants';
import { type Costs, costSummary } from './costs';

const { ONLINE, DROPSHIP, COD, PICKUP_IN_STORE, DIRECT_STORE } = IDInvoiceType;

/**
 * The overrides are spread last, so a case can also take an amount away by passing undefined, as
 * the one without a totalPrice does.
 */
const summaryOf = (type: IDInvoiceType, costs: Partial<Costs>, Fee = 3_000) =>
  costSummary({
    shippingMethod: {
      invoice_type: type,
      name: { IDInvoiceType: type, CheckoutType: '', Name: '', Method: [], Fee },
    },
    cart: [{ quantity: 2 }, { quantity: 1 }],
    totalPrice: 100_000,
    insurance: { is_insurance_show: true, calculated_insurance: 200 },
    ...costs,
  });

// The first case is 100,000 + 9,000 + 200 - 25,000 = 84,200, and the dropship one is 100,000 +
// 9,000 + 3,000 + 200 = 112,200. Cash on delivery gets no protection row although insurance is
// given, and a direct store order ignores both shipping and discount.
it.each<[IDInvoiceType, Partial<Costs>, string | undefined, number | undefined]>([
  [ONLINE, { shippingCost: 9_000, discount: 25_000 }, 'total shipping protection voucher_discount', 84_200],
  [
    ONLINE,
    { shippingCost: 0, discount: 0, insurance: { is_insurance_show: false, calculated_insurance: 200 } },
    'total',
    100_000,
  ],
  [DROPSHIP, { shippingCost: 9_000 }, 'total shipping dropship protection', 112_200],
  [COD, { shippingCost: 20_000 }, 'total shipping', 120_000],
  [PICKUP_IN_STORE, { discount: 100_000 }, 'total voucher_discount', 0],
  [DIRECT_STORE, { shippingCost: 9_000, discount: 5_000 }, 'total', 100_000],
  [ONLINE, { totalPrice: undefined }, undefined, undefined],
  [COD, {}, undefined, undefined],
])('invoice type %d with %j lists "%s" and comes to %s', (type, costs, keys, total) => {
  const summary = summaryOf(type, costs);
  expect(summary?.rows.map(({ key }) => key).join(' ')).toBe(keys);
  expect(summary?.total).toBe(total);
});

// The quantities 2 and 1 make 3 pieces from two lines.
it('counts pieces, and lists a dropship fee of zero', () => {
  expect(summaryOf(DROPSHIP, { insurance: undefined }, 0)?.rows).toMatchObject([
    { title: 'Total Belanja (3 Barang)' },
    { title: 'Biaya Dropship', value: 0 },
  ]);
});
