import { BLANKS, FIELD_TYPES } from './generated/answerShapes';

function fill(value: unknown, type = ''): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map((entry) => fill(entry, type));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      fill(field ?? BLANKS[type]?.[name] ?? null, FIELD_TYPES[type]?.[name]),
    ]),
  );
}

/**
 * Keeps the promise of the generated types: a null list or text is an empty one, and a null entry is none.
 * Numbers get no blank, since a 0 would pass for a price.
 */
export function withBlanks<Data>(data: Data, root: 'Query' | 'Mutation'): Data {
  return fill(data, root) as Data;
}
