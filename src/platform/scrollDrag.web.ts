import { useEffect, useRef } from 'react';
import type { ScrollDragListener, ScrollDragProps } from './scrollDrag';

// A wheel has no release; it counts as one when it has rested this long.
const WHEEL_REST_MS = 200;

export function useScrollDrag({ onBegin, onEnd }: ScrollDragListener): ScrollDragProps & { onWheel(): void } {
  const isDragging = useRef(false);
  const wheelTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(wheelTimer.current), []);

  function begin() {
    if (!isDragging.current) onBegin?.();
    isDragging.current = true;
  }
  function end() {
    if (isDragging.current) onEnd?.();
    isDragging.current = false;
  }

  return {
    onTouchMove: begin,
    onTouchEnd: end,
    onWheel() {
      begin();
      clearTimeout(wheelTimer.current);
      wheelTimer.current = setTimeout(end, WHEEL_REST_MS);
    },
  };
}
