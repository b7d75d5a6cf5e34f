import { rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { buildWeb } from './buildWeb';
import { serveSandbox } from './serveSandbox';

async function main() {
  const outDir = resolve(`.build/start-${process.pid}`);
  process.on('exit', () => rmSync(outDir, { recursive: true, force: true }));
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit(0));

  await buildWeb({ outDir });
  const { url } = await serveSandbox(outDir);
  console.log(`\nTorvak is running at ${url} (Ctrl-C stops it)`);
}

void main();
