import {
  type GraphQLSchema,
  getNamedType,
  isIntrospectionType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';

/**
 * A GraphQL Code Generator plugin that names the fields whose type promises a list, as "parent.field".
 * The parent is a field too ("data" at the root), since the server's type names need not be the schema's.
 * It also names the root fields that promise anything else.
 */
export function plugin(schema: GraphQLSchema): string {
  const parents = Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .filter((type) => !isIntrospectionType(type))
    .flatMap((type) => Object.values(type.getFields()))
    .map(({ name, type }) => ({ name, type: getNamedType(type) }));
  const roots = [schema.getQueryType(), schema.getMutationType()].map((type) => ({ name: 'data', type }));

  const isAlwaysList = new Map<string, boolean>();
  for (const parent of [...roots, ...parents]) {
    if (!isObjectType(parent.type)) continue;
    for (const { name, type } of Object.values(parent.type.getFields())) {
      const path = `${parent.name}.${name}`;
      const isList = isNonNullType(type) && isListType(type.ofType);
      isAlwaysList.set(path, isList && isAlwaysList.get(path) !== false);
    }
  }
  const paths = [...isAlwaysList.keys()].filter((path) => isAlwaysList.get(path)).sort();
  const requiredRoots = roots
    .flatMap(({ type }) => Object.values(type?.getFields() ?? {}))
    .filter(({ type }) => isNonNullType(type) && !isListType(type.ofType))
    .map(({ name }) => name);
  return [declareSet('LIST_FIELDS', paths), declareSet('REQUIRED_ROOTS', requiredRoots.sort())].join('\n');
}

const declareSet = (name: string, entries: string[]) =>
  `export const ${name}: ReadonlySet<string> = new Set(${JSON.stringify(entries, null, 2)});\n`;
