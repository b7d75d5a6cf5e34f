import { useCallback, useInsertionEffect, useRef } from 'react';

/** A function that never changes and always runs the callback of the latest render. */
export function useLatestCallback<Args extends unknown[], Result>(
  callback: (...args: Args) => Result,
): (...args: Args) => Result {
  const latest = useRef(callback);
  // Runs before any layout effect, so a child's effect already sees the new callback.
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args) => latest.current(...args), []);
}
