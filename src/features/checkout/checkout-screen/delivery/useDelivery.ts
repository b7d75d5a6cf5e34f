/*
 * Joins the two courier lists and the cash on delivery fee into one object for the checkout. A
 * feature flag decides which list counts, and the chosen courier is looked up in it again on each
 * render. A change of destination clears the choice and tells the listener. The cost comes from
 * `useCodFee` for cash on delivery and from the courier otherwise.
 */
import { useEffect, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { IDInvoiceType } from '@/config/constants';
import { FeatureFlags } from '@/config/FeatureFlags';
import type { AppError } from '@/core/errors/AppError';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { recapCartOrderFinish } from '@/features/cart/cartRules';
import { goesByCourier } from '@/features/orders/placing/invoiceTypes';
import { destinationOf } from '@/features/orders/placing/orderRules';
import type { CheckoutAddress } from '../address/chosenAddress';
import { useGetCheckoutCodData } from '../checkoutViewModels';
import type { Purchase } from '../purchase';
import { useDeliveryFees, useOnlineData } from './courierLists';
import type { Courier } from './couriers';

interface Listener {
  /** The customer has applied a courier, or a new address has cleared the choice. */
  onCourierChange: (courier: Courier | undefined) => void;
  onError: (error: AppError) => void;
}

type CourierChoice = (couriers: readonly Courier[]) => Courier | undefined;

/** How the goods reach the address, and what that costs. */
export function useDelivery(purchase: Purchase, address: CheckoutAddress | undefined, listener: Listener) {
  const isPinPoint = FeatureFlags.pin_point_address;
  const parcelAddress = goesByCourier(purchase.invoiceType) ? address : undefined;
  // Hooks must run on each render, so both sources are called and the one not in use gets no
  // address, which keeps it from asking.
  const byRegion = useDeliveryFees(purchase, isPinPoint ? undefined : parcelAddress, listener.onError);
  const byPin = useOnlineData(purchase, isPinPoint ? parcelAddress : undefined, listener.onError);
  const { couriers, isLoading, isMissing, load } = isPinPoint ? byPin : byRegion;
  useOnReturn(isMissing ? load : undefined);
  const cod = useCodFee(purchase, address?.region?.id ?? '');

  // Not the courier is kept but the way to find it: the list may arrive after the choice, and the fee that is
  // shown and charged is always that of the present one.
  const [find, setFind] = useState<CourierChoice>();
  // A choice of code A costs 20000 if the present list says so, even if it was 15000 when applied.
  // If A now has a `warningCode` or is gone, there is no courier and no courier cost.
  const courier = couriers && find?.(couriers.filter(({ warningCode }) => !warningCode));
  // React calls a function given to a state setter as an updater, so the choice is wrapped in one
  // that returns it.
  const choose = (choice: CourierChoice) => setFind(() => choice);

  function changeCourier(next: Courier | undefined) {
    // Without `next` the code sought is undefined, which no courier has, so the choice is cleared.
    choose((list) => list.find(({ code }) => code === next?.code));
    listener.onCourierChange(next);
  }
  useOnChange(destinationOf(parcelAddress), () => changeCourier(undefined));

  const isCod = purchase.invoiceType === IDInvoiceType.COD;
  return {
    couriers,
    courier,
    codBand: cod.band,
    cost: isCod ? cod.fee : courier?.totalFee,
    isLoading: isCod ? cod.isLoading : isLoading,
    codFailure: isCod ? cod.failure : undefined,
    changeCourier,
    /** Chooses for the customer, without telling the listener. */
    preselect: choose,
    loadIfMissing: () => isMissing && load(),
  };
}

export type Delivery = ReturnType<typeof useDelivery>;

function useCodFee({ invoiceType, cart }: Purchase, regionId: string) {
  const [request, { data: band, loading, error }] = useGetCheckoutCodData();
  const load = useLatestCallback((id: string) => {
    if (invoiceType === IDInvoiceType.COD)
      request({ requestBody: { regionId: id, items: recapCartOrderFinish(cart) } });
  });
  useEffect(() => load(regionId), [regionId, load]);

  // An undefined `loading` counts as loading too, so no failure is reported before the request has
  // settled.
  const isLoading = loading !== false;
  const fee = band?.fee ?? undefined;
  // An answer without a fee is a failure as well, but a fee of 0 is a valid one.
  const hasFailed = !isLoading && fee === undefined;
  const reload = () => load(regionId);
  useOnReturn(hasFailed ? reload : undefined);
  return {
    band,
    fee,
    isLoading,
    failure: hasFailed ? { message: error?.message, onRetry: reload } : undefined,
  };
}
