import type { IdentityUser } from '@/core/identity/IdentityUser';
import type { RootState } from '@/core/store/RootState';
import { CognitoSignInSelectors } from './cognitoSignIn';
import type { LoginBody } from './LoginPayload';
import { LoginSelectors } from './login';

export function transformUserCognitoToUserData({ attributes, signInUserSession }: IdentityUser): LoginBody {
  return {
    data: {
      access_token: signInUserSession.accessToken.jwtToken,
      refresh_token: signInUserSession.refreshToken.token,
      user: {
        uid: 0,
        full_name: attributes.name,
        email: attributes.email,
        phone_number: '',
        push_notif: false,
        is_verified: attributes.email_verified,
        uriPhoto: '',
      },
    },
  };
}

/** The profile comes first: after a change of address, the identity user still carries the old one. */
export const getEmail = (state: RootState) =>
  state.profile.payload.data?.user.email ||
  (CognitoSignInSelectors.getEmail(state) ?? LoginSelectors.getEmail(state));
