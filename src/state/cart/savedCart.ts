import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
import {
  amount,
  id,
  list,
  number,
  optional,
  type Read,
  record,
  text,
  textOrNumber,
} from '@/core/rest/readers';
import { createActions, typesOf, withData, withPayload } from '@/core/store/actions';
import {
  failure,
  IDLE,
  type RequestCreators,
  type RequestState,
  request,
  requestActions,
  success,
} from '@/core/store/requestSlice';
import { fetchBody, guarded, read, requestWorker, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { PageRequest } from '@/state/paging';
import { color, ITEM, namedStock } from '@/state/product/restProduct';
import { listBody, type RestBody } from '@/state/restBody';

const line = record({
  ...ITEM,
  price: optional(amount),
  discount_price: optional(amount),
  /** A line without a quantity goes into the cart as one piece. */
  Qty: (value) => number(value) ?? 1,
  color: list(color),
  stock: list(namedStock),
});
export type SavedCartItem = Read<typeof line>;

const cart = record({ IDCart: id, Name: text, updatedAt: textOrNumber, items: list(line) });

export interface SavedCart extends Read<typeof cart> {
  /** In rupiah; the API does not send it. Absent when a line's price is. */
  readonly total?: number;
}

function withTotal(value: unknown): SavedCart {
  const found = cart(value);
  const prices = found.items.map(({ Qty, discount_price }) => Qty * (discount_price ?? Number.NaN));
  const total = prices.reduce((sum, price) => sum + price, 0);
  return { ...found, total: Number.isNaN(total) ? undefined : total };
}

interface NewSavedCart {
  readonly title: string;
  readonly items: readonly { readonly item_id: number; readonly qty: number }[];
}

interface Renaming {
  readonly id: number | string;
  readonly title: { readonly title: string };
}

type SavedCarts = RestBody<readonly SavedCart[]>;
const savedCarts = listBody(withTotal);

const INITIAL_STATE: RequestState<unknown, SavedCarts> = {
  ...IDLE,
  isFetching: false,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    savedCart: typeof INITIAL_STATE;
  }
}

const listing = requestActions('savedCart', withData<PageRequest | undefined>(), withPayload<SavedCarts>());
const saving = requestActions('postSavedCart', withData<NewSavedCart>(), withPayload<SavedCarts>());
const deleting = requestActions('deleteSavedCart', withData<number | string>(), withPayload<SavedCarts>());
const renaming = requestActions('renameSavedCart', withData<Renaming>(), withPayload<SavedCarts>());
/** A new list that leaves the outcome of the last request as it is. */
const { savedCartListed } = createActions({ savedCartListed: withPayload<SavedCarts>() });

export const SavedCartActions = {
  ...listing.actions,
  ...saving.actions,
  ...deleting.actions,
  ...renaming.actions,
};
export const SavedCartTypes = typesOf(SavedCartActions);

export const savedCartReducer = sliceReducer(INITIAL_STATE, (on) => {
  for (const creators of [listing, saving, deleting, renaming]) {
    on<Action & { data: unknown }>(creators.request, request);
    on(creators.success, success);
    on(creators.failure, failure);
  }
  on(savedCartListed, (_state, { payload }) => ({ payload }));
});

function* readAgain(api: Endpoints): Steps<readonly SavedCart[] | undefined> {
  try {
    return (yield* fetchBody((token) => api.getSavedCart(token), savedCarts)).data;
  } catch {
    return undefined;
  }
}

/** Every change ends with a fresh list. When that cannot be had, `apply` makes the change in the held one. */
function changeWorker<Data>(
  creators: RequestCreators<Data, SavedCarts>,
  send: (api: Endpoints, data: Data, token: string | null) => Promise<ApiResponse>,
  apply: (carts: readonly SavedCart[], data: Data) => readonly SavedCart[] = (carts) => carts,
) {
  const change = guarded(creators.failure, function* (api, { data }: { data: Data }) {
    yield* fetchBody((token) => send(api, data, token));
    const fresh = yield* readAgain(api);
    const held = yield* read((state) => state.savedCart.payload.data);
    yield put(creators.success({ data: fresh ?? apply(held, data) }));
  });

  return function* (api: Endpoints, action: { data: Data }): Steps {
    yield* change(api, action);
    if (!(yield* read((state) => state.savedCart.isFailure))) return;
    // Only the answer may have been lost.
    const data = yield* readAgain(api);
    if (data) yield put(savedCartListed({ data }));
  };
}

export const getSavedCart = requestWorker(
  listing,
  (api, _data, token) => api.getSavedCart(token),
  savedCarts,
);
export const postSavedCart = changeWorker(saving, (api, cart, token) => api.postSavedCart(cart, token));
export const deleteSavedCart = changeWorker(
  deleting,
  (api, id, token) => api.deleteSavedCart(id, token),
  (carts, id) => carts.filter(({ IDCart }) => IDCart !== id),
);
export const renameSavedCart = changeWorker(
  renaming,
  (api, data, token) => api.renameSavedCart(data, token),
  (carts, { id, title }) => carts.map((cart) => (cart.IDCart === id ? { ...cart, Name: title.title } : cart)),
);
