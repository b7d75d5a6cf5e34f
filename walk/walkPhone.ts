// Walks one phone. It is a process of its own, so that whatever goes uncaught in it is that phone's fault.
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { resolve } from 'node:path';
import { format } from 'node:util';
import { isNativeError } from 'node:util/types';
import { startSandbox } from '@sandbox/server';
import { MADE_UP_ORIGIN } from '../scripts/madeUpSettings';
import { Phone } from './phone/Phone';
import { purchase } from './purchase';

/**
 * Anything but 'ios', a missing argument included, means Android.
 */
const os = process.argv[2] === 'ios' ? 'ios' : 'android';
const script = resolve('.build/phones/scripts', `${os}.js`);
/**
 * Stays undefined if the sandbox fails to start, and `fail` then reports an empty screen.
 */
let phone: Phone | undefined;

function withSourceLines(report: string): string {
  const map = new SourceMap(JSON.parse(readFileSync(`${script}.map`, 'utf8')));
  return report.replace(/[^\s(]*(?:android|ios)\.js:(\d+):(\d+)/g, (place, line, column) => {
    const entry = map.findEntry(line - 1, column - 1);
    return 'originalSource' in entry ? `${entry.originalSource.slice(1)}:${entry.originalLine + 1}` : place;
  });
}

function fail(problem: unknown): never {
  // Recognises errors from another realm too, where `instanceof Error` would say no.
  const report = isNativeError(problem) ? String(problem.stack) : format(problem);
  console.error(`${os}: ${withSourceLines(report)}\nOn the screen: ${phone?.describe() || 'nothing'}\n`);
  process.exit(1);
}

async function walk() {
  const { sandbox, url } = await startSandbox({ origin: MADE_UP_ORIGIN });
  phone = new Phone({ os, script, sandboxUrl: url, fail });
  await purchase(phone, sandbox);
  const unserved = sandbox.calls().filter(({ isUnserved }) => isUnserved);
  assert.deepEqual(
    unserved.map(({ name }) => name),
    [],
    'The app made requests that nothing serves',
  );
  // Ends the process at once, whatever the sandbox or the app still holds open.
  process.exit(0);
}

// These must be in place before `walk` starts, since its promise is not awaited and a failed step
// or assertion arrives here.
process.on('uncaughtException', fail).on('unhandledRejection', fail);
walk();
