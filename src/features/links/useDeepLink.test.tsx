/*
 * Runs the link hooks in a rendered app, with a simulated phone that delivers the links and a
 * sandbox that records the server calls. `Listener` takes links in and `Home` opens the translated
 * ones, so leaving `Home` out keeps a link pending.
 */
import { app, currentRoute, renderWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { storage } from '@/platform/storage';
import { DeeplinkContextProvider } from './DeeplinkContext';
import { useDeepLink } from './useDeepLink';
import { useOpenPendingLink } from './useOpenPendingLink';

const SITE = 'https://www.torvakstore.com';

const sandbox = setUpSandbox();

function Listener() {
  useDeepLink();
  return null;
}

function Home() {
  useOpenPendingLink();
  return null;
}

const start = ({ hasHome = true } = {}) =>
  renderWithApp(
    <DeeplinkContextProvider>
      <Listener />
      {hasHome && <Home />}
    </DeeplinkContextProvider>,
  );

/**
 * Two nulls mean that no link is waiting, neither its address nor its translation.
 */
const stored = () => Promise.all([storage.getItem('deeplink'), storage.getItem('deeplinkData')]);

// The first run has no `Home`, so the translated link stays in storage for the second.
test('a link that was translated but not opened is opened once after the next start', async () => {
  phone.launchLink = `${SITE}/best-buy`;
  const firstRun = start({ hasHome: false });
  await waitFor(async () => expect(await stored()).not.toContain(null));
  firstRun.unmount();

  // Without a launch link, the second start can know the link from storage alone. Two routes at
  // the end show that the list was pushed once.
  phone.launchLink = null;
  start();
  await until(() => currentRoute()?.routeName === 'ProductListScreen2');
  await waitFor(async () => expect(await stored()).toEqual([null, null]));
  expect(app.state.nav.routes).toHaveLength(2);
});

// The columns are the member, the link, and the route with its parameters. No member means a
// visitor, whom the e-mail link sends to the login first.
test.each([
  [undefined, `${SITE}/auth/password-recovery/a%2B=`, 'ResetPasswordScreen', { resetCode: 'a%2B=' }],
  [undefined, `${SITE}/member/update_email/a1`, 'LoginScreen', { quickLogin: true }],
  ['verified', `${SITE}/member/update_email/a1`, 'EditProfileScreen', { resetCode: 'a1' }],
  ['unverified', `${SITE}/member/verification/a1`, 'EmailVerificationScreen', { urlCode: 'a1' }],
  ['verified', `${SITE}/member/account_activation/a1`, 'BERANDA', { alreadyVerify: true }],
  [undefined, 'torvak://member/cg_callback?code=1', 'BERANDA', undefined],
] as const)(
  'for the member %s, %s leads to %s without a translation',
  async (member, link, routeName, params) => {
    if (member) await signIn(member);
    start();
    await act(async () => phone.openLink(link));

    expect(currentRoute()).toMatchObject({ routeName, ...(params && { params }) });
    expect(await stored()).toEqual([null, null]);
    expect(sandbox.calls('POST */deeplink')).toEqual([]);
  },
);
