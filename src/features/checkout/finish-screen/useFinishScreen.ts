import { useEffect, useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useCopy } from '@/features/orders/hooks/useCopy';
import { useOrderDetail } from '@/features/orders/hooks/useOrderDetail';
import { useShowStore } from '@/features/orders/hooks/useShowStore';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useLeaveCheckout } from './useLeaveCheckout';

export function useFinishScreen() {
  const { code } = useRouteParams('CheckoutFinishScreen');
  const navigation = useAppNavigation();
  const toast = useRef<AlertMessageHandle>(null);
  const copy = useCopy(toast);
  const showStore = useShowStore();
  useLeaveCheckout();

  const [getOrderDetail, { orderDetail: order, isLoadingOrderDetail: isLoading }] = useOrderDetail({
    onError: (_code, message) => toast.current?.showAlert({ message }),
  });
  // A deposit payment confirmed above this screen comes back to it with another code.
  useEffect(() => getOrderDetail(code), [getOrderDetail, code]);
  const [hasTried, setTried] = useState(false);
  useFlagFell(isLoading, () => setTried(true));

  return {
    toast,
    order,
    isFirstLoad: !order && (isLoading || !hasTried),
    isReloading: isLoading && Boolean(order),
    showDetail: () => navigation.navigate('PurchaseHistoryDetailScreen', { id: code }),
    goHome: () => navigation.navigate('BERANDA'),
    actions: {
      reload: () => getOrderDetail(code),
      copy,
      showStore,
      confirmPayment: () =>
        navigation.navigate('ConfirmPaymentScreen', { code, createdAt: order?.createdAt }),
    },
  };
}

export type FinishActions = ReturnType<typeof useFinishScreen>['actions'];
