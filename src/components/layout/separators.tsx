import { type DimensionValue, StyleSheet, View } from 'react-native';
import Svg, { Line as SvgLine } from 'react-native-svg';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface RuleProps {
  orientation?: 'horizontal' | 'vertical';
  /** The margin at both ends. */
  padding?: number;
}

interface LineProps extends RuleProps {
  /** The thickness. */
  width?: number;
  paddingStart?: number;
  paddingEnd?: number;
  colors?: string;
}

export function Line({
  orientation,
  width = 1,
  padding,
  paddingStart = padding,
  paddingEnd = padding,
  colors = Colors.black50,
}: LineProps) {
  const shape =
    orientation === 'vertical'
      ? { width, marginTop: paddingStart, marginBottom: paddingEnd }
      : { height: width, marginLeft: paddingStart, marginRight: paddingEnd };
  return <View style={[styles.rule, shape, { backgroundColor: colors }]} />;
}

export function Dash({ orientation, padding, dashWidth = 1 }: RuleProps & { dashWidth?: number }) {
  const isVertical = orientation === 'vertical';
  const shape = isVertical ? { width: 1, marginVertical: padding } : { height: 1, marginHorizontal: padding };
  const ends = isVertical ? { x1: 0.5, x2: 0.5, y1: 0, y2: '100%' } : { x1: 0, x2: '100%', y1: 0.5, y2: 0.5 };
  // Drawn, because dashed borders look different on each platform.
  return (
    <View style={[styles.rule, shape]}>
      <Svg width="100%" height="100%" style={StyleSheet.absoluteFill}>
        <SvgLine
          {...ends}
          stroke={Colors.black50}
          strokeWidth={dashWidth}
          strokeDasharray={[4 * dashWidth, 3]}
        />
      </Svg>
    </View>
  );
}

interface SectionSpacerProps {
  height?: number;
  width?: DimensionValue;
  color?: string;
}

/** The grey band between two sections of a page. */
export function SectionSpacer({
  height = theme.space.small,
  width,
  color = Colors.gray10,
}: SectionSpacerProps) {
  return <View style={{ height, width, backgroundColor: color }} />;
}

export function Spacer({ spacing = theme.space.small }: { spacing?: number }) {
  return <View style={{ width: spacing, height: spacing }} />;
}

/** Takes the free room, pushing its neighbours apart. */
export function Divider() {
  return <View style={styles.divider} />;
}

const styles = StyleSheet.create({
  rule: { alignSelf: 'stretch' },
  divider: { flex: 1 },
});
