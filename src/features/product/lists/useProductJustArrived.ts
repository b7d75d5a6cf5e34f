/*
 * Serves the newest products from GraphQL or REST, as a feature flag chooses, behind one tuple of
 * request and state. Both sources shape their answers into the fields of `ProductListState`, so
 * the caller need not know which one replied. The state is undefined before loading begins, and a
 * later page replaces the one before.
 */
import { useCallback, useMemo } from 'react';
import { AppSettings } from '@/config/AppSettings';
import { FeatureFlags } from '@/config/FeatureFlags';
import { RestServices } from '@/core/rest/RestServices';
import { createViewModel } from '@/core/view-model/createViewModel';
import { useOperation } from '@/core/view-model/useOperation';
import { GetProductListDocument, type GetProductListQueryVariables } from '@/graphql/generated/operations';
import { launchEntry } from '@/state/product/restProduct';
import { rows } from '@/state/restBody';
import type { ProductListEntry } from '../model/ProductUi';
import { toProductListEntry } from '../model/restConverters';
import type { ProductListState } from './ProductListState';

const DEFAULT_LIMIT = 11;

type JustArrived = readonly [
  request: (params?: GetProductListQueryVariables) => void,
  state: Partial<ProductListState<ProductListEntry>> | undefined,
];

function useGraphqlSource(): JustArrived {
  const [send, { called, loading, data, previousData, error }] = useOperation(GetProductListDocument);
  // Sort and list type come after the params, so a caller cannot override them; the limit can be,
  // and is 11 otherwise.
  const request = useCallback<JustArrived[0]>(
    (params) =>
      void send({
        ...params,
        productListSort: 'NEWEST',
        productListType: 'JUST_ARRIVED',
        limit: params?.limit ?? DEFAULT_LIMIT,
      }),
    [send],
  );
  const list = (data ?? previousData)?.getProductList;
  const state = useMemo(() => {
    if (!called) return undefined;
    // A failure drops the entries from this state, so a caller that wants them must have kept
    // them.
    if (error) return { loading, error };
    return { loading, data: list?.edges, meta: list?.pageInfo, countdown: list?.countdown };
  }, [called, loading, error, list]);
  return [request, state];
}

function useRestSource(): JustArrived {
  // Page 2 with limit 10 and total 12 gives a `totalPage` of 2 and no next page, since 20 is not
  // below 12. A missing total counts as 0, which also means no next page.
  const [request, { loading, data, error }] = createViewModel({
    service: (query?: object) => RestServices.products.discovery.justArrived(query),
    param: { page: 1, limit: AppSettings.limitProductSearch },
    // A record, not a list, so that the view model does not append the pages.
    transform: (entries, { page = 1, limit = AppSettings.limitProductSearch, total = 0 } = {}) => ({
      data: rows(launchEntry)(entries).map(toProductListEntry),
      meta: {
        currentPage: page,
        limit,
        total,
        totalPage: Math.ceil(total / limit),
        hasNextPage: page * limit < total,
        hasPreviousPage: page > 1,
      },
    }),
  });
  const state = useMemo(
    () => (loading === undefined ? undefined : { ...data, loading, error }),
    [loading, data, error],
  );
  return [request, state];
}

/** Holds the last page only; the home joins the pages itself. */
export function useProductJustArrived(): JustArrived {
  // Both hooks run on every render, since React needs the same hooks in the same order; the flag
  // picks only the result.
  const graphql = useGraphqlSource();
  const rest = useRestSource();
  return FeatureFlags.regional_price ? graphql : rest;
}
