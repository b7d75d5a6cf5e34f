import { useEffect } from 'react';
import { useAlwaysUpdateRef } from './useAlwaysUpdate';

const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * Asks again for as long as that is needed: after five seconds, and then ever more rarely. All phones wait for the shop
 * at the same time, and would keep it down.
 */
export function useRetry(ask: () => void, isNeeded: boolean): void {
  const latest = useAlwaysUpdateRef(ask);
  useEffect(() => {
    if (!isNeeded) return undefined;
    let pause = FIRST_PAUSE_MS;
    let timer = setTimeout(function askAgain() {
      latest.current();
      pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
      timer = setTimeout(askAgain, pause);
    }, pause);
    return () => clearTimeout(timer);
  }, [isNeeded, latest]);
}
