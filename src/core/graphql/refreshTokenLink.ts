import { fromPromise } from '@apollo/client';
import { onError } from '@apollo/client/link/error';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { singleRefreshTokenRequest } from '@/core/session/identityRefresh';
import { signalSessionExpired } from '@/core/session/sessionExpired';

// Apollo hands the answer to a second sending straight to the caller, so an operation is refreshed once at most.
export const refreshTokenLink = onError(({ graphQLErrors, operation, forward }) => {
  for (const { extensions } of graphQLErrors ?? []) {
    const code = extensions?.code;
    if (code === GraphQLErrorCode.TokenExpired) {
      const refresh = singleRefreshTokenRequest(operation.getContext().headers?.authorization);
      return fromPromise(refresh).flatMap(() => forward(operation));
    }
    if (code === GraphQLErrorCode.TokenInvalid || code === GraphQLErrorCode.AuthUnauthorized) {
      signalSessionExpired();
    }
  }
  return undefined;
});
