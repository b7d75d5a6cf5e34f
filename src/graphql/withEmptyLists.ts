import { LIST_FIELDS } from './generated/listFields';

function fill(value: unknown, parent: string): unknown {
  if (Array.isArray(value)) return value.map((entry) => fill(entry, parent));
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [
      name,
      field === null && LIST_FIELDS.has(`${parent}.${name}`) ? [] : fill(field, name),
    ]),
  );
}

/** The server may send null for an empty list. This keeps the promise of the generated types. */
export function withEmptyLists<Data>(data: Data): Data {
  return fill(data, 'data') as Data;
}
