import { PixelRatio, StyleSheet, type ViewStyle } from 'react-native';
import { FeatureFlags } from '@/config/FeatureFlags';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

export const NAME_LINE_HEIGHT = 18;

/** What texts of this height take at the phone's font size, which may change while the app runs. */
export const scaledHeight = (height: number) => height * PixelRatio.getFontScale();

const styles = StyleSheet.create({
  frame: {
    flexGrow: 1,
    overflow: 'hidden',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: Colors.gray140,
    backgroundColor: Colors.white,
    boxShadow: `0 1px 3px ${theme.colors.overlay[100]}`,
  },
  olderFrame: { borderColor: Colors.gray30, boxShadow: `0 2px 4px ${theme.colors.overlay[100]}` },
  grow: { flexGrow: 1 },
  square: { aspectRatio: 1 },
  info: { flexGrow: 1, padding: theme.space.small },
  // Beside the card's touchable, not in it: a tap on a disabled button would fall through and open the product.
  actions: { paddingHorizontal: theme.space.small, paddingBottom: theme.space.small },
});

export const cardStyles = {
  ...styles,
  // Always two lines high, so that the prices of neighbouring cards line up.
  get name(): ViewStyle {
    return { flexGrow: 0, minHeight: scaledHeight(2 * NAME_LINE_HEIGHT) };
  },
};

export const cardFrame = () => [cardStyles.frame, !FeatureFlags.plp && cardStyles.olderFrame];
