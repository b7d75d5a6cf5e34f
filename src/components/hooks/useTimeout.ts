import { useEffect } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** Runs once, `delay` ms after mount or after `delay` changed; `null` holds it back. */
export function useTimeout(callback: () => void, delay: number | null): void {
  const run = useLatestCallback(callback);
  useEffect(() => {
    if (delay === null) return;
    const timer = setTimeout(run, delay);
    return () => clearTimeout(timer);
  }, [run, delay]);
}
