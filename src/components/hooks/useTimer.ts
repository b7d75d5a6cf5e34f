/*
 * Measures elapsed milliseconds from the clock, with the ticks only refreshing the reading, so
 * that a late tick adds no drift.
 */
import { useCallback, useState } from 'react';
import { useInterval } from './useInterval';

const TIMER_TICK_MS = 333;

interface TimerState {
  startedAt: number;
  currentMilliseconds: number;
  isTimerRunning: boolean;
}

const startingNow = (isTimerRunning: boolean): TimerState => ({
  startedAt: Date.now(),
  currentMilliseconds: 0,
  isTimerRunning,
});

export function useTimer(autoStart = false) {
  const [{ currentMilliseconds, isTimerRunning }, setTimer] = useState(() => startingNow(autoStart));

  const read = useCallback((keepRunning: boolean) => {
    const now = Date.now();
    // Once stopped, the timer keeps its last reading, even if another read arrives.
    setTimer((timer) =>
      timer.isTimerRunning
        ? { ...timer, currentMilliseconds: now - timer.startedAt, isTimerRunning: keepRunning }
        : timer,
    );
  }, []);
  const start = useCallback(() => setTimer(startingNow(true)), []);
  // Takes a final reading, since the last tick may be old.
  const stop = useCallback(() => read(false), [read]);

  useInterval(() => read(true), isTimerRunning ? TIMER_TICK_MS : null);
  return [start, stop, { currentMilliseconds, isTimerRunning }] as const;
}
