import { store } from '@/core/store/storeHandle';
import { useDeleteItemsFromCart } from '@/features/cart/useDeleteItemsFromCart';
import type { ResultListener } from '@/features/member/ResultListener';

/** Empties the customer's cart on the server. */
export function useDeleteServerData(listener: ResultListener<void>) {
  const [deleteItems, { isLoadingDeleteItemsCart }] = useDeleteItemsFromCart(listener);

  function deleteServerData() {
    const skuIds = store.getState().cart.payload.map((line) => line.productSKU.id);
    if (skuIds.length > 0) deleteItems(skuIds);
    else listener.onSuccess?.();
  }

  return [deleteServerData, { isLoadingDeleteServerData: isLoadingDeleteItemsCart }] as const;
}
