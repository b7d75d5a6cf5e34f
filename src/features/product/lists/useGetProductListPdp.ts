/*
 * Loads a single batch of products through `useListState`: each answer replaces the entries held,
 * and the listener gets the bare `getProductList` rather than the whole answer.
 */
import type { DataHookListener } from '@/core/view-model/useOperation';
import { GetProductListPdpDocument, type GetProductListPdpQuery } from '@/graphql/generated/operations';
import { useListState } from './useListState';

const take = ({ getProductList }: GetProductListPdpQuery) => ({ data: getProductList.edges, loading: false });

export function useGetProductListPdp(listener?: DataHookListener<GetProductListPdpQuery['getProductList']>) {
  return useListState(GetProductListPdpDocument, take, {
    onSuccess: ({ getProductList }) => listener?.onSuccess?.(getProductList),
    onError: listener?.onError,
  });
}
