/*
 * Checks the generated GraphQL documents against the written operations, the shop's schema and the
 * sandbox's resolvers, and that lazyDocument parses late.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { addTypenameToDocument, getOperationDefinition, isField } from '@apollo/client/utilities';
import { AREAS } from '@sandbox/areas';
import { shopSchema } from '@sandbox/http/graphql';
import { Kind, parse, print, validate } from 'graphql';
import * as operations from './generated/operations';
import { lazyDocument } from './lazyDocument';

/**
 * The module also exports hooks, which are functions and drop out here.
 */
const documents = Object.values(operations).filter((each) => typeof each === 'object');

it('has one document for each operation that is written', () => {
  const folder = join(__dirname, 'operations');
  const written = readdirSync(folder)
    .flatMap((file) => parse(readFileSync(join(folder, file), 'utf8')).definitions)
    .flatMap((each) => (each.kind === Kind.OPERATION_DEFINITION ? [each.name?.value] : []));
  const generated = documents.map((document) => getOperationDefinition(document)?.name?.value);

  // Sorted lists and not sets, so a name that occurs twice on one side fails too.
  expect(generated.sort()).toEqual(written.sort());
});

it('sends only documents that are valid, each with exactly the fragments it spreads', () => {
  // Printing and parsing again checks the whole text; validation reports both a missing fragment
  // and one that is not spread.
  expect(documents.flatMap((document) => validate(shopSchema(), parse(print(document))))).toEqual([]);
});

it('has exactly one resolver in the sandbox for every root field that it selects', () => {
  const selected = documents
    .flatMap((document) => getOperationDefinition(document)?.selectionSet.selections ?? [])
    .filter(isField)
    .map((field) => field.name.value);
  const resolved = AREAS.flatMap((area) => Object.keys(area.resolvers ?? {}));

  // Several documents may select one field, as with orderByCode, so only the selected names are
  // made unique. A second resolver for a field still fails.
  expect(resolved.sort()).toEqual([...new Set(selected)].sort());
});

it('parses a document at its first use, and lets the client rewrite a copy of it', () => {
  // Creating the broken document throws nothing; reading its definitions does.
  const broken = lazyDocument('query {');
  const document = lazyDocument('query cart{currentCart{id}}');

  expect(() => broken.definitions).toThrow('Syntax Error');
  expect(print(addTypenameToDocument(document))).toContain('__typename');
  expect(print(document)).not.toContain('__typename');
});
