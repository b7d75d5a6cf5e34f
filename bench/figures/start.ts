import { inTurn, medianOf, type Result, spreadOf } from '../results';
import type { Rig } from '../rig';

const RUNS = 21;
const MOST_TIMES_BARE = 3;

export async function start(rig: Rig): Promise<Result[]> {
  const timeStart = (build: 'bare' | 'shipped') =>
    rig.visit({ build, probe: 'stopwatch' }, async ({ page, sandbox, slowly }) => {
      // The browser's process for this origin starts outside the timing.
      await page.goto(`${sandbox.origin}/control`);
      return slowly(async () => {
        await page.goto(`${sandbox.origin}/app/`);
        return page.evaluate(() => window.stopwatch.elapsed);
      });
    });
  const runs = await inTurn(RUNS, async () => ({
    bare: await timeStart('bare'),
    app: await timeStart('shipped'),
  }));
  const ratio = medianOf(runs, ({ app }) => app) / medianOf(runs, ({ bare }) => bare);
  return [
    {
      label: 'Start to the first drawn screen',
      measured: `${ratio.toFixed(2)} times`,
      budget: `at most ${MOST_TIMES_BARE} times a bare app`,
      isMet: ratio <= MOST_TIMES_BARE,
      detail: `${spreadOf(runs.map(({ app }) => app))}; bare: ${spreadOf(runs.map(({ bare }) => bare))}`,
    },
  ];
}
