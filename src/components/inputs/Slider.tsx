/*
 * Turns a drag, a tap or an accessibility action into a value between 0 and the maximum. While a
 * finger is down, the position is kept in local state and drawn in place of `value`, so the thumb
 * follows even if the caller does not update. A gesture calls `onSlidingStart` first and ends with
 * `onSlidingComplete`, after which the caller's `value` is drawn again.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProgressBar } from '@/components/feedback/ProgressBar';
import { Picture, type PictureSource } from '@/components/media/Picture';
import { clamp } from '@/components/utils/clamp';
import { Colors } from '@/theme/Colors';

interface Props {
  /** From 0 to `maximumValue`. */
  value: number;
  maximumValue: number;
  step?: number;
  disabled?: boolean;
  onSlidingStart?: () => void;
  onValueChange?: (value: number) => void;
  onSlidingComplete?: (value: number) => void;
  color?: string;
  trackColor?: string;
  trackHeight?: number;
  thumbImage?: PictureSource;
  thumbSize?: number;
  accessibilityLabel: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Slider({
  value,
  maximumValue,
  step,
  disabled = false,
  onSlidingStart,
  onValueChange,
  onSlidingComplete,
  color = Colors.blue500,
  trackColor,
  trackHeight = 3,
  thumbImage,
  thumbSize = 12,
  style,
  ...viewProps
}: Props) {
  // A ref, since measuring need not redraw. The width of 1 avoids a division by zero before
  // layout.
  const track = useRef({ pageX: 0, width: 1 });
  const [dragged, setDragged] = useState<number>();
  const shown = dragged ?? value;
  const progress = maximumValue > 0 ? clamp(shown / maximumValue, 0, 1) : 0;

  function valueAt({ nativeEvent }: GestureResponderEvent) {
    // With the track at 40, 200 wide, and a maximum of 100, a touch at 90 gives 25.
    const exact = ((nativeEvent.pageX - track.current.pageX) / track.current.width) * maximumValue;
    // Clamped after rounding, because a step can pass the end: 25 with steps of 10 rounds to 30
    // and comes back to a maximum of 25.
    return clamp(step ? Math.round(exact / step) * step : exact, 0, maximumValue);
  }
  function move(event: GestureResponderEvent) {
    setDragged(valueAt(event));
    onValueChange?.(valueAt(event));
  }
  function begin(event: GestureResponderEvent) {
    // The drawing takes no touches, so `locationX` counts from the slider's own left edge and the
    // difference is where that edge lies on the page.
    track.current.pageX = event.nativeEvent.pageX - event.nativeEvent.locationX;
    onSlidingStart?.();
    move(event);
    // Keeps a native scroll view from taking the drag over.
    return true;
  }
  function end(finalValue: number) {
    setDragged(undefined);
    onSlidingComplete?.(finalValue);
  }
  // An accessibility action moves by a tenth of the maximum and counts as a whole gesture, without
  // `onValueChange`: 48 of 50 goes to 53 and is held at 50.
  function nudge(direction: number) {
    onSlidingStart?.();
    end(clamp(value + (direction * maximumValue) / 10, 0, maximumValue));
  }

  // The negative margin puts the thumb's middle, not its left edge, on the progress point.
  const thumb = {
    left: `${progress * 100}%`,
    marginLeft: -thumbSize / 2,
    width: thumbSize,
    height: thumbSize,
  } as const;
  return (
    <View
      {...viewProps}
      accessible
      role="slider"
      aria-disabled={disabled}
      aria-valuemin={0}
      aria-valuemax={Math.round(maximumValue)}
      aria-valuenow={Math.round(shown)}
      accessibilityActions={disabled ? [] : [{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => nudge(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onLayout={({ nativeEvent }) => {
        track.current.width = nativeEvent.layout.width;
      }}
      onStartShouldSetResponder={() => !disabled}
      onResponderTerminationRequest={() => false}
      onResponderGrant={begin}
      onResponderMove={move}
      onResponderRelease={(event) => end(valueAt(event))}
      onResponderTerminate={() => end(shown)}
      style={[styles.touchArea, style]}
    >
      <View aria-hidden style={styles.drawing}>
        <ProgressBar progress={progress} height={trackHeight} color={color} trackColor={trackColor} />
        {thumbImage ? (
          <Picture source={thumbImage} style={[styles.thumb, thumb]} />
        ) : (
          <View style={[styles.thumb, thumb, { borderRadius: thumbSize / 2, backgroundColor: color }]} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  touchArea: { height: 32 },
  drawing: { flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  thumb: { position: 'absolute' },
});
