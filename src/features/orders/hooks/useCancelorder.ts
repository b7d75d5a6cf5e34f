import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AllDepositBalancesDocument,
  AllOrdersDocument,
  CancelOrderByCodeDocument,
  type CancelOrderByCodeMutation,
  OrderByCodeDocument,
} from '@/graphql/generated/operations';

export function useCancelorder(listener?: DataHookListener<CancelOrderByCodeMutation['cancelOrderByCode']>) {
  const [send, { loading, data, error }] = useOperation(CancelOrderByCodeDocument, {
    ignoreWhileLoading: true,
    outdates: [OrderByCodeDocument, AllOrdersDocument, AllDepositBalancesDocument],
    onSuccess: ({ cancelOrderByCode }) => cancelOrderByCode && listener?.onSuccess?.(cancelOrderByCode),
    onError: listener?.onError,
  });

  const cancelOrder = (code: string) => void send({ requestBody: { code } });
  return [cancelOrder, { data: data?.cancelOrderByCode, laoding: loading, error }] as const;
}
