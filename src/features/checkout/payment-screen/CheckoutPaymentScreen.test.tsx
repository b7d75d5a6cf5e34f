/*
 * Drives the payment screen against the sandbox with a signed-in member, to check when paying is
 * allowed, which amount is shown and where a refusal leads. The tests hold or refuse single calls,
 * then read the screen, the recorded calls and the store. Routes opened through the navigator
 * before openStep are the ones a refusal can return to.
 */
import { findBranch } from '@sandbox/shop/branches';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { IDInvoiceType } from '@/config/constants';
import { navigator } from '@/navigation/navigator';
import type { CheckoutPaymentParams } from '@/navigation/params/checkout';
import { KordaviInfoActions } from '@/state/checkout/kordaviInfo';
import { NavigationParamsActions } from '@/state/checkout/navigationParams';
import { CheckoutPaymentScreen } from './CheckoutPaymentScreen';

const sandbox = setUpSandbox();

const COURIER = { addressId: 'none', deliveryTypeCode: 'kilat-reguler', note: '' };
/**
 * Goods and shipping make 159,000; the Rp159.300 expected below includes 300 of insurance on top.
 */
const PURCHASE: CheckoutPaymentParams = {
  shippingMethod: { invoice_type: IDInvoiceType.ONLINE },
  total: 150_000,
  totalBiayaPengiriman: 9_000,
  input: { ...COURIER, optionId: 'none', skuList: [] },
  shown: { goods: [] },
};

const openStep = (params: CheckoutPaymentParams) =>
  renderWithApp(<CheckoutPaymentScreen />, { route: ['CheckoutPaymentScreen', params] });

/**
 * The button is disabled until the amounts are known, and a press on it would then do nothing, so
 * this waits first. The order's refusal is told in a dialog, which has to be closed before the
 * route is checked.
 */
async function payAndDismissRefusal() {
  await waitFor(() => expect(screen.getByTestId('buttonPay')).toBeEnabled());
  fireEvent.press(screen.getByTestId('buttonPay'));
  fireEvent.press(await screen.findByText('OK'));
}

beforeEach(() => signIn('verified'));

test("paying waits for this checkout's insurance, and never shows the last one's", async () => {
  // Left in the store as if by an earlier checkout. Were it used, the total would be Rp168.900.
  const insurance_information = { is_insurance_show: true, calculated_insurance: 9_900 };
  app.dispatch(KordaviInfoActions.kordaviInfoSuccess({ invoice_information: { insurance_information } }));
  // The call stays unanswered until release is called, which keeps the screen in its waiting state
  // for the checks between.
  const release = sandbox.faults.add({ call: 'GET */invoice-information', mode: 'hold' });
  openStep(PURCHASE);

  await screen.findByTestId('paymentMethod');
  // No digit may appear, so a total without the insurance would fail here too.
  expect(screen.getByTestId('txtAmountToPay')).not.toHaveTextContent(/\d/);
  expect(screen.getByTestId('buttonPay')).toBeDisabled();
  release();
  await waitFor(() => expect(screen.getByTestId('buttonPay')).toBeEnabled());
  expect(screen.getByTestId('txtAmountToPay')).toHaveTextContent('Rp159.300');
});

test('the customer may pay although the insurance is unknown, but only when asked', async () => {
  sandbox.faults.add({ call: 'GET */invoice-information', mode: 'refuse' });
  openStep(PURCHASE);
  await screen.findByTestId('viewError');
  await waitFor(() => expect(screen.getByTestId('buttonPay')).toBeEnabled());
  fireEvent.press(screen.getByTestId('buttonPay'));
  fireEvent.press(await screen.findByText('Tetap Bayar'));
  // Waits for the dialog that follows the order, so that the call has been recorded before it is
  // counted.
  await screen.findByText('OK');
  expect(sandbox.calls('checkoutOnlineStandard')).toHaveLength(1);
});

test('insurance that a checkout opened above has displaced is not dropped in silence', async () => {
  openStep(PURCHASE);
  await waitFor(() => expect(screen.getByTestId('txtAmountToPay')).toHaveTextContent('Rp159.300'));
  // Both checkouts share one place in the store for insurance, so this request displaces what the
  // open screen had loaded. The screen then has to offer a retry.
  const selfRequest = { branch_id: undefined, invoice_type: IDInvoiceType.DIRECT_STORE, total_item_cost: 1 };
  act(() => void app.dispatch(KordaviInfoActions.kordaviInfoRequest(selfRequest)));

  fireEvent.press(await screen.findByText('Coba Lagi'));
  await waitFor(() => expect(screen.getByTestId('txtAmountToPay')).toHaveTextContent('Rp159.300'));
});

test('a member without deposit at the branch pays by transfer, and is not asked about it', async () => {
  const release = sandbox.faults.add({ call: 'depositBalanceByBranchId', mode: 'hold' });
  openStep({ ...PURCHASE, branchId: findBranch('br-makassar')?.legacyId });
  await waitFor(() => expect(screen.getByTestId('txtAmountToPay')).toHaveTextContent('Rp159.300'));
  fireEvent.press(screen.getByTestId('toggleDetail'));
  // The total does not depend on the balance, but its split does: unfolded, the bar still has no
  // bank row while the balance is held.
  expect(screen.queryByTestId('bank')).toBeNull();
  release();
  expect(await screen.findByTestId('bank')).toHaveTextContent(/Rp159.300/);
  await waitFor(() => expect(screen.getByTestId('buttonPay')).toBeEnabled());
  // Counted after the button is enabled, to show that the balance was not asked for twice.
  expect(sandbox.calls('depositBalanceByBranchId')).toHaveLength(1);
  fireEvent.press(screen.getByTestId('buttonPay'));
  await waitFor(() => expect(sandbox.calls('checkoutOnlineStandard')).toHaveLength(1));
});

test('a refusal returns to the pushed cart', async () => {
  // The cart lies below the checkout, so the refusal has to close both checkout steps to reach it.
  navigator.navigate('SecondaryCartScreen');
  navigator.navigate('CheckoutScreen', {});
  openStep(PURCHASE);
  await payAndDismissRefusal();
  expect(currentRoute()?.routeName).toBe('SecondaryCartScreen');
});

test('a refused flash sale ends, and returns to the screen that opened the checkout', async () => {
  // Marks a flash sale as running; the last expectation checks that the refusal has cleared it.
  act(() => void app.dispatch(NavigationParamsActions.saveParams({ flashSale: true, item: {} })));
  navigator.navigate('WatchListScreen');
  navigator.navigate('CheckoutScreen', {});
  // An input with an event and a single SKU is ordered through checkoutEvent, and goBack replaces
  // the cart as the place to return to.
  openStep({
    ...PURCHASE,
    input: { ...COURIER, eventLegacyId: 0, skuId: 'none' },
    goBack: () => navigator.navigate('WatchListScreen'),
  });
  await payAndDismissRefusal();
  expect(sandbox.calls('checkoutEvent')).toHaveLength(1);
  expect(currentRoute()?.routeName).toBe('WatchListScreen');
  expect(app.state.navigationParams.params).toBeNull();
});
