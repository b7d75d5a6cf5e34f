import { amountErrorOf, emailErrorOf, withGrouping } from './confirmationRules';

test.each([
  ['1500000', '1.500.000', undefined],
  ['1.5000', '15.000', undefined],
  ['1.500.00', '150.000', undefined],
  ['150000.00', '150.000', undefined],
  ['Rp1.500.000', '1.500.000', undefined],
  ['Rp 1.500.000,00', '1.500.000', undefined],
  ['150,00', '150,00', 'Total pembayaran tidak valid'],
  ['0', '0', undefined],
  ['.', '', 'Total pembayaran harus diisi'],
  ['12,5', '12,5', 'Total pembayaran tidak valid'],
  ['-1000', '-1.000', 'Total pembayaran tidak valid'],
])('the amount %j shows as %j', (typed, shown, error) => {
  expect(withGrouping(typed)).toBe(shown);
  expect(amountErrorOf(typed)).toBe(error);
});

test.each([
  ['', 'Email harus diisi'],
  ['budi@toko', 'Email tidak valid'],
  ['Budi+1@toko.co.id', undefined],
])('the e-mail %j', (email, error) => {
  expect(emailErrorOf(email)).toBe(error);
});
