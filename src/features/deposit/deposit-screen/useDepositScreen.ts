import { useRef, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { getEmail } from '@/core/session/userData';
import { useAppSelector } from '@/core/store/hooks';
import { useCancelDeposit } from '@/features/deposit/depositMutations';
import type { DepositActivityType } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { Feature } from '@/navigation/params/deposit';
import type { RouteParams } from '@/navigation/routes';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import type { DepositHistoryFilter } from './filter/historyFilter';
import { useDepositMenuData } from './useDepositMenuData';
import type { BankAccount } from './withdrawal/useWithdrawalForm';

type Sheet =
  | { kind: 'cancel'; type: DepositActivityType; id: string }
  // The card whose link was pressed, which need not be the selected one.
  | { kind: 'withdraw'; branchId: string }
  | { kind: 'dateFilter' | 'typeFilter' };

export type DepositMenu = ReturnType<typeof useDepositScreen>;

export function useDepositScreen() {
  const { successMessage, isRefresh } = useRouteParams('DepositScreen');
  const navigation = useAppNavigation<'DepositScreen'>();
  const email = useAppSelector(getEmail);
  const toast = useRef<AlertMessageHandle>(null);
  const [sheet, setSheet] = useState<Sheet>();
  const [cancelledIds, setCancelledIds] = useState<string[]>([]);

  const showToast = (message: string) => toast.current?.showAlert({ message });
  const showSuccess = (message: string) => toast.current?.showAlert({ message, imageType: 'Success' });
  const data = useDepositMenuData(showToast);
  const whenInFront = useWhenInFront();

  const isAskedToReload = useIsFocus() && Boolean(successMessage || isRefresh);
  function arrive() {
    if (successMessage) showSuccess(successMessage);
    if (isAskedToReload) navigation.setParams({ successMessage: undefined, isRefresh: false });
    data.refresh();
  }
  useOnMount(arrive);
  useOnChange(isAskedToReload, () => isAskedToReload && arrive());

  const [cancelDeposit, { isLoadingCancelDeposit }] = useCancelDeposit({
    onSuccess({ id, type }) {
      setCancelledIds([...cancelledIds, id]);
      const text =
        type === 'WITHDRAWAL' ? 'deposit.cancel_withdrawal_success' : 'deposit.cancel_shopping_success';
      whenInFront(() => showSuccess(translate(text)));
    },
    onUnanswered: () => whenInFront(() => showToast(translate('payment.unknown_cancellation'))),
    onError: (_code, message) => whenInFront(() => showToast(message)),
  });

  /** The menu reloads when it next shows, by whichever way the customer comes back. */
  const askForPin = (use: RouteParams['DepositPinInputScreen']) =>
    navigation.push('DepositPinInputScreen', {
      ...use,
      onSpendListener: () => navigation.setParams({ isRefresh: true }),
    });

  const askToCancel = useLatestCallback((type: DepositActivityType, id: string) =>
    setSheet({ kind: 'cancel', type, id }),
  );
  const confirmActivity = useLatestCallback((depositActivityType: DepositActivityType, id: string) =>
    askForPin({ depositActivityType, depositActivityId: id }),
  );

  return {
    ...data,
    pending: data.pending?.filter(({ id }) => !cancelledIds.includes(id)),
    email,
    toast,
    showToast,
    sheet,
    openSheet: (next: Sheet) => setSheet(next),
    closeSheet: () => setSheet(undefined),
    askToCancel,
    cancelDeposit,
    isCancelling: isLoadingCancelDeposit,
    confirmActivity,
    changeFilter(change: DepositHistoryFilter) {
      setSheet(undefined);
      data.applyFilter({ ...data.filter, ...change });
    },
    withdraw: (branchId: string, account: BankAccount) =>
      askForPin({
        depositActivityType: 'WITHDRAWAL',
        withdrawData: { ...account, branchId, pinToken: '' },
      }),
    setUpPin: () =>
      navigation.navigate('DepositPinSetupScreen', {
        feature: Feature.NEW_PIN,
        onSuccessListener: showSuccess,
      }),
    startShopping: () => navigation.navigate('BERANDA'),
  };
}
