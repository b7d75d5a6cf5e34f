import { highlight } from './highlight';

test.each([
  ['DKI Jakarta, Jakarta Pusat', 'jak', 'DKI [Jak]arta, [Jak]arta Pusat'],
  ['Buahbatu (Margacinta)', '(m', 'Buahbatu [(M]argacinta)'],
  ['Kab. Bogor', '.', 'Kab[.] Bogor'],
  ['Tebet', '\\', 'Tebet'],
])('marks %j for %j', (name, keyword, marked) => {
  const pieces = highlight(name, keyword).map(({ text, isMatch }) => (isMatch ? `[${text}]` : text));
  expect(pieces.join('')).toBe(marked);
});
