import { all, call, put } from 'redux-saga/effects';
import { TransformErrorTimeOut } from '@/core/errors/TransformErrorResponse';
import { identityClient } from '@/core/identity/identityClient';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
import { isTokenRefusal } from '@/core/rest/isTokenRefusal';
import { createActions, typesOf, withData, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { failure, IDLE, type RequestState, requestActions, success } from '@/core/store/requestSlice';
import { guarded, read, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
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

interface LogoutState extends RequestState<never, unknown> {
  /** Until the shop has taken one, it goes on sending that member's pushes to this phone. */
  readonly undelivered: readonly Logout[];
}

const INITIAL_STATE: LogoutState = { ...IDLE, payload: null, undelivered: [] };

declare module '@/core/store/RootState' {
  interface RootState {
    logout: LogoutState;
  }
}

const { actions, ...steps } = requestActions(
  'logout',
  // Left out by who only wants the undelivered ones sent.
  withData<Logout | undefined>(),
  withPayload<unknown>(),
);

export const LogoutActions = {
  ...actions,
  ...createActions({
    /** The logout is of no more use, and its tokens are forgotten. */
    logoutSettled: withData<Logout>(),
  }),
};
export const LogoutTypes = typesOf(LogoutActions);
const getUndelivered = (state: RootState) => state.logout.undelivered;

export const logoutReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(steps.request, ({ undelivered }, { data }) => ({
    isFetching: true,
    payload: null,
    undelivered: data ? [...undelivered, data] : undelivered,
  }));
  on(LogoutActions.logoutSettled, ({ undelivered }, { data }) => ({
    undelivered: undelivered.filter((logout) => logout !== data),
  }));
  on(steps.success, success);
  on(steps.failure, failure);
});

const NO_ANSWER: ApiResponse = { ok: false, status: null, problem: 'NETWORK_ERROR', duration: 0, config: {} };

async function deliver(api: Endpoints, logout: Logout): Promise<ApiResponse> {
  const { data, access_token, refresh_token, username } = logout;
  const send = (token: string) => api.postLogout(data, token);
  const first = await send(access_token);
  if (!isTokenRefusal(first.status, first.data) || !refresh_token) return first;

  if (username) {
    return identityClient
      .renewAccessToken(username, refresh_token)
      .then(send, (failure) => (isSessionRefusal(failure) ? first : NO_ANSWER));
  }
  const renewal = await api.postRefreshToken({ refresh_token });
  if (isLoginBody(renewal.data)) return send(renewal.data.data.access_token);
  return isRefusedRefresh(renewal) ? first : NO_ANSWER;
}

/** With these the shop, or a gateway before it, asks for another try. */
const POSTPONED = [408, 429];

function* settle(api: Endpoints, logout: Logout): Steps<unknown> {
  const { status, data } = (yield call(deliver, api, logout)) as ApiResponse;
  // A refusal settles it too: that session was over already.
  if (status && status < 500 && !POSTPONED.includes(status)) yield put(LogoutActions.logoutSettled(logout));
  return data;
}

/** Sends every undelivered logout. A later one takes over from this worker. */
export const postLogout = guarded(steps.failure, function* (api) {
  const undelivered = yield* read(getUndelivered);
  if (undelivered.length === 0) return;
  const answers = (yield all(undelivered.map((logout) => call(settle, api, logout)))) as unknown[];
  const isDone = (yield* read(getUndelivered)).length === 0;
  yield put(isDone ? steps.success(answers.at(-1)) : steps.failure(TransformErrorTimeOut()));
});
