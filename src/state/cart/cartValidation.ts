import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';

const INITIAL_STATE: RequestState<object, RestBody<unknown>, unknown> = {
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

export const postCartValidation = requestWorker(
  { ...slice, failure: (_error, body) => slice.failure(body) },
  (api, data) => api.postCartValidation(data, null),
);
