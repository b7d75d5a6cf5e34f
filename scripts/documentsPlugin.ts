import {
  type DefinitionNode,
  type DocumentNode,
  type FragmentDefinitionNode,
  Kind,
  type OperationDefinitionNode,
  OperationTypeNode,
  print,
  stripIgnoredCharacters,
  visit,
} from 'graphql';

type Fragments = ReadonlyMap<string, FragmentDefinitionNode>;

/** The generator's own naming: `productBySKUId` gives `ProductBySkuId`. */
function pascalCase(name: string): string {
  return name
    .split(/(?<=[a-z])(?=[A-Z])|(?<=[A-Z])(?=[A-Z][a-z])/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join('');
}

const sourceOf = (node: DefinitionNode) => JSON.stringify(stripIgnoredCharacters(print(node)));

const sourceName = (fragment: string) => `${pascalCase(fragment)}Source`;

function fragmentsSpreadBy(node: DefinitionNode, fragments: Fragments, found = new Set<string>()) {
  visit(node, {
    FragmentSpread({ name: { value: name } }) {
      const fragment = fragments.get(name);
      if (fragment && !found.has(name)) fragmentsSpreadBy(fragment, fragments, found.add(name));
    },
  });
  return found;
}

function declareOperation(operation: OperationDefinitionNode, fragments: Fragments): string {
  if (!operation.name) throw new Error('Every operation needs a name.');
  const stem = pascalCase(operation.name.value);
  const isQuery = operation.operation === OperationTypeNode.QUERY;
  const type = `${stem}${isQuery ? 'Query' : 'Mutation'}`;
  const spread = [...fragmentsSpreadBy(operation, fragments)].map(sourceName);
  const sources = [sourceOf(operation), ...spread].join(', ');
  const kind = isQuery ? 'LazyQuery' : 'Mutation';
  const types = `<${type}, ${type}Variables>`;
  return [
    `export const ${stem}Document = lazyDocument${types}(${sources});`,
    '/** @deprecated Use `useOperation`. This skips what follows a write, and hides failures. */',
    `export const use${stem}${kind} = (options?: ${kind}HookOptions${types}) =>`,
    `  use${kind}(${stem}Document, options);`,
  ].join('\n');
}

/**
 * A GraphQL Code Generator plugin that writes one typed, lazily parsed document and one hook per
 * operation. The stock Apollo plugin writes untyped documents that are all parsed at start-up.
 */
export function plugin(_schema: unknown, files: { document?: DocumentNode }[]) {
  const definitions = files.flatMap((file) => file.document?.definitions ?? []);
  const fragments: Fragments = new Map(
    definitions
      .filter((node) => node.kind === Kind.FRAGMENT_DEFINITION)
      .map((node) => [node.name.value, node]),
  );
  const operations = definitions.filter((node) => node.kind === Kind.OPERATION_DEFINITION);
  return {
    prepend: [
      "import { lazyDocument } from '@/graphql/lazyDocument';",
      "import { type LazyQueryHookOptions, type MutationHookOptions, useLazyQuery, useMutation } from '@apollo/client';",
    ],
    content: `${[
      ...[...fragments].map(([name, node]) => `const ${sourceName(name)} = ${sourceOf(node)};`),
      ...operations.map((operation) => declareOperation(operation, fragments)),
    ].join('\n\n')}\n`,
  };
}
