// Proves that a release builds as far as a machine without the phones' toolchains can take it.
// It uses made-up settings, unless --own-settings asks for this machine's.
import { spawnSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join, relative, resolve } from 'node:path';
import { REQUIRED_SETTINGS } from '../src/config/releaseSettings';
import { checkNativeProjects, type Settings } from './checkNativeProjects';
import { madeUpSettings } from './madeUpSettings';

/**
 * Deleted at the start of each run, so nothing worth keeping belongs in it.
 */
const OUT = resolve('.build/phones');
const NATIVE = join(OUT, 'native');
/**
 * Arguments for Node itself: a script to load first, then Expo's command line. Both paths are
 * absolute because prebuild runs in another folder.
 */
const EXPO = ['--require', resolve('walk/keepScript.js'), resolve('node_modules/expo/bin/cli')];
const PLATFORMS = ['android', 'ios'] as const;
/**
 * Tested against the sources that a bundle's map lists. It matches at the start of a path or after
 * a slash, but not a folder such as mysandbox/.
 */
const BROWSER_ONLY = /(^|\/)(sandbox|src\/platform\/virtual-device|node_modules\/react-native-web)\//;
/**
 * Apart from node_modules, the copied project holds only these. A root file that one of them comes
 * to import must be added, and cpSync throws if a listed one is gone.
 */
const PROJECT_FILES = [
  'package.json',
  'app.config.ts',
  'babel.config.js',
  'metro.config.js',
  'plugins',
  'tsconfig.json',
  'react-native.config.js',
  'index.ts',
  'assets',
  'src',
];
const USES_OWN_SETTINGS = process.argv.includes('--own-settings');
/**
 * Settings whose value is a path, which must be rewritten when Expo runs in the copy.
 */
const FILE_SETTINGS = [
  'FIREBASE_ANDROID_FILE',
  'FIREBASE_IOS_FILE',
  'UPDATES_CERTIFICATE',
  'ANDROID_KEYSTORE_FILE',
];

const everySetting = (value: string) => Object.fromEntries(REQUIRED_SETTINGS.map((name) => [name, value]));

function chooseSettings(): Settings {
  if (USES_OWN_SETTINGS) {
    // Variables already set in the shell win, as loadEnvFile does not replace them.
    if (existsSync('.env')) process.loadEnvFile();
    return process.env;
  }
  console.log('Building a release with made-up settings. "npm run build -- --own-settings" uses yours.');
  return madeUpSettings;
}

/**
 * Settings come last, so they override this machine's variables, and the blanks of
 * everySetting('') hide real values. EXPO_NO_DOTENV keeps Expo from filling them in again from a
 * .env file.
 */
