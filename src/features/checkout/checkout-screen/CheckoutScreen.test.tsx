import { renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { IDInvoiceType } from '@/config/constants';
import type { CheckoutParams } from '@/navigation/params/checkout';
import { CheckoutScreen } from './CheckoutScreen';

const sandbox = setUpSandbox();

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
