import { call, put } from 'redux-saga/effects';
import { identityClient } from '@/core/identity/identityClient';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
import { isTokenRefusal } from '@/core/rest/isTokenRefusal';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded } from '@/core/store/requestWorker';
import { isSessionRefusal } from './identityRefresh';
import { isLoginBody, isRefusedRefresh } from './legacyRefresh';

/** It carries its own tokens, since the phone has forgotten them by the time that the server answers. */
interface Logout {
  readonly data: { readonly device_id: string };
  readonly access_token: string;
  readonly refresh_token?: string;
  /** Of a session that began at the identity service. */
  readonly username?: string;
}

/** Left out by a sign-out that the server is not told about. */
type ServerLogout = Logout | undefined;

const INITIAL_STATE: RequestState<ServerLogout, unknown> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    logout: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('logout', INITIAL_STATE, {
  onRequest: { payload: null },
  onSuccess: { data: null },
  onFailure: { data: null },
});

export const { actions: LogoutActions, types: LogoutTypes, reducer: logoutReducer } = slice;

const NO_ANSWER: ApiResponse = { ok: false, status: null, problem: 'NETWORK_ERROR', duration: 0, config: {} };

const isRefused = ({ status, data }: ApiResponse) => isTokenRefusal(status, data);

/** Until the server has taken the logout, it goes on sending that member's pushes to this phone. */
async function deliver(api: Endpoints, logout: Logout): Promise<ApiResponse> {
  const { data, access_token, refresh_token, username } = logout;
  const send = (token: string) => api.postLogout(data, token);
  const first = await send(access_token);
  if (!isRefused(first) || !refresh_token) return first;

  if (username) {
    return identityClient
      .renewAccessToken(username, refresh_token)
      .then(send, (failure) => (isSessionRefusal(failure) ? first : NO_ANSWER));
  }
  const renewal = await api.postRefreshToken({ refresh_token });
  if (isLoginBody(renewal.data)) return send(renewal.data.data.access_token);
  return isRefusedRefresh(renewal) ? first : NO_ANSWER;
}

export const postLogout = guarded(slice.failure, function* (api, { data }: { data: ServerLogout }) {
  if (!data) return;
  // One step, so that a later logout, which cancels this worker, does not cut it short.
  const answer = (yield call(deliver, api, data)) as ApiResponse;
  // The session was over already, which leaves nothing to tell.
  if (isRefused(answer)) yield put(slice.failure({}));
  else yield put(slice.success(yield* fetchBody(async () => answer)));
});
