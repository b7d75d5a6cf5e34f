import type {
  ApolloClient,
  DefaultContext,
  OperationVariables,
  TypedDocumentNode,
  Unmasked,
} from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import { watchClearing } from '@/core/graphql/clearCache';
import { withEmptyLists } from '@/graphql/withEmptyLists';
import { rootFields } from './connection';
import { noteChange, watchChanges } from './recordChanges';

interface Sending<Data, Variables> {
  document: TypedDocumentNode<Data, Variables>;
  variables: Variables | undefined;
  context: DefaultContext | undefined;
  isCacheFirst: boolean;
  isCached: boolean;
  isLatest: () => boolean;
}

/** Resolves to the answer of this very request, never to what the cache makes of it. */
export async function sendOperation<Data extends object, Variables extends OperationVariables>(
  client: ApolloClient<object>,
  sending: Sending<Data, Variables>,
): Promise<Data> {
  const { document, variables, context, isCacheFirst, isCached, isLatest } = sending;
  if (isMutationOperation(document)) {
    const fetchPolicy = isCached ? 'network-only' : 'no-cache';
    const { data } = await client.mutate({
      mutation: document,
      variables,
      context,
      fetchPolicy,
      // Runs before followers hear of the change, so a read that it prompts does not count as overtaken.
      update: (cache, { data }) => isCached && data && noteChange(cache, data),
    });
    return present(data);
  }

  // The casts undo Apollo's types for data masking, which is off.
  const cached = isCacheFirst ? client.readQuery({ query: document, variables }) : null;
  if (cached && !isEmptyList(cached)) return cached as Data;

  // Under any other policy Apollo answers from the cache, where other screens' pages and prices are mixed in.
  const wasCleared = watchClearing();
  const wasChanged = watchChanges(client.cache);
  const answer = await client.query({ query: document, variables, context, fetchPolicy: 'no-cache' });
  const data = present(answer.data);
  if (!isCached || !isLatest() || wasCleared()) return data;
  // The server may have answered before the change, which this answer would then undo.
  if (wasChanged(data)) return sendOperation(client, { ...sending, isCacheFirst: false });
  client.writeQuery({ query: document, variables, data: data as Unmasked<Data> });
  return data;
}

// It may stand for a null that a faulty server sent, which must not last until the application restarts.
const isEmptyList = (answer: object) =>
  rootFields(answer).every(([, value]) => Array.isArray(value) && value.length === 0);

function present<Data>(data: Data | null | undefined): Data {
  if (!data) throw new Error('The answer holds neither data nor errors');
  return withEmptyLists(data);
}
