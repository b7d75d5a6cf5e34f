import type { Action } from '@reduxjs/toolkit';
import { put } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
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
  unread,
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
import {
  fetchBody,
  guarded,
  RequestFailed,
  read,
  requestWorker,
  type Steps,
} from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { PageRequest } from '@/state/paging';
import { color, ITEM, namedStock, priceToPay } from '@/state/product/restProduct';
import { listBody, type RestBody } from '@/state/restBody';

const fields = record({
  ...ITEM,
  price: unread,
  discount_price: unread,
  /** A line without a quantity goes into the cart as one piece. */
  Qty: (value) => number(value) ?? 1,
  color: list(color),
  stock: list(namedStock),
});
/** Read together: a discount that cannot be read is no absent one, which would leave the full price. */
const prices = optional(record({ price: amount, discount_price: amount }));

function line(value: unknown) {
  const { price, discount_price } = prices(value) ?? {};
  return { ...fields(value), price, discount_price };
}
export type SavedCartItem = Read<typeof line>;

const cart = record({ IDCart: id, Name: text, updatedAt: textOrNumber, items: list(line) });

export interface SavedCart extends Read<typeof cart> {
  /** In rupiah; the API does not send it. Absent when a line's price is. */
  readonly total?: number;
}

function withTotal(value: unknown): SavedCart {
  const found = cart(value);
  const amounts = found.items.map((item) => item.Qty * (priceToPay(item) ?? Number.NaN));
  const total = amounts.reduce((sum, price) => sum + price, 0);
  return { ...found, total: Number.isNaN(total) ? undefined : total };
}

export interface NewSavedCart {
  readonly title: string;
  readonly items: readonly { readonly item_id: number; readonly qty: number }[];
}

interface Renaming {
  readonly id: number | string;
  readonly title: { readonly title: string };
}

type SavedCarts = RestBody<readonly SavedCart[]>;
const savedCarts = listBody(withTotal);

interface SavedCartState extends RequestState<unknown, SavedCarts> {
  /** Each request by its action's type, as several may run at once. The fields above are those of whichever ended last. */
  readonly requests: Readonly<Record<string, { isRunning: boolean; error?: AppError }>>;
}

const INITIAL_STATE: SavedCartState = {
  ...IDLE,
  isFetching: false,
  payload: { data: [] },
  requests: {},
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
    const { type } = creators.request;
    const note = ({ requests }: SavedCartState, isRunning: boolean, error?: AppError) => ({
      requests: { ...requests, [type]: { isRunning, error } },
    });
    on<Action & { data: unknown }>(creators.request, (state, action) => ({
      ...request(state, action),
      ...note(state, true),
    }));
    on(creators.success, (state, action) => ({ ...success(state, action), ...note(state, false) }));
    on(creators.failure, (state, action) => ({
      ...failure(state, action),
      ...note(state, false, action.error),
    }));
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

type SavedCartList = readonly SavedCart[];

interface Change<Data> {
  send: (api: Endpoints, data: Data, token: string | null) => Promise<ApiResponse>;
  /** Makes the change in the held list, when no fresh one can be had. */
  apply?: (carts: SavedCartList, data: Data) => SavedCartList;
  /** Whether the shop's list shows the change, although the shop has not confirmed it. */
  hasArrived: (carts: SavedCartList, data: Data, before: SavedCartList) => boolean;
  /** For a change that a second one would double: said in place of a failure when nothing tells whether it has arrived. */
  doubt?: TranslationKey;
}

const hasNoAnswer = (thrown: unknown) =>
  thrown instanceof RequestFailed && (thrown.response.status === null || thrown.response.status >= 500);

/** Every change ends with a fresh list, which also decides whether one without an answer has arrived. */
function changeWorker<Data>(
  creators: RequestCreators<Data, SavedCarts>,
  { send, apply = (carts) => carts, hasArrived, doubt }: Change<Data>,
) {
  return guarded(creators.failure, function* (api, { data }: { data: Data }) {
    const before = yield* read((state) => state.savedCart.payload.data);
    let reason: unknown;
    try {
      yield* fetchBody((token) => send(api, data, token));
    } catch (thrown) {
      reason = thrown;
    }
    const fresh = yield* readAgain(api);
    // What goes out again by itself may be refused because its first try has arrived.
    const isOpen = !doubt || hasNoAnswer(reason);
    if (!reason || (isOpen && fresh && hasArrived(fresh, data, before))) {
      const held = yield* read((state) => state.savedCart.payload.data);
      yield put(creators.success({ data: fresh ?? apply(held, data) }));
      return;
    }
    if (fresh) yield put(savedCartListed({ data: fresh }));
    else if (doubt && isOpen) {
      yield put(creators.failure({ code: 0, message: translate(doubt) }));
      return;
    }
    throw reason;
  });
}

export const getSavedCart = requestWorker(
  listing,
  (api, _data, token) => api.getSavedCart(token),
  savedCarts,
);
export const postSavedCart = changeWorker(saving, {
  send: (api, cart, token) => api.postSavedCart(cart, token),
  hasArrived: (carts, { title, items }, before) =>
    carts.some(
      (cart) =>
        cart.Name === title &&
        cart.items.length === items.length &&
        items.every(({ item_id, qty }) =>
          cart.items.some(({ IDItem, Qty }) => IDItem === item_id && Qty === qty),
        ) &&
        !before.some(({ IDCart }) => IDCart === cart.IDCart),
    ),
  doubt: 'cart.save_unsure',
});
export const deleteSavedCart = changeWorker(deleting, {
  send: (api, id, token) => api.deleteSavedCart(id, token),
  apply: (carts, id) => carts.filter(({ IDCart }) => IDCart !== id),
  hasArrived: (carts, id) => !carts.some(({ IDCart }) => IDCart === id),
});
export const renameSavedCart = changeWorker(renaming, {
  send: (api, data, token) => api.renameSavedCart(data, token),
  apply: (carts, { id, title }) =>
    carts.map((cart) => (cart.IDCart === id ? { ...cart, Name: title.title } : cart)),
  hasArrived: (carts, { id, title }) =>
    carts.some(({ IDCart, Name }) => IDCart === id && Name === title.title),
});
