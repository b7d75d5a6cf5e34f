/*
 * Shows the reviews that the member has written, in a list with pull to refresh and paging. All
 * data and navigation come from useReviewSayaScreen; this component decides which of the loading,
 * failed, empty and filled states is visible.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { Images } from '@/theme/Images';
import { Metrics, useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { ItemReviewSaya } from './ItemReviewSaya';
import { useReviewSayaScreen } from './useReviewSayaScreen';

/**
 * A review without IDReview gets its position as key, and the # keeps it apart from real ids: an
 * id of 7 gives "7", a missing id at position 7 gives "#7". The footer indicator stays away during
 * a pull, as the list then shows its own.
 */
export function ReviewSayaScreen() {
  const bottomPadding = useBottomPadding(theme.space.small);
  const screen = useReviewSayaScreen();
  // Used only for a list without rows, and not while loading, so neither the retry view nor the
  // empty message flashes up before the first answer. A failure with reviews already on screen
  // leaves them in place.
  const withoutReviews = screen.failure ? (
    <RetryView {...screen.failure} />
  ) : (
    <NoReviewsWritten onGoHome={screen.goHome} />
  );
  return (
    <Container style={styles.page}>
      <CustomHeader title={translate('navigation.my_review')} divider />
      <List
        {...screen.pull}
        testID="listMyReview"
        data={screen.reviews}
        keyExtractor={({ IDReview }, position) => String(IDReview ?? `#${position}`)}
        renderItem={({ item }) => <ItemReviewSaya item={item} onPressViewProduct={screen.viewProduct} />}
        ListEmptyComponent={screen.isLoading ? null : withoutReviews}
        ListFooterComponent={screen.isLoading && !screen.pull.refreshing ? <LoadingIndicator /> : null}
        onEndReached={screen.loadMore}
        onEndReachedThreshold={0.2}
        contentContainerStyle={bottomPadding}
      />
    </Container>
  );
}

/**
 * Offers a way to the home screen, since a member without reviews has nothing else to do here.
 */
function NoReviewsWritten({ onGoHome }: { onGoHome: () => void }) {
  return (
    <View style={styles.empty}>
      <Picture source={Images.emptyReview} size={Metrics.imageEmptyReview} />
      <AppText color={Colors.black500} align="center">
        {translate('my_review.empty_review_text')}
      </AppText>
      <SkyButtonLight onPress={onGoHome} style={styles.home}>
        {translate('my_review.go_back')}
      </SkyButtonLight>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: Colors.gray10 },
  empty: {
    alignItems: 'center',
    gap: theme.space.large,
    paddingTop: Metrics.marginTopEmpty,
    paddingHorizontal: theme.space.xxxxl,
  },
  home: { width: Metrics.widthEmpty },
});
