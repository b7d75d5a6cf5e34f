/*
 * Cancels an order by its id and keeps the state of that request under `cancelInvoice`. The delete
 * call is wrapped in `outdating` with the two order queries whose results it makes stale.
 */
import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { outdating } from '@/core/view-model/staleQueries';
import { AllOrdersDocument, OrderByCodeDocument } from '@/graphql/generated/operations';

const INITIAL_STATE: RequestState<number | string, unknown> = {
  isFetching: null,
  isFailure: false,
  error: null,
  payload: { data: null },
};

declare module '@/core/store/RootState' {
  interface RootState {
    cancelInvoice: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('cancelInvoice', INITIAL_STATE, { onRequest: { data: undefined } });

export const {
  actions: CancelInvoiceActions,
  types: CancelInvoiceTypes,
  reducer: cancelInvoiceReducer,
} = slice;

/**
 * The request's data is the bare order id. `deleteOrders` is called first, and `outdating`
 * receives its result.
 */
export const cancelInvoice = requestWorker(slice, (api, orderId, token) =>
  outdating([OrderByCodeDocument, AllOrdersDocument], api.deleteOrders(orderId, token)),
);
