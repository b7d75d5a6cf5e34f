/*
 * Draws the shape of a cart line to stand in for the real one. `CartLineBars` holds the layout and
 * takes the sizes that can differ between uses; `ProductCheckoutPlaceholderView` wraps it in the
 * shimmer with sizes of its own.
 */
import { StyleSheet } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { theme } from '@/theme/theme';

/**
 * The numbers in `rowWidths` also serve as React keys, so they have to differ from each other.
 */
interface BarsProps {
  chipWidth: number;
  /** Of the price, the branch stock and the stock link. */
  rowWidths: readonly number[];
  stepper: { width: number; height: number };
}

/** A cart line's outline, for use inside a `ShimmerPlaceholder`. */
export function CartLineBars({ chipWidth, rowWidths, stepper }: BarsProps) {
  return (
    <StackView direction="row" spacing={theme.space.medium} style={styles.line}>
      <ShimmerView width={18} />
      <ShimmerView width={75} height={75} radius={theme.radius.large} />
      <StackView style={styles.details}>
        <ShimmerView />
        <ShimmerView />
        <StackView direction="row">
          <ShimmerView width={chipWidth} />
          <ShimmerView width={chipWidth} />
        </StackView>
        {rowWidths.map((width) => (
          <ShimmerView key={width} width={width} />
        ))}
        <StackView direction="row" spacing={theme.space.large} align="center" justify="flex-end">
          <ShimmerView width={24} height={24} />
          <ShimmerView {...stepper} />
        </StackView>
      </StackView>
    </StackView>
  );
}

export function ProductCheckoutPlaceholderView() {
  return (
    <ShimmerPlaceholder testID="viewProductCheckoutPlaceholder">
      <CartLineBars chipWidth={50} rowWidths={[170, 200, 130]} stepper={{ width: 100, height: 30 }} />
    </ShimmerPlaceholder>
  );
}

/**
 * `flex: 1` gives the details the room that is left beside the square, and `overflow` cuts off
 * bars that are wider than that on a narrow screen.
 */
const styles = StyleSheet.create({
  line: { padding: theme.space.large, backgroundColor: theme.colors.white },
  details: { flex: 1, overflow: 'hidden' },
});
