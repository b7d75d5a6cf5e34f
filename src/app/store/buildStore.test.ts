/*
 * Checks the assembled store: its reducers, its workers and what it keeps on disk. The first half
 * replays actions through the reducers or runs workers against endpoints that refuse or hang, to
 * show that each request ends in the right slice. The second half simulates restarts by building
 * one store after another over the same simulated phone storage. There each run has to quit before
 * the next launch, and the disk faults have to be cleared before reading back what survived.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Action, configureStore, Tuple } from '@reduxjs/toolkit';
import '@test/patience';
import { phone } from '@test/sdk/phone';
import { waitFor } from '@testing-library/react-native';
import createSagaMiddleware, { runSaga } from 'redux-saga';
import type { Endpoints } from '@/core/rest/endpoints';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import type { LoginBody } from '@/core/session/LoginPayload';
import { LoginActions, LoginSelectors } from '@/core/session/login';
import { AppStatusActions } from '@/core/startup/appStatus';
import { AppConfigActions, selectIsProduction } from '@/core/store/appConfig';
import type { RootState } from '@/core/store/RootState';
import { bindStore } from '@/core/store/storeHandle';
import { crashReporter } from '@/platform/crashReporter';
import { storage } from '@/platform/storage';
import { stateBindings } from '@/state/bindings';
import { CartOwnerIdActions } from '@/state/cart/cartOwnerId';
import { LastSearchActions } from '@/state/catalogue/lastSearch';
import { TodaysDealTypes } from '@/state/home/todaysDeal';
import { ProfileActions } from '@/state/member/profile';
import { buildStore, createStore } from './buildStore';
import { reducers } from './reducers';
import { bindings, root } from './root';

const TOKEN = 'secret-access-token';

/** The first action comes before anything of this run has been written. */
async function launch(first?: Action) {
  const { store, persistor, rootTask } = buildStore();
  // Dispatches the first action in the very notification that reports the restore as complete,
  // then unsubscribes so that it is sent once.
  const stop = persistor?.subscribe(() => {
    if (first && persistor.getState().bootstrapped) store.dispatch(first);
    if (persistor.getState().bootstrapped) stop?.();
  });
  await waitFor(() => expect(persistor?.getState().bootstrapped).toBe(true));
  // The order matters: workers are cancelled so that they change nothing more, pending writes are
  // flushed, and only then is the persistor paused, which keeps this store from writing during the
  // next run.
  const quit = async () => {
    rootTask.cancel();
    await persistor?.flush();
    persistor?.pause();
  };
  return { store, quit };
}

/**
 * Shows what a fresh start makes of the disk. The state can still be read after quitting.
 */
async function stateAfterLaunch() {
  const { store, quit } = await launch();
  await quit();
  return store.getState();
}

/** The types of all request actions that a slice's module declares. */
function declaredRequests(): string[] {
  // The pattern allows no dot before the ending, so test files such as x.test.ts are left out,
  // while files in subfolders are taken in.
  const modules = ['state', 'core/session', 'core/startup'].flatMap((folder) => {
    const path = join(__dirname, '../..', folder);
    return readdirSync(path, { recursive: true, encoding: 'utf8' })
      .filter((file) => /^[^.]+\.ts$/.test(file))
      .map((file) => jest.requireActual<Record<string, object>>(join(path, file)));
  });
  // Picks exports by name, ending in Types or TypesOld, and reads the action types from their
  // keys. The set removes types declared in more than one table.
  const tables = modules.flatMap(Object.entries).filter(([name]) => /Types(Old)?$/.test(name));
  return [...new Set(tables.flatMap(([, types]) => Object.keys(types)))].filter((type) =>
    type.endsWith('_REQUEST'),
  );
}

/**
 * Lists raised flags as slice and field, for example profile.isFetching. The prefix also catches
 * longer names such as isFetchingCurrentSession.
 */
const runningIn = (state: RootState) =>
  Object.entries(state).flatMap(([key, slice]) =>
    Object.entries(slice).flatMap(([field, value]) =>
      field.startsWith('isFetching') && value ? `${key}.${field}` : [],
    ),
  );

