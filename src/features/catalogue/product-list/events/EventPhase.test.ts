import { EventPhase, eventPhaseOf } from './EventPhase';

test.each([
  [null, EventPhase.finished],
  [{ start: 0, now: 0, end: 0 }, EventPhase.finished],
  [{ start: 100, now: 99, end: 200 }, EventPhase.upcoming],
  [{ start: 100, now: 100, end: 200 }, EventPhase.started],
  [{ start: 100, now: 200, end: 200 }, EventPhase.started],
  [{ start: 100, now: 201, end: 200 }, EventPhase.finished],
])('the phase of %j', (schedule, phase) => expect(eventPhaseOf(schedule)).toBe(phase));
