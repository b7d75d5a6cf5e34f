import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import type { Plugin } from 'esbuild';

const EXPORTS = 'react-native-web/dist/exports';
const NAMED_IMPORT = /^import \{([^}]*)\} from ['"]react-native(?:-web)?['"];/gm;

const hasOwnFile = new Set(readdirSync(join(dirname(require.resolve(`${EXPORTS}/View`)), '..')));

function importDirectly(statement: string, list: string): string {
  const values = list
    .split(',')
    .map((entry) => entry.trim())
    .filter((entry) => entry && !entry.startsWith('type '))
    .map((entry) => entry.split(' as '));
  if (!values.every(([name = '']) => hasOwnFile.has(name))) return statement;
  const lineBreaks = statement.replace(/[^\n]/g, '');
  return (
    values.map(([name, alias = name]) => `import ${alias} from '${EXPORTS}/${name}';`).join('') + lineBreaks
  );
}

/** Passes react-native-web's index by, which evaluates every view. React Native's own evaluates each on first use. */
export const directImports: Plugin = {
  name: 'direct-imports',
  setup(build) {
    build.onLoad({ filter: /\.(tsx?|js)$/ }, async ({ path }) => {
      const source = await readFile(path, 'utf8');
      return { contents: source.replace(NAMED_IMPORT, importDirectly), loader: 'default' };
    });
  },
};
