import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AcceptDepositActivityDocument,
  AddDepositActivityWithdrawalDocument,
  CancelDepositActivityDocument,
  type CancelDepositActivityMutation,
} from '@/graphql/generated/operations';
import type { DepositActivityAddDepositActivityWithdrawalInput } from '@/graphql/generated/schema';

export function useCancelDeposit(
  listener?: DataHookListener<CancelDepositActivityMutation['cancelDepositActivity']>,
) {
  const [send, { loading }] = useOperation(CancelDepositActivityDocument, {
    ignoreWhileLoading: true,
    onSuccess: ({ cancelDepositActivity }) => listener?.onSuccess?.(cancelDepositActivity),
    onError: listener?.onError,
  });

  function cancelDeposit(id: string | undefined) {
    if (id) void send({ requestBody: { id } });
  }

  return [cancelDeposit, { isLoadingCancelDeposit: loading }] as const;
}

/** `onSuccess` receives the activity's id. */
export function useDepositActivityAccept(listener?: DataHookListener<string | undefined>) {
  const [send, { loading }] = useOperation(AcceptDepositActivityDocument, {
    ignoreWhileLoading: true,
    onSuccess: (answer) => listener?.onSuccess?.(answer.acceptDepositActivity?.id),
    onError: listener?.onError,
  });

  const acceptDepositActivity = (id: string, token: string) => void send({ requestBody: { id, token } });
  return [acceptDepositActivity, { isLoadingAcceptDepositActivity: loading }] as const;
}

/** `onSuccess` receives the new activity's id. */
export function useWihdrawDeposit(listener?: DataHookListener<string | undefined>) {
  const [send, { loading }] = useOperation(AddDepositActivityWithdrawalDocument, {
    ignoreWhileLoading: true,
    onSuccess: (answer) => listener?.onSuccess?.(answer.addDepositActivityWithdrawal?.id),
    onError: listener?.onError,
  });

  const withdrawDeposit = (requestBody: DepositActivityAddDepositActivityWithdrawalInput) =>
    void send({ requestBody });
  return [withdrawDeposit, { isLoadingDepositWithdraw: loading }] as const;
}
