/*
 * Reads the brands from the store and dispatches the requests that fill it. The store also keeps
 * the last request, which lets `retry` repeat it unchanged and `loadMore` carry on in the same
 * order. The sort choice and the popup's visibility are local to one visit.
 */
import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { jump } from '@/features/links/jump';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { type Brand, type BrandSort, BrandsActions } from '@/state/catalogue/brands';

/**
 * Fills two rows of the screen's four columns.
 */
const PAGE_SIZE = 8;

/** The home, which leads here, has asked for the first page. */
export function useBrandList() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const {
    payload: brands,
    meta,
    data: lastRequest,
    isFetching,
    isFailure,
    error,
  } = useAppSelector((state) => state.brands);
  const [chosenSort, setChosenSort] = useState<BrandSort>('default');
  const [isSortOpen, setIsSortOpen] = useState(false);

  // `query` is spread last, so it may override the limit. `loadMore` names no page, which leaves
  // the choice of the next one to the receiver of the action.
  const getBrands = (query: { page?: number; sort?: BrandSort | null }) =>
    void dispatch(BrandsActions.brandsRequest({ limit: PAGE_SIZE, ...query }));
  const refresh = () => getBrands({ page: 1 });
  const retry = () => void dispatch(BrandsActions.brandsRequest(lastRequest ?? undefined));
  // Retries only after a failure that is no longer being fetched; otherwise there is nothing to do
  // on return.
  useOnReturn(isFailure && !isFetching ? retry : undefined);
  // The next visit starts from the first page in the default order.
  useOnMount(() => refresh);

  return {
    brands,
    isFetching,
    refresh,
    failure: isFailure ? { message: error?.message, onRetry: retry } : undefined,
    loadMore() {
      // After a failure, the brands held may be in another order.
      if (isFetching === false && !isFailure && meta.hasMore) {
        getBrands({ sort: lastRequest?.sort ?? null });
      }
    },
    openBrand: useLatestCallback((brand: Brand) => void jump(navigation, brand.deeplink)),
    chosenSort,
    isSortOpen,
    setIsSortOpen,
    // Another order makes the held pages useless for paging, so it starts over at page 1.
    // `loadMore` then picks the sort up from the stored request.
    chooseSort(sort: BrandSort) {
      setIsSortOpen(false);
      setChosenSort(sort);
      getBrands({ page: 1, sort });
    },
  };
}
