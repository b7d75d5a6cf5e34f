/*
 * Fetches an order's log by code on request and turns it round for display.
 */
import { useMemo } from 'react';
import type { ErrorListener } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import { OrderLogByCodeDocument } from '@/graphql/generated/operations';

/** An order's status log, newest first. */
export function useHistoryStatusOrder(listener?: ErrorListener) {
  const [send, { loading, data, previousData, error }] = useOperation(OrderLogByCodeDocument, {
    onError: listener?.onError,
  });
  // An earlier log stays in view while there is no current data.
  const log = (data ?? previousData)?.orderByCode?.log;
  // Copies before reversing, because reverse works in place and would alter the query's own
  // result. The memo keeps the same array until the log changes.
  const historyStatusOrder = useMemo(() => [...(log ?? [])].reverse(), [log]);

  const getHistoryStatusOrder = (code: string) => void send({ code });
  return [
    getHistoryStatusOrder,
    { isLoadingHistoryStatusOrder: loading, historyStatusOrder, error },
  ] as const;
}
