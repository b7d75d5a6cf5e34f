/*
 * Turns back-end dates, unix seconds and date picker choices into display text. A value first
 * becomes a dayjs date through `fromValue`, `fromSeconds` or `fromPicker`, and `print` then
 * formats it, with Indonesian names unless another locale is given. An absent value becomes an
 * invalid date on purpose, which `print` shows as the empty text. The plugin and the locale are
 * registered while the module loads, so they are in place before a printer can run.
 */
import dayjs, { type Dayjs } from 'dayjs';
import utc from 'dayjs/plugin/utc';

// Adds the `utc()` method, which the two printers of UTC times call.
dayjs.extend(utc);

/**
 * The order is fixed: dayjs picks a name by the month's number, with January as 0.
 */
export const arrMonths = ['Jan', 'Feb', 'Mar', 'Apr', 'Mei', 'Jun', 'Jul', 'Agu', 'Sep', 'Okt', 'Nov', 'Des'];
export const arrTexTMonths = [
  'Januari',
  'Februari',
  'Maret',
  'April',
  'Mei',
  'Juni',
  'Juli',
  'Agustus',
  'September',
  'Oktober',
  'November',
  'Desember',
];
/**
 * Sunday comes first, as dayjs numbers it 0. Monday is 1 and so reads "Sen".
 */
export const arrDays = ['Min', 'Sen', 'Sel', 'Rab', 'Kam', 'Jum', 'Sab'];
export const arrTexDays = ['Minggu', 'Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu'];

// Our own names, since the library's Indonesian locale shortens August to "Agt".
const INDONESIAN = 'id-torvak';
// The last argument registers the locale without making it the global one, so `print` has to name
// it for each date.
dayjs.locale(
  {
    name: INDONESIAN,
    months: arrTexTMonths,
    monthsShort: arrMonths,
    weekdays: arrTexDays,
    weekdaysShort: arrDays,
    formats: {},
    relativeTime: {},
  },
  undefined,
  true,
);

/** A date text of the back end, or milliseconds since 1970. */
type DateValue = string | number | Date | null | undefined;
/**
 * Null and undefined are allowed and lead to the empty text, not to 1970.
 */
type UnixSeconds = number | null | undefined;

interface PickerChoice {
  year: number;
  /** January is 0. */
  month: number;
  /**
   * A day past the end of the month rolls over: day 32 of month 0 is 1 February.
   */
  day: number;
}

// Left to itself, dayjs reads an absent date as now.
const fromValue = (value: DateValue) => dayjs(value ?? null);
/**
 * NaN gives an invalid date. A null passed on would be multiplied to 0 and print as a day around
 * the start of 1970.
 */
const fromSeconds = (seconds: UnixSeconds) => dayjs.unix(seconds ?? Number.NaN);
/**
 * Built from local parts, so the chosen day is also the printed one in any zone.
 */
const fromPicker = ({ year, month, day }: PickerChoice) => dayjs(new Date(year, month, day));

/** An unreadable date prints as the empty text. */
function print(date: Dayjs, pattern: string, locale = INDONESIAN): string {
  // Without the check, `format` would return the words "Invalid Date". `locale` works on a copy,
  // so the caller's date keeps its own.
  return date.isValid() ? date.locale(locale).format(pattern) : '';
}

/** The local day, today unless given, as calendars and filters hold it. */
export const toDay = (date?: dayjs.ConfigType) => dayjs(date).format('YYYY-MM-DD');

/**
 * With `inSeconds` the value may be text with a tail: "1722843009.9s" is read as 1722843009. Text
 * that does not begin with a number becomes NaN and prints as nothing. Without the flag, a number
 * counts as milliseconds.
 */
export function dateFromResponseToWithSpaceFormat(value: DateValue, inSeconds = false): string {
  const date = inSeconds ? fromSeconds(Number.parseInt(String(value), 10)) : fromValue(value);
  return print(date, 'D MMM YYYY');
}

export const dateFromResponseToWithSpaceFormatMonth = (value: DateValue) =>
  print(fromValue(value), 'D MMMM YYYY');

