import { useState } from 'react';
import type { AppError } from '@/core/errors/AppError';
import { translate } from '@/i18n/translator';
import { keyboard } from '@/platform/keyboard';
import { useVerifyMemberEmailOtp, useVerifyMemberPhoneOtp } from './otpViewModels';
import type { CodeTarget } from './useCodeRequest';

export type CodeCheck = ReturnType<typeof useCodeCheck>;

/** The typed code. Every answer of the shop empties it. */
export function useCodeCheck({ isEmail, phoneNumber }: CodeTarget, onAccepted: (code: string) => void) {
  const [value, change] = useState('');
  const [sentCode, setSentCode] = useState('');
  const [error, setError] = useState<string>();

  const listener = {
    onSuccess({ isSuccess }: { isSuccess: boolean }) {
      change('');
      if (isSuccess) onAccepted(sentCode);
      else setError(translate('verify_phone.wrong_code'));
    },
    onError({ message }: AppError) {
      change('');
      setError(message);
    },
  };
  const [checkPhoneCode, byPhone] = useVerifyMemberPhoneOtp(listener);
  const [checkEmailCode, byEmail] = useVerifyMemberEmailOtp(listener);

  function submit(code: string) {
    setError(undefined);
    setSentCode(code);
    keyboard.dismiss();
    if (isEmail) checkEmailCode({ requestBody: { code } });
    else checkPhoneCode({ requestBody: { phoneNumber, code } });
  }

  return {
    value,
    change,
    error: value ? undefined : error,
    submit,
    isChecking: Boolean(byPhone.loading || byEmail.loading),
  };
}
