/*
 * Checks a finished document as Latin-1 text, where one character is one byte, so that string
 * positions can be compared with the offsets in its index.
 */
import { writePdf } from './pdf';

test('escapes text, turns pages and indexes every object by its byte offset', () => {
  const lines = Array.from({ length: 50 }, (_, index) => `Kipas (${index}) \\ 18° ✓`);
  const pdf = writePdf('Invoice', lines).toString('latin1');

  expect(pdf).toContain('(Kipas \\(49\\) \\\\ 18° ?) Tj');
  expect(pdf).toContain('/Count 2');
  const index = pdf.slice(Number(pdf.match(/startxref\n(\d+)/)?.[1]));
  const ids = [...index.matchAll(/(\d{10}) 00000 n/g)].map(
    ([, offset]) => pdf.slice(Number(offset)).match(/^(\d+) 0 obj/)?.[1],
  );
  // Four shared objects plus two for each of the two pages.
  expect(ids).toEqual(['1', '2', '3', '4', '5', '6', '7', '8']);
});
