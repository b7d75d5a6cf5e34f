/*
 * Checks how amounts are written with and without "Rp", and how a discount is rounded.
 */
import { calculateDiscount, formatCurrency, formatRupiah } from './money';

// Rounding comes before grouping, so 999.6 gains a dot. -0.2 rounds to 0 and must lose its minus.
test.each([
  [0, '0', 'Rp0'],
  [999, '999', 'Rp999'],
  [999.6, '1.000', 'Rp1.000'],
  [1_250_000, '1.250.000', 'Rp1.250.000'],
  [-150_000, '-150.000', '-Rp150.000'],
  [-0.2, '0', 'Rp0'],
  [Number.NaN, '', ''],
  [undefined, '', ''],
])('%p is written %p and %p', (amount, bare, withUnit) => {
  expect(formatCurrency(amount)).toBe(bare);
  expect(formatRupiah(amount)).toBe(withUnit);
});

// A unit given without `withDenom` stands before the minus.
test('options override the rupiah settings', () => {
  expect(formatCurrency(-1234.5, { unit: 'IDR ', precision: 2 })).toBe('IDR -1.234,50');
});

// A saving of 1 on 3 is 33.3 percent and rounds up to 34. A normal price of 0 must not be divided
// by.
test.each([
  [3, 2, 34],
  [2_500_000, 1_500_000, 40],
  [100, 93, 7],
  [1_500_000, 1_500_000, 0],
  [0, 0, 0],
  [0, 5000, 0],
])('from %d to %d is a discount of %d percent', (normal, final, discount) => {
  expect(calculateDiscount(normal, final)).toEqual({ difference: normal - final, discount });
});
