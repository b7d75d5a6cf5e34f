import { spawn, spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import { serveSandbox } from './serveSandbox';

/** An Android device has a loopback of its own, so its port is forwarded to this machine's once it is attached. */
function forwardToAndroid(port: string) {
  const { ANDROID_HOME } = process.env;
  const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools/adb') : 'adb';
  const timer = setInterval(() => {
    if (spawnSync(adb, ['reverse', `tcp:${port}`, `tcp:${port}`]).status === 0) clearInterval(timer);
  }, 2000);
}

/** Any of the machine's settings could lead the app to the real shop, so only the mock mode's switch is let through. */
function sandboxEnvironment(url: string): NodeJS.ProcessEnv {
  const settings = parseEnv(readFileSync('.env.example', 'utf8'));
  const others = Object.entries(process.env).filter(([name]) => !(name in settings));
  return {
    ...Object.fromEntries(others),
    NODE_ENV: 'development',
    EXPO_NO_DOTENV: '1',
    EXPO_NO_GIT_STATUS: '1',
    EXPO_PUBLIC_MOCKING: process.env.EXPO_PUBLIC_MOCKING,
    EXPO_PUBLIC_SANDBOX_URL: url,
  };
}

async function expo(args: string[], env: NodeJS.ProcessEnv) {
  const child = spawn(process.execPath, ['node_modules/expo/bin/cli', ...args], { stdio: 'inherit', env });
  const [status] = await once(child, 'exit');
  if (status !== 0) process.exit(status ?? 1);
}

async function main(os: string) {
  const { url } = await serveSandbox();
  console.log(`\nThe sandbox is running at ${url}; its outbox is at ${url}/control/outbox\n`);
  if (os === 'android') forwardToAndroid(new URL(url).port);

  const env = sandboxEnvironment(url);
  // Expo would reuse a native folder as it is, with the settings that it was made from.
  await expo(['prebuild', '--clean', '--no-install', '--platform', os], env);
  await expo([`run:${os}`], env);
  process.exit(0);
}

void main(process.argv[2] ?? 'android');
