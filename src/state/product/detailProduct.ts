/*
 * Loads a product's detail page and records the visit on the way. The saga first notes the opened
 * page in `detailRoute`, then fetches the product, adds it to the last seen list and stores the
 * flattened detail. Errors pass through `toFailure`, which gives a missing login its own action.
 */
import { put } from 'redux-saga/effects';
import { NO_IMAGE } from '@/config/constants';
import type { AppError } from '@/core/errors/AppError';
import { optional, record } from '@/core/rest/readers';
import { LoginSelectors } from '@/core/session/login';
import { createActions, typesOf, withError } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, read, type Steps } from '@/core/store/requestWorker';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import type { RestBody } from '@/state/restBody';
import { DetailRouteActions, DetailRouteSelectors } from './detailRoute';
import { LastSeenActions, LastSeenSelectors, withLastSeen } from './lastSeen';
import { fromProductDetailResponseToUi, type LegacyProductDetail } from './productDetailConverter';
import { productDetail, type RestProductDetail } from './restProduct';

/**
 * `isOpenVariant` and `type` also decide whether the visit is recorded as a route.
 */
interface DetailQuery {
  readonly id: number;
  readonly isOpenVariant?: boolean;
  readonly type?: string | null;
  readonly isCartActions?: boolean;
}

const NO_DETAIL = { data: null };

/** A watch-list change stores `watched` alone when no product was loaded. */
const INITIAL_STATE: RequestState<DetailQuery, RestBody<Partial<LegacyProductDetail> | null>> = {
  ...IDLE,
  payload: NO_DETAIL,
};

declare module '@/core/store/RootState' {
  interface RootState {
    detailProduct: typeof INITIAL_STATE;
  }
}

/**
 * Kept apart from the usual failure so that a missing login can be told from other errors.
 */
const refusal = createActions({ detailProductFailureToken: withError<AppError>() });

const slice = requestSlice('detailProduct', INITIAL_STATE, {
  onRequest: { payload: NO_DETAIL, isFailure: false },
  onFailure: { payload: NO_DETAIL },
  // `isFailure` is not set here, so it keeps the false that the request gave it, while `error`
  // holds the reason.
  handlers: (on) =>
    on(refusal.detailProductFailureToken, (_state, { error }) => ({
      isFetching: false,
      error,
      payload: NO_DETAIL,
    })),
});

export const DetailProductActions = { ...slice.actions, ...refusal };
export const DetailProductTypes = typesOf(DetailProductActions);
export const detailProductReducer = slice.reducer;

export const DetailProductSelectors = {
  getDetailData: (state: RootState) => state.detailProduct.payload.data,
};

function* rememberRoute({ id, isOpenVariant, type }: DetailQuery): Steps {
  // An id of 0, a variant being opened and a stock query leave the list of routes as it is.
  if (!id || isOpenVariant || type === 'stock') return;
  const screenId = getCurrentRouteFromState(yield* read(LoginSelectors.getNav))?.key;
  const routes = yield* read(DetailRouteSelectors.getRoute);
  const top = routes.at(-1);
  // Loading the same product again on the same screen adds no second entry. Just the top is
  // compared, so opening A, B and then A on a new screen gives three entries.
  if (top?.productId === id && top.screenId === screenId) return;
  yield put(DetailRouteActions.saveDetailRoute([...routes, { screenId, productId: id }]));
}

/**
 * An answer without a product, or with an item id of 0, leaves the list unchanged.
 */
function* rememberSeen(detail: RestProductDetail | undefined): Steps {
  if (!detail?.IDItem) return;
  const seen = { id: detail.IDItem, imageUrl: detail.images?.medium?.[0] ?? NO_IMAGE.medium };
  const stored = yield* read(LastSeenSelectors.getLastSeen);
  yield put(LastSeenActions.lastSeenSuccess(withLastSeen(stored, seen)));
}

/**
 * `guarded` puts the action chosen here. Both choices clear the product.
 */
const toFailure = (error: AppError) =>
  error.name === 'NotAuthenticated' ? refusal.detailProductFailureToken(error) : slice.failure(error);

export const getProductDetail = guarded(toFailure, function* (api, { data }: { data: DetailQuery }) {
  // Runs before the fetch, so the page is in the route list even when loading fails.
  yield* rememberRoute(data);
  // `type: null` comes after the spread: the caller's `type` matters to `rememberRoute` and is not
  // sent to the shop.
  const body = yield* fetchBody(
    (token) => api.getproductDetail({ ...data, type: null }, token),
    record({ data: optional(productDetail) }),
  );
  yield* rememberSeen(body.data);
  // When the answer holds no product, the converter still returns a detail with empty values, not
  // null.
  yield put(slice.success({ ...body, data: fromProductDetailResponseToUi(body.data) }));
});
