import { useCallback, useEffect, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { isStale } from '@/core/view-model/staleQueries';
import { useIsBeingChanged } from '@/core/view-model/useIsBeingChanged';
import { CurrentCartDocument } from '@/graphql/generated/operations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CartActions } from '@/state/cart/cart';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { recapCartOrder } from '../cartRules';
import { useUpdateCartData } from '../useUpdateCartData';
import { useUpdateQtyItemsFromCart } from '../useUpdateQtyItemsFromCart';
import type { CartData } from './useCartData';
import type { CartNotices } from './useCartNotices';

/** Ticks, quantities and the way to checkout. */
export function useCartEditing({ isSignedIn, isReading, loadCart }: CartData, notices: CartNotices) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const updateCartData = useUpdateCartData();
  const [wantsCheckout, setWantsCheckout] = useState(false);
  const [onUpdateItem, { isLoadingUpdateItemsCart, updatingSkus, flush }] = useUpdateQtyItemsFromCart({
    onError: (code, message) => {
      setWantsCheckout(false);
      notices.onError(code, message);
    },
  });

  const onCheckChange = useCallback(
    (skuId: string, selected: boolean) => {
      animateNextLayout();
      updateCartData({ skuId, enabled: true, selected });
    },
    [updateCartData],
  );

  function onSelectAll(value: boolean) {
    animateNextLayout();
    dispatch(CartActions.changeCartSelectedAll({ value }));
  }

  // Checkout waits for changes that are on their way, or it would order the former lines. After one whose
  // result is unknown, such as an unanswered order, it needs a new read of the cart.
  const isChanging = useIsBeingChanged(CurrentCartDocument);
  const isUnsettled = isLoadingUpdateItemsCart || isChanging || (isReading && isStale(CurrentCartDocument));
  function onPressBayar() {
    flush();
    if (isStale(CurrentCartDocument) && !isReading) loadCart();
    setWantsCheckout(true);
  }
  const openCheckout = useLatestCallback(() => {
    setWantsCheckout(false);
    const itemsSelected = recapCartOrder(store.getState().cart.payload);
    if (!navigation.isFocused() || isStale(CurrentCartDocument) || itemsSelected.length === 0) return;
    dispatch(NavigationParamsActions.removeParams());
    if (isSignedIn) navigation.navigate('ShippingMethodScreen', { itemsSelected });
    else navigation.navigate('LoginScreen', { quickLogin: true });
  });
  useEffect(() => {
    if (wantsCheckout && !isUnsettled) openCheckout();
  }, [wantsCheckout, isUnsettled, openCheckout]);

  return {
    updatingSkus,
    isCheckoutWaiting: wantsCheckout && isUnsettled,
    onUpdateItem,
    onCheckChange,
    onSelectAll,
    onPressBayar,
  };
}
