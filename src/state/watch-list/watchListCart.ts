/*
 * Loads a short strip of the watch list into a slice of its own, so that it never disturbs the
 * pages of the full list. The worker takes no query from its action: it asks for the same page
 * each time, and `keepActive` filters the answer on its way into the state.
 */
import { put } from 'redux-saga/effects';
import { typesOf, withData, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, request, requestActions } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { withPage } from '@/state/paging';
import {
  EMPTY_WATCH_LIST,
  keepActive,
  type WatchListPage,
  type WatchListState,
  watchListBody,
} from './watchListEntries';

/**
 * The limit counts entries before filtering: if two of five are inactive, the strip shows three.
 */
const STRIP = { page: 1, limit: 5 };

const INITIAL_STATE: WatchListState<object | undefined> = EMPTY_WATCH_LIST;

declare module '@/core/store/RootState' {
  interface RootState {
    watchListCart: typeof INITIAL_STATE;
  }
}

const loading = requestActions('watchListCart', withData<object | undefined>(), withPayload<WatchListPage>());

export const WatchListCartActions = loading.actions;
export const WatchListCartTypes = typesOf(WatchListCartActions);

export const watchListCartReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(loading.request, request);
  on(loading.success, keepActive);
  on(loading.failure, failure);
});

export const WatchListCartSelectors = {
  getListWatched: (state: RootState) => state.watchListCart.payload.data,
  getMetaWatched: (state: RootState) => state.watchListCart.payload.meta,
};

export const getWatchListCart = guarded(loading.failure, function* (api) {
  const meta = yield* read(WatchListCartSelectors.getMetaWatched);
  const body = yield* fetchBody((token) => api.getWatchList(STRIP, token), watchListBody);
  // The stored list is passed as empty, so a repeated load cannot append to the strip's earlier
  // entries.
  yield put(loading.success(withPage({ data: [], meta }, STRIP.page, body)));
});