it('has a slice for every request, and a worker that ends it there', async () => {
  jest.spyOn(crashReporter, 'captureError').mockImplementation(() => {});
  // Answers whatever endpoint a worker asks for with a refusal, so each worker takes its failure
  // path without a network.
  const refusing = new Proxy({}, { get: () => async () => ({ ok: false }) }) as Endpoints;
  const unheard: string[] = [];
  const unended: string[] = [];
  const workers = Object.assign({}, ...Object.values(bindings));

  for (const type of declaredRequests()) {
    const action = { type, data: { email: 'a@example.com', username: 'a', access_token: TOKEN } };
    // Starts from a signed-in state, built afresh for each type so that no request affects the
    // next.
    const before = reducers(undefined, LoginActions.loginEmailSuccess({ data: { access_token: TOKEN } }));
    let state = reducers(before, action);
    // The same object coming back means that no slice reacted to the request.
    if (state === before) unheard.push(type);
    // Only flags that this request raised are held against it later.
    const raised = runningIn(state).filter((flag) => !runningIn(before).includes(flag));

    const dispatch = (put: Action) => {
      state = reducers(state, put);
    };
    const worker = workers[type];
    // Runs the worker without a store: what it puts goes through the reducers into the local
    // state, and what it selects reads that same state. A type without a worker keeps its flag and
    // lands in unended.
    const io = { dispatch, getState: () => state };
    if (worker) await runSaga(io, () => worker(refusing, action as never)).toPromise();
    if (runningIn(state).some((flag) => raised.includes(flag))) unended.push(type);
  }

  expect(unheard).toEqual([]);
  // No worker is meant for these: the refresh ends its own request, and nothing sends the other two.
  expect(unended.sort()).toEqual([
    'GET_CURRENT_SESSION_REQUEST',
    'NEW_STORES_REQUEST',
    'REFRESH_TOKEN_REQUEST',
  ]);
});

it("takes a guest's searches into the sign-in, but no prices, and nothing out of it", () => {
  const answer = { data: [{ title: 'Retail' }] };
  const steps = [
    LastSearchActions.lastSearchSuccess(['kipas']),
    { type: TodaysDealTypes.TODAYS_DEAL_SUCCESS, payload: answer },
    LoginActions.loginEmailSuccess({ data: { access_token: TOKEN } }),
    LoginActions.loginEmailSuccess({ data: null }),
  ];
  // Replays a longer prefix from scratch each time: index 0 covers the first step, index 3 all
  // four.
  const seen = steps.map((_, index) => {
    const { lastSearch, todaysDeal } = steps.slice(0, index + 1).reduce(reducers, undefined) as RootState;
    return [lastSearch.payload.length, todaysDeal.payload.data.length];
  });

  // Each row holds the counts of searches and deals. The sign-in in the third row clears the deal
  // but keeps the search; the null session in the fourth clears the search too.
  expect(seen).toEqual([
    [1, 0],
    [1, 1],
    [1, 0],
    [0, 0],
  ]);
});

it.each([
  ['sign-out', { access_token: TOKEN }, null],
  ['sign-in', null, { access_token: TOKEN }],
])('a request outlasts a %s only in a slice that does, and ends there', async (_case, before, after) => {
  // Collects one function per pending call, so the test decides when the answers arrive.
  const answers: (() => void)[] = [];
  const hanging = new Proxy(
    {},
    { get: () => () => new Promise((resolve) => answers.push(() => resolve({ ok: false }))) },
  ) as Endpoints;
  const workers = createSagaMiddleware();
  const store = configureStore({ reducer: reducers, middleware: () => new Tuple(workers), devTools: false });
  bindStore(store);
  workers.run(root, hanging);
  store.dispatch(LoginActions.loginEmailSuccess({ data: before }));
  // Starts the requests under the first session, and the next dispatch switches the session while
  // they are still unanswered.
  for (const type of Object.values(stateBindings).flatMap(Object.keys)) store.dispatch({ type, data: {} });

  store.dispatch(LoginActions.loginEmailSuccess({ data: after }));
  // Taken after the switch and before any answer, so later differences come from the answers
  // alone.
  const changed = store.getState();
  for (const answer of answers) answer();
  // A timer runs after the queued promise callbacks, which gives the workers time to finish.
  await new Promise((resolve) => setTimeout(resolve));

  const answered = Object.entries(store.getState()).filter(
    ([key, slice]) => slice !== changed[key as keyof RootState],
  );
  // Reduces a flag to its slice name: profile.isFetching becomes profile.
  const stillRan = runningIn(changed).map((flag) => flag.split('.')[0]);
  // Equality checks both directions: a slice that was reset must ignore the late answer, and one
  // still running must receive it.
  expect(answered.map(([key]) => key).sort()).toEqual([...new Set(stillRan)].sort());
  expect(runningIn(store.getState())).toEqual([]);
});

it('keeps its workers running after one of them throws', async () => {
  const captureError = jest.spyOn(crashReporter, 'captureError').mockImplementation(() => {});
  const { store } = createStore(reducers);

  // Sent without data, which makes a worker throw. The second request then has to end as usual,
  // which it could not if the error had stopped the other workers.
  store.dispatch({ type: 'SIGN_UP_REQUEST' });
  store.dispatch(AppStatusActions.appStatusRequest());

  expect(captureError).toHaveBeenCalled();
  // The lost call is sent again twice.
  await waitFor(() => expect(store.getState().appStatus.isFetching).toBe(false));
});