function runExpo(args: string[], settings: Settings, cwd?: string) {
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
  return spawnSync(process.execPath, [...EXPO, ...args], {
    cwd,
    env: { ...process.env, ...quiet, EXPO_NO_DOTENV: '1', ...settings },
    encoding: 'utf8',
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}

/**
 * Prints the errors and warnings even after a success. A process that was killed has the status
 * null, which also counts as a failure.
 */
function expo(args: string[], settings: Settings, cwd?: string) {
  const { status, stderr } = runExpo(args, settings, cwd);
  process.stderr.write(stderr);
  if (status !== 0) process.exit(1);
}

/**
 * Failing is not enough: the output must name each required setting, or an unrelated crash would
 * pass for a refusal.
 */
function checkRefusalWithoutSettings() {
  const { status, stderr } = runExpo(['export', '--output-dir', join(OUT, 'refused')], everySetting(''));
  if (status === 0 || !REQUIRED_SETTINGS.every((name) => stderr.includes(`${name} is not set`))) {
    throw new Error(`A release without settings was not stopped as it should be:\n${stderr}`);
  }
  console.log('A release without settings stops and names them');
}

function checkBundle(platform: string, settings: Settings) {
  const folder = join(OUT, 'bundles/_expo/static/js', platform);
  const name = readdirSync(folder).find((file) => file.endsWith('.hbc'));
  if (!name) throw new Error(`No Hermes bytecode was made for ${platform}`);

  const bytecode = readFileSync(join(folder, name));
  // Public settings are written into the script as it is bundled, so the API's origin must be
  // found among the bytes.
  if (!bytecode.includes(String(settings.EXPO_PUBLIC_API_ORIGIN))) {
    throw new Error(`The settings did not reach the ${platform} bundle`);
  }
  const { sources, debugId }: { sources: string[]; debugId?: string } = JSON.parse(
    readFileSync(join(folder, `${name}.map`), 'utf8'),
  );
  // A map without a debug id fails too, as the search is then for "sentry-dbid-undefined".
  if (!bytecode.includes(`sentry-dbid-${debugId}`)) {
    throw new Error(`The ${platform} bundle does not name its source map's debug id`);
  }
  const strays = sources.filter((source) => BROWSER_ONLY.test(source));
  if (strays.length > 0) throw new Error(`The ${platform} bundle holds browser code:\n${strays.join('\n')}`);
  console.log(`${platform}: ${(bytecode.length / 1e6).toFixed(1)} MB of Hermes bytecode`);
}

// Generating edits package.json and writes beside it, so it runs on a copy, from which a release can be built.
function generateNativeProjects(project: string, settings: Settings) {
  // Throws if the folder exists, so each call needs a fresh one. Its parent is there already, made
  // by the export.
  mkdirSync(project);
  for (const file of PROJECT_FILES) cpSync(file, join(project, file), { recursive: true });
  // A junction needs no special rights on Windows, and other systems ignore the type.
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
  // The named files stay where they are. Expo finds the certificate only by a relative path.
  const paths = FILE_SETTINGS.map((name) => [name, settings[name] && relative(project, settings[name])]);
  expo(['prebuild', '--no-install'], { ...settings, ...Object.fromEntries(paths) }, project);
  // The original settings will do, since the checks ask only whether a file setting is present,
  // not where it points.
  checkNativeProjects(project, settings);
}

/** What changes the projects: each Firebase file alone, an upload key, an answer on encryption, a development build. */
function checkOtherSettings(settings: Settings) {
  const project = join(OUT, 'trial');
  const firebaseFile = join(OUT, 'made-up-firebase');
  // One file stands for both platforms' Firebase settings, in turn.
  writeFileSync(firebaseFile, '<plist version="1.0"><dict/></plist>');
  for (const changes of [
    { FIREBASE_ANDROID_FILE: firebaseFile, ANDROID_KEYSTORE_FILE: 'upload.jks', ANDROID_KEY_ALIAS: 'upload' },
    { FIREBASE_IOS_FILE: firebaseFile, EXPORT_COMPLIANCE: 'exempt', NODE_ENV: 'development' },
  ]) {
    generateNativeProjects(project, { ...settings, ...changes });
    // Clears the way for the next round, whose mkdirSync would otherwise throw.
    rmSync(project, { recursive: true });
  }
  rmSync(firebaseFile);
}

/** Gradle and Xcode bundle the script again, and their upload of its source map reads a file of its own. */
function leaveSettings({ SENTRY_AUTH_TOKEN: token }: Settings) {
  if (existsSync('.env')) cpSync('.env', join(NATIVE, '.env'));
  // The mode lets only the file's owner read the token.
  if (token)
    writeFileSync(join(NATIVE, '.env.sentry-build-plugin'), `SENTRY_AUTH_TOKEN=${token}\n`, { mode: 0o600 });
}

rmSync(OUT, { recursive: true, force: true });
checkRefusalWithoutSettings();
/**
 * NODE_ENV comes last, so a value from the machine cannot turn the release into a development
 * build.
 */
const settings = { ...chooseSettings(), NODE_ENV: 'production' };
const targets = PLATFORMS.flatMap((platform) => ['--platform', platform]);
expo(['export', ...targets, '--source-maps', '--output-dir', join(OUT, 'bundles')], settings);
for (const platform of PLATFORMS) checkBundle(platform, settings);
generateNativeProjects(NATIVE, settings);
// Real settings are left beside the projects for a later native build. Made-up ones have no such
// use, so that run tries further combinations instead.
if (USES_OWN_SETTINGS) leaveSettings(settings);
else checkOtherSettings(settings);
console.log('Native projects generated and checked in .build/phones/native');
