import type { Read } from '@/core/rest/readers';
import { IDLE, type RequestState, success } from '@/core/store/requestSlice';
import { NO_PAGES, type Pages } from '@/state/paging';
import { watchListEntry } from '@/state/product/restProduct';
import { pagedBody } from '@/state/restBody';

export type WatchListPage = Pages<Read<typeof watchListEntry>>;
export const watchListBody = pagedBody(watchListEntry);

export interface WatchListState<Data> extends RequestState<Data, WatchListPage> {
  /** The products left out of `payload` since the last first page. */
  readonly inActiveItemIds: readonly number[];
}

export const EMPTY_WATCH_LIST = { ...IDLE, isFetching: false, payload: NO_PAGES, inActiveItemIds: [] };

/** The success handler of both watch lists, which keep only the products still on sale. */
export function keepActive(state: WatchListState<unknown>, { payload }: { payload: WatchListPage }) {
  const earlier = payload.meta.page <= 1 ? [] : state.inActiveItemIds;
  const inactive = payload.data.filter((entry) => entry.isActive === false);
  const data = payload.data.filter((entry) => entry.isActive !== false);
  return {
    ...success(state, { payload: { ...payload, data } }),
    inActiveItemIds: [...earlier, ...inactive.map((entry) => entry.item.IDItem)],
  };
}
