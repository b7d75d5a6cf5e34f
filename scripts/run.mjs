// The entry of the npm scripts. It needs nothing but Node, so that it can install everything else.
import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { ensureChromium } from './chromium.mjs';

process.chdir(join(import.meta.dirname, '..'));
process.env.PATH = join(process.cwd(), 'node_modules/.bin') + delimiter + process.env.PATH;

function run(command, ...args) {
  console.log(`\n$ ${[command, ...args].join(' ')}`);
  const { status, signal, error } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error) throw error;
  if (status !== 0) process.exit(signal === 'SIGINT' ? 130 : (status ?? 1));
}

function ensurePackages() {
  const stamp = 'node_modules/.installed-lock';
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  run('npm', 'ci', '--ignore-scripts');
  writeFileSync(stamp, lock);
}

const tsx = (script, ...args) => run('node', '--import', 'tsx', `scripts/${script}.ts`, ...args);

const COMMANDS = {
  start: () => tsx('start'),
  build: () => tsx('buildPhones'),
  phone: (os) => tsx('runOnPhone', os),
  test() {
    ensureChromium();
    run('tsc');
    run('biome', 'ci', '--error-on-warnings');
    run('depcruise', 'src', 'sandbox');
    run('graphql-codegen', '--check');
    run('jest');
    run('playwright', 'test');
  },
};

try {
  const [name, ...args] = process.argv.slice(2);
  ensurePackages();
  COMMANDS[name](...args);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
