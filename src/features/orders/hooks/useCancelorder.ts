import { useRef } from 'react';
import type { AppError } from '@/core/errors/AppError';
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

type Outcome = { data: CancelOrderByCodeMutation; error?: undefined } | { data?: undefined; error: AppError };

/** By order code, the cancellations under way, from whichever visit to its page. */
const underWay = new Map<string, Promise<Outcome>>();

function cancelOnce(code: string, cancel: () => Promise<Outcome>): Promise<Outcome> {
  const outcome = underWay.get(code) ?? cancel().finally(() => underWay.delete(code));
  underWay.set(code, outcome);
  return outcome;
}

export const isBeingCancelled = (code: string) => underWay.has(code);

/** The shop refuses to cancel an order twice, so asking again meanwhile only shares the first outcome. */
export function useCancelorder(listener?: CancelListener) {
  const asked = useRef('');
  const [send, { loading, data, error }] = useOperation(CancelOrderByCodeDocument, {
    ignoreWhileLoading: true,
    takeTurn: (cancel) => cancelOnce(asked.current, cancel),
    outdates: [OrderByCodeDocument, AllOrdersDocument, AllDepositBalancesDocument],
    onSuccess: ({ cancelOrderByCode: cancelled }) =>
      cancelled.code ? listener?.onSuccess?.(cancelled) : listener?.onUnanswered?.(),
    onUnanswered: listener?.onUnanswered,
    onError: listener?.onError,
  });

  function cancelOrder(code: string) {
    asked.current = code;
    void send({ requestBody: { code } });
  }
  return [cancelOrder, { data: data?.cancelOrderByCode, laoding: loading, error }] as const;
}
