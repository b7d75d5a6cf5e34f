import { useEffect } from 'react';
import { useTimer } from './useTimer';

/** `countDown` is the milliseconds left, and 0 while the count-down is not running. */
export function useCountDown(duration: number, autoStart = false) {
  const [start, stop, { currentMilliseconds, isTimerRunning }] = useTimer(autoStart);
  const countDown = isTimerRunning ? Math.max(0, duration - currentMilliseconds) : 0;
  const hasRunOut = isTimerRunning && countDown === 0;

  useEffect(() => {
    if (hasRunOut) stop();
  }, [hasRunOut, stop]);

  return [start, stop, { countDown }] as const;
}
