import { addTypenameToDocument, getOperationDefinition, isField } from '@apollo/client/utilities';
import { AREAS } from '@sandbox/areas';
import { shopSchema } from '@sandbox/http/graphql';
import { parse, print, validate } from 'graphql';
import * as operations from './generated/operations';
import { lazyDocument } from './lazyDocument';

const documents = Object.values(operations).filter((each) => typeof each === 'object');

it('sends only documents that are valid, each with exactly the fragments it spreads', () => {
  expect(documents).toHaveLength(98);
  expect(documents.flatMap((document) => validate(shopSchema(), parse(print(document))))).toEqual([]);
});

it('has exactly one resolver in the sandbox for every root field that it selects', () => {
  const selected = documents
    .flatMap((document) => getOperationDefinition(document)?.selectionSet.selections ?? [])
    .filter(isField)
    .map((field) => field.name.value);
  const resolved = AREAS.flatMap((area) => Object.keys(area.resolvers ?? {}));

  expect(resolved.sort()).toEqual([...new Set(selected)].sort());
});

it('parses a document at its first use, and lets the client rewrite a copy of it', () => {
  const broken = lazyDocument('query {');
  const document = lazyDocument('query cart{currentCart{id}}');

  expect(() => broken.definitions).toThrow('Syntax Error');
  expect(print(addTypenameToDocument(document))).toContain('__typename');
  expect(print(document)).not.toContain('__typename');
});
