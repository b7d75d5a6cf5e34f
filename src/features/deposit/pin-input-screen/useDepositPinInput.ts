import { useRef } from 'react';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useDepositActivityAccept, useWihdrawDeposit } from '@/features/deposit/depositMutations';
import { usePinEntry } from '@/features/deposit/pin-entry/usePinEntry';
import { usePinToken } from '@/features/member/pin/usePinToken';
import { usePlaceOrder } from '@/features/orders/placing/usePlaceOrder';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

/** Its screen serves one use of the deposit, so callers push it: one still open below would spend on its own activity. */
export function useDepositPinInput() {
  const { depositActivityType, depositActivityId, withdrawData, orderData, invoiceType, onSpendListener } =
    useRouteParams('DepositPinInputScreen');
  const navigation = useAppNavigation();
  const isWithdrawal = depositActivityType === 'WITHDRAWAL';
  // Once an order has been placed, another PIN confirms its activity instead of ordering again.
  const paymentActivityId = useRef<string>(undefined);

  const entry = usePinEntry((pin) => {
    if (depositActivityType) addPinToken(pin, isWithdrawal ? 'DEPOSIT_WITHDRAWAL' : 'DEPOSIT_SHOPPING');
    else giveUp();
  });
  const giveUp = () => entry.restart(translate('error.undefined'));
  const onError = (_code: string, message: string) => entry.restart(message);

  function followActivity(id: string | undefined) {
    if (!id) return giveUp();
    navigation.push('DepositProcessingScreen', {
      id,
      depositActivityType,
      onFailListener: entry.showError,
    });
  }

  const [accept, { isLoadingAcceptDepositActivity }] = useDepositActivityAccept({
    onSuccess: followActivity,
    onError,
  });
  const [withdraw, { isLoadingDepositWithdraw }] = useWihdrawDeposit({ onSuccess: followActivity, onError });
  const [placeOrder, { isPlacingOrder }] = usePlaceOrder({
    onSuccess(placed) {
      paymentActivityId.current = placed?.depositActivityId || undefined;
      if (paymentActivityId.current || !placed?.order) followActivity(paymentActivityId.current);
      else navigation.replace('CheckoutFinishScreen', { code: placed.order.code });
    },
    onError({ message }) {
      if (message === undefined) return;
      entry.restart();
      entry.showError(message);
    },
  });

  function spend(token: string) {
    onSpendListener?.();
    const activityId = paymentActivityId.current ?? depositActivityId;
    if (activityId) return accept(activityId, token);
    if (isWithdrawal && withdrawData) return withdraw({ ...withdrawData, pinToken: token });
    const isSent =
      !isWithdrawal && orderData && placeOrder(invoiceType, { ...orderData, depositToken: token });
    if (!isSent) giveUp();
  }

  const [addPinToken, { isLoadingPinToken, pinToken }] = usePinToken({
    onSuccess: (token) => (token ? spend(token) : giveUp()),
    onError,
    onPinBlock: entry.openLockScreen,
  });

  // Six digits keep the loader up, and a lost session reaches no listener, so every end clears them here.
  useFlagFell(isLoadingPinToken, () => pinToken || entry.clear());
  useFlagFell(isLoadingAcceptDepositActivity || isLoadingDepositWithdraw || isPlacingOrder, entry.clear);

  return {
    // A hardware keyboard reaches the field under the loader.
    cells: entry.isComplete ? { ...entry.cells, onTextChange: () => {} } : entry.cells,
    toast: entry.toast,
    isBusy: entry.isComplete,
    resetForgottenPin: entry.resetForgottenPin,
  };
}
