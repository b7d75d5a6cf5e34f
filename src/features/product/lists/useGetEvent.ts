/*
 * Loads an event's products page by page into one list, with `take` joining each answer to the
 * state that `useListState` holds.
 */
import type { ErrorListener } from '@/core/errors/AppError';
import { GetEventDocument, type GetEventQuery } from '@/graphql/generated/operations';
import type { EventEntry } from '../model/converters';
import type { ProductListState } from './ProductListState';
import { useListState } from './useListState';

type State = ProductListState<EventEntry>;

function take({ getEvent: { edges, pageInfo, detail } }: GetEventQuery, held: State | undefined): State {
  // An answer without page numbers counts as page 0 and starts the list afresh.
  if ((pageInfo?.currentPage ?? 0) <= 1)
    return { data: edges, meta: pageInfo, eventDetail: detail, loading: false };
  const earlier = held?.data ?? [];
  // A page that comes twice adds nothing.
  const added = edges.filter((entry) => !earlier.some(({ id }) => id === entry.id));
  // Spreading `held` first carries over the first page's `eventDetail`.
  return { ...held, data: [...earlier, ...added], meta: pageInfo, loading: false };
}

export function useGetEvent(listener?: ErrorListener) {
  return useListState(GetEventDocument, take, listener);
}
