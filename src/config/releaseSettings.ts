import { backEndVariables, requiredVariables } from './variables';

type Environment = Record<string, string | undefined>;

const withPrefix = (variables: object) => Object.keys(variables).map((name) => `EXPO_PUBLIC_${name}`);
const BACK_ENDS = withPrefix(backEndVariables);
export const REQUIRED_SETTINGS = [...BACK_ENDS, ...withPrefix(requiredVariables), 'BUILD_NUMBER'];

/** Expo sets NODE_ENV whenever it bundles for shipping: in Gradle's and Xcode's release builds, and for an update. */
export function isReleaseBuild(env: Environment): boolean {
  return env.NODE_ENV === 'production';
}

// Google Play takes none above this.
const MAX_BUILD_NUMBER = 2_100_000_000;

const isBuildNumber = (text: string) => /^[1-9]\d*$/.test(text) && Number(text) <= MAX_BUILD_NUMBER;

function findSigningProblems({
  ANDROID_KEYSTORE_FILE: file,
  ANDROID_KEY_ALIAS: alias,
}: Environment): string[] {
  if (!file !== !alias) return ['ANDROID_KEYSTORE_FILE and ANDROID_KEY_ALIAS must be set together'];
  return alias?.toLowerCase() === 'androiddebugkey' ? ['ANDROID_KEY_ALIAS must not be the debug key'] : [];
}

/** Everything that keeps these settings from being shipped, one line for each. */
export function findReleaseProblems(env: Environment): string[] {
  const missing = REQUIRED_SETTINGS.filter((name) => !env[name]?.trim());
  const insecure = [...BACK_ENDS, 'UPDATES_URL'].filter(
    (name) => env[name]?.trim() && !/^https:\/\/[^/\s]/.test(env[name]),
  );
  return [
    ...missing.map((name) => `${name} is not set`),
    ...insecure.map((name) => `${name} must be an https address`),
    ...(env.UPDATES_URL && !env.UPDATES_CERTIFICATE
      ? ['UPDATES_CERTIFICATE is not set, but UPDATES_URL is']
      : []),
    ...(env.BUILD_NUMBER?.trim() && !isBuildNumber(env.BUILD_NUMBER)
      ? [`BUILD_NUMBER must be a whole number from 1 to ${MAX_BUILD_NUMBER}`]
      : []),
    ...findSigningProblems(env),
    ...(env.EXPO_PUBLIC_MOCKING === 'true' ? ['EXPO_PUBLIC_MOCKING must be off'] : []),
  ];
}
