import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useProductReview } from '@/features/reviews/useProductReview';
import { useReviewActions } from '@/features/reviews/useReviewActions';
import type { Rating } from '@/graphql/generated/schema';

const REVIEW_LIMIT = 5;

export function usePageReviews(productId: string | undefined) {
  const [getReviews, { productReviews, isLoadingProductReviews, failure }] = useProductReview();
  const [rating, setRating] = useState<Rating>();

  const load = useLatestCallback((filter?: Rating) => {
    setRating(filter);
    if (productId) getReviews({ productId, rating: filter, limit: REVIEW_LIMIT });
  });
  useOnChange(productId, () => load());

  return {
    list: productReviews,
    isLoading: isLoadingProductReviews,
    failure,
    rating,
    load,
    actions: useReviewActions(),
  };
}
