import { useMemo } from 'react';
import { AppSettings } from '@/config/AppSettings';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useProductComingSoonGraphql, useProductWhatsNew } from '@/features/product/lists/olderHomeLists';
import { useProductJustArrived } from '@/features/product/lists/useProductJustArrived';
import {
  fromComingSoonGraphQlToProductUi,
  fromProductListGraphqlToProductUi,
} from '@/features/product/model/converters';
import type { ProductUi } from '@/features/product/model/ProductUi';
import { fromComingSoonToProductUi } from '@/features/product/model/restConverters';
import { ComingSoonActions } from '@/state/catalogue/comingsoon';

export interface ProductRow {
  products: readonly ProductUi[] | undefined;
  isLoading: boolean | null | undefined;
  reload(): void;
}

export function useJustArrivedRow(): ProductRow {
  const [request, { data, loading } = {}] = useProductJustArrived();
  return {
    products: useMemo(() => data?.map(fromProductListGraphqlToProductUi), [data]),
    isLoading: loading,
    reload: () => request({ page: 1, limit: AppSettings.limitProductSearch }),
  };
}

export function useWhatsNewRow(): ProductRow {
  const [request, { data, loading }] = useProductWhatsNew();
  return {
    products: useMemo(() => data?.map((entry) => fromComingSoonToProductUi(entry)), [data]),
    isLoading: loading,
    reload: () => request(),
  };
}

export function useComingSoonRow(): ProductRow {
  const dispatch = useAppDispatch();
  const slice = useAppSelector((state) => state.comingsoon);
  const [request, { productComingSoon, isLoadingProductComingSoon }] = useProductComingSoonGraphql();
  const entries = slice.payload.data;

  const products = useMemo(
    () =>
      FeatureFlags.plp_coming_soon
        ? productComingSoon?.edges.map(fromComingSoonGraphQlToProductUi)
        : entries.map((entry) => fromComingSoonToProductUi(entry)),
    [productComingSoon, entries],
  );

  return FeatureFlags.plp_coming_soon
    ? { products, isLoading: isLoadingProductComingSoon, reload: () => request({ limit: 11 }) }
    : {
        products,
        isLoading: slice.isFetching,
        reload: () => void dispatch(ComingSoonActions.comingSoonRequest()),
      };
}
