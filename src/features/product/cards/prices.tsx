/*
 * Draws a product's prices: the final one, and a row with the struck normal price and the discount
 * badge. `PriceBlock` joins the two for the full card, in an order set by a feature flag, while
 * other cards place the parts themselves. Each text limits how far it follows the phone's font
 * size.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AppText, type FontPreset } from '@/components/text/AppText';
import { FeatureFlags } from '@/config/FeatureFlags';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

// Any larger, and an amount of eight digits would break in the narrowest card. Open Sans is slimmer than Poppins.
const MAX_SCALE = 1.15;
const MAX_OPEN_SANS_SCALE = 1.35;

export function FinalPrice({ text, font = 'base14Bold' }: { text?: string; font?: FontPreset }) {
  // Chosen by the exact preset, so another Poppins font passed here would get the larger limit.
  const maxScale = font === 'base14PoppinsBold' ? MAX_SCALE : MAX_OPEN_SANS_SCALE;
  return (
    <AppText testID="txtPriceFinal" font={font} lineHeight={21} maxFontSizeMultiplier={maxScale}>
      {text}
    </AppText>
  );
}

interface DiscountRowProps {
  priceNormal?: string;
  /** The badge's text, such as "40%". */
  discount: string;
  badgeFirst?: boolean;
  style?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<TextStyle>;
}

export function DiscountRow({ priceNormal, discount, badgeFirst, style, badgeStyle }: DiscountRowProps) {
  // Built once and placed on one side of the normal price by `badgeFirst`. `badgeStyle` comes last
  // and wins: a radius of 5 given there replaces the 3 below.
  const badge = (
    <AppText
      testID="txtDiscount"
      font="base11Bold"
      color={Colors.red500}
      maxFontSizeMultiplier={MAX_SCALE}
      style={[styles.badge, badgeStyle]}
    >
      {discount}
    </AppText>
  );
  return (
    <View style={[styles.row, style]}>
      {badgeFirst && badge}
      <AppText
        testID="txtPriceNormal"
        font="base12Regular"
        color={Colors.black300}
        struck
        maxFontSizeMultiplier={MAX_SCALE}
      >
        {priceNormal}
      </AppText>
      {!badgeFirst && badge}
    </View>
  );
}

interface PriceBlockProps {
  priceFinal?: string;
  priceNormal?: string;
  /** Without it the final price stands alone. */
  discount?: string;
}

export function PriceBlock({ priceFinal, priceNormal, discount }: PriceBlockProps) {
  // Only undefined drops the row; an empty string would still draw it, with an empty badge.
  const row = discount !== undefined && <DiscountRow priceNormal={priceNormal} discount={discount} />;
  return (
    <View style={styles.block}>
      {!FeatureFlags.plp && row}
      <FinalPrice text={priceFinal} />
      {FeatureFlags.plp && row}
    </View>
  );
}

/**
 * The row may wrap, so at large font sizes its second item moves to a new line instead of being
 * cut off. Only a column gap is set, so wrapped lines stay close.
 */
const styles = StyleSheet.create({
  block: { marginTop: theme.space.xxs },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: theme.space.xxs },
  badge: {
    overflow: 'hidden',
    paddingHorizontal: 3,
    paddingVertical: 1,
    borderRadius: 3,
    backgroundColor: Colors.red50v2,
  },
});
