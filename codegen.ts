import type { CodegenConfig } from '@graphql-codegen/cli';
import * as documentsPlugin from './scripts/documentsPlugin';

const header = { add: { content: '// Written by `npm run codegen`. Do not edit.' } };

const config: CodegenConfig = {
  schema: 'src/graphql/schema.graphql',
  pluginLoader: (name) => (name.endsWith('/documents') ? documentsPlugin : import(name)),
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
