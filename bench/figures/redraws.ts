/*
 * Counts the cards and cart lines that React renders again although they end up looking the same.
 * Each visit plays the scenes in order, with the probe in the page reset just before a scene's
 * action and read right after it. A scene meets its budget when the median of such needless
 * redraws over the runs is zero.
 */
import { expect } from '@playwright/test';
import { searchFor } from '../../e2e/support/catalogue';
import { scrollTo } from '../../e2e/support/home';
import { medianOf, type Result, sideBySide } from '../results';
import type { Rig, Visit } from '../rig';
import { enterShop } from '../tour';

const TICK_MS = 1000;

interface Scene {
  name: string;
  prepare(visit: Visit): Promise<unknown>;
  act(visit: Visit): Promise<unknown>;
}

/**
 * A tenth longer than the interval, so that at least one tick of a clock that runs each second
 * falls inside the wait.
 */
const awaitTick = ({ page }: Visit) => page.waitForTimeout(TICK_MS * 1.1);

/**
 * The scenes share one visit, so each starts on the screen where the last one ended. That is why
 * the later ones first go back to the home route.
 */
const SCENES: readonly Scene[] = [
  {
    name: 'tick on the home',
    prepare: ({ app }) => scrollTo(app, app.byId('btnLimitedDealsMore')),
    act: awaitTick,
  },
  {
    name: 'tick on the flash sale',
    async prepare({ app }) {
      await app.byId('btnLimitedDealsMore').click();
      await app.byText('Berakhir dalam').waitFor();
    },
    act: awaitTick,
  },
  {
    name: 'keystroke in search',
    async prepare({ app }) {
      await app.openRoute('BERANDA');
      await searchFor(app, 'speaker');
      await app.byId('btnPlpSearch').click();
      // A colour is in no product's name, so the last letter changes none of the suggestions.
      await app.byId('txtSearch').fill('hita');
      await app.byId('btnSuggestion').first().waitFor();
    },
    async act({ page, sandbox, settle }) {
      const asked = () => sandbox.calls('GET /v1.6/products/autocomplete').length;
      const before = asked();
      await page.keyboard.press('m');
      // The suggestions are asked for some time after the key press. Settling before the request
      // has gone out could end the scene too early.
      await expect.poll(asked).toBeGreaterThan(before);
      await settle();
    },
  },
  {
    name: 'cart quantity',
    async prepare({ app }) {
      await app.openRoute('BERANDA');
      await app.openTab('KERANJANG');
      await app.byId('viewCartLine').first().waitFor();
    },
    async act({ app, sandbox, settle }) {
      await app.byId('btnSteperPlus').first().click();
      // Expects exactly one call, so no earlier scene may change a quantity in the cart.
      await expect.poll(() => sandbox.calls('updateItemFromCart')).toHaveLength(1);
      await settle();
    },
  },
];

async function watchScenes(visit: Visit) {
  await enterShop(visit);
  const counts = [];
  for (const { prepare, act } of SCENES) {
    await prepare(visit);
    // Lets the preparation finish, so that its own redraws are not counted as the action's.
    await visit.settle();
    await visit.page.evaluate(() => window.redraws.start());
    await act(visit);
    const count = await visit.page.evaluate(() => window.redraws.read());
    // Every action is bound to run some component, so a zero would otherwise pass as a perfect
    // score.
    if (count.components === 0) throw new Error('No redraw at all was seen, so the probe is not working');
    counts.push(count);
  }
  return counts;
}

export async function redraws(rig: Rig): Promise<Result[]> {
  const runs = await sideBySide(() => rig.visit({ probe: 'redraws' }, watchScenes));
  return SCENES.map(({ name }, scene) => {
    // The counts are matched to their scenes by position alone, so `watchScenes` has to add one
    // for each scene, in order.
    const counts = runs.flatMap((run) => run[scene] ?? []);
    const needless = medianOf(counts, (count) => count.needless);
    return {
      label: `Redraws: ${name}`,
      measured: `${needless} of ${medianOf(counts, ({ mounted }) => mounted)}`,
      budget: 'no card or line that did not change',
      isMet: needless === 0,
      detail: `${medianOf(counts, ({ components }) => components)} components ran in all`,
    };
  });
}
