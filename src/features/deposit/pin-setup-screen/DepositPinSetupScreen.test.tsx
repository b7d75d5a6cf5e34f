import { DEMO_PIN, sendPinCode, tradePinForToken } from '@sandbox/shop/deposit/pin';
import { demoMember } from '@sandbox/shop/members';
import { renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Feature } from '@/navigation/params/deposit';
import { DepositPinSetupScreen } from './DepositPinSetupScreen';

const sandbox = setUpSandbox();

beforeEach(() => signIn('verified'));

const type = (digits: string) => fireEvent.changeText(screen.getByTestId('textInput'), digits);

it('changes the PIN by the old one, refusing the same PIN and outlasting a failed save', async () => {
  const onSuccessListener = jest.fn();
  sandbox.faults.add({ call: 'AddPIN', mode: 'refuse', code: 'BUSY', message: 'Sibuk', times: 1 });
  renderWithApp(<DepositPinSetupScreen />, { route: ['DepositPinSetupScreen', { onSuccessListener }] });
  await screen.findByText('Masukkan PIN Lama Anda');
  type(DEMO_PIN);
  await screen.findByText('Buat PIN Baru Anda');
  type(DEMO_PIN);
  expect(screen.getByText('PIN baru tidak boleh sama dengan PIN lama.')).toBeTruthy();
  type('802461');
  type('802461');
  await screen.findByText('Sibuk');
  type('802461');
  type('802461');

  await waitFor(() => expect(onSuccessListener).toHaveBeenCalledWith('PIN Deposit Berhasil Diubah'));
  expect(
    tradePinForToken(sandbox.shop, demoMember(sandbox.shop, 'verified'), '802461', 'PIN_CREATE'),
  ).toBeTruthy();
  expect(sandbox.shop.outbox).toEqual([]);
});

it('starts over when the answer to the change is lost, and takes the new PIN as the old one', async () => {
  sandbox.faults.add({ call: 'AddPIN', mode: 'loseAnswer' });
  renderWithApp(<DepositPinSetupScreen />, { route: ['DepositPinSetupScreen'] });
  await screen.findByText('Masukkan PIN Lama Anda');
  type(DEMO_PIN);
  await screen.findByText('Buat PIN Baru Anda');
  type('802461');
  type('802461');

  await screen.findByText(/^PIN Anda mungkin sudah berubah/);
  expect(screen.getByText('Masukkan PIN Lama Anda')).toBeTruthy();
  type('802461');
  await screen.findByText('Buat PIN Baru Anda');
});

it('asks for the old PIN again once its token has been refused twice', async () => {
  const code = 'PIN_INVALID_TOKEN';
  sandbox.faults.add({ call: 'AddPIN', mode: 'refuse', code, message: 'Token tidak valid', times: 2 });
  renderWithApp(<DepositPinSetupScreen />, { route: ['DepositPinSetupScreen'] });
  await screen.findByText('Masukkan PIN Lama Anda');
  type(DEMO_PIN);
  for (const next of ['Buat PIN Baru Anda', 'Masukkan PIN Lama Anda']) {
    await screen.findByText('Buat PIN Baru Anda');
    type('802461');
    type('802461');
    await screen.findByText('Token tidak valid');
    expect(screen.getByText(next)).toBeTruthy();
  }
});

it('does not say that a code was sent before the shop has', async () => {
  const answer = sandbox.faults.add({ call: 'AddPINVerificationCode', mode: 'hold' });
  renderWithApp(<DepositPinSetupScreen />, {
    route: ['DepositPinSetupScreen', { feature: Feature.FORGOT_PIN }],
  });
  await screen.findByText('Masukkan Kode Verifikasi');
  expect(screen.getByTestId('txtMessage')).not.toHaveTextContent(/telah dikirim/);
  answer();
  await screen.findByText('Email berhasil dikirim');
  fireEvent.press(screen.getByTestId('btnOk'));
  expect(screen.getByTestId('txtMessage')).toHaveTextContent(/telah dikirim/);
});

it('tells how long to wait after five codes in an hour', async () => {
  for (let sent = 0; sent < 5; sent++) sendPinCode(sandbox.shop, demoMember(sandbox.shop, 'verified'));
  renderWithApp(<DepositPinSetupScreen />, {
    route: ['DepositPinSetupScreen', { feature: Feature.FORGOT_PIN }],
  });
  expect(await screen.findByText(/^Sisa Waktu (60:00|59:\d\d)$/)).toBeTruthy();
  expect(screen.getByText(/^Kirim Ulang \((60|5\d)\)$/, { includeHiddenElements: true })).toBeTruthy();
});
