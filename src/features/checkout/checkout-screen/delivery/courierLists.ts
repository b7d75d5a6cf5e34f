import { useEffect, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { AppError } from '@/core/errors/AppError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { recapCartOrder, recapCartOrderFinish } from '@/features/cart/cartRules';
import { destinationOf } from '@/features/orders/placing/orderRules';
import { ShippingFeesActions } from '@/state/checkout/shippingFees';
import type { CheckoutAddress } from '../address/chosenAddress';
import { useGetShippingData } from '../checkoutViewModels';
import type { Purchase } from '../purchase';
import { type Courier, fromDeliveryFee, fromOnlineData } from './couriers';

/** Without an address nothing is asked. */
type CourierSource = (
  purchase: Purchase,
  address: CheckoutAddress | undefined,
  onError: (error: AppError) => void,
) => {
  /** Undefined until the list is here. An empty one says that no courier serves the address. */
  couriers: Courier[] | undefined;
  isLoading: boolean;
  /** The list was asked for, and is neither here nor on its way. */
  isMissing: boolean;
  load: () => void;
};

/** For three-line addresses, by region. */
export const useDeliveryFees: CourierSource = ({ route, cart, flashItem }, address, onError) => {
  const dispatch = useAppDispatch();
  const { data: asked, payload, isFetching, error } = useAppSelector((state) => state.shippingFees);
  const regionId = address?.region && 'legacyId' in address.region ? address.region.legacyId : undefined;
  // The slice outlives a checkout and an address, and a checkout that a link opens above this one takes it over.
  const [query, setQuery] = useState<NonNullable<typeof asked>>();
  const isAsked = query !== undefined && query.region_id === regionId;
  const isCurrent = isAsked && asked === query;
  const list = isCurrent ? payload?.data?.list : undefined;
  const isLoading = isCurrent && Boolean(isFetching);

  const load = useLatestCallback(() => {
    if (!regionId) return;
    const goods = flashItem?.eventId
      ? { event_id: flashItem.eventId, item_id: flashItem.IDItem }
      : { items: recapCartOrder(cart) };
    const branch_id = route.outboundBranchId ?? null;
    const next = { branch_id, method: 'online', region_id: regionId, ...goods } as const;
    setQuery(next);
    dispatch(ShippingFeesActions.shippingFeesRequest(next));
  });
  useEffect(() => void (regionId && load()), [regionId, load]);
  useFlagFell(isFetching, () => isCurrent && error && onError(error));

  return {
    couriers: list?.map(fromDeliveryFee),
    isLoading,
    isMissing: isAsked && !list && !isLoading,
    load,
  };
};

/** For addresses that may carry a pin. */
export const useOnlineData: CourierSource = ({ route, cart, flashItem }, address, onError) => {
  const [request, { data, loading, error }] = useGetShippingData({ onError });
  const destination = destinationOf(address);

  const load = useLatestCallback(() => {
    if (!address?.region?.id) return;
    const pin = 'mapAddress' in address ? address : undefined;
    request({
      requestBody: {
        outboundBranchId: route.outboundBranchIdNew,
        regionId: address.region.id,
        latitude: pin?.latitude || undefined,
        longitude: pin?.longitude || undefined,
        items: flashItem ? [{ id: flashItem.id ?? '', quantity: 1 }] : recapCartOrderFinish(cart),
      },
    });
  });
  useEffect(() => void (destination && load()), [destination, load]);

  return {
    // Nothing is asked for an address without a region, and the former address's fees are not its own.
    couriers: address?.region?.id ? data?.list.map(fromOnlineData) : undefined,
    isLoading: Boolean(loading),
    isMissing: Boolean(error),
    load,
  };
};
