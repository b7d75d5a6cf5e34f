import { useFlagFell } from '@/components/hooks/useFlagFell';
import type { ErrorListener } from '@/core/errors/AppError';
import { transformErrorCode } from '@/core/errors/transformError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { DataHookListener } from '@/core/view-model/useOperation';
import { PaymentWithIdActions } from '@/state/checkout/paymentWithId';
import { CancelInvoiceActions } from '@/state/orders/cancelInvoice';

/** @public */
export function usePaymentsWithId(listener?: ErrorListener) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, payload, error } = useAppSelector((state) => state.paymentWithId);
  useFlagFell(isFetching, () => isFailure && transformErrorCode(error, listener));

  const getPaymentWithId = (id: number | string) =>
    void dispatch(PaymentWithIdActions.paymentWithIdRequest(id));
  return [getPaymentWithId, { isLoadingPaymentWithId: isFetching, paymentWithId: payload.data }] as const;
}

/**
 * Cancels through the REST API. The order screens use the GraphQL hook of the same name.
 * @public
 */
export function useCancelorder(listener?: DataHookListener) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, error } = useAppSelector((state) => state.cancelInvoice);
  useFlagFell(isFetching, () => (isFailure ? transformErrorCode(error, listener) : listener?.onSuccess?.()));

  const cancelOrder = (id: number | string) => void dispatch(CancelInvoiceActions.cancelInvoiceRequest(id));
  return [cancelOrder, { isLoadingCancelInvoice: isFetching }] as const;
}
