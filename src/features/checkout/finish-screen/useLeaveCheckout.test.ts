/*
 * Checks which routes remain under the finish screen once the hook has run. Each case opens its
 * screens in order, then mounts the hook on the finish route.
 */
import { app, renderHookWithApp } from '@test/renderWithApp';
import { waitFor } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { useLeaveCheckout } from './useLeaveCheckout';

test.each([
  [['WatchListScreen', 'ShippingMethodScreen'], []],
  [
    ['WatchListScreen', 'SecondaryCartScreen', 'ShippingMethodScreen'],
    ['WatchListScreen', 'SecondaryCartScreen'],
  ],
  [
    ['SecondaryCartScreen', 'DepositScreen', 'DepositPinLockScreen'],
    ['SecondaryCartScreen', 'DepositScreen'],
  ],
] as const)('of %j, %j stay below the finish screen', async (opened, kept) => {
  for (const name of opened) navigator.navigate(name);
  renderHookWithApp(useLeaveCheckout, { route: ['CheckoutFinishScreen', { code: 'INV1' }] });
  // The hook closes routes in an effect, after the store has learnt of the finish screen, so the
  // result has to be awaited.
  await waitFor(() =>
    expect(app.state.nav.routes.map(({ routeName }) => routeName)).toEqual([
      'TabBarScreen',
      ...kept,
      'CheckoutFinishScreen',
    ]),
  );
});
