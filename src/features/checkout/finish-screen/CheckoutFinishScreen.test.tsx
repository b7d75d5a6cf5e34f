import { deadlineOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { screen } from '@testing-library/react-native';
import { PurchaseHistoryDetailScreen } from '@/features/orders/detail-screen/PurchaseHistoryDetailScreen';
import { DateUtils } from '@/i18n/dates';
import { CheckoutFinishScreen } from './CheckoutFinishScreen';

const sandbox = setUpSandbox();

const MONEY = ['viewPaymentBankTransfer', 'viewDepositTotalSection', 'viewPaymentCODSection'];

test.each<[keyof typeof SAMPLE_ORDERS, string[]]>([
  ['unpaidTransfer', ['viewPaymentBankTransfer']],
  ['pickupPreparing', []],
  ['depositPaid', ['viewDepositTotalSection']],
  ['codOpen', ['viewPaymentCODSection']],
  ['codCancelled', []],
])('of the order "%s" it shows the money in %j', async (sample, shown) => {
  await signIn();
  renderWithApp(<CheckoutFinishScreen />, {
    route: ['CheckoutFinishScreen', { code: SAMPLE_ORDERS[sample] }],
  });
  await screen.findByTestId('txtBadgeLabel');
  expect(MONEY.filter((id) => screen.queryByTestId(id))).toEqual(shown);
});

test('both pages of an unpaid order name the deadline of its transfer', async () => {
  await signIn();
  const code = SAMPLE_ORDERS.unpaidTransfer;
  const deadline = DateUtils.convertToLimitTime(deadlineOf(orderByCode(sandbox.shop, code)) ?? 0);
  const { unmount } = renderWithApp(<CheckoutFinishScreen />, { route: ['CheckoutFinishScreen', { code }] });
  expect(await screen.findByTestId('txtLimitPaymentValue')).toHaveTextContent(deadline);
  unmount();
  renderWithApp(<PurchaseHistoryDetailScreen />, { route: ['PurchaseHistoryDetailScreen', { id: code }] });
  expect(await screen.findByTestId('txtLimitPaymentValue')).toHaveTextContent(deadline);
});
