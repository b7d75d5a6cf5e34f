import { type ApolloClient, useApolloClient } from '@apollo/client';
import { useEffect, useState } from 'react';
import { CognitoHostUIErrorCode } from '@/core/errors/errorCodes';
import { mapToError } from '@/core/errors/mapToError';
import { transformErrorResponseCognitoHostUI } from '@/core/errors/transformErrorResponseCognitoHostUI';
import { type AuthEvent, authEvents } from '@/core/identity/authEvents';
import type { IdentityUser, SocialProvider } from '@/core/identity/IdentityUser';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LoginActions } from '@/core/session/login';
import { transformUserCognitoToUserData } from '@/core/session/userData';
import { store } from '@/core/store/storeHandle';
import {
  LinkedEmailBySocialAccountDocument,
  PostSocialAuthenticateDocument,
} from '@/graphql/generated/operations';
import { cookies } from '@/platform/cookies';
import { useSignIn } from './useSignIn';

type Client = ApolloClient<object>;

/** The customer said no at the provider, whose own session is worth keeping for another try. */
const REFUSED_BY_CUSTOMER: string[] = [
  CognitoHostUIErrorCode.AccessDenied,
  CognitoHostUIErrorCode.AccessEmailDenied,
  CognitoHostUIErrorCode.UserDenied,
];

function storeUser(client: Client, user: IdentityUser) {
  store.dispatch(CognitoSignInActions.signInSuccess(user));
  store.dispatch(LoginActions.loginEmailSuccess(transformUserCognitoToUserData(user)));
  // Sent last, so that it carries the new token. The member is signed in whatever it answers.
  client.mutate({ mutation: PostSocialAuthenticateDocument }).catch(() => {});
}

/** Swaps the social identity for the e-mail account that it belongs to. Ends in a "signIn" event. */
async function switchToLinkedAccount(client: Client, userCognito: IdentityUser, cognitoUsername: string) {
  const socialEmail = userCognito.signInUserSession.idToken.payload['custom:social_email'] ?? '';
  const { data } = await client.query({
    query: LinkedEmailBySocialAccountDocument,
    variables: { cognitoUsername, socialEmail },
    fetchPolicy: 'no-cache',
  });
  const email = data.linkedEmailBySocialAccount?.email;
  const signInAgain = CognitoSignInActions.signInChangeSocialRequest({ email, userCognito });
  store.dispatch(CognitoSignOutActions.signOutRequest(signInAgain));
}

function failHostedSignIn(failure: { message: string }) {
  const error = transformErrorResponseCognitoHostUI(failure);
  if (!REFUSED_BY_CUSTOMER.includes(error.code)) void cookies.clearAll();
  store.dispatch(CognitoSignInActions.signInError(error));
}

function createEventHandler(client: Client) {
  let isLinking = false;

  return (auth: AuthEvent) => {
    switch (auth.event) {
      case 'cognitoHostedUI': {
        const username = auth.data.signInUserSession.idToken.payload['cognito:username'] ?? '';
        // An identity that stands for a social account alone is named "<provider>_<id>".
        isLinking = username.includes('_');
        if (!isLinking) return storeUser(client, auth.data);
        return void switchToLinkedAccount(client, auth.data, username).catch((failure) => {
          isLinking = false;
          store.dispatch(CognitoSignInActions.signInError(mapToError(failure)));
        });
      }
      case 'signIn':
        if (!isLinking) return;
        isLinking = false;
        storeUser(client, auth.data);
        return void cookies.clearAll();
      case 'signIn_failure':
        isLinking = false;
        return;
      case 'cognitoHostedUI_failure':
        isLinking = false;
        return failHostedSignIn(auth.data);
    }
  };
}

const signInSocialRequest = (provider: SocialProvider) => {
  store.dispatch(CognitoSignInActions.signInSocialRequest(provider));
};

/** Carries the hosted page's answer into the store, where `useSignIn` finds the outcome. */
export function useHostedPageAnswers(): void {
  const client = useApolloClient();
  useEffect(() => authEvents.listen(createEventHandler(client)), [client]);
}

/** Opens the hosted page. It is loading from the page's answer until that has signed somebody in, or failed to. */
export function useSignInSocial() {
  const [isLoadingSignInSocial, setIsLoading] = useState(false);
  const end = () => setIsLoading(false);
  useSignIn({ onSuccess: end, onError: end });
  useEffect(() => authEvents.listen(({ event }) => event === 'parsingCallbackUrl' && setIsLoading(true)), []);
  return [signInSocialRequest, { isLoadingSignInSocial }] as const;
}
