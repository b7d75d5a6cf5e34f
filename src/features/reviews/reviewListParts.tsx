/*
 * Fills the places in a review list that are not reviews: the line between two of them, and the
 * view shown instead when there are none. That view is either a retry after a failed load or a
 * picture with a short text.
 */
import { StyleSheet, View } from 'react-native';
import { type LoadFailure, RetryView } from '@/components/feedback/RetryView';
import { Dash } from '@/components/layout/separators';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';

export function ReviewSeparator() {
  return <Dash padding={theme.space.large} />;
}

export function NoReviews({ failure }: { failure?: LoadFailure }) {
  // The failure comes first, so a list that could not be loaded is not presented as a product
  // without reviews.
  if (failure) return <RetryView {...failure} />;
  return (
    <View style={styles.empty}>
      <Picture source={Images.emptyReview} size={Metrics.imageEmptyReview} />
      <AppText color={Colors.black500}>{translate('detail_product.empty_review')}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { height: 300, alignItems: 'center', justifyContent: 'center', gap: theme.space.medium },
});
