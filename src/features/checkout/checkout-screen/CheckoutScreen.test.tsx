import { DEFAULT_BRANCH, ONLINE_BRANCH } from '@sandbox/shop/branches';
import { outletId } from '@sandbox/shop/checkout/outlets';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import { app, renderHookWithApp, renderWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { View } from 'react-native';
import { IDInvoiceType } from '@/config/constants';
import { FlashSaleShippingMethod } from '@/features/cart/flash-sale/FlashSaleShippingMethod';
import { navigator } from '@/navigation/navigator';
import type { CheckoutParams } from '@/navigation/params/checkout';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { ShippingFeesActions } from '@/state/checkout/shippingFees';
import { CheckoutScreen } from './CheckoutScreen';
import { useCheckoutScreen } from './useCheckoutScreen';

const sandbox = setUpSandbox();

const goodsBy = (invoice_type: IDInvoiceType): CheckoutParams => ({
  shipping_method: { invoice_type },
  total: 150_000,
  availableItems: [],
});

test('a pickup waits for its voucher, but neither for an address nor for a voucher that was given up', async () => {
  await signIn('verified');
  for (const call of ['currentAuthenticatedMemberAddress', 'ValidateCheckoutVoucher'])
    sandbox.faults.add({ call, mode: 'hold' });
  const params: CheckoutParams = {
    shipping_method: { method: 'pickup', invoice_type: IDInvoiceType.PICKUP_IN_STORE },
    total: 150_000,
    availableItems: [],
    optionId: 'option',
  };
  renderWithApp(<CheckoutScreen />, { route: ['CheckoutScreen', params] });
  expect(await screen.findByTestId('btnBayar')).toBeEnabled();

  fireEvent.press(screen.getByTestId('btnVoucher'));
  fireEvent.changeText(await screen.findByTestId('inputVoucher'), 'HEMAT');
  fireEvent.press(screen.getByTestId('btnUseVoucher'));
  const below = { includeHiddenElements: true };
  await waitFor(() => expect(screen.getByTestId('btnBayar', below)).toBeDisabled());
  expect(screen.getByTestId('txtTotalValue', below)).not.toHaveTextContent(/\d/);

  fireEvent.changeText(screen.getByTestId('inputVoucher'), '');
  fireEvent.press(screen.getByTestId('btnBtmSheetClose'));
  await waitFor(() => expect(screen.getByTestId('btnBayar')).toBeEnabled());
  expect(screen.getByTestId('txtTotalValue')).toHaveTextContent('Rp150.000');
});

test.each([
  ['is unknown', 'LAIN'],
  ['is for another courier', VOUCHERS.courierBound],
])('the accepted voucher counts again after a code that %s', async (_reason, refused) => {
  await signIn('verified');
  const optionId = outletId('ONLINE', ONLINE_BRANCH);
  const { result } = renderHookWithApp(useCheckoutScreen, {
    route: ['CheckoutScreen', { ...goodsBy(IDInvoiceType.ONLINE), optionId }],
  });
  await waitFor(() => expect(result.current.delivery.couriers).toBeDefined());
  act(() => result.current.delivery.changeCourier(result.current.delivery.couriers?.[0]));
  const submit = (code: string) => act(() => result.current.voucher.showAndSubmit(code));
  const expectAccepted = () =>
    waitFor(() => expect(result.current.voucher).toMatchObject({ code: VOUCHERS.product, discount: 25_000 }));

  submit(VOUCHERS.product);
  await expectAccepted();
  submit(refused);
  await waitFor(() => expect(result.current.voucher.isRefused).toBe(true));
  act(() => result.current.voucher.closeInput());
  act(() => result.current.voucher.showInput());
  await expectAccepted();
  expect(result.current.voucher.isInputOpen).toBe(true);

  const release = sandbox.faults.add({ call: 'ValidateCheckoutVoucher', mode: 'hold', times: 1 });
  submit(refused);
  act(() => result.current.voucher.closeInput());
  release();
  await expectAccepted();
});

test("a checkout opened above does not lend its couriers' fees to this one", async () => {
  await signIn('verified');
  const { result } = renderHookWithApp(useCheckoutScreen, {
    route: ['CheckoutScreen', goodsBy(IDInvoiceType.ONLINE)],
  });
  await waitFor(() => expect(result.current.delivery.couriers).toBeDefined());

  const { data: asked } = app.state.shippingFees;
  const branch_id = DEFAULT_BRANCH.legacyId;
  if (asked) app.dispatch(ShippingFeesActions.shippingFeesRequest({ ...asked, branch_id }));
  await until(({ shippingFees }) => !shippingFees.isFetching);
  expect(result.current.delivery.couriers).toBeUndefined();
});

test.each([
  ['cash on delivery', goodsBy(IDInvoiceType.COD)],
  ['a flash sale', FlashSaleShippingMethod],
])('%s leaves out the voucher that was kept for the cart', async (_way, params) => {
  await signIn('verified');
  // The voucher is kept only while a cart lies below, so both screens are open before it is saved.
  navigator.navigate('SecondaryCartScreen');
  const { rerender } = renderWithApp(<View />, { route: ['CheckoutScreen', params] });
  const item = { newData: { name: 'Teko', price: 75_000 } };
  app.dispatch(NavigationParamsActions.saveParams({ flashSale: true, item }));
  app.dispatch(NavigationParamsActions.saveCartParams({ voucherCode: VOUCHERS.product }));
  rerender(<CheckoutScreen />);
  await screen.findByText('Budi Santoso');
  expect(sandbox.calls('ValidateCheckoutVoucher')).toEqual([]);
});
