/*
 * Checks the e-mail, password and phone rules against the exact texts they give, with undefined
 * standing for a valid value. The tables sit on both sides of each length limit.
 */
import { emailError, passwordError, phoneError, phoneFormatError } from './fieldRules';

test.each([
  ['', 'Email harus diisi'],
  ['budi@example', 'Format email salah'],
  ['Budi.S+toko@example.co.id', undefined],
])('the e-mail address %j gives %j', (email, error) => {
  expect(emailError(email)).toBe(error);
});

// Lengths 5 and 6 straddle the lower limit, 99 and 100 the upper one.
test.each([
  [0, 'Password harus diisi'],
  [5, 'Panjang password harus lebih dari 5 karakter'],
  [6, undefined],
  [99, undefined],
  [100, 'Panjang password harus kurang dari 100 karakter'],
])('a password of %i characters gives %j', (length, error) => {
  expect(passwordError('x'.repeat(length))).toBe(error);
});

const FORMAT = 'Format nomor : 08XXXXXXXXXXX';

// The second column is for phoneError, the third for phoneFormatError. The last number has 13
// digits, so it passes both length checks and fails on its beginning alone.
test.each([
  ['', 'Nomor telepon harus diisi', 'Nomor telepon harus diisi'],
  ['081234567', 'Panjang nomor minimal 10 digit', undefined],
  ['0812345678', undefined, undefined],
  ['0812345678901', undefined, undefined],
  ['08123456789012', 'Nomor tidak boleh lebih dari 13 digit', undefined],
  ['6281234567890', FORMAT, FORMAT],
])('the number %j gives %j, and %j where any length will do', (phone, error, formatError) => {
  expect([phoneError(phone), phoneFormatError(phone)]).toEqual([error, formatError]);
});
