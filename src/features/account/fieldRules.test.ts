import { emailError, passwordError } from './fieldRules';

test.each([
  ['', 'Email harus diisi'],
  ['budi@example', 'Format email salah'],
  ['Budi.S+toko@example.co.id', undefined],
])('the e-mail address %j gives %j', (email, error) => {
  expect(emailError(email)).toBe(error);
});

test.each([
  [0, 'Password harus diisi'],
  [5, 'Panjang password harus lebih dari 5 karakter'],
  [6, undefined],
  [99, undefined],
  [100, 'Panjang password harus kurang dari 100 karakter'],
])('a password of %i characters gives %j', (length, error) => {
  expect(passwordError('x'.repeat(length))).toBe(error);
});
