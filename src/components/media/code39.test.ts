/*
 * Checks the barcode's bars as a string of narrow modules, 1 for dark and 0 for blank.
 */
import { code39Bars } from './code39';

/**
 * Padding up to `x` draws the gap: bars at 0 and 4 begin "10001".
 */
const modulesOf = (text: string) =>
  code39Bars(text).reduce((line, { x, width }) => line.padEnd(x, '0') + '1'.repeat(width), '');

const FRAME = '100010111011101';

test.each([
  ['A', '111010100010111'],
  ['0', '101000111011101'],
  ['z', '100011101110101'],
  ['$', '100010001000101'],
])('"%s" stands between the start and the stop character', (text, modules) => {
  expect(modulesOf(text)).toBe(`${FRAME}0${modules}0${FRAME}`);
});

test.each(['', 'A_B', 'A*B'])('"%s" has no barcode, rather than one that reads as something else', (text) => {
  expect(code39Bars(text)).toEqual([]);
});
