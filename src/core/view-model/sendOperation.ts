import type {
  ApolloClient,
  DefaultContext,
  DocumentNode,
  OperationVariables,
  TypedDocumentNode,
  Unmasked,
} from '@apollo/client';
import { isMutationOperation } from '@apollo/client/utilities';
import type { WriteContext } from '@/core/graphql/retryLink';
import { watchSession } from '@/core/session/sessionWatch';
import { rootFields } from './connection';
import { readTogether, shareRead } from './sharedReads';
import { beginRead, beginWrite, isStale } from './staleQueries';

/**
 * What follows a mutation, also when its screen has closed meanwhile, though not when its member has left.
 * A failure counts too: the shop may have acted on a try whose answer was lost.
 */
export interface WriteEffects<Data, Variables> {
  /** Queries that are read again afterwards. */
  outdates?: readonly DocumentNode[];
  /** Queries that the answer updates through the cache. They are read again only when it cannot be relied on. */
  updates?: readonly DocumentNode[];
  /** The ids of what it changes, if others may change the rest of those queries' answers at the same time. */
  about?: (variables: Variables) => readonly string[];
  /** A failure has no answer. */
  afterWrite?: (answer: Data | undefined, variables: Variables | undefined) => void;
}

interface Sending<Data, Variables> {
  effects: WriteEffects<Data, Variables>;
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
  if (isMutationOperation(document)) return sendMutation(client, sending);

  // The casts undo Apollo's types for data masking, which is off.
  const cached = isCacheFirst && !isStale(document) ? client.readQuery({ query: document, variables }) : null;
  if (cached && !isEmptyList(cached)) return cached as Data;

  // Under any other policy Apollo answers from the cache, where other screens' pages and prices are mixed in.
  const read = beginRead(document);
  const answer = await shareRead(document, variables, () =>
    client.query({ query: document, variables, context, fetchPolicy: 'no-cache' }),
  );
  const data = present(answer.data);
  if (!isCached || !isLatest()) return data;
  if (read.isOvertaken()) return sendOperation(client, { ...sending, isCacheFirst: false });
  read.succeed();
  client.writeQuery({ query: document, variables, data: data as Unmasked<Data> });
  return data;
}

async function sendMutation<Data extends object, Variables extends OperationVariables>(
  client: ApolloClient<object>,
  { document, variables, context, isCached, effects }: Sending<Data, Variables>,
): Promise<Data> {
  const { outdates = [], updates = [], about, afterWrite } = effects;
  const hasMemberLeft = watchSession();
  const write = beginWrite(outdates, updates, variables && about?.(variables));

  function store(result: object) {
    client.cache.batch({
      update(cache) {
        cache.write<object>({
          query: cache.transformDocument(document),
          variables,
          dataId: 'ROOT_MUTATION',
          result,
        });
        // Only the records are wanted: the root's keys spell out the variables, which may be secret.
        cache.evict({ id: 'ROOT_MUTATION' });
      },
    });
  }

  const end = (data?: Data) =>
    readTogether(() => {
      if (write.end(data !== undefined) && data && isCached) store(data);
      if (!hasMemberLeft()) afterWrite?.(data, variables);
    });

  let data: Data;
  try {
    const answer = await client.mutate({
      mutation: document,
      variables,
      context: { ...context, isOvertaken: write.isOvertaken } satisfies WriteContext,
      fetchPolicy: 'no-cache',
    });
    data = present(answer.data);
  } catch (failure) {
    end();
    throw failure;
  }
  end(data);
  return data;
}

// It may stand for a null that a faulty server sent, which must not last until the application restarts.
const isEmptyList = (answer: object) =>
  rootFields(answer).every(([, value]) => Array.isArray(value) && value.length === 0);

function present<Data>(data: Data | null | undefined): Data {
  if (!data) throw new Error('The answer holds neither data nor errors');
  return data;
}
