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
import { Gradient, type GradientProps } from '@/components/media/Gradient';
import { device } from '@/platform/device';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

/** Runs from -1 to 1, over and over, for all the bars of one placeholder. */
const SweepContext = createContext<Animated.Value | null>(null);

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

  useEffect(() => {
    if (!isInFront) return;
    const loop = Animated.loop(
      Animated.timing(sweep, { ...timing, toValue: 1, useNativeDriver: device.supportsNativeAnimation }),
    );
    loop.start();
    return () => loop.stop();
  }, [sweep, timing, isInFront]);

  return (
    <SweepContext value={sweep}>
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
  const [barWidth, setBarWidth] = useState(0);
  const band = barWidth * shimmerWidthPercent;
  const translateX = sweep && !stopAutoRun ? Animated.multiply(sweep, band) : 0;

  return (
    <View
      testID={testID}
      aria-busy
      onLayout={({ nativeEvent }) => setBarWidth(nativeEvent.layout.width)}
      style={[styles.bar, { width, height, borderRadius: radius, backgroundColor: shimmerColors[0] }, style]}
    >
      {band > 0 && (
        <Animated.View style={[styles.band, { width: band, transform: [{ translateX }] }]}>
          <Gradient
            colors={shimmerColors}
            locations={location}
            angle={angle}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { overflow: 'hidden' },
  band: { position: 'absolute', top: 0, bottom: 0, left: 0 },
});
