import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
import { createSealedStorage } from './sealedStorage';
import { freeSpareRoom } from './spareRoom';

const KEY_NAME = 'storageKey';
// A push message can start the app while the phone is locked.
const KEY_OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
// Android seals a service's entries with a key of its own. Should that be damaged, the service opens none of them
// and takes no new one either, and nothing but the app's removal mends it.
const SPARE_OPTIONS = { ...KEY_OPTIONS, keychainService: 'spare' };

async function setItem(name: string, value: string) {
  try {
    await AsyncStorage.setItem(name, value);
  } catch {
    freeSpareRoom();
    await AsyncStorage.setItem(name, value);
  }
}

const disk = {
  ...AsyncStorage,
  setItem,
  // iOS would take a second removal for done, as its index in memory lacks the name already. Empty reads as absent.
  removeItem: (name: string) => AsyncStorage.removeItem(name).catch(() => setItem(name, '')),
};

export const storage = createSealedStorage(disk, {
  read: async () => (await getItemAsync(KEY_NAME, SPARE_OPTIONS)) ?? getItemAsync(KEY_NAME, KEY_OPTIONS),
  write: (key) =>
    setItemAsync(KEY_NAME, key, KEY_OPTIONS).catch(() => setItemAsync(KEY_NAME, key, SPARE_OPTIONS)),
});
