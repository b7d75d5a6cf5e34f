import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { screen } from '@testing-library/react-native';
import { CheckoutFinishScreen } from './CheckoutFinishScreen';

setUpSandbox();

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
