/*
 * Tests the sealed storage on a simulated phone whose disk and keychain can be damaged, locked or
 * filled. `start` loads the storage module afresh, so nothing held in memory carries over, while
 * the phone stays the same; a second `start` therefore acts as a restart and shows what really
 * reached the disk. Before each test a session is saved.
 */
import { phone } from '@test/sdk/phone';
import type { SealedStorage } from './sealedStorage';

const SECRET = 'token-rahasia 🔑';

/** The storage of a fresh process on the same phone. */
function start(): SealedStorage {
  let started: SealedStorage | undefined;
  jest.isolateModules(() => {
    // Without these mocks the isolated modules would get a phone of their own, with another disk
    // and keychain than the tests change.
    jest.doMock('@test/sdk/phone', () => sharedPhone);
    jest.doMock('react-native', () => sharedReactNative);
    started = require('./storage').storage;
  });
  if (!started) throw new Error('The storage did not load');
  return started;
}
const sharedPhone = jest.requireActual('@test/sdk/phone');
const sharedReactNative = jest.requireActual('react-native');

beforeEach(async () => {
  phone.reset();
  await start().setItem('session', SECRET);
});

test('a value survives a restart and cannot be read from the disk', async () => {
  expect(await start().getItem('session')).toBe(SECRET);
  expect(atob(phone.disk.get('session') ?? '')).not.toContain('rahasia');
});

// The cut leaves 24 Base64 characters, which are 18 bytes: 12 of nonce and 6 more, too few for
// GCM's 16-byte tag. A lost or corrupt key is replaced by a new one, which cannot open the old
// value.
test.each<[string, () => unknown]>([
  ['is not Base64', () => phone.disk.set('session', '{"plain":true}')],
  ['was cut short', () => phone.disk.set('session', phone.disk.get('session')?.slice(0, 24) ?? '')],
  ['has lost its key', () => phone.keychain.clear()],
  ['has a corrupt key', () => phone.keychain.set('storageKey', 'corrupt')],
])('a value that %s reads as absent and can be written again', async (_, damage) => {
  damage();
  const storage = start();
  expect(await storage.getItem('session')).toBeNull();

  await storage.setItem('session', 'new');
  expect(await start().getItem('session')).toBe('new');
});

test('a sign-out on a full disk is still there after a restart', async () => {
  const storage = start();
  // Has to come before the disk is full, because `spareRoom` writes its file when the app leaves
  // the front.
  phone.setAppState('background');
  phone.diskRoom = 0;

  await storage.removeItem('session');
  expect(await start().getItem('session')).toBeNull();
});

test('what finds no room is saved with the next write that does', async () => {
  const storage = start();
  phone.diskRoom = 0;
  await storage.setItem('session', 'new');
  expect(await start().getItem('session')).toBe(SECRET);

  phone.diskRoom = Infinity;
  await storage.setItem('branch', 'Jakarta');
  expect(await start().getItem('session')).toBe('new');
});

test('a keychain that fails once costs nobody the session', async () => {
  phone.isKeychainLocked = true;
  const session = start().getItem('session');
  setTimeout(() => {
    phone.isKeychainLocked = false;
  });
  expect(await session).toBe(SECRET);
});

test('a locked keychain leaves the disk alone, and the app carries on in memory', async () => {
  phone.isKeychainLocked = true;
  const storage = start();
  // The sealed value is there but no key is, so the read rejects; null would pass for a signed-out
  // customer.
  await expect(storage.getItem('session')).rejects.toThrow();
  await storage.setItem('session', 'guest');
  expect(await storage.getItem('session')).toBe('guest');

  phone.isKeychainLocked = false;
  expect(await start().getItem('session')).toBe(SECRET);
});

// A key that can be read again still opens the other values. One that cannot is replaced, and only
// what waited in memory is saved under the new key.
test.each([
  ['was only locked', { isKeychainLocked: true }, 'Jakarta'],
  ['never opens again', { damagedKeychainServices: ['key_v1'] }, null],
])('a keychain that %s saves again on demand', async (_, fault, others) => {
  await start().setItem('branch', 'Jakarta');
  Object.assign(phone, fault);
  const storage = start();
  await storage.setItem('session', 'next');
  phone.isKeychainLocked = false;

  await storage.recoverKey();

  expect(await start().getItem('session')).toBe('next');
  expect(await start().getItem('branch')).toBe(others);
});

test('calls that are not awaited take effect in order', async () => {
  const storage = start();
  void storage.setItem('link', 'first');
  void storage.removeItem('session');
  void storage.setItem('link', 'x'.repeat(100_000));
  // Reads queue behind the writes, so this already sees all three.
  expect(await storage.getAllKeys()).toEqual(['link']);
  expect(await storage.getItem('link')).toHaveLength(100_000);
});
