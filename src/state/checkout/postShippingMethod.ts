/*
 * Sends an order to the REST API to post its shipping methods and keeps the untyped answer in the
 * store. The slice supplies the request, success and failure actions, and a reset action of its
 * own joins them.
 */
import { createActions, typesOf, withNothing } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const INITIAL_STATE: RequestState<object, unknown, unknown> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    postShippingMethod: typeof INITIAL_STATE;
  }
}

const reset = createActions({ postShippingMethodsReset: withNothing });

/**
 * The actions are named in the plural while the state key is singular. A new request and a failure
 * both empty the payload, so an earlier answer does not outlast them.
 */
const slice = requestSlice('postShippingMethods', INITIAL_STATE, {
  onRequest: { payload: null },
  onFailure: { payload: null },
  // The reset only lowers `isFetching`; payload and error stay as they are.
  handlers: (on) => on(reset.postShippingMethodsReset, () => ({ isFetching: false })),
});

/** @public */
export const PostShippingMethodsActions = { ...slice.actions, ...reset };
export const PostShippingMethodsTypes = typesOf(PostShippingMethodsActions);
export const postShippingMethodReducer = slice.reducer;

/** @public */
export const PostShippingMethodsSelectors = {
  getData: (state: RootState) => state.postShippingMethod.payload,
};

/**
 * The slice's failure action is given the answer's body in place of the error, which is why the
 * state types its error as unknown.
 */
export const postShippingMethods = requestWorker(
  { ...slice, failure: (_error, body) => slice.failure(body) },
  (api, order) => api.postShippingMethods(order),
);
