import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import {
  Animated,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useIsInFront } from '@/components/hooks/useIsInFront';
import { useTimeout } from '@/components/hooks/useTimeout';
import { Gradient, type GradientProps } from '@/components/media/Gradient';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/** Runs from -1 to 1, over and over, for all the bars of one placeholder. */
const SweepContext = createContext<Animated.Value | 'waiting' | null>(null);

/** Most placeholders are gone by then, and a band for each of their bars would only hold up the content. */
const STILL_MS = 400;

interface ShimmerPlaceholderProps {
  delay?: number;
  duration?: number;
  isInteraction?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Any layout with `ShimmerView` bars in it. Without children the placeholder is one bar. */
  children?: ReactNode;
}

export function ShimmerPlaceholder({
  delay = 0,
  duration = 1500,
  isInteraction = true,
  children,
  ...viewProps
}: ShimmerPlaceholderProps) {
  const [sweep] = useState(() => new Animated.Value(-1));
  const [timing] = useState({ delay, duration, isInteraction });
  const isInFront = useIsInFront();
  const [isWaiting, setIsWaiting] = useState(true);
  useTimeout(() => setIsWaiting(false), STILL_MS);

  useEffect(() => {
    if (isWaiting || !isInFront) return;
    // A native loop repeats from wherever the value was left.
    sweep.setValue(-1);
    const loop = Animated.loop(
      Animated.timing(sweep, { ...timing, toValue: 1, useNativeDriver: device.supportsNativeAnimation }),
    );
    loop.start();
    return () => loop.stop();
  }, [sweep, timing, isWaiting, isInFront]);

  return (
    <SweepContext value={isWaiting ? 'waiting' : sweep}>
      {children ? <View {...viewProps}>{children}</View> : <ShimmerView {...viewProps} />}
    </SweepContext>
  );
}

interface ShimmerViewProps {
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  shimmerColors?: GradientProps['colors'];
  location?: GradientProps['locations'];
  angle?: number;
  /** The width of the band, in widths of the bar. */
  shimmerWidthPercent?: number;
  stopAutoRun?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ShimmerView({
  width,
  height = 18,
  radius = theme.radius.medium,
  shimmerColors = [Colors.black50, Colors.black100, Colors.black50],
  location = [0.2, 0.5, 0.8],
  angle = 45,
  shimmerWidthPercent = 2,
  stopAutoRun,
  style,
  testID,
}: ShimmerViewProps) {
  const sweep = useContext(SweepContext);

  return (
    <View
      testID={testID}
      aria-busy
      style={[styles.bar, { width, height, borderRadius: radius, backgroundColor: shimmerColors[0] }, style]}
    >
      {sweep !== 'waiting' && (
        <Band
          sweep={stopAutoRun ? null : sweep}
          widthInBars={shimmerWidthPercent}
          colors={shimmerColors}
          locations={location}
          angle={angle}
        />
      )}
    </View>
  );
}

interface BandProps extends Pick<GradientProps, 'colors' | 'locations' | 'angle'> {
  sweep: Animated.Value | null;
  widthInBars: number;
}

function Band({ sweep, widthInBars, ...gradient }: BandProps) {
  const [barWidth, setBarWidth] = useState(0);
  const width = barWidth * widthInBars;
  const translateX = sweep ? Animated.multiply(sweep, width) : 0;

  return (
    <View
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      style={StyleSheet.absoluteFill}
    >
      {width > 0 && (
        <Animated.View style={[styles.band, { width, transform: [{ translateX }] }]}>
          <Gradient {...gradient} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
