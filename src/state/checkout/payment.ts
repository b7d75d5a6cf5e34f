/*
 * Asks the REST API for the payment methods and keeps the answer in the store under `payment`. The
 * request carries no data and the call passes no token. The worker reads the answer through the
 * record given to it before the slice's reducer stores it.
 */
import { id, list, needed, number, optional, type Read, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';

const rule = record({
  IDPaymentRule: number,
  methods: list(record({ IDBank: id, Name: needed(text) })),
});
export type PaymentRule = Read<typeof rule>;

/**
 * The payload starts as an empty object, so `data` is absent until an answer has been stored.
 */
const INITIAL_STATE: RequestState<
  undefined,
  Partial<RestBody<{ readonly payment_method: readonly PaymentRule[] }>>
> = { ...IDLE, payload: {} };

declare module '@/core/store/RootState' {
  interface RootState {
    payment: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('payment', INITIAL_STATE);

export const { actions: PaymentActions, types: PaymentTypes, reducer: paymentReducer } = slice;

export const getPayment = requestWorker(
  slice,
  (api) => api.getPayment(),
  record({ data: optional(record({ payment_method: list(rule) })) }),
);
