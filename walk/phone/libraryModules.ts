/*
 * Builds the native modules of the app's third-party libraries, under the names by which their
 * JavaScript finds them. The key-value store and the push topics work on the caller's `Storage`,
 * so their contents outlast a new launch, whereas the registration for pushes is held by a single
 * call's result. Modules that take a callback answer through `later`. Exceptions that the app
 * hands to Sentry end up in `fail`.
 */
import { INSETS, SCREEN, type Storage, type System } from './device';
import { asyncMethods, constants, LISTENERS, methods, uncalledModules } from './methods';

type Callback = (...results: unknown[]) => void;

/**
 * The answer comes after the call has returned, as it would from a phone. Until then the pending
 * immediate keeps `Phone` from taking the app to be at rest.
 */
const later = (callback: Callback, ...results: unknown[]) => void setImmediate(() => callback(...results));

function asyncStorage({ disk }: Storage) {
  return {
    // The leading null is the callback's error slot. The keys are listed at the time of the call,
    // so later writes do not show.
    getAllKeys: (done: Callback) => later(done, null, [...disk.keys()]),
    // Each key gets a pair, in the order asked, with null for a missing one.
    multiGet: (keys: string[], done: Callback) =>
      later(
        done,
        null,
        keys.map((key) => [key, disk.get(key) ?? null]),
      ),
    // Writes at once and defers only the answer, so calls that do not wait for each other still
    // take effect in order.
    multiSet(pairs: [string, string][], done: Callback) {
      for (const [key, value] of pairs) disk.set(key, value);
      later(done);
    },
    multiRemove(keys: string[], done: Callback) {
      for (const key of keys) disk.delete(key);
      later(done);
    },
  };
}

function computeModPow(hex: Record<'target' | 'value' | 'modifier', string>, done: Callback) {
  // `target` is the base, `value` the exponent and `modifier` the modulus, all in hex digits
  // without a prefix.
  const [base, modulus] = [BigInt(`0x${hex.target}`), BigInt(`0x${hex.modifier}`)];
  const bits = [...BigInt(`0x${hex.value}`).toString(2)];
  // Squares for each bit of the exponent and multiplies by the base where the bit is 1. For 3 to
  // the power 5 (bits 101) modulo 7 it goes 1, 3, 2, 5. Taking the remainder at each step keeps
  // the numbers small, where the full power of a large exponent could not be held.
  const power = bits.reduce((soFar, bit) => (soFar * soFar * base ** BigInt(bit)) % modulus, 1n);
  later(done, null, power.toString(16));
}

export const PUSH_TOKEN = 'made-up-push-token';

function messaging(os: System, { topics }: Storage) {
  // Android begins registered; on iOS `getToken` rejects until `registerForRemoteNotifications`
  // has been called.
  let isRegistered = os === 'android';
  return {
    // Android leaves it out.
    ...constants(os === 'ios' ? { isRegisteredForRemoteNotifications: isRegistered } : {}),
    ...asyncMethods('getInitialNotification', null),
    // Changes only the variable that `getToken` checks; the constant above keeps its first value.
    async registerForRemoteNotifications() {
      isRegistered = true;
    },
    async getToken() {
      if (!isRegistered) throw new Error('The phone is not registered for remote messages');
      return PUSH_TOKEN;
    },
    subscribeToTopic: async (topic: string) => void topics.add(topic),
    unsubscribeFromTopic: async (topic: string) => void topics.delete(topic),
  };
}

/** As in a release that has its Firebase files and its Sentry address. */
export function libraryModules(os: System, storage: Storage, fail: (problem: string) => void) {
  // `[DEFAULT]` is the name that Firebase gives to an app made without one.
  const firebaseApp = { appConfig: { name: '[DEFAULT]' }, options: {} };
  return {
    ...uncalledModules('RNCWebViewModule RNSVGRenderableModule RNSVGSvgViewModule RNViewShot'),
    // Without its `getRandomBase64`, from which metro.config.js must keep the app.
    RNAWSCognito: { computeModPow },
    RNCAsyncStorage: asyncStorage(storage),
    CookieManager: asyncMethods('clearAll', true),
    RNShare: constants({}),
    ReactNativeBlobUtil: { ...LISTENERS, ...methods('fetchBlob fetchBlobForm'), ...constants({}) },
    RNCNetInfo: {
      ...LISTENERS,
      ...methods('configure'),
      ...asyncMethods('getCurrentState', { type: 'wifi', isConnected: true, isInternetReachable: true }),
    },
    // Android's script may start without a window, as it does for a push.
    RNCSafeAreaContext: constants({
      initialWindowMetrics: os === 'ios' ? { insets: INSETS, frame: SCREEN } : null,
    }),
    NativeRNFBTurboApp: {
      ...LISTENERS,
      ...constants({ NATIVE_FIREBASE_APPS: [firebaseApp], FIREBASE_RAW_JSON: '{}' }),
      ...methods('eventsNotifyReady eventsAddListener eventsRemoveListener'),
    },
    NativeRNFBTurboAnalytics: asyncMethods('logEvent'),
    NativeRNFBTurboCrashlytics: {
      ...constants({ isCrashlyticsCollectionEnabled: true }),
      ...methods('log'),
      ...asyncMethods('setUserId'),
    },
    NativeRNFBTurboMessaging: messaging(os, storage),
    RNSentry: {
      ...LISTENERS,
      ...methods(`addBreadcrumb setUser setTag setExtra setContext
        enableNativeFramesTracking disableNativeFramesTracking setActiveSpanId`),
      ...asyncMethods('initNativeSdk', true),
      ...asyncMethods('fetchNativeRelease', {}),
      ...asyncMethods(
        'fetchNativeSdkInfo fetchNativeDeviceContexts fetchNativeAppStart fetchNativeFrames fetchModules',
        null,
      ),
      // An envelope is lines of JSON in base64. The pattern takes at most 600 characters after the
      // key and stops at the line's end, which keeps the message short. Envelopes without an
      // exception pass quietly, and the app is told true in both cases, so it carries on as after
      // a delivery.
      async captureEnvelope(base64: string) {
        const exception = /"exception":.{1,600}/.exec(atob(base64));
        if (exception) fail(`The app reported ${exception[0]}`);
        return true;
      },
    },
  };
}
