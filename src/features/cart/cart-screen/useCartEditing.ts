import { useCallback } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { animateNextLayout } from '@/components/utils/animateNextLayout';
import { useAppDispatch } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useIsBeingChanged } from '@/core/view-model/useIsBeingChanged';
import { CurrentCartDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CartActions } from '@/state/cart/cart';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { isCanBuy, recapCartOrder } from '../cartRules';
import { reportFailure } from '../reportFailure';
import { useReadCart } from '../useReadCart';
import { useUpdateCartData } from '../useUpdateCartData';
import { useUpdateQtyItemsFromCart } from '../useUpdateQtyItemsFromCart';
import { isAsShown } from './isAsShown';
import type { CartData } from './useCartData';
import type { CartNotices } from './useCartNotices';
import { useWaitingPress } from './useWaitingPress';

/** Ticks, quantities and the way to checkout. */
export function useCartEditing(cart: CartData, notices: CartNotices) {
  const { isSignedIn, memberType, toLines } = cart;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const updateCartData = useUpdateCartData();
  const [onUpdateItem, { isLoadingUpdateItemsCart, flush }] = useUpdateQtyItemsFromCart({
    onError: (code, message) => {
      cancel();
      notices.onError(code, message);
    },
  });
  const isChanging = useIsBeingChanged(CurrentCartDocument) || isLoadingUpdateItemsCart;
  const { waitingFor, wait, cancel } = useWaitingPress(isChanging);

  /** What the customer has changed before goes first, without its pause. */
  const waitForChanges: typeof wait = (press) => {
    flush();
    wait(press);
  };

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

  // What is shown may have been ordered meanwhile, here or elsewhere, so the shop is asked first.
  const readCart = useReadCart();
  const prepareCheckout = useLatestCallback(async (shown: CartData['lines']) => {
    const { data, error } = (await readCart()) ?? {};
    return () => {
      if (!data) return error && reportFailure(error, notices);
      dispatch(CartActions.cartResponse(toLines(data)));
      const lines = store.getState().cart.payload;
      if (!isAsShown(shown, lines, memberType)) return notices.onError('', translate('cart.changed'));
      // The customer may have unticked or deleted the last one meanwhile.
      if (!isCanBuy(lines)) return;
      dispatch(NavigationParamsActions.removeParams());
      if (isSignedIn) navigation.navigate('ShippingMethodScreen', { itemsSelected: recapCartOrder(lines) });
      else navigation.navigate('LoginScreen', { quickLogin: true });
    };
  });

  function onPressBayar() {
    // A tap is delivered late, when the checkout may be open already. It agreed to the lines of its own render.
    if (navigation.isFocused())
      waitForChanges({ what: 'checkout', prepare: () => prepareCheckout(cart.lines) });
  }

  return {
    waitingFor,
    waitForChanges,
    stopWaiting: cancel,
    onUpdateItem,
    onCheckChange,
    onSelectAll,
    onPressBayar,
  };
}

export type CartEditing = ReturnType<typeof useCartEditing>;
