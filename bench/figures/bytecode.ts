/*
 * Compares the size of each platform's built Hermes bundle with a fixed budget, reading what the
 * last build left on disk and building nothing itself.
 */
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import type { Result } from '../results';

const BUNDLES = join(__dirname, '../../.build/phones/bundles/_expo/static/js');
const MOST_MEGABYTES = 10;

export async function bytecode(): Promise<Result[]> {
  return ['android', 'ios'].map((platform) => {
    const row = { label: `Hermes bytecode: ${platform}`, budget: `at most ${MOST_MEGABYTES} MB` };
    const folder = join(BUNDLES, platform);
    // False without the folder and undefined without an .hbc file. Both are reported as not built,
    // with `isMet` undefined rather than false.
    const name = existsSync(folder) && readdirSync(folder).find((file) => file.endsWith('.hbc'));
    if (!name)
      return { ...row, measured: 'not built', isMet: undefined, detail: 'Run "npm run build" first.' };

    const { size, mtime } = statSync(join(folder, name));
    return {
      ...row,
      measured: `${(size / 1e6).toFixed(2)} MB`,
      isMet: size <= MOST_MEGABYTES * 1e6,
      detail: `built ${mtime.toISOString()}`,
    };
  });
}
