/*
 * Refreshes a session by the refresh token in the login slice, then sends the failed request again
 * with the new access token. The caller supplies the call that posts the token. The outcome goes
 * to the store as a new login or, through failRefresh, as a refusal or an outage.
 */
import type { AxiosError } from 'axios';
import { isRecord } from '@/core/errors/isRecord';
import type { ApiResponse } from '@/core/rest/api';
import { store } from '@/core/store/storeHandle';
import { CognitoSignInActions } from './cognitoSignIn';
import { failRefresh } from './failRefresh';
import { LoginActions, LoginSelectors } from './login';
import { resend } from './resend';
import { MEMBER_CHANGED, sharedByMember } from './sessionWatch';

type RefreshCall = (body: { refresh_token: string }) => Promise<ApiResponse>;

const REFUSAL_STATUSES = new Set<unknown>([400, 401, 403, 422]);

/**
 * An empty access token does not pass, so it is never stored as a login.
 */
export const isLoginBody = (body: unknown): body is { data: { access_token: string } } =>
  isRecord(body) && isRecord(body.data) && Boolean(body.data.access_token);

export const isRefusedRefresh = ({ status }: ApiResponse) => REFUSAL_STATUSES.has(status);

const refresh = sharedByMember(async (postRefreshToken: RefreshCall, hasEnded) => {
  store.dispatch(CognitoSignInActions.getCurrentSessionRequest());
  const refresh_token = LoginSelectors.getRefreshToken(store.getState());
  // Without a refresh token the session counts as refused, and no request is sent.
  if (!refresh_token) throw failRefresh(true);

  const answer = await postRefreshToken({ refresh_token });
  // Must come before the answer is used: a late one must neither store the former member's tokens
  // nor end the new member's session.
  if (hasEnded()) throw MEMBER_CHANGED;
  // With no token in the body, status 401 ends the session, while 500, or even 200, counts as an
  // outage and lets it go on.
  if (!isLoginBody(answer.data)) throw failRefresh(isRefusedRefresh(answer));
  store.dispatch(LoginActions.loginEmailSuccess(answer.data));
  return answer.data.data.access_token;
});

/** The refresh of a session that did not begin at the identity service. */
export async function refreshAndRefetch(postRefreshToken: RefreshCall, error: AxiosError) {
  return resend(error, await refresh(postRefreshToken));
}
