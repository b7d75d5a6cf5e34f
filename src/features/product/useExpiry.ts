import { useRef, useState } from 'react';
import { useInterval } from '@/components/hooks/useInterval';
import { useIsInFront } from '@/components/hooks/useIsInFront';

/** All times are in seconds. */
const PAUSE_BETWEEN_READS = 30;

const clock = () => Date.now() / 1000;

/**
 * Reads again what holds for only `secondsLeft` more, such as the price in a promotion, and goes on doing so now and
 * then for as long as the shop gives no newer answer. The seconds count from the arrival of the answer that named them,
 * since the phone's clock may be wrong.
 *
 * @returns the time that is left, for `useSplitDate`
 */
export function useExpiry(answer: unknown, secondsLeft: number | null | undefined, readAgain: () => void) {
  const [arrival, setArrival] = useState(() => ({ answer, at: clock() }));
  if (arrival.answer !== answer) setArrival({ answer, at: clock() });
  const end = arrival.at + (secondsLeft ?? 0);
  const lastRead = useRef(0);

  function check() {
    const now = clock();
    // The shop counts in whole seconds, and may still be in the last one.
    if (now < end + 1 || now < lastRead.current + PAUSE_BETWEEN_READS) return;
    // What had run out before the customer came stays as it is.
    if (end <= arrival.at && !lastRead.current) return;
    lastRead.current = now;
    readAgain();
  }
  const isInFront = useIsInFront();
  useInterval(check, isInFront && typeof secondsLeft === 'number' ? 1000 : null);

  return { startTimeStamp: arrival.at, endTimeStamp: end };
}
