import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AddProductReviewDocument,
  AllProductReviewsByProductIdDocument,
} from '@/graphql/generated/operations';
import type { ProductReviewAddProductReviewInput } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { type MyReview, MyReviewActions } from '@/state/product/myReview';

const readOwnReviews = () => store.dispatch(MyReviewActions.myReviewRequest({ page: 1 }));

/** Texts may have been trimmed on their way. */
const isSame = (one = '', other = '') => one.trim() === other.trim();

/** The member's own list names the product, but lacks the id that a review is sent with. */
const isThatReview = (own: MyReview, productName: string, sent: ProductReviewAddProductReviewInput) =>
  isSame(own.product?.Name, productName) && isSame(own.Title, sent.title) && isSame(own.Content, sent.review);

interface Options extends DataHookListener<string> {
  productName: string;
}

/**
 * A review whose answer was lost may have been posted. The member's own list then decides, and until it has
 * been read, another request only reads it again.
 */
export function useAddProductReview({ productName, onSuccess, onError }: Options) {
  const own = useAppSelector(({ myReview }) => myReview);
  // The member may have praised the product in the same words before.
  const earlierIds = useRef<readonly MyReview['IDReview'][]>([]);
  const [getIsUnsure, setIsUnsure, isUnsure] = useAlwaysUpdateState(false);
  const [send, { loading, variables }] = useOperation(AddProductReviewDocument, {
    ignoreWhileLoading: true,
    outdates: [AllProductReviewsByProductIdDocument],
    afterWrite: readOwnReviews,
    onSuccess: () => onSuccess?.(''),
    onError,
    onUnanswered() {
      setIsUnsure(true);
      readOwnReviews();
    },
  });

  const isLookingUp = isUnsure && own.isFetching === true;
  useFlagFell(isLookingUp, () => {
    if (own.isFailure) return onError?.('', translate('review.post_unknown'));
    setIsUnsure(false);
    const sent = variables?.requestBody;
    const added = own.payload.data.filter(({ IDReview }) => !earlierIds.current.includes(IDReview));
    if (sent && added.some((review) => isThatReview(review, productName, sent))) onSuccess?.('');
    else onError?.('', translate('review.post_missing'));
  });

  function addProductReview(review: ProductReviewAddProductReviewInput) {
    if (getIsUnsure()) return void readOwnReviews();
    earlierIds.current = own.payload.data.map(({ IDReview }) => IDReview);
    // The server takes a rating out of ten, and answers in stars.
    void send({ requestBody: { ...review, rating: review.rating * 2 } });
  }
  return [addProductReview, { isLoadingAaddProductReview: loading || isLookingUp, isUnsure }] as const;
}
