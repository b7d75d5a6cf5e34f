import { demoMember } from '@sandbox/shop/members';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { VerifyState } from '@/navigation/params/account';
import { VerifyPhoneNumberScreen } from './VerifyPhoneNumberScreen';

const sandbox = setUpSandbox();

afterEach(() => jest.restoreAllMocks());

function open(state: VerifyState, onVerifySuccess?: () => void) {
  renderWithApp(<VerifyPhoneNumberScreen />, {
    route: ['VerifyPhoneNumberScreen', { state, onVerifySuccess }],
  });
}

test('one code is sent, its count-down follows the clock, and a refused update sends no other', async () => {
  await signIn('unverifiedPhone');
  sandbox.faults.add({ call: 'updatePhoneMember', mode: 'refuse', code: 'REFUSED', message: 'Ditolak' });
  const onVerifySuccess = jest.fn();
  open(VerifyState.VerifyPhoneCode, onVerifySuccess);
  await screen.findByText(/^Kirim Ulang OTP \(\d+\)$/);

  // No timer runs while a phone has the application in the background.
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await screen.findByText('Kirim Ulang OTP');

  fireEvent.changeText(screen.getByTestId('textInput'), sandbox.shop.outbox.at(-1)?.code);
  await screen.findByText('Ditolak');
  expect(sandbox.shop.outbox.map(({ to }) => to)).toEqual([
    demoMember(sandbox.shop, 'unverifiedPhone').phone,
  ]);
  expect(onVerifySuccess).not.toHaveBeenCalled();
  expect(currentRoute()?.routeName).toBe('VerifyPhoneNumberScreen');
});

test('when the member record cannot be read, the screen says so and the resend button tries again', async () => {
  await signIn();
  sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'refuse', times: 1 });
  open(VerifyState.VerifyOldPhoneCode);
  await screen.findByText(/^Terjadi kesalahan/);

  fireEvent.press(screen.getByText('Kirim Ulang OTP'));
  await screen.findByText(/^Batas kirim kode OTP 3 kali/);
  expect(sandbox.calls('CreateMemberOtp')).toHaveLength(1);
});

test('the profile learns of the verified number, whoever opened the screen', async () => {
  await signIn('unverifiedPhone');
  open(VerifyState.VerifyPhoneCode);
  await screen.findByText(/^Kirim Ulang OTP \(\d+\)$/);

  fireEvent.changeText(screen.getByTestId('textInput'), sandbox.shop.outbox.at(-1)?.code);

  await waitFor(() => expect(app.state.profile.payload.data?.user.is_phone_verified).toBe(true));
});
