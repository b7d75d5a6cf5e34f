/*
 * Draws the review block of a product: a heading with a button to add a review, the rating
 * summary, the filter chips and the first few reviews. It holds no state and loads nothing:
 * reviews, filter and loading flag come in as props, and presses go out through the callbacks. A
 * chosen chip therefore changes nothing until the parent passes a new `currentRating` and the
 * reviews that belong to it.
 */
import { Fragment, memo } from 'react';
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button, ButtonSize } from '@/components/buttons/Button';
import type { LoadFailure } from '@/components/feedback/RetryView';
import { AppText } from '@/components/text/AppText';
import { TouchableOsResponsive } from '@/components/touchables/TouchableOsResponsive';
import type { Rating } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { ProductReviewSummaryView } from './ProductReviewSummaryView';
import { ProductReviewView } from './ProductReviewView';
import { RatingFilterChips } from './RatingFilterChips';
import { NoReviews, ReviewSeparator } from './reviewListParts';
import { getRatingCount, type Review, type ReviewSummary } from './reviewRules';

/**
 * Further reviews are left to the target of the "more" button, even if `dataReview` holds them.
 */
const SHOWN_REVIEWS = 4;

interface Props {
  dataSummary?: ReviewSummary | null;
  dataReview?: readonly Review[];
  isLoadingDataReviews?: boolean;
  /**
   * Reaches the screen only through `NoReviews`, so a failure stays unseen while there are reviews
   * to show.
   */
  failure?: LoadFailure;
  /**
   * Undefined means no filter, which counts the reviews of all ratings.
   */
  currentRating?: Rating;
  /**
   * Hides the button altogether instead of greying it out.
   */
  disableAddReview?: boolean;
  onAddReview?: () => void;
  onHelpful?: (id: string) => void;
  onReport?: (id: string) => void;
  onFilterPress?: (rating?: Rating) => void;
  /**
   * Gets the current filter, so that the full list can open with the same one.
   */
  onMorePress?: (rating?: Rating) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * `memo` compares props by identity, so a parent that passes new callbacks or a new array on each
 * render loses its benefit.
 */
export const ProductReviewSectionView = memo(function ProductReviewSectionView({
  dataSummary,
  dataReview = [],
  isLoadingDataReviews,
  failure,
  currentRating,
  disableAddReview,
  onAddReview,
  onHelpful,
  onReport,
  onFilterPress,
  onMorePress,
  style,
  testID,
}: Props) {
  // Comes from the summary and not from the loaded rows, and follows the filter. With 12 reviews
  // for the chosen rating, the heading says 12, four are drawn and the "more" button appears; with
  // exactly 4 there is no button.
  const count = getRatingCount(currentRating, dataSummary?.reviewCount);
  // While loading, the spinner stands above whatever reviews are still passed in, and the empty
  // notice waits until loading has ended.
  return (
    <View testID={testID} style={[styles.section, style]}>
      <View style={styles.header}>
        <AppText testID="txtTitle" role="heading" font="base16PoppinsSemiBold" color={Colors.black900}>
          {translate('review.title_section', { count })}
        </AppText>
        <Button
          visible={!disableAddReview}
          text={translate('review.add_review')}
          image={Images.plusBlue}
          buttonSize={ButtonSize.SMALL}
          primaryColor={Colors.white}
          secondaryColor={Colors.blue500}
          onPress={onAddReview}
          style={styles.add}
        />
      </View>
      <ProductReviewSummaryView data={dataSummary} />
      <RatingFilterChips
        reviewCount={dataSummary?.reviewCount}
        currentRating={currentRating}
        onFilterPress={onFilterPress}
      />
      {isLoadingDataReviews && <ActivityIndicator color={Colors.blue130} style={styles.loading} />}
      {!isLoadingDataReviews && dataReview.length === 0 && <NoReviews failure={failure} />}
      {dataReview.slice(0, SHOWN_REVIEWS).map((review, index) => (
        <Fragment key={review.id}>
          {index > 0 && <ReviewSeparator />}
          <ProductReviewView data={review} onHelpful={onHelpful} onReport={onReport} />
        </Fragment>
      ))}
      {count > SHOWN_REVIEWS && (
        <TouchableOsResponsive
          testID="btnMore"
          role="button"
          onPress={() => onMorePress?.(currentRating)}
          style={styles.more}
        >
          <AppText testID="txtMore" font="base14SemiBold" color={Colors.blue500}>
            {translate('review.more', { count })}
          </AppText>
        </TouchableOsResponsive>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: { paddingTop: theme.space.large, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.large,
  },
  add: { borderWidth: 1, borderColor: Colors.blue500 },
  loading: { paddingVertical: theme.space.medium },
  more: { alignSelf: 'center', padding: theme.space.large, paddingTop: theme.space.small },
});
