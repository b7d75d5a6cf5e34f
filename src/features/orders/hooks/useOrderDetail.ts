import { useCallback } from 'react';
import type { ErrorListener } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import { OrderByCodeDocument, OrderHistoryByCodeDocument } from '@/graphql/generated/operations';

/** The order stays through a reload of the same code, and through that reload's failure. */
export function useOrderDetail(listener?: ErrorListener) {
  const [send, { loading, data, error }] = useOperation(OrderByCodeDocument, { onError: listener?.onError });
  const getOrderDetail = useCallback((code: string) => void send({ code }), [send]);
  return [getOrderDetail, { isLoadingOrderDetail: loading, orderDetail: data?.orderByCode, error }] as const;
}

/** Only the order's status and pickup place. */
export function useOrderDetailHistory(listener?: ErrorListener) {
  const [send, { loading, data }] = useOperation(OrderHistoryByCodeDocument, { onError: listener?.onError });
  const getOrderDetailHistory = (code: string) => {
    if (code) void send({ code });
  };
  return [
    getOrderDetailHistory,
    { isLoadingOrderDetailHistory: loading, orderDetailHistory: data?.orderByCode },
  ] as const;
}
