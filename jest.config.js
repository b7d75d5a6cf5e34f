process.env.TZ ??= 'Asia/Jakarta';

/** Packages that ship untranspiled or as ES modules only. */
const TRANSPILED = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'expo',
  '@expo',
  '@sentry',
  '@shopify',
  '@noble',
  '@preeternal',
  '@reduxjs',
  'react-redux',
  'immer',
  'standard-navigation',
];

const project = (platform, testMatch) => ({
  displayName: platform,
  preset: `jest-expo/${platform}`,
  roots: ['<rootDir>/src', '<rootDir>/sandbox', '<rootDir>/test', '<rootDir>/scripts'],
  testMatch,
  testEnvironment: '<rootDir>/test/environment.js',
  // Since Node 24, Jest's tests look up a global slowly, and the Cognito SDK's big numbers call `Math` in a loop.
  sandboxInjectedGlobals: ['Math'],
  setupFiles: ['<rootDir>/test/sdk/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/setup.ts'],
  moduleNameMapper: {
    '^@/(.*)$': '<rootDir>/src/$1',
    '^@assets/(.*)$': '<rootDir>/assets/$1',
    '^@sandbox/(.*)$': '<rootDir>/sandbox/$1',
    '^@test/(.*)$': '<rootDir>/test/$1',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${TRANSPILED.join('|')}))`],
});

module.exports = {
  testTimeout: 60_000,
  // Everything runs as Android; a "*.phones.test" file runs once more as iOS.
  projects: [project('android', ['**/*.test.ts?(x)']), project('ios', ['**/*.phones.test.ts?(x)'])],
};
