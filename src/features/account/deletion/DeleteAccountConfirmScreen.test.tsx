import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { CognitoSignInActions } from '@/core/session/cognitoSignIn';
import { LoginSelectors } from '@/core/session/login';
import { getUrlCode } from '@/features/links/linkParsing';
import { SessionExpiredAlert } from '@/features/member/SessionExpiredAlert';
import { navigationRef, navigator } from '@/navigation/navigator';
import { push } from '@/platform/push';
import { CartActions } from '@/state/cart/cart';
import { LastSearchActions } from '@/state/catalogue/lastSearch';
import { DeleteAccountConfirmScreen } from './DeleteAccountConfirmScreen';

const sandbox = setUpSandbox();

const CONFIRM = 'ConfirmDeleteAuthenticatedMember';

beforeEach(() => signIn());

async function confirmDeletion() {
  sendAccountLink(sandbox.shop, 'delete', demoMember(sandbox.shop, 'verified'));
  const code = getUrlCode(sandbox.shop.outbox.at(-1)?.link ?? '');
  renderWithApp(
    <>
      <DeleteAccountConfirmScreen />
      <SessionExpiredAlert />
    </>,
    { route: ['DeleteAccountConfirmScreen', { code }] },
  );
  fireEvent.press(await screen.findByText('Ya, Hapus Akun'));
}

const isSignedIn = () => LoginSelectors.isSignedIn(app.state);

test('a deletion cannot be left, except for an expired session, and signs out even then', async () => {
  app.dispatch(LastSearchActions.lastSearchSuccess(['kipas']));
  const release = sandbox.faults.add({ call: CONFIRM, mode: 'hold' });
  await confirmDeletion();
  await waitFor(() => expect(sandbox.calls(CONFIRM)).toHaveLength(1));
  fireEvent.press(screen.getByTestId('btnBack'));
  act(() => navigator.navigate('BERANDA'));
  expect(currentRoute()?.routeName).toBe('DeleteAccountConfirmScreen');
  expect(navigationRef.getCurrentOptions()).toMatchObject({ gestureEnabled: false });

  act(() => void app.dispatch(CognitoSignInActions.getCurrentSessionError()));
  // A further refusal lowers the flag again.
  act(() => void app.dispatch(CognitoSignInActions.getCurrentSessionRequest()));
  fireEvent.press(screen.getByText('Login'));
  expect(app.state.nav.routes.map(({ routeName }) => routeName)).toEqual(['TabBarScreen', 'LoginScreen']);
  release();
  await waitFor(() => expect(isSignedIn()).toBe(false));
  expect(app.state.lastSearch.payload).toEqual([]);
});

test('an account is deleted while the cart cannot be read, with the goods that the phone knows of', async () => {
  app.dispatch(CartActions.cartResponse([{ productSKU: { id: SAMPLE_SKUS.plain }, quantity: 2 }]));
  sandbox.faults.add({ call: 'currentCart', mode: 'refuse' });
  await confirmDeletion();
  await waitFor(() => expect(currentRoute()?.params).toEqual({ deleteAccountSuccess: true }));
  expect(sandbox.calls('deleteItemsFromCart')).toMatchObject([{ body: { productIds: SAMPLE_SKUS.plain } }]);
});

test('after a lost answer the member is signed out, and told neither "deleted" nor "cancelled"', async () => {
  sandbox.faults.add({ call: CONFIRM, mode: 'loseAnswer' });
  await confirmDeletion();
  await screen.findByText(/^Akun Anda mungkin sudah dihapus/);
  await waitFor(() => expect(isSignedIn()).toBe(false));
  fireEvent.press(screen.getByText('OK'));
  await waitFor(() => expect(currentRoute()?.routeName).toBe('BERANDA'));
  expect(currentRoute()?.params).toBeUndefined();
});

test('a deleted account cannot be called back while the logout waits for the push token', async () => {
  let giveToken = (_token: string) => {};
  phone.pushToken = new Promise((resolve) => {
    giveToken = resolve;
  });
  const getToken = jest.spyOn(push, 'getToken');
  await confirmDeletion();
  await waitFor(() => expect(getToken).toHaveBeenCalled());
  expect(screen.getByRole('button', { name: 'Tidak' })).toBeDisabled();

  giveToken('token');
  await waitFor(() => expect(currentRoute()?.params).toEqual({ deleteAccountSuccess: true }));
});

test.each(['currentCart', 'deleteItemsFromCart'])(
  'no account is deleted when %s is answered two minutes after the press',
  async (call) => {
    fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 1 });
    const release = sandbox.faults.add({ call, mode: 'hold' });
    await confirmDeletion();
    await waitFor(() => expect(sandbox.calls(call)).toHaveLength(1));

    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
    release();
    await waitFor(() => expect(screen.getByRole('button', { name: 'Tidak' })).toBeEnabled());
    clock.mockRestore();
    expect(sandbox.calls(CONFIRM)).toHaveLength(0);
  },
);
