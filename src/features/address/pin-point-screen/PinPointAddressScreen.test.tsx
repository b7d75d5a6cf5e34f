/*
 * Tests the pin screen through what the customer sees, with the geocoding call answered by a
 * sandbox that can hold or spoil it. Two tests drag the map and check which address is shown,
 * saved or looked up again; the last calls `findStart` directly with set permission answers. Spies
 * are restored after each test, so a permission set in one row does not reach the next.
 */
import { renderWithApp } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settings } from '@/config/settings';
import { permissions } from '@/platform/permissions';
import { PlacesClient, ReverseGeocoder } from '@/platform/places';
import type { Coordinates, PermissionStatus } from '@/platform/types';
import { findStart } from './findStart';
import { PinPointAddressScreen } from './PinPointAddressScreen';

const sandbox = setUpSandbox();
const GEOCODE = 'GET /places/maps/api/geocode/json';
const TERATAI = { latitude: -6.2032, longitude: 106.8451 };
const TEBET = { latitude: -6.2297, longitude: 106.8523 };
const DAGO = { latitude: -6.8852, longitude: 107.6137 };
/**
 * The map reports a region, not a bare point. The spans are part of what gets saved, so the
 * expected `coords` include them.
 */
const SPAN = { latitudeDelta: 0.01, longitudeDelta: 0.005 };

beforeAll(() => PlacesClient.initialize({ apiKey: 'key', ...settings.maps }));
afterEach(() => jest.restoreAllMocks());

/**
 * Plays one finished drag: a move and then its end, both at the same centre and marked as the
 * customer's own gesture.
 */
function dragTo(centre: Coordinates) {
  for (const event of ['regionChange', 'regionChangeComplete']) {
    fireEvent(screen.getByTestId('viewMap'), event, { ...centre, ...SPAN }, { isGesture: true });
  }
}

test('only the address of the newest position is shown and saved', async () => {
  const onSavePinPointAddress = jest.fn();
  // Set before the screen is drawn, so that the promise of every look-up is recorded and can be
  // awaited later.
  const geocode = jest.spyOn(ReverseGeocoder, 'geocode');
  renderWithApp(<PinPointAddressScreen />, {
    route: ['PinPointAddressScreen', { coords: TERATAI, onSavePinPointAddress }],
  });
  await screen.findByText(/^Taman Teratai/);

  // With `times: 1` just the next look-up, the one for Dago, is held; the one for Tebet after it
  // is answered at once and overtakes it.
  const release = sandbox.faults.add({ call: GEOCODE, mode: 'hold', times: 1 });
  dragTo(DAGO);
  // One call came from opening the screen and the second from the drag. Waiting for it makes sure
  // that the held call is the one for Dago.
  await waitFor(() => expect(sandbox.calls(GEOCODE)).toHaveLength(2));
  // It waits for the address.
  expect(screen.queryByText('Simpan')).toBeNull();

  dragTo(TEBET);
  await screen.findByText(/^Apartemen Tebet Asri/);
  release();
  // Waits until the late answer for Dago has been dealt with too. Without this the save could come
  // before it, and the test would pass even if old answers replaced new ones.
  await act(() => Promise.all(geocode.mock.results.map(({ value }) => value)));
  fireEvent.press(screen.getByText('Simpan'));

  expect(onSavePinPointAddress.mock.calls).toEqual([
    [
      {
        address: expect.stringMatching(/^Apartemen Tebet/),
        postalCode: '12810',
        coords: { ...TEBET, ...SPAN },
      },
    ],
  ]);
});

test('a failed look-up ends the skeleton with a message, and the next move or connection tries again', async () => {
  // No `times` here, so look-ups keep failing until `lift` is called.
  const lift = sandbox.faults.add({ call: GEOCODE, mode: 'html' });
  renderWithApp(<PinPointAddressScreen />, {
    route: ['PinPointAddressScreen', { coords: TERATAI, onSavePinPointAddress: jest.fn() }],
  });
  await screen.findByText(/^Lokasi tidak dapat ditemukan/);
  // Saving stays possible without an address, and is answered with a message about the postal
  // code.
  fireEvent.press(screen.getByText('Simpan'));
  await screen.findByText('Alamat harus mengandung kode pos');

  lift();
  // Lifting the fault asks for nothing by itself. The phone has to go offline first so that there
  // is a connection to come back, and separate `act` calls let the screen take in both changes.
  act(() => phone.setOnline(false));
  act(() => phone.setOnline(true));
  await screen.findByText(/^Taman Teratai/);
  dragTo(TEBET);
  await screen.findByText(/^Apartemen Tebet Asri/);
});

// Each row gives the permission found, the answer when it is asked for, and the expected start.
// "blocked" matters by where it appears: found at the check, the map starts at the region, but as
// the answer to the request there is no start.
test.each<[PermissionStatus, PermissionStatus | undefined, Coordinates | undefined]>([
  ['granted', undefined, { latitude: -6.1754, longitude: 106.8272 }],
  ['blocked', undefined, TEBET],
  ['unavailable', undefined, undefined],
  ['denied', 'limited', TEBET],
  ['denied', 'blocked', undefined],
])('with the permission %s, then %s, the map starts at %j', async (checked, requested, start) => {
  jest.spyOn(permissions, 'check').mockResolvedValue(checked);
  // Rows without a second answer fall back to "denied".
  jest.spyOn(permissions, 'request').mockResolvedValue(requested ?? 'denied');
  expect(await findStart('DKI Jakarta, Jakarta Selatan, Tebet')).toEqual(start);
});
