/*
 * Completes fixture data against the selection of a GraphQL document. `fieldsOf` flattens
 * fragments into plain fields, while `fillRecord` and `fill` call each other down through the
 * data, copying each record they fill.
 */
import { createFragmentMap, getFragmentDefinitions, getMainDefinition } from '@apollo/client/utilities';
import { type DocumentNode, type FieldNode, Kind, type SelectionSetNode } from 'graphql';
import { isRecord } from '@/core/errors/isRecord';

/** A copy of a fixture with null in each selected field that it leaves out, for the cache refuses gaps. */
export function withSelectedFields(document: DocumentNode, data: object): Record<string, unknown> {
  const fragments = createFragmentMap(getFragmentDefinitions(document));

  const fieldsOf = (selectionSet?: SelectionSetNode): FieldNode[] =>
    (selectionSet?.selections ?? []).flatMap((selection) => {
      // Type conditions are not looked at, so a record also gets null for fields that only another
      // type's fragment selects.
      if (selection.kind === Kind.FIELD) return selection;
      const fragment = selection.kind === Kind.INLINE_FRAGMENT ? selection : fragments[selection.name.value];
      return fieldsOf(fragment?.selectionSet);
    });

  function fillRecord(record: object, selectionSet: SelectionSetNode) {
    const filled: Record<string, unknown> = { ...record };
    for (const field of fieldsOf(selectionSet)) {
      // An answer carries the alias: `total: amount` is filled under `total`.
      const key = (field.alias ?? field.name).value;
      filled[key] = fill(filled[key], field.selectionSet);
    }
    return filled;
  }

  function fill(value: unknown, selectionSet?: SelectionSetNode): unknown {
    if (Array.isArray(value)) return value.map((item) => fill(item, selectionSet));
    // Only null and undefined become null; 0, false and an empty text survive.
    return selectionSet && isRecord(value) ? fillRecord(value, selectionSet) : (value ?? null);
  }

  return fillRecord(data, getMainDefinition(document).selectionSet);
}
