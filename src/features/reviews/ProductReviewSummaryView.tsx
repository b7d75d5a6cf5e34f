/*
 * Shows the average rating with its stars and the number of reviews, beside one bar for each star
 * level, best first. Everything is worked out from the `data` prop on each render.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '@/components/text/AppText';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { Rating } from './Rating';
import { formatRating, getRatingCount, RATINGS_BEST_FIRST, type ReviewSummary } from './reviewRules';

export function ProductReviewSummaryView({ data }: { data?: ReviewSummary | null }) {
  // Without a rating, `getRatingCount` gives the count over all ratings, which is also what the
  // bars are measured against.
  const total = getRatingCount(undefined, data?.reviewCount);
  // Without `data` the average stays blank, while the stars are drawn for 0.
  return (
    <View style={styles.summary}>
      <View style={styles.average}>
        <View style={styles.score}>
          <AppText font="base36SemiBold" color={Colors.black900}>
            {data && formatRating(data.rating ?? 0)}
          </AppText>
          <AppText color={Colors.black500}>/5</AppText>
        </View>
        <Rating value={data?.rating ?? 0} starSize={12} showDisableStar />
        <AppText font="base12Regular" color={Colors.black500}>{`${total} Ulasan`}</AppText>
      </View>
      <View style={styles.spreads}>
        {RATINGS_BEST_FIRST.map(({ stars, rating }) => {
          // The bar is this rating's share of the total: 30 of 40 reviews fill 75% of the track. A
          // count of 0 draws no bar, which also avoids dividing 0 by 0 when there are no reviews
          // at all.
          const count = getRatingCount(rating, data?.reviewCount);
          return (
            <View key={rating} style={styles.spread}>
              <Rating value={stars} showDisableStar />
              <View style={styles.track}>
                {count > 0 && <View style={[styles.bar, { width: `${(count / total) * 100}%` }]} />}
              </View>
              <AppText font="base12Regular" color={Colors.black500} style={styles.count}>
                {count}
              </AppText>
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The minimum width of `count` keeps the tracks lined up when one row has a single digit and
 * another has two.
 */
const styles = StyleSheet.create({
  summary: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small, padding: theme.space.large },
  average: { flexGrow: 1, alignItems: 'center', gap: theme.space.xxxs },
  score: { flexDirection: 'row', alignItems: 'baseline' },
  spreads: { flexShrink: 1 },
  spread: { flexDirection: 'row', alignItems: 'center', gap: theme.space.small },
  track: { flexShrink: 1, width: 110, height: 6, borderRadius: 3, backgroundColor: Colors.black50 },
  bar: { height: 6, borderRadius: 3, backgroundColor: Colors.orange500 },
  count: { minWidth: 18 },
});
