/*
 * Stands in for the native modules of storage, keychain, network state, location, notifications,
 * updates and the like. The fakes read their inputs from phone at the time of the call, so a test
 * can change an input between two calls. What the application does is written to the disk and
 * keychain maps or pushed onto phone.records. Storage failures are thrown by the helpers before a
 * map is touched.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import { listen, permissionResponse, phone, withDefault } from './phone';

const JOURNAL_BYTES = 8192;

function diskFor(call: string, name?: string) {
  // A fault that is just the call fails it for all names, one with a name fails it for that entry.
  // With "getItem primary", reading primary throws and reading another entry passes.
  const isFailing = phone.diskFaults.some((fault) => fault === call || fault === `${call} ${name}`);
  if (isFailing) throw new Error('Disk I/O error');
  return phone.disk;
}

/** Android's database writes the pages that it changes into a journal first, also for a removal. */
function diskForChange(call: string, name: string, bytes = 0) {
  // With 8200 bytes left, a value of 8 characters passes and one of 9 throws. A removal adds no
  // bytes of its own but still needs the 8192, so a full disk refuses it too.
  if (phone.diskRoom < JOURNAL_BYTES + bytes) throw new Error('database or disk is full');
  return diskFor(call, name);
}

export const asyncStorage = withDefault({
  // An empty value reads as null, just as an absent one does.
  getItem: async (name: string) => diskFor('getItem', name).get(name) || null,
  setItem: async (name: string, value: string) =>
    void diskForChange('setItem', name, value.length).set(name, value),
  removeItem: async (name: string) => void diskForChange('removeItem', name).delete(name),
  getAllKeys: async () => [...diskFor('getAllKeys').keys()],
});

/** A lock passes. A service whose own key is damaged opens no entry of its own and takes none, for good. */
function keychainPlace(name: string, service = 'key_v1', needsKey: boolean) {
  // Tested first, so a locked keychain gives this error even for a damaged service.
  if (phone.isKeychainLocked) throw new Error('User interaction is not allowed.');
  if (needsKey && phone.damagedKeychainServices.includes(service))
    throw new Error('Keystore operation failed');
  // The default service uses the bare name, others a prefix: "token" in service "key_v2" lies at
  // "key_v2-token". So the same name in two services makes two entries.
  return service === 'key_v1' ? name : `${service}-${name}`;
}

interface SecureStoreOptions {
  keychainService?: string;
}

export const secureStore = {
  async getItemAsync(name: string, { keychainService }: SecureStoreOptions) {
    // The first pass needs no key, so an absent entry is null even in a damaged service. Only an
    // entry that exists reaches the second pass, which throws there.
    const place = keychainPlace(name, keychainService, false);
    if (!phone.keychain.has(place)) return null;
    return phone.keychain.get(keychainPlace(name, keychainService, true));
  },
  setItemAsync: async (name: string, value: string, { keychainService }: SecureStoreOptions) =>
    void phone.keychain.set(keychainPlace(name, keychainService, true), value),
};

/**
 * randomFillSync fills the array that it is given and returns it, as getRandomValues does.
 */
export const crypto = { getRandomValues: randomFillSync, randomUUID };

const networkState = () => ({ isConnected: phone.isOnline, isInternetReachable: phone.isOnline });

export const netInfo = withDefault({
  fetch: async () => networkState(),
  addEventListener(listener: (state: object) => void) {
    // A new listener hears the current state at once, before the subscription is returned, and
    // after that on each connection event.
    listener(networkState());
    return listen('connection', () => listener(networkState()));
  },
});

export const cookieManager = withDefault({
  clearAll: async (isWebKit: boolean) =>
    phone.records.system.push(isWebKit ? 'clearWebViewCookies' : 'clearCookies'),
});

export const toast = withDefault({ show: (message: string) => phone.records.toasts.push(message) });

export const clipboard = {
  setStringAsync: async (text: string) => phone.records.clipboard.push(text) > 0,
};

export const location = {
  Accuracy: { High: 4 },
  hasServicesEnabledAsync: async () => true,
  // Asking and looking give the same answer: a request does not change the permission, only the
  // test does.
  getForegroundPermissionsAsync: () => permissionResponse('location'),
  requestForegroundPermissionsAsync: () => permissionResponse('location'),
  getLastKnownPositionAsync: async () => null,
  async getCurrentPositionAsync() {
    // Never settles, so only a time limit of the caller's own can end the wait.
    if (phone.position === 'pending') return new Promise(() => {});
    if (!phone.position) throw new Error('No position');
    return { coords: phone.position };
  },
};

export const notifications = {
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  getPermissionsAsync: () => permissionResponse('notifications'),
  requestPermissionsAsync: () => permissionResponse('notifications'),
  dismissAllNotificationsAsync: async () => phone.records.system.push('dismissNotifications'),
};

export const splashScreen = {
  preventAutoHideAsync: async () => phone.records.system.push('showLaunchScreen'),
  hide: () => phone.records.system.push('hideLaunchScreen'),
};

const PREVIOUSLY_FAILED = 'updatePreviouslyFailed';

export const updates = {
  isEnabled: true,
  isEmbeddedLaunch: true,
  updateId: 'embedded',
  UpdateCheckResultNotAvailableReason: { UPDATE_PREVIOUSLY_FAILED: PREVIOUSLY_FAILED },
  addUpdatesStateChangeListener: () => ({ remove() {} }),
  async checkForUpdateAsync() {
    if (!phone.isOnline || phone.update === 'checkFails')
      throw new Error('The update server cannot be reached');
    if (phone.update === 'rolledBack') return { isAvailable: false, reason: PREVIOUSLY_FAILED };
    // An update whose download fails counts as available here; the error comes from
    // fetchUpdateAsync.
    return { isAvailable: phone.update !== 'none' };
  },
  async fetchUpdateAsync() {
    if (phone.update === 'downloadFails') throw new Error('The download failed');
    return { isNew: true };
  },
  // Only noted: the modules and their state stay loaded after it.
  reloadAsync: async () => phone.records.system.push('restart'),
};
