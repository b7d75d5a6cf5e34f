/*
 * Shows the reviews of one product, with a summary and rating chips above a list that loads
 * further pages as it is scrolled. The hook supplies the product, the loaded reviews and the
 * loading states, and this screen adds the scroll position, which it resets before a new filter is
 * applied. Writing, reporting and marking as helpful all run through the shared actions, whose
 * overlays are mounted at the end.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Line } from '@/components/layout/separators';
import { List, type ListHandle } from '@/components/lists/List';
import { ProductReviewSummaryView } from '@/features/reviews/ProductReviewSummaryView';
import { ProductReviewView } from '@/features/reviews/ProductReviewView';
import { RatingFilterChips } from '@/features/reviews/RatingFilterChips';
import { ReviewOverlays } from '@/features/reviews/ReviewOverlays';
import { NoReviews, ReviewSeparator } from '@/features/reviews/reviewListParts';
import type { Review } from '@/features/reviews/reviewRules';
import type { Rating } from '@/graphql/generated/schema';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { useProductReviewListScreen } from './useProductReviewListScreen';

/**
 * The empty list has three faces: a loading indicator while a request runs, otherwise NoReviews,
 * with the failure if there was one. Further pages show their indicator in the footer instead.
 */
export function ProductReviewListScreen() {
  const bottomPadding = useBottomPadding();
  const { product, actions, ...screen } = useProductReviewListScreen();
  // Null until the list is mounted, hence the optional call in scrollToTop.
  const list = useRef<ListHandle<Review>>(null);

  // Jumps without animation, so the list is not still gliding while its content is being replaced.
  const scrollToTop = () => list.current?.scrollToOffset({ offset: 0, animated: false });
  // Called without a rating it removes the filter. That is used after a posted review: with '_2'
  // chosen, a new review of 4 stars would not belong in the list, so the filter is cleared and
  // page 1 is loaded. With no filter set, the screen only scrolls to the top.
  function showFromTop(rating?: Rating) {
    scrollToTop();
    screen.filter(rating);
  }

  return (
    <Container>
      <CustomHeader title="Ulasan Produk" right="review" onPressRight={actions.onAddReview} />
      <Line />
      <ProductReviewSummaryView data={product.reviewSummary} />
      <RatingFilterChips
        reviewCount={product.reviewSummary?.reviewCount}
        currentRating={screen.rating}
        onFilterPress={showFromTop}
      />
      <Line padding={theme.space.large} />
      <List
        ref={list}
        testID="listReview"
        data={screen.reviews}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <ProductReviewView data={item} onHelpful={actions.onHelpful} onReport={actions.onReport} />
        )}
        ItemSeparatorComponent={ReviewSeparator}
        ListEmptyComponent={
          screen.isLoading ? (
            <LoadingIndicator style={styles.firstLoad} />
          ) : (
            <NoReviews failure={screen.failure} />
          )
        }
        ListFooterComponent={screen.isLoadingMore ? <LoadingIndicator /> : null}
        refreshing={screen.isRefreshing}
        onRefresh={screen.refresh}
        onEndReached={screen.loadMore}
        onEndReachedThreshold={0.25}
        contentContainerStyle={bottomPadding}
      />
      <ReviewOverlays
        actions={actions}
        productId={product.id}
        productName={product.name}
        productImage={product.skus[0]?.images[0]?.large}
        onSuccess={() => (screen.rating ? showFromTop() : scrollToTop())}
      />
    </Container>
  );
}

/**
 * Gives the indicator of the first load some height of its own, as the list has no rows yet.
 */
const styles = StyleSheet.create({
  firstLoad: { height: 300 },
});
