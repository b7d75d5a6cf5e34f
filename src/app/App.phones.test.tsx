import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { App } from './App';

const sandbox = setUpSandbox();

// The first visit of a screen also compiles it.
const PATIENTLY = { timeout: 60_000 };
const TEST_TIMEOUT_MS = 180_000;

test(
  'a first start reaches the tabs, with the group nearest to the phone',
  async () => {
    phone.position = { latitude: -6.91, longitude: 107.61 };
    render(<App />);

    fireEvent.press(await screen.findByText('Lewati', {}, PATIENTLY));
    expect(phone.records.system).toEqual(['showLaunchScreen', 'hideLaunchScreen']);
    await screen.findByText('Bandung', {}, PATIENTLY);
    fireEvent.press(screen.getByText('Lanjutkan'));

    await screen.findByText('Cari di TorvakStore', {}, PATIENTLY);
    expect(screen.getAllByRole('tab', { name: /BERANDA|KATEGORI|KERANJANG|AKUN/ })).toHaveLength(4);
    // The script started without a window, so only the provider can have told it this.
    const tabBar = screen.UNSAFE_getByProps({ role: 'tablist' });
    expect(StyleSheet.flatten(tabBar.props.style).paddingBottom).toBe(device.os === 'ios' ? 34 : 48);
    await waitFor(async () => expect(await storage.getItem('branch_id')).toBe('br-bandung'), PATIENTLY);
    await screen.findByText('#HematTiapHari', {}, PATIENTLY);
    expect(sandbox.calls('GET /v1.6/apps/check-status')).toMatchObject([{ status: 200 }]);

    // The home is still loading its lower sections, whose answers would arrive outside `act`.
    screen.unmount();
  },
  TEST_TIMEOUT_MS,
);
