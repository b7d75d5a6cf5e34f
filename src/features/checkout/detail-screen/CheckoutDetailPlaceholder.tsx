/*
 * Draws shimmering rows, each a square picture beside some bars, to hold the place of the product
 * lines while they load. The caller sets how many rows there are, and a single shimmer container
 * wraps them. `memo` skips the redraw as long as `rows` keeps its value.
 */
import { Fragment, memo } from 'react';
import { StyleSheet } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { Line } from '@/components/layout/separators';
import { theme } from '@/theme/theme';

/**
 * Rows with an index below this get a line under them. Two rows both get one, even the last; of
 * six rows, the fifth and sixth go without.
 */
const RULED_ROWS = 4;

function CheckoutDetailPlaceholder() {
  return (
    <StackView direction="row" spacing={theme.space.medium} style={styles.row}>
      <ShimmerView width={70} height={70} />
      <StackView style={styles.bars}>
        <ShimmerView width={180} />
        <ShimmerView width={120} />
        <ShimmerView width={80} height={20} />
        <StackView direction="row" justify="space-between">
          <ShimmerView width={100} />
          <ShimmerView width={100} />
        </StackView>
      </StackView>
    </StackView>
  );
}

/**
 * The index can serve as key because the rows are identical and hold no state. A count of 0 draws
 * an empty sheet.
 */
export const DetailPlaceholder = memo(function DetailPlaceholder({ rows }: { rows: number }) {
  return (
    <ShimmerPlaceholder testID="viewCheckoutDetailPlaceholder" style={styles.sheet}>
      {Array.from({ length: rows }, (_, row) => row).map((row) => (
        <Fragment key={row}>
          <CheckoutDetailPlaceholder />
          {row < RULED_ROWS && <Line />}
        </Fragment>
      ))}
    </ShimmerPlaceholder>
  );
});

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: theme.colors.white },
  row: { padding: theme.space.large },
  bars: { flex: 1 },
});
