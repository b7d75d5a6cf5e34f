/*
 * Runs the app's state and network layers in a test without drawing a screen. Importing it
 * registers hooks: before each test they empty the storage, reset state that lives in modules and
 * build a new store and client, and after it they stop both. `app` looks through to whatever the
 * hooks built last. `signIn` and `until` drive that store by dispatching an action and then
 * waiting on the state.
 */
import type { Action } from '@reduxjs/toolkit';
import { DEMO_MEMBERS, type MemberKey } from '@sandbox/shop/members';
import { act, waitFor } from '@testing-library/react-native';
import { createStore } from '@/app/store/buildStore';
import { reducers } from '@/app/store/reducers';
import { BRANCH_HEADER, MemoizeKey } from '@/core/branch/MemoizeKey';
import { createClient } from '@/core/graphql/createClient';
import { IdentitySetup } from '@/core/identity/IdentitySetup';
import { api } from '@/core/rest/api';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import type { RootState } from '@/core/store/RootState';
import { navigator } from '@/navigation/navigator';
import { storage } from '@/platform/storage';
import { ProfileActions } from '@/state/member/profile';
import './patience';
import { phone } from './sdk/phone';

function start() {
  const { store, rootTask } = createStore(reducers);
  IdentitySetup.config(true, navigator.navigate);
  return { store, rootTask, client: createClient(store) };
}

/**
 * Unset until the first `beforeEach` has run, so `app` can be read only inside a test or a later
 * hook.
 */
let running: ReturnType<typeof start>;

beforeEach(async () => {
  // The last test's entries must be gone before `start()`, or the new store could pick them up.
  await Promise.all((await storage.getAllKeys()).map((key) => storage.removeItem(key)));
  phone.reset();
  MemoizeKey.clear();
  api.setHeader(BRANCH_HEADER, undefined);
  running = start();
});

afterEach(() => {
  running.rootTask.cancel();
  running.client.stop();
});

/** The real store with its workers and the real GraphQL client, new for each test of the importing file. */
export const app = {
  // Getters, because `running` is replaced for each test, and a plain property would be read once,
  // while the module loads and nothing is running.
  get store() {
    return running.store;
  },
  get client() {
    return running.client;
  },
  get state() {
    return running.store.getState();
  },
  // The inner `void` keeps the dispatch's result from `act`, which treats a returned promise
  // differently.
  dispatch: (action: Action) => void act(() => void running.store.dispatch(action)),
};

/** Waits until the store's state passes the test. */
export async function until(isReached: (state: RootState) => unknown): Promise<void> {
  // The throw of a failed `expect` is what makes `waitFor` look again.
  await waitFor(() => expect(isReached(app.state)).toBeTruthy(), { interval: 10 });
}

/** Signs a demo member in as the login screen does, and loads the profile. Needs `setUpSandbox()`. */
export async function signIn(key: MemberKey = 'verified', { withProfile = true } = {}): Promise<void> {
  const { email = '', password = '' } = DEMO_MEMBERS.find((member) => member.key === key) ?? {};
  app.dispatch(CognitoSignInActions.signInRequest({ username: email, password }));
  // Relies on the request having set `isFetching` by the time the dispatch returns, or the wait
  // would end at once.
  await until(({ cognitoSignIn }) => !cognitoSignIn.isFetching);
  expect(app.state.cognitoSignIn.error).toBeNull();
  if (!withProfile) return;

  app.dispatch(ProfileActions.getProfileRequest());
  await until(({ profile }) => !profile.isFetching);
  expect(app.state.profile.error).toBeNull();
}
