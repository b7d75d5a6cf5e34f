/*
 * Draws shimmering bars in the rough shape of the cart screen: two single rows, a cart line, a
 * section, a row of cards and a bottom bar. Apart from the inset it takes no data, so it can be
 * shown before anything is known about the cart.
 */
import { StyleSheet } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { Line, SectionSpacer } from '@/components/layout/separators';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { CartLineBars } from '../cart-line/ProductCheckoutPlaceholderView';

interface Props {
  /** No tab bar lies below it. */
  hasInset: boolean;
}

export function CartLoading({ hasInset }: Props) {
  // Applied only with hasInset, and last in the bar's style array, so that it wins over the
  // section's padding at the bottom.
  const bottomPadding = useBottomPadding(theme.space.large);
  return (
    <ShimmerPlaceholder testID="viewCartLoading" style={styles.screen}>
      <ShimmerView width={130} style={styles.lone} />
      <Line />
      <ShimmerView width={100} style={styles.lone} />
      <SectionSpacer />
      <CartLineBars chipWidth={70} rowWidths={[180, 220, 150]} stepper={{ width: 110, height: 35 }} />
      <SectionSpacer />
      <StackView style={styles.section}>
        <ShimmerView width={130} />
        <ShimmerView height={40} />
      </StackView>
      <SectionSpacer />
      <StackView spacing={theme.space.medium} style={styles.section}>
        <StackView direction="row" justify="space-between">
          <ShimmerView width={150} />
          <ShimmerView width={100} />
        </StackView>
        <StackView direction="row">
          <CardBars />
          <CardBars />
          <CardBars />
        </StackView>
      </StackView>
      <StackView
        direction="row"
        align="center"
        justify="space-between"
        style={[styles.section, styles.bar, hasInset && bottomPadding]}
      >
        <StackView>
          <ShimmerView width={80} />
          <ShimmerView width={40} height={24} />
        </StackView>
        <ShimmerView width={130} height={37} />
      </StackView>
    </ShimmerPlaceholder>
  );
}

/**
 * One card: a square picture, two rows of text, a short pair and a last row. Three cards need at
 * least 450 points, more than most phones are wide, so the last one is cut off at the screen's
 * edge.
 */
function CardBars() {
  return (
    <StackView>
      <ShimmerView width={150} height={150} />
      <ShimmerView width={150} />
      <ShimmerView width={150} />
      <StackView direction="row">
        <ShimmerView width={90} />
        <ShimmerView width={30} />
      </StackView>
      <ShimmerView width={120} />
    </StackView>
  );
}

/**
 * screen fills its parent and clips what runs over. The bar is pinned to its bottom edge and comes
 * last in the tree, so it is drawn over the sections, and its white background hides the bars
 * beneath it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.white },
  lone: { marginHorizontal: theme.space.large, marginVertical: theme.space.medium },
  section: { padding: theme.space.large },
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: theme.colors.white },
});
