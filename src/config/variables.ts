// The bundler replaces each `process.env.EXPO_PUBLIC_…` as text, so none can be looked up by a computed name.

/** Addresses that the app sends requests or tokens to. A release needs every one, as https. */
export const backEndVariables = {
  API_ORIGIN: process.env.EXPO_PUBLIC_API_ORIGIN,
  GRAPHQL_URL: process.env.EXPO_PUBLIC_GRAPHQL_URL,
  WEB_URL: process.env.EXPO_PUBLIC_WEB_URL,
  IDENTITY_ENDPOINT: process.env.EXPO_PUBLIC_IDENTITY_ENDPOINT,
  IDENTITY_HOSTED_URL: process.env.EXPO_PUBLIC_IDENTITY_HOSTED_URL,
  STAGING_API_ORIGIN: process.env.EXPO_PUBLIC_STAGING_API_ORIGIN,
  STAGING_GRAPHQL_URL: process.env.EXPO_PUBLIC_STAGING_GRAPHQL_URL,
  STAGING_WEB_URL: process.env.EXPO_PUBLIC_STAGING_WEB_URL,
  STAGING_IDENTITY_ENDPOINT: process.env.EXPO_PUBLIC_STAGING_IDENTITY_ENDPOINT,
  STAGING_IDENTITY_HOSTED_URL: process.env.EXPO_PUBLIC_STAGING_IDENTITY_HOSTED_URL,
  PICTURE_URL: process.env.EXPO_PUBLIC_PICTURE_URL,
  PLACES_URL: process.env.EXPO_PUBLIC_PLACES_URL,
  GEOCODER_URL: process.env.EXPO_PUBLIC_GEOCODER_URL,
  APP_STORE_LOOKUP_URL: process.env.EXPO_PUBLIC_APP_STORE_LOOKUP_URL,
  APP_STORE_URL: process.env.EXPO_PUBLIC_APP_STORE_URL,
  PLAY_STORE_URL: process.env.EXPO_PUBLIC_PLAY_STORE_URL,
  VIDEO_URL: process.env.EXPO_PUBLIC_VIDEO_URL,
  VIDEO_PICTURE_URL: process.env.EXPO_PUBLIC_VIDEO_PICTURE_URL,
};

/** Keys, ids and the shop's own details. A release needs every one. */
export const requiredVariables = {
  APPLICATION_ID: process.env.EXPO_PUBLIC_APPLICATION_ID,
  USER_POOL_ID: process.env.EXPO_PUBLIC_USER_POOL_ID,
  USER_POOL_CLIENT_ID: process.env.EXPO_PUBLIC_USER_POOL_CLIENT_ID,
  STAGING_USER_POOL_ID: process.env.EXPO_PUBLIC_STAGING_USER_POOL_ID,
  STAGING_USER_POOL_CLIENT_ID: process.env.EXPO_PUBLIC_STAGING_USER_POOL_CLIENT_ID,
  STAGING_AUTHORIZATION: process.env.EXPO_PUBLIC_STAGING_AUTHORIZATION,
  MAPS_KEY_ANDROID: process.env.EXPO_PUBLIC_MAPS_KEY_ANDROID,
  MAPS_KEY_IOS: process.env.EXPO_PUBLIC_MAPS_KEY_IOS,
  APP_STORE_ID: process.env.EXPO_PUBLIC_APP_STORE_ID,
  SITE_NAMES: process.env.EXPO_PUBLIC_SITE_NAMES,
  OWN_DOMAINS: process.env.EXPO_PUBLIC_OWN_DOMAINS,
  SHOP_DOMAIN: process.env.EXPO_PUBLIC_SHOP_DOMAIN,
  SHOP_SITE_NAME: process.env.EXPO_PUBLIC_SHOP_SITE_NAME,
  SALES_EMAIL: process.env.EXPO_PUBLIC_SALES_EMAIL,
  SUPPORT_PHONE: process.env.EXPO_PUBLIC_SUPPORT_PHONE,
  SUPPORT_WHATSAPP: process.env.EXPO_PUBLIC_SUPPORT_WHATSAPP,
  MAKASSAR_ARTICLE_URL: process.env.EXPO_PUBLIC_MAKASSAR_ARTICLE_URL,
  ANNIVERSARY_CAMPAIGN: process.env.EXPO_PUBLIC_ANNIVERSARY_CAMPAIGN,
};

/** Settings whose default also serves a release. */
export const optionalVariables = {
  SANDBOX_URL: process.env.EXPO_PUBLIC_SANDBOX_URL,
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN,
  CHAT_URL: process.env.EXPO_PUBLIC_CHAT_URL,
  SHORT_LINK_DOMAINS: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAINS,
  EMBEDDED_DOMAINS: process.env.EXPO_PUBLIC_EMBEDDED_DOMAINS,
  MAPS_ADDRESSES: process.env.EXPO_PUBLIC_MAPS_ADDRESSES,
  EXAMPLE_PHONE: process.env.EXPO_PUBLIC_EXAMPLE_PHONE,
  MOCKING: process.env.EXPO_PUBLIC_MOCKING,
};

// The native projects are generated from these two as well.
export const DEFAULT_APPLICATION_ID = 'com.torvak.mobile';
export const DEFAULT_SITE_NAMES = 'torvakstore,torvak';

export function splitList(list: string): string[] {
  return list
    .split(',')
    .map((item) => item.trim())
    .filter(Boolean);
}
