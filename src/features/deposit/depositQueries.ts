import { nextPageOf } from '@/core/view-model/connection';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AllDepositBalancesDocument,
  AllHistoryDepositActivitiesDocument,
  type AllHistoryDepositActivitiesQueryVariables,
  AllPendingDepositActivitiesDocument,
  DepositBalanceByBranchIdDocument,
  type DepositBalanceByBranchIdQuery,
  ProcessingDepositByIdDocument,
  type ProcessingDepositByIdQuery,
} from '@/graphql/generated/operations';

export type DepositBalance = NonNullable<DepositBalanceByBranchIdQuery['depositBalanceByBranchId']>;
export type DepositBranch = DepositBalance['branch'];

export function useDepositBalances(listener?: DataHookListener<DepositBalance[]>) {
  const [send, { loading, data, error }] = useOperation(AllDepositBalancesDocument, {
    onSuccess: ({ allDepositBalances }) => listener?.onSuccess?.(allDepositBalances.edges),
    onError: listener?.onError,
  });

  const getDepositBalances = () => void send();
  return [
    getDepositBalances,
    {
      isLoadingDepositBalances: loading,
      depositBalances: data?.allDepositBalances.edges,
      hasFailed: error !== undefined,
    },
  ] as const;
}

/** `depositBalancebyBranch` is null for a member without deposit there, who reaches no listener. */
export function useDepositBalancebyBranch(listener?: DataHookListener<DepositBalance>) {
  const [send, { data, error }] = useOperation(DepositBalanceByBranchIdDocument, {
    onSuccess: ({ depositBalanceByBranchId: balance }) => balance && listener?.onSuccess?.(balance),
    onError: listener?.onError,
  });

  const getDepositBalancebyBranch = (branchId: string) => void send({ branchId });
  return [
    getDepositBalancebyBranch,
    { depositBalancebyBranch: data?.depositBalanceByBranchId, hasFailed: error !== undefined },
  ] as const;
}

/** Another branch's list stays while this one's is on its way, but not when that has failed. */
export function useDepositPending(listener?: DataHookListener) {
  const [send, { loading, data, previousData, error }] = useOperation(AllPendingDepositActivitiesDocument, {
    onSuccess: () => listener?.onSuccess?.(),
    onError: listener?.onError,
  });

  const getDepositPending = (branchId: string) => void send({ branchId });
  const depositPending = (error ? data : (data ?? previousData))?.allPendingDepositActivities?.edges;
  return [
    getDepositPending,
    { isLoadingDepositPending: loading, depositPending, hasFailed: error !== undefined },
  ] as const;
}

/** `historyDeposit` holds every page since the last first page, and stays while the next first page is on its way. */
export function useDepositActivities(listener?: DataHookListener) {
  const [send, { loading, data, previousData, variables, error }] = useOperation(
    AllHistoryDepositActivitiesDocument,
    { appendPages: true, onSuccess: () => listener?.onSuccess?.(), onError: listener?.onError },
  );
  const held = error ? data : (data ?? previousData);
  const pageInfo = data?.allHistoryDepositActivities?.pageInfo;

  function getDepositActivity(query: AllHistoryDepositActivitiesQueryVariables) {
    const { branchId, page, type, startDate, endDate } = query;
    void send({ branchId, page, type, startDate, endDate });
  }

  function getNextPage() {
    const page = nextPageOf(pageInfo);
    if (variables && page && page <= (pageInfo?.totalPage ?? page))
      getDepositActivity({ ...variables, page });
  }

  return [
    getDepositActivity,
    {
      isLoadingDepositHistory: loading,
      historyDeposit: held?.allHistoryDepositActivities.edges,
      hasFailed: error !== undefined,
      getNextPage,
    },
  ] as const;
}

export function useDepositActivityProcessing(
  listener?: DataHookListener<ProcessingDepositByIdQuery['processingDepositById']>,
) {
  const [send, { loading, data, error }] = useOperation(ProcessingDepositByIdDocument, {
    onSuccess: ({ processingDepositById }) => listener?.onSuccess?.(processingDepositById),
    onError: listener?.onError,
  });

  const processingDepositActivity = (processingDepositByIdId: string) =>
    void send({ processingDepositByIdId });
  return [
    processingDepositActivity,
    {
      isLoadingProcessingDepositActivity: loading,
      processingDepositActivity: error ? undefined : data?.processingDepositById,
    },
  ] as const;
}
