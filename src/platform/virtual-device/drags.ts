import type { Unsubscribe } from '../types';

export interface Drag {
  dx: number;
  dy: number;
}

interface DragListener {
  /** Answers whether to follow this press. */
  onStart?(event: MouseEvent | TouchEvent): boolean;
  onMove?(drag: Drag): void;
  onEnd(drag: Drag): void;
}

// Less than this is a tap.
const SLOP = 6;

function pointOf(event: MouseEvent | TouchEvent) {
  const { clientX = 0, clientY = 0 } = ('changedTouches' in event ? event.changedTouches[0] : event) ?? {};
  return { x: clientX, y: clientY };
}

/** Follows a finger or the mouse. Pointer events would not do: the browser cancels them when it starts to scroll. */
export function watchDrags(element: HTMLElement, listener: DragListener): Unsubscribe {
  const watch = new AbortController();
  const options = { signal: watch.signal, passive: true, capture: true };
  let origin: { x: number; y: number } | null = null;
  let isDragging = false;

  function dragOf(event: MouseEvent | TouchEvent): Drag | null {
    if (!origin) return null;
    const { x, y } = pointOf(event);
    const drag = { dx: x - origin.x, dy: y - origin.y };
    isDragging ||= Math.hypot(drag.dx, drag.dy) > SLOP;
    return isDragging ? drag : null;
  }
  function start(event: MouseEvent | TouchEvent) {
    origin = (listener.onStart?.(event) ?? true) ? pointOf(event) : null;
    isDragging = false;
  }
  function move(event: MouseEvent | TouchEvent) {
    const drag = dragOf(event);
    if (drag) listener.onMove?.(drag);
  }
  function end(event: MouseEvent | TouchEvent) {
    const drag = dragOf(event);
    origin = null;
    if (!drag) return;
    swallowClick();
    listener.onEnd(drag);
  }

  for (const name of ['mousedown', 'touchstart'] as const) element.addEventListener(name, start, options);
  for (const name of ['mousemove', 'touchmove'] as const) window.addEventListener(name, move, options);
  for (const name of ['mouseup', 'touchend'] as const) window.addEventListener(name, end, options);
  return () => watch.abort();
}

/** A mouse drag ends in a click on whatever it began on; a finger's does not. */
function swallowClick() {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, true);
  setTimeout(() => window.removeEventListener('click', swallow, true));
}
