/*
 * Runs the review list of one product: it loads the first page on mount and after sign-in, and
 * later pages on demand. Every request goes through load, which records what was asked, so that
 * filter, refresh and paging all build on the same rating.
 */
import { useState } from 'react';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { nextPageOf } from '@/core/view-model/connection';
import { useProductReview } from '@/features/reviews/useProductReview';
import { useReviewActions } from '@/features/reviews/useReviewActions';
import type { Rating } from '@/graphql/generated/schema';
import { useRouteParams } from '@/navigation/useAppNavigation';

export function useProductReviewListScreen() {
  // The route may bring a rating, in which case the first load is already filtered.
  const { dataProduct: product, rating: firstRating } = useRouteParams('ProductReviewListScreen');
  const actions = useReviewActions();
  const [
    getProductReviews,
    { isLoadingProductReviews: isLoading, productReviews, productReviewPage, failure },
  ] = useProductReview();
  // The page tells the two kinds of loading apart: while page 1 loads isRefreshing is true, and
  // while page 2 loads isLoadingMore is.
  const [asked, setAsked] = useState({ rating: firstRating, page: 1 });

  function load(rating: Rating | undefined, page = 1) {
    setAsked({ rating, page });
    getProductReviews({ productId: product.id, rating, page });
  }
  const refresh = () => load(asked.rating);

  useOnMount(refresh);
  // Signing in repeats page 1 under the current filter; signing out leaves the list as it is.
  useOnChange(actions.isSignedIn, (isSignedIn) => isSignedIn && refresh());

  return {
    product,
    actions,
    rating: asked.rating,
    reviews: productReviews,
    failure,
    isLoading,
    isRefreshing: isLoading && asked.page === 1,
    isLoadingMore: isLoading && asked.page > 1,
    refresh,
    // Takes the rating alone, so a new filter starts at page 1.
    filter: (rating?: Rating) => load(rating),
    loadMore() {
      const page = nextPageOf(productReviewPage);
      // The end of the list can be reached again while a page is still loading, and the check on
      // isLoading keeps that from asking twice.
      if (!isLoading && page) load(asked.rating, page);
    },
  };
}
