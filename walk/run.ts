// Starts each phone's release bundle, as the build has left it, and walks it to a placed order.
import { fork } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { SYSTEMS } from './phone/device';

// Only for an app that never comes back from a loop: every wait has a patience of its own.
const TIMEOUT_MS = 10 * 60_000;

async function passes(os: string): Promise<boolean> {
  const child = fork(join(__dirname, 'walkPhone.ts'), [os], { timeout: TIMEOUT_MS });
  const [status] = await once(child, 'exit');
  console.log(`${os}: ${status === 0 ? 'placed its order' : 'FAILED'}`);
  return status === 0;
}

Promise.all(SYSTEMS.map(passes)).then((results) => {
  const failed = results.filter((hasPassed) => !hasPassed).length;
  console.log(`${results.length - failed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
});
