// Proves that a release builds as far as a machine without the phones' toolchains can take it.
// It uses made-up settings, unless --own-settings asks for this machine's.
import { spawnSync } from 'node:child_process';
import { cpSync, existsSync, mkdirSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { isAbsolute, join, resolve } from 'node:path';
import { REQUIRED_SETTINGS } from '../src/config/releaseSettings';
import { DEFAULT_APPLICATION_ID, DEFAULT_SITE_NAMES } from '../src/config/variables';

type Settings = Record<string, string | undefined>;

const OUT = resolve('.build/phones');
const PLATFORMS = ['android', 'ios'] as const;
const BROWSER_ONLY = /(^|\/)(sandbox|src\/platform\/virtual-device|node_modules\/react-native-web)\//;
const PROJECT_FILES = [
  'package.json',
  'app.config.ts',
  'tsconfig.json',
  'react-native.config.js',
  'index.ts',
  'assets',
  'src',
];
const FILE_SETTINGS = ['FIREBASE_ANDROID_FILE', 'FIREBASE_IOS_FILE', 'UPDATES_CERTIFICATE'];

const everySetting = (value: string) => Object.fromEntries(REQUIRED_SETTINGS.map((name) => [name, value]));

function chooseSettings(): Settings {
  if (process.argv.includes('--own-settings')) {
    if (existsSync('.env')) process.loadEnvFile();
    return process.env;
  }
  console.log('Building a release with made-up settings. "npm run build -- --own-settings" uses yours.');
  return {
    ...everySetting('https://made-up.example'),
    EXPO_PUBLIC_APPLICATION_ID: DEFAULT_APPLICATION_ID,
    EXPO_PUBLIC_SITE_NAMES: DEFAULT_SITE_NAMES,
  };
}

function runExpo(args: string[], settings: Settings, cwd?: string) {
  const quiet = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
  return spawnSync(process.execPath, [resolve('node_modules/expo/bin/cli'), ...args], {
    cwd,
    env: { ...process.env, ...quiet, EXPO_NO_DOTENV: '1', ...settings },
    encoding: 'utf8',
    stdio: ['ignore', 'ignore', 'pipe'],
  });
}

function expo(args: string[], settings: Settings, cwd?: string) {
  const { status, stderr } = runExpo(args, settings, cwd);
  process.stderr.write(stderr);
  if (status !== 0) process.exit(1);
}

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
  if (!bytecode.includes(String(settings.EXPO_PUBLIC_API_ORIGIN))) {
    throw new Error(`The settings did not reach the ${platform} bundle`);
  }
  const { sources }: { sources: string[] } = JSON.parse(readFileSync(join(folder, `${name}.map`), 'utf8'));
  const strays = sources.filter((source) => BROWSER_ONLY.test(source));
  if (strays.length > 0) throw new Error(`The ${platform} bundle holds browser code:\n${strays.join('\n')}`);
  console.log(`${platform}: ${(bytecode.length / 1e6).toFixed(1)} MB of Hermes bytecode`);
}

// Generating edits package.json and writes beside it, so it runs on a copy.
function generateNativeProjects(settings: Settings) {
  const project = join(OUT, 'native');
  const namedFiles = FILE_SETTINGS.flatMap((name) => settings[name] || []).filter(
    (file) => !isAbsolute(file),
  );
  mkdirSync(project);
  for (const file of [...PROJECT_FILES, ...namedFiles])
    cpSync(file, join(project, file), { recursive: true });
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
  expo(['prebuild', '--no-install'], { ...settings, NODE_ENV: 'production' }, project);
  for (const platform of PLATFORMS) {
    if (!existsSync(join(project, platform))) throw new Error(`No ${platform} project was generated`);
  }
  console.log('Native projects generated in .build/phones/native');
}

rmSync(OUT, { recursive: true, force: true });
checkRefusalWithoutSettings();
const settings = chooseSettings();
const targets = PLATFORMS.flatMap((platform) => ['--platform', platform]);
expo(['export', ...targets, '--source-maps', '--output-dir', join(OUT, 'bundles')], settings);
for (const platform of PLATFORMS) checkBundle(platform, settings);
generateNativeProjects(settings);
