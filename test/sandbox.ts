import type { Sandbox } from '@sandbox/Sandbox';
import { type RunningSandbox, startSandbox } from '@sandbox/server';
import { DEFAULT_ORIGIN, networkAtRest, routeNetworkTo } from './network';
import './patience';

/** Serves the file's tests from a real sandbox, freshly seeded for each. Call it at the top of the file. */
export function setUpSandbox(): Pick<Sandbox, 'shop' | 'faults' | 'calls'> {
  let running: RunningSandbox;

  beforeAll(async () => {
    running = await startSandbox({ origin: DEFAULT_ORIGIN });
    routeNetworkTo(running.url);
  });
  beforeEach(() => running.sandbox.reset());
  afterAll(async () => {
    // A request that is cut off would be tried again, on timers that outlive the file.
    running.sandbox.faults.clear();
    await networkAtRest();
    routeNetworkTo(undefined);
    await running.stop();
  });

  return {
    get shop() {
      return running.sandbox.shop;
    },
    get faults() {
      return running.sandbox.faults;
    },
    calls: (name) => running.sandbox.calls(name),
  };
}
