/*
 * Checks what reads and writes leave in the cache of `app.client`, and when they ask the server
 * again. A link parks the requests in `waiting`, so that each test picks the order in which
 * answers and failures arrive. `read` and `rename` send, `settle` ends one request by its index,
 * and `hold` fills the cache first where a test needs an entry.
 */
import { ApolloLink, type DocumentNode, Observable, type Operation } from '@apollo/client';
import { app } from '@test/testApp';
import { LoginActions } from '@/core/session/login';
import {
  CurrentAuthenticatedMemberDocument,
  GetCategoryListDocument,
  UpdateNameCurrentAuthenticatedMemberDocument,
} from '@/graphql/generated/operations';
import { followQuery } from './followQuery';
import { sendOperation, type WriteEffects } from './sendOperation';
import { readTogether } from './sharedReads';
import { isBeingChanged, markStale } from './staleQueries';

const MEMBER = CurrentAuthenticatedMemberDocument;

/** The requests that still wait for an answer, in the order in which they were sent. */
let waiting: { operation: Operation; answer: (data: object) => void; fail: () => void }[];

beforeEach(() => {
  waiting = [];
  app.client.setLink(
    new ApolloLink(
      (operation) =>
        new Observable((observer) => {
          const answer = (data: object) => {
            observer.next({ data });
            observer.complete();
          };
          waiting.push({
            operation,
            answer,
            fail: () => observer.error(new Error('Network request failed')),
          });
        }),
    ),
  );
});

/**
 * Type and id make the cache id `Member:m1`, which the answer to `rename` shares. A selected field
 * left out here would make `readQuery` return null.
 */
const member = (name: string) => ({
  __typename: 'Member',
  id: 'm1',
  name,
  email: 'budi@example.com',
  memberType: 'RETAIL_ONLINE',
  telephone: '081234567890',
  isPhoneVerified: true,
});

type Sending = Parameters<typeof sendOperation>[1];

const send = (document: DocumentNode, options: Partial<Sending> = {}) =>
  sendOperation(app.client, {
    document,
    variables: undefined,
    context: undefined,
    effects: {},
    isCacheFirst: false,
    isCached: true,
    isLatest: () => true,
    ...options,
  });

const read = (options?: Partial<Sending>) => send(MEMBER, options);

function rename(
  name: string,
  effects: WriteEffects<object, object> = { updates: [MEMBER] },
  isCached = true,
) {
  return send(UpdateNameCurrentAuthenticatedMemberDocument, { variables: { name }, effects, isCached });
}

/**
 * Takes the request out of `waiting`, so the ones after it move down by one. No name means
 * failure. The pause lets the promise callbacks run, including those that store the answer or send
 * again.
 */
async function settle(index: number, name?: string) {
  const request = waiting.splice(index, 1)[0];
  if (name === undefined) request?.fail();
  else if (request?.operation.operationName.startsWith('updateName'))
    request.answer({ updateNameCurrentAuthenticatedMember: { __typename: 'Member', id: 'm1', name } });
  else request?.answer({ currentAuthenticatedMember: member(name) });
  await new Promise(setImmediate);
}

const heldName = () => app.client.readQuery({ query: MEMBER })?.currentAuthenticatedMember?.name;

async function hold(name: string) {
  void read();
  await settle(0, name);
  expect(heldName()).toBe(name);
}

it('answers from the cache only while nothing has changed since', async () => {
  await hold('Budi');
  await expect(read({ isCacheFirst: true })).resolves.toMatchObject({
    currentAuthenticatedMember: { name: 'Budi' },
  });

  markStale(MEMBER);
  // A failed read does not lift the stale mark, so the next cache-first read goes out as well;
  // only its success lets the third be answered from the cache. The expectation is attached before
  // the failure, which would otherwise be an unhandled rejection.
  const failing = expect(read({ isCacheFirst: true })).rejects.toThrow();
  await settle(0);
  await failing;
  void read({ isCacheFirst: true });
  await settle(0, 'Budi Hartono');
  void read({ isCacheFirst: true });
  expect(waiting).toEqual([]);
});

