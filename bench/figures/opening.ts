/*
 * Times how long each screen of the tour takes from the tap until its content is painted. Every
 * run is a fresh visit through all the stops, and each stop's times are then pooled over the runs
 * for its 75th percentile.
 */
import { inTurn, percentile, type Result, spreadOf } from '../results';
import type { Rig, Visit } from '../rig';
import { enterShop, TOUR } from '../tour';

const RUNS = 12;
const BUDGET_MS = 500;

/** Each is the screen's first opening since the start, so it has never run and nothing of it is cached. */
async function timeTour(visit: Visit) {
  const { app, page, settle, slowly } = visit;
  await enterShop(visit);
  const times: number[] = [];
  for (const { approach, content, pressDelay = 0 } of TOUR) {
    const button = await approach(app);
    await button.hover();
    await settle();
    // Must come before the press, because it starts listening for the click and notes which
    // elements are already there.
    await page.evaluate((id) => window.stopwatch.awaitTap(`[data-testid="${id}"]`), content);
    const elapsed = await slowly(async () => {
      await page.mouse.down();
      await page.mouse.up();
      return page.evaluate(() => window.stopwatch.elapsed);
    });
    // A stop's deliberate press delay is not the screen's work: 430 ms with a delay of 130 counts
    // as 300.
    times.push(elapsed - pressDelay);
  }
  return times;
}

export async function opening(rig: Rig): Promise<Result[]> {
  const runs = await inTurn(RUNS, () => rig.visit({ probe: 'stopwatch' }, timeTour));
  return TOUR.map(({ name }, stop) => {
    const times = runs.flatMap((run) => run[stop] ?? []);
    const time = percentile(times, 75);
    return {
      label: `Opening ${name}`,
      measured: `${Math.round(time)} ms`,
      budget: `${BUDGET_MS} ms at the 75th percentile`,
      isMet: time <= BUDGET_MS,
      detail: spreadOf(times),
    };
  });
}
