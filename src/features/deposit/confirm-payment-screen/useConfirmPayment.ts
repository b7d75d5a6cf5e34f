import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
import type { DataHookListener } from '@/core/view-model/useOperation';
import { translate } from '@/i18n/translator';
import { ConfirmPaymentActions, type PaymentConfirmation } from '@/state/orders/confirmPayment';

/** Reports only its own request: the slice may still be busy with that of a form which has been closed. */
export function useConfirmPayment(listener: DataHookListener) {
  const dispatch = useAppDispatch();
  const { isFetching, payload, error } = useAppSelector((state) => state.confirmPayment);
  const [isWaiting, setWaiting, isLoadingConfirmPayment] = useAlwaysUpdateState(false);

  useFlagFell(isFetching, () => {
    if (!isWaiting()) return;
    setWaiting(false);
    if (payload) listener.onSuccess?.();
    else if (error) {
      // Without a word from the shop, it may hold the confirmation.
      const isWordless = error.message === translate('error.undefined');
      const message = isWordless ? translate('payment.unknown_confirmation') : error.message;
      listener.onError?.(error.field ?? String(error.code ?? ''), message ?? '');
    }
  });

  function confirmPayment(body: PaymentConfirmation) {
    if (isWaiting()) return;
    setWaiting(true);
    dispatch(ConfirmPaymentActions.confirmPaymentRequest(body));
  }

  return [confirmPayment, { isLoadingConfirmPayment }] as const;
}
