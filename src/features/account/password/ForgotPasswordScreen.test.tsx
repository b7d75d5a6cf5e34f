/*
 * Drives the two password screens against a sandbox shop that records each call and can hold one
 * back or lose its answer. The tests share that one sandbox, so a fault is added just before the
 * press it is meant for.
 */
import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { demoMember } from '@sandbox/shop/members';
import { currentRoute, renderWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getUrlCode } from '@/features/links/linkParsing';
import { navigator } from '@/navigation/navigator';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';
import { ResetPasswordScreen } from './ResetPasswordScreen';

const sandbox = setUpSandbox();

test('a late answer leaves the form alone that the mailed link has opened meanwhile', async () => {
  renderWithApp(<ForgotPasswordScreen />, { route: ['ForgotPasswordScreen'] });
  fireEvent.changeText(screen.getByLabelText('Email'), 'budi@example.com');
  const release = sandbox.faults.add({ call: 'ForgotPassword', mode: 'hold' });
  fireEvent.press(screen.getByText('Kirim'));
  await waitFor(() => expect(sandbox.calls('ForgotPassword')).toHaveLength(1));
  act(() => navigator.push('ResetPasswordScreen', { resetCode: 'code' }));
  // Let go only after the reset form has been pushed, so that the answer arrives while the asking
  // screen is covered.
  release();

  // The button lies under the pushed screen, hence the hidden elements; once it is enabled, the
  // request has ended.
  await waitFor(() => expect(screen.getByText('Kirim', { includeHiddenElements: true })).toBeEnabled());
  // Outlasts the 500 ms by which the hook delays its report, or the missing dialog would prove
  // nothing.
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  expect(screen.queryByTestId('messageDialog')).toBeNull();
  act(() => navigator.pop());
  await screen.findByTestId('messageDialog');
  fireEvent.press(screen.getByText('OK'));
  expect(currentRoute()?.routeName).toBe('BERANDA');
});

function openReset() {
  const member = demoMember(sandbox.shop, 'verified');
  sendAccountLink(sandbox.shop, 'password_recovery', member);
  const resetCode = getUrlCode(sandbox.shop.outbox.at(-1)?.link ?? '');
  renderWithApp(<ResetPasswordScreen />, { route: ['ResetPasswordScreen', { resetCode }] });
  fireEvent.changeText(screen.getByLabelText('Password Baru'), 'sandi-baru');
  return member;
}

test('an impatient press cannot use up the code again, which would report a new password as refused', async () => {
  openReset();
  // The callback runs again until its last lookup succeeds, so it keeps pressing for as long as no
  // dialog is up.
  await waitFor(() => {
    const button = screen.queryByText('Konfirmasi');
    if (button && !screen.queryByTestId('messageDialog')) fireEvent.press(button);
    screen.getByText('Buat Password Baru Berhasil');
  });
  expect(sandbox.calls('resetMemberPassword')).toHaveLength(1);
});

test('a new password whose answer was lost is not called failed', async () => {
  const member = openReset();
  sandbox.faults.add({ call: 'resetMemberPassword', mode: 'loseAnswer' });
  fireEvent.press(screen.getByText('Konfirmasi'));

  await screen.findByText(/^Password Anda mungkin sudah berubah/);
  // The shop did take the new password, which is why the text may not speak of a failure.
  expect(member.password).toBe('sandi-baru');
});
