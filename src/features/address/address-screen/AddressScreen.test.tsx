import { addressesOf, changeAddress } from '@sandbox/shop/addresses';
import { demoMember } from '@sandbox/shop/members';
import { app, renderHookWithApp, renderWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FeatureFlags } from '@/config/FeatureFlags';
import { CurrentAuthenticatedMemberAddressDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import type { AddressRegion } from '@/navigation/params/address';
import { PostalCodeActions } from '@/state/location/postalCode';
import { AddressScreen } from './AddressScreen';
import { EMPTY_FORM, MANUAL_POSTAL_CODE } from './addressForm';
import type { CheckedForm } from './formRecords';
import { useAddressForm } from './useAddressForm';
import { usePostalCodes } from './usePostalCodes';
import { useSaveAddress } from './useSaveAddress';

const sandbox = setUpSandbox();
const member = () => demoMember(sandbox.shop, 'verified');
const TEBET = { id: 'rg-105', legacyId: 105, name: 'Tebet' };
const pressSave = () => fireEvent.press(screen.getByText('Simpan'));

afterEach(() => jest.restoreAllMocks());

async function editFirstAddress() {
  await signIn();
  const { data } = await app.client.query({ query: CurrentAuthenticatedMemberAddressDocument });
  const [address] = data.currentAuthenticatedMemberAddress;
  renderWithApp(<AddressScreen />, { route: ['AddressScreen', { type: 'edit', address }] });
  return screen.findByTestId('inputAddress');
}

test('three full lines load whole, cannot grow, and are saved once however often "Simpan" is pressed', async () => {
  const lines = ['a'.repeat(36), 'b'.repeat(48), 'c'.repeat(48)];
  const text = lines.join(' ');
  changeAddress(sandbox.shop, member(), 'ad-501', { lines });
  const input = await editFirstAddress();

  fireEvent.changeText(input, `${text}c`);
  expect(input).toHaveDisplayValue(text);
  fireEvent.changeText(input, text.slice(1));
  pressSave();
  await screen.findByText('Alamat berhasil diubah');
  pressSave();

  expect(app.state.address.isFetching).toBe(false);
  expect(sandbox.calls('PUT /v1.6/users/me/address/501')).toHaveLength(1);
  expect(addressesOf(sandbox.shop, member())[0]?.lines).toEqual(['a'.repeat(35), lines[1], lines[2]]);
});

test('`isSuccess: false` is a failure, after which the form can be saved again', async () => {
  jest.replaceProperty(FeatureFlags, 'pin_point_address', true);
  const body = { data: { updateMemberAddress: { __typename: 'Outcome', isSuccess: false } } };
  sandbox.faults.add({ call: 'UpdateMemberAddress', mode: 'answer', body, times: 1 });
  await editFirstAddress();

  pressSave();
  await screen.findByText(translate('error.undefined'), { includeHiddenElements: true });
  expect(screen.queryByText('Alamat berhasil diubah')).toBeNull();
  pressSave();
  await screen.findByText('Alamat berhasil diubah');
});

test('another region takes the postal code away', () => {
  const mode = { isDropship: false, isPinPoint: false };
  const { result } = renderHookWithApp(() => useAddressForm({ type: 'add' }, mode));
  act(() => result.current.choosePostalCode('10310'));
  act(() => result.current.chooseRegion(TEBET));
  expect(result.current.field('postalCode').value).toBe('');
});

test("a region whose request fails has no other region's codes, and its own once they are asked for again", async () => {
  const onError = jest.fn();
  const { result, rerender } = renderHookWithApp((region: AddressRegion) => usePostalCodes(region, onError), {
    initialProps: TEBET,
  });
  const codes = () => result.current.list.data;
  await waitFor(() => expect(codes()).toEqual(['12810', '12820', MANUAL_POSTAL_CODE]));

  const lift = sandbox.faults.add({ call: 'GET /v1.6/region/postal-code', mode: 'refuse' });
  rerender({ id: 'rg-101', legacyId: 101, name: 'Menteng' });
  expect(codes()).toEqual([MANUAL_POSTAL_CODE]);
  await until(({ postalCode }) => postalCode.isFailure);
  expect(codes()).toEqual([MANUAL_POSTAL_CODE]);
  act(() => phone.setOnline(false));
  act(() => phone.setOnline(true));
  await until(({ postalCode }) => postalCode.isFetching === false);
  expect(sandbox.calls('GET /v1.6/region/postal-code')).toHaveLength(3);
  expect(onError).toHaveBeenCalledTimes(1);

  lift();
  // Another form, still open under this one or over it.
  act(() => void app.store.dispatch(PostalCodeActions.postalCodeRequest(TEBET.legacyId)));
  await until(({ postalCode }) => postalCode.isFetching === false);
  expect(codes()).toEqual([MANUAL_POSTAL_CODE]);
  act(() => result.current.loadMissing());
  expect(result.current.list.isLoading).toBe(true);
  await waitFor(() => expect(codes()).toContain('10310'));
});

test.each([
  ['legacy', false, 'POST /v1.6/users/me/address'],
  ['pin-point', true, 'AddMemberAddress'],
])(
  'a new %s address whose answer is lost is stored once, as it was last typed',
  async (_mode, isPinPoint, call) => {
    jest.replaceProperty(FeatureFlags, 'pin_point_address', isPinPoint);
    const form: CheckedForm = {
      ...EMPTY_FORM,
      receiver: 'Wulan Sari ',
      telephone: '081234567890',
      text: 'Jl. Tebet Raya\nNo. 5',
      region: TEBET,
      chosenPostalCode: '12810',
    };
    await signIn('newcomer');
    const listener = { onSuccess: jest.fn(), onError: jest.fn() };
    const { result } = renderHookWithApp(() => useSaveAddress(listener));
    sandbox.faults.add({ call, mode: 'loseAnswer', times: 1 });

    act(() => void result.current[0](form));
    await waitFor(() =>
      expect(listener.onError).toHaveBeenCalledWith({ message: translate('address.unknown') }),
    );
    act(() => void result.current[0]({ ...form, text: 'Jl. Tebet Raya No. 7' }));
    await waitFor(() => expect(listener.onSuccess).toHaveBeenCalledTimes(1));

    const stored = addressesOf(sandbox.shop, demoMember(sandbox.shop, 'newcomer'));
    expect(stored.map(({ lines }) => lines.join(' ').trim())).toEqual(['Jl. Tebet Raya No. 7']);
  },
);
