import type { AxiosError, AxiosRequestConfig } from 'axios';
import { isRecord } from '@/core/errors/isRecord';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { refreshAndRefetch as refreshIdentitySession } from '@/core/session/identityRefresh';
import { refreshAndRefetch as refreshLegacySession } from '@/core/session/legacyRefresh';
import { store } from '@/core/store/storeHandle';
import { crashLog } from '@/platform/crashLog';
import { type ApiResponse, api } from './api';
import { type Endpoints, endpoints, REFRESH_PATH } from './endpoints';
import { isTokenRefusal } from './isTokenRefusal';

function logRequest({ method, url }: AxiosRequestConfig) {
  crashLog.log(`REQUEST API: ${JSON.stringify({ method, url })}`);
}

function logResponse({ config: { method, url }, status, ok, duration, problem, data }: ApiResponse) {
  const message = isRecord(data) ? data.message : undefined;
  crashLog.log(
    `RESPONSE API: ${JSON.stringify({ method, url, status, ok, duration: `${duration}ms`, problem, message })}`,
  );
}

async function refreshRefusedToken(error: AxiosError) {
  const { config, response } = error;
  if (!isTokenRefusal(response?.status, response?.data) || config?.url === REFRESH_PATH) throw error;
  return CognitoSignInSelectors.getAccessToken(store.getState())
    ? refreshIdentitySession(error)
    : refreshLegacySession(endpoints.postRefreshToken, error);
}

/** Gives the legacy client its log lines and its token refresh, and returns the endpoints. */
export function create(): Endpoints {
  api.install({ onRequest: logRequest, onResponse: logResponse, recover: refreshRefusedToken });
  return endpoints;
}
