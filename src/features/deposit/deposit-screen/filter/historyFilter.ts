import dayjs from 'dayjs';
import type { DepositActivityType } from '@/graphql/generated/schema';
import { toDay } from '@/i18n/dates';

/** Local days as "YYYY-MM-DD", both included. */
export interface DateRange {
  startDate: string;
  endDate: string;
}

/** Without a range it means the last seven days, and without a type all types. */
export interface DepositHistoryFilter {
  range?: DateRange;
  type?: DepositActivityType;
}

const LONGEST_RANGE_DAYS = 7;
const OLDEST_DAYS_AGO = 90;

export const TYPE_NAMES: Record<DepositActivityType, string> = {
  SHOPPING: 'Belanja',
  WITHDRAWAL: 'Tarik Saldo',
};
export const ALL_TYPES = 'Semua Jenis Transaksi';
export const LAST_SEVEN_DAYS = '7 Hari Terakhir';

const untilToday = (daysAgo: number): DateRange => ({
  startDate: toDay(dayjs().subtract(daysAgo, 'day')),
  endDate: toDay(),
});

export const lastSevenDays = () => untilToday(LONGEST_RANGE_DAYS - 1);

export const selectableDays = () => untilToday(OLDEST_DAYS_AGO);

export const isTooLong = ({ startDate, endDate }: DateRange) =>
  endDate >= toDay(dayjs(startDate).add(LONGEST_RANGE_DAYS, 'day'));

/** Undefined when the day would put the start after the end. */
export function withDay(range: DateRange, end: keyof DateRange, day: string): DateRange | undefined {
  const changed = { ...range, [end]: day };
  return changed.startDate <= changed.endDate ? changed : undefined;
}

export const historyQuery = (branchId: string, { range, type }: DepositHistoryFilter) => ({
  branchId,
  type,
  ...(range ?? lastSevenDays()),
});
