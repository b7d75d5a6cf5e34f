/*
 * Builds the identity client's settings once for production and once for development, as the
 * module loads. The two differ in endpoint, pool, client id and hosted address, and share the
 * rest.
 */
import { type EnvironmentSettings, settings } from '@/config/settings';

export const aws_client_version = '2';

const configFor = ({ identity }: EnvironmentSettings) => ({
  region: 'ap-southeast-1',
  endpoint: identity.endpoint,
  userPoolId: identity.userPoolId,
  userPoolWebClientId: identity.clientId,
  authenticationFlowType: 'USER_PASSWORD_AUTH',
  clientMetadata: { client_version: aws_client_version },
  oauth: {
    /** With its scheme. */
    domain: identity.hostedUrl,
    scope: ['phone', 'email', 'profile', 'openid', 'aws.cognito.signin.user.admin'],
    redirectSignIn: 'torvak://member/cg_callback',
    redirectSignOut: 'torvak://index',
    responseType: 'code',
  },
});

export const awsConfigProduction = configFor(settings.production);
export const awsConfigDev = configFor(settings.development);

/**
 * `urlOpener` is added when the client is configured, since it needs the navigation that these
 * constants lack.
 */
export type IdentityConfig = ReturnType<typeof configFor> & {
  /** Shows a hosted page until it reaches `redirectUrl`. */
  urlOpener(url: string, redirectUrl?: string): Promise<unknown>;
};
