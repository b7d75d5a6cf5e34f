import { useRef, useState } from 'react';
import type { GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDebounce } from '@/components/hooks/useDebounce';
import { clamp } from '@/components/utils/clamp';
import { useScrollDrag } from '@/platform/scrollDrag';

export interface SnapHandle {
  /** Moves to a slide and reports it through `onSnapToItem`, like a swipe. */
  snapToItem(index: number, animated?: boolean): void;
}

interface Options {
  axis: 'x' | 'y';
  count: number;
  itemSize: number;
  firstItem: number;
  /** A copy of the last slide lies before the first, and a copy of the first after the last. */
  wraps?: boolean;
  scrollTo(offset: number, animated: boolean): void;
  onSnapToItem?: (index: number) => void;
}

/** Scrolling has ended when it has been quiet this long. Momentum events do not reach every platform. */
const QUIET_MS = 120;

/** Brings a scroll view to rest on whole slides, and knows which slide that is. */
export function useSnapping({ axis, count, itemSize, firstItem, wraps, scrollTo, onSnapToItem }: Options) {
  const [restingIndex, setRestingIndex] = useState(firstItem);
  const [isTouched, setIsTouched] = useState(false);
  // A phone cancels the touch when the drag begins.
  const [isDragged, setIsDragged] = useState(false);
  const isHeld = isTouched || isDragged;
  const reported = useRef(firstItem);
  const offset = useRef(0);
  const destination = useRef<number>(undefined);

  const copies = wraps ? 1 : 0;
  const inRange = (position: number) => clamp(position, -copies, count - 1 + copies);
  const offsetOf = (position: number) => (position + copies) * itemSize;
  const isAt = (target: number) => Math.abs(offset.current - target) < 1;

  /** Positions -1 and `count` are the copies. */
  function select(position: number) {
    const index = (position + count) % count;
    setRestingIndex(index);
    if (index !== reported.current) {
      reported.current = index;
      onSnapToItem?.(index);
    }
    return index;
  }

  function moveTo(target: number, animated: boolean) {
    destination.current = isAt(target) ? undefined : target;
    scrollTo(target, animated);
  }

  function snapToItem(position: number, animated = true) {
    if (count === 0) return;
    select(inRange(position));
    moveTo(offsetOf(inRange(position)), animated);
  }

  const settleSoon = useDebounce(() => {
    if (isHeld || count === 0) return;
    // A busy device may pause in the middle of a move that was asked for; that is no swipe.
    const resting = destination.current ?? offset.current;
    const position = inRange(Math.round(resting / itemSize) - copies);
    const index = select(position);
    const glides = index === position && destination.current === undefined;
    if (!isAt(offsetOf(index))) moveTo(offsetOf(index), glides);
  }, QUIET_MS);

  const endTouch = () => {
    setIsTouched(false);
    settleSoon();
  };
  const dragProps = useScrollDrag({
    pages: { axis, size: itemSize, turnTo: (page) => snapToItem(page - copies) },
    onBegin() {
      destination.current = undefined;
      setIsDragged(true);
    },
    onEnd() {
      setIsDragged(false);
      endTouch();
    },
  });
  const liftFinger = (event: GestureResponderEvent) => {
    dragProps.onTouchEnd?.(event);
    endTouch();
  };
  const index = clamp(restingIndex, 0, count - 1);

  const scrollProps = {
    ...dragProps,
    scrollEventThrottle: 16,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset[axis];
      if (destination.current !== undefined && isAt(destination.current)) destination.current = undefined;
      settleSoon();
    },
    onTouchStart: () => setIsTouched(true),
    onTouchEnd: liftFinger,
    onTouchCancel: liftFinger,
  };

  return { index, isHeld, snapToItem, scrollProps, realign: () => moveTo(offsetOf(index), false) };
}
