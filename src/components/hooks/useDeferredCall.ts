import { useEffect, useMemo } from 'react';
import { useLatestCallback } from './useLatestCallback';

type DeferredCall<Args extends unknown[]> = ((...args: Args) => void) & { cancel: () => void };

/** Runs the callback `wait` ms after the first or the last call of a burst, with the last arguments. */
export function useDeferredCall<Args extends unknown[]>(
  callback: (...args: Args) => void,
  wait: number,
  countFrom: 'firstCall' | 'lastCall',
): DeferredCall<Args> {
  const run = useLatestCallback(callback);

  const deferred = useMemo(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    let lastArgs: Args;
    const cancel = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const call = (...args: Args) => {
      lastArgs = args;
      if (countFrom === 'lastCall') cancel();
      timer ??= setTimeout(() => {
        timer = undefined;
        run(...lastArgs);
      }, wait);
    };
    return Object.assign(call, { cancel });
  }, [run, wait, countFrom]);

  useEffect(() => deferred.cancel, [deferred]);
  return deferred;
}
