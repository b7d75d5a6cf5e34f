/*
 * Follows a member through the tour and counts, screen by screen, the calls that ask for the same
 * thing again within that screen. Three visits run at once. Each gives a list with the start and
 * home first and then one entry per stop, so the position ties a count to its name when the
 * medians are taken across the visits.
 */
import type { Call } from '@sandbox/http/calls';
import { medianOf, type Result, sideBySide } from '../results';
import type { Rig, Visit } from '../rig';
import { enterShop, TOUR } from '../tour';

/** The names of the calls that repeat an earlier one. Pictures are left to the image cache. */
function repeatsIn(calls: Call[]) {
  const requests = calls.filter(({ name }) => !name.endsWith('.png'));
  const keys = requests.map(({ name, query, body }) => JSON.stringify([name, query, body]));
  // indexOf finds the first place of a key, so the keys A, B, A, A give two repeats among four
  // calls.
  const repeats = requests.filter((_call, index) => keys.indexOf(keys[index] ?? '') < index);
  return { sent: requests.length, repeated: repeats.map(({ name }) => name) };
}

async function listenToTour(visit: Visit) {
  const { app, sandbox, settle } = visit;
  await enterShop(visit);
  const screens = [repeatsIn(sandbox.calls())];
  for (const { approach, content } of TOUR) {
    const button = await approach(app);
    await button.waitFor();
    await settle();
    // Calls made on the way to the button stay out of this stop's count.
    const before = sandbox.calls().length;
    await button.click();
    await app.byId(content).first().waitFor();
    await settle();
    screens.push(repeatsIn(sandbox.calls().slice(before)));
  }
  return screens;
}

export async function requests(rig: Rig): Promise<Result[]> {
  const runs = await sideBySide(() => rig.visit({}, listenToTour));
  return ['start and home', ...TOUR.map(({ name }) => name)].map((name, stop) => {
    const openings = runs.flatMap((run) => run[stop] ?? []);
    const count = medianOf(openings, ({ repeated }) => repeated.length);
    const names = [...new Set(openings.flatMap(({ repeated }) => repeated))];
    return {
      label: `Identical requests: ${name}`,
      measured: `${count} of ${medianOf(openings, ({ sent }) => sent)}`,
      budget: 'none',
      isMet: count === 0,
      detail: names.join(', '),
    };
  });
}
