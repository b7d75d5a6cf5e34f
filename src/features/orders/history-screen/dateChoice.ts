import dayjs from 'dayjs';
import { toDay } from '@/i18n/dates';
import { device } from '@/platform/device';

interface DateFilterOption {
  id: number;
  name: string;
  /** How far back a range that ends today reaches. */
  days?: number;
}

const ALL_DATES: DateFilterOption = { id: 0, name: 'Semua Tanggal' };
export const BY_HAND: DateFilterOption = { id: 4, name: 'Pilih Tanggal' };

export const DATE_OPTIONS: readonly DateFilterOption[] = [
  ALL_DATES,
  { id: 1, name: '7 Hari Terakhir', days: 7 },
  { id: 2, name: '30 Hari Terakhir', days: 30 },
  { id: 3, name: '90 Hari Terakhir', days: 90 },
  BY_HAND,
];

export type DateBox = 'firstDate' | 'endDate';

/** Days are YYYY-MM-DD in the phone's calendar, or empty. */
type DateChoice = { option: DateFilterOption } & Record<DateBox, string>;

export const NO_DATES: DateChoice = { option: ALL_DATES, firstDate: '', endDate: '' };

export const fromDay = (day: string) => dayjs(day).toDate();

export function chooseOption(option: DateFilterOption, today = new Date()): DateChoice {
  // The selectors of iOS cannot be empty, so they start on yesterday and today.
  const days = option === BY_HAND && device.os === 'ios' ? 1 : option.days;
  if (!days) return { ...NO_DATES, option };
  return { option, firstDate: toDay(dayjs(today).subtract(days, 'day').toDate()), endDate: toDay(today) };
}

export const canApply = ({ option, firstDate, endDate }: DateChoice) =>
  option !== BY_HAND || (firstDate !== '' && firstDate <= endDate);

/** Empty when the choice filters nothing. */
export function labelOfDateChoice({ option, firstDate, endDate }: DateChoice): string {
  if (option === ALL_DATES) return '';
  return option === BY_HAND && device.os === 'ios' ? `${firstDate} - ${endDate}` : option.name;
}
