import { fromPromise } from '@apollo/client';
import { onError } from '@apollo/client/link/error';
import { isMutationOperation } from '@apollo/client/utilities';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { isRefused } from '@/core/errors/isUnanswered';
import { errorRecords } from '@/core/errors/mapToError';
import { TransformErrorTimeOut } from '@/core/errors/TransformErrorResponse';
import { singleRefreshTokenRequest } from '@/core/session/identityRefresh';
import { signalSessionExpired } from '@/core/session/sessionExpired';
import { isLate } from '@/platform/clock';
import { isRead } from './retryLink';

// Apollo hands the answer to a second sending straight to the caller, so an operation is refreshed once at most.
export const refreshTokenLink = onError(({ graphQLErrors, response, operation, forward }) => {
  // The token may expire while the answer is made, when the shop has acted.
  const hasRun =
    isMutationOperation(operation.query) && !isRefused({ data: response?.data, errors: graphQLErrors });
  for (const { extensions } of errorRecords(graphQLErrors)) {
    const code = extensions?.code;
    if (code === GraphQLErrorCode.TokenExpired && !hasRun) {
      const { headers, sentAt } = operation.getContext();
      return fromPromise(singleRefreshTokenRequest(headers?.authorization)).flatMap(() => {
        // The refusal or the new token may have waited for the customer's return.
        if (!isRead(operation) && isLate(sentAt)) throw TransformErrorTimeOut();
        return forward(operation);
      });
    }
    if (code === GraphQLErrorCode.TokenInvalid || code === GraphQLErrorCode.AuthUnauthorized) {
      signalSessionExpired();
    }
  }
  return undefined;
});
