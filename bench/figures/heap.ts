/*
 * Looks for memory that product pages leave behind after they are closed. Each run takes stock in
 * a list, opens and closes a series of pages, takes stock, and does the same round again. The
 * results compare the second round with the first, because the first one also fills caches that
 * are meant to stay. Stock covers the heap, pending timers, browser listeners and live functions
 * by source.
 */
import type { CDPSession } from '@playwright/test';
import { ONE_OF_EACH_MODEL } from '@sandbox/shop/assortment';
import { searchFor } from '../../e2e/support/catalogue';
import { medianOf, type Result, sideBySide } from '../results';
import type { Rig, Visit } from '../rig';
import { enterShop } from '../tour';

const PAGES = 50;
const MOST_GROWTH_PERCENT = 5;

/**
 * Runs inside the page on the array of live functions. Closures made by the same code share their
 * source, so copies add up under one key. The key is cut at 300 characters, so functions that
 * begin alike are counted together.
 */
const TALLY_BY_SOURCE = `function () {
  const counts = new Map();
  for (const each of this) {
    if (typeof each !== 'function') continue;
    const source = Function.prototype.toString.call(each).slice(0, 300);
    counts.set(source, (counts.get(source) ?? 0) + 1);
  }
  return [...counts];
}`;

/** Wherever a listener was left (the store, the cache, the device), one more copy of its function is alive. */
async function countFunctions(devTools: CDPSession): Promise<Map<string, number>> {
  const objectGroup = 'functions';
  const prototype = await devTools.send('Runtime.evaluate', {
    expression: 'Function.prototype',
    objectGroup,
  });
  // Finds every live object that inherits from `Function.prototype`, including closures that no
  // global name leads to.
  const { objects } = await devTools.send('Runtime.queryObjects', {
    prototypeObjectId: prototype.result.objectId ?? '',
    objectGroup,
  });
  const { result } = await devTools.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: TALLY_BY_SOURCE,
    returnByValue: true,
  });
  // The handles would otherwise keep all these functions alive and spoil the next count.
  await devTools.send('Runtime.releaseObjectGroup', { objectGroup });
  if (!Array.isArray(result.value)) throw new Error('The live functions could not be counted');
  return new Map(result.value);
}

async function takeStock({ page, devTools, settle }: Visit) {
  await settle();
  // The application's own timers come and go, while one that was left behind is there at every look.
  const timers: number[] = [];
  // Up to 25 looks, 230 ms apart, ending early at a zero since nothing can be lower. The smallest
  // look counts: 3, 1 and 2 pending timers mean that 1 was left.
  for (let look = 0; look < 25 && !timers.includes(0); look++) {
    timers.push(await page.evaluate(() => window.pendingTimers()));
    await page.waitForTimeout(230);
  }
  // Collecting first leaves only what is still reachable. The heap is read before
  // `countFunctions`, whose own work in the page would add to it.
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
    // The page has to be gone before the next one opens, or the two would overlap.
    await page.waitForFunction(() => document.querySelector('[data-testid="listPdp"]') === null);
  }
  return takeStock(visit);
}

export async function heap(rig: Rig): Promise<Result[]> {
  const runs = await sideBySide(() =>
    rig.visit({ probe: 'timers' }, async (visit) => {
      await enterShop(visit);
      // A list lies still, whereas the home's banners and clocks would blur every count.
      await searchFor(visit.app, 'speaker');
      // The order matters: the three are awaited one after another in the same visit, so each
      // starts from what the one before has left.
      return { before: await takeStock(visit), first: await browse(visit), second: await browse(visit) };
    }),
  );
  // For example, 40 MB after the first round and 41 MB after the second is growth of 2.5 percent.
  const growth = medianOf(runs, ({ first, second }) => (second.bytes / first.bytes - 1) * 100);
  const megabytes = (moment: 'before' | 'first' | 'second') =>
    (medianOf(runs, (run) => run[moment].bytes) / 1e6).toFixed(1);
  const added = (what: 'timers' | 'listeners') =>
    medianOf(runs, ({ first, second }) => second[what] - first[what]);
  // The function whose count rose most decides. A source not seen in the first round counts from
  // zero.
  const copies = medianOf(runs, ({ first, second }) =>
    Math.max(...[...second.functions].map(([source, count]) => count - (first.functions.get(source) ?? 0))),
  );
  // With `most` at 49, a function that gains one copy on each of 50 pages fails, while a few stray
  // copies pass.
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
      detail: `${megabytes('before')} MB before, then ${megabytes('first')} MB, then ${megabytes('second')} MB`,
    },
    leftOver('Timers left', added('timers')),
    leftOver('Browser listeners left', added('listeners')),
    leftOver('Most copies left of any function', copies, PAGES - 1),
  ];
}
