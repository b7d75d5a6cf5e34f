import { call, put } from 'redux-saga/effects';
import type { IdentityUser } from '@/core/identity/IdentityUser';
import { identityClient } from '@/core/identity/identityClient';
import type { Steps } from '@/core/store/requestWorker';
import { cookies } from '@/platform/cookies';
import { crashLog } from '@/platform/crashLog';
import { crashReporter } from '@/platform/crashReporter';
import { CognitoSignInActions as SignIn } from './cognitoSignIn';
import { CognitoSignOutActions as SignOut } from './cognitoSignOut';
import { type Made, perform } from './identitySteps';
import { LoginActions } from './login';
import { transformUserCognitoToUserData } from './userData';

const logIn = (user: IdentityUser) => LoginActions.loginEmailSuccess(transformUserCognitoToUserData(user));

// The social flows report their success on the identity client's event channel.
const nothing = () => [];

export const signIn = ({ data }: Made<typeof SignIn.signInRequest>) =>
  perform(
    () => identityClient.signIn(data.username.toLowerCase(), data.password),
    (user) => [SignIn.signInSuccess(user), logIn(user)],
    SignIn.signInError,
  );

export const signInSocial = ({ data: provider }: Made<typeof SignIn.signInSocialRequest>) =>
  perform(() => identityClient.federatedSignIn({ provider }), nothing, SignIn.signInError);

async function proveLinkedAccount(email: string | null | undefined, socialUser: IdentityUser) {
  const { accessToken, idToken } = socialUser.signInUserSession;
  const username = email || idToken.payload['custom:social_email'] || '';
  try {
    const challenge = await identityClient.startCustomChallenge(username.toLowerCase());
    await challenge.answer(
      JSON.stringify({
        SECRET_PIN: challenge.challengeParam.SECRET_PIN,
        ACCESS_TOKEN: accessToken.jwtToken,
        ID_TOKEN: idToken.jwtToken,
      }),
    );
  } catch (failure) {
    await cookies.clearAll();
    throw failure;
  }
}

export const signInChangeSocial = ({ data }: Made<typeof SignIn.signInChangeSocialRequest>) =>
  perform(() => proveLinkedAccount(data.email, data.userCognito), nothing, SignIn.signInError);

export const getUser = () =>
  perform(
    identityClient.currentAuthenticatedUser,
    (user) => [SignIn.getUserSuccess(user), logIn(user)],
    SignIn.getUserError,
  );

/** Clears the store before the identity client has answered, so that no later request carries the old token. */
export function* signOut({ data: followUp }: Made<typeof SignOut.signOutRequest>): Steps {
  const forgetting = identityClient.signOut().catch(() => {});
  yield put(SignOut.signOutSuccess(null));
  yield put(SignIn.getUserSuccess(null));
  yield put(LoginActions.loginEmailSuccess({ data: null }));
  crashReporter.setUser(null);
  crashLog.setUserId('');
  yield call(() => forgetting);
  // A copy: the slice has frozen the action, and the runner marks whatever it puts.
  if (followUp) yield put({ ...followUp });
}
