/*
 * Draws one card in the list of the member's own reviews: product name, stars, date, title, text
 * and the number of people it helped. The name and the footer both lead to the product through the
 * same callback. Fields that the response may lack get a fallback here, so an incomplete review
 * still renders.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Line } from '@/components/layout/separators';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { Rating } from '@/features/reviews/Rating';
import { dateFromResponseToWithSpaceFormat } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import type { MyReview } from '@/state/product/myReview';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';

interface Props {
  item: MyReview;
  /**
   * Receives the whole review, and leaves it to the caller to find the product's id in it.
   */
  onPressViewProduct: (review: MyReview) => void;
}

/**
 * The memo skips a card only while item and onPressViewProduct keep their identity, so the caller
 * must pass a stable callback and not an inline function. A missing rating is drawn as 0 with
 * showDisableStar set, which keeps the row at its full number of stars.
 */
export const ItemReviewSaya = memo(function ItemReviewSaya({ item, onPressViewProduct }: Props) {
  // A missing total counts as 0 and gives grey text; a total of 1 or more turns it orange.
  const totalPeople = item.total_helpful ?? 0;
  const viewProduct = () => onPressViewProduct(item);
  return (
    <View testID="viewMyReview" style={styles.card}>
      <View style={styles.body}>
        <TouchableOsResponsive role="link" onPress={viewProduct}>
          <AppText font="base14PoppinsMedium" color={Colors.black900}>
            {item.product?.Name}
          </AppText>
        </TouchableOsResponsive>
        <View style={styles.rating}>
          <Rating value={item.Rating ?? 0} starSize={15} showDisableStar />
          <AppText font="base12Regular" color={Colors.gray60}>
            {translate('my_review.on', { date: dateFromResponseToWithSpaceFormat(item.createdAt) })}
          </AppText>
        </View>
        <AppText font="base14SemiBold">{item.Title}</AppText>
        <AppText lineHeight={20}>{item.Content}</AppText>
        <AppText font="base12Regular" color={totalPeople > 0 ? Colors.orange500 : Colors.gray60}>
          {translate('my_review.is_helpful_text', { totalPeople })}
        </AppText>
      </View>
      <Line />
      <TouchableOsResponsive role="button" onPress={viewProduct} style={styles.footer}>
        <AppText font="base12Bold" color={Colors.blue500}>
          {translate('my_review.view_product')}
        </AppText>
      </TouchableOsResponsive>
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: theme.space.small, backgroundColor: Colors.white },
  body: { gap: theme.space.xs, padding: theme.space.large },
  rating: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  footer: { height: 44, alignItems: 'center', justifyContent: 'center' },
});
