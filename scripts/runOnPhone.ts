import { spawn, spawnSync } from 'node:child_process';
import { join } from 'node:path';
import { serveSandbox } from './serveSandbox';

/** An Android device has a loopback of its own, so its port is forwarded to this machine's once it is attached. */
function forwardToAndroid(port: string) {
  const { ANDROID_HOME } = process.env;
  const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools/adb') : 'adb';
  const timer = setInterval(() => {
    if (spawnSync(adb, ['reverse', `tcp:${port}`, `tcp:${port}`]).status === 0) clearInterval(timer);
  }, 2000);
}

async function main(os: string) {
  const { url } = await serveSandbox();
  console.log(`\nThe sandbox is running at ${url}; its outbox is at ${url}/control/outbox\n`);
  if (os === 'android') forwardToAndroid(new URL(url).port);

  const expo = spawn(process.execPath, ['node_modules/expo/bin/cli', `run:${os}`], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_PUBLIC_SANDBOX_URL: url },
  });
  expo.on('exit', (status) => process.exit(status ?? 1));
}

void main(process.argv[2] ?? 'android');
