import { renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen } from '@testing-library/react-native';
import { FeatureFlags } from '@/config/FeatureFlags';
import { SelectAddressScreen } from './SelectAddressScreen';
import { SettingAddress } from './SettingAddress';

const sandbox = setUpSandbox();
const REFUSAL = { mode: 'refuse', code: 'BUSY', message: 'Sedang sibuk', times: 1 } as const;

afterEach(() => jest.restoreAllMocks());

test.each([
  ['book', SettingAddress, null],
  ['choice', SelectAddressScreen, 'Maks. 3 alamat yang dapat disimpan'],
])('the address %s does not pass a failed list off as an empty one', async (_name, Screen, limitText) => {
  await signIn('newcomer');
  sandbox.faults.add({ call: 'currentAuthenticatedMemberAddress', ...REFUSAL });
  renderWithApp(<Screen />);
  await screen.findByText('Sedang sibuk');
  expect(screen.queryByText('Anda belum memiliki alamat yang tersimpan')).toBeNull();

  fireEvent.press(screen.getByText('Coba Lagi'));
  await screen.findByText('Anda belum memiliki alamat yang tersimpan');
  expect(screen.queryByText(/^Maks/)?.props.children ?? null).toBe(limitText);
});

test('a refused change of the primary address is reported', async () => {
  await signIn();
  sandbox.faults.add({ call: 'PUT /v1.6/users/me/address/502', ...REFUSAL, status: 422 });
  renderWithApp(<SettingAddress />);
  fireEvent.press(await screen.findByText('Jadikan Alamat Utama'));
  await screen.findByText('Sedang sibuk');
});

test('a full book takes no further address in either mode', async () => {
  await signIn('dealer');
  const { rerender } = renderWithApp(<SettingAddress />);
  expect(await screen.findByRole('button', { name: 'Tambah Alamat' })).toBeDisabled();

  jest.replaceProperty(FeatureFlags, 'pin_point_address', true);
  rerender(<SettingAddress />);
  await screen.findAllByText('Belum Pinpoint');
  fireEvent.press(screen.getByLabelText('Tambah'));
  await screen.findByText('Maksimal 3 alamat, hapus alamat lain terlebih dahulu');
});
