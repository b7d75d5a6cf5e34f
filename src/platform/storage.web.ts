/*
 * Backs the sealed storage with the browser's localStorage, which holds both the entries and the
 * key.
 */
import { createSealedStorage } from './sealedStorage';

const KEY_NAME = 'virtualDevice.keychain';

export const storage = createSealedStorage(
  {
    getItem: async (name) => localStorage.getItem(name),
    setItem: async (name, value) => localStorage.setItem(name, value),
    removeItem: async (name) => localStorage.removeItem(name),
    // Leaves out the key above and the virtual device's own options.
    getAllKeys: async () => Object.keys(localStorage).filter((name) => !name.startsWith('virtualDevice')),
  },
  {
    read: async () => localStorage.getItem(KEY_NAME),
    write: async (key) => localStorage.setItem(KEY_NAME, key),
  },
);
