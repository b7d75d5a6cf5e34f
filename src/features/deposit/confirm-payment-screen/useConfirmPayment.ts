import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
import type { DataHookListener } from '@/core/view-model/useOperation';
import { ConfirmPaymentActions, type PaymentConfirmation } from '@/state/orders/confirmPayment';

interface ConfirmationListener extends DataHookListener {
  /** The shop may hold the confirmation. */
  onUnanswered: () => void;
}

/** Reports only its own request: the slice may still be busy with that of a form which has been closed. */
export function useConfirmPayment(listener: ConfirmationListener) {
  const dispatch = useAppDispatch();
  const { isFetching, payload, error } = useAppSelector((state) => state.confirmPayment);
  const [isWaiting, setWaiting, isLoadingConfirmPayment] = useAlwaysUpdateState(false);

  useFlagFell(isFetching, () => {
    if (!isWaiting()) return;
    setWaiting(false);
    if (payload) listener.onSuccess?.();
    else if (error?.code === 0 || Number(error?.code) >= 500) listener.onUnanswered();
    else if (error) listener.onError?.(error.field ?? String(error.code ?? ''), error.message ?? '');
  });

  function confirmPayment(body: PaymentConfirmation) {
    if (isWaiting()) return;
    setWaiting(true);
    dispatch(ConfirmPaymentActions.confirmPaymentRequest(body));
  }

  return [confirmPayment, { isLoadingConfirmPayment }] as const;
}
