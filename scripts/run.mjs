// The entry of the npm scripts. It needs nothing but Node, so that it can install everything else.
import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { ensureChromium } from './chromium.mjs';

// Node 18, which some systems still install, has no `dirname` here.
if (!import.meta.dirname) {
  const { engines } = JSON.parse(readFileSync(new URL('../package.json', import.meta.url), 'utf8'));
  console.error(`This is Node ${process.version}, but Torvak needs ${engines.node}.`);
  process.exit(1);
}

process.chdir(join(import.meta.dirname, '..'));
process.env.PATH = join(process.cwd(), 'node_modules/.bin') + delimiter + process.env.PATH;

let child;
const stop = (signal) => child?.kill(signal) || process.exit(130);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, stop);
// The shell that npm puts in between passes no signal on, and on Linux it outlives an npm that is killed outright.
function parents() {
  const { ppid, env } = process;
  const shell = `/proc/${ppid}/status`;
  const isUnderNpm = env.npm_lifecycle_event && existsSync(shell);
  const [, npm] = (isUnderNpm && /^Name:\s+\w*sh\n.*^PPid:\s+(\d+)/ms.exec(readFileSync(shell))) || [];
  return `${ppid} ${npm}`;
}
const atStart = parents();
setInterval(() => parents() !== atStart && stop('SIGTERM'), 500).unref();

async function run(command, ...args) {
  console.log(`\n$ ${[command, ...args].join(' ')}`);
  child = spawn(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
  const [status] = await once(child, 'exit');
  if (status !== 0 || child.killed) process.exit(child.killed ? 130 : (status ?? 1));
}

async function ensurePackages() {
  const stamp = 'node_modules/.installed-lock';
  const lock = createHash('sha256').update(readFileSync('package-lock.json')).digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  await run('npm', 'ci', '--include=dev', '--ignore-scripts');
  writeFileSync(stamp, lock);
}

const tsx = (script, ...args) => run('node', '--import', 'tsx', `scripts/${script}.ts`, ...args);

async function check() {
  await run('tsc');
  await run('biome', 'ci', '--error-on-warnings');
  await run('depcruise', 'src', 'sandbox');
  await run('graphql-codegen', '--check');
  await run('knip', '--no-progress');
}

const COMMANDS = {
  check,
  start: () => tsx('start'),
  build: (...options) => tsx('buildPhones', ...options),
  async walk() {
    await tsx('buildPhones');
    await run('node', '--import', 'tsx', 'walk/run.ts');
  },
  async bench(...figures) {
    ensureChromium();
    await run('node', '--import', 'tsx', 'bench/run.ts', ...figures);
  },
  phone: (os) => tsx('runOnPhone', os),
  async test() {
    ensureChromium();
    await check();
    await run('jest');
    await run('playwright', 'test');
  },
};

try {
  const [name, ...args] = process.argv.slice(2);
  await ensurePackages();
  await COMMANDS[name](...args);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
