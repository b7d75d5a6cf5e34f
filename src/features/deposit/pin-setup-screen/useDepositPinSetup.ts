import { useRef, useState } from 'react';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { getEmail } from '@/core/session/userData';
import { useAppSelector } from '@/core/store/hooks';
import { usePinEntry } from '@/features/deposit/pin-entry/usePinEntry';
import { usePinAdd } from '@/features/member/pin/usePinAdd';
import { usePinToken } from '@/features/member/pin/usePinToken';
import { usePinVerification, usePinVerificationCode } from '@/features/member/pin/usePinVerification';
import { translate } from '@/i18n/translator';
import { Feature } from '@/navigation/params/deposit';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

export enum State {
  VERIFICATION_CODE = 0,
  OLD_PIN = 1,
  NEW_PIN = 2,
  CONFIRM_PIN = 3,
}

type Sheet = { kind: 'codeSent' } | { kind: 'limitReached'; retryAfter: number };

const RESEND_PAUSE_MS = 60_000;

export function useDepositPinSetup() {
  const { feature, onSuccessListener } = useRouteParams('DepositPinSetupScreen');
  const navigation = useAppNavigation();
  const email = useAppSelector(getEmail);
  const firstState =
    feature === Feature.NEW_PIN || feature === Feature.FORGOT_PIN ? State.VERIFICATION_CODE : State.OLD_PIN;
  const [state, setState] = useState(firstState);
  const [sheet, setSheet] = useState<Sheet>();
  const [resendAt, setResendAt] = useState(0);
  const pins = useRef({ old: '', chosen: '' });
  const entry = usePinEntry(submit);

  function enter(next: State, message?: string) {
    setState(next);
    entry.restart(message);
    if (next === State.VERIFICATION_CODE) requestCode();
  }

  function pauseResending(notice: Sheet) {
    entry.closeKeyboard();
    setResendAt(Date.now() + RESEND_PAUSE_MS);
    setSheet(notice);
  }

  // An earlier code may have led on before this one is answered for.
  const asksForCode = state === State.VERIFICATION_CODE;
  const [requestCode, { isLoadingPinVerificationCode }] = usePinVerificationCode({
    onSuccess: () => asksForCode && pauseResending({ kind: 'codeSent' }),
    onError(code, message, context) {
      if (!asksForCode) return;
      entry.clear();
      if (code === GraphQLErrorCode.DepositPinTooManyRequest) {
        return pauseResending({ kind: 'limitReached', retryAfter: context?.retry_after ?? 0 });
      }
      entry.focus();
      entry.showError(message);
    },
  });

  const proofListener = {
    onSuccess: () => enter(State.NEW_PIN),
    onError: (_code: string, message: string) => entry.restart(message),
  };
  const [verifyCode, { isLoadingPinVerification, pinVerification }] = usePinVerification(proofListener);
  const [addPinToken, { isLoadingPinToken, pinToken }] = usePinToken({
    ...proofListener,
    onPinBlock: entry.openLockScreen,
  });
  const token = pinVerification?.token || pinToken;
  const refusedToken = useRef<string>(undefined);
  const [news, setNews] = useState('');
  // A link may have opened another screen above, which `goBack` would close as well.
  useOnChange(useIsFocus() ? news : '', (message) => {
    if (!message) return;
    onSuccessListener?.(message);
    navigation.goBack();
  });
  const [addPin, { isLoadingPinAdd }] = usePinAdd({
    onSuccess: setNews,
    // The token may be spent.
    onUnanswered: () => enter(firstState, translate('deposit_pin.setup_unknown')),
    onError(_code, message) {
      // A refused PIN leaves the token good, but it may be the token that is refused.
      const isTokenRefused = refusedToken.current === token;
      refusedToken.current = token;
      enter(isTokenRefused ? firstState : State.NEW_PIN, message);
    },
  });

  function choosePin(pin: string) {
    if (pin === pins.current.old) {
      entry.clear();
      entry.setError(translate('deposit_pin.new_pin_error_same_pin_old'));
    } else {
      pins.current.chosen = pin;
      enter(State.CONFIRM_PIN);
    }
  }

  function confirmPin(pin: string) {
    if (pin !== pins.current.chosen) enter(State.NEW_PIN, translate('deposit_pin.comfirm_pin_not_match'));
    else if (token) addPin(pin, token, feature !== Feature.NEW_PIN);
    else enter(firstState, 'Token tidak valid');
  }

  function submit(digits: string): void {
    if (state === State.VERIFICATION_CODE) verifyCode(digits);
    else if (state === State.NEW_PIN) choosePin(digits);
    else if (state === State.CONFIRM_PIN) confirmPin(digits);
    else {
      pins.current.old = digits;
      addPinToken(digits, 'PIN_CREATE');
    }
  }

  useOnMount(() => enter(firstState));

  return {
    state,
    email,
    cells: entry.cells,
    toast: entry.toast,
    isBusy: isLoadingPinVerification || isLoadingPinToken || isLoadingPinAdd,
    resend: { resendAt, isLoading: isLoadingPinVerificationCode, onPress: requestCode },
    resetForgottenPin: entry.resetForgottenPin,
    sheet,
    closeSheet() {
      setSheet(undefined);
      entry.focus();
    },
  };
}
