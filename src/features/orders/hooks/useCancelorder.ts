import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AllDepositBalancesDocument,
  AllOrdersDocument,
  CancelOrderByCodeDocument,
  type CancelOrderByCodeMutation,
  OrderByCodeDocument,
} from '@/graphql/generated/operations';

interface CancelListener extends DataHookListener<CancelOrderByCodeMutation['cancelOrderByCode']> {
  /** The order may have been cancelled. An answer that names none counts too. */
  onUnanswered?: () => void;
}

export function useCancelorder(listener?: CancelListener) {
  const [send, { loading, data, error }] = useOperation(CancelOrderByCodeDocument, {
    ignoreWhileLoading: true,
    outdates: [OrderByCodeDocument, AllOrdersDocument, AllDepositBalancesDocument],
    onSuccess: ({ cancelOrderByCode: cancelled }) =>
      cancelled.code ? listener?.onSuccess?.(cancelled) : listener?.onUnanswered?.(),
    onUnanswered: listener?.onUnanswered,
    onError: listener?.onError,
  });

  const cancelOrder = (code: string) => void send({ requestBody: { code } });
  return [cancelOrder, { data: data?.cancelOrderByCode, laoding: loading, error }] as const;
}
