import { rm } from 'node:fs/promises';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { type CDPSession, chromium, type Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/Sandbox';
import { startSandbox } from '@sandbox/server';
import { App } from '../e2e/support/App';
import { JOURNEY_ENTRY } from '../e2e/support/globalSetup';
import { buildWeb } from '../scripts/buildWeb';
import { findChromium } from '../scripts/chromium.mjs';

const CPU_SLOWDOWN = 4;
const QUIET_MS = 700;
// Otherwise the first stack trace, even of a caught error, makes V8 parse a script again, which slows the bare app most.
const BROWSER_FLAGS = ['--disable-gpu', '--js-flags=--no-enable-lazy-source-positions'];

const ENTRIES = {
  /** The application, with the journeys' driver. */
  driven: JOURNEY_ENTRY,
  bare: 'bench/browser/bareApp.tsx',
  stopwatch: 'bench/browser/stopwatch.ts',
  timers: 'bench/browser/timers.ts',
  redraws: 'bench/browser/redraws.ts',
};

interface Setup {
  build?: 'driven' | 'bare';
  /** Runs in the page before the application does. */
  probe?: 'stopwatch' | 'timers' | 'redraws';
}

export interface Visit {
  app: App;
  page: Page;
  sandbox: Sandbox;
  devTools: CDPSession;
  /** Waits until the shop has heard nothing for a while. */
  settle(): Promise<void>;
  slowly<Outcome>(act: () => Promise<Outcome>): Promise<Outcome>;
}

export type Rig = Awaited<ReturnType<typeof openRig>>;

export async function openRig() {
  const folder = join(__dirname, `../.build/bench-${process.pid}`);
  await Promise.all(
    Object.entries(ENTRIES).map(([name, entry]) => buildWeb({ outDir: join(folder, name), entry })),
  );
  const browser = await chromium.launch({ executablePath: findChromium(), args: BROWSER_FLAGS });

  /** Gives `use` a shop of its own and a browser that has cached nothing. */
  async function visit<Outcome>({ build = 'driven', probe }: Setup, use: (visit: Visit) => Promise<Outcome>) {
    const { sandbox, stop } = await startSandbox({ webRoot: join(folder, build) });
    const page = await browser.newPage({
      viewport: { width: 390, height: 844 },
      locale: 'id-ID',
      timezoneId: 'Asia/Jakarta',
    });
    try {
      if (probe) await page.addInitScript({ path: join(folder, probe, 'app.js') });
      const devTools = await page.context().newCDPSession(page);
      return await use({
        app: new App(page, sandbox),
        page,
        sandbox,
        devTools,
        settle: () => settle(sandbox),
        async slowly(act) {
          await devTools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
          const outcome = await act();
          await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
          return outcome;
        },
      });
    } finally {
      await page.close().finally(stop);
    }
  }

  async function close() {
    await browser.close();
    await rm(folder, { recursive: true, force: true });
  }

  return { visit, close };
}

async function settle(sandbox: Sandbox) {
  let heard: number;
  do {
    heard = sandbox.calls().length;
    await pause(QUIET_MS);
  } while (sandbox.calls().length > heard);
}
