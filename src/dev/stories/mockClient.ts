import { ApolloClient } from '@apollo/client';
import { MockLink } from '@apollo/client/testing';
import { createCache } from '@/core/graphql/cache';
import { clearCache } from '@/core/graphql/clearCache';
import type { StoryResponse } from './Story';
import { withSelectedFields } from './withSelectedFields';

const ADD_TYPE_NAMES = true;

function linkAnswering(responses: readonly StoryResponse[]) {
  const mocks = responses.map(({ request, delay, result }) => ({
    request,
    delay,
    result: () => ({ data: withSelectedFields(request.query, result.data) }),
    // A refresh gets the same answer again.
    maxUsageCount: Number.POSITIVE_INFINITY,
  }));
  return new MockLink(mocks, ADD_TYPE_NAMES, { showWarnings: false });
}

/** The client of the mock mode, whose requests all fail until a story state is replayed. */
export const createMockClient = () =>
  new ApolloClient({
    link: linkAnswering([]),
    // The app's own policies keep apart the options and lines that share an id.
    cache: createCache(),
    devtools: { enabled: false },
    // A request must not join the one that a "Loading" state still holds back.
    queryDeduplication: false,
    defaultOptions: { watchQuery: { fetchPolicy: 'network-only' } },
  });

/** Forgets every earlier answer, and answers from these responses from now on. */
export function replay(client: ApolloClient<object>, responses: readonly StoryResponse[]): void {
  clearCache(client.cache);
  client.setLink(linkAnswering(responses));
}