describe('after a run that was quit in the middle of things', () => {
  // Leaves a disk with a token, a production flag set to false and two requests still running at
  // the quit. The tests below measure against these values.
  beforeEach(async () => {
    phone.reset();
    const { store, quit } = await launch();
    store.dispatch(LoginActions.loginEmailSuccess({ data: { access_token: TOKEN } }));
    store.dispatch(AppConfigActions.setProduction(false));
    store.dispatch(AppStatusActions.appStatusSuccess({ data: { site_status: 'online' } }));
    store.dispatch(CognitoSignInActions.getCurrentSessionRequest());
    store.dispatch(ProfileActions.getProfileRequest());
    await quit();
  });

  it('restores the persisted slices only, at rest, from encrypted storage', async () => {
    // Looks at the raw disk content, beneath the storage layer that decrypts it.
    expect(phone.disk.get('primary')).not.toContain(TOKEN);

    const state = await stateAfterLaunch();

    expect(LoginSelectors.getLoginToken(state)).toBe(TOKEN);
    expect(selectIsProduction(state)).toBe(false);
    // The app status was set but is not persisted, and the two requests had raised flags that must
    // not come back, as no worker would lower them.
    expect(state).toMatchObject({
      appStatus: { payload: null },
      profile: { isFetching: false },
      cognitoSignIn: { isFetchingCurrentSession: false },
    });
  });

  // A different or absent version discards the stored state, whereas a version that cannot be read
  // keeps it. In each case the current version is on disk afterwards.
  it.each([
    ['another layout version', () => storage.setItem('reducerVersion', '1.3.5'), null],
    ['no layout version', () => storage.removeItem('reducerVersion'), null],
    ['an unreadable layout version', () => phone.disk.set('reducerVersion', 'garbage'), TOKEN],
    ['unreadable state', () => phone.disk.set('primary', 'garbage'), null],
  ])('starts with %s', async (_, damage, token) => {
    await damage();

    expect(LoginSelectors.getLoginToken(await stateAfterLaunch())).toBe(token);
    expect(await storage.getItem('reducerVersion')).toBe('1.3.6');
  });

  // A fault names a storage method, optionally with a single key, so reads of the state and of the
  // version can fail separately.
  it.each([[['getItem', 'getAllKeys']], [['getItem primary']], [['getItem reducerVersion']]])(
    'loses nothing to a start at which %j fails',
    async (faults) => {
      phone.diskFaults = faults;
      const { store, quit } = await launch();
      // Changes the state after the failed read. Were this run's state written over the stored
      // one, the token would be gone at the next start.
      store.dispatch(CartOwnerIdActions.cartOwnerIdResponse('a-guest'));
      await quit();
      phone.diskFaults = [];

      expect(LoginSelectors.getLoginToken(await stateAfterLaunch())).toBe(TOKEN);
    },
  );

  // Sends the session as the first action after the restore; a null session is a sign-out.
  async function runWith(faults: string[], session: LoginBody['data']) {
    phone.diskFaults = faults;
    const { quit } = await launch(LoginActions.loginEmailSuccess({ data: session }));
    await quit();
    phone.diskFaults = [];
  }

  // Unlike the guest's change above, a new sign-in does replace the stored state after a failed
  // read.
  it('keeps a sign-in that follows a failed read, for which a lost key may be replaced', async () => {
    const recoverKey = jest.spyOn(storage, 'recoverKey');
    await runWith(['getItem'], { access_token: 'next' });

    expect(recoverKey).toHaveBeenCalledTimes(1);
    expect(LoginSelectors.getLoginToken(await stateAfterLaunch())).toBe('next');
  });

  // When the new state cannot be written, the old entry has to go as well, or the next start would
  // restore the previous member's token.
  it.each([
    ['logout', ['setItem'], null],
    ['sign-in', ['getItem', 'setItem'], { access_token: 'next' }],
  ])('leaves the last member off the disk when a %s cannot be written', async (_, faults, session) => {
    await runWith(faults, session);

    expect(phone.disk.has('primary')).toBe(false);
  });

  it('drops a malformed slice and keeps the others', async () => {
    // The stored entry is JSON whose values are themselves JSON strings, one per slice, which is
    // why the malformed ones are written as strings.
    const stored = JSON.parse((await storage.getItem('primary')) ?? '');
    const malformed = { cart: '{"payload":7}', appConfig: 'null', profile: '{"payload":{"data":{}}}' };
    await storage.setItem('primary', JSON.stringify({ ...stored, ...malformed }));

    const state = await stateAfterLaunch();

    expect(state.cart.payload).toEqual([]);
    expect(state.profile.payload.data).toBeNull();
    // True is the default. The setup had stored false, so this shows that the slice was dropped
    // and not restored.
    expect(selectIsProduction(state)).toBe(true);
    expect(LoginSelectors.getLoginToken(state)).toBe(TOKEN);
  });
});
