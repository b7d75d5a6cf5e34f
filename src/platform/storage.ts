import AsyncStorage from '@react-native-async-storage/async-storage';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItemAsync, setItemAsync } from 'expo-secure-store';
import { createSealedStorage } from './sealedStorage';

const KEY_NAME = 'storageKey';
// A push message can start the app while the phone is locked.
const KEY_OPTIONS = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

export const storage = createSealedStorage(AsyncStorage, {
  read: () => getItemAsync(KEY_NAME, KEY_OPTIONS),
  write: (key) => setItemAsync(KEY_NAME, key, KEY_OPTIONS),
});
