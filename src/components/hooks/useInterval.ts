/*
 * Keeps one repeating timer per period, so a new callback on each render takes effect without
 * restarting the count.
 */
import { useEffect } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** Runs every `period` ms; `null` pauses it. */
export function useInterval(callback: () => void, period: number | null): void {
  const run = useLatestCallback(callback);
  useEffect(() => {
    if (period === null) return;
    const timer = setInterval(run, period);
    return () => clearInterval(timer);
  }, [run, period]);
}
