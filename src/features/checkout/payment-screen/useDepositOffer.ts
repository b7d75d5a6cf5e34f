import { useState } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { useDepositBalancebyBranch } from '@/features/deposit/depositQueries';
import { MemberPinStatus } from '@/features/member/pin/MemberPinStatus';
import { useCurrentAuthMemberPin } from '@/features/member/pin/useCurrentAuthMemberPin';

/** Finds the balance that may pay at a branch, and then the PIN's status. Without a balance the order is paid by transfer. */
export function useDepositOffer(legacyBranchId: number | undefined, onPinError: (message: string) => void) {
  const [isLoadingBalance, setLoadingBalance] = useState(true);
  const [isDeclined, setDeclined] = useState(false);
  const endLoading = () => setLoadingBalance(false);

  const [askPinStatus, pin] = useCurrentAuthMemberPin({ onError: (_code, message) => onPinError(message) });
  const [getBalance, { isLoadingDepositBalancebyBranch, depositBalancebyBranch: balance }] =
    useDepositBalancebyBranch({ onSuccess: () => FeatureFlags.set_pin_deposit && askPinStatus() });
  const [getBranches] = useBranchesForStock({
    onSuccess(branches) {
      const entry = branches?.find(({ id }) => Number(id) === Number(legacyBranchId));
      if (entry) getBalance(entry.branch.id);
      else endLoading();
    },
    onError: endLoading,
  });
  useOnMount(() => getBranches());
  useFlagFell(isLoadingDepositBalancebyBranch, endLoading);

  const pinStatus = pin.currentAuthMemberPin();
  useOnChange(pinStatus, () => setDeclined(false));

  const isLoading = isLoadingBalance || pin.isLoadingCurrentAuthMemberPin;
  const offer =
    FeatureFlags.deposit_payment && !isLoading && pinStatus && balance?.value && balance.value > 0
      ? { pinStatus, depositAmount: balance.value, typeSaldo: balance.branch?.name ?? '' }
      : undefined;

  return {
    isLoading,
    isLoadingBalance,
    offer,
    balance: balance?.value ?? 0,
    useDeposit: offer?.pinStatus === MemberPinStatus.Active && !isDeclined,
    setUseDeposit: (isOn: boolean) => setDeclined(!isOn),
  };
}
