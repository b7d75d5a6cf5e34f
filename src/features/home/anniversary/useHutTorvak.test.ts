/*
 * Checks which form of the promotion is due around the campaign's start and end, and how the day
 * of the last close changes it.
 */
import { dueAt } from './useHutTorvak';

test.each([
  ['2023-09-07T11:59:59Z', null, undefined],
  ['2023-09-07T12:00:00Z', null, 'popUp'],
  ['2023-09-30T23:59:59Z', '', 'popUp'],
  ['2023-10-01T00:00:00Z', '2023-10-01T00:00:00Z', undefined],
  ['2023-09-10T09:05:00Z', '2023-09-10T09:01:00Z', 'overlay'],
  ['2023-09-11T09:05:00Z', '2023-09-10T09:05:00Z', 'popUp'],
  ['2023-09-11T09:05:00Z', 'unreadable', 'popUp'],
])('at %s, last closed %s: %s', (now, lastClose, due) => {
  expect(dueAt(Date.parse(now), lastClose)).toBe(due);
});
