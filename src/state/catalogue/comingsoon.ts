/*
 * Loads products that are yet to be launched, page by page, into the `comingsoon` state. The
 * worker itself joins the pages, so the success action carries the full list and the reducer only
 * has to store it.
 */
import { put } from 'redux-saga/effects';
import { AppSettings } from '@/config/AppSettings';
import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import type { PageRequest } from '@/state/paging';
import { launchEntry, type RestLaunchEntry } from '@/state/product/restProduct';
import { type PagedBody, pagedBody } from '@/state/restBody';

const INITIAL_STATE: RequestState<PageRequest | undefined, PagedBody<RestLaunchEntry>> = {
  ...IDLE,
  payload: { data: [], meta: { page: 0, total: 0 } },
};

declare module '@/core/store/RootState' {
  interface RootState {
    comingsoon: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('comingSoon', INITIAL_STATE, { onRequest: { isFailure: false } });

export const { actions: ComingSoonActions, types: ComingSoonTypes, reducer: comingsoonReducer } = slice;

const ComingSoonSelectors = {
  getComingSoon: (state: RootState) => state.comingsoon.payload.data,
  getComingSoonMeta: (state: RootState) => state.comingsoon.payload.meta,
};

export const getComingSoon = guarded(
  slice.failure,
  function* (api, { data }: ReturnType<typeof slice.request>) {
    const stored = yield* read(ComingSoonSelectors.getComingSoon);
    // A request without data asks for page 1 with the limit from the app's settings.
    const query = { page: data?.page ?? 1, limit: data?.limit ?? AppSettings.limitProductSearch };
    const body = yield* fetchBody(() => api.getComingSoon(query), pagedBody(launchEntry));
    // Page 1 replaces the list, which makes it a refresh; a later page is appended. With 10
    // entries stored, a page 2 of 10 gives 20. Entries are not compared, so pages should be
    // requested in order and once each.
    yield put(slice.success(query.page === 1 ? body : { data: [...stored, ...body.data], meta: body.meta }));
  },
);
