import { toPhoneNumber } from './typedText';

test.each([
  ['0857 1111 2222', '', '085711112222'],
  ['+62 (0)857-1111-2222', '0812', '085711112222'],
  ['620', '62', '620'],
  ['6208', '620', '08'],
  // The customer replaces the prefix.
  ['62345678', '081262345678', '62345678'],
])('the number %j after %j is taken as %j', (text, before, number) => {
  expect(toPhoneNumber(text, before)).toBe(number);
});
