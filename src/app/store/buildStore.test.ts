import { phone } from '@test/sdk/phone';
import { waitFor } from '@testing-library/react-native';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { LoginActions, LoginSelectors } from '@/core/session/login';
import { AppStatusActions } from '@/core/startup/appStatus';
import { AppConfigActions, selectIsProduction } from '@/core/store/appConfig';
import { crashReporter } from '@/platform/crashReporter';
import { storage } from '@/platform/storage';
import { ProfileActions } from '@/state/member/profile';
import { buildStore, createStore } from './buildStore';
import { reducers } from './reducers';
import { bindings } from './root';

const TOKEN = 'secret-access-token';

async function launch() {
  const { store, persistor, rootTask } = buildStore();
  await waitFor(() => expect(persistor?.getState().bootstrapped).toBe(true));
  const quit = async () => {
    rootTask.cancel();
    await persistor?.flush();
    persistor?.pause();
  };
  return { store, quit };
}

async function stateAfterLaunch() {
  const { store, quit } = await launch();
  await quit();
  return store.getState();
}

it('has every slice and binding', () => {
  expect(Object.keys(reducers(undefined, { type: 'ANY' }))).toHaveLength(61);
  expect(Object.keys(bindings)).toHaveLength(74);
});

it('keeps its workers running after one of them throws', async () => {
  const captureError = jest.spyOn(crashReporter, 'captureError').mockImplementation(() => {});
  const { store } = createStore(reducers);

  store.dispatch({ type: 'SIGN_UP_REQUEST' });
  store.dispatch(AppStatusActions.appStatusRequest());

  expect(captureError).toHaveBeenCalled();
  await waitFor(() => expect(store.getState().appStatus.isFetching).toBe(false));
});

describe('after a run that was quit in the middle of things', () => {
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
    expect(phone.disk.get('primary')).not.toContain(TOKEN);

    const state = await stateAfterLaunch();

    expect(LoginSelectors.getLoginToken(state)).toBe(TOKEN);
    expect(selectIsProduction(state)).toBe(false);
    expect(state).toMatchObject({
      appStatus: { payload: null },
      profile: { isFetching: false },
      cognitoSignIn: { isFetchingCurrentSession: false },
    });
  });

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

  it('drops a malformed slice and keeps the others', async () => {
    const stored = JSON.parse((await storage.getItem('primary')) ?? '');
    await storage.setItem('primary', JSON.stringify({ ...stored, cart: '{"payload":7}', appConfig: 'null' }));

    const state = await stateAfterLaunch();

    expect(state.cart.payload).toEqual([]);
    expect(selectIsProduction(state)).toBe(true);
    expect(LoginSelectors.getLoginToken(state)).toBe(TOKEN);
  });
});
