import type { EventDetail } from '@/features/product/lists/ProductListState';

export enum EventPhase {
  started = 1000,
  upcoming = 1001,
  finished = 1002,
}

export const timesOf = (schedule: EventDetail['schedule'] | undefined) => ({
  start: schedule?.start ?? 0,
  now: schedule?.now ?? 0,
  end: schedule?.end ?? 0,
});

/** By the server's clock at the time of its answer, never by the device's. */
export function eventPhaseOf(schedule: EventDetail['schedule'] | undefined): EventPhase {
  const { start, now, end } = timesOf(schedule);
  if (!(start || now || end)) return EventPhase.finished;
  if (now < start) return EventPhase.upcoming;
  return now > end ? EventPhase.finished : EventPhase.started;
}
