import type { TypedDocumentNode } from '@apollo/client';
import { Kind, parse } from 'graphql';

/** A document that is parsed when it is first read, so that start-up pays for none of them. */
export function lazyDocument<Data, Variables>(...sources: string[]): TypedDocumentNode<Data, Variables> {
  return {
    kind: Kind.DOCUMENT,
    get definitions() {
      const { definitions } = parse(sources.join(' '), { noLocation: true });
      // Becomes a plain field, because visitors copy a node's properties and then assign to them.
      Object.defineProperty(this, 'definitions', { value: definitions, writable: true });
      return definitions;
    },
  };
}
