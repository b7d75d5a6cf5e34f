import { useCallback, useEffect, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CartActions } from '@/state/cart/cart';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { recapCartOrder } from '../cartRules';
import { useUpdateCartData } from '../useUpdateCartData';
import { useUpdateQtyItemsFromCart } from '../useUpdateQtyItemsFromCart';
import type { CartData } from './useCartData';
import type { CartNotices } from './useCartNotices';

/** Ticks, quantities and the way to checkout. */
export function useCartEditing({ isSignedIn }: CartData, notices: CartNotices) {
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

  // Checkout waits for quantities that are still on their way, or it would order the former ones.
  function onPressBayar() {
    flush();
    setWantsCheckout(true);
  }
  const openCheckout = useLatestCallback(() => {
    setWantsCheckout(false);
    const itemsSelected = recapCartOrder(store.getState().cart.payload);
    if (!navigation.isFocused() || itemsSelected.length === 0) return;
    dispatch(NavigationParamsActions.removeParams());
    if (isSignedIn) navigation.navigate('ShippingMethodScreen', { itemsSelected });
    else navigation.navigate('LoginScreen', { quickLogin: true });
  });
  useEffect(() => {
    if (wantsCheckout && !isLoadingUpdateItemsCart) openCheckout();
  }, [wantsCheckout, isLoadingUpdateItemsCart, openCheckout]);

  return {
    updatingSkus,
    isCheckoutWaiting: wantsCheckout && isLoadingUpdateItemsCart,
    onUpdateItem,
    onCheckChange,
    onSelectAll,
    onPressBayar,
  };
}
