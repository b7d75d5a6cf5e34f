import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AcceptDepositActivityDocument,
  AddDepositActivityWithdrawalDocument,
  AllDepositBalancesDocument,
  AllOrdersDocument,
  CancelDepositActivityDocument,
  type CancelDepositActivityMutation,
  DepositBalanceByBranchIdDocument,
  OrderByCodeDocument,
} from '@/graphql/generated/operations';
import type { DepositActivityAddDepositActivityWithdrawalInput } from '@/graphql/generated/schema';

interface DepositListener<Result> extends DataHookListener<Result> {
  /** Deposit may have moved. An answer that names no activity counts too. */
  onUnanswered?: () => void;
}

export function useCancelDeposit(
  listener?: DepositListener<CancelDepositActivityMutation['cancelDepositActivity']>,
) {
  const [send, { loading }] = useOperation(CancelDepositActivityDocument, {
    // The menu reads its lists after its balances.
    outdates: [
      AllDepositBalancesDocument,
      DepositBalanceByBranchIdDocument,
      OrderByCodeDocument,
      AllOrdersDocument,
    ],
    ignoreWhileLoading: true,
    onSuccess: ({ cancelDepositActivity: cancelled }) =>
      cancelled.id ? listener?.onSuccess?.(cancelled) : listener?.onUnanswered?.(),
    onUnanswered: listener?.onUnanswered,
    onError: listener?.onError,
  });

  function cancelDeposit(id: string | undefined) {
    if (id) void send({ requestBody: { id } });
  }

  return [cancelDeposit, { isLoadingCancelDeposit: loading }] as const;
}

/** `onSuccess` receives the activity's id. */
type SpendListener = DepositListener<string>;

const report = (id: string | undefined, listener?: SpendListener) =>
  id ? listener?.onSuccess?.(id) : listener?.onUnanswered?.();

export function useDepositActivityAccept(listener?: SpendListener) {
  const [send, { loading }] = useOperation(AcceptDepositActivityDocument, {
    outdates: [OrderByCodeDocument, AllOrdersDocument],
    ignoreWhileLoading: true,
    onSuccess: (answer) => report(answer.acceptDepositActivity?.id, listener),
    onUnanswered: listener?.onUnanswered,
    onError: listener?.onError,
  });

  const acceptDepositActivity = (id: string, token: string) => void send({ requestBody: { id, token } });
  return [acceptDepositActivity, { isLoadingAcceptDepositActivity: loading }] as const;
}

export function useWihdrawDeposit(listener?: SpendListener) {
  const [send, { loading }] = useOperation(AddDepositActivityWithdrawalDocument, {
    ignoreWhileLoading: true,
    onSuccess: (answer) => report(answer.addDepositActivityWithdrawal?.id, listener),
    onUnanswered: listener?.onUnanswered,
    onError: listener?.onError,
  });

  const withdrawDeposit = (requestBody: DepositActivityAddDepositActivityWithdrawalInput) =>
    void send({ requestBody });
  return [withdrawDeposit, { isLoadingDepositWithdraw: loading }] as const;
}