it('asks again for a list that the cache holds as empty', async () => {
  void send(GetCategoryListDocument);
  waiting.pop()?.answer({ getCategoryList: [] });
  await new Promise(setImmediate);
  void send(GetCategoryListDocument, { isCacheFirst: true });
  expect(waiting).toHaveLength(1);
});

it('keeps no answer that was not asked for, that a newer request has replaced or that is from before a change', async () => {
  for (const options of [{ isCached: false }, { isLatest: () => false }]) {
    void read(options);
    await settle(0, 'Budi');
    expect(heldName()).toBeUndefined();
  }

  const answer = read();
  void rename('Budi Hartono');
  // Index 1 is the rename. Its end raises the query's change count, so the older read finds itself
  // overtaken, asks again and resolves to the second answer.
  await settle(1, 'Budi Hartono');
  await settle(0, 'Budi');
  expect(waiting).toHaveLength(1);
  await settle(0, 'Budi Hartono');
  await expect(answer).resolves.toMatchObject({ currentAuthenticatedMember: { name: 'Budi Hartono' } });
});

it('trusts no answer of two writes that crossed, and counts the query as changing until both have ended', async () => {
  await hold('Budi');
  void rename('First');
  void rename('Second');
  // Both writes began at the same change count, say 5. Second ends while it is still 5, so its
  // answer is stored and the count rises to 6. First then finds 6 instead of 5: its answer stays
  // out and the query is marked stale.
  await settle(1, 'Second');
  expect([heldName(), isBeingChanged(MEMBER)]).toEqual(['Second', true]);
  await settle(0, 'First');
  expect([heldName(), isBeingChanged(MEMBER)]).toEqual(['Second', false]);

  void read({ isCacheFirst: true });
  expect(waiting).toHaveLength(1);
});

it('asks a follower once for what its entry lacks', async () => {
  await hold('Budi');
  const follower = { onChange: jest.fn(), onIncomplete: jest.fn() };
  const stop = followQuery(app.client, MEMBER, undefined, follower);
  // The first eviction turns a complete entry incomplete and is reported. At the second, the
  // previous state was already incomplete, so the follower hears nothing more.
  for (const fieldName of ['email', 'name']) app.client.cache.evict({ id: 'Member:m1', fieldName });
  expect(follower.onIncomplete).toHaveBeenCalledTimes(1);
  stop();
});

it('leaves no variables in the cache, and nothing of an answer that is to stay out of it', async () => {
  await hold('Budi');
  void rename('Hidden', {}, false);
  await settle(0, 'Hidden');
  expect(heldName()).toBe('Budi');
  // Sent and answered names differ, so that a trace of the variables can be told from the stored
  // record.
  void rename('Secret');
  await settle(0, 'Shown');
  expect(heldName()).toBe('Shown');
  expect(JSON.stringify(app.client.extract())).not.toContain('Secret');
});

it('ends what follows a write with its sender', async () => {
  const afterWrite = jest.fn();
  // A failure also calls `afterWrite`, so its silence here comes from the session change alone.
  const failing = expect(rename('Budi', { afterWrite })).rejects.toThrow();
  app.dispatch(LoginActions.loginEmailSuccess({ data: { access_token: 'token' } }));
  await settle(0);
  await failing;
  expect(afterWrite).not.toHaveBeenCalled();
});

it('sends one request for the screens that one change prompts, and others their own', () => {
  void read();
  // The inner call joins the outer one's list, so three equal reads make one request and page 2
  // another. With the reads before and after, which share nothing, that makes four.
  readTogether(() => {
    void read();
    readTogether(() => void read());
    void read({ variables: { page: 2 } });
    void read();
  });
  void read();
  expect(waiting).toHaveLength(4);
});
