import { useRef, useState } from 'react';
import type { MessageDialogHandle, MessageDialogOptions } from '@/components/dialogs/MessageDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useHardwareBackPress } from '@/components/hooks/useHardwareBackPress';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useDepositActivityAccept, useWihdrawDeposit } from '@/features/deposit/depositMutations';
import { usePinEntry } from '@/features/deposit/pin-entry/usePinEntry';
import { usePinToken } from '@/features/member/pin/usePinToken';
import { unknownResult } from '@/features/orders/placing/unknownResult';
import { useOrderCheck } from '@/features/orders/placing/useOrderCheck';
import { usePlaceOrder } from '@/features/orders/placing/usePlaceOrder';
import { usePurchaseExits } from '@/features/orders/placing/usePurchaseExits';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';

/** Its screen serves one use of the deposit, so callers push it: one still open below would spend on its own activity. */
export function useDepositPinInput() {
  const {
    depositActivityType,
    depositActivityId,
    withdrawData,
    orderData,
    shown,
    invoiceType,
    onSpendListener,
  } = useRouteParams('DepositPinInputScreen');
  const navigation = useAppNavigation();
  const isWithdrawal = depositActivityType === 'WITHDRAWAL';
  const exits = usePurchaseExits();
  const dialog = useRef<MessageDialogHandle>(null);
  // Once an order or a withdrawal has been made, another PIN confirms its activity instead of making a second.
  const activityId = useRef(depositActivityId);
  const [placedCode, setPlacedCode] = useState<string>();
  /** The order was refused, or a result is unknown, and the only way leads out. */
  const [isOver, setOver] = useState(false);

  const entry = usePinEntry((pin) => {
    if (depositActivityType) addPinToken(pin, isWithdrawal ? 'DEPOSIT_WITHDRAWAL' : 'DEPOSIT_SHOPPING');
    else giveUp();
  });
  const giveUp = () => entry.restart(translate('error.undefined'));
  const onError = (_code: string, message: string) => entry.restart(message);

  // A placed order stays held, so that the back swipe cannot lead past it.
  const isFocused = useIsFocus();
  const { release } = useHoldRoute(entry.isComplete || (isFocused && Boolean(placedCode)));

  function showOrder(code: string) {
    release();
    exits.showOrder(code);
  }

  const goBack = useHardwareBackPress(() => {
    if (!isFocused) return false;
    if (placedCode && !entry.isComplete) showOrder(placedCode);
    else navigation.goBack();
    return true;
  });

  function leave() {
    if (placedCode) showOrder(placedCode);
    else if (orderData) exits.returnToCart();
    else navigation.navigate('DepositScreen');
  }

  function end(message: MessageDialogOptions) {
    setOver(true);
    entry.clear();
    dialog.current?.showAlert(message);
  }
  const showUnknown = () => end(unknownResult(orderData && !activityId.current ? 'order' : 'deposit', leave));

  function followActivity(id: string, orderCode = placedCode) {
    activityId.current = id;
    navigation.push('DepositProcessingScreen', {
      id,
      depositActivityType,
      orderCode,
      onFailListener: entry.showError,
    });
  }

  const listener = { onSuccess: followActivity, onUnanswered: showUnknown, onError };
  const [accept, { isLoadingAcceptDepositActivity }] = useDepositActivityAccept(listener);
  const [withdraw, { isLoadingDepositWithdraw }] = useWihdrawDeposit(listener);
  const [placeOrder, { isPlacingOrder }] = usePlaceOrder(useOrderCheck(shown), {
    onSuccess(placed) {
      const code = placed?.order?.code;
      if (!placed?.depositActivityId) return code ? showOrder(code) : showUnknown();
      setPlacedCode(code);
      exits.closeCheckout();
      followActivity(placed.depositActivityId, code);
    },
    onError({ message, isUnanswered }) {
      if (message === undefined) return;
      if (isUnanswered) showUnknown();
      else end({ message, positiveButton: { name: translate('ok'), onClick: leave } });
    },
  });

  function spend(token: string) {
    onSpendListener?.();
    if (activityId.current) return accept(activityId.current, token);
    if (isWithdrawal && withdrawData) return withdraw({ ...withdrawData, pinToken: token });
    const isSent =
      !isWithdrawal && orderData && placeOrder(invoiceType, { ...orderData, depositToken: token });
    if (!isSent) giveUp();
  }

  const [addPinToken, { isLoadingPinToken, pinToken }] = usePinToken({
    onSuccess: (token) => (token ? spend(token) : giveUp()),
    onError,
    onPinBlock() {
      release();
      entry.openLockScreen();
    },
  });

  // Six digits keep the loader up, and a lost session reaches no listener, so every end clears them here.
  useFlagFell(isLoadingPinToken, () => pinToken || entry.clear());
  useFlagFell(isLoadingAcceptDepositActivity || isLoadingDepositWithdraw || isPlacingOrder, entry.clear);

  return {
    // A hardware keyboard reaches the field under the loader and the dialog.
    cells: entry.isComplete || isOver ? { ...entry.cells, onTextChange: () => {} } : entry.cells,
    toast: entry.toast,
    dialog,
    goBack,
    isBusy: entry.isComplete,
    resetForgottenPin: entry.resetForgottenPin,
  };
}
