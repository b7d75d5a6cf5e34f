import { costRowsOf, methodOf, type PaidOrder, totalPaymentOf } from './paymentSummary';

const ORDER: PaidOrder = { total: 150_000, type: { id: 'ONLINE' }, detail: {} };
const bankTransfer = { uniqueCode: { code: 47, total: 10_047 } };

test.each([
  [
    'ONLINE',
    { billing: { value: 150_047 }, bankTransfer },
    'payment.bank_transfer',
    150_047,
    { Bank: 150_047 },
  ],
  ['ONLINE', { billing: { value: 0 } }, 'payment.bank_transfer', 150_000, { Bank: 0 }],
  ['PICKUP', { deposit: { value: 150_000 } }, 'payment.deposit', 150_000, { Deposit: 150_000 }],
  [
    'PICKUP',
    { billing: { value: 10_001 }, deposit: { value: 140_000 }, bankTransfer },
    'payment.bank_and_deposit',
    150_001,
    { Deposit: 140_000, Bank: 10_047 },
  ],
  ['COD', {}, 'payment.cod', 150_000, {}],
] as const)('a %s order paid by %j', (id, paymentInformation, name, total, shares) => {
  const order = { ...ORDER, type: { id }, paymentInformation };
  const method = methodOf(order);
  expect(method.name).toBe(name);
  expect(method.shares.map(({ means, amount }) => [means, amount])).toEqual(Object.entries(shares));
  expect(totalPaymentOf(order)).toBe(total);
});

test('the goods always have a row, a zero keeps its own, and the voucher its sign', () => {
  const totalInformation = { shipping: 0, insurance: null, voucher: 25_000 };
  const rows = costRowsOf({ ...ORDER, detail: { totalInformation }, paymentInformation: { bankTransfer } });
  expect(rows.map(({ id, amount }) => [id, amount])).toEqual([
    ['Item', undefined],
    ['Shipping', 0],
    ['Voucher', 25_000],
    ['UniqueCode', 47],
  ]);
});
