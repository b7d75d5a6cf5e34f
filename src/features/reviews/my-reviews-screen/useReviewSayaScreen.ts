/*
 * Connects the screen of the member's own reviews to the myReview slice of the store. Loading,
 * paging and retrying are all dispatches of myReviewRequest that differ only in their argument,
 * and the results come back through the selector.
 */
import { useCallback } from 'react';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { type MyReview, MyReviewActions } from '@/state/product/myReview';

/** The first page was loaded at start-up or at sign-in, so opening the screen asks only for what failed to come. */
export function useReviewSayaScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { data: asked, isFetching, isFailure, error, payload } = useAppSelector((state) => state.myReview);
  // Starts over from page 1; used both for the pull and for the retry button.
  const reload = () => dispatch(MyReviewActions.myReviewRequest({ page: 1 }));
  // Repeats the request that was last made instead of starting over, so a failure on page 3 asks
  // for page 3 again.
  const askAgain = () => dispatch(MyReviewActions.myReviewRequest(asked ?? undefined));
  // Without a failure, or while a request is running, there is nothing to repeat on return.
  useOnReturn(isFailure && !isFetching ? askAgain : undefined);
  const pull = usePullToRefresh(isFetching, reload);

  // The id is taken from the review itself, or from its nested item if IDItem is undefined; with
  // neither, the press does nothing. The callback is memoised so that the memoised cards are not
  // drawn again with each change in the store.
  const viewProduct = useCallback(
    ({ item, IDItem: idItem = item?.IDItem }: MyReview) =>
      idItem && navigation.push('ProductDetailScreen', { idItem }),
    [navigation],
  );

  return {
    reviews: payload.data,
    isLoading: Boolean(isFetching),
    failure: isFailure ? { message: error?.message, onRetry: reload } : undefined,
    pull,
    viewProduct,
    goHome: () => navigation.navigate('BERANDA'),
    loadMore() {
      // Asks without naming a page, and only when the last answer announced more and no request is
      // running.
      if (payload.meta.hasMore && !isFetching) dispatch(MyReviewActions.myReviewRequest(undefined));
    },
  };
}
