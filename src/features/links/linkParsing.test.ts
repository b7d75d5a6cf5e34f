/*
 * Pins how links are cut into type, code and host name, mainly with addresses that nearly look
 * like an account link.
 */
import { getHostname, getUrlCode, getUrlType } from './linkParsing';

// The prefix is matched from the start and by case, so a near miss keeps its scheme as its type.
test.each([
  ['https://www.torvakstore.com/member/account_activation/abc', 'account_activation'],
  ['http://torvak.id/auth/password-recovery/abc', 'password-recovery'],
  ['HTTPS://torvak.id/auth/password-recovery/abc', 'HTTPS:'],
  ['https://www.torvakstore.com/p/blender', 'https:'],
  ['https://www-torvakstore.com/member/delete/abc', 'https:'],
  ['https://evil.example/?https://torvak.id/member/delete/abc', 'https:'],
  ['torvak://member/cg_callback?code=1', 'torvak:'],
])('%s has the type %s', (url, type) => {
  expect(getUrlType(url)).toBe(type);
});

// "=" belongs to a code but "?" ends one, hence "from=mail".
test.each([
  ['https://torvak.id/auth/delete/a_1%2F+b==', 'a_1%2F+b=='],
  ['https://torvak.id/auth/delete/abc?from=mail', 'from=mail'],
  ['https://torvak.id/auth/delete/abc/', ''],
])('%s ends in the code %j', (url, code) => {
  expect(getUrlCode(url)).toBe(code);
});

test('a host name is read with or without a scheme', () => {
  expect(['https://torvak.id:443/a', 'torvak.id?a=b'].map(getHostname)).toEqual(['torvak.id', 'torvak.id']);
});
