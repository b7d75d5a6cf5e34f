import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'esbuild';

const ROOT = join(__dirname, '..');

const PAGE = `<!doctype html>
<html lang="id">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>Torvak</title>
<link rel="icon" href="data:,">
<style>
  html, body, #root { height: 100%; margin: 0; overflow: hidden; }
  #root { display: flex; }
  * { scrollbar-width: none; }
  input, textarea { outline: none; min-width: 0; }
</style>
<div id="root"></div>
<script src="app.js"></script>
</html>
`;

interface Options {
  outDir: string;
  entry?: string;
  /** EXPO_PUBLIC_ settings. The machine's own are not read, so that a build always talks to its sandbox. */
  settings?: Record<string, string>;
}

/** Bundles the application for the browser, to be served under /app/. The phones' bundles are Metro's. */
export async function buildWeb({ outDir, entry = 'index.ts', settings = {} }: Options): Promise<void> {
  const isDebug = process.env.WEB_DEBUG === '1';
  const env = { ...settings, NODE_ENV: isDebug ? 'development' : 'production', EXPO_OS: 'web' };

  await mkdir(outDir, { recursive: true });
  await writeFile(join(outDir, 'index.html'), PAGE);
  await build({
    absWorkingDir: ROOT,
    entryPoints: [entry],
    outfile: join(outDir, 'app.js'),
    publicPath: '/app',
    assetNames: 'assets/[name]-[hash]',
    bundle: true,
    minify: !isDebug,
    sourcemap: 'linked',
    target: 'es2022',
    jsx: 'automatic',
    logLevel: 'error',
    mainFields: ['browser', 'module', 'main'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.js', '.json'],
    alias: {
      'react-native': 'react-native-web',
      // expo-font imports it for server rendering, which never runs here.
      'node:async_hooks': './scripts/asyncHooksStub.js',
      '@react-native/assets-registry/registry': 'react-native-web/dist/modules/AssetRegistry',
    },
    loader: { '.js': 'jsx', '.png': 'file', '.jpg': 'file', '.gif': 'file', '.ttf': 'file' },
    banner: { js: `var process = { env: ${JSON.stringify(env)} };` },
    define: { global: 'globalThis', __DEV__: String(isDebug), 'process.env.NODE_ENV': `"${env.NODE_ENV}"` },
  });
}
