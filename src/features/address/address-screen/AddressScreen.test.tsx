import { addressesOf, changeAddress } from '@sandbox/shop/addresses';
import { demoMember } from '@sandbox/shop/members';
import { app, renderHookWithApp, renderWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FeatureFlags } from '@/config/FeatureFlags';
import { CurrentAuthenticatedMemberAddressDocument } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import type { AddressRegion } from '@/navigation/params/address';
import { AddressScreen } from './AddressScreen';
import { MANUAL_POSTAL_CODE } from './addressForm';
import { usePostalCodes } from './usePostalCodes';

const sandbox = setUpSandbox();
const member = () => demoMember(sandbox.shop, 'verified');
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

test("a region whose request fails is not offered the previous region's codes", async () => {
  const onError = jest.fn();
  const { result, rerender } = renderHookWithApp((region: AddressRegion) => usePostalCodes(region, onError), {
    initialProps: { id: 'rg-105', legacyId: 105, name: 'Tebet' },
  });
  await waitFor(() => expect(result.current).toEqual(['12810', '12820', MANUAL_POSTAL_CODE]));

  sandbox.faults.add({ call: 'GET /v1.6/region/postal-code', mode: 'refuse' });
  rerender({ id: 'rg-101', legacyId: 101, name: 'Menteng' });
  expect(result.current).toEqual([MANUAL_POSTAL_CODE]);
  await until(({ postalCode }) => postalCode.isFailure);
  expect(result.current).toEqual([MANUAL_POSTAL_CODE]);
  expect(onError).toHaveBeenCalledTimes(1);
});
