import { useRef, useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import {
  type DepositBranch,
  useDepositActivities,
  useDepositBalances,
  useDepositPending,
} from '@/features/deposit/depositQueries';
import { useCurrentAuthMemberPin } from '@/features/member/pin/useCurrentAuthMemberPin';
import { type DepositHistoryFilter, historyQuery } from './filter/historyFilter';

/** Loads the balances, and the waiting list and filtered history of the selected branch. */
export function useDepositMenuData(showError: (message: string) => void) {
  const [branchId, setBranchId] = useState<string>();
  const [filter, setFilter] = useState<DepositHistoryFilter>({});
  // From a refresh until the waiting list has answered. A change of branch shows no placeholder.
  const [isReloading, setIsReloading] = useState(true);
  const [balanceLoads, setBalanceLoads] = useState(0);

  const onError = (_code: string, message: string) => showError(message);
  const [readPinStatus, pin] = useCurrentAuthMemberPin({ onError });
  const [getHistory, history] = useDepositActivities({ onError });
  const [getPending, pending] = useDepositPending({ onError });
  const [getBalances, { isLoadingDepositBalances, depositBalances, hasFailed }] = useDepositBalances({
    onSuccess(balances) {
      // A balance that has merely changed while the customer was away moves nothing.
      if (branchId && !filterBefore.current) return;
      const hasChosen = filter !== filterBefore.current;
      const held = hasChosen ? balances.find(({ branch }) => branch?.id === branchId) : undefined;
      openBranch((held ?? balances[0])?.branch, hasChosen ? filter : {});
      filterBefore.current = undefined;
    },
    onError,
  });
  useFlagFell(pending.isLoadingDepositPending, () => setIsReloading(false));
  useFlagFell(isLoadingDepositBalances, () => setBalanceLoads(balanceLoads + 1));
  // The filter that a reload began with, until it or a later try succeeds. Only what is chosen since then is kept.
  const filterBefore = useRef<DepositHistoryFilter | undefined>(filter);
  useOnChange(isLoadingDepositBalances, (isLoading) => {
    if (isLoading) filterBefore.current ??= filter;
  });

  function openBranch(branch: DepositBranch | undefined, next: DepositHistoryFilter) {
    if (isLoadingDepositBalances || !branch?.id || !branch.name) return;
    setBranchId(branch.id);
    setFilter(next);
    getPending(branch.id);
    getHistory(historyQuery(branch.id, next));
    readPinStatus();
  }

  function applyFilter(next: DepositHistoryFilter) {
    setFilter(next);
    if (branchId) getHistory(historyQuery(branchId, next));
  }

  function refresh() {
    setIsReloading(true);
    getBalances();
  }

  return {
    balances: depositBalances,
    balanceLoads,
    haveBalancesFailed: hasFailed,
    isLoadingBalances: isLoadingDepositBalances,
    branchId,
    pinStatus: pin.currentAuthMemberPin(),
    hasPinStatusFailed: pin.hasFailed,
    readPinStatus: () => readPinStatus(),
    pending: pending.depositPending,
    hasPendingFailed: pending.hasFailed,
    reloadPending: () => branchId && getPending(branchId),
    isAwaitingPending: isReloading && !hasFailed,
    history: history.historyDeposit,
    hasHistoryFailed: history.hasFailed,
    filter,
    isLoading: isLoadingDepositBalances || pending.isLoadingDepositPending || history.isLoadingDepositHistory,
    isLoadingMore: history.isLoadingDepositHistory && (history.historyDeposit?.length ?? 0) > 1,
    changeBranch: (branch: DepositBranch | undefined) => openBranch(branch, {}),
    applyFilter,
    loadMore: history.getNextPage,
    refresh,
  };
}
