import { useCallback, useMemo } from 'react';
import { useOperation } from '@/core/view-model/useOperation';
import { AllProductReviewsByProductIdDocument } from '@/graphql/generated/operations';
import type { Rating } from '@/graphql/generated/schema';

interface ReviewRequest {
  productId: string;
  rating?: Rating;
  page?: number;
  limit?: number;
}

/** Holds every page asked for since page 1, and shows a helpful mark made on any screen. */
export function useProductReview() {
  const [send, { called, loading, data, previousData, error, variables }] = useOperation(
    AllProductReviewsByProductIdDocument,
    { appendPages: true, followCache: true },
  );
  const getProductReviews = useCallback(
    ({ productId, rating, page = 1, limit = 10 }: ReviewRequest) =>
      void send({ id: productId, rating, page, limit }),
    [send],
  );
  const list = error ? undefined : (data ?? previousData)?.allProductReviewsByProductId;
  // A later page cannot be asked for again on its own, since the failure has dropped the list.
  const failure = useMemo(
    () =>
      error && variables && { message: error.message, onRetry: () => void send({ ...variables, page: 1 }) },
    [error, variables, send],
  );
  return [
    getProductReviews,
    {
      isLoadingProductReviews: loading || !called,
      productReviews: list?.edges,
      productReviewPage: list?.pageInfo,
      failure,
    },
  ] as const;
}
