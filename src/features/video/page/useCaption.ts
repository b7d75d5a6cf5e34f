/*
 * Lets a caption box grow from its collapsed height to a cap and scroll inside once the cap is
 * reached. Layout reports supply the heights, which set the animation's range and decide whether
 * the box scrolls; scroll reports decide which edges fade. The results are grouped as props for
 * the box, the mask and the scroller.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useScrollDrag } from '@/platform/scrollDrag';
import { useAnimation } from './useAnimation';

/** A box this close to its cap holds more than it can show. */
const CAP_TOLERANCE = 10;

export function useCaption(isFocus: boolean, maxHeight: number, onDragEnd: () => void) {
  const scroller = useRef<ScrollView>(null);
  const [isCollapsed, setIsCollapsed] = useState(true);
  const [collapsedHeight, setCollapsedHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const [hasMoreAbove, setHasMoreAbove] = useState(false);
  const [hasMoreBelow, setHasMoreBelow] = useState(false);
  const { progress, play } = useAnimation({
    outputRange: { height: [collapsedHeight, maxHeight], backdrop: [0, 1] },
  });

  // With a cap of 400, a box of 392 leaves 8 and scrolls, while one of 300 leaves 100, shows its
  // whole text and does not.
  const isScrollable = !isCollapsed && maxHeight - height <= CAP_TOLERANCE;
  const dragProps = useScrollDrag({ onEnd: () => isScrollable && onDragEnd() });

  // The box takes its animated maxHeight only when not collapsed, so the flag changes at the
  // start. More text below is assumed until the first scroll event measures it.
  function expand() {
    play({
      onStart() {
        setIsCollapsed(false);
        setHasMoreAbove(false);
        setHasMoreBelow(true);
      },
    });
  }
  // The flag changes only at the end, because the box would otherwise lose its animated height
  // midway. An interrupted run leaves the caption expanded.
  function collapse() {
    play({
      isReverse: true,
      onStart: () => scroller.current?.scrollTo({ y: 0, animated: true }),
      onFinish: () => setIsCollapsed(true),
    });
  }
  useOnChange(isFocus, () => {
    if (!isFocus && !isCollapsed) collapse();
  });

  return {
    isCollapsed,
    toggle: isCollapsed ? expand : collapse,
    backdropOpacity: !isCollapsed && height > collapsedHeight ? progress('backdrop') : undefined,
    boxProps: {
      style: isCollapsed ? undefined : { maxHeight: progress('height') },
      onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
        setHeight(layout.height);
        // Measured only while collapsed; the growing heights of an expansion would otherwise move
        // the start of the animation's own range.
        if (isCollapsed) setCollapsedHeight(layout.height);
      },
    },
    maskProps: { fadeTop: isScrollable && hasMoreAbove, fadeBottom: isScrollable && hasMoreBelow },
    scrollProps: {
      ...dragProps,
      ref: scroller,
      scrollEnabled: isScrollable,
      nestedScrollEnabled: isScrollable,
      scrollEventThrottle: 1000 / 24,
      onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
        // One hundredth of the cap, so with 400 an offset of up to 4 still counts as resting at
        // the edge.
        const slack = maxHeight / 100;
        setHasMoreAbove(contentOffset.y > slack);
        setHasMoreBelow(contentSize.height - layoutMeasurement.height - contentOffset.y > slack);
      },
    },
  };
}
