/*
 * Fetches the product categories and holds them in the `category` state, which starts as an empty
 * list.
 */
import { unread } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { listBody, type RestBody } from '@/state/restBody';

const INITIAL_STATE: RequestState<undefined, RestBody<readonly unknown[]>> = {
  ...IDLE,
  isFailure: null,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    category: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('category', INITIAL_STATE);

export const { actions: CategoryActions, types: CategoryTypes, reducer: categoryReducer } = slice;

/**
 * The entries keep the type `unknown`, so code that uses one has to check its shape first.
 */
export const getCategory = requestWorker(slice, (api) => api.getProductCategory(), listBody(unread));
