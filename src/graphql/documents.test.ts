import { addTypenameToDocument } from '@apollo/client/utilities';
import { shopSchema } from '@sandbox/http/graphql';
import { parse, print, validate } from 'graphql';
import * as operations from './generated/operations';
import { lazyDocument } from './lazyDocument';

it('sends only documents that are valid, each with exactly the fragments it spreads', () => {
  const documents = Object.values(operations).filter((each) => typeof each === 'object');

  expect(documents).toHaveLength(98);
  expect(documents.flatMap((document) => validate(shopSchema(), parse(print(document))))).toEqual([]);
});

it('parses a document at its first use, and lets the client rewrite a copy of it', () => {
  const broken = lazyDocument('query {');
  const document = lazyDocument('query cart{currentCart{id}}');

  expect(() => broken.definitions).toThrow('Syntax Error');
  expect(print(addTypenameToDocument(document))).toContain('__typename');
  expect(print(document)).not.toContain('__typename');
});
