/*
 * Turns mouse drags into scrolling. A press is followed only if something around it can scroll.
 * The first move that counts as a drag picks the axis and the scroller, and later moves set the
 * offset from where it stood at that grab. On release the view glides on if the mouse was still
 * moving, and an owner registered for the scroller hears of both the begin and the end.
 */
import { type Drag, watchDrags } from './drags';

export const AXES = {
  x: { offset: 'scrollLeft', edge: 'left', delta: 'dx', overflow: 'overflowX', size: 'Width' },
  y: { offset: 'scrollTop', edge: 'top', delta: 'dy', overflow: 'overflowY', size: 'Height' },
} as const;

type Axis = (typeof AXES)[keyof typeof AXES];

interface ScrollOwner {
  begin(scroller: HTMLElement): void;
  end(scroller: HTMLElement): void;
}

/** Views that want to hear when the mouse drags them. */
export const scrollOwners = new WeakMap<Element, ScrollOwner>();

const TAKES_ITS_OWN_DRAGS = 'input, textarea, [role="slider"], [role="application"]';
/** A released view glides as far as it would go in this time, unless the mouse had rested. */
const GLIDE_MS = 200;
const REST_MS = 80;

/**
 * Climbs from the element itself to the nearest one whose style allows scrolling on this axis and
 * whose content overflows it.
 */
function scrollerAround(element: HTMLElement | null, axis: Axis): HTMLElement | null {
  if (!element) return null;
  const scrolls =
    /auto|scroll/.test(getComputedStyle(element)[axis.overflow]) &&
    element[`scroll${axis.size}`] > element[`client${axis.size}`];
  return scrolls ? element : scrollerAround(element.parentElement, axis);
}

function grab(target: HTMLElement | null, { dx, dy }: Drag) {
  const axis = Math.abs(dx) > Math.abs(dy) ? AXES.x : AXES.y;
  const scroller = scrollerAround(target, axis);
  if (!scroller) return null;
  const start = scroller[axis.offset];
  let last = { distance: 0, time: performance.now(), speed: 0 };
  // The browser's own snapping would undo every step of the drag.
  scroller.style.scrollSnapType = 'none';
  scrollOwners.get(scroller)?.begin(scroller);

  return {
    move(drag: Drag) {
      const distance = drag[axis.delta];
      const time = performance.now();
      // The floor of 16 ms keeps two events in quick succession from giving a huge or infinite
      // speed.
      last = { distance, time, speed: (distance - last.distance) / Math.max(16, time - last.time) };
      scroller[axis.offset] = start - distance;
      getSelection()?.removeAllRanges();
    },
    release() {
      if (performance.now() - last.time < REST_MS) {
        // Content moves against the offset: an upward drag at -0.5 px per ms scrolls 100 px
        // further down.
        scroller.scrollBy({ [axis.edge]: -last.speed * GLIDE_MS, behavior: 'smooth' });
      }
      scrollOwners.get(scroller)?.end(scroller);
    },
  };
}

/** Lets the mouse drag every scroll view, as a finger does. */
export function scrollByMouse(): void {
  let target: HTMLElement | null = null;
  let grip: ReturnType<typeof grab> = null;

  window.addEventListener('dragstart', (event) => event.preventDefault());
  watchDrags(document.documentElement, {
    onStart(event) {
      if (!(event instanceof MouseEvent && event.button === 0 && event.target instanceof Element))
        return false;
      grip = null;
      target = event.target.closest('div');
      return (
        !event.target.closest(TAKES_ITS_OWN_DRAGS) &&
        Object.values(AXES).some((axis) => scrollerAround(target, axis))
      );
    },
    onMove(drag) {
      // Once grabbed, the axis stays fixed for the press; while no scroller is found, the next
      // move tries again.
      grip ??= grab(target, drag);
      grip?.move(drag);
    },
    onEnd: () => grip?.release(),
  });
}
