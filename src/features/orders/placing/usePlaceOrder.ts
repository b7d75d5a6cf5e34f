import { IDInvoiceType } from '@/config/constants';
import { store } from '@/core/store/storeHandle';
import type { OrderData } from '@/navigation/params/deposit';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isPickup } from './invoiceTypes';
import {
  type PlacedOrderListener,
  useCheckoutOnlineDropshipViewModel,
  useCheckoutOnlineStandardViewModel,
  useCheckoutPickupViewModel,
} from './orderViewModels';
import { startOfPurchase } from './startOfPurchase';

/** Places a pickup, courier or dropship order. `placeOrder` answers false, and sends nothing, for any other kind. */
export function usePlaceOrder({ onSuccess, onError }: PlacedOrderListener) {
  const navigation = useAppNavigation();
  const listener: PlacedOrderListener = {
    onSuccess(placed, meta) {
      // A deposit payment may stall after this, and going back must not lead to a second order.
      const start = startOfPurchase(store.getState().nav);
      if (start && (placed?.order || placed?.depositActivityId)) navigation.closeBetween(start);
      onSuccess?.(placed, meta);
    },
    onError,
  };
  const [checkoutPickup, pickup] = useCheckoutPickupViewModel(listener);
  const [checkoutOnline, online] = useCheckoutOnlineStandardViewModel(listener);
  const [checkoutDropship, dropship] = useCheckoutOnlineDropshipViewModel(listener);

  function placeOrder(invoiceType: IDInvoiceType | undefined, input: OrderData): boolean {
    if (isPickup(invoiceType)) checkoutPickup({ input });
    else if (invoiceType === IDInvoiceType.ONLINE && 'addressId' in input) checkoutOnline({ input });
    else if (invoiceType === IDInvoiceType.DROPSHIP && 'address' in input) checkoutDropship({ input });
    else return false;
    return true;
  }

  return [
    placeOrder,
    { isPlacingOrder: Boolean(pickup.loading || online.loading || dropship.loading) },
  ] as const;
}
