import { useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { transformErrorCode } from '@/core/errors/transformError';
import { CognitoPasswordChangeActions } from '@/core/session/cognitoPasswordChange';
import { CognitoPasswordForgotActions } from '@/core/session/cognitoPasswordForgot';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import { ResetMemberPasswordDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';

const REPORT_DELAY_MS = 500;

/** Runs a report half a second later, unless the screen has closed by then. */
const useDelayedReport = () => useDebounce((report: () => void) => report(), REPORT_DELAY_MS);

/**
 * The slices outlive the screen: `begin()` marks a request as this screen's own. What an earlier visit has left
 * running neither shows here nor reports its end.
 */
function useOwnRequest(isFetching: boolean | null, onEnd: () => void) {
  const [isOwn, setIsOwn] = useState(false);
  useFlagFell(isFetching, () => {
    if (!isOwn) return;
    setIsOwn(false);
    onEnd();
  });
  return [() => setIsOwn(true), isOwn && Boolean(isFetching)] as const;
}

/** Has a recovery link mailed. An unknown address is an ordinary failure here, not a lost session. */
export function useForgotPassword(onSuccess: (email: string) => void, onError: (message: string) => void) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, error } = useAppSelector((state) => state.cognitoPasswordForgot);
  const sentTo = useRef('');
  const later = useDelayedReport();

  const [begin, isLoadingForgotPassword] = useOwnRequest(isFetching, () =>
    later(() => (isFailure ? onError(error?.message ?? '') : onSuccess(sentTo.current))),
  );

  function forgotPasswordRequest(data: { email: string }) {
    begin();
    sentTo.current = data.email;
    dispatch(CognitoPasswordForgotActions.forgotPasswordRequest(data));
  }
  return [forgotPasswordRequest, { isLoadingForgotPassword }] as const;
}

/** Has the same link mailed to a signed-in member. */
export function useChangePassword(listener: ResultListener) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, error } = useAppSelector((state) => state.cognitoPasswordChange);
  const sentTo = useRef('');

  const [begin, isLoadingChangePassword] = useOwnRequest(isFetching, () => {
    if (isFailure) transformErrorCode(error, listener);
    else listener.onSuccess?.(sentTo.current);
  });

  function changePasswordRequest(data: { email: string }) {
    begin();
    sentTo.current = data.email;
    dispatch(CognitoPasswordChangeActions.changePasswordRequest(data));
  }
  return [changePasswordRequest, { isLoadingChangePassword }] as const;
}

/** Sets the new password with the link's code, and reports the account's e-mail address. */
export function useResetPassword(listener: ResultListener) {
  const later = useDelayedReport();
  const [resetPassword, { loading, data }] = useOperation(ResetMemberPasswordDocument, {
    ignoreWhileLoading: true,
    onSuccess: (answer) => later(() => listener.onSuccess?.(answer.resetMemberPassword?.email ?? '')),
    onUnanswered: () => later(() => listener.onError?.('', translate('reset_password.unknown'))),
    onError: (...failure) => later(() => listener.onError?.(...failure)),
  });
  // The code works once: a press before the report would be refused, and that take the place of the success.
  return [resetPassword, { isLoadingResetPassword: loading || data !== undefined }] as const;
}
