import { useRef, useState } from 'react';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { CognitoErrorCode, GraphQLErrorCode } from '@/core/errors/errorCodes';
import type { ResendOtpButtonHandle } from '@/features/account/ResendOtpButton';
import { useMemberEmail } from '@/features/account/useMemberEmail';
import { useParseLink } from '@/features/links/useParseLink';
import { useVerify, useVerifySubmit } from '@/features/member/useVerify';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

export function useEmailVerificationScreen() {
  const navigation = useAppNavigation();
  const { urlCode, targetScreen = 'BERANDA' } = useRouteParams('EmailVerificationScreen');
  const whenInFront = useWhenInFront();
  const [dialogRef, showError] = useMessageDialog();
  const resendButton = useRef<ResendOtpButtonHandle>(null);
  const [code, setCode] = useState('');
  const [isLimitReached, setIsLimitReached] = useState(false);
  const [hasSendingFailed, setHasSendingFailed] = useState(false);

  const { isLoadingParseLink } = useParseLink(urlCode, (found) => setCode((typed) => typed || found));

  const [activate, { isLoadingVerifySubmit }] = useVerifySubmit({
    onSuccess: () => whenInFront(() => navigation.navigate(targetScreen, { verify: true })),
    onError(errorCode, message) {
      if (errorCode !== GraphQLErrorCode.MemberAlreadyActivated) return showError(errorCode, message);
      whenInFront(() => navigation.navigate(targetScreen, { alreadyVerify: true }));
    },
  });

  // Also reports the request that the opener sent just before this screen came up.
  const [resend, { isLoadingVerify }] = useVerify({
    onSuccess(message) {
      setHasSendingFailed(false);
      dialogRef.current?.showAlert({ message });
      resendButton.current?.startCountdown();
    },
    onError(errorCode, message) {
      setHasSendingFailed(true);
      if (errorCode === CognitoErrorCode.LimitExceeded) setIsLimitReached(true);
      showError(errorCode, message);
    },
  });

  return {
    email: useMemberEmail(),
    code,
    setCode,
    isActivating: isLoadingVerifySubmit,
    activate: () => void activate({ pin: code }),
    isLimitReached,
    hasSendingFailed,
    resend,
    isWaiting: isLoadingParseLink || isLoadingVerify,
    resendButton,
    dialogRef,
  };
}
