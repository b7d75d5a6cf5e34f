import { startTransition, useEffect, useState } from 'react';

/**
 * Follows `value`, but only once the frame in which it changed is on the screen. `useDeferredValue` does not wait
 * for that frame, so the work that it puts off can still hold it up.
 */
export function useAfterPaint<T extends string | boolean | undefined>(value: T, initial: T = value): T {
  const [painted, setPainted] = useState(initial);
  useEffect(() => {
    if (value === painted) return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    // A frame's callbacks run before it is painted.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => startTransition(() => setPainted(value)));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [value, painted]);
  return painted;
}
