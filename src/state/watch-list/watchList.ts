/*
 * Keeps the member's watch list page by page and carries out additions to it and removals from it.
 * A request action starts one of the three workers below, which calls the API and puts a success
 * or failure action that the reducer turns into new fields. The list's own read fails through a
 * separate action, so that it cannot end the progress of a change. The two changes also write to
 * the product detail slice, to keep its `watched` mark in step with the list.
 */
import { put } from 'redux-saga/effects';
import { AppSettings } from '@/config/AppSettings';
import type { AppError } from '@/core/errors/AppError';
import { createActions, typesOf, withData, withError, withNothing, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, request } from '@/core/store/requestSlice';
import { fetchBody, guarded, read, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { outdating } from '@/core/view-model/staleQueries';
import { GetWatchListDocument } from '@/graphql/generated/operations';
import { type PageRequest, pageQuery, withPage } from '@/state/paging';
import { DetailProductActions, DetailProductSelectors } from '@/state/product/detailProduct';
import {
  EMPTY_WATCH_LIST,
  keepActive,
  type WatchListPage,
  type WatchListState,
  watchListBody,
} from './watchListEntries';

type Query = PageRequest | undefined;

interface Addition {
  /** The legacy item id. */
  readonly product_id: number;
}

/**
 * A removal names its item by `IDItem`, an addition by `product_id`. Both objects go to the API as
 * they are, so these field names belong to the request.
 */
interface Removal {
  readonly IDItem: number;
}

/**
 * The inherited `data` is one field for all three requests and holds what the latest of them asked
 * for. The two flags are separate from the read's own progress, so a view can tell a change from a
 * load.
 */
interface State extends WatchListState<Query | Addition | Removal> {
  readonly isFetchingAddToList: boolean;
  readonly isFetchingDelete: boolean;
}

const INITIAL_STATE: State = { ...EMPTY_WATCH_LIST, isFetchingAddToList: false, isFetchingDelete: false };

/**
 * Adds the slice to the shared state type by declaration merging. The field's name must equal the
 * key in `stateReducers`.
 */
declare module '@/core/store/RootState' {
  interface RootState {
    watchList: typeof INITIAL_STATE;
  }
}

export const WatchListActions = createActions({
  watchListRequest: withData<Query>(),
  watchListAddRequest: withData<Addition>(),
  watchListDeleteRequest: withData<Removal>(),
  watchListSuccess: withPayload<WatchListPage>(),
  watchListAddSuccess: withNothing,
  watchListDeleteSuccess: withNothing,
  watchListFailure: withError<AppError>(),
});
export const WatchListTypes = typesOf(WatchListActions);
const { watchListRequest, watchListSuccess, watchListDeleteSuccess, watchListFailure } = WatchListActions;
/** Of the list's own request, which may end while a change is under way. */
const { watchListReadFailure } = createActions({ watchListReadFailure: withError<AppError>() });

/**
 * Spread into the success of a change, so that the error of an earlier attempt does not outlive
 * it.
 */
const NO_FAILURE = { isFailure: false, error: null };

export const watchListReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(watchListRequest, request);
  on(WatchListActions.watchListAddRequest, (_state, { data }) => ({ isFetchingAddToList: true, data }));
  on(WatchListActions.watchListDeleteRequest, (_state, { data }) => ({ isFetchingDelete: true, data }));
  on(watchListSuccess, keepActive);
  on(WatchListActions.watchListAddSuccess, () => ({ ...NO_FAILURE, isFetchingAddToList: false }));
  on(watchListDeleteSuccess, () => ({ ...NO_FAILURE, isFetchingDelete: false }));
  on(watchListReadFailure, failure);
  // The action does not say which change failed, so both flags are lowered.
  on(watchListFailure, (state, action) => ({
    ...failure(state, action),
    isFetchingAddToList: false,
    isFetchingDelete: false,
  }));
});

const WatchListSelectors = {
  getListWatched: (state: RootState) => state.watchList.payload.data,
  getMetaWatched: (state: RootState) => state.watchList.payload.meta,
};

/**
 * `meta` is read before the call because the page to ask for is worked out from it. The list is
 * read only after the answer has come, so the new page joins the list as it is by then.
 */
export const getWatchList = guarded(watchListReadFailure, function* (api, { data }: { data: Query }) {
  const meta = yield* read(WatchListSelectors.getMetaWatched);
  const query = pageQuery(data, meta, AppSettings.limitWatchList);
  const body = yield* fetchBody((token) => api.getWatchList(query, token), watchListBody);
  const stored = { data: yield* read(WatchListSelectors.getListWatched), meta };
  yield put(watchListSuccess(withPage(stored, query.page, body)));
});

/**
 * Puts the held detail back with only `watched` replaced. The callers run it after the API call,
 * so a failed change leaves the mark alone.
 */
function* markDetail(watched: boolean): Steps {
  const detail = yield* read(DetailProductSelectors.getDetailData);
  yield put(DetailProductActions.detailProductSuccess({ data: { ...detail, watched } }));
}

export const addWatchList = guarded(watchListFailure, function* (api, { data }: { data: Addition }) {
  yield* fetchBody((token) => outdating([GetWatchListDocument], api.addWatchList(data, token)));
  yield* markDetail(true);
  yield put(WatchListActions.watchListAddSuccess());
  // Asks for the first page again to bring the new entry in. `keepActive` then starts its list of
  // left-out ids afresh.
  yield put(watchListRequest({ page: 1 }));
});

/**
 * Unlike an addition, this does not request the list again, and the reducer leaves `payload` as it
 * was.
 */
export const deleteWatchList = guarded(watchListFailure, function* (api, { data }: { data: Removal }) {
  yield* fetchBody((token) => outdating([GetWatchListDocument], api.deleteWatchList(data, token)));
  yield* markDetail(false);
  yield put(watchListDeleteSuccess());
});
