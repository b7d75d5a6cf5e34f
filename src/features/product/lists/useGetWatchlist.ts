/*
 * Loads the watchlist page by page through `useListState`, where `take` chooses between joining an
 * answer to the entries held and starting afresh.
 */
import type { ErrorListener } from '@/core/errors/AppError';
import { requestedPage } from '@/core/view-model/connection';
import {
  GetWatchListDocument,
  type GetWatchListQuery,
  type GetWatchListQueryVariables,
} from '@/graphql/generated/operations';
import type { ProductListState } from './ProductListState';
import { useListState } from './useListState';

export type WatchlistEntry = GetWatchListQuery['getWatchlist']['edges'][number];
type State = ProductListState<WatchlistEntry>;

function take(answer: GetWatchListQuery, held: State | undefined, asked: GetWatchListQueryVariables): State {
  const { edges, pageInfo, deletedCount } = answer.getWatchlist;
  // The requested page decides here, and a later page is joined only to a list that has entries.
  // `held` carries `deletedCount` on from the first page, as a later answer's count is not read.
  return held?.data.length && requestedPage(asked) > 1
    ? { ...held, data: [...held.data, ...edges], meta: pageInfo }
    : { data: edges, meta: pageInfo, loading: false, deletedCount: deletedCount ?? 0 };
}

export function useGetWatchlist(listener?: ErrorListener) {
  return useListState(GetWatchListDocument, take, listener);
}
