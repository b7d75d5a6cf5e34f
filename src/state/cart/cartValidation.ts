/*
 * Posts the cart to the server for validation and keeps the request's progress and answer in the
 * `cartValidation` state.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const INITIAL_STATE: RequestState<object, unknown, unknown> = {
  ...IDLE,
  isFailure: null,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    cartValidation: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('cartValidation', INITIAL_STATE);

/** @public */
export const {
  actions: CartValidationActions,
  types: CartValidationTypes,
  reducer: cartValidationReducer,
} = slice;

/**
 * The failure action carries the body of the answer and drops the error, so a reader of the failed
 * state finds no error object there.
 */
export const postCartValidation = requestWorker(
  { ...slice, failure: (_error, body) => slice.failure(body) },
  (api, data) => api.postCartValidation(data, null),
);
