import { useCallback, useState } from 'react';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef, useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddItemsToCartDocument } from '@/graphql/generated/operations';
import type { CartItemInput } from '@/graphql/generated/schema';
import { CartActions } from '@/state/cart/cart';
import { cartContext, useEnsureOwnerId } from './cartOwner';
import { withAddedItem } from './mirrorLines';
import { reportFailure } from './reportFailure';

/** "add" stays on the page; "buy" goes on to the cart. */
type AddToCartType = 'add' | 'buy';

export function useAddToCart(listener?: DataHookListener<AddToCartType>) {
  const [addToCartType, setAddToCartType] = useState<AddToCartType>('add');
  const [isAdding, setIsAdding, isLoadingAddToCart] = useAlwaysUpdateState(false);
  const latestListener = useAlwaysUpdateRef(listener);
  const ensureOwnerId = useEnsureOwnerId();
  const [send] = useOperation(AddItemsToCartDocument, {
    context: cartContext,
    onSuccess: () => listener?.onSuccess?.(addToCartType),
    onError: listener?.onError,
  });

  const add = useCallback(
    (item: CartItemInput, type: AddToCartType = 'add') => {
      if (isAdding()) return;
      setIsAdding(true);
      setAddToCartType(type);
      void ensureOwnerId().then(async (error) => {
        if (error) reportFailure(error, latestListener.current);
        const outcome = error ? undefined : await send({ cartItems: item });
        setIsAdding(false);
        if (!outcome?.data) return;
        const lines = withAddedItem(store.getState().cart.payload, item, outcome.data.addItemsToCart.items);
        store.dispatch(CartActions.cartResponse(lines));
      });
    },
    [ensureOwnerId, send, isAdding, setIsAdding, latestListener],
  );

  return [add, { isLoadingAddToCart, addToCartType }] as const;
}
