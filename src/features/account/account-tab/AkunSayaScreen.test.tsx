/*
 * Renders the account tab in the app against a sandboxed shop and checks how a logout ends and
 * when a failed profile load is reported. The cases set up awkward timings by hand, with revoked
 * tokens, a pending push token and a held logout call, and then read the current route and the
 * dialogs.
 */
import { revokeRefreshTokens } from '@sandbox/shop/tokens';
import { app, currentRoute, renderWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LoginSelectors } from '@/core/session/login';
import { LogoutActions } from '@/core/session/logout';
import { navigator } from '@/navigation/navigator';
import { ProfileActions } from '@/state/member/profile';
import { AkunSayaScreen } from './AkunSayaScreen';

const sandbox = setUpSandbox();
// One case below switches to fake timers. The real ones come back after each test, so a failure
// there cannot leave the later tests on the fake clock.
afterEach(() => jest.useRealTimers());

test('a logout of a session that is over already ends on the login screen too', async () => {
  await signIn();
  renderWithApp(<AkunSayaScreen />, { route: ['AKUN'] });
  fireEvent.press(await screen.findByText('Log out'));
  await screen.findByText('Atur PIN Deposit');
  revokeRefreshTokens(sandbox.shop);

  fireEvent.press(screen.getByText('Keluar'));

  await waitFor(() => expect(sandbox.calls('POST */users/logout')).toMatchObject([{ status: 401 }]));
  await waitFor(() => expect(currentRoute()?.routeName).toBe('LoginScreen'));
  expect(app.state.login.payload.data).toBeNull();
  expect(screen.queryByTestId('alertDialog')).toBeNull();
});

test('a logout that waits for the push token cannot be called off', async () => {
  let giveToken = (_token: string) => {};
  phone.pushToken = new Promise((resolve) => {
    giveToken = resolve;
  });
  await signIn();
  renderWithApp(<AkunSayaScreen />, { route: ['AKUN'] });
  fireEvent.press(await screen.findByText('Log out'));
  fireEvent.press(screen.getByText('Keluar'));

  // Cancel has no handler while the logout is busy, so this press must leave the modal up until
  // the token arrives.
  fireEvent.press(screen.getByText('Batal'));
  expect(screen.getByText('Batal')).toBeTruthy();
  giveToken('token');
  await waitFor(() => expect(currentRoute()?.routeName).toBe('LoginScreen'));
});

test.each([
  ['leads from the home to the login', 'BERANDA', 'LoginScreen'],
  ['leaves a customer alone who has opened another tab', 'KATEGORI', 'KATEGORI'],
] as const)("a deleted account's late logout %s", async (_case, tab, expected) => {
  await signIn();
  renderWithApp(<AkunSayaScreen />, { route: ['AKUN'] });
  // Held open so that the logout is still fetching when the sign-in ends, which is the condition
  // on which useLoginAfterLogout notes a move to the login as due.
  const release = sandbox.faults.add({ call: 'POST */users/logout', mode: 'hold' });
  const access_token = LoginSelectors.getLoginToken(app.state) ?? '';
  jest.useFakeTimers({ advanceTimers: true, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  act(() => {
    app.dispatch(LogoutActions.logoutRequest({ data: { device_id: 'phone' }, access_token }));
    app.dispatch(CognitoSignOutActions.signOutRequest());
    navigator.navigate(tab);
  });

  release();
  await until(({ logout }) => logout.isFetching === false);
  // The home still shows its message.
  expect(currentRoute()?.routeName).toBe(tab);
  // Matches the 3000 ms that useLoginAfterLogout waits. At its end the open tab decides: BERANDA
  // leads on to the login, KATEGORI stays.
  act(() => jest.advanceTimersByTime(3000));
  expect(currentRoute()?.routeName).toBe(expected);
});

test('tells of a failed profile load only if the customer pulled for it', async () => {
  await signIn();
  renderWithApp(<AkunSayaScreen />, { route: ['AKUN'] });
  await screen.findByText('Atur PIN Deposit');
  sandbox.faults.add({ call: 'GET /v1.6/users/me/profile', mode: 'html' });

  // What follows a write of another screen.
  app.dispatch(ProfileActions.getProfileRequest());
  await until(({ profile }) => profile.isFailure && !profile.isFetching);
  expect(screen.queryByTestId('alertDialog')).toBeNull();

  const { refreshControl } = screen.UNSAFE_getByType(ScrollView).props;
  // Calls the handler directly in place of a pull gesture. It marks the load as a refresh, which
  // is what lets useRefreshAlert report the failure, and one dialog means it is told once.
  act(() => refreshControl.props.onRefresh());
  expect(await screen.findAllByTestId('alertDialog')).toHaveLength(1);
});
