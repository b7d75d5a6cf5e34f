/*
 * Loads a product list page by page: `useListState` sends the query, `take` joins the answer to
 * the entries held, and the caller's `onSuccess` gets the bare list rather than the whole answer.
 */
import type { DataHookListener } from '@/core/view-model/useOperation';
import { GetProductListDocument, type GetProductListQuery } from '@/graphql/generated/operations';
import type { ProductListEntry } from '../model/ProductUi';
import type { ProductListState } from './ProductListState';
import { useListState } from './useListState';

type ProductListAnswer = GetProductListQuery['getProductList'];
type State = ProductListState<ProductListEntry>;

// Nothing reads these pages back, and they hold no record that another query shares.
const UNCACHED = { fetchPolicy: 'no-cache' } as const;

function take({ getProductList }: GetProductListQuery, held: State | undefined): State {
  const { edges, pageInfo, filter, mainFilter } = getProductList;
  // The answer's page number decides, not the one asked for; without it the page replaces the
  // list. Joined pages are not checked for duplicates.
  const earlier = (pageInfo?.currentPage ?? 0) > 1 ? (held?.data ?? []) : [];
  return { data: [...earlier, ...edges], meta: pageInfo, loading: false, filter, mainFilter };
}

export function useGetProductList({ onSuccess, onError }: DataHookListener<ProductListAnswer> = {}) {
  return useListState(
    GetProductListDocument,
    take,
    {
      onSuccess: ({ getProductList }) => onSuccess?.(getProductList),
      onError,
    },
    UNCACHED,
  );
}
