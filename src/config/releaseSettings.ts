import { backEndVariables, requiredVariables } from './variables';

type Environment = Record<string, string | undefined>;

const withPrefix = (variables: object) => Object.keys(variables).map((name) => `EXPO_PUBLIC_${name}`);
const BACK_ENDS = withPrefix(backEndVariables);
export const REQUIRED_SETTINGS = [...BACK_ENDS, ...withPrefix(requiredVariables)];

/** Expo sets NODE_ENV whenever it bundles for shipping: in Gradle's and Xcode's release builds, and for an update. */
export function isReleaseBuild(env: Environment): boolean {
  return env.NODE_ENV === 'production' || env.EAS_BUILD_PROFILE === 'production';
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
    ...(env.EXPO_PUBLIC_MOCKING === 'true' ? ['EXPO_PUBLIC_MOCKING must be off'] : []),
  ];
}
