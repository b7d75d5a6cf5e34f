// Usage: npm run bench [-- figure…]. docs/performance.md says what each figure means.
import { cpus, loadavg } from 'node:os';
import { bytecode } from './figures/bytecode';
import { cards } from './figures/cards';
import { heap } from './figures/heap';
import { opening } from './figures/opening';
import { redraws } from './figures/redraws';
import { requests } from './figures/requests';
import { start } from './figures/start';
import { type Result, showResult } from './results';
import { openRig, type Rig } from './rig';

const FIGURES: Record<string, (rig: Rig) => Promise<Result[]>> = {
  start,
  opening,
  cards,
  heap,
  redraws,
  requests,
  bytecode,
};

async function main(names: string[]) {
  // Checked before the rig is opened, since that builds all the bundles and starts a browser.
  // hasOwn also refuses inherited names such as toString.
  if (names.some((name) => !Object.hasOwn(FIGURES, name))) {
    throw new Error(`The figures are: ${Object.keys(FIGURES).join(', ')}`);
  }
  console.log(`${cpus().length} cores, load ${loadavg()[0]?.toFixed(1)}. Timings need a quiet machine.`);
  const rig = await openRig();
  try {
    // Runs in the order of the table, whatever the order of the arguments; without arguments every
    // figure runs.
    for (const [name, measure] of Object.entries(FIGURES)) {
      if (names.length > 0 && !names.includes(name)) continue;
      console.log(`\n${name}`);
      for (const result of await measure(rig)) console.log(showResult(result));
    }
  } finally {
    // Also after a failed figure, as this ends the browser and removes the built files.
    await rig.close();
  }
}

main(process.argv.slice(2)).catch((error) => {
  console.error(error);
  // Leaves the process to end by itself, still marked as failed.
  process.exitCode = 1;
});
