import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { jump } from '@/features/links/jump';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { type Brand, type BrandSort, BrandsActions } from '@/state/catalogue/brands';

const PAGE_SIZE = 8;

/** Asks for nothing on opening: the home, which leads here, has loaded the first page. */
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

  const getBrands = (query: { page?: number; sort?: BrandSort | null }) =>
    void dispatch(BrandsActions.brandsRequest({ limit: PAGE_SIZE, ...query }));
  const refresh = () => getBrands({ page: 1 });
  // The next visit starts from the first page in the default order.
  useOnMount(() => refresh);

  return {
    brands,
    isFetching,
    refresh,
    failure: isFailure
      ? {
          message: error?.message,
          onRetry: () => dispatch(BrandsActions.brandsRequest(lastRequest ?? undefined)),
        }
      : undefined,
    loadMore() {
      if (isFetching === false && meta.hasMore) {
        getBrands({ sort: lastRequest?.sort ?? null });
      }
    },
    openBrand: useLatestCallback((brand: Brand) => void jump(navigation, brand.deeplink)),
    chosenSort,
    isSortOpen,
    setIsSortOpen,
    chooseSort(sort: BrandSort) {
      setIsSortOpen(false);
      setChosenSort(sort);
      getBrands({ page: 1, sort });
    },
  };
}
