import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import { CurrentAuthenticatedMemberPinDocument } from '@/graphql/generated/operations';
import { MemberPinStatus, toMemberPinStatus, useHavePin } from './MemberPinStatus';

/** Reads the PIN's status. Unless forced, a cached status is reported at once and nothing is sent. */
export function useCurrentAuthMemberPin(listener?: ResultListener<void>) {
  const [getStatus, setStatus, { data }] = useHavePin();

  function succeed(status: MemberPinStatus) {
    setStatus(status);
    listener?.onSuccess?.();
  }

  const [send, { loading }] = useOperation(CurrentAuthenticatedMemberPinDocument, {
    onSuccess: ({ currentAuthenticatedMemberPIN: pin }) => succeed(toMemberPinStatus(pin?.status)),
    onError(code, message, context) {
      if (code === GraphQLErrorCode.DepositPinNotFound) return succeed(MemberPinStatus.NotFound);
      setStatus(undefined);
      listener?.onError?.(code, message, context);
    },
  });

  const currentAuthMemberPin = useLatestCallback((force?: boolean) => {
    if (force || !getStatus()) void send();
    else listener?.onSuccess?.();
  });

  return [
    currentAuthMemberPin,
    { isLoadingCurrentAuthMemberPin: loading, currentAuthMemberPin: data },
  ] as const;
}
