import { useEffect, useRef, useState } from 'react';
import type { AlertMessageHandle, AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { toPhoneNumber } from '@/components/inputs/typedText';
import type { AppError } from '@/core/errors/AppError';
import { useOperation } from '@/core/view-model/useOperation';
import type { VerifyBottomSheetHandle } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
import { CurrentAuthenticatedMemberDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { VerifyState } from '@/navigation/params/account';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useUpdatePhoneNumber } from './otpViewModels';
import { useCodeCheck } from './useCodeCheck';
import { useCodeRequest } from './useCodeRequest';
import { useNumberEntry } from './useNumberEntry';

const { InputPhoneNumber, VerifyEmailCode, VerifyPhoneCode } = VerifyState;

export function useVerifyPhoneNumberScreen() {
  const navigation = useAppNavigation();
  const { state = InputPhoneNumber, onVerifySuccess } = useRouteParams('VerifyPhoneNumberScreen');
  const [step, setStep] = useState(state);
  const whenInFront = useWhenInFront();
  const sheetRef = useRef<VerifyBottomSheetHandle>(null);
  const toastRef = useRef<AlertMessageHandle>(null);
  const showToast = (toast: AlertMessageOptions) => toastRef.current?.showAlert(toast);
  const showError = (error?: AppError) =>
    error?.message && showToast({ message: error.message, imageType: 'Error' });

  const [loadMember, { data: member, error: memberError }] = useCurrentAuthenticatedMemberViewModel();
  useOnMount(() => loadMember());
  useOnChange(memberError, showError);

  const number = useNumberEntry(() => sheetRef.current?.toggleBottomSheet());
  const target = { isEmail: step === VerifyEmailCode, phoneNumber: number.value || member?.telephone || '' };

  const [readMember, { loading: isReading }] = useOperation(CurrentAuthenticatedMemberDocument, {
    isOneOff: true,
  });
  const [storeNumber, { loading: isStoring }] = useUpdatePhoneNumber({
    onSuccess: finish,
    async onError(error) {
      if (!error.isUnanswered) return showError(error);
      // The shop may have stored the number, and then takes its code no more.
      const held = (await readMember())?.data?.currentAuthenticatedMember;
      // It may have stored a typed 0812… as +62 812….
      const isHeld = toPhoneNumber(held?.telephone ?? '') === toPhoneNumber(target.phoneNumber);
      if (held?.isPhoneVerified && isHeld) finish();
      else if (held) showError(error);
      else showToast({ message: translate('verify_phone.unknown') });
    },
  });

  function finish() {
    onVerifySuccess?.();
    whenInFront(navigation.goBack);
  }

  const code = useCodeCheck(target, (accepted) => {
    // A code to the old number or to the e-mail only proves the account.
    if (step !== VerifyPhoneCode) return setStep(InputPhoneNumber);
    storeNumber({ requestBody: { telephone: target.phoneNumber, code: accepted } });
  });

  const request = useCodeRequest(target, showToast);
  const hasTarget = target.isEmail || target.phoneNumber !== '';
  const codeStep = hasTarget && step !== InputPhoneNumber ? step : undefined;
  const sendCode = useLatestCallback(request.send);
  // One code for each entry into a code step, however often the screen or the member record changes.
  useEffect(() => {
    if (codeStep) sendCode();
  }, [codeStep, sendCode]);

  const closeSheet = () => sheetRef.current?.closeBottomSheet();

  function confirmNumber() {
    closeSheet();
    setStep(VerifyPhoneCode);
  }

  return {
    step,
    member,
    phoneNumber: target.phoneNumber,
    number,
    confirmNumber,
    closeSheet,
    code,
    isCodeSent: request.isSent,
    limitsText: request.limitsText,
    // Without the record there is no number yet, and reading it again leads to the code.
    resend: codeStep ? request.resend : () => loadMember(),
    isBusy:
      !(member || memberError) || request.isSending || code.isChecking || Boolean(isStoring) || isReading,
    resendButton: request.resendButton,
    sheetRef,
    toastRef,
  };
}
