import { rm } from 'node:fs/promises';
import { buildWeb } from '../../scripts/buildWeb';
import { JOURNEY_ENTRY, WEB_ROOT } from './globalSetup';
import { test } from './test';

/** Journeys in mock mode. The mode is compiled in, so their worker makes a build of its own. */
export const mockTest = test.extend({
  webRoot: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads a fixture's needs from this pattern
    async ({}, use, { workerIndex }) => {
      const outDir = `${WEB_ROOT}-mock-${workerIndex}`;
      await buildWeb({ outDir, entry: JOURNEY_ENTRY, settings: { EXPO_PUBLIC_MOCKING: 'true' } });
      await use(outDir);
      await rm(outDir, { recursive: true, force: true });
    },
    { scope: 'worker', timeout: 120_000 },
  ],
});
