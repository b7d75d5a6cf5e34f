import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { demoMember } from '@sandbox/shop/members';
import { currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUrlCode } from '@/features/links/linkParsing';
import { push } from '@/platform/push';
import { DeleteAccountConfirmScreen } from './DeleteAccountConfirmScreen';

const sandbox = setUpSandbox();

test('a deleted account cannot be called back while the logout waits for the push token', async () => {
  await signIn();
  sendAccountLink(sandbox.shop, 'delete', demoMember(sandbox.shop, 'verified'));
  const code = getUrlCode(sandbox.shop.outbox.at(-1)?.link ?? '');
  let giveToken = (_token: string) => {};
  phone.pushToken = new Promise((resolve) => {
    giveToken = resolve;
  });
  const getToken = jest.spyOn(push, 'getToken');
  renderWithApp(<DeleteAccountConfirmScreen />, { route: ['DeleteAccountConfirmScreen', { code }] });

  fireEvent.press(await screen.findByText('Ya, Hapus Akun'));
  await waitFor(() => expect(getToken).toHaveBeenCalled());
  expect(screen.getByRole('button', { name: 'Tidak' })).toBeDisabled();

  giveToken('token');
  await waitFor(() => expect(currentRoute()?.params).toEqual({ deleteAccountSuccess: true }));
});
