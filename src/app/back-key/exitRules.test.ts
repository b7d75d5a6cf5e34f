/*
 * Drives the exit guard under fake timers, where the clock read by Date.now and the timer that
 * clears a pending exit move together.
 */
import { createExitGuard } from './exitRules';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function startGuard() {
  const outcomes: string[] = [];
  const guard = createExitGuard({ warn: () => outcomes.push('warn'), exit: () => outcomes.push('exit') });
  const pressAfter = (ms: number) => {
    jest.advanceTimersByTime(ms);
    guard.recordPress();
    guard.judge();
  };
  return { outcomes, guard, pressAfter };
}

// At 1999 ms the first press is still pending; at 2000 ms its timer has just fired, so the second
// press only warns again.
test.each([
  [1, ['warn', 'exit']],
  [1999, ['warn', 'exit']],
  [2000, ['warn', 'warn']],
])('a second press after %i ms gives %j', (pause, expected) => {
  const { outcomes, pressAfter } = startGuard();
  pressAfter(0);
  pressAfter(pause);
  expect(outcomes).toEqual(expected);
});

test('reaching an exit screen says nothing before the first press, twice for one press, or after leaving', () => {
  const { outcomes, guard, pressAfter } = startGuard();
  guard.judge();
  pressAfter(0);
  guard.judge();
  // This exit forgets the last press, so the judgement 3000 ms later adds nothing.
  pressAfter(500);
  jest.advanceTimersByTime(3000);
  guard.judge();
  expect(outcomes).toEqual(['warn', 'exit']);
});
