import type { AppError } from '@/core/errors/AppError';
import { store } from '@/core/store/storeHandle';
import { ProductIdActions } from '@/state/product/productId';
import type { ItemIdsBySku } from '@/state/product/restProduct';

interface Answer {
  data?: ItemIdsBySku;
  /** Also absent when the session has ended meanwhile. */
  error?: AppError | null;
}

/** The legacy item ids of these SKUs, as far as they have one. The cart's own conversion may still be under way. */
export function readItemIds(codes: readonly string[]): Promise<Answer> {
  if (codes.length === 0) return Promise.resolve({ data: {} });
  store.dispatch(ProductIdActions.productIdRequest({ codes }));
  return new Promise((resolve) => {
    const stop = store.subscribe(() => {
      const { isFetching, isFailure, payload, error } = store.getState().productId;
      if (isFetching) return;
      stop();
      resolve(isFailure === false ? { data: payload.data ?? {} } : { error });
    });
  });
}
