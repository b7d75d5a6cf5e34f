import { useCallback, useLayoutEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { transformErrorCode } from '@/core/errors/transformError';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/RootState';
import { createGraphqlViewModel } from '@/core/view-model/createGraphqlViewModel';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { CurrentCartDocument, type CurrentCartQuery } from '@/graphql/generated/operations';
import { CartActions } from '@/state/cart/cart';
import { cartContext, cartRead, keepOwnerId } from './cartOwner';
import { withServerLines } from './mirrorLines';
import { dropArrivedLines } from './useReadCart';
import { awaitedChanges } from './useUpdateQtyItemsFromCart';

/** The stores whose mirror no longer holds the lines of the previous run. */
const emptied = new WeakSet<object>();

/** Asks for the legacy item ids of the mirror's lines and tells the listener how that ended. */
function useSkuConverter(listener?: DataHookListener) {
  const store = useStore<RootState>();
  const isFetching = useAppSelector((state) => state.cart.isFetching);
  const error = useAppSelector((state) => state.cart.error);
  const hasAsked = useRef(false);
  const isWaiting = useRef(false);

  useFlagFell(isFetching, () => {
    if (isWaiting.current && !error) listener?.onSuccess?.();
    isWaiting.current = false;
  });
  // Any write to the mirror lowers the flag, so a failure may come after its fall.
  useOnChange(error, () => {
    if (!error || !hasAsked.current) return;
    hasAsked.current = false;
    transformErrorCode(error, listener);
  });

  return (codes: string[]) => {
    hasAsked.current = true;
    isWaiting.current = true;
    store.dispatch(CartActions.converterCartSKU({ changeSku: { codes } }));
  };
}

/** Reads the server cart into the mirror. After the first read, it also follows the cart mutations' answers. */
export function useCurrentCart(listener?: DataHookListener) {
  const store = useStore<RootState>();
  const convert = useSkuConverter(listener);
  const [send, { loading, data, error }] = useOperation(CurrentCartDocument, {
    ...cartRead,
    followCache: true,
    onError: listener?.onError,
  });

  const merge = useLatestCallback(({ currentCart }: CurrentCartQuery) => {
    const lines = withServerLines(store.getState().cart.payload, currentCart.items, awaitedChanges);
    keepOwnerId({ currentCart });
    dropArrivedLines(currentCart.items);
    store.dispatch(CartActions.cartResponse(lines));
    const codes = lines.filter((line) => !line.IDItem).map((line) => line.productSKU.id);
    if (codes.length > 0) convert(codes);
    else if (lines.length > 0) listener?.onSuccess?.();
  });

  // A layout effect, so that no frame shows a finished request beside the lines from before it.
  useLayoutEffect(() => {
    if (data?.currentCart) merge(data);
    else if (!emptied.has(store)) store.dispatch(CartActions.cartResponse([]));
    emptied.add(store);
  }, [data, merge, store]);

  const read = useCallback(() => void send(), [send]);
  return [read, { isLoadingCurrentCart: loading, data, error }] as const;
}

/** The server cart itself, which leaves the mirror alone. */
export function useCurrentCart2ViewModel() {
  return createGraphqlViewModel({
    service: CurrentCartDocument,
    param: { fetchPolicy: 'cache-first', followCache: true, context: cartContext },
  });
}
