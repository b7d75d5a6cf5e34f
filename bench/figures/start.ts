/*
 * Measures in a slowed browser how long the shop takes from its splash to its banner, once with
 * instant answers and once with every call delayed. Each round also times a bare app, and the
 * rounds follow one another so that the timings do not disturb each other. The results are the
 * share that the delay adds, the 75th percentile with the delay, and the time less the wait, which
 * has no verdict.
 */
import { seedFor } from '../../e2e/support/seed';
import { inTurn, medianOf, percentile, type Result, spreadOf } from '../results';
import type { Rig } from '../rig';

const RUNS = 21;
const CALL_MS = 300;
const MOST_NETWORK_SHARE = 0.1;
const BUDGET_MS = 500;

/** The start of a signed-in member who has chosen a branch group. */
const timeStart = (rig: Rig, callMs: number) =>
  rig.visit({ probe: 'stopwatch' }, async ({ app, page, sandbox, slowly }) => {
    // The browser's process for this origin starts outside the timing.
    await page.goto(`${sandbox.origin}/control`);
    // Added after the control page has loaded, so the delay applies to the app's own start.
    if (callMs > 0) sandbox.faults.add({ call: '*', mode: 'delay', ms: callMs });
    return slowly(async () => {
      await app.launch({}, seedFor(sandbox.shop, { member: 'verified' }));
      return page.evaluate(() => window.stopwatch.aroundSplash());
    });
  });

const timeBareApp = (rig: Rig) =>
  rig.visit({ build: 'bare', probe: 'stopwatch' }, async ({ app, page, sandbox, slowly }) => {
    await page.goto(`${sandbox.origin}/control`);
    return slowly(async () => {
      await app.launch();
      return page.evaluate(() => window.stopwatch.elapsed);
    });
  });

export async function start(rig: Rig): Promise<Result[]> {
  const runs = await inTurn(RUNS, async () => ({
    bare: await timeBareApp(rig),
    instant: await timeStart(rig, 0),
    slow: await timeStart(rig, CALL_MS),
  }));
  const slowTimes = runs.map(({ slow }) => slow.afterWait);
  const instantTimes = runs.map(({ instant }) => instant.afterWait);
  // Medians of 420 ms and 400 ms give 0.05, shown as 5.0 %.
  const share = percentile(slowTimes, 50) / percentile(instantTimes, 50) - 1;
  // Of 21 runs this is the 16th fastest, as 21 × 0.75 is 15.75 and the rank is rounded up.
  const opening = percentile(slowTimes, 75);

  return [
    {
      label: `Splash to banner: ${CALL_MS} ms calls add`,
      measured: `${(share * 100).toFixed(1)} %`,
      budget: `${MOST_NETWORK_SHARE * 100} % of the time with instant answers`,
      isMet: share <= MOST_NETWORK_SHARE,
      detail: `${spreadOf(slowTimes)}; instant: ${spreadOf(instantTimes)}`,
    },
    {
      label: `Splash to banner, ${CALL_MS} ms calls`,
      measured: `${Math.round(opening)} ms`,
      budget: `${BUDGET_MS} ms at the 75th percentile`,
      isMet: opening <= BUDGET_MS,
    },
    {
      label: 'Start to banner, less the wait',
      measured: `${Math.round(medianOf(runs, ({ slow }) => slow.lessWait))} ms`,
      budget: 'none',
      detail: `${spreadOf(runs.map(({ slow }) => slow.lessWait))}; bare app: ${spreadOf(runs.map(({ bare }) => bare))}`,
    },
  ];
}
