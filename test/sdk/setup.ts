// Jest runs the platform layer's phone files. Only the vendors' native halves are replaced; `phone` drives them.
import { fakeReactNative } from './reactNative';

// Jest hoists these calls above the imports, so each factory requires its fake itself instead of
// using an imported name. A factory runs when its module is first required. The fakes all reach
// the same phone through Jest's module registry; after a registry reset, newly loaded ones would
// get another phone.
jest.mock('@react-native-async-storage/async-storage', () => require('./deviceSdks').asyncStorage);
jest.mock('@react-native-community/netinfo', () => require('./deviceSdks').netInfo);
jest.mock('@preeternal/react-native-cookie-manager', () => require('./deviceSdks').cookieManager);
// Fixed for all tests: this version, the device below and its locale do not come from phone.
jest.mock('expo-application', () => ({ nativeApplicationVersion: '1.0.0' }));
jest.mock('expo-device', () => ({ brand: 'Test', modelId: null, modelName: 'Phone', osVersion: '14' }));
jest.mock('expo-localization', () => ({ getLocales: () => [{ languageTag: 'id-ID' }] }));
jest.mock('expo-clipboard', () => require('./deviceSdks').clipboard);
// Real randomness from Node, so a test cannot expect a certain UUID.
jest.mock('expo-crypto', () => require('./deviceSdks').crypto);
// Otherwise the first icon of a test redraws itself when its font arrives, outside any `act`.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
jest.mock('expo-location', () => require('./deviceSdks').location);
jest.mock('expo-notifications', () => require('./deviceSdks').notifications);
jest.mock('expo-secure-store', () => require('./deviceSdks').secureStore);
jest.mock('expo-splash-screen', () => require('./deviceSdks').splashScreen);
jest.mock('expo-updates', () => require('./deviceSdks').updates);

// These four hang together: with phone.hasFirebase false, getApps is empty and the getters of the
// other three throw.
jest.mock('@react-native-firebase/app', () => require('./serviceSdks').firebaseApp);
jest.mock('@react-native-firebase/analytics', () => require('./serviceSdks').analytics);
jest.mock('@react-native-firebase/crashlytics', () => require('./serviceSdks').crashlytics);
jest.mock('@react-native-firebase/messaging', () => require('./serviceSdks').messaging);
// As metro.config.js does for the phones.
jest.mock('amazon-cognito-identity-js/lib/utils/getRandomValues', () => require('@/platform/identityRandom'));
jest.mock('@sentry/react-native', () => require('./serviceSdks').sentry);

jest.mock('expo-file-system', () => require('./fileSdks').fileSystem);
jest.mock('expo-image-picker', () => require('./fileSdks').imagePicker);
// A mock covers just the path it names, so the "/legacy" entry point needs to be spelled out as
// the application imports it.
jest.mock('expo-media-library/legacy', () => require('./fileSdks').mediaLibrary);
jest.mock('react-native-blob-util', () => require('./fileSdks').blobUtil);
jest.mock('react-native-share', () => require('./fileSdks').share);
jest.mock('react-native-view-shot', () => require('./fileSdks').viewShot);

// The views of these modules become plain host elements, which render without native code.
jest.mock('@react-native-community/datetimepicker', () => require('./viewSdks').dateTimePicker);
jest.mock('@react-native-masked-view/masked-view', () => require('./viewSdks').maskedView);
jest.mock('expo-camera', () => require('./viewSdks').camera);
jest.mock('expo-video', () => require('./viewSdks').video);
jest.mock('react-native-maps', () => require('./viewSdks').maps);
jest.mock('react-native-webview', () => require('./viewSdks').webView);
// The fake spreads the real module, which it loads with jest.requireActual; a plain require would
// lead back to this mock.
jest.mock('react-native-safe-area-context', () => require('./safeArea').safeArea);
// Named by the path that React Native itself loads it from, so that ToastAndroid imported from
// react-native is the fake too.
jest.mock('react-native/Libraries/Components/ToastAndroid/ToastAndroid', () => require('./deviceSdks').toast);

// Needed once for each test file. The replaced functions look at phone when they are called, so
// they keep working after phone.reset.
fakeReactNative();
