import { settings } from './settings';

type EnvironmentName = 'production' | 'development';

export const AppSettings = {
  apiURL: `${settings.production.apiOrigin}/v1.6`,
  apiStagingURL: `${settings.development.apiOrigin}/v1.6`,
  apiGraphQL: settings.production.graphqlUrl,
  apiGraphQLDev: settings.development.graphqlUrl,
  sentry: settings.sentryDsn,
  apiTimeout: 10000,
  /** Written only by the environment boot. */
  environments: 'production' as EnvironmentName,
  codeVersion: '0',
  appStoreId: settings.stores.appStoreId,
  appStoreSite: settings.stores.appStoreUrl,
  playstoreSite: settings.stores.playStoreUrl,
  storeSite: `${settings.stores.playStoreUrl}&referrer=${encodeURIComponent('utm_source=app_rating')}`,
  torvak: settings.production.webUrl,
  torvakPw: settings.development.webUrl,
  userAgent: 'TorvakStoreMobile',
  youtubeEmbed: `${settings.video.webUrl}/embed/`,
  limitMyReview: 10,
  limitBrands: 10,
  limitWatchList: 100,
  limitProductSearch: 10,
  bannerMakasar: settings.links.makassarArticleUrl,
  allowTextFontScaling: false,
};

/** The current environment's web shop. The environment boot sets it, so read it when a link is built. */
export const WebUrlHolder = { webUrl: AppSettings.torvak };
