import { useRef } from 'react';
import type { ErrorContext } from '@/core/errors/AppError';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import { AddPinTokenDocument } from '@/graphql/generated/operations';
import type { PinTokenIntention } from '@/graphql/generated/schema';
import { isLate } from '@/platform/clock';
import { useHavePin } from './MemberPinStatus';

interface PinTokenListener extends ResultListener<string> {
  /** Called in place of `onError`. */
  onPinBlock?: () => void;
}

const isBlocked = (code: string, context?: ErrorContext) =>
  code === GraphQLErrorCode.DepositPinNotActive ||
  (code === GraphQLErrorCode.DepositPinInvalid && context?.remaining === 0);

/** Trades the PIN for a token that allows one use of the deposit. `onSuccess` receives the token. */
export function usePinToken(listener?: PinTokenListener) {
  const [, setStatus] = useHavePin();
  const askedAt = useRef(0);
  const [send, { loading, data }] = useOperation(AddPinTokenDocument, {
    ignoreWhileLoading: true,
    // An answer that waited for the customer's return must not spend what they no longer see.
    onSuccess: ({ addPINToken }) =>
      listener?.onSuccess?.((!isLate(askedAt.current) && addPINToken?.token) || ''),
    onError(code, message, context) {
      if (!isBlocked(code, context)) return listener?.onError?.(code, message, context);
      setStatus(undefined);
      listener?.onPinBlock?.();
    },
  });

  function addPinToken(pin: string, intention: PinTokenIntention) {
    askedAt.current = Date.now();
    void send({ requestBody: { pin, intention } });
  }
  return [addPinToken, { isLoadingPinToken: loading, pinToken: data?.addPINToken?.token }] as const;
}
