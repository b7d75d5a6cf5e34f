/*
 * Draws shimmering bars in place of the shopping method block and the cost rows, with fixed widths
 * and no state.
 */
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { sectionStyles } from './CheckoutSection';

/**
 * Each pair holds the widths of the left and right bar of one row. The left width is also the
 * React key, so no two rows may share it.
 */
const COST_BARS = [
  [110, 150],
  [80, 50],
  [100, 100],
];

export function ShoppingMethodPlaceholder() {
  return (
    <ShimmerPlaceholder style={[styles.bars, styles.block]}>
      <ShimmerView width={200} height={20} />
      <ShimmerView width={100} height={15} />
      <ShimmerView width={300} height={50} />
    </ShimmerPlaceholder>
  );
}

export function CostRowsPlaceholder() {
  return (
    <ShimmerPlaceholder style={styles.bars}>
      {COST_BARS.map(([left, right]) => (
        <View key={left} style={sectionStyles.spread}>
          <ShimmerView width={left} />
          <ShimmerView width={right} />
        </View>
      ))}
    </ShimmerPlaceholder>
  );
}

const styles = StyleSheet.create({
  bars: { gap: theme.space.small },
  block: { padding: theme.space.large, backgroundColor: Colors.white },
});
