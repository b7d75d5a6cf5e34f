import { useCallback, useRef, useState } from 'react';
import { store } from '@/core/store/storeHandle';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddItemsToCartDocument } from '@/graphql/generated/operations';
import type { CartItemInput } from '@/graphql/generated/schema';
import { CartActions } from '@/state/cart/cart';
import { withAddedItem } from './mirrorLines';
import { useCartContext } from './useCartContext';

/** "add" stays on the page; "buy" goes on to the cart. */
export type AddToCartType = 'add' | 'buy';

export function useAddToCart(listener?: DataHookListener<AddToCartType>) {
  const [addToCartType, setAddToCartType] = useState<AddToCartType>('add');
  const isAdding = useRef(false);
  const [send, { loading }] = useOperation(AddItemsToCartDocument, {
    context: useCartContext(),
    onSuccess: () => listener?.onSuccess?.(addToCartType),
    onError: listener?.onError,
  });

  const add = useCallback(
    (item: CartItemInput, type: AddToCartType = 'add') => {
      if (isAdding.current) return;
      isAdding.current = true;
      setAddToCartType(type);
      void send({ cartItems: item }).then((outcome) => {
        isAdding.current = false;
        if (!outcome?.data) return;
        const lines = withAddedItem(store.getState().cart.payload, item, outcome.data.addItemsToCart.items);
        store.dispatch(CartActions.cartResponse(lines));
      });
    },
    [send],
  );

  return [add, { isLoadingAddToCart: loading, addToCartType }] as const;
}
