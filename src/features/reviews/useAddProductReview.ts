import { store } from '@/core/store/storeHandle';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AddProductReviewDocument,
  AllProductReviewsByProductIdDocument,
} from '@/graphql/generated/operations';
import type { ProductReviewAddProductReviewInput } from '@/graphql/generated/schema';
import { MyReviewActions } from '@/state/product/myReview';

export function useAddProductReview({ onSuccess, onError }: DataHookListener<string> = {}) {
  const [send, { loading }] = useOperation(AddProductReviewDocument, {
    ignoreWhileLoading: true,
    outdates: [AllProductReviewsByProductIdDocument],
    afterWrite: () => store.dispatch(MyReviewActions.myReviewRequest({ page: 1 })),
    onSuccess: () => onSuccess?.(''),
    onError,
  });
  // The server takes a rating out of ten, and answers in stars.
  const addProductReview = (review: ProductReviewAddProductReviewInput) =>
    void send({ requestBody: { ...review, rating: review.rating * 2 } });
  return [addProductReview, { isLoadingAaddProductReview: loading }] as const;
}
