import { IDInvoiceType } from '@/config/constants';
import type { OrderData } from '@/navigation/params/deposit';
import { isPickup } from './invoiceTypes';
import {
  type PlacedOrderListener,
  useCheckoutOnlineDropshipViewModel,
  useCheckoutOnlineStandardViewModel,
  useCheckoutPickupViewModel,
} from './orderViewModels';
import type { OrderCheck } from './useOrderCheck';

/** Places a pickup, courier or dropship order. `placeOrder` answers false, and sends nothing, for any other kind. */
export function usePlaceOrder(checkOrder: OrderCheck, listener: PlacedOrderListener) {
  const [checkoutPickup, pickup] = useCheckoutPickupViewModel(checkOrder, listener);
  const [checkoutOnline, online] = useCheckoutOnlineStandardViewModel(checkOrder, listener);
  const [checkoutDropship, dropship] = useCheckoutOnlineDropshipViewModel(checkOrder, listener);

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
