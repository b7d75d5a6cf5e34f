/*
 * Builds the application for the browser with esbuild and writes the page that loads it. buildWeb
 * does so once, while watchWeb rebuilds on each change and tells its caller, who can then make
 * open pages reload. Both take their options from bundle and their page from writePage, which also
 * copies the fonts.
 */
import { copyFile, mkdir, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { type BuildOptions, build, context, type Plugin } from 'esbuild';
import { FONT_FILES } from '../src/theme/fontFiles';

/**
 * Taken from the script's own place, so a build does not depend on the folder it is started in.
 */
const ROOT = join(__dirname, '..');

/**
 * Each face is a family of its own, so a style picks it by name and not by weight. The file names
 * must match those that writePage gives.
 */
const FONT_RULES = Object.entries(FONT_FILES).map(
  ([face, { style = 'normal' }]) =>
    `@font-face { font-family: "${face}"; font-style: ${style}; src: url("fonts/${face}.ttf"); }`,
);

/**
 * Reloads at any message from the address "changes" beside the page, which the server of the
 * watched build has to provide.
 */
const RELOAD = "<script>new EventSource('changes').onmessage = () => location.reload();</script>";

/**
 * The page loads app.js, a name that comes from the key "app" among bundle's entry points.
 * Changing one means changing both.
 */
const pageOf = (head = '') => `<!doctype html>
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
  /* As on a phone, a field of several lines grows with its text. */
  textarea { field-sizing: content; }
  /* As on a phone, a text in a row gives way only if its style says so. */
  :where([dir="auto"]) { flex-shrink: 0; max-width: 100%; }
  /* A covered screen keeps its layout, as on a phone. Without one, its lists lose their place and load every page. */
  [aria-hidden="true"][style*="display: none"] { display: flex !important; content-visibility: hidden; }
  ${FONT_RULES.join('\n  ')}
</style>
${head}
<div id="root"></div>
<script>
  // The phones have their fonts from the start, and screens measure their text.
  for (const face of document.fonts) face.load();
</script>
<script type="module" src="app.js"></script>
</html>
`;

async function writePage(folder: string, head?: string) {
  const fonts = join(folder, 'fonts');
  await mkdir(fonts, { recursive: true });
  for (const [face, { path }] of Object.entries(FONT_FILES)) {
    // The path is resolved as a module, so a font can come from an installed package.
    await copyFile(require.resolve(path), join(fonts, `${face}.ttf`));
  }
  await writeFile(join(folder, 'index.html'), pageOf(head));
}

interface Options {
  outDir: string;
  entry?: string;
  /** EXPO_PUBLIC_ settings. The machine's own are not read, so that a build always talks to its sandbox. */
  settings?: Record<string, string>;
}

/** Expo's own tools for development look for Metro. */
const withoutMetro: Plugin = {
  name: 'without-metro',
  // The filter's dots match either slash, so it also works on Windows. The module is replaced by
  // an empty one.
  setup: ({ onLoad }) => onLoad({ filter: /expo.src.async-require.setup\.ts$/ }, () => ({ contents: '' })),
};

function bundle({ outDir, entry = 'index.ts', settings = {} }: Options, isDebug: boolean): BuildOptions {
  // The banner puts these values into a process object before the bundle's modules run, unless the
  // page already has one. Code that reads process.env at run time sees only them. NODE_ENV is also
  // replaced in the source, which lets minifying drop development branches.
  const env = { ...settings, NODE_ENV: isDebug ? 'development' : 'production', EXPO_OS: 'web' };

  // The .web extensions come first, so an import of ./Map finds Map.web.tsx before Map.tsx.
  return {
    absWorkingDir: ROOT,
    entryPoints: { app: entry },
    outdir: outDir,
    publicPath: '/app',
    assetNames: 'assets/[name]-[hash]',
    bundle: true,
    format: 'esm',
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
      'node:async_hooks': './scripts/web/asyncHooksStub.js',
      '@react-native/assets-registry/registry': 'react-native-web/dist/modules/AssetRegistry',
    },
    loader: { '.js': 'jsx', '.png': 'file', '.jpg': 'file', '.gif': 'file', '.ttf': 'file' },
    plugins: [withoutMetro],
    banner: { js: `globalThis.process ??= { env: ${JSON.stringify(env)} };` },
    define: { global: 'globalThis', __DEV__: String(isDebug), 'process.env.NODE_ENV': `"${env.NODE_ENV}"` },
  };
}

/** Bundles the application for the browser, to be served under /app/. The phones' bundles are Metro's. */
export async function buildWeb(options: Options): Promise<void> {
  // Rejects if the bundle fails, and then no page is written.
  await build(bundle(options, process.env.WEB_DEBUG === '1'));
  await writePage(options.outDir);
}

/** Makes a development build, and again after each change. It resolves when the first has ended, even in failure. */
export async function watchWeb(options: Options, onBuilt: () => void): Promise<void> {
  // Written once, so a change to the page or the fonts shows only after a restart.
  await writePage(options.outDir, RELOAD);
  await new Promise<void>((resolve, reject) => {
    const finish: Plugin = {
      name: 'finish',
      setup: ({ onEnd }) =>
        onEnd(async ({ errors, outputFiles = [] }) => {
          // After a failure nothing is written or announced, and the browser keeps the last good
          // build.
          if (errors.length === 0) {
            for (const { path, contents } of outputFiles) {
              await mkdir(dirname(path), { recursive: true });
              await writeFile(path, contents);
            }
            // Called after the last file is written, or a page could reload into half a build.
            onBuilt();
          }
          // Later builds call this again, which has no effect on a settled promise.
          resolve();
        }),
    };
    // These plugins replace the list from bundle, so withoutMetro must be repeated.
    const config = {
      ...bundle(options, true),
      logLevel: 'info' as const,
      plugins: [withoutMetro, finish],
      // Left to write, esbuild deletes the last good build when one fails.
      write: false,
    };
    // A failed build ends in onEnd. Rejection is for options that esbuild cannot make a context
    // from.
    context(config).then((builds) => builds.watch(), reject);
  });
}
