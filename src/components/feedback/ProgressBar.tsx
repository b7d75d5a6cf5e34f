import { type DimensionValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/components/media/Gradient';
import { clamp } from '@/components/utils/clamp';
import { Colors } from '@/theme/Colors';

interface Props {
  /** From 0 to 1. */
  progress: number;
  width?: DimensionValue;
  height?: number;
  color?: string;
  /** Fills with a gradient from this colour to `color`. */
  gradientFrom?: string;
  trackColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ProgressBar({
  progress,
  width,
  height = 7,
  color = Colors.blue500,
  gradientFrom,
  trackColor = Colors.black50,
  style,
  testID,
}: Props) {
  const percent = clamp(progress || 0, 0, 1) * 100;
  const fill: ViewStyle = { width: `${percent}%`, height, borderRadius: height / 2, backgroundColor: color };
  return (
    <View
      testID={testID}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(percent)}
      style={[styles.track, { width, borderRadius: height / 2, backgroundColor: trackColor }, style]}
    >
      {gradientFrom ? (
        <Gradient colors={[gradientFrom, color]} angle={90} style={fill} />
      ) : (
        <View style={fill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ track: { overflow: 'hidden' } });
