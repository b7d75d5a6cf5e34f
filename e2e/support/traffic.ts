import type { Page, Request } from '@playwright/test';
import { expect } from './test';

/** Longer than any pause between two tries of a request. */
const LONGEST_PAUSE_MS = 2100;

/**
 * Call it before the application starts.
 * @returns a function that waits until no request runs and none is about to be tried again
 */
export async function watchTraffic(page: Page): Promise<() => Promise<void>> {
  const running = new Set<Request>();
  let sent = 0;
  page.on('request', (request) => {
    if (!['fetch', 'xhr'].includes(request.resourceType())) return;
    running.add(request);
    sent += 1;
  });
  page.on('requestfinished', (request) => running.delete(request));
  page.on('requestfailed', (request) => running.delete(request));
  await page.clock.install();

  const isQuiet = async () => {
    if (running.size > 0) return false;
    const before = sent;
    await page.clock.fastForward(LONGEST_PAUSE_MS);
    await page.evaluate(
      () => new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve))),
    );
    return sent === before;
  };
  return () => expect.poll(isQuiet, { message: 'the requests end', intervals: [25] }).toBe(true);
}
