/*
 * Builds the journeys' web application before the run; Playwright calls the returned function
 * afterwards to delete the build.
 */
import { rm } from 'node:fs/promises';
import { buildWeb } from '../../scripts/buildWeb';

export const WEB_ROOT = `${process.env.E2E_DIR}/web`;
export const JOURNEY_ENTRY = 'e2e/support/browser/entry.ts';

export default async function globalSetup() {
  await buildWeb({ outDir: WEB_ROOT, entry: JOURNEY_ENTRY });
  return () => rm(WEB_ROOT, { recursive: true, force: true });
}
