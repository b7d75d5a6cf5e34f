import type { ApolloCache, StoreObject } from '@apollo/client';
import { isRecord } from '@/core/errors/isRecord';
import { rootFields } from './connection';

let changes = 0;
/** By cache id, the count at which a mutation last answered with that record. */
const changedAt = new Map<string, number>();

const rootIds = (cache: ApolloCache<unknown>, answer: object) =>
  rootFields(answer).flatMap(([, root]) => (isRecord(root) && cache.identify(root as StoreObject)) || []);

export function noteChange(cache: ApolloCache<unknown>, mutationAnswer: object): void {
  changes += 1;
  for (const id of rootIds(cache, mutationAnswer)) changedAt.set(id, changes);
}

/** Gives a test of whether an answer is about a record, such as the cart, that a mutation has changed since now. */
export function watchChanges(cache: ApolloCache<unknown>): (answer: object) => boolean {
  const before = changes;
  return (answer) => rootIds(cache, answer).some((id) => (changedAt.get(id) ?? 0) > before);
}
