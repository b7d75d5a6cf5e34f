import type { AxiosError } from 'axios';
import { CognitoErrorCode } from '@/core/errors/errorCodes';
import { isRecord } from '@/core/errors/isRecord';
import type { IdentitySession } from '@/core/identity/IdentityUser';
import { identityClient } from '@/core/identity/identityClient';
import { NO_CURRENT_USER } from '@/core/identity/userPool';
import { store } from '@/core/store/storeHandle';
import { pause } from '@/platform/clock';
import { CognitoSignInActions, CognitoSignInSelectors } from './cognitoSignIn';
import { failRefresh } from './failRefresh';
import { LoginActions } from './login';
import { resend } from './resend';
import { MEMBER_CHANGED, sharedByMember } from './sessionWatch';
import { transformUserCognitoToUserData } from './userData';

const WAIT_BEFORE_REFRESH_MS = 2000;

type RefusedToken = string | null | undefined;

const EMPTY_TOKEN = 'Empty Token';
const REFUSALS = new Set<unknown>([
  NO_CURRENT_USER,
  EMPTY_TOKEN,
  CognitoErrorCode.NotAuthorized,
  CognitoErrorCode.UserNotFound,
  'PasswordResetRequiredException',
  'UserNotConfirmedException',
]);

/** Whether a refresh failed because the session is over, rather than for an outage or throttling. */
export const isSessionRefusal = (failure: unknown) =>
  REFUSALS.has(isRecord(failure) ? failure.code : failure);

async function obtainSession(refused: RefusedToken, hasEnded: () => boolean) {
  const session = await identityClient.currentSession();
  const token = session.accessToken.jwtToken;
  if (!token) throw EMPTY_TOKEN;
  if (refused !== token && refused !== `Bearer ${token}`) return session;

  await pause(WAIT_BEFORE_REFRESH_MS);
  return hasEnded() ? session : identityClient.refreshSession();
}

function storeSession(signInUserSession: IdentitySession): string {
  const user = CognitoSignInSelectors.getUser(store.getState());
  // The identity client can hold a session that the store has forgotten; it signs nobody in.
  if (!user) throw NO_CURRENT_USER;

  const refreshed = { ...user, signInUserSession };
  store.dispatch(CognitoSignInActions.getCurrentSessionSuccess(refreshed));
  store.dispatch(LoginActions.updateToken(transformUserCognitoToUserData(refreshed)));
  return signInUserSession.accessToken.jwtToken;
}

async function refresh(refused: RefusedToken, hasEnded: () => boolean): Promise<string> {
  store.dispatch(CognitoSignInActions.getCurrentSessionRequest());
  try {
    const session = await obtainSession(refused, hasEnded);
    if (!hasEnded()) return storeSession(session);
  } catch (failure) {
    if (!hasEnded()) throw failRefresh(isSessionRefusal(failure));
  }
  throw MEMBER_CHANGED;
}

/**
 * Answers with a fresh access token in place of the refused one, given raw or with "Bearer ".
 * Callers that arrive while a refresh runs share its result.
 */
export const singleRefreshTokenRequest = sharedByMember(refresh);

export async function refreshAndRefetch(error: AxiosError) {
  const refused = error.config?.headers.get('Authorization');
  return resend(error, await singleRefreshTokenRequest(typeof refused === 'string' ? refused : null));
}
