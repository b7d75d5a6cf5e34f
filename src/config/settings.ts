import { launchOptions } from '@/platform/launchOptions';
import {
  backEndVariables,
  DEFAULT_APPLICATION_ID,
  DEFAULT_SITE_NAMES,
  optionalVariables,
  requiredVariables,
  splitList,
} from './variables';

const env = { ...backEndVariables, ...requiredVariables, ...optionalVariables };

const sandbox = env.SANDBOX_URL || launchOptions.origin || 'http://127.0.0.1:4100';
const staging = `${sandbox}/staging`;
const applicationId = env.APPLICATION_ID || DEFAULT_APPLICATION_ID;
const webUrl = env.WEB_URL || sandbox;
const shopDomain = env.SHOP_DOMAIN || 'torvakstore.com';

export interface EnvironmentSettings {
  /** The REST host, under which "/v1.6" and "/v2" lie. */
  apiOrigin: string;
  graphqlUrl: string;
  webUrl: string;
  identity: {
    endpoint: string;
    /** The hosted sign-in page's base address, with its scheme. */
    hostedUrl: string;
    userPoolId: string;
    clientId: string;
  };
}

const production: EnvironmentSettings = {
  apiOrigin: env.API_ORIGIN || sandbox,
  graphqlUrl: env.GRAPHQL_URL || `${sandbox}/graphql/v3`,
  webUrl,
  identity: {
    endpoint: env.IDENTITY_ENDPOINT || `${sandbox}/identity`,
    hostedUrl: env.IDENTITY_HOSTED_URL || `${sandbox}/hosted`,
    userPoolId: env.USER_POOL_ID || 'ap-southeast-1_Sandbox01',
    clientId: env.USER_POOL_CLIENT_ID || 'sandboxproductionclient001',
  },
};

const development: EnvironmentSettings = {
  apiOrigin: env.STAGING_API_ORIGIN || staging,
  graphqlUrl: env.STAGING_GRAPHQL_URL || `${staging}/graphql/v3`,
  webUrl: env.STAGING_WEB_URL || staging,
  identity: {
    endpoint: env.STAGING_IDENTITY_ENDPOINT || `${staging}/identity`,
    hostedUrl: env.STAGING_IDENTITY_HOSTED_URL || `${staging}/hosted`,
    userPoolId: env.STAGING_USER_POOL_ID || 'ap-southeast-1_Sandbox02',
    clientId: env.STAGING_USER_POOL_CLIENT_ID || 'sandboxdevelopmentclient02',
  },
};

/** What differs between deployments. Unset values point at the sandbox; no address ends in "/". */
export const settings = {
  production,
  development,
  /** The whole value of the development back ends' "api-authorization" header. */
  basicAuthPW: env.STAGING_AUTHORIZATION || `Basic ${btoa('sandbox:sandbox')}`,
  pictureUrl: env.PICTURE_URL || sandbox,
  sentryDsn: env.SENTRY_DSN || '',
  isMocking: env.MOCKING === 'true',
  maps: {
    androidKey: env.MAPS_KEY_ANDROID || 'sandbox-android-maps-key-00000000000000',
    iosKey: env.MAPS_KEY_IOS || 'sandbox-ios-maps-key-000000000000000000',
    placesUrl: env.PLACES_URL || `${sandbox}/places`,
    geocoderUrl: env.GEOCODER_URL || `${sandbox}/places`,
  },
  stores: {
    appStoreId: env.APP_STORE_ID || '1000000001',
    appStoreUrl: env.APP_STORE_URL || `${sandbox}/store/app`,
    appStoreLookupUrl: env.APP_STORE_LOOKUP_URL || `${sandbox}/store/lookup`,
    playStoreUrl: `${env.PLAY_STORE_URL || sandbox}/store/apps/details?id=${applicationId}`,
  },
  video: {
    /** Serves "/embed/" and "/iframe_api". */
    webUrl: env.VIDEO_URL || `${sandbox}/video`,
    /** Serves "/vi/". */
    pictureUrl: env.VIDEO_PICTURE_URL || `${sandbox}/video`,
  },
  links: {
    /** The web shop's full and short name, without a top-level label. */
    siteNames: splitList(env.SITE_NAMES || DEFAULT_SITE_NAMES),
    ownDomains: splitList(env.OWN_DOMAINS || `torvakstore.com,torvakstore.pw,${new URL(sandbox).hostname}`),
    shortLinkDomains: splitList(env.SHORT_LINK_DOMAINS || 'bit.ly'),
    /** Outside services that the shop's pages embed, which load in place. */
    embeddedDomains: splitList(
      env.EMBEDDED_DOMAINS ||
        'vars.hotjar.com,doubleclick.net,googlesyndication.com,youtube.com,youtu.be,googleadservices.com,appsflyer.com',
    ),
    /** A host, or a host and the start of a path, that belongs to the maps application. */
    mapsAddresses: splitList(env.MAPS_ADDRESSES || 'google.com/maps,maps.google.com,goo.gl/maps'),
    chatUrl: env.CHAT_URL || 'https://wa.me',
    makassarArticleUrl: env.MAKASSAR_ARTICLE_URL || `${webUrl}/articles/store-pickup-makassar`,
    anniversaryCampaign: env.ANNIVERSARY_CAMPAIGN || 'hut-torvak-2023',
  },
  shop: {
    domain: shopDomain,
    /** The domain written as a brand name. */
    siteName: env.SHOP_SITE_NAME || 'TorvakStore.com',
    salesEmail: env.SALES_EMAIL || `sales@${shopDomain}`,
    supportPhone: env.SUPPORT_PHONE || '(021) 5550 0100',
    supportWhatsApp: env.SUPPORT_WHATSAPP || '0811 5550 0100',
    exampleEmail: `nama@${shopDomain}`,
    examplePhone: env.EXAMPLE_PHONE || '081234567890',
  },
};
