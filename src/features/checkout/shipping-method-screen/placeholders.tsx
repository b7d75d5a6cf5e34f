/*
 * Grey shimmering shapes that stand in for the ways and the store rows while these load. They take
 * the card, line and chooser styles from rowStyles, as the real views do, so a change there
 * reaches both. Sizes given as numbers here only imitate texts and icons.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { StackView } from '@/components/layout/StackView';
import { Line } from '@/components/layout/separators';
import { theme } from '@/theme/theme';
import { rowStyles } from './rowStyles';

/**
 * Only the number of entries matters. They serve as keys, and seven of them give seven rows.
 */
const ROWS = [1, 2, 3, 4, 5, 6, 7];

function ShippingMethodTypePlaceholder() {
  return (
    <StackView spacing={theme.space.xs} style={styles.way}>
      <StackView direction="row" spacing={theme.space.xs} align="center">
        <ShimmerView width={20} height={20} />
        <ShimmerView width={50} height={16} />
      </StackView>
      <ShimmerView width={90} height={12} />
    </StackView>
  );
}

/**
 * Draws three cards, one for each type that WayChooser knows.
 */
export function WayChooserPlaceholder() {
  return (
    <ShimmerPlaceholder style={[rowStyles.chooser, styles.chooser]}>
      <ShimmerView width={250} height={20} />
      <StackView direction="row">
        <ShippingMethodTypePlaceholder />
        <ShippingMethodTypePlaceholder />
        <ShippingMethodTypePlaceholder />
      </StackView>
    </ShimmerPlaceholder>
  );
}

/**
 * Follows an enabled store row: name and status with the arrow, a line, then the total and the
 * price.
 */
function ShippingMethodItemPlaceHolder() {
  return (
    <View style={rowStyles.card}>
      <View style={rowStyles.line}>
        <StackView spacing={theme.space.xs}>
          <ShimmerView width={125} />
          <ShimmerView width={175} height={14} />
        </StackView>
        <ShimmerView width={14} height={14} />
      </View>
      <Line />
      <View style={rowStyles.line}>
        <ShimmerView width={150} height={14} />
        <ShimmerView width={75} />
      </View>
    </View>
  );
}

/**
 * Has no props, so memo keeps it from being drawn again when the screen renders.
 */
export const StoreRowsPlaceholder = memo(function StoreRowsPlaceholder() {
  return (
    <ShimmerPlaceholder testID="viewShippingMethodPlaceholder" style={styles.rows}>
      {ROWS.map((row) => (
        <ShippingMethodItemPlaceHolder key={row} />
      ))}
    </ShimmerPlaceholder>
  );
});

/**
 * way clips its content, as the fixed width of 90 may not fit into a third of a narrow screen.
 */
const styles = StyleSheet.create({
  chooser: { gap: theme.space.small },
  way: {
    flex: 1,
    overflow: 'hidden',
    padding: theme.space.small,
    borderWidth: theme.borderWidths.small,
    borderColor: theme.colors.border.primary,
    borderRadius: theme.radius.xl,
  },
  rows: { gap: theme.space.medium },
});
