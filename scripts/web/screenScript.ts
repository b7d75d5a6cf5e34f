import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Plugin } from 'esbuild';

const ROUTE_TABLES = ['stackScreens.ts', 'tabScreens.ts'];
const REQUIRED_SCREEN = /require\('[^']+'\)\s*\.(\w+)/g;

/**
 * Moves the screens that the route tables `require` into a second script. Hermes reads a module's bytecode only when
 * it is required; a browser parses a whole script before it runs any of it.
 */
export function screenScript(root: string): Plugin {
  const routes = join(root, 'src/app/routes');
  const tables = ROUTE_TABLES.map((name) => join(routes, name));
  // No such file exists. The path lets the generated module resolve its imports as the tables do.
  const secondScript = join(routes, 'screens.js');
  const loader = JSON.stringify(join(__dirname, 'loadScreen.js'));

  return {
    name: 'screen-script',
    setup(build) {
      build.onResolve({ filter: /^generated:screens$/ }, () => ({ path: secondScript }));

      build.onLoad({ filter: /[Ss]creens\.[jt]s$/ }, async ({ path }) => {
        if (tables.includes(path)) {
          const table = (await readFile(path, 'utf8')).replace(REQUIRED_SCREEN, "loadScreen('$1')");
          return { contents: `import { loadScreen } from ${loader};${table}`, loader: 'ts' };
        }
        if (path !== secondScript) return undefined;
        const sources = await Promise.all(tables.map((table) => readFile(table, 'utf8')));
        const screens = [...sources.join('').matchAll(REQUIRED_SCREEN)];
        return {
          contents: screens.map(([call, name]) => `export const ${name} = () => ${call};`).join('\n'),
        };
      });
    },
  };
}
