import { useState } from 'react';
import { store } from '@/core/store/storeHandle';
import { useDeleteItemsFromCart } from '@/features/cart/useDeleteItemsFromCart';
import { useReadCart } from '@/features/cart/useReadCart';
import type { ResultListener } from '@/features/member/ResultListener';

/** Empties the customer's cart on the server: of all that lies there, or else of what the phone knows of. */
export function useDeleteServerData(listener: ResultListener<void>) {
  const readCart = useReadCart();
  const [isReading, setIsReading] = useState(false);
  const [deleteItems, { isLoadingDeleteItemsCart }] = useDeleteItemsFromCart(listener);

  async function deleteServerData() {
    setIsReading(true);
    const { data, error } = (await readCart()) ?? {};
    setIsReading(false);
    // An error without a message: the session is over.
    if (error && error.message === undefined) return;
    const lines = data?.currentCart.items ?? store.getState().cart.payload;
    // A line that has lost its product has no id.
    const skuIds = lines.flatMap(({ productSKU }) => productSKU?.id ?? []);
    if (skuIds.length > 0) deleteItems(skuIds);
    else listener.onSuccess?.();
  }

  return [deleteServerData, { isLoadingDeleteServerData: isReading || isLoadingDeleteItemsCart }] as const;
}
