import { readFileSync } from 'node:fs';
import { findReleaseProblems } from './releaseSettings';

// Filled in from the example file, so a required setting that it fails to list shows up here.
const [requiredSection = ''] = readFileSync('.env.example', 'utf8').split('# Optional');
const names = requiredSection.match(/^\w+(?==)/gm) ?? [];
const complete = {
  ...Object.fromEntries(names.map((name) => [name, 'https://shop.example'])),
  BUILD_NUMBER: '7',
};

test('a release needs exactly the settings that the example file asks for', () => {
  expect(findReleaseProblems(complete)).toEqual([]);
  expect(findReleaseProblems({}).sort()).toEqual(names.map((name) => `${name} is not set`).sort());
});

test.each([
  [{ EXPO_PUBLIC_USER_POOL_ID: ' ' }, 'EXPO_PUBLIC_USER_POOL_ID is not set'],
  [
    { EXPO_PUBLIC_STAGING_API_ORIGIN: 'http://shop.example' },
    'EXPO_PUBLIC_STAGING_API_ORIGIN must be an https address',
  ],
  [{ UPDATES_URL: 'https://updates.example' }, 'UPDATES_CERTIFICATE is not set, but UPDATES_URL is'],
  [{ BUILD_NUMBER: '1.2' }, 'BUILD_NUMBER must be a whole number from 1 to 2100000000'],
  [
    { ANDROID_KEYSTORE_FILE: 'upload.jks' },
    'ANDROID_KEYSTORE_FILE and ANDROID_KEY_ALIAS must be set together',
  ],
  [
    { ANDROID_KEYSTORE_FILE: 'a.jks', ANDROID_KEY_ALIAS: 'androiddebugkey' },
    'ANDROID_KEY_ALIAS must not be the debug key',
  ],
  [{ EXPO_PUBLIC_MOCKING: 'true' }, 'EXPO_PUBLIC_MOCKING must be off'],
])('a release with %j is stopped', (change, problem) => {
  expect(findReleaseProblems({ ...complete, ...change })).toEqual([problem]);
});
