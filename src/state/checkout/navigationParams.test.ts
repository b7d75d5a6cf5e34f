/*
 * Checks which navigation keeps the customer's checkout choices and which drops them, by moving
 * the app's real navigator and reading the store afterwards.
 */
import { app, renderHookWithApp } from '@test/renderWithApp';
import { act } from '@testing-library/react-native';
import { navigator } from '@/navigation/navigator';
import { NavigationParamsActions } from './navigationParams';

const choice = { addressKey: 'ad-502' };

// In the last row a finished order lies before the cart in the routes. The cart is the later of
// the two, so the choice stays.
test.each([
  { way: ['KERANJANG', 'ShippingMethodScreen'], next: 'SelectAddressScreen', kept: choice },
  { way: ['KERANJANG', 'ShippingMethodScreen'], next: 'KERANJANG', kept: choice },
  { way: ['KERANJANG', 'ShippingMethodScreen'], next: 'BERANDA', kept: null },
  { way: ['KERANJANG', 'ShippingMethodScreen'], next: 'CheckoutFinishQrssdScreen', kept: null },
  { way: ['CheckoutFinishQrssdScreen', 'SecondaryCartScreen'], next: 'ShippingMethodScreen', kept: choice },
] as const)('after $way, $next leaves $kept of what was chosen for the order', ({ way, next, kept }) => {
  renderHookWithApp(() => null);
  act(() => {
    for (const name of way) navigator.navigate(name);
  });
  // Saved only after the way has been walked, since a navigation without a cart in use, such as
  // the last row's first step, would clear it.
  act(() => void app.dispatch(NavigationParamsActions.saveCartParams(choice)));
  act(() => navigator.navigate(next));
  expect(app.state.navigationParams.cartParams).toEqual(kept);
});
