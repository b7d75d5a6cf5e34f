import { demoMember } from '@sandbox/shop/members';
import { currentRoute, renderHookWithApp, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
import { useProfileUpdateEmail } from '@/features/member/useProfileUpdate';
import { VerifyState } from '@/navigation/params/account';
import { VerifyPhoneNumberScreen } from './VerifyPhoneNumberScreen';

const sandbox = setUpSandbox();
const PATIENTLY = { timeout: 10_000 };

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
  await screen.findByText(/^Kirim Ulang OTP \(\d+\)$/, {}, PATIENTLY);

  // No timer runs while a phone has the application in the background.
  const now = Date.now;
  jest.spyOn(Date, 'now').mockImplementation(() => now() + 60_000);
  await screen.findByText('Kirim Ulang OTP', {}, PATIENTLY);

  fireEvent.changeText(screen.getByTestId('textInput'), sandbox.shop.outbox.at(-1)?.code);
  await screen.findByText('Ditolak', {}, PATIENTLY);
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
  await screen.findByText(/^Terjadi kesalahan/, {}, PATIENTLY);

  fireEvent.press(screen.getByText('Kirim Ulang OTP'));
  await screen.findByText(/^Batas kirim kode OTP 3 kali/, {}, PATIENTLY);
  expect(sandbox.calls('CreateMemberOtp')).toHaveLength(1);
});

test('an e-mail address that is not confirmed yet stays out of the member record', async () => {
  await signIn();
  const onSuccess = jest.fn();
  const { result } = renderHookWithApp(() => ({
    member: useCurrentAuthenticatedMemberViewModel(),
    update: useProfileUpdateEmail({ onSuccess }),
  }));
  act(() => result.current.member[0]());
  await waitFor(() => expect(result.current.member[1].data).toBeDefined(), PATIENTLY);

  await act(() => result.current.update[0]({ email: 'baru@example.com', password: 'belanja123' }));
  await waitFor(() => expect(onSuccess).toHaveBeenCalledWith(expect.stringContaining('baru@example.com')));
  expect(result.current.member[1].data?.email).toBe('budi@example.com');
});
