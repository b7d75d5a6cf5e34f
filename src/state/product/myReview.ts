/*
 * Loads the member's own reviews page by page and joins them in the store. The saga works out the
 * page from the stored meta, fetches it, and lets `withPage` merge the answer with the stored
 * entries. An empty answer keeps the entries and does not move the page on.
 */
import { put } from 'redux-saga/effects';
import { AppSettings } from '@/config/AppSettings';
import { needed, number, optional, type Read, record, text, textOrNumber } from '@/core/rest/readers';
import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { NO_PAGES, type PageRequest, type Pages, pageQuery, withPage } from '@/state/paging';
import { pagedBody } from '@/state/restBody';

const review = record({
  IDReview: number,
  /** The product's; some answers hold it in `item`. */
  IDItem: number,
  item: optional(record({ IDItem: needed(number) })),
  product: optional(record({ Name: text })),
  /** The number of stars, unscaled. */
  Rating: number,
  Title: text,
  Content: text,
  total_helpful: number,
  createdAt: textOrNumber,
});
export type MyReview = Read<typeof review>;

/**
 * `NO_PAGES` holds page 0, so the first request without a page asks for page 1.
 */
const INITIAL_STATE: RequestState<PageRequest | undefined, Pages<MyReview>> = {
  ...IDLE,
  payload: NO_PAGES,
};

declare module '@/core/store/RootState' {
  interface RootState {
    myReview: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('myReview', INITIAL_STATE);

export const { actions: MyReviewActions, types: MyReviewTypes, reducer: myReviewReducer } = slice;

const MyReviewSelectors = {
  getDataReviews: (state: RootState) => state.myReview.payload.data,
  getMetaReviews: (state: RootState) => state.myReview.payload.meta,
};

export const getMyReview = guarded(
  slice.failure,
  function* (api, { data }: ReturnType<typeof slice.request>) {
    const meta = yield* read(MyReviewSelectors.getMetaReviews);
    // With page 2 stored, a request that names no page asks for page 3. A page or limit that is
    // missing, zero or negative falls back to the default.
    const query = pageQuery(data, meta, AppSettings.limitMyReview);
    const body = yield* fetchBody((token) => api.getMyReview(query, token), pagedBody(review));
    // The entries are read after the fetch, so the new page is joined to the list as it stands
    // when the answer arrives.
    const stored = { data: yield* read(MyReviewSelectors.getDataReviews), meta };
    // Page 1 replaces the list, and later pages are appended. If page 3 comes back empty, page 2
    // is stored and `hasMore` is false.
    yield put(slice.success(withPage(stored, query.page, body)));
  },
);
