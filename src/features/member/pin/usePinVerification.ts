import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { useOperation } from '@/core/view-model/useOperation';
import type { ResultListener } from '@/features/member/ResultListener';
import { AddPinVerificationCodeDocument, AddPinVerificationDocument } from '@/graphql/generated/operations';
import { type TranslationKey, translate } from '@/i18n/translator';

const REFUSALS: Partial<Record<string, TranslationKey>> = {
  [GraphQLErrorCode.DepositPinCodeWrong]: 'deposit_pin.verification_code_error_code_wrong',
  [GraphQLErrorCode.DepositPinCodeInvalid]: 'deposit_pin.verification_code_error_code_invalid',
  [GraphQLErrorCode.DepositPinTooManyRequest]: 'deposit_pin.verification_code_error_code_invalid',
};

/** Has a verification code mailed to the member. */
export function usePinVerificationCode(listener?: ResultListener<void>) {
  const [send, { loading, data }] = useOperation(AddPinVerificationCodeDocument, {
    ignoreWhileLoading: true,
    onSuccess: () => listener?.onSuccess?.(),
    onError: listener?.onError,
  });

  const pinVerificationCode = () => void send();
  return [
    pinVerificationCode,
    { isLoadingPinVerificationCode: loading, pinVerificationCode: data?.addPINVerificationCode },
  ] as const;
}

/** Trades the mailed code for a token that allows setting a PIN. `onSuccess` receives the token. */
export function usePinVerification(listener?: ResultListener<string>) {
  const [send, { loading, data }] = useOperation(AddPinVerificationDocument, {
    ignoreWhileLoading: true,
    onSuccess: ({ addPINVerification }) => listener?.onSuccess?.(addPINVerification?.token ?? ''),
    onError(code, message, context) {
      const ownWords = REFUSALS[code];
      listener?.onError?.(code, ownWords ? translate(ownWords) : message, context);
    },
  });

  const pinVerification = (code: string) => void send({ requestBody: { code } });
  return [
    pinVerification,
    { isLoadingPinVerification: loading, pinVerification: data?.addPINVerification },
  ] as const;
}
