import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { useAppDispatch } from '@/core/store/hooks';
import { isBeingCancelled, useCancelorder } from '@/features/orders/hooks/useCancelorder';
import { useCopy } from '@/features/orders/hooks/useCopy';
import { useOrderDetail } from '@/features/orders/hooks/useOrderDetail';
import { useShowStore } from '@/features/orders/hooks/useShowStore';
import type { OrderItem } from '@/features/orders/Order';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { useOrderDownloads } from './useOrderDownloads';

export function usePurchaseDetailScreen() {
  const { id, onSuccessDelete } = useRouteParams('PurchaseHistoryDetailScreen');
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const toast = useRef<AlertMessageHandle>(null);
  const [isCancelSheetOpen, setCancelSheetOpen] = useState(false);
  const closeCancelSheet = () => setCancelSheetOpen(false);
  const whenInFront = useWhenInFront();
  const showMessage = (message: string) => toast.current?.showAlert({ message });

  const [getOrderDetail, { orderDetail: order, isLoadingOrderDetail, error }] = useOrderDetail({
    onError: (_code, message) => showMessage(message),
  });

  const [cancelOrder, { laoding: isCancelling }] = useCancelorder({
    onSuccess() {
      closeCancelSheet();
      // Going back would also close the screen that the customer has gone on to.
      if (!navigation.isFocused())
        return whenInFront(() => showMessage(translate('history.success_canceled')));
      onSuccessDelete?.(true);
      navigation.goBack();
    },
    onUnanswered() {
      closeCancelSheet();
      whenInFront(() => showMessage(translate('payment.unknown_cancellation')));
    },
    onError: (_code, message) => whenInFront(() => showMessage(message)),
  });
  useOnMount(() => {
    getOrderDetail(id);
    // The page was left during its cancellation, and is now told the outcome.
    if (isBeingCancelled(id)) cancelOrder(id);
  });

  // A refusal may mean that the order has moved on, which shows when it is read next.
  useOnChange(order?.status?.id, closeCancelSheet);

  const { progressToast, downloadInvoice, downloadWarranty } = useOrderDownloads(toast);
  const copy = useCopy(toast);
  const showStore = useShowStore();

  return {
    order,
    isLoading: isLoadingOrderDetail,
    loadError: error,
    isCancelling,
    toast,
    progressToast,
    reload: () => getOrderDetail(id),
    downloadInvoice: () => order && downloadInvoice(order.legacyId),
    confirmPayment() {
      if (!order) return;
      dispatch(NavigationParamsActions.saveInvoiceCode(id));
      navigation.navigate('ConfirmPaymentScreen', { createdAt: order.createdAt ?? undefined });
    },
    actions: {
      copy,
      showStore,
      showTimeline: () => navigation.navigate('PurchaseHistoryDetailStatusScreen', { code: id }),
      showDeposit: () => navigation.navigate('DepositScreen'),
      showProduct: (item: OrderItem) => navigation.push('ProductDetailScreen', { idSku: item.id }),
      showQr: () => navigation.navigate('QrPickupScreen', { code: order?.detail?.pickup?.code ?? '' }),
      downloadWarranty: (item: OrderItem) => order && downloadWarranty(order.legacyId, item.id),
      askToCancel: () => setCancelSheetOpen(true),
    },
    cancelSheet: {
      isVisible: isCancelSheetOpen,
      isLoading: isCancelling,
      toggleVisibility: closeCancelSheet,
      onPressNo: closeCancelSheet,
      onPressYes: () => cancelOrder(id),
    },
  };
}

export type OrderActions = ReturnType<typeof usePurchaseDetailScreen>['actions'];
