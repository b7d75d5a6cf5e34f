import { app, renderHookWithApp } from '@test/renderWithApp';
import { act } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { usePurchaseExits } from './usePurchaseExits';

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
] as const)('of %j, %j stay below the finish screen', (opened, kept) => {
  for (const name of opened) navigator.navigate(name);
  const { result } = renderHookWithApp(usePurchaseExits, { route: ['CheckoutScreen', {}] });
  act(() => navigator.push('SecondaryCartScreen'));
  act(() => result.current.showOrder('INV1'));
  expect(app.state.nav.routes.map(({ routeName }) => routeName)).toEqual([
    'TabBarScreen',
    ...kept,
    'CheckoutFinishScreen',
  ]);
});
