import { useState } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { useDepositBalancebyBranch } from '@/features/deposit/depositQueries';
import { MemberPinStatus } from '@/features/member/pin/MemberPinStatus';
import { useCurrentAuthMemberPin } from '@/features/member/pin/useCurrentAuthMemberPin';

/** Finds the balance that may pay at a branch, and then the PIN's status. Without a balance the order is paid by transfer. */
export function useDepositOffer(legacyBranchId: number | undefined, onPinError: (message: string) => void) {
  const [isDeclined, setDeclined] = useState(false);
  const [wasLost, setWasLost] = useState(false);
  const [askPinStatus, pin] = useCurrentAuthMemberPin({ onError: (_code, message) => onPinError(message) });
  const [getBalance, { depositBalancebyBranch: balance, hasFailed: hasBalanceFailed }] =
    useDepositBalancebyBranch({ onSuccess: loadPinStatus });
  const [getBranches, branches] = useBranchesForStock({ onSuccess: loadBalance });
  const branchId = branches.data?.find(({ id }) => Number(id) === Number(legacyBranchId))?.branch.id;
  const pinStatus = pin.currentAuthMemberPin();

  function loadPinStatus(): void {
    if (FeatureFlags.set_pin_deposit) askPinStatus();
  }
  function loadBalance(): void {
    if (branchId) getBalance(branchId);
  }
  /** Asks for the first thing that is missing. Its answer asks for the next. */
  function load() {
    setWasLost(false);
    if (!branches.data) getBranches();
    else if (balance === undefined) loadBalance();
    else loadPinStatus();
  }
  useOnMount(load);

  const amount = balance?.value ?? 0;
  const hasNone = branches.data && (!branchId || (balance !== undefined && amount <= 0));
  const isPinKnown = pinStatus !== undefined || !FeatureFlags.set_pin_deposit;
  const isKnown =
    !FeatureFlags.deposit_payment || legacyBranchId === undefined || hasNone || (amount > 0 && isPinKnown);
  // A return asks again by itself, and no payment waits for that.
  const hasFailed = !isKnown && (wasLost || Boolean(branches.error || hasBalanceFailed || pin.hasFailed));
  if (hasFailed !== wasLost) setWasLost(hasFailed);
  const offer =
    FeatureFlags.deposit_payment && pinStatus && amount > 0
      ? { pinStatus, depositAmount: amount, typeSaldo: balance?.branch?.name ?? '' }
      : undefined;

  return {
    isLoading: !isKnown && !hasFailed,
    hasFailed,
    load,
    offer,
    balance: amount,
    useDeposit: offer?.pinStatus === MemberPinStatus.Active && !isDeclined,
    setUseDeposit: (isOn: boolean) => setDeclined(!isOn),
  };
}
