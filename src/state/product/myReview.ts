import { put } from 'redux-saga/effects';
import { AppSettings } from '@/config/AppSettings';
import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { NO_PAGES, type PageRequest, pageQuery, withPage } from '@/state/paging';
import type { PagedBody } from '@/state/restBody';
import { onSignOut, untilSignOut } from '@/state/signOut';

export interface MyReview {
  readonly IDReview: number;
  readonly item: { readonly IDItem: number } | null;
  readonly product: { readonly Name: string } | null;
  /** The number of stars, unscaled. */
  readonly Rating: number;
  readonly Title: string;
  readonly Content: string;
  readonly total_helpful: number;
  readonly createdAt: string | number;
}

const INITIAL_STATE: RequestState<PageRequest | undefined, PagedBody<MyReview>> = {
  ...IDLE,
  payload: NO_PAGES,
};

declare module '@/core/store/RootState' {
  interface RootState {
    myReview: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('myReview', INITIAL_STATE, { handlers: (on) => onSignOut(on, INITIAL_STATE) });

export const { actions: MyReviewActions, types: MyReviewTypes, reducer: myReviewReducer } = slice;

const MyReviewSelectors = {
  getDataReviews: (state: RootState) => state.myReview.payload.data,
  getMetaReviews: (state: RootState) => state.myReview.payload.meta,
};

export const getMyReview = untilSignOut(
  guarded(slice.failure, function* (api, { data }: ReturnType<typeof slice.request>) {
    const meta = yield* read(MyReviewSelectors.getMetaReviews);
    const query = pageQuery(data, meta, AppSettings.limitMyReview);
    const body = yield* fetchBody<PagedBody<MyReview>>((token) => api.getMyReview(query, token));
    const stored = { data: yield* read(MyReviewSelectors.getDataReviews), meta };
    yield put(slice.success(withPage(stored, query.page, body)));
  }),
);
