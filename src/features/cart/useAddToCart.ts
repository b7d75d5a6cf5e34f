import { useCallback, useState } from 'react';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef, useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddItemsToCartDocument } from '@/graphql/generated/operations';
import type { CartItemInput } from '@/graphql/generated/schema';
import { CartActions } from '@/state/cart/cart';
import { cartWrite, useEnsureOwnerId } from './cartOwner';
import { withAddedItem } from './mirrorLines';
import { reportFailure } from './reportFailure';

/** "add" stays on the page; "buy" goes on to the cart. */
type AddToCartType = 'add' | 'buy';

/** Several products may be on their way at once. A second press for one of them is ignored. */
export function useAddToCart(listener?: DataHookListener<AddToCartType>) {
  const [addToCartType, setAddToCartType] = useState<AddToCartType>('add');
  const [getAdding, setAdding, adding] = useAlwaysUpdateState<readonly string[]>([]);
  const latestListener = useAlwaysUpdateRef(listener);
  const ensureOwnerId = useEnsureOwnerId();
  const [send] = useOperation(AddItemsToCartDocument, cartWrite);

  const add = useCallback(
    (item: CartItemInput, type: AddToCartType = 'add') => {
      const skuId = item.productSKU.id;
      if (getAdding().includes(skuId)) return;
      setAdding([...getAdding(), skuId]);
      setAddToCartType(type);
      void ensureOwnerId().then(async (error) => {
        const outcome = error ? { error, data: undefined } : await send({ cartItems: item });
        setAdding(getAdding().filter((id) => id !== skuId));
        if (outcome?.error) reportFailure(outcome.error, latestListener.current);
        if (!outcome?.data) return;
        const lines = withAddedItem(store.getState().cart.payload, item, outcome.data.addItemsToCart.items);
        store.dispatch(CartActions.cartResponse(lines));
        latestListener.current?.onSuccess?.(type);
      });
    },
    [ensureOwnerId, send, getAdding, setAdding, latestListener],
  );

  return [add, { isLoadingAddToCart: adding.length > 0, addToCartType }] as const;
}
