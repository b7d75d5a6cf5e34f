import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import { CurrentAuthenticatedMemberPinDocument } from '@/graphql/generated/operations';
import { MemberPinStatus, toMemberPinStatus, useHavePin } from './MemberPinStatus';

/**
 * Reads the PIN's status. Unless forced, a cached status is reported at once and nothing is sent. A status that has
 * been lost, or cleared because the PIN may have changed, is read again when the customer comes back.
 */
export function useCurrentAuthMemberPin(listener?: ResultListener<void>) {
  const [getStatus, setStatus, { data }] = useHavePin();
  const [isNeeded, setNeeded] = useState(false);
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);

  function succeed(status: MemberPinStatus) {
    setStatus(status);
    listener?.onSuccess?.();
  }

  const [send, { loading, error }] = useOperation(CurrentAuthenticatedMemberPinDocument, {
    onSuccess: ({ currentAuthenticatedMemberPIN: pin }) => succeed(toMemberPinStatus(pin?.status)),
    onError(code, message, context) {
      if (code !== GraphQLErrorCode.DepositPinNotFound) listener?.onError?.(code, message, context);
    },
  });
  const hasNoPin = error?.code === GraphQLErrorCode.DepositPinNotFound;
  // An answer, although it comes as a failure, and so one that `onError` does not hear of on a silent second try.
  useOnChange(error, () => hasNoPin && succeed(MemberPinStatus.NotFound));
  // The operation itself sees to what it has lost.
  const isCleared = isNeeded && isSignedIn && !loading && !error && !data();
  useOnReturn(isCleared ? () => void send() : undefined);

  const currentAuthMemberPin = useLatestCallback((force?: boolean) => {
    setNeeded(true);
    if (force || !getStatus()) void send();
    else listener?.onSuccess?.();
  });

  return [
    currentAuthMemberPin,
    {
      hasFailed: Boolean(error) && !hasNoPin && !data(),
      // What is held may have expired, and only asking finds that out.
      currentAuthMemberPin: () => (isNeeded ? data() : undefined),
    },
  ] as const;
}
