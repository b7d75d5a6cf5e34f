/*
 * Two hooks for activating a member's account by a mailed code. Asking for the code goes through
 * the store, and its end is read from the fall of the fetching flag. Submitting the code runs a
 * GraphQL mutation, whose callbacks give the outcome directly.
 */
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { transformErrorCode } from '@/core/errors/transformError';
import { CognitoVerifyActions } from '@/core/session/cognitoVerify';
import { LoginActions } from '@/core/session/login';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOperation } from '@/core/view-model/useOperation';
import { ActivateCurrentAuthenticatedMemberMutationDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { profileWrite } from './profileWrite';
import type { ResultListener } from './ResultListener';

/** Has a new activation code mailed to the member. */
export function useVerify(listener: ResultListener) {
  const dispatch = useAppDispatch();
  const { isFetching, isFailure, error } = useAppSelector((state) => state.cognitoVerify);

  // The flag's fall says only that the request is over, so isFailure has to tell the two endings
  // apart.
  useFlagFell(isFetching, () => {
    if (isFailure) transformErrorCode(error, listener);
    else listener.onSuccess?.(translate('account_activation.sent'));
  });

  const verifyRequest = () => {
    dispatch(CognitoVerifyActions.verifyRequest());
  };
  return [verifyRequest, { isLoadingVerify: Boolean(isFetching) }] as const;
}

/** Activates the account with the mailed code. */
export function useVerifySubmit(listener: ResultListener) {
  const dispatch = useAppDispatch();
  const [verifySubmit, { loading }] = useOperation(ActivateCurrentAuthenticatedMemberMutationDocument, {
    ...profileWrite(() => ({ is_verified: true })),
    onSuccess: () => listener.onSuccess?.('Sukses'),
    // An account that is already active means the stored user is out of date, so its flag is
    // corrected here as well. The listener still hears of the error, since this submission did
    // fail.
    onError(code, ...rest) {
      if (code === GraphQLErrorCode.MemberAlreadyActivated)
        dispatch(LoginActions.changeUser({ is_verified: true }));
      listener.onError?.(code, ...rest);
    },
  });
  return [verifySubmit, { isLoadingVerifySubmit: loading }] as const;
}
