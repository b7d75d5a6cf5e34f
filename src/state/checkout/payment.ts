import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';

export interface PaymentRule {
  readonly IDPaymentRule: number;
  readonly methods: readonly { readonly IDBank: number; readonly Name: string }[] | null;
}

const INITIAL_STATE: RequestState<
  undefined,
  RestBody<{ readonly payment_method?: readonly PaymentRule[] | null } | null>
> = { ...IDLE, payload: { data: null } };

declare module '@/core/store/RootState' {
  interface RootState {
    payment: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('payment', INITIAL_STATE);

export const { actions: PaymentActions, types: PaymentTypes, reducer: paymentReducer } = slice;

export const getPayment = requestWorker(slice, (api) => api.getPayment());
