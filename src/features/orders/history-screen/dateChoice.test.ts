import { device } from '@/platform/device';
import { BY_HAND, canApply, chooseOption, DATE_OPTIONS, labelOfDateChoice } from './dateChoice';

afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test.each([
  ['android', ['', '', 'Pilih Tanggal']],
  ['ios', ['2024-03-09', '2024-03-10', '2024-03-09 - 2024-03-10']],
] as const)('on %s each option counts from the day on which it is pressed', (os, byHand) => {
  jest.replaceProperty(device, 'os', os);
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 0, 5) });

  const choices = DATE_OPTIONS.map((option) => chooseOption(option));

  expect(choices.map((choice) => [choice.firstDate, choice.endDate, labelOfDateChoice(choice)])).toEqual([
    ['', '', ''],
    ['2024-03-03', '2024-03-10', '7 Hari Terakhir'],
    ['2024-02-09', '2024-03-10', '30 Hari Terakhir'],
    ['2023-12-11', '2024-03-10', '90 Hari Terakhir'],
    byHand,
  ]);
});

test.each([
  ['2024-01-05', '2024-01-05', true],
  ['2024-01-06', '2024-01-05', false],
  ['', '2024-01-05', false],
  ['2024-01-05', '', false],
])('a range by hand from "%s" to "%s" can be applied: %s', (firstDate, endDate, expected) => {
  expect(canApply({ option: BY_HAND, firstDate, endDate })).toBe(expected);
});
