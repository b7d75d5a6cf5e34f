/*
 * Draws one cell of a code, with a blinking caret and an optional pulse while it has the focus.
 * One animated value from 0 to 1 drives both: it is the caret's opacity and, turned into a scale,
 * the swell of the cell.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '@/components/text/AppText';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';

interface Props {
  size: number;
  /** A digit, a mask or a placeholder. */
  content: ReactNode;
  isFocused: boolean;
  pulses: boolean;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

export function PinCodeCell({ size, content, isFocused, pulses, style, textStyle }: Props) {
  // Without the pulse the caret stays out for 300 ms before each rise; with it the two run without
  // a pause.
  const beat = useRepeatingRise(isFocused, pulses ? 0 : 300);
  // Ends at the scale it began with, so the repeat shows no jump.
  const scale =
    isFocused && pulses ? beat.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.05, 1] }) : 1;

  return (
    <Animated.View style={[styles.cell, { width: size, height: size, transform: [{ scale }] }, style]}>
      {typeof content === 'string' ? <AppText style={textStyle}>{content}</AppText> : content}
      {isFocused && (
        <View style={[StyleSheet.absoluteFill, styles.cell]}>
          <Animated.View style={[styles.caret, { height: size - 20, opacity: beat }]} />
        </View>
      )}
    </Animated.View>
  );
}

/** Rises from 0 to 1 in half a second, again and again. */
function useRepeatingRise(isRunning: boolean, pause: number) {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isRunning) return;
    const useNativeDriver = device.supportsNativeAnimation;
    // A native loop repeats from wherever the value was left, and waits out a `delay` only once.
    value.setValue(0);
    // The pause is built into the curve. With 300 a round lasts 800 ms: at `time` 0.25 the inner
    // value is (200 - 300) / 500, held at 0, and at 0.6875 it is (550 - 300) / 500 = 0.5.
    const duration = pause + 500;
    const easing = (time: number) => Easing.inOut(Easing.ease)(Math.max(0, time * duration - pause) / 500);
    const loop = Animated.loop(Animated.timing(value, { toValue: 1, duration, easing, useNativeDriver }));
    loop.start();
    return () => loop.stop();
  }, [value, isRunning, pause]);
  return value;
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center' },
  caret: { width: 1, backgroundColor: Colors.blue500 },
});
