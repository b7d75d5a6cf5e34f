import type { AxiosError, AxiosRequestConfig } from 'axios';
import { isRecord } from '@/core/errors/isRecord';
import { TransformErrorTimeOut } from '@/core/errors/TransformErrorResponse';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { SESSION_REFUSED } from '@/core/session/failRefresh';
import { refreshAndRefetch as refreshIdentitySession } from '@/core/session/identityRefresh';
import { refreshAndRefetch as refreshLegacySession } from '@/core/session/legacyRefresh';
import { forSameMember, watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';
import { isLate } from '@/platform/clock';
import { crashLog } from '@/platform/crashLog';
import { type ApiRequest, type ApiResponse, api, isAxiosError } from './api';
import { type Endpoints, endpoints, LOGOUT_PATH, REFRESH_PATH } from './endpoints';
import { isTokenRefusal } from './isTokenRefusal';
import { isRead, transfer } from './transfer';

function logRequest({ method, url }: AxiosRequestConfig) {
  crashLog.log(`REQUEST API: ${JSON.stringify({ method, url })}`);
}

function logResponse({ config: { method, url }, status, ok, duration, problem, data }: ApiResponse) {
  const message = isRecord(data) ? data.message : undefined;
  crashLog.log(
    `RESPONSE API: ${JSON.stringify({ method, url, status, ok, duration: `${duration}ms`, problem, message })}`,
  );
}

function refreshAndRefetch(refusal: AxiosError) {
  const resending = CognitoSignInSelectors.getAccessToken(store.getState())
    ? refreshIdentitySession(refusal)
    : refreshLegacySession(endpoints.postRefreshToken, refusal);
  return resending.catch((reason) => Promise.reject(reason === SESSION_REFUSED ? refusal : reason));
}

function send(request: ApiRequest) {
  // Neither may refresh the phone's session: a logout outlives it, and renews its own token.
  if (request.url === REFRESH_PATH || request.url === LOGOUT_PATH) return transfer(request);
  // What is asked without a token is the same for everybody, and its refusal ends nobody's session.
  if (!request.headers?.Authorization) return transfer(request, watchSession());
  const sentAt = Date.now();
  return forSameMember((hasEnded) =>
    transfer(request, hasEnded).catch((error) => {
      const isRefused = isAxiosError(error) && isTokenRefusal(error.response?.status, error.response?.data);
      if (!isRefused || hasEnded()) throw error;
      // The refusal may have waited for the customer's return.
      if (!isRead(request) && isLate(sentAt)) throw TransformErrorTimeOut();
      return refreshAndRefetch(error);
    }),
  );
}

/** Gives the legacy client its log lines and its token refresh, and returns the endpoints. */
export function create(): Endpoints {
  api.install({ onRequest: logRequest, onResponse: logResponse, send });
  return endpoints;
}
