import type { CDPSession } from '@playwright/test';
import { ONE_OF_EACH_MODEL } from '@sandbox/shop/assortment';
import { medianOf, type Result, sideBySide } from '../results';
import type { Rig, Visit } from '../rig';
import { enterShop } from '../tour';

const PAGES = 50;
const MOST_GROWTH_PERCENT = 5;

/** Whatever a listener was left with (the store, the cache, the device), it keeps a function alive. */
async function countFunctions(devTools: CDPSession): Promise<number> {
  const objectGroup = 'functions';
  const { result } = await devTools.send('Runtime.evaluate', { expression: 'Function.prototype', objectGroup });
  const { objects } = await devTools.send('Runtime.queryObjects', {
    prototypeObjectId: result.objectId ?? '',
    objectGroup,
  });
  await devTools.send('Runtime.releaseObjectGroup', { objectGroup });
  return Number(objects.description?.match(/\d+/)?.[0]);
}

async function takeStock({ page, devTools, settle }: Visit) {
  await settle();
  // The home's own timers come and go, while one that was left behind is there at every look.
  const timers = [];
  for (let look = 0; look < 10; look++) {
    timers.push(await page.evaluate(() => window.pendingTimers()));
    await page.waitForTimeout(130);
  }
  await devTools.send('HeapProfiler.collectGarbage');
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  const { jsEventListeners } = await devTools.send('Memory.getDOMCounters');
  const functions = await countFunctions(devTools);
  return { bytes: usedSize, timers: Math.min(...timers), listeners: jsEventListeners, functions };
}

async function browse(visit: Visit) {
  const { app, page } = visit;
  for (const { id } of ONE_OF_EACH_MODEL.slice(0, PAGES)) {
    await app.openRoute('ProductDetailScreen', { idSku: id });
    // Not a locator: waiting for one leaves a handle that keeps the closed page alive.
    await page.waitForFunction(() => document.querySelector('[data-testid="viewProductFaq"]') !== null);
    await app.device('pressBack');
    await page.waitForFunction(() => document.querySelector('[data-testid="listPdp"]') === null);
  }
  return takeStock(visit);
}

export async function heap(rig: Rig): Promise<Result[]> {
  const runs = await sideBySide(() =>
    rig.visit({ probe: 'timers' }, async (visit) => {
      await enterShop(visit);
      return { before: await takeStock(visit), first: await browse(visit), second: await browse(visit) };
    }),
  );
  const growth = medianOf(runs, ({ first, second }) => (second.bytes / first.bytes - 1) * 100);
  const megabytes = (moment: 'before' | 'first' | 'second') =>
    (medianOf(runs, (run) => run[moment].bytes) / 1e6).toFixed(1);
  const added = (what: 'timers' | 'listeners' | 'functions') =>
    medianOf(runs, ({ first, second }) => second[what] - first[what]);
  const leftOver = (label: string, count: number, most = 0): Result => ({
    label,
    measured: String(count),
    budget: most === 0 ? 'none' : 'fewer than one for each page',
    isMet: count <= most,
  });
  return [
    {
      label: `Heap after ${PAGES} pages again`,
      measured: `${growth.toFixed(1)} % more`,
      budget: `under ${MOST_GROWTH_PERCENT} % more`,
      isMet: growth < MOST_GROWTH_PERCENT,
      detail: `${megabytes('before')} MB at the home, then ${megabytes('first')} MB, then ${megabytes('second')} MB`,
    },
    leftOver('Timers left', added('timers')),
    leftOver('Browser listeners left', added('listeners')),
    leftOver('Functions left (other listeners)', added('functions'), PAGES - 1),
  ];
}
