import { useReducer } from 'react';
import { useInterval } from './useInterval';
import { useIsInFront } from './useIsInFront';

export enum EventDateType {
  UPCOMING = 0,
  STARTED = 1,
  FINISHED = 2,
}

type DateValue = Date | string | null;

interface EventPeriod {
  /** Unix seconds. */
  startTimeStamp?: number | null;
  endTimeStamp?: number | null;
  startDate?: DateValue;
  endDate?: DateValue;
  /** Splits whole days off the hours. */
  showDate?: boolean;
}

const HOUR = 3600;
const DAY = 24 * HOUR;

/** NaN, which loses every comparison, when the moment is missing or unreadable. */
function toSeconds(timeStamp?: number | null, date?: DateValue): number {
  return Math.floor(timeStamp || (date ? new Date(date).getTime() / 1000 : Number.NaN));
}

function phaseAt(now: number, period: EventPeriod): [EventDateType, remainingSeconds: number] {
  const { startTimeStamp, endTimeStamp, startDate, endDate } = period;
  const start = toSeconds(startTimeStamp, startDate);
  const end = toSeconds(endTimeStamp, endDate);
  const hasDates = Boolean(startTimeStamp || endTimeStamp || startDate || endDate);

  if (!hasDates || now >= end) return [EventDateType.FINISHED, 0];
  if (start <= now && now < end) return [EventDateType.STARTED, end - now];
  return [EventDateType.UPCOMING, now < start ? start - now : 0];
}

/** The time to an event's start or, once it runs, to its end. */
export function useSplitDate(period: EventPeriod) {
  // The ticks rest while nobody can see them, so they only redraw and the clock gives the time.
  const [, redraw] = useReducer((ticks: number) => ticks + 1, 0);
  const [eventDateType, remaining] = phaseAt(Math.floor(Date.now() / 1000), period);
  const isDone = eventDateType === EventDateType.FINISHED;
  const isInFront = useIsInFront();
  useInterval(redraw, isInFront && !isDone ? 1000 : null);

  const days = period.showDate ? Math.floor(remaining / DAY) : 0;
  return {
    eventDateType,
    days,
    hours: Math.floor((remaining - days * DAY) / HOUR),
    minutes: Math.floor((remaining % HOUR) / 60),
    seconds: remaining % 60,
    isDone,
  };
}
