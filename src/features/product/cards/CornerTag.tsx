/*
 * Draws a small ribbon at the top start corner of a product card, or nothing when the product has
 * no tag. The ribbon is positioned on its own and does not sit inside the card's box, so it works
 * out its place from the margins in the card's style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Gradient } from '@/components/media/Gradient';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import type { ProductUi } from '../model/ProductUi';

/** The first that a product has is drawn. */
const TAGS = [
  { field: 'tagBestSeller', label: 'detail_product.tag_best_seller', colors: ['#FFC200', Colors.orange500] },
  {
    field: 'tagComingSoon',
    label: 'detail_product.tag_coming_soon',
    colors: [Colors.purple200, Colors.purple300],
  },
  { field: 'tagNew', label: 'detail_product.tag_new', colors: [Colors.red200, Colors.red500] },
] as const;

/**
 * Both the size of the fold under the ribbon and the distance by which the ribbon sticks out past
 * the card's start edge.
 */
const FOLD = 6;

/**
 * A margin can also be a percentage, `auto` or missing; these count as 0.
 */
const points = (length: unknown) => (typeof length === 'number' ? length : 0);

/** The ribbon over a card's corner. It follows the margins of `cardStyle`. */
export function CornerTag({ product, cardStyle }: { product: ProductUi; cardStyle: StyleProp<ViewStyle> }) {
  // The order of `TAGS` decides: a product that is both coming soon and new gets the coming-soon
  // ribbon.
  const tag = TAGS.find(({ field }) => product[field]);
  if (!tag) return null;
  const { margin, marginVertical, marginTop, marginHorizontal, marginStart } =
    StyleSheet.flatten(cardStyle) ?? {};
  // With a plain `margin` of 8, `top` is 6 + 8 = 14 and `start` is 8 - 6 = 2.
  const top = FOLD + points(marginVertical ?? margin) + points(marginTop);
  const start = points(marginHorizontal ?? margin) + points(marginStart) - FOLD;
  return (
    <View style={[styles.tag, { top, start }]}>
      <Gradient colors={tag.colors} angle={45} style={styles.ribbon}>
        <AppText testID="textTag" font="base11SemiBold" color={Colors.white}>
          {translate(tag.label)}
        </AppText>
      </Gradient>
      <Picture source={Images.productTagBgSmall} size={FOLD} tint={tag.colors[1]} />
    </View>
  );
}

/**
 * Taps pass through to the card. The square bottom corner lets the ribbon meet its fold.
 */
const styles = StyleSheet.create({
  tag: { position: 'absolute', pointerEvents: 'none' },
  ribbon: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 4, borderBottomStartRadius: 0 },
});
