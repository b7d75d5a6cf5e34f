/*
 * Builds the object through which Expo's JavaScript reaches its native side: a few base classes
 * and a table of modules, largely with fixed answers. The secure store works on the caller's
 * `keychain`, so what it holds outlasts a new launch. Requests go through the `ExpoFetchModule`
 * that the caller hands in. At the end each module's members are laid over a new `SharedObject`,
 * which lends them the listener methods.
 */
import { randomFillSync, randomUUID } from 'node:crypto';
import { version } from '../../package.json';
import type { Storage } from './device';
import { asyncMethods, methods, uncalledModules } from './methods';

/** No Expo module sends an event during the walk. */
export class SharedObject {
  addListener() {
    // Subscribers clean up by calling `remove()`, so they need an object even though nothing will
    // be sent.
    return { remove() {} };
  }
  removeListener() {}
  removeAllListeners() {}
  release() {}
}

/**
 * Location and notifications share this answer, both for looking a permission up and for asking,
 * so the app takes its granted path.
 */
const GRANTED = { status: 'granted', granted: true, canAskAgain: true, expires: 'never' };
/**
 * Holds the two coordinates alone; a reader of `accuracy` or `timestamp` gets undefined.
 */
const IN_JAKARTA = { coords: { latitude: -6.2, longitude: 106.82 } };

/** `globalThis.expo`, with the modules that the walk loads. */
export function createExpo({ keychain }: Storage, ExpoFetchModule: object) {
  // `asyncMethods` takes one answer for all the names in a call, which is why `ExpoLocation`
  // spreads three calls. The uncalled modules are spread first, so an entry of the same name
  // further down would win.
  const modules = {
    ...uncalledModules(`ExpoBackgroundNotificationTasksModule ExpoBadgeModule ExpoCamera ExpoClipboard ExpoImage
      ExpoMediaLibrary ExpoNotificationCategoriesModule ExpoNotificationChannelGroupManager
      ExpoNotificationChannelManager ExpoNotificationScheduler ExpoNotificationsEmitter
      ExpoNotificationsHandlerModule ExpoPushTokenManager`),
    ExpoApplication: { nativeApplicationVersion: version },
    ExpoAsset: asyncMethods('downloadAsync', 'file:///asset'),
    ExpoCrypto: { getRandomValues: randomFillSync, randomUUID },
    ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
    ExpoDevice: { brand: 'Made-up', modelName: 'One', osVersion: '16' },
    ExpoFetchModule,
    ExpoFontLoader: { getLoadedFonts: () => [], ...asyncMethods('loadAsync') },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'id-ID' }] },
    ExpoLocation: {
      ...asyncMethods('getForegroundPermissionsAsync requestForegroundPermissionsAsync', GRANTED),
      ...asyncMethods('hasServicesEnabledAsync', true),
      ...asyncMethods('getLastKnownPositionAsync', IN_JAKARTA),
    },
    ExponentConstants: { executionEnvironment: 'bare' },
    ExpoNotificationPermissionsModule: asyncMethods('getPermissionsAsync requestPermissionsAsync', GRANTED),
    ExpoNotificationPresenter: asyncMethods('dismissAllNotificationsAsync'),
    ExpoSecureStore: {
      // A missing key gives null, while a stored empty string comes back as it is.
      getValueWithKeyAsync: async (key: string) => keychain.get(key) ?? null,
      // The value comes before the key here, the reverse of `Map.set`.
      setValueWithKeyAsync: async (value: string, key: string) => void keychain.set(key, value),
    },
    ExpoSplashScreen: { ...methods('hide'), ...asyncMethods('preventAutoHideAsync', true) },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true },
    ExpoVideo: { VideoPlayer: class {}, VideoThumbnail: class {} },
    FileSystem: { FileSystemFile: class {}, FileSystemDirectory: class {} },
    NotificationsServerRegistrationModule: asyncMethods('getRegistrationInfoAsync', null),
  };
  // Members are assigned after the base object is made, so a module's own method would hide an
  // inherited one of that name.
  return {
    EventEmitter: SharedObject,
    NativeModule: SharedObject,
    SharedObject,
    SharedRef: class extends SharedObject {},
    uuidv4: randomUUID,
    // Gives the same empty lists whichever view is asked for.
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: Object.fromEntries(
      Object.entries(modules).map(([name, members]) => [name, Object.assign(new SharedObject(), members)]),
    ),
  };
}
