/*
 * Draws grey shimmering shapes in the outline of the product page while the product is awaited.
 * The first block is as high as the screen is wide, like the gallery that replaces it. Below it
 * come bars for the name, the price and the sections.
 */
import { memo } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ShimmerPlaceholder, ShimmerView } from '@/components/feedback/Shimmer';
import { Divider, Line } from '@/components/layout/separators';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

/**
 * On a screen 360 wide a box is 180 - 20 = 160. Two of them with their gap of 8 take 328, which
 * leaves 32 for the padding at both sides.
 */
const BRANCH_BOX_WIDTH = Math.floor(Metrics.screenWidth / 2) - 20;

/**
 * One bar is drawn for each entry of `widths`; height and radius are common to the row.
 */
interface BarsProps {
  widths: readonly DimensionValue[];
  height: number;
  gap?: number;
  radius?: number;
  wrap?: boolean;
}

/**
 * `bar` carries the height and the radius on to every bar, while `gap` and `wrap` shape the row
 * around them.
 */
function Bars({ widths, gap = 5, wrap, ...bar }: BarsProps) {
  return (
    <View style={[styles.row, { gap }, wrap && styles.wrap]}>
      {widths.map((width, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the bars never change
        <ShimmerView key={index} width={width} {...bar} />
      ))}
    </View>
  );
}

/**
 * It takes no props, so redraws of the screen do not reach it.
 */
export const ProductDetailPlaceHolderView = memo(function ProductDetailPlaceHolderView() {
  return (
    <ShimmerPlaceholder testID="viewPdpPlaceholder" style={styles.page}>
      <ShimmerView height={Metrics.screenWidth} radius={0} />
      <View style={styles.summary}>
        <ShimmerView height={25} />
        <ShimmerView height={25} style={styles.shortLine} />
        <ShimmerView width={150} height={25} />
        <Bars widths={Array(5).fill(15)} height={15} />
        <Bars widths={[40, 100, 150]} height={15} />
        <Bars widths={[100, 100]} height={15} />
      </View>
      <View style={styles.details}>
        <Line />
        <ShimmerView width={150} height={20} />
        <Bars widths={Array(10).fill(46)} height={46} radius={23} gap={14} />
        <Line />
        <ShimmerView width={100} height={20} />
        <View style={styles.row}>
          <ShimmerView width={150} height={25} />
          <Divider />
          <ShimmerView width={100} height={20} />
        </View>
        <Line />
        <Bars widths={Array(5).fill(BRANCH_BOX_WIDTH)} height={50} radius={8} gap={8} wrap />
        <Line />
      </View>
    </ShimmerPlaceholder>
  );
});

/**
 * Ten circles of 46 with nine gaps of 14 come to 586, wider than a phone held upright. The page
 * cuts off what runs past its edge, as it does at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  summary: { gap: theme.space.medium, padding: theme.space.large, paddingTop: theme.space.medium },
  details: { gap: theme.space.large, paddingHorizontal: theme.space.large },
  shortLine: { marginRight: 100 },
  row: { flexDirection: 'row', alignItems: 'center' },
  wrap: { flexWrap: 'wrap' },
});
