/*
 * Pins the review rules with small tables of input and expected output, mostly at the edges where
 * a rule changes its answer.
 */
import {
  foldText,
  formatRating,
  getRatingCount,
  isValidReportText,
  STAR_PLACES,
  starAt,
} from './reviewRules';

test.each([
  [undefined, 7],
  ['_5', 4],
  ['_2', 0],
] as const)('the filter %s covers %d reviews', (rating, count) => {
  // Ratings missing from the counts add 0: no filter gives 1 + 2 + 4 = 7, and `_2` gives 0.
  expect(getRatingCount(rating, { rating1: 1, rating3: 2, rating5: 4 })).toBe(count);
});

test.each([
  [3.5, 'active active active half disable'],
  [1, 'active disable disable disable disable'],
  [Number.NaN, 'disable disable disable disable disable'],
])('%d is drawn as %s', (value, stars) => {
  // At place 4 a value of 3.5 leaves 0.5, hence a half star. NaN fails both comparisons and
  // disables all five.
  expect(STAR_PLACES.map((place) => starAt(place, value).replace('Star', '')).join(' ')).toBe(stars);
});

test.each([
  ['abcde', undefined],
  ['abcdef', 'ab...'],
  ['a👍cdef', 'a👍...'],
])('%s within 5 characters is %s', (text, folded) => {
  // The dots count towards the limit, so 5 - 3 = 2 characters are kept.
  expect(foldText(text, 5)).toBe(folded);
});

test('an exact half of an average is rounded up', () => {
  expect([0, 4, 4.25, 4.35].map(formatRating)).toEqual(['0.0', '4.0', '4.3', '4.4']);
});

test('a report takes 4 to 29 characters', () => {
  expect([3, 4, 29, 30].map((length) => isValidReportText('x'.repeat(length)))).toEqual([
    false,
    true,
    true,
    false,
  ]);
});
