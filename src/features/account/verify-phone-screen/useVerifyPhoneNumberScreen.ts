import { useRef, useState } from 'react';
import type { AlertMessageHandle, AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useOnMount } from '@/components/hooks/useOnMount';
import type { AppError } from '@/core/errors/AppError';
import type { VerifyBottomSheetHandle } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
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

  const [storeNumber, { loading: isStoring }] = useUpdatePhoneNumber({
    onSuccess() {
      onVerifySuccess?.();
      navigation.goBack();
    },
    onError: showError,
  });

  const code = useCodeCheck(target, (accepted) => {
    // A code to the old number or to the e-mail only proves the account.
    if (step !== VerifyPhoneCode) return setStep(InputPhoneNumber);
    storeNumber({ requestBody: { telephone: target.phoneNumber, code: accepted } });
  });

  const request = useCodeRequest(target, showToast);
  const isMemberRead = Boolean(member || memberError);
  // One code for each entry into a code step, however often the screen or the member record changes.
  useOnChange(isMemberRead && step, (entered) => {
    if (entered && entered !== InputPhoneNumber) request.send();
  });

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
    limitsText: request.limitsText,
    // When the record could not be read, reading it again leads to the code.
    resend: member ? request.resend : () => loadMember(),
    isBusy: !isMemberRead || request.isSending || code.isChecking || Boolean(isStoring),
    resendButton: request.resendButton,
    sheetRef,
    toastRef,
  };
}
