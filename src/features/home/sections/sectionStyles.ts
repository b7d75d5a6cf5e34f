import { StyleSheet } from 'react-native';
import { Colors } from '@/theme/Colors';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export const SECTION_GAP = 2 * theme.space.large;
export const SECTION_INSET = 14;

export const sectionStyles = StyleSheet.create({
  itemContainer: { marginTop: SECTION_GAP },
  /** The padding below leaves room for the tiles' shadows. */
  strip: { gap: theme.space.small, paddingHorizontal: SECTION_INSET, paddingBottom: theme.space.xs },
  tile: {
    borderRadius: theme.radius.xl,
    borderWidth: theme.borderWidths.small,
    borderColor: Colors.gray140,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 3px ${theme.colors.overlay[100]}`,
  },
});

const BANNER_DESIGN_WIDTH = 390;

/** A banner shrinks with a narrower screen, where its full height would crop its words. */
export const bannerHeight = (fullHeight: number) =>
  Math.round(fullHeight * Math.min(1, Metrics.screenWidth / BANNER_DESIGN_WIDTH));
