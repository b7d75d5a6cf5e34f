import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.mjs';

// Workers inherit the folder, so that runs side by side never share a build or their results.
process.env.E2E_DIR ??= `${__dirname}/.build/e2e-${process.pid}`;

// Nothing waits this long on a healthy machine. CI's may be many times slower at times.
const PATIENCE = process.env.CI ? 3 : 1;

export default defineConfig({
  testDir: 'e2e',
  outputDir: `${process.env.E2E_DIR}/results`,
  globalSetup: './e2e/support/globalSetup.ts',
  fullyParallel: true,
  // Browsers crowd each other out on a slow machine: more of them would end no sooner, and miss toasts.
  workers: process.env.CI ? 3 : undefined,
  forbidOnly: Boolean(process.env.CI),
  // A journey that needs another try is still reported, as flaky.
  retries: process.env.CI ? 2 : 0,
  timeout: 120_000 * PATIENCE,
  expect: { timeout: 20_000 * PATIENCE, toPass: { timeout: 30_000 * PATIENCE } },
  reporter: 'list',
  use: {
    // One page for each worker, with nothing left in it: a new one takes a second or more to start.
    reuseContext: true,
    viewport: { width: 390, height: 844 },
    locale: 'id-ID',
    timezoneId: 'Asia/Jakarta',
    actionTimeout: 20_000 * PATIENCE,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      // Fewer processes: starting one, and talking to it, is what a slow machine takes longest for.
      args: [
        '--disable-gpu',
        '--in-process-gpu',
        '--enable-features=NetworkServiceInProcess2',
        // A journey is over before optimised code and small heaps pay off. Only a password's long sums need the former.
        `--js-flags=${[
          '--invocation-count-for-maglev=20000',
          '--invocation-count-for-turbofan=50000',
          '--min-semi-space-size=32',
          '--single-threaded-gc',
        ].join(' ')}`,
      ],
    },
  },
});
