import { accountNumberError, FILLER, ownerError } from './withdrawalRules';

it.each([
  ['Budi Santoso', ''],
  [FILLER, 'Nama pemilik rekening harus diisi'],
  [' Budi', 'Nama pemilik rekening tidak valid'],
  ['Budi 2', 'Nama pemilik rekening tidak valid'],
])('the owner "%s" gives "%s"', (text, message) => {
  expect(ownerError(text)).toBe(message);
});

it.each([
  ['0055501234', ''],
  ['', 'Nomor rekening bank harus diisi'],
  ['555-0123', 'Nomor rekening bank tidak valid'],
])('the account number "%s" gives "%s"', (text, message) => {
  expect(accountNumberError(text)).toBe(message);
});
