/*
 * Draws a centred row of dots and marks the active one. It holds no state, so the owner must pass
 * a new `activeIndex` whenever the page changes.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/theme/Colors';

interface Props {
  count: number;
  /**
   * Counted from 0; a value outside the range up to `count - 1` marks no dot.
   */
  activeIndex: number;
  size?: number;
  /** Stretches the active dot into a pill. */
  activeWidth?: number;
  gap?: number;
  color?: string;
  activeColor?: string;
  dotTestID?: (index: number, isActive: boolean) => string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function PageDots({
  count,
  activeIndex,
  size = 6,
  activeWidth = size,
  gap = 6,
  color = Colors.black100,
  activeColor = Colors.blue500,
  dotTestID,
  style,
  testID,
}: Props) {
  // The active dot inherits the radius: with `size` 6 and `activeWidth` 18 it is 6 high with a
  // radius of 3, so its ends stay round.
  const dot = { width: size, height: size, borderRadius: size / 2, backgroundColor: color };
  const activeDot = { ...dot, width: activeWidth, backgroundColor: activeColor };
  return (
    <View testID={testID} style={[styles.row, { gap }, style]}>
      {Array.from({ length: count }, (_, page) => page).map((page) => (
        <View
          key={page}
          testID={dotTestID?.(page, page === activeIndex)}
          style={page === activeIndex ? activeDot : dot}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
