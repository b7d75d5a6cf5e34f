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
  return `export const LIST_FIELDS: ReadonlySet<string> = new Set(${JSON.stringify(paths, null, 2)});\n`;
}
