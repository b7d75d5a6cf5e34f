/*
 * Checks which kind each address is given, and that a text placed into an injected script cannot
 * break out of it.
 */
import { WebUrlHolder } from '@/config/AppSettings';
import { classifyAddress } from './classifyAddress';
import { scrollToScript } from './pageScripts';

const REDIRECT = 'torvak://member/cg_callback';

// The foreign addresses name the shop in the query, as a subdomain, before an "@" or after a "#",
// yet their parsed host is another site. The parser reads a backslash as a slash, so that host
// ends before the "@". An invalid "%zz" makes parsing fail, which gives otherApp.
test.each([
  [`${REDIRECT}?code=1`, 'redirect'],
  ['about:blank', 'embedded'],
  ['https://www.youtube.com/embed/a', 'embedded'],
  ['https://www.google.com/maps?q=1,2', 'maps'],
  ['https://www.google.com/search?q=maps', 'otherSite'],
  [`${WebUrlHolder.webUrl}/`, 'home'],
  ['https://WWW.torvakstore.com/p/kipas', 'shop'],
  ['https://bit.ly/abc', 'shortLink'],
  ['tel:021555', 'otherApp'],
  [`https://evil.example/?a=torvakstore.com&b=youtube.com/&c=${REDIRECT}`, 'otherSite'],
  ['https://torvakstore.com.evil.example/', 'otherSite'],
  ['https://torvakstore.com@evil.example/', 'otherSite'],
  ['https://nottorvakstore.com/', 'otherSite'],
  ['https://evil.example\\@torvakstore.com/', 'otherSite'],
  ['https://evil.example#.torvakstore.com/', 'otherSite'],
  ['https://%zz.torvakstore.com/', 'otherApp'],
])('%s is %s', (url, kind) => {
  expect(classifyAddress(url, REDIRECT)).toBe(kind);
});

test('an anchor from the server stays a text inside the injected script', () => {
  // Holds both kinds of quote, so it would end a string literal that was not escaped, and the
  // throw would then fail the test.
  const id = `"'); throw new Error('escaped'); ('`;
  const getElementById = jest.fn();
  new Function('document', scrollToScript(id))({ readyState: 'complete', getElementById });
  expect(getElementById).toHaveBeenCalledWith(id);
});
