import type { ApolloClient, TypedDocumentNode } from '@apollo/client';
import { watchClearing } from '@/core/graphql/clearCache';

interface Follower<Data> {
  onChange(data: Data): void;
  /** The entry changed and now lacks fields, as when a mutation adds a line of which it selects only the id. */
  onIncomplete(): void;
}

/** Reports what others do to a query's entry in the cache, until the returned function is called. */
export function followQuery<Data, Variables>(
  { cache }: ApolloClient<object>,
  document: TypedDocumentNode<Data, Variables>,
  variables: Variables | undefined,
  follower: Follower<Data>,
): () => void {
  let wasCleared = watchClearing();
  return cache.watch<Data, Variables>({
    query: cache.transformDocument(document),
    variables,
    optimistic: false,
    immediate: true,
    callback: ({ complete, result }, previous) => {
      const isCleared = wasCleared();
      wasCleared = watchClearing();
      if (!previous) return;
      if (complete && result) follower.onChange(result);
      // The cache is cleared when its customer leaves, and nothing is read again on their behalf.
      else if (previous.complete && !isCleared) follower.onIncomplete();
    },
  });
}
