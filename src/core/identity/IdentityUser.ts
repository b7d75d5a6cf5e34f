export interface IdTokenClaims {
  readonly 'cognito:username'?: string;
  readonly 'custom:social_email'?: string;
  readonly [claim: string]: unknown;
}

export interface IdentitySession {
  readonly accessToken: { readonly jwtToken: string };
  readonly refreshToken: { readonly token: string };
  readonly idToken: { readonly jwtToken: string; readonly payload: IdTokenClaims };
}

/** A signed-in user of the identity service, as plain data that can be kept in the store. */
export interface IdentityUser {
  readonly username: string;
  readonly attributes: { readonly email?: string; readonly email_verified?: boolean; readonly name?: string };
  readonly signInUserSession: IdentitySession;
}

/** The hosted page's names for the social accounts. */
export const SocialProvider = { Facebook: 'Facebook', Google: 'Google', Apple: 'SignInWithApple' } as const;
export type SocialProvider = (typeof SocialProvider)[keyof typeof SocialProvider];

export interface SignUpResult {
  readonly userSub: string;
  readonly userConfirmed: boolean;
}

/** Where the service says that it sent a code. */
export interface CodeDelivery {
  readonly CodeDeliveryDetails?: { readonly DeliveryMedium: string; readonly Destination: string };
}