export const dateFromResponseToDefault = (value: DateValue) => print(fromValue(value), 'MMM, D YYYY');

export const dateFromResponseToMonth = (value: DateValue) => print(fromValue(value), 'MMMM YYYY');

export const dateFromResponseToMonthSimple = (value: DateValue) => print(fromValue(value), 'MMM YYYY');

export const dateFromResponseToWithSlashFormat = (value: DateValue) => print(fromValue(value), 'D/M/YYYY');

/** The time of day in UTC, whatever the phone's zone. */
export const timeFromResponse = (value: DateValue) => print(fromValue(value).utc(), 'HH.mm');

/** The local date with the time of day in UTC. */
export function dateFromResponseToHumanReadable(value: DateValue): string {
  const date = fromValue(value);
  // The comma belongs to the first pattern, so that an unreadable date leaves no stray separator:
  // both halves are then empty.
  return print(date, 'DD MMMM YYYY, ') + print(date.utc(), 'HH:mm:ss');
}

export const timeStampToDateMonthAnHourMinute = (seconds: UnixSeconds) =>
  print(fromSeconds(seconds), 'D MMM, HH:mm');

export const timeStampToDateMonthFullAndHourMinute = (seconds: UnixSeconds) =>
  print(fromSeconds(seconds), 'D MMMM YYYY, HH:mm:ss');

export const timeStampToIndonesianFormat = (seconds: UnixSeconds) =>
  print(fromSeconds(seconds), 'ddd, D MMMM YYYY');

export const timeStampToWithSpaceFormat = (seconds: UnixSeconds) => print(fromSeconds(seconds), 'D MMM YYYY');

export const timeStampToWithSpaceFormatFullMonth = (seconds: UnixSeconds) =>
  print(fromSeconds(seconds), 'D MMMM YYYY');

/**
 * Pads day and month to two digits, "05/08/2024", where `dateFromResponseToWithSlashFormat` gives
 * "5/8/2024".
 */
export const datePickerIosToWithSlashFormat = (value: DateValue) => print(fromValue(value), 'DD/MM/YYYY');

export const datePickerToWithSlashFormat = (choice: PickerChoice) => print(fromPicker(choice), 'DD/MM/YYYY');

export const datePickerToWithSpaceFormat = (choice: PickerChoice) => print(fromPicker(choice), 'D MMM YYYY');

/**
 * The type does not tell the unit; the `inSeconds` flag passed along with the value does.
 */
type Time = number | null | undefined;

const toMoment = (time: Time, inSeconds = true) => (inSeconds ? fromSeconds(time) : fromValue(time));
/**
 * `unix()` rounds down to whole seconds, so milliseconds are lost unless the flag is false.
 */
const toNumber = (date: Dayjs, inSeconds = true) => (inSeconds ? date.unix() : date.valueOf());

/**
 * Makes a printer for one pattern. An omitted `locale` arrives in `print` as undefined and so
 * selects the Indonesian names: "Agu" here, but "Aug" for the printers made with 'en'.
 */
const printer =
  (pattern: string, locale?: string) =>
  (time: Time, inSeconds = true) =>
    print(toMoment(time, inSeconds), pattern, locale);

/** Times are unix seconds, or milliseconds when the last argument is false. */
export const DateUtils = {
  toMoment,
  toNumber,
  // Whole days from now until `time`, with the fraction dropped: 3 days and 23 hours give 3. A
  // time more than a day past gives a negative number.
  diffDay: (time: Time, inSeconds = true) => toMoment(time, inSeconds).diff(dayjs(), 'day'),
  // Moves the calendar day and keeps the local time of day.
  addDay: (days: number, inSeconds = true) => toNumber(dayjs().add(days, 'day'), inSeconds),
  convertToLimitTime: printer('DD MMM, HH:mm', 'en'),
  convertToMonthAndYear: printer('MMMM YYYY', 'en'),
  convertToMonthAndYear2: printer('MMM YYYY', 'en'),
  convertFullInodesianFormat: printer('D MMMM YYYY, HH:mm'),
};
