import { useState } from 'react';
import { useDeleteItemsFromCart } from '@/features/cart/useDeleteItemsFromCart';
import { quantitiesOf, useReadCart } from '@/features/cart/useReadCart';
import type { ResultListener } from '@/features/member/ResultListener';

/** Empties the customer's cart on the server. The phone may not have read it yet. */
export function useDeleteServerData(listener: ResultListener<void>) {
  const readCart = useReadCart();
  const [isReading, setIsReading] = useState(false);
  const [deleteItems, { isLoadingDeleteItemsCart }] = useDeleteItemsFromCart(listener);

  async function deleteServerData() {
    setIsReading(true);
    const { data, error } = (await readCart()) ?? {};
    setIsReading(false);
    if (error?.message !== undefined) listener.onError?.('', error.message);
    if (!data) return;
    // A line that has lost its product has no id.
    const skuIds = Object.keys(quantitiesOf(data.currentCart.items)).filter(Boolean);
    if (skuIds.length > 0) deleteItems(skuIds);
    else listener.onSuccess?.();
  }

  return [deleteServerData, { isLoadingDeleteServerData: isReading || isLoadingDeleteItemsCart }] as const;
}
