/*
 * Looks up item ids by SKU code and stores them under `productId`. The worker sends the codes and
 * reads the answer with `itemIdsBody`.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';
import { type ItemIdsBySku, itemIdsBody, type SkuCodes } from './restProduct';

/**
 * `isFailure` is null and `data` is null until a lookup has been made.
 */
const INITIAL_STATE: RequestState<SkuCodes, RestBody<ItemIdsBySku | null>> = {
  ...IDLE,
  isFailure: null,
  payload: { data: null },
};

declare module '@/core/store/RootState' {
  interface RootState {
    productId: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('productId', INITIAL_STATE);

/** @public */
export const { actions: ProductIdActions, types: ProductIdTypes, reducer: productIdReducer } = slice;

/**
 * The lookup takes the codes alone; no token is passed to it.
 */
export const getProductId = requestWorker(slice, (api, codes) => api.getSKUConverter(codes), itemIdsBody);
