/*
 * Loads the cart's information messages as a list of texts into a slice of their own, with the
 * payload null until a first answer.
 */
import { text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { listBody, type RestBody } from '@/state/restBody';

const INITIAL_STATE: RequestState<undefined, RestBody<readonly string[]> | null, unknown> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    cartInformationMessage: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('cartInformationMessage', INITIAL_STATE);

export const {
  actions: CartInformationMessageActions,
  types: CartInformationMessageTypes,
  reducer: cartInformationMessageReducer,
} = slice;

/**
 * The failure action is given the answered body in place of the error, which is why the slice
 * types its error as unknown.
 */
export const getCartInformationMessage = requestWorker(
  { ...slice, failure: (_error, body) => slice.failure(body) },
  (api) => api.getCartInformationMessage(),
  listBody(text),
);
