import { type GraphQLSchema, isIntrospectionType, isObjectType } from 'graphql';

/** Writes each object type's field names under the type's own name, so that the compiler can check both. */
export function plugin(schema: GraphQLSchema): string {
  const lines = Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .filter((type) => !isIntrospectionType(type))
    .map((type) => `  ${type.name}: '${Object.keys(type.getFields()).join("' | '")}';\n`);
  return `export type FieldNames = {\n${lines.join('')}};\n`;
}
