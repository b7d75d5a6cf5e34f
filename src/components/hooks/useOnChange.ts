import { useEffect, useRef } from 'react';
import { useLatestCallback } from './useLatestCallback';

/** Runs after `value` has changed, never for the first value. */
export function useOnChange<T>(value: T, onChange: (value: T, previous: T) => void): void {
  const run = useLatestCallback(onChange);
  const seen = useRef(value);
  useEffect(() => {
    const previous = seen.current;
    seen.current = value;
    if (!Object.is(previous, value)) run(value, previous);
  }, [run, value]);
}
