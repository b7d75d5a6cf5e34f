/*
 * Draws one review: stars, title, author with date, the text, and a footer for marking it helpful
 * or opening its options. It keeps no vote of its own. A press only reports the review's id, and
 * the look changes once the parent passes a review with a new `isHelpful` and `helpfulTotal`.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Divider } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { TouchableImageView } from '@/components/touchables/TouchableImageView';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import { dateFromResponseToWithSpaceFormat } from '@/i18n/dates';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { Rating } from './Rating';
import type { Review } from './reviewRules';
import { TextEllipsis } from './TextEllipsis';

interface Props {
  data: Review;
  style?: StyleProp<ViewStyle>;
  /**
   * Not called for a review that is already marked helpful, since its button is disabled; a vote
   * cannot be taken back here.
   */
  onHelpful?: (id: string) => void;
  /**
   * Called by the options button at the end of the footer, with the review's id.
   */
  onReport?: (id: string) => void;
}

/**
 * Skips rendering while the props stay identical, so a changed review has to arrive as a new
 * object: one altered in place would keep its old look.
 */
export const ProductReviewView = memo(function ProductReviewView({
  data,
  style,
  onHelpful,
  onReport,
}: Props) {
  const { id, isHelpful, helpfulTotal } = data;
  // A date that comes out empty is shown as "-", as is a missing or empty reviewer name, so the
  // translated line never has a gap.
  const date = dateFromResponseToWithSpaceFormat(data.createdAt, true);
  // The key on `TextEllipsis` remounts it when this view is given another review, so that no state
  // it holds carries over from the previous text. The helpful count is left out at 0.
  return (
    <View testID="viewReview" style={[styles.review, style]}>
      <Rating testID="rating" value={data.rating} starSize={15} />
      <AppText testID="txtTitle" font="base14SemiBold" color={Colors.black900}>
        {data.title}
      </AppText>
      <AppText testID="txtDateWithName" font="base12Regular" color={Colors.black400} numberOfLines={1}>
        {translate('detail_product.writen_by', { name: data.reviewerName || '-', date: date || '-' })}
      </AppText>
      <TextEllipsis key={id} testID="txtContent" style={styles.content}>
        {data.content}
      </TextEllipsis>
      <View style={styles.footer}>
        <TouchableOsResponsive
          role="button"
          disabled={isHelpful}
          onPress={() => onHelpful?.(id)}
          style={[styles.helpful, !isHelpful && styles.pill]}
        >
          <Picture
            testID="imgHelpful"
            source={Images.thumbsUp}
            size={16}
            tint={isHelpful ? Colors.blue500 : Colors.gray120}
          />
          <AppText font="base12Regular">{translate('detail_product.helpfull')}</AppText>
        </TouchableOsResponsive>
        {helpfulTotal > 0 && (
          <AppText testID="txtHelpfulCount" font="base12Regular" color={Colors.black400}>
            {translate('detail_product.count_helpfull', { count: helpfulTotal })}
          </AppText>
        )}
        <Divider />
        <TouchableImageView
          accessibilityLabel="Opsi ulasan"
          source={Images.more}
          size={24}
          hitSlop={theme.space.small}
          onPress={() => onReport?.(id)}
        />
      </View>
    </View>
  );
});

/**
 * The fixed height of `helpful` keeps the footer from jumping when the `pill` border goes away
 * after a vote. The radius of 16 is half that height of 32, which makes the ends fully round.
 */
const styles = StyleSheet.create({
  review: { gap: theme.space.xxs, padding: theme.space.large },
  content: { lineHeight: 20 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.medium,
    marginTop: theme.space.small,
  },
  helpful: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xs, height: 32 },
  pill: {
    paddingHorizontal: theme.space.medium,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.black100,
  },
});
