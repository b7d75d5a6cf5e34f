/*
 * Shows a horizontal strip of chips that narrow a review list to one star rating, led by a chip
 * for all reviews. The chosen rating lives with the parent: a press is only reported through
 * onFilterPress, and the strip changes once currentRating comes back changed.
 */
import { StyleSheet } from 'react-native';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { Picture } from '@/components/media/Picture';
import { Chips } from '@/components/selection/Chips';
import type { Rating } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { getRatingCount, RATINGS_BEST_FIRST, type ReviewCount } from './reviewRules';

interface Props {
  reviewCount: ReviewCount;
  /**
   * Undefined means no filter and makes the first chip the active one.
   */
  currentRating?: Rating;
  /**
   * Called with undefined when the chip for all reviews is pressed.
   */
  onFilterPress?: (rating?: Rating) => void;
}

export function RatingFilterChips({ reviewCount, currentRating, onFilterPress }: Props) {
  return (
    <ScrollArea horizontal style={styles.strip} contentContainerStyle={styles.chips}>
      <Chips
        value={translate('all')}
        state={currentRating ? 'default' : 'active'}
        onPress={() => onFilterPress?.(undefined)}
      />
      {RATINGS_BEST_FIRST.map(({ stars, rating }) => {
        // Also decides the star's tint, so a rating without reviews has a pale star even while its
        // chip is active.
        const hasReviews = getRatingCount(rating, reviewCount) > 0;
        // Applies only to ratings that are not chosen. With '_2' chosen and no such reviews, that
        // chip is 'active' rather than 'disable', so the current filter stays visible.
        const restingState = hasReviews ? 'default' : 'disable';
        return (
          <Chips
            key={rating}
            testID={`btnRating${stars}`}
            data={rating}
            value={String(stars)}
            state={rating === currentRating ? 'active' : restingState}
            injectComponent={
              <Picture
                source={Images.activeStar}
                size={15}
                tint={hasReviews ? Colors.orange500 : Colors.black100}
              />
            }
            onPress={onFilterPress}
          />
        );
      })}
    </ScrollArea>
  );
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: theme.space.small, paddingHorizontal: theme.space.large, paddingBottom: theme.space.medium },
});
