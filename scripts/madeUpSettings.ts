import { REQUIRED_SETTINGS } from '../src/config/releaseSettings';
import { DEFAULT_APPLICATION_ID, DEFAULT_SITE_NAMES } from '../src/config/variables';

export const MADE_UP_ORIGIN = 'https://made-up.example';

/** Enough for a release. The paths are the sandbox's, to which the walk leads this origin. */
export const madeUpSettings = {
  ...Object.fromEntries(REQUIRED_SETTINGS.map((name) => [name, MADE_UP_ORIGIN])),
  BUILD_NUMBER: '42',
  EXPO_PUBLIC_APPLICATION_ID: DEFAULT_APPLICATION_ID,
  EXPO_PUBLIC_SITE_NAMES: DEFAULT_SITE_NAMES,
  EXPO_PUBLIC_GRAPHQL_URL: `${MADE_UP_ORIGIN}/graphql/v3`,
  EXPO_PUBLIC_IDENTITY_ENDPOINT: `${MADE_UP_ORIGIN}/identity`,
  EXPO_PUBLIC_USER_POOL_ID: 'ap-southeast-1_Sandbox01',
  EXPO_PUBLIC_USER_POOL_CLIENT_ID: 'sandboxproductionclient001',
  EXPO_PUBLIC_APP_STORE_LOOKUP_URL: `${MADE_UP_ORIGIN}/store/lookup`,
  EXPO_PUBLIC_SENTRY_DSN: 'https://key@reports.made-up.example/1',
};
