import type { AxiosError } from 'axios';
import { isRecord } from '@/core/errors/isRecord';
import type { ApiResponse } from '@/core/rest/api';
import { store } from '@/core/store/storeHandle';
import { CognitoSignInActions } from './cognitoSignIn';
import { LoginActions, LoginSelectors } from './login';
import { resend } from './resend';
import { watchSession } from './sessionWatch';

type RefreshCall = (body: { refresh_token: string }) => Promise<ApiResponse>;

let pending: Promise<unknown> | null = null;

function requestNewLogin(postRefreshToken: RefreshCall, refresh_token: string): Promise<unknown> {
  pending ??= postRefreshToken({ refresh_token })
    .then(
      ({ data }) => data,
      () => undefined,
    )
    .finally(() => {
      pending = null;
    });
  return pending;
}

const isLoginBody = (body: unknown): body is { data: { access_token: string } } =>
  isRecord(body) && isRecord(body.data) && Boolean(body.data.access_token);

/** The refresh of a session that did not begin at the identity service. Fails with the given error. */
export async function refreshAndRefetch(postRefreshToken: RefreshCall, error: AxiosError) {
  const hasEnded = watchSession();
  store.dispatch(CognitoSignInActions.getCurrentSessionRequest());
  const refreshToken = LoginSelectors.getRefreshToken(store.getState());
  const body = refreshToken && (await requestNewLogin(postRefreshToken, refreshToken));
  if (hasEnded()) throw error;

  if (!isLoginBody(body)) {
    store.dispatch(CognitoSignInActions.getCurrentSessionError());
    throw error;
  }
  store.dispatch(LoginActions.loginEmailSuccess(body));
  return resend(error, body.data.access_token);
}
