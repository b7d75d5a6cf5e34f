/*
 * Pins how an e-mail name is masked, with a short name, a second @ and none at all.
 */
import { hideEmail } from './masking';

test.each([
  ['santoso@example.com', 's*****o@example.com'],
  ['budi@example.com', 'b**i@example.com'],
  ['ani@example.com', 'ani@example.com'],
  ['budi@example.com@other', 'b**i@example.com'],
  ['santoso', 'santoso'],
])('hideEmail(%j) is %j', (email, hidden) => {
  expect(hideEmail(email)).toBe(hidden);
});
