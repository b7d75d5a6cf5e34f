/*
 * Asks the REST API for a payment by its id, passing the token along, and keeps the answer in the
 * store. The request's data is the bare id, a number or a string.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { type AnyBody, anyBody } from '@/state/restBody';

/**
 * `data` starts as null inside the body, so `payload.data` can be read before an answer has come.
 */
const INITIAL_STATE: RequestState<number | string, AnyBody> = { ...IDLE, payload: { data: null } };

declare module '@/core/store/RootState' {
  interface RootState {
    paymentWithId: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('paymentWithId', INITIAL_STATE);

export const {
  actions: PaymentWithIdActions,
  types: PaymentWithIdTypes,
  reducer: paymentWithIdReducer,
} = slice;

export const getPaymentWithId = requestWorker(
  slice,
  (api, id, token) => api.getPaymentWithId(id, token),
  anyBody,
);
