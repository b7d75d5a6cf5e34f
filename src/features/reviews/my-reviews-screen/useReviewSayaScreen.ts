import { useCallback } from 'react';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { type MyReview, MyReviewActions } from '@/state/product/myReview';

/** The first page was loaded at start-up or at sign-in, so opening the screen asks for nothing. */
export function useReviewSayaScreen() {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { isFetching, payload } = useAppSelector((state) => state.myReview);
  const pull = usePullToRefresh(isFetching, () => dispatch(MyReviewActions.myReviewRequest({ page: 1 })));

  const viewProduct = useCallback(
    ({ item }: MyReview) => navigation.push('ProductDetailScreen', { idItem: item.IDItem }),
    [navigation],
  );

  return {
    reviews: payload.data,
    isLoadingMore: Boolean(isFetching) && payload.data.length > 0,
    pull,
    viewProduct,
    goHome: () => navigation.navigate('BERANDA'),
    loadMore() {
      const hasMore = payload.data.length < (payload.meta.total ?? 0);
      if (hasMore && !isFetching) dispatch(MyReviewActions.myReviewRequest(undefined));
    },
  };
}
