/*
 * Gathers the order, the loading flags and the actions of the checkout's finish screen. The order
 * code from the route starts the load, and its outcome is turned into flags for a first load and a
 * reload. One toast ref serves copying, cancellation and load errors, so the view has to attach it
 * for their messages to appear.
 */
import { useEffect, useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useCancellationToast } from '@/features/orders/hooks/useCancellationToast';
import { useCopy } from '@/features/orders/hooks/useCopy';
import { useOrderDetail } from '@/features/orders/hooks/useOrderDetail';
import { useShowStore } from '@/features/orders/hooks/useShowStore';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

export function useFinishScreen() {
  const { code } = useRouteParams('CheckoutFinishScreen');
  const navigation = useAppNavigation();
  const toast = useRef<AlertMessageHandle>(null);
  const copy = useCopy(toast);
  const showStore = useShowStore();
  const onSuccessDelete = useCancellationToast(toast);
  // The application's own handler would count this press towards leaving the application.
  useHardwareBackPress(() => {
    // Returning false passes the press on, so a screen pushed above, such as the order's detail,
    // can handle it.
    if (!navigation.isFocused()) return false;
    navigation.goBack();
    return true;
  });

  const [getOrderDetail, { orderDetail: order, isLoadingOrderDetail: isLoading }] = useOrderDetail({
    onError: (_code, message) => toast.current?.showAlert({ message }),
  });
  // getOrderDetail has to keep its identity between renders, or this would load again after each
  // one.
  useEffect(() => getOrderDetail(code), [getOrderDetail, code]);
  // Before the first load has begun, isLoading may still be false with no order present, which
  // looks just like a failure. This flag tells the two apart: it turns true when loading first
  // ends and stays so.
  const [hasTried, setTried] = useState(false);
  useFlagFell(isLoading, () => setTried(true));

  return {
    toast,
    code,
    order,
    isFirstLoad: !order && (isLoading || !hasTried),
    isReloading: isLoading && Boolean(order),
    // Going back to an earlier order's page would close this screen, which tells of a cancellation.
    showDetail: () => navigation.push('PurchaseHistoryDetailScreen', { id: code, onSuccessDelete }),
    goHome: () => navigation.navigate('BERANDA'),
    actions: {
      reload: () => getOrderDetail(code),
      copy,
      showStore,
      // A null createdAt, or an order not yet loaded, is passed on as undefined.
      confirmPayment: () =>
        navigation.navigate('ConfirmPaymentScreen', { code, createdAt: order?.createdAt ?? undefined }),
    },
  };
}

export type FinishActions = ReturnType<typeof useFinishScreen>['actions'];
