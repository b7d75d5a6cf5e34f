/*
 * Checks generated Android and iOS projects by searching their files for expected text.
 * androidFiles and iosFiles each derive a table from the settings, from a file's path to what it
 * must or must not hold. checkNativeProjects reads those files, compares them and throws one error
 * with everything that is wrong. Nothing is compiled, so a change in what the generators write
 * shows up here as a missing text.
 */
import { existsSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { version } from '../package.json';
import { isReleaseBuild } from '../src/config/releaseSettings';
import { splitList } from '../src/config/variables';
import { FONT_FILES } from '../src/theme/fontFiles';

export type Settings = Record<string, string | undefined>;

/** A text, and whether its file must hold it or must not. White space between tags is left out. */
type Expectation = string | [text: string | RegExp, isWanted: boolean];

// App Store Connect refuses an upload that links one of these APIs without a text for it.
const USAGES = [
  'Camera',
  'FaceID',
  'LocationWhenInUse',
  'Microphone',
  'Motion',
  'PhotoLibrary',
  'PhotoLibraryAdd',
];

/**
 * Written without white space between the tags, as the files are compared in that form.
 */
const entry = (key: string, value: unknown) => `<key>${key}</key><string>${value}</string>`;
/**
 * Left open at the end, so that the caller can ask for a plain permission with "/>" or for one
 * marked for removal.
 */
const permission = (name: string) => `<uses-permission android:name="android.permission.${name}"`;

const linkHosts = (settings: Settings) =>
  splitList(settings.EXPO_PUBLIC_SITE_NAMES ?? '').flatMap((name) => [`${name}.com`, `www.${name}.id`]);

function androidFiles(settings: Settings): Record<string, Expectation[]> {
  const hasKey = Boolean(settings.ANDROID_KEYSTORE_FILE);
  const hasFirebase = Boolean(settings.FIREBASE_ANDROID_FILE);
  const faces = Object.keys(FONT_FILES);
  // The id com.example.shop leads to the folder com/example/shop. A wrong id therefore shows as
  // files that were not generated.
  const sources = `android/app/src/main/java/${settings.EXPO_PUBLIC_APPLICATION_ID?.replaceAll('.', '/')}`;
  // A pair with hasKey or hasFirebase works both ways: the text must be there with the setting and
  // absent without it. The line break after versionCode keeps 12 from matching 123. For
  // MainActivity the order counts too, as setIntent has to come before super.
  return {
    'android/app/build.gradle': [
      `applicationId '${settings.EXPO_PUBLIC_APPLICATION_ID}'`,
      `versionCode ${settings.BUILD_NUMBER}\n`,
      `versionName "${version}"`,
      [/buildTypes \{.*release \{.*signingConfigs\.debug/s, false],
      [/buildTypes \{.*release \{\s*signingConfig signingConfigs\.release/s, hasKey],
      [`keyAlias '${settings.ANDROID_KEY_ALIAS}'`, hasKey],
      ['com.google.gms.google-services', hasFirebase],
      ['com.google.firebase.crashlytics', hasFirebase],
    ],
    'android/app/src/main/AndroidManifest.xml': [
      ...['ACCESS_FINE_LOCATION', 'CAMERA', 'POST_NOTIFICATIONS'].map((name) => `${permission(name)}/>`),
      ...['RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW'].map((name) => `${permission(name)} tools:node="remove"`),
      [/READ_MEDIA_(IMAGES|VIDEO|AUDIO)|ACCESS_BACKGROUND_LOCATION|usesCleartextTraffic="true"/, false],
      'android:allowBackup="false"',
      `"com.google.android.geo.API_KEY" android:value="${settings.EXPO_PUBLIC_MAPS_KEY_ANDROID}"`,
      '<data android:scheme="torvak"/>',
      'android:autoVerify="true"',
      ...linkHosts(settings).map((host) => `android:scheme="https" android:host="${host}"`),
    ],
    [`${sources}/MainApplication.kt`]: faces.map((face) => `addCustomFont(this, "${face}"`),
    [`${sources}/MainActivity.kt`]: [
      [/setIntent\(Intent\(Intent\.ACTION_MAIN\)\).*super\.onCreate\(/s, true],
      [/fun onNewIntent\(intent: Intent\) \{\s*setIntent\(intent\)\s*super\./, true],
    ],
  };
}

function iosFiles(settings: Settings): Record<string, Expectation[]> {
  // Decides the push environment and whether web links are claimed: a development build must not
  // hold associated domains at all.
  const isRelease = isReleaseBuild(settings);
  const hasFirebase = Boolean(settings.FIREBASE_IOS_FILE);
  // iOS lists fonts by file name, whereas the Android check looks for the names of the faces.
  const fonts = Object.values(FONT_FILES).map(({ path }) => basename(path));
  // The encryption key is expected only when EXPORT_COMPLIANCE is set, whatever its value. In the
  // project file, the bundle id may stand in quotes or not, and the semicolon after it rules out a
  // longer id.
  return {
    'ios/Torvak/Info.plist': [
      entry('CFBundleShortVersionString', version),
      entry('CFBundleVersion', settings.BUILD_NUMBER),
      entry('UISceneDelegateClassName', 'EXExpoAppSceneDelegate'),
      entry('GMSApiKey', settings.EXPO_PUBLIC_MAPS_KEY_IOS),
      entry('UIStatusBarStyle', 'UIStatusBarStyleLightContent'),
      ['<key>ITSAppUsesNonExemptEncryption</key>', Boolean(settings.EXPORT_COMPLIANCE)],
      ...USAGES.map((usage) => `<key>NS${usage}UsageDescription</key>`),
      // The SDKs' own English texts, and a permission that the app has no use for.
      [/Allow \$\(PRODUCT_NAME\)|NSLocationAlways/, false],
      '<key>CFBundleURLSchemes</key><array><string>torvak</string>',
      ...fonts.map((font) => `<string>${font}</string>`),
    ],
    'ios/Torvak/Torvak.entitlements': [
      entry('aps-environment', isRelease ? 'production' : 'development'),
      ['com.apple.developer.associated-domains', isRelease],
      ...(isRelease ? linkHosts(settings).map((host) => `<string>applinks:${host}</string>`) : []),
    ],
    // The scene starts React Native, and hands links on to the app's delegate.
    'ios/Torvak/AppDelegate.swift': [
      'ExpoReactNativeFactoryProvider',
      ['startReactNative', false],
      'RCTLinkingManager.application(app, open: url',
      'RCTLinkingManager.application(application, continue: userActivity',
      'GMSServices.provideAPIKey',
      ['FirebaseApp.configure()', hasFirebase],
    ],
    'ios/Torvak.xcodeproj/project.pbxproj': [
      [new RegExp(`PRODUCT_BUNDLE_IDENTIFIER = "?${settings.EXPO_PUBLIC_APPLICATION_ID}"?;`), true],
      ['GoogleService-Info.plist in Resources', hasFirebase],
      ...fonts.map((font) => `${font} in Resources`),
    ],
    'ios/Podfile': ['$RNFirebaseDisableSPM = true', '$RNFirebaseAnalyticsWithoutAdIdSupport = true'],
  };
}

/** Throws unless the projects in that folder hold what the phones and the stores need, given these settings. */
export function checkNativeProjects(project: string, settings: Settings): void {
  const files = { ...androidFiles(settings), ...iosFiles(settings) };
  // Collects every problem before throwing, so one run shows them all.
  const problems = Object.entries(files).flatMap(([file, expectations]) => {
    // A missing file counts as one problem, not as one for each text it should hold.
    if (!existsSync(join(project, file))) return `${file} was not generated`;
    // Only white space between a > and a < goes, so indented XML matches while line breaks in
    // Gradle or Swift code mostly stay.
    const content = readFileSync(join(project, file), 'utf8').replace(/>\s+</g, '><');
    return expectations.flatMap((expectation) => {
      // A bare string is short for a text that must be there.
      const [text, isWanted] = typeof expectation === 'string' ? [expectation, true] : expectation;
      const isThere = typeof text === 'string' ? content.includes(text) : text.test(content);
      // Without an upload key, for example, a keyAlias line that is found gives "must not hold".
      return isThere === isWanted ? [] : `${file} ${isWanted ? 'lacks' : 'must not hold'} ${text}`;
    });
  });
  if (problems.length > 0) throw new Error(`In ${project}:\n- ${problems.join('\n- ')}`);
}
