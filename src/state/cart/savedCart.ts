import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
import { typesOf, withData, withPayload } from '@/core/store/actions';
import {
  failure,
  IDLE,
  type RequestCreators,
  type RequestState,
  request,
  requestActions,
  success,
} from '@/core/store/requestSlice';
import { fetchBody, guarded, requestWorker } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { PageRequest } from '@/state/paging';
import type { RestColor, RestItem, RestStock } from '@/state/product/restProduct';
import type { RestBody } from '@/state/restBody';
import { onSignOut, untilSignOut } from '@/state/signOut';

export interface SavedCartItem extends RestItem {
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
  readonly items: readonly { readonly item_id: number | undefined; readonly qty: number }[];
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
  onSignOut(on, INITIAL_STATE);
});

function withTotals(body: SavedCarts): SavedCarts {
  const data = body.data.map((cart) => {
    const items = cart.items ?? [];
    return { ...cart, items, total: items.reduce((sum, item) => sum + item.Qty * item.discount_price, 0) };
  });
  return { ...body, data };
}

/** Every change ends with a fresh list; the screens learn the outcome from that list. */
function changeWorker<Data>(
  creators: RequestCreators<Data, SavedCarts>,
  send: (api: Endpoints, data: Data, token: string | null) => Promise<ApiResponse>,
) {
  return untilSignOut(
    guarded(creators.failure, function* (api, { data }: { data: Data }) {
      const answer = yield* fetchBody<object>((token) => send(api, data, token));
      const list = yield* fetchBody<SavedCarts>((token) => api.getSavedCart(token));
      yield put(creators.success({ ...answer, data: withTotals(list).data }));
    }),
  );
}

export const getSavedCart = untilSignOut(
  requestWorker(listing, (api, _data, token) => api.getSavedCart(token), withTotals),
);
export const postSavedCart = changeWorker(saving, (api, cart, token) => api.postSavedCart(cart, token));
export const deleteSavedCart = changeWorker(deleting, (api, id, token) => api.deleteSavedCart(id, token));
export const renameSavedCart = changeWorker(renaming, (api, data, token) => api.renameSavedCart(data, token));
