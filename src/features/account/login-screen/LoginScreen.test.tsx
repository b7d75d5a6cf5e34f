/*
 * Runs the login screen against a sandboxed service and checks what happens when answers arrive
 * late or other screens lie on top. Faults added to the sandbox hold a call back or refuse it,
 * which lets each test fix the order of events. The outcome is read from the current route, the
 * store and what is on screen.
 */
import { app, currentRoute, renderWithApp, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LoginSelectors } from '@/core/session/login';
import { SignInFinisher } from '@/features/member/SignInFinisher';
import { navigator } from '@/navigation/navigator';
import { LoginScreen } from './LoginScreen';

const sandbox = setUpSandbox();

// Both cases push a screen while the sign-in is still pending. A registration is closed together
// with the login screen, whereas any screen outside that flow must stay until it is left.
test.each([
  ['closes the registration that was opened from it', 'RegisterScreen', 'BERANDA'],
  ['leaves alone what a link has opened', 'CustomerServiceScreen', 'CustomerServiceScreen'],
] as const)('a late sign-in %s', async (_case, onTop, expected) => {
  const onLoginSuccess = jest.fn();
  renderWithApp(<LoginScreen />, { route: ['LoginScreen', { quickLogin: true, onLoginSuccess }] });
  fireEvent.changeText(screen.getByTestId('txtEmail'), 'budi@example.com');
  fireEvent.changeText(screen.getByTestId('txtPassword'), 'belanja123');
  const release = sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold' });
  fireEvent.press(screen.getByTestId('btnSignIn'));
  // The call must have gone out before the push, or the sign-in would not be late.
  await waitFor(() => expect(sandbox.calls('InitiateAuth')).toHaveLength(1));
  act(() => navigator.push(onTop));
  release();

  await until(LoginSelectors.isSignedIn);
  await waitFor(() => expect(currentRoute()?.routeName).toBe(expected));
  // For the registration the two names differ and the test ends here. In the other case the login
  // screen is still beneath, so its callback must wait until the top screen is popped.
  if (onTop !== expected) return;
  expect(onLoginSuccess).not.toHaveBeenCalled();
  act(() => navigator.pop());
  await waitFor(() => expect(currentRoute()?.routeName).toBe('BERANDA'));
  expect(onLoginSuccess).toHaveBeenCalledTimes(1);
  expect(app.state.nav.routes).toHaveLength(1);
});

/** Gives the link with which the hosted page answers for a linked account. */
async function openHostedPage() {
  renderWithApp(
    <>
      <SignInFinisher />
      <LoginScreen />
    </>,
    { route: ['LoginScreen', { quickLogin: true }] },
  );
  fireEvent.press(screen.getByTestId('btnSignInGoogle'));
  await waitFor(() => expect(currentRoute()?.routeName).toBe('WebViewAuthScreen'));
  const { url = '' } = (currentRoute()?.params ?? {}) as { url?: string };
  // The page is fetched as text and the link read from its markup, where the ampersands are
  // written as &#38; and have to be turned back. If no link is found, the result is an empty
  // string.
  const page = await act(async () => (await fetch(url)).text());
  return /"hostedLinked" href="([^"]+)"/.exec(page)?.[1]?.replaceAll('&#38;', '&') ?? '';
}

test('the form waits for a social sign-in whose page was closed before its linked account was found', async () => {
  const answer = await openHostedPage();
  // Holding this call leaves the social sign-in unfinished while the hosted page is closed. The
  // login screen is then in front again and has to show the loading modal.
  const release = sandbox.faults.add({ call: '*inkedEmailBySocialAccount', mode: 'hold' });
  act(() => phone.openLink(answer));
  await waitFor(() => expect(sandbox.calls('*inkedEmailBySocialAccount')).toHaveLength(1));
  act(() => navigator.goBack());
  expect(screen.getByTestId('loadingModal')).toBeOnTheScreen();

  release();
  await until(LoginSelectors.isSignedIn);
  await waitFor(() => expect(currentRoute()?.routeName).toBe('BERANDA'));
});

// The error code is the one a wrong password gives too, so this covers the case where it must not
// end up under the form's fields.
test('a linked account that is refused is told of over its page, and not in the form beneath', async () => {
  const answer = await openHostedPage();
  sandbox.faults.add({
    call: 'RespondToAuthChallenge',
    mode: 'refuse',
    code: 'NotAuthorizedException',
    message: 'Incorrect username or password.',
  });
  act(() => phone.openLink(answer));
  // The dialog belongs to the login screen, which lies beneath the hosted page, so the query has
  // to include hidden elements. Pressing the button must lead back to the login screen.
  fireEvent.press(await screen.findByTestId('btnPositive', { includeHiddenElements: true }));
  await waitFor(() => expect(currentRoute()?.routeName).toBe('LoginScreen'));
});
