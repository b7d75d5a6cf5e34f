import { demoMember } from '@sandbox/shop/members';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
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

test('a code that was mailed still counts when the member comes back from the mail app', async () => {
  await signIn();
  sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'refuse', times: 1 });
  open(VerifyState.VerifyEmailCode);
  await screen.findByText(/^Terjadi kesalahan/);

  act(() => phone.setAppState('background'));
  act(() => phone.setAppState('active'));
  await screen.findByText(/budi@example.com/);
  await screen.findByText(/^Kirim Ulang OTP \(\d+\)$/);
  expect(sandbox.calls('CreateMemberOtpEmail')).toHaveLength(1);
});

test('the profile learns of the verified number, and the screen closes alone, when the member is back on it', async () => {
  await signIn('unverifiedPhone');
  open(VerifyState.VerifyPhoneCode);
  await screen.findByText(/^Kirim Ulang OTP \(\d+\)$/);

  const release = sandbox.faults.add({ call: 'updatePhoneMember', mode: 'hold' });
  fireEvent.changeText(screen.getByTestId('textInput'), sandbox.shop.outbox.at(-1)?.code);
  await waitFor(() => expect(sandbox.calls('updatePhoneMember')).toHaveLength(1));
  act(() => navigator.push('CustomerServiceScreen'));
  release();

  await waitFor(() => expect(app.state.profile.payload.data?.user.is_phone_verified).toBe(true));
  expect(currentRoute()?.routeName).toBe('CustomerServiceScreen');
  act(() => navigator.pop());
  await waitFor(() => expect(currentRoute()?.routeName).toBe('BERANDA'));
});

test('the member record decides whether an update without an answer has verified the number', async () => {
  await signIn('unverifiedPhone');
  const onVerifySuccess = jest.fn();
  open(VerifyState.VerifyPhoneCode, onVerifySuccess);
  await screen.findByText(/^Kirim Ulang OTP \(\d+\)$/);
  const enterCode = () =>
    fireEvent.changeText(screen.getByTestId('textInput'), sandbox.shop.outbox.at(-1)?.code);

  sandbox.faults.add({ call: 'updatePhoneMember', mode: 'drop', times: 1 });
  enterCode();
  await screen.findByText(/^Terjadi kesalahan/);
  expect(onVerifySuccess).not.toHaveBeenCalled();

  sandbox.faults.add({ call: 'updatePhoneMember', mode: 'loseAnswer', times: 1 });
  enterCode();
  await waitFor(() => expect(currentRoute()?.routeName).toBe('BERANDA'));
  expect(onVerifySuccess).toHaveBeenCalledTimes(1);
});
