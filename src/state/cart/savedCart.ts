import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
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
import type { RestColor, RestItem, RestStock } from '@/state/product/restProduct';
import type { RestBody } from '@/state/restBody';
import { onSignOut, untilSignOut } from '@/state/signOut';

export interface SavedCartItem extends Omit<RestItem, 'product'> {
  readonly product: RestItem['product'] | null;
  readonly Qty: number;
  readonly color: readonly RestColor[];
  /** `Name` is the branch's city. */
  readonly stock: readonly (RestStock & { readonly Name: string })[];
}

export interface SavedCart {
  readonly IDCart: number;
  readonly Name: string;
  readonly updatedAt: string;
  readonly items: readonly SavedCartItem[];
  /** In rupiah; the API does not send it. */
  readonly total: number;
}

interface NewSavedCart {
  readonly title: string;
  readonly items: readonly { readonly item_id: number; readonly qty: number }[];
}

interface Renaming {
  readonly id: number;
  readonly title: { readonly title: string };
}

type SavedCarts = RestBody<readonly SavedCart[]>;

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
const deleting = requestActions('deleteSavedCart', withData<number>(), withPayload<SavedCarts>());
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
  onSignOut(on, INITIAL_STATE);
});

function withTotals(body: SavedCarts): SavedCarts {
  const data = body.data.map((cart) => {
    // A line without a quantity goes into the cart as one piece.
    const items = (cart.items ?? []).map((item) => ({
      ...item,
      Qty: item.Qty ?? 1,
      stock: item.stock ?? [],
    }));
    return { ...cart, items, total: items.reduce((sum, item) => sum + item.Qty * item.discount_price, 0) };
  });
  return { ...body, data };
}

function* readAgain(api: Endpoints): Steps<readonly SavedCart[] | undefined> {
  try {
    return withTotals(yield* fetchBody<SavedCarts>((token) => api.getSavedCart(token))).data;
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
    const answer = yield* fetchBody<object>((token) => send(api, data, token));
    const fresh = yield* readAgain(api);
    const held = yield* read((state) => state.savedCart.payload.data);
    yield put(creators.success({ ...answer, data: fresh ?? apply(held, data) }));
  });

  return untilSignOut(function* (api, action: { data: Data }) {
    yield* change(api, action);
    if (!(yield* read((state) => state.savedCart.isFailure))) return;
    // Only the answer may have been lost.
    const data = yield* readAgain(api);
    if (data) yield put(savedCartListed({ data }));
  });
}

export const getSavedCart = untilSignOut(
  requestWorker(listing, (api, _data, token) => api.getSavedCart(token), withTotals),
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
