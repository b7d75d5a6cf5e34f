/*
 * Sends a query and the token to the shipping cost endpoint and keeps the answer in the store,
 * typed as unknown.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const INITIAL_STATE: RequestState<object, unknown> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    shippingCost: typeof INITIAL_STATE;
  }
}

/**
 * A new request empties the payload, so the cost for an earlier query is not taken for the current
 * one.
 */
const slice = requestSlice('shippingCost', INITIAL_STATE, { onRequest: { payload: null } });

/** @public */
export const { actions: ShippingCostActions, types: ShippingCostTypes, reducer: shippingCostReducer } = slice;

export const getShippingCost = requestWorker(slice, (api, query, token) => api.getShippingCost(query, token));
