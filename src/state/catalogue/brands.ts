import { put } from 'redux-saga/effects';
import { AppSettings } from '@/config/AppSettings';
import type { AppError } from '@/core/errors/AppError';
import { createActions, typesOf, withData, withError } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, IDLE, type RequestState, request, success } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { withAbsoluteImage } from '@/state/links';
import { type PageRequest, pageQuery } from '@/state/paging';
import type { PagedBody, PageMeta, RestTarget } from '@/state/restBody';

export interface Brand {
  /** Absolute, unlike `brand.image`, which is a path on the web site. */
  readonly image: string;
  readonly deeplink?: RestTarget | null;
  readonly brand: { readonly Name: string; readonly image: string };
}

export type BrandSort = 'default' | 'alphabet';

type BrandsQuery = (PageRequest & { readonly sort?: BrandSort | null }) | undefined;

const INITIAL_STATE: RequestState<BrandsQuery, readonly Brand[]> & { readonly meta: PageMeta } = {
  ...IDLE,
  payload: [],
  meta: { page: 0 },
};

declare module '@/core/store/RootState' {
  interface RootState {
    brands: typeof INITIAL_STATE;
  }
}

export const BrandsActions = createActions({
  brandsRequest: withData<BrandsQuery>(),
  brandsSuccess: (payload: readonly Brand[], meta: PageMeta) => ({ payload, meta }),
  brandsFailure: withError<AppError>(),
});
export const BrandsTypes = typesOf(BrandsActions);
const { brandsRequest, brandsSuccess, brandsFailure } = BrandsActions;

export const brandsReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(brandsRequest, request);
  on(brandsSuccess, (state, action) => ({ ...success(state, action), meta: action.meta }));
  on(brandsFailure, failure);
});

const BrandsSelectors = {
  getListBrands: (state: RootState) => state.brands.payload,
  getMetaBrands: (state: RootState) => state.brands.meta,
};

export const getBrands = guarded(brandsFailure, function* (api, { data }: { data: BrandsQuery }) {
  const meta = yield* read(BrandsSelectors.getMetaBrands);
  const query = { ...pageQuery(data, meta, AppSettings.limitBrands), sort: data?.sort ?? 'default' };
  const body = yield* fetchBody<PagedBody<Brand>>(() => api.getBrandsData(query));
  const earlier = data?.page === 1 ? [] : yield* read(BrandsSelectors.getListBrands);
  yield put(brandsSuccess([...earlier, ...body.data.map(withAbsoluteImage)], body.meta));
});
