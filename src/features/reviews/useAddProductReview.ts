import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddProductReviewDocument } from '@/graphql/generated/operations';
import type { ProductReviewAddProductReviewInput } from '@/graphql/generated/schema';

export function useAddProductReview({ onSuccess, onError }: DataHookListener<string> = {}) {
  const [send, { loading }] = useOperation(AddProductReviewDocument, {
    ignoreWhileLoading: true,
    onSuccess: () => onSuccess?.(''),
    onError,
  });
  // The server takes a rating out of ten, and answers in stars.
  const addProductReview = (review: ProductReviewAddProductReviewInput) =>
    void send({ requestBody: { ...review, rating: review.rating * 2 } });
  return [addProductReview, { isLoadingAaddProductReview: loading }] as const;
}
