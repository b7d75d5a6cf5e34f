import { readFileSync } from 'node:fs';
import { findReleaseProblems } from './releaseSettings';

// Filled in from the example file, so a required setting that it fails to list shows up here.
const [requiredSection = ''] = readFileSync('.env.example', 'utf8').split('# Optional');
const names = requiredSection.match(/^\w+(?==)/gm) ?? [];
const complete = Object.fromEntries(names.map((name) => [name, 'https://shop.example']));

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
  [{ EXPO_PUBLIC_MOCKING: 'true' }, 'EXPO_PUBLIC_MOCKING must be off'],
])('a release with %j is stopped', (change, problem) => {
  expect(findReleaseProblems({ ...complete, ...change })).toEqual([problem]);
});
