/*
 * Keeps the old cart, whose lines live in this store, while its contents move to the server cart.
 * Adding a product first fetches its stock, whereas adding a saved cart works on the lines alone;
 * both end in `cartResponseOld`. The move is tracked by `sent`, which `oldCartSent` fills and
 * `oldCartArrived` then uses to take off what has reached the server. The SKU conversion shares
 * the slice but has its own flags, so it can run without disturbing the lines.
 */
import { put } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
import { AnalyticsEvents } from '@/core/reporting/AnalyticsEvents';
import type { Endpoints } from '@/core/rest/endpoints';
import { createActions, typesOf, withData, withError, withNothing, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { request } from '@/core/store/requestSlice';
import { fetchBody, read, requestWorker, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type ItemIdsBySku, itemIdsBody, namedStock, type SkuCodes } from '@/state/product/restProduct';
import { listBody, type RestBody } from '@/state/restBody';
import {
  type LegacyCartItem,
  type MovingCart,
  type Quantities,
  withAllSent,
  withoutArrived,
  withProduct,
  withSavedCart,
} from './legacyCartLines';

type Lines = readonly LegacyCartItem[];

interface CartOldState extends MovingCart {
  readonly isFetching: boolean;
  /**
   * Holds the data of the latest request, whether a product, a saved cart or the codes to convert,
   * hence the union.
   */
  readonly data: LegacyCartItem | Lines | SkuCodes | null;
  readonly isSkuConverterFetching: boolean;
  readonly isSkuConverterFailure: boolean;
  readonly skuConverter: RestBody<ItemIdsBySku> | null;
  readonly skuConverterError: AppError | null;
}

const INITIAL_STATE: CartOldState = {
  payload: [],
  sent: {},
  isFetching: false,
  data: null,
  isSkuConverterFetching: false,
  isSkuConverterFailure: false,
  skuConverter: null,
  skuConverterError: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    cartOld: typeof INITIAL_STATE;
  }
}

export const CartActionsOld = createActions({
  cartRequest: withData<LegacyCartItem>(),
  cartResponseOld: withPayload<Lines>(),
  addSavedCartToCart: withData<Lines>(),
  deleteCartAll: withNothing,
  oldCartSent: withPayload<Quantities>(),
  oldCartArrived: withPayload<Quantities>(),
  skuConverterRequest: withData<SkuCodes>(),
  skuConverterSuccess: withPayload<RestBody<ItemIdsBySku>>(),
  skuConverterError: withError<AppError>(),
});
export const CartTypesOld = typesOf(CartActionsOld);
const { cartResponseOld, skuConverterRequest, skuConverterSuccess, skuConverterError } = CartActionsOld;

export const cartOldReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(CartActionsOld.cartRequest, request);
  on(CartActionsOld.addSavedCartToCart, request);
  // `sent` is not touched here, so a change to the lines does not lose track of a move under way.
  on(cartResponseOld, (_state, { payload }) => ({ isFetching: false, payload }));
  // Lines and `sent` go together, since a leftover entry would be counted against lines added
  // later.
  on(CartActionsOld.deleteCartAll, () => ({ isFetching: false, payload: [], sent: {} }));
  on(CartActionsOld.oldCartSent, (state, { payload }) => withAllSent(state, payload));
  on(CartActionsOld.oldCartArrived, (state, { payload }) => withoutArrived(state, payload));
  // Drops the old answer at once, so that nobody waiting for these codes picks up the ids of
  // earlier ones.
  on(skuConverterRequest, (_state, { data }) => ({ isSkuConverterFetching: true, data, skuConverter: null }));
  on(skuConverterSuccess, (_state, { payload }) => ({
    isSkuConverterFetching: false,
    isSkuConverterFailure: false,
    skuConverter: payload,
    skuConverterError: null,
  }));
  on(skuConverterError, (_state, { error }) => ({
    isSkuConverterFetching: false,
    isSkuConverterFailure: true,
    skuConverterError: error,
  }));
});

const CartSelectorsOld = {
  getCartData: (state: RootState) => state.cartOld.payload,
};

/**
 * Reads the lines at the moment of the change and not when the request began, so whatever was
 * added while a fetch was running is kept.
 */
function* changeLines(change: (lines: Lines) => Lines): Steps {
  yield put(cartResponseOld(change(yield* read(CartSelectorsOld.getCartData))));
}

export function addSavedCartToCart({ data }: { data: Lines }): Steps {
  return changeLines((lines) => withSavedCart(lines, data));
}

/**
 * Bound directly, without `requestWorker`, because the answer is only one part of the new line and
 * success and failure both end in `cartResponseOld`.
 */
export function* addToCart(api: Endpoints, { data: line }: { data: LegacyCartItem }): Steps {
  try {
    // The stock has to be there first: the line is stored together with its stock per branch, and
    // if this fails nothing is added.
    const body = yield* fetchBody(
      (token) => api.getproductDetail({ id: line.IDItem, type: 'stocks', isCartActions: true }, token),
      listBody(namedStock),
    );
    const stock = body.data.map(({ IDBranch, City, stock_item, shortName }) => ({
      IDBranch,
      City,
      stock: stock_item,
      shortName,
    }));
    // Reported only after the stock has arrived, so an attempt that fails on the fetch is not
    // counted as an addition.
    AnalyticsEvents.addItemToCart(line.nameProduct, line.discountPrice);
    yield* changeLines((lines) => withProduct(lines, line, stock));
  } catch {
    // This slice has no failure of its own: the request ends with the lines as they were.
    yield* changeLines((lines) => lines);
  }
}

/**
 * Uses its own three actions, so a failed conversion leaves both the lines and `isFetching` as
 * they are.
 */
export const getSKUConverter = requestWorker(
  { request: skuConverterRequest, success: skuConverterSuccess, failure: skuConverterError },
  (api, codes) => api.getSKUConverter(codes),
  itemIdsBody,
);
