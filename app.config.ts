// Expo loads this file by itself; the hook lets it import other TypeScript files.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';
import { findReleaseProblems, isReleaseBuild } from './src/config/releaseSettings';
import { DEFAULT_APPLICATION_ID, DEFAULT_SITE_NAMES, splitList } from './src/config/variables';
import { FONT_FILES } from './src/theme/fontFiles';

type Plugins = NonNullable<ExpoConfig['plugins']>;

const { env } = process;

const BRAND_COLOR = '#001342';
const applicationId = () => env.EXPO_PUBLIC_APPLICATION_ID || DEFAULT_APPLICATION_ID;
const buildNumber = () => Number(env.BUILD_NUMBER || 1);

const linkHosts = () =>
  splitList(env.EXPO_PUBLIC_SITE_NAMES || DEFAULT_SITE_NAMES)
    .flatMap((name) => ['com', 'pw', 'id'].map((label) => `${name}.${label}`))
    .flatMap((domain) => [domain, `www.${domain}`]);

const usage = {
  camera: 'Kamera digunakan untuk memindai kode QR di cabang TorvakStore.',
  location: 'Lokasi Anda digunakan untuk menemukan toko terdekat dan menandai alamat pengiriman.',
  photos: 'Galeri digunakan untuk memilih foto profil Anda.',
  savePhotos: 'Galeri digunakan untuk menyimpan gambar produk.',
  // The app asks for none of these. Its SDKs link their APIs, and the App Store wants a text for whatever is linked.
  motion: 'Torvak tidak membaca data gerak dan kebugaran Anda. Izin ini tidak diperlukan untuk berbelanja.',
  microphone: 'Mikrofon hanya digunakan jika Anda merekam video di halaman web TorvakStore.',
  faceId: 'Torvak tidak menggunakan Face ID. Izin ini tidak diperlukan untuk berbelanja.',
};

const fonts = {
  android: {
    fonts: Object.entries(FONT_FILES).map(([fontFamily, file]) => ({ fontFamily, fontDefinitions: [file] })),
  },
  ios: { fonts: Object.values(FONT_FILES).map(({ path }) => path) },
};

// This plugin only uploads source maps, and fails the native build without an account.
const sentryPlugins = (): Plugins =>
  env.SENTRY_AUTH_TOKEN
    ? [['@sentry/react-native/expo', { organization: env.SENTRY_ORG, project: env.SENTRY_PROJECT }]]
    : [];

/** Whether the app's encryption needs papers is the publisher's to answer. Until then, Apple asks for each build. */
const exportCompliance = () => {
  const answer = env.EXPORT_COMPLIANCE;
  if (!answer) return {};
  return answer === 'exempt'
    ? { ITSAppUsesNonExemptEncryption: false }
    : { ITSAppUsesNonExemptEncryption: true, ITSEncryptionExportComplianceCode: answer };
};

// A downloaded script runs only when it is signed, so updates stay off without a certificate.
const updates = (): ExpoConfig['updates'] =>
  env.UPDATES_URL && env.UPDATES_CERTIFICATE
    ? {
        url: env.UPDATES_URL,
        // The splash screen runs the check and shows its progress.
        checkAutomatically: 'ON_ERROR_RECOVERY',
        codeSigningCertificate: env.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

const config = (): ExpoConfig => ({
  name: 'Torvak',
  slug: 'torvak-mobile',
  version,
  scheme: 'torvak',
  platforms: ['android', 'ios'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates: updates(),
  android: {
    package: applicationId(),
    versionCode: buildNumber(),
    googleServicesFile: env.FIREBASE_ANDROID_FILE || undefined,
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: BRAND_COLOR },
    // A backup would hold the sealed storage without its key.
    allowBackup: false,
    permissions: ['ACCESS_FINE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS', 'WRITE_EXTERNAL_STORAGE'],
    blockedPermissions: ['android.permission.RECORD_AUDIO', 'android.permission.SYSTEM_ALERT_WINDOW'],
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: linkHosts().flatMap((host) => ['https', 'http'].map((scheme) => ({ scheme, host }))),
      },
    ],
  },
  ios: {
    bundleIdentifier: applicationId(),
    buildNumber: String(buildNumber()),
    appleTeamId: env.APPLE_TEAM_ID || undefined,
    googleServicesFile: env.FIREBASE_IOS_FILE || undefined,
    // With these, even a build for the simulator needs a signing certificate.
    associatedDomains: isReleaseBuild(env) ? linkHosts().map((host) => `applinks:${host}`) : undefined,
    entitlements: { 'aps-environment': isReleaseBuild(env) ? 'production' : 'development' },
    infoPlist: {
      // On the launch screen, which is dark.
      UIStatusBarStyle: 'UIStatusBarStyleLightContent',
      // Saved invoices show in the Files app.
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      // The app reports its screens by name. By itself, Firebase adds a nameless view for each.
      FirebaseAutomaticScreenReportingEnabled: false,
      ...exportCompliance(),
    },
  },
  plugins: [
    [
      'expo-build-properties',
      {
        ios: {
          // Built with Xcode 27, an app without scenes is refused at launch.
          enableSceneSupport: true,
          useFrameworks: 'static',
          forceStaticLinking: ['RNFBApp', 'RNFBAnalytics', 'RNFBCrashlytics', 'RNFBMessaging'],
        },
      },
    ],
    ['expo-font', fonts],
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 200, backgroundColor: BRAND_COLOR }],
    [
      'expo-camera',
      { cameraPermission: usage.camera, microphonePermission: usage.microphone, recordAudioAndroid: false },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: usage.photos,
        cameraPermission: usage.camera,
        microphonePermission: usage.microphone,
      },
    ],
    [
      'expo-media-library',
      { photosPermission: usage.photos, savePhotosPermission: usage.savePhotos, granularPermissions: [] },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: usage.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: usage.motion,
      },
    ],
    ['expo-secure-store', { faceIDPermission: usage.faceId, configureAndroidBackup: false }],
    [
      'react-native-maps',
      {
        // Without any key the map crashes; with a wrong one it only stays empty.
        androidGoogleMapsApiKey: env.EXPO_PUBLIC_MAPS_KEY_ANDROID || 'unset',
        iosGoogleMapsApiKey: env.EXPO_PUBLIC_MAPS_KEY_IOS || 'unset',
      },
    ],
    '@react-native-community/datetimepicker',
    ['expo-notifications', { icon: './assets/notification-icon.png' }],
    './plugins/withActivityIntents.ts',
    './plugins/withFirebase.ts',
    ['./plugins/withReleaseSigning.ts', { file: env.ANDROID_KEYSTORE_FILE, alias: env.ANDROID_KEY_ALIAS }],
    ...sentryPlugins(),
  ],
});

// Expo loads this file once, at times before it has read .env or chosen its mode, so settings are read on each call.
export default function appConfig(): ExpoConfig {
  const problems = isReleaseBuild(env) ? findReleaseProblems(env) : [];
  if (problems.length > 0) {
    throw new Error(`This release cannot be built (see .env.example):\n- ${problems.join('\n- ')}`);
  }
  return config();
}
