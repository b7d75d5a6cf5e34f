import { useRef, useState } from 'react';
import { useInterval } from '@/components/hooks/useInterval';
import { useIsInFront } from '@/components/hooks/useIsInFront';

const clock = () => Date.now() / 1000;

/**
 * Reads again, once, what holds for only `secondsLeft` more, such as the price in a promotion. The seconds count from
 * the arrival of the answer that named them, since the phone's clock may be wrong.
 *
 * @returns the time that is left, for `useSplitDate`
 */
export function useExpiry(answer: unknown, secondsLeft: number | null | undefined, readAgain: () => void) {
  const [arrival, setArrival] = useState(() => ({ answer, at: clock() }));
  if (arrival.answer !== answer) setArrival({ answer, at: clock() });
  const end = arrival.at + (secondsLeft ?? 0);
  const lastEnd = useRef(0);

  function check() {
    // The shop counts in whole seconds, and may still be in the last one.
    if (end === lastEnd.current || clock() < end + 1) return;
    lastEnd.current = end;
    readAgain();
  }
  const isInFront = useIsInFront();
  // An answer that names no time at all would only be followed by the same one.
  useInterval(check, isInFront && secondsLeft ? 1000 : null);

  return { startTimeStamp: arrival.at, endTimeStamp: end };
}
