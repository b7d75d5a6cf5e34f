import { gcm } from '@noble/ciphers/aes.js';
import { bytesToUtf8, concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { fromBase64, toBase64 } from './base64';
import { random } from './random';

const KEY_BYTES = 32;
const NONCE_BYTES = 12;
const SECOND_READ_AFTER_MS = 300;

interface KeyValueStorage {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, value: string): Promise<void>;
  removeItem(name: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
}

export interface SealedStorage extends KeyValueStorage {
  /**
   * Makes a storage that has no key save again, with a new one if the old one still cannot be read. What that
   * one sealed is then lost, so call it when something takes its place.
   */
  recoverKey(): Promise<void>;
}

interface Keychain {
  read(): Promise<string | null>;
  write(key: string): Promise<void>;
}

// The name is authenticated with the value, so a value copied under another name does not open.
function seal(key: Uint8Array, name: string, value: string): string {
  const nonce = random.bytes(NONCE_BYTES);
  return toBase64(concatBytes(nonce, gcm(key, nonce, utf8ToBytes(name)).encrypt(utf8ToBytes(value))));
}

function unseal(key: Uint8Array, name: string, sealed: string): string | null {
  try {
    const bytes = fromBase64(sealed);
    return bytesToUtf8(
      gcm(key, bytes.slice(0, NONCE_BYTES), utf8ToBytes(name)).decrypt(bytes.slice(NONCE_BYTES)),
    );
  } catch {
    return null;
  }
}

/** A phone's keychain may fail for a moment, also in a start behind a locked screen, where `pause` would not wait. */
async function readTwice(keychain: Keychain): Promise<string | null> {
  try {
    return await keychain.read();
  } catch {
    await new Promise((resolve) => setTimeout(resolve, SECOND_READ_AFTER_MS));
    return keychain.read();
  }
}

/** Null when the keychain fails. It may only be locked, so the key in it is replaced only on demand then. */
async function loadKey(keychain: Keychain, replacesUnreadable: boolean): Promise<Uint8Array | null> {
  try {
    const stored = await readTwice(keychain).catch((failure) => {
      if (!replacesUnreadable) throw failure;
      return null;
    });
    if (stored && /^[A-Za-z0-9+/]{43}=$/.test(stored)) return fromBase64(stored);
    const key = random.bytes(KEY_BYTES);
    await keychain.write(toBase64(key));
    return key;
  } catch {
    return null;
  }
}

function required(key: Uint8Array | null): Uint8Array {
  if (!key) throw new Error('The storage has no key');
  return key;
}

/**
 * Encrypts every value. One that cannot be decrypted is absent, but a read rejects when the disk or the
 * keychain fails. A write never does: what cannot be written stays in memory.
 */
export function createSealedStorage(disk: KeyValueStorage, keychain: Keychain): SealedStorage {
  const unsaved = new Map<string, string | null>();
  let loadedKey: Promise<Uint8Array | null> | undefined;
  let queue: Promise<unknown> = Promise.resolve();

  function inTurn<Result>(step: (key: Uint8Array | null) => Promise<Result>) {
    loadedKey ??= loadKey(keychain, false);
    const key = loadedKey;
    const result = queue.then(async () => step(await key));
    queue = result.catch(() => {});
    return result;
  }

  async function save(key: Uint8Array | null, name: string, value: string | null) {
    try {
      if (value === null) await disk.removeItem(name);
      else await disk.setItem(name, seal(required(key), name, value));
      unsaved.delete(name);
    } catch {
      unsaved.set(name, value);
    }
  }

  async function saveUnsaved(key: Uint8Array | null) {
    for (const [name, value] of [...unsaved]) await save(key, name, value);
  }

  const write = (name: string, value: string | null) =>
    inTurn(async (key) => {
      await save(key, name, value);
      // Where this has found room, the others may too.
      if (!unsaved.has(name)) await saveUnsaved(key);
    });

  return {
    getItem: (name) =>
      inTurn(async (key) => {
        if (unsaved.has(name)) return unsaved.get(name) ?? null;
        const sealed = await disk.getItem(name);
        return sealed ? unseal(required(key), name, sealed) : null;
      }),
    setItem: write,
    removeItem: (name) => write(name, null),
    getAllKeys: () =>
      inTurn(async () => {
        const names = new Set([...(await disk.getAllKeys()), ...unsaved.keys()]);
        return [...names].filter((name) => unsaved.get(name) !== null);
      }),
    recoverKey() {
      const held = loadedKey ?? loadKey(keychain, false);
      loadedKey = held.then((key) => key ?? loadKey(keychain, true));
      return inTurn(saveUnsaved);
    },
  };
}
