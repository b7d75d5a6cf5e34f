// Proves that the phone app builds as far as a machine without the phones' toolchains can take it.
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  rmSync,
  statSync,
  symlinkSync,
} from 'node:fs';
import { join, resolve } from 'node:path';

const OUT = resolve('.build/phones');
const PLATFORMS = ['android', 'ios'] as const;
const BROWSER_ONLY = /(^|\/)(sandbox|src\/platform\/virtual-device|node_modules\/react-native-web)\//;
const PROJECT_FILES = ['package.json', 'app.config.ts', 'tsconfig.json', 'react-native.config.js', 'index.ts', 'assets', 'src'];
const OPTIONAL_FILES = ['.env', 'google-services.json', 'GoogleService-Info.plist'];

function expo(args: string[], cwd = process.cwd()) {
  const env = { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_GIT_STATUS: '1' };
  execFileSync(process.execPath, [resolve('node_modules/expo/bin/cli'), ...args], {
    cwd,
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

function checkBundle(platform: string) {
  const folder = join(OUT, 'bundles/_expo/static/js', platform);
  const name = readdirSync(folder).find((file) => file.endsWith('.hbc'));
  if (!name) throw new Error(`No Hermes bytecode was made for ${platform}`);

  const bytecode = join(folder, name);
  const { sources }: { sources: string[] } = JSON.parse(readFileSync(`${bytecode}.map`, 'utf8'));
  const strays = sources.filter((source) => BROWSER_ONLY.test(source));
  if (strays.length > 0) throw new Error(`The ${platform} bundle holds browser code:\n${strays.join('\n')}`);
  console.log(`${platform}: ${(statSync(bytecode).size / 1e6).toFixed(1)} MB of Hermes bytecode`);
}

// Generating edits package.json and writes beside it, so it runs on a copy.
function generateNativeProjects() {
  const project = join(OUT, 'native');
  mkdirSync(project);
  for (const file of [...PROJECT_FILES, ...OPTIONAL_FILES.filter(existsSync)]) {
    cpSync(file, join(project, file), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(project, 'node_modules'), 'junction');
  expo(['prebuild', '--no-install'], project);
  for (const platform of PLATFORMS) {
    if (!existsSync(join(project, platform))) throw new Error(`No ${platform} project was generated`);
  }
  console.log('Native projects generated in .build/phones/native');
}

rmSync(OUT, { recursive: true, force: true });
const targets = PLATFORMS.flatMap((platform) => ['--platform', platform]);
expo(['export', ...targets, '--source-maps', '--output-dir', join(OUT, 'bundles')]);
for (const platform of PLATFORMS) checkBundle(platform);
generateNativeProjects();
