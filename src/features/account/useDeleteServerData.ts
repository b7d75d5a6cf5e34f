import { useRef, useState } from 'react';
import { store } from '@/core/store/storeHandle';
import { useDeleteItemsFromCart } from '@/features/cart/useDeleteItemsFromCart';
import { useReadCart } from '@/features/cart/useReadCart';
import type { ResultListener } from '@/features/member/ResultListener';
import { isLate } from '@/platform/clock';

/**
 * Empties the customer's cart on the server: of all that lies there, or else of what the phone knows of. The account or
 * the phone's own data go next, so it ends without a word if the customer has left the app meanwhile.
 */
export function useDeleteServerData(listener: ResultListener<void>) {
  const readCart = useReadCart();
  const [isReading, setIsReading] = useState(false);
  const askedAt = useRef(0);
  const [deleteItems, { isLoadingDeleteItemsCart }] = useDeleteItemsFromCart({
    ...listener,
    onSuccess: () => isLate(askedAt.current) || listener.onSuccess?.(),
  });

  async function deleteServerData() {
    askedAt.current = Date.now();
    setIsReading(true);
    const { data, error } = (await readCart()) ?? {};
    setIsReading(false);
    // An error without a message: the session is over.
    if ((error && error.message === undefined) || isLate(askedAt.current)) return;
    const lines = data?.currentCart.items ?? store.getState().cart.payload;
    // A line that has lost its product has no id.
    const skuIds = lines.flatMap(({ productSKU }) => productSKU?.id ?? []);
    askedAt.current = Date.now();
    if (skuIds.length > 0) deleteItems(skuIds);
    else listener.onSuccess?.();
  }

  return [deleteServerData, { isLoadingDeleteServerData: isReading || isLoadingDeleteItemsCart }] as const;
}
