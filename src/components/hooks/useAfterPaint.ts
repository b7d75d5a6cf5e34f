import { startTransition, useEffect, useState } from 'react';
import { afterPaint } from '@/components/utils/afterPaint';

/**
 * Follows `value`, but only once the frame in which it changed is on the screen. `useDeferredValue` does not wait
 * for that frame, so the work that it puts off can still hold it up.
 */
export function useAfterPaint<T extends string | boolean | undefined>(value: T, initial: T = value): T {
  const [painted, setPainted] = useState(initial);
  useEffect(() => {
    if (value === painted) return;
    return afterPaint(() => startTransition(() => setPainted(value)));
  }, [value, painted]);
  return painted;
}
