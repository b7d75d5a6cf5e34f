import { useEffect, useRef } from 'react';
import type { ScrollDragListener, ScrollDragProps } from './scrollDrag';
import { elementOf } from './virtual-device/dom';
import { AXES, scrollOwners } from './virtual-device/mouseScrolling';

// A wheel has no release; it counts as one when it has rested this long.
const WHEEL_REST_MS = 200;
// A shorter drag falls back to the page that it began on.
const TURN_DISTANCE = 30;

type Handler = (event: { currentTarget: unknown }) => void;

/** Stands in for the phones' `snapToInterval`, by which a short swipe turns the page. */
function turnPage(
  scroller: HTMLElement,
  from: number,
  { axis, size, turnTo }: NonNullable<ScrollDragListener['pages']>,
) {
  const page = Math.round(from / size);
  const travelled = scroller[AXES[axis].offset] - page * size;
  const distance = Math.abs(travelled);
  const turns =
    distance < TURN_DISTANCE ? 0 : Math.sign(travelled) * Math.max(1, Math.round(distance / size));
  turnTo(page + turns);
}

export function useScrollDrag({
  onBegin,
  onEnd,
  pages,
}: ScrollDragListener): ScrollDragProps & { onWheel: Handler; onMouseDown: Handler } {
  const drag = useRef<{ from: number }>(undefined);
  const wheelTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(wheelTimer.current), []);

  function begin(scroller: HTMLElement) {
    if (drag.current) return;
    drag.current = { from: pages ? scroller[AXES[pages.axis].offset] : 0 };
    onBegin?.();
  }
  function end(scroller: HTMLElement) {
    if (!drag.current) return;
    if (pages) turnPage(scroller, drag.current.from, pages);
    drag.current = undefined;
    onEnd?.();
  }
  const withScroller =
    (handle: (scroller: HTMLElement) => void): Handler =>
    ({ currentTarget }) => {
      const scroller = elementOf(currentTarget);
      if (scroller) handle(scroller);
    };

  return {
    onTouchMove: withScroller(begin),
    onTouchEnd: withScroller(end),
    onMouseDown: withScroller((scroller) => scrollOwners.set(scroller, { begin, end })),
    onWheel: withScroller((scroller) => {
      begin(scroller);
      clearTimeout(wheelTimer.current);
      wheelTimer.current = setTimeout(() => end(scroller), WHEEL_REST_MS);
    }),
  };
}
