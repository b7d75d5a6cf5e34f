import type { CodegenConfig } from '@graphql-codegen/cli';
import * as documentsPlugin from './scripts/documentsPlugin';
import * as listFieldsPlugin from './scripts/listFieldsPlugin';

const header = { add: { content: '// Written by `npm run codegen`. Do not edit.' } };

const ownPlugins: Record<string, typeof documentsPlugin | typeof listFieldsPlugin> = {
  documents: documentsPlugin,
  'list-fields': listFieldsPlugin,
};

const config: CodegenConfig = {
  schema: 'src/graphql/schema.graphql',
  pluginLoader: (name) => ownPlugins[name.replace('@graphql-codegen/', '')] ?? import(name),
  config: {
    avoidOptionals: { field: true },
    enumsAsConst: true,
    strictScalars: true,
    useTypeImports: true,
    scalars: {
      ID: { input: 'string | number', output: 'string' },
      Coordinate: "number | ''",
      Rupiah: 'number',
      UnixTime: 'number',
    },
  },
  generates: {
    // Imports nothing, so that the sandbox can use it too.
    'src/graphql/generated/schema.ts': { plugins: [header, 'typescript'] },
    'src/graphql/generated/listFields.ts': { plugins: [header, 'list-fields'] },
    'src/graphql/generated/operations.ts': {
      documents: 'src/graphql/operations/*.graphql',
      plugins: [
        header,
        { add: { content: "import type * as Schema from './schema';" } },
        { 'typescript-operations': { namespacedImportName: 'Schema' } },
        'documents',
      ],
    },
  },
};

export default config;
