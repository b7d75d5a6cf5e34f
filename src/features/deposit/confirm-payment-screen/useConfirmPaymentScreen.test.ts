import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { app, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { translate } from '@/i18n/translator';
import { PaymentActions } from '@/state/checkout/payment';
import { ConfirmPaymentActions } from '@/state/orders/confirmPayment';
import { useConfirmPaymentScreen } from './useConfirmPaymentScreen';

const sandbox = setUpSandbox();
const code = SAMPLE_ORDERS.unpaidTransfer;

async function openForm() {
  const { result } = renderHookWithApp(useConfirmPaymentScreen, {
    route: ['ConfirmPaymentScreen', { code }],
  });
  await waitFor(() => expect(result.current.bankPicker.data).toHaveLength(3));
  return result;
}

test('a member who has just signed in gets the banks, and confirms the picked day once', async () => {
  await signIn('verified');
  const screen = await openForm();
  act(() => screen.current.bankPicker.onSelect({ Id: 2, Name: 'Mandiri' }));
  act(() => screen.current.calendar.onPressDate(new Date(2024, 7, 7).getTime()));
  expect(screen.current.form.shownDate).toBe('7 Agu 2024');

  act(() => screen.current.form.amount.input.onChangeText('12,5'));
  expect(screen.current.form.showsError).toBe(false);
  act(() => screen.current.form.confirm());
  expect(screen.current.form.amount.input).toMatchObject({
    value: 'Masukkan Total Pembayaran Anda',
    error: 'Total pembayaran tidak valid',
  });

  act(() => screen.current.form.amount.input.onChangeText('0'));
  act(() => {
    screen.current.form.confirm();
    screen.current.form.confirm();
  });
  await waitFor(() => expect(screen.current.isConfirmed).toBe(true));
  expect(orderByCode(sandbox.shop, code).confirmations).toMatchObject([
    { bankId: 2, amount: 0, date: '07/08/2024' },
  ]);
});

test('a confirmation that the shop may hold is not sent a second time, and the form stays', async () => {
  await signIn('verified');
  sandbox.faults.add({ call: 'POST */payment/confirmation', mode: 'loseAnswer' });
  const screen = await openForm();
  const showAlert = jest.fn();
  screen.current.dialog.current = { showAlert };
  act(() => screen.current.bankPicker.onSelect({ Id: 2, Name: 'Mandiri' }));
  act(() => screen.current.form.amount.input.onChangeText('1000'));
  act(() => screen.current.form.confirm());

  await waitFor(() => expect(screen.current.form).toMatchObject({ isSending: false, bankName: 'Mandiri' }));
  expect(showAlert.mock.calls).toEqual([[{ message: translate('payment.unknown_confirmation') }]]);
  expect(orderByCode(sandbox.shop, code).confirmations).toHaveLength(1);
});

test("another order's confirmation is not taken for its own", async () => {
  await signIn('verified');
  const release = sandbox.faults.add({ call: 'POST */payment/confirmation', mode: 'hold' });
  app.dispatch(
    ConfirmPaymentActions.confirmPaymentRequest({
      invoice_code: SAMPLE_ORDERS.depositPending,
      email: 'budi@example.com',
      bank_id: 1,
      total_payment: '1000',
      transaction_date: '07/08/2024',
    }),
  );
  const screen = await openForm();
  expect(screen.current.form.isSending).toBe(false);
  release();
  await waitFor(() => expect(app.state.confirmPayment.payload).not.toBeNull());
  await act(async () => {});
  expect(screen.current.isConfirmed).toBe(false);
});

test('missing banks are reported to whoever asked for them, not when the app asks again by itself', async () => {
  await signIn('verified');
  sandbox.faults.add({ call: 'GET */payment-methods/', mode: 'refuse' });
  const { result } = renderHookWithApp(useConfirmPaymentScreen, {
    route: ['ConfirmPaymentScreen', { code }],
  });
  const showAlert = jest.fn();
  result.current.dialog.current = { showAlert };
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));

  act(() => void app.dispatch(PaymentActions.paymentRequest()));
  await waitFor(() => expect(app.state.payment.isFetching).toBe(false));
  expect(showAlert).toHaveBeenCalledTimes(1);
});
