import { useRef } from 'react';
import type { AlertMessageOptions } from '@/components/dialogs/AlertMessage';
import type { AppError } from '@/core/errors/AppError';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import type { ResendOtpButtonHandle } from '@/features/account/ResendOtpButton';
import { translate } from '@/i18n/translator';
import {
  useGetMemberOtpData,
  useGetMemberOtpEmailData,
  useGetOtpEmail,
  useGetOtpPhoneNumber,
} from './otpViewModels';

/** Where a one-time code goes: to the member's e-mail, or else by WhatsApp to the number. */
export interface CodeTarget {
  isEmail: boolean;
  phoneNumber: string;
}

/** Has a code sent, and reads the shop's limits on sending after every attempt. */
export function useCodeRequest(
  { isEmail, phoneNumber }: CodeTarget,
  showToast: (toast: AlertMessageOptions) => void,
) {
  const resendButton = useRef<ResendOtpButtonHandle>(null);
  const hasResent = useRef(false);
  const [readPhoneLimits, phoneLimits] = useGetMemberOtpData();
  const [readEmailLimits, emailLimits] = useGetMemberOtpEmailData();
  const readLimits = () => (isEmail ? readEmailLimits() : readPhoneLimits({ requestBody: { phoneNumber } }));

  const listener = {
    onSuccess() {
      resendButton.current?.startCountdown();
      readLimits();
      if (hasResent.current)
        showToast({ message: translate('verify_phone.resend_otp_success'), imageType: 'Success' });
    },
    onError({ message }: AppError) {
      if (!message) return;
      showToast({ message, imageType: 'Error' });
      readLimits();
    },
  };
  const [sendToPhone, byPhone] = useGetOtpPhoneNumber(listener);
  const [sendToEmail, byEmail] = useGetOtpEmail(listener);

  function send() {
    if (isEmail) sendToEmail();
    else if (phoneNumber) sendToPhone({ requestBody: { phoneNumber } });
  }

  function resend() {
    hasResent.current = true;
    send();
  }

  const { data: limits, error: limitsError } = isEmail ? emailLimits : phoneLimits;
  useOnReturn(limitsError ? readLimits : undefined);
  const limitsText =
    limits &&
    translate(isEmail ? 'verify_phone.resend_otp_info_email' : 'verify_phone.resend_otp_info', {
      count: limits.maxRequest,
      minute: limits.requestPenaltyTime / 60,
    });

  return {
    send,
    resend,
    isSending: Boolean(byPhone.loading || byEmail.loading),
    isSent: Boolean(isEmail ? byEmail.data : byPhone.data),
    limitsText,
    resendButton,
  };
}
