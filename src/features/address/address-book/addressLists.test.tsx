import { changeAddress } from '@sandbox/shop/addresses';
import { demoMember } from '@sandbox/shop/members';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FeatureFlags } from '@/config/FeatureFlags';
import { AddressActions } from '@/state/member/address';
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

test('another primary address keeps its lines, and a card opens its form only once the list shows it', async () => {
  const lines = ['Jl. Cihampelas No. 160', 'Perumahan Asri Blok C', 'RT 03 RW 05'];
  const address = changeAddress(sandbox.shop, demoMember(sandbox.shop, 'verified'), 'ad-502', { lines });
  await signIn();
  renderWithApp(<SettingAddress />);
  const edit = () => fireEvent.press(screen.getAllByText('Ubah')[1] as never);
  const makePrimary = await screen.findByText('Jadikan Alamat Utama');
  const release = sandbox.faults.add({ call: 'currentAuthenticatedMemberAddress', mode: 'hold' });
  fireEvent.press(makePrimary);
  edit();
  await waitFor(() => expect(sandbox.calls('currentAuthenticatedMemberAddress')).toHaveLength(2));
  edit();
  expect(currentRoute()?.routeName).not.toBe('AddressScreen');

  release();
  await waitFor(() => {
    edit();
    expect(currentRoute()?.params).toMatchObject({ address: { id: 502, isPrimary: true } });
  });
  expect(address.lines).toEqual(lines);
});

test('a card whose last change could not be read is read again before its form opens', async () => {
  await signIn();
  renderWithApp(<SettingAddress />);
  const makePrimary = await screen.findByText('Jadikan Alamat Utama');
  sandbox.faults.add({ call: 'currentAuthenticatedMemberAddress', ...REFUSAL });
  fireEvent.press(makePrimary);
  await waitFor(() => {
    fireEvent.press(screen.getAllByText('Ubah')[1] as never);
    expect(currentRoute()?.routeName).toBe('AddressScreen');
  });
  expect(currentRoute()?.params).toMatchObject({ address: { id: 502, isPrimary: true } });
});

test('a further address waits for the list to show the last one, which may have come although its answer was lost', async () => {
  await signIn();
  renderWithApp(<SettingAddress />);
  const add = () => fireEvent.press(screen.getByText('Tambah Alamat'));
  await screen.findByText('Ratna Santoso');
  const release = sandbox.faults.add({ call: 'currentAuthenticatedMemberAddress', mode: 'hold' });
  sandbox.faults.add({ call: 'POST /v1.6/users/me/address', mode: 'loseAnswer' });
  const body = {
    region_id: 105,
    address: { top: 'Jl. Tebet Raya No. 5', mid: '', bottom: '' },
    full_name: 'Wulan Sari',
    phone: '081234567890',
    postal_code: '12810',
    primary: false,
  };
  // The form was left during its save.
  act(() => void app.dispatch(AddressActions.addressRequest(body)));
  await screen.findByText(/^Alamat baru mungkin sudah tersimpan/);
  add();
  expect(currentRoute()?.routeName).not.toBe('AddressScreen');

  release();
  await screen.findByText('Wulan Sari');
  add();
  expect(currentRoute()?.routeName).toBe('AddressScreen');
});

test('a deletion that is sent again after a lost answer is reported as done', async () => {
  await signIn();
  sandbox.faults.add({ call: 'DELETE /v1.6/users/me/address/502', mode: 'loseAnswer', times: 1 });
  renderWithApp(<SettingAddress />);
  fireEvent.press((await screen.findAllByText('Hapus'))[1] as never);
  fireEvent.press(await screen.findByText('OK'));
  await screen.findByText('Alamat berhasil dihapus');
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
