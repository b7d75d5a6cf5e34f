/*
 * Loads the list of brands page by page and keeps the collected brands with their paging details
 * in the `brands` state. A request action carries the wanted page and sort order; the worker turns
 * it into a query, fetches the page, combines it with the stored list and puts a success action.
 * The stored `meta` feeds the next query, so list and `meta` have to change together.
 */
import { put } from 'redux-saga/effects';
import { AppSettings } from '@/config/AppSettings';
import type { AppError } from '@/core/errors/AppError';
import { optional, type Read, record, text } from '@/core/rest/readers';
import { createActions, typesOf, withData, withError } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, IDLE, type RequestState, request, success } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { webPicture } from '@/state/links';
import { NO_PAGES, type PageMeta, type PageRequest, pageQuery, withPage } from '@/state/paging';
import { pagedBody, target } from '@/state/restBody';

const brand = record({
  /** Absolute, unlike `brand.image`, which is a path on the web site. */
  image: webPicture,
  deeplink: optional(target),
  brand: record({ Name: text, image: text }),
});
export type Brand = Read<typeof brand>;

export type BrandSort = 'default' | 'alphabet';

type BrandsQuery = (PageRequest & { readonly sort?: BrandSort | null }) | undefined;

const INITIAL_STATE: RequestState<BrandsQuery, readonly Brand[]> & { readonly meta: PageMeta } = {
  ...IDLE,
  payload: NO_PAGES.data,
  meta: NO_PAGES.meta,
};

declare module '@/core/store/RootState' {
  interface RootState {
    brands: typeof INITIAL_STATE;
  }
}

export const BrandsActions = createActions({
  brandsRequest: withData<BrandsQuery>(),
  // Carries the whole list after combining, not just the fetched page, along with the `meta` that
  // belongs to it.
  brandsSuccess: (payload: readonly Brand[], meta: PageMeta) => ({ payload, meta }),
  brandsFailure: withError<AppError>(),
});
export const BrandsTypes = typesOf(BrandsActions);
const { brandsRequest, brandsSuccess, brandsFailure } = BrandsActions;

export const brandsReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(brandsRequest, request);
  // `meta` is a field that this state adds to the common request state, so it is set here beside
  // what `success` returns.
  on(brandsSuccess, (state, action) => ({ ...success(state, action), meta: action.meta }));
  on(brandsFailure, failure);
});

const BrandsSelectors = {
  getListBrands: (state: RootState) => state.brands.payload,
  getMetaBrands: (state: RootState) => state.brands.meta,
};

/**
 * Nothing is caught in here; an error thrown on the way leaves the stored pages alone and is left
 * to `guarded`, which holds the failure creator.
 */
export const getBrands = guarded(brandsFailure, function* (api, { data }: { data: BrandsQuery }) {
  const meta = yield* read(BrandsSelectors.getMetaBrands);
  // A request without data, or with a sort of null, is sent with the sort 'default'.
  const query = { ...pageQuery(data, meta, AppSettings.limitBrands), sort: data?.sort ?? 'default' };
  const body = yield* fetchBody(() => api.getBrandsData(query), pagedBody(brand));
  // The list is read after the answer has come, while `meta` is still the one from which the query
  // was built.
  const stored = { data: yield* read(BrandsSelectors.getListBrands), meta };
  const pages = withPage(stored, query.page, body);
  yield put(brandsSuccess(pages.data, pages.meta));
});
