import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const NAMES = [
  'chromium-headless-shell',
  'chromium',
  'chromium-browser',
  'google-chrome',
  'google-chrome-stable',
];
const APPLICATIONS = [
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
];
const INSTALLERS = {
  // The shell, where there is one, draws no browser window around the page, which makes the journeys lighter.
  'apt-get': [['update'], ['install', '-y', 'chromium-headless-shell'], ['install', '-y', 'chromium']],
  dnf: [['install', '-y', 'chromium']],
  apk: [['add', 'chromium']],
  pacman: [['-S', '--noconfirm', 'chromium']],
};

const onPath = (name) =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map((folder) => join(folder, name))
    .find(existsSync);

export function findChromium() {
  const chosen = process.env.CHROMIUM_PATH;
  if (chosen && !existsSync(chosen)) throw new Error(`CHROMIUM_PATH names no file: ${chosen}`);
  return chosen || NAMES.map(onPath).find(Boolean) || APPLICATIONS.find(existsSync);
}

export function ensureChromium() {
  if (findChromium()) return;
  const installer = Object.keys(INSTALLERS).find(onPath);
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo'];
  for (const args of INSTALLERS[installer] ?? []) {
    const [command, ...rest] = [...asRoot, installer, ...args];
    spawnSync(command, rest, { stdio: 'inherit' });
    if (findChromium()) return;
  }
  // Playwright starts its own wherever `findChromium` names none.
  const playwright = ['node_modules/@playwright/test/cli.js', 'install', '--only-shell', 'chromium'];
  if (spawnSync(process.execPath, playwright, { stdio: 'inherit' }).status !== 0) {
    throw new Error('The journeys need Chromium. Install it, or set CHROMIUM_PATH to its executable.');
  }
}
