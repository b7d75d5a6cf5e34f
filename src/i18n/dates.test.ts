/*
 * Pins the exact text that the date printers give for one fixed moment, then the empty text for
 * unreadable dates, then the day counting of `DateUtils`. The moment is built from local parts and
 * kept both as milliseconds and as seconds, so the local forms read the same whatever zone the
 * tests run in.
 */
import * as dates from './dates';

const { DateUtils } = dates;
/**
 * Month 7 is August, as `Date` counts months from 0. That day was a Monday, hence "Sen" below. The
 * milliseconds are zero, so the division by 1000 leaves whole seconds.
 */
const ms = new Date(2024, 7, 5, 14, 30, 9).getTime();
const seconds = ms / 1000;

// The text ending in ".9s" is cut at the dot and gives the same day. 15:05 at +07:00 is 08:05 in
// UTC, and 32 January rolls over to 1 February.
test.each([
  [dates.dateFromResponseToWithSpaceFormat(ms), '5 Agu 2024'],
  [dates.dateFromResponseToWithSpaceFormat(`${seconds}.9s`, true), '5 Agu 2024'],
  [dates.dateFromResponseToWithSpaceFormatMonth('2024-03-01 23:59:00'), '1 Maret 2024'],
  [dates.dateFromResponseToDefault(ms), 'Agu, 5 2024'],
  [dates.dateFromResponseToMonth(ms), 'Agustus 2024'],
  [dates.dateFromResponseToMonthSimple(ms), 'Agu 2024'],
  [dates.dateFromResponseToWithSlashFormat(ms), '5/8/2024'],
  [dates.timeFromResponse('2024-08-05T15:05:00+07:00'), '08.05'],
  [dates.dateFromResponseToHumanReadable('2024-08-05T11:05:09Z'), '05 Agustus 2024, 11:05:09'],
  [dates.timeStampToDateMonthAnHourMinute(seconds), '5 Agu, 14:30'],
  [dates.timeStampToDateMonthFullAndHourMinute(seconds), '5 Agustus 2024, 14:30:09'],
  [dates.timeStampToIndonesianFormat(seconds), 'Sen, 5 Agustus 2024'],
  [dates.timeStampToWithSpaceFormat(seconds), '5 Agu 2024'],
  [dates.timeStampToWithSpaceFormatFullMonth(seconds), '5 Agustus 2024'],
  [dates.datePickerIosToWithSlashFormat(ms), '05/08/2024'],
  [dates.datePickerToWithSlashFormat({ year: 2024, month: 0, day: 32 }), '01/02/2024'],
  [dates.datePickerToWithSpaceFormat({ year: 2024, month: 4, day: 5 }), '5 Mei 2024'],
  [DateUtils.convertFullInodesianFormat(seconds), '5 Agustus 2024, 14:30'],
  [DateUtils.convertToLimitTime(ms, false), '05 Aug, 14:30'],
  [DateUtils.convertToMonthAndYear(seconds), 'August 2024'],
  [DateUtils.convertToMonthAndYear2(seconds), 'Aug 2024'],
])('form %#: %s', (printed, expected) => {
  expect(printed).toBe(expected);
});

// With `inSeconds` these values become NaN, without it an invalid date; both must end as the empty
// text.
test.each([undefined, null, '', 'segera'])('the unreadable date %p prints as nothing', (value) => {
  expect(dates.dateFromResponseToWithSpaceFormat(value)).toBe('');
  expect(dates.dateFromResponseToWithSpaceFormat(value, true)).toBe('');
  expect(dates.dateFromResponseToHumanReadable(value)).toBe('');
});

describe('counting days from now', () => {
  // The helpers read the current time themselves, so the clock stands still at `ms` to make their
  // results exact.
  beforeAll(() => jest.useFakeTimers({ now: ms }));
  afterAll(() => jest.useRealTimers());

  test('adds calendar days and drops the fraction of a day', () => {
    const ahead = new Date(2024, 7, 9, 14, 30, 9).getTime();
    expect(DateUtils.addDay(4)).toBe(ahead / 1000);
    expect(DateUtils.addDay(4, false)).toBe(ahead);
    // One second short of four days counts as 3, not as 4.
    expect(DateUtils.diffDay(ahead / 1000 - 1)).toBe(3);
  });
});
