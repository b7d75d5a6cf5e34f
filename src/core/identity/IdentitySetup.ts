import { awsConfigDev, awsConfigProduction } from './awsConfig';
import { identityClient } from './identityClient';

type Navigate = (routeName: 'WebViewAuthScreen', params: { url: string; redirectUrl: string }) => void;

export const IdentitySetup = {
  config(isProduction: boolean, navigate: Navigate): void {
    const config = isProduction ? awsConfigProduction : awsConfigDev;
    identityClient.configure({
      ...config,
      async urlOpener(url, redirectUrl) {
        if (!redirectUrl || redirectUrl === config.oauth.redirectSignOut) return fetch(url);
        navigate('WebViewAuthScreen', { url, redirectUrl });
      },
    });
  },
};
