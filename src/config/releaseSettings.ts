import { backEndVariables, requiredVariables } from './variables';

type Environment = Record<string, string | undefined>;

const withPrefix = (variables: object) => Object.keys(variables).map((name) => `EXPO_PUBLIC_${name}`);
const BACK_ENDS = withPrefix(backEndVariables);
const REQUIRED = [...BACK_ENDS, ...withPrefix(requiredVariables)];

export function isReleaseBuild(env: Environment): boolean {
  return env.APP_VARIANT === 'release' || env.EAS_BUILD_PROFILE === 'production';
}

/** Everything that keeps these settings from being shipped, one line for each. */
export function findReleaseProblems(env: Environment): string[] {
  const missing = REQUIRED.filter((name) => !env[name]?.trim());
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
