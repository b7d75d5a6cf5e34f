import { rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { stop as stopBuilds } from 'esbuild';
import { watchWeb } from './buildWeb';
import { serveSandbox } from './serveSandbox';

async function main() {
  const outDir = resolve(`.build/start-${process.pid}`);
  process.on('exit', () => {
    // Else esbuild's own process would go on watching.
    void stopBuilds();
    rmSync(outDir, { recursive: true, force: true });
  });
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

  const { url, reloadPages } = await serveSandbox(outDir);
  await watchWeb({ outDir }, reloadPages);
  console.log(`\nTorvak is running at ${url}, and shows each change of the code (Ctrl-C stops it)`);
}

void main();
