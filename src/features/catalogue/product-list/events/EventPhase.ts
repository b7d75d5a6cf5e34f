import type { EventDetail } from '@/features/product/lists/ProductListState';

export enum EventPhase {
  started = 1000,
  upcoming = 1001,
  finished = 1002,
}

/** By the server's clock at the time of its answer, never by the device's. */
export function eventPhaseOf(schedule: EventDetail['schedule'] | undefined): EventPhase {
  if (!schedule || !(schedule.start || schedule.now || schedule.end)) return EventPhase.finished;
  if (schedule.now < schedule.start) return EventPhase.upcoming;
  return schedule.now > schedule.end ? EventPhase.finished : EventPhase.started;
}
