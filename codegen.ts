import type { CodegenConfig } from '@graphql-codegen/cli';
import * as answerShapesPlugin from './scripts/answerShapesPlugin';
import * as documentsPlugin from './scripts/documentsPlugin';
import * as fieldNamesPlugin from './scripts/fieldNamesPlugin';

const header = { add: { content: '// Written by `npm run codegen`. Do not edit.' } };

const ownPlugins: Record<
  string,
  typeof documentsPlugin | typeof answerShapesPlugin | typeof fieldNamesPlugin
> = {
  documents: documentsPlugin,
  'field-names': fieldNamesPlugin,
  'answer-shapes': answerShapesPlugin,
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
    'src/graphql/generated/schema.ts': { plugins: [header, 'typescript', 'field-names'] },
    'src/graphql/generated/answerShapes.ts': { plugins: [header, 'answer-shapes'] },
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
