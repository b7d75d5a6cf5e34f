/*
 * Puts the scroll view into a frame that turns a downward drag, or the `pull` signal, into a
 * refresh. Both end in `refresh`, and the spinner lies over the content for as long as the caller
 * passes `refreshing`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import type { PullToRefreshProps } from './PullToRefresh';
import { elementOf, isOnTopScreen } from './virtual-device/dom';
import { watchDrags } from './virtual-device/drags';
import { signals } from './virtual-device/signals';

const PULL_DISTANCE = 80;

export function PullToRefresh({
  refreshing,
  onRefresh,
  color,
  progressViewOffset = 0,
  testID,
  style,
  children,
}: PullToRefreshProps) {
  const frame = useRef<View>(null);
  const refresh = useEffectEvent(() => {
    // A pull during a running refresh is dropped, so `onRefresh` is not started twice.
    if (!refreshing) onRefresh?.();
  });

  useEffect(() => {
    const element = elementOf(frame.current);
    if (!element) return;
    const stopDrags = watchDrags(element, {
      // The first child is the scroll view, as the spinner is drawn after it. A drag that starts
      // further down the content is ordinary scrolling, not a pull.
      onStart: () => element.firstElementChild?.scrollTop === 0,
      onEnd({ dx, dy }) {
        // The drag must be long enough and more down than sideways: 100 down and 30 across
        // refreshes, but 100 down and 120 across does not, nor does exactly 80 down.
        if (dy > PULL_DISTANCE && dy > Math.abs(dx)) refresh();
      },
    });
    const stopPulls = signals.pull.subscribe(() => {
      // A list under another screen answers false. One on top answers true, even if a refresh is
      // already running and nothing new starts.
      if (!isOnTopScreen(element)) return false;
      refresh();
      return true;
    });
    return () => {
      stopDrags();
      stopPulls();
    };
  }, []);

  // The scroll view keeps its own copy of the style, so the frame takes only what sizes it.
  const {
    flex,
    flexGrow = 1,
    flexShrink = 1,
    flexBasis,
    width,
    height,
    maxHeight,
  } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      ref={frame}
      testID={testID}
      style={flex ? { flex } : { flexGrow, flexShrink, flexBasis, width, height, maxHeight }}
    >
      {children}
      {refreshing && (
        <ActivityIndicator
          testID="refreshSpinner"
          color={color}
          style={[styles.spinner, { top: progressViewOffset + 16 }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    padding: 8,
    borderRadius: 20,
    backgroundColor: 'white',
    boxShadow: '0 1px 4px #0004',
  },
});
