import { revokeRefreshTokens } from '@sandbox/shop/tokens';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AkunSayaScreen } from './AkunSayaScreen';

const sandbox = setUpSandbox();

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
