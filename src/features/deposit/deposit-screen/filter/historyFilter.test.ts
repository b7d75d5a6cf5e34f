import { isTooLong, withDay } from './historyFilter';

it.each([
  ['2024-08-01', '2024-08-01', false],
  ['2024-08-01', '2024-08-07', false],
  ['2024-08-01', '2024-08-08', true],
  ['2024-02-26', '2024-03-04', true],
])('%s to %s is too long: %s', (startDate, endDate, expected) => {
  expect(isTooLong({ startDate, endDate })).toBe(expected);
});

it.each([
  ['startDate', '2024-08-07', true],
  ['startDate', '2024-08-08', false],
  ['endDate', '2024-08-01', true],
  ['endDate', '2024-07-31', false],
] as const)('within 1 to 7 August, %s may become %s: %s', (end, day, isTaken) => {
  expect(withDay({ startDate: '2024-08-01', endDate: '2024-08-07' }, end, day)?.[end]).toBe(
    isTaken ? day : undefined,
  );
});
