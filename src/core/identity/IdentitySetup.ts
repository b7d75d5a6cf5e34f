/*
 * Points the identity client at the production or development settings and decides how it opens a
 * hosted page. Sign-in goes to a screen, while sign-out is a plain request.
 */
import { awsConfigDev, awsConfigProduction } from './awsConfig';
import { identityClient, vaultOf } from './identityClient';

type Navigate = (routeName: 'WebViewAuthScreen', params: { url: string; redirectUrl: string }) => void;

const configOf = (isProduction: boolean) => (isProduction ? awsConfigProduction : awsConfigDev);

export const IdentitySetup = {
  config(isProduction: boolean, navigate: Navigate): void {
    const config = configOf(isProduction);
    identityClient.configure({
      ...config,
      // Resolves once the screen has been asked for, not when the page is done.
      async urlOpener(url, redirectUrl) {
        if (!redirectUrl || redirectUrl === config.oauth.redirectSignOut) return fetch(url);
        navigate('WebViewAuthScreen', { url, redirectUrl });
      },
    });
  },

  /** Erases the stored session of an environment that is no longer in force. */
  forget: (isProduction: boolean) => void vaultOf(configOf(isProduction)).clear(),
};
