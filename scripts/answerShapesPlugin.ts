/*
 * Generates TypeScript source that describes a GraphQL schema's answers at run time. It leaves out
 * introspection types, then runs table twice over the rest, once with blankOf and once with
 * objectNameOf, and adds the names of the required root fields.
 */
import {
  type GraphQLObjectType,
  type GraphQLOutputType,
  type GraphQLSchema,
  GraphQLString,
  getNamedType,
  isIntrospectionType,
  isListType,
  isNonNullType,
  isObjectType,
} from 'graphql';

/**
 * [Item!]! gives a list and String! a text. ID!, Int! and whatever may be null give undefined.
 */
function blankOf(type: GraphQLOutputType) {
  if (!isNonNullType(type)) return undefined;
  if (isListType(type.ofType)) return [];
  return type.ofType === GraphQLString ? '' : undefined;
}

/**
 * Looks through lists and non-null marks: [Item!]! gives "Item", while scalars, enums, interfaces
 * and unions give undefined.
 */
function objectNameOf(type: GraphQLOutputType) {
  const named = getNamedType(type);
  return isObjectType(named) ? named.name : undefined;
}

/**
 * A schema without mutations has no such type, which counts as no fields.
 */
const fieldsOf = (type?: GraphQLObjectType | null) => Object.values(type?.getFields() ?? {});

/**
 * A GraphQL Code Generator plugin that tells, type by type, which fields promise a list or a text and which
 * hold another type. It also names the root fields that promise anything but a list.
 */
export function plugin(schema: GraphQLSchema): string {
  const types = Object.values(schema.getTypeMap())
    .filter(isObjectType)
    .filter((type) => !isIntrospectionType(type));

  function table(describe: (type: GraphQLOutputType) => unknown) {
    const rows = types.flatMap((owner) => {
      // JSON.stringify drops undefined values, so only fields with an answer remain, and a type
      // left with none gets no row.
      const row = JSON.stringify(
        Object.fromEntries(fieldsOf(owner).map(({ name, type }) => [name, describe(type)])),
      );
      return row === '{}' ? [] : [`  ${owner.name}: ${row},\n`];
    });
    return `{\n${rows.join('')}}`;
  }

  const requiredRoots = [schema.getQueryType(), schema.getMutationType()]
    .flatMap(fieldsOf)
    .filter(({ type }) => isNonNullType(type) && !isListType(type.ofType))
    .map(({ name }) => name);
  return [
    'type ByField<Value> = Record<string, Record<string, Value>>;\n',
    `export const BLANKS: ByField<'' | []> = ${table(blankOf)};\n`,
    `export const FIELD_TYPES: ByField<string> = ${table(objectNameOf)};\n`,
    `export const REQUIRED_ROOTS: ReadonlySet<string> = new Set(${JSON.stringify(requiredRoots.sort(), null, 2)});\n`,
  ].join('\n');
}
