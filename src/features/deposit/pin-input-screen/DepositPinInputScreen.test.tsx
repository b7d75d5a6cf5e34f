import type { Fault } from '@sandbox/http/faults';
import { DEMO_PIN } from '@sandbox/shop/deposit/pin';
import { currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { IDInvoiceType } from '@/config/constants';
import { navigationRef, navigator } from '@/navigation/navigator';
import type { RouteParams } from '@/navigation/routes';
import { DepositPinInputScreen } from './DepositPinInputScreen';

const sandbox = setUpSandbox();

const ORDER = { __typename: 'Order', id: 'INV1', code: 'INV1' };

async function openToPay(invoiceType = IDInvoiceType.PICKUP_IN_STORE) {
  await signIn('verified');
  const orderData = { optionId: 'option', skuList: [{ id: 'sku', quantity: 1 }] };
  renderWithApp(<DepositPinInputScreen />, {
    route: ['DepositPinInputScreen', { depositActivityType: 'SHOPPING', invoiceType, orderData }],
  });
}

const typePin = async () => fireEvent.changeText(await screen.findByTestId('textInput'), DEMO_PIN);

const answerCheckout = (depositActivityId: string | null) =>
  sandbox.faults.add({
    call: 'checkoutPickup',
    mode: 'answer',
    body: { data: { checkoutPickup: { __typename: 'CheckoutResult', depositActivityId, order: ORDER } } },
  });

it('orders once: after a failed processing, the next PIN confirms the same activity', async () => {
  answerCheckout('dep-1');
  await openToPay();
  await typePin();
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ routeName: 'DepositProcessingScreen', params: { id: 'dep-1' } }),
  );
  act(() => navigator.goBack());
  await typePin();

  const problem = await screen.findByTestId('txtPinError');
  await waitFor(() => expect(phone.records.spoken).toEqual([problem.props.children]));
  expect(sandbox.calls('AcceptDepositActivity')).toMatchObject([{ body: { requestBody: { id: 'dep-1' } } }]);
  expect(sandbox.calls('checkoutPickup')).toMatchObject([
    { body: { input: { depositToken: expect.any(String) } } },
  ]);
});

it('shows the placed order to a customer who backs out of its failed processing', async () => {
  answerCheckout('dep-1');
  await openToPay();
  await typePin();
  await waitFor(() => expect(currentRoute()?.routeName).toBe('DepositProcessingScreen'));
  act(() => navigator.goBack());
  expect(navigationRef.getCurrentOptions()).toMatchObject({ gestureEnabled: false });
  fireEvent.press(screen.getByTestId('btnBack'));
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ routeName: 'CheckoutFinishScreen', params: { code: 'INV1' } }),
  );
});

it('goes on to the finish screen when the order has no deposit activity', async () => {
  answerCheckout(null);
  await openToPay();
  await typePin();
  await waitFor(() =>
    expect(currentRoute()).toMatchObject({ routeName: 'CheckoutFinishScreen', params: { code: 'INV1' } }),
  );
});

it('leads a refused order back to the cart, and takes no other PIN for it', async () => {
  navigator.navigate('SecondaryCartScreen');
  sandbox.faults.add({ call: 'checkoutPickup', mode: 'refuse', code: 'CLOSED', message: 'Toko tutup' });
  await openToPay();
  await typePin();
  await screen.findByText('Toko tutup');
  await waitFor(() => expect(phone.records.spoken).toEqual(['Toko tutup']));
  await typePin();
  fireEvent.press(screen.getByText('OK'));
  expect(currentRoute()?.routeName).toBe('SecondaryCartScreen');
  expect(sandbox.calls('AddPINToken')).toHaveLength(1);
});

it('starts afresh each time that the PIN is reset', async () => {
  function resetPin() {
    fireEvent.press(screen.getByTestId('btnForgot'));
    const setup = currentRoute()?.params as RouteParams['DepositPinSetupScreen'];
    act(() => setup?.onSuccessListener?.('PIN Deposit Berhasil Diubah'));
    act(() => navigator.goBack());
  }
  await openToPay();
  fireEvent.changeText(await screen.findByTestId('textInput'), '999999');
  await screen.findByText(/^PIN salah/);
  resetPin();
  expect(screen.queryByTestId('txtPinError')).toBeNull();
  fireEvent.changeText(screen.getByTestId('textInput'), '24');
  resetPin();
  expect(screen.getByTestId('textInput').props.value).toBe('');
});

const sessionGone = (call: string): Fault => ({ call, mode: 'refuse', code: 'UNAUTHORIZED_KEY_ID' });
const EMPTY_TOKEN = { data: { addPINToken: { __typename: 'PINToken', token: '' } } };

it.each<[string, Fault?, IDInvoiceType?]>([
  ['an empty token', { call: 'AddPINToken', mode: 'answer', body: EMPTY_TOKEN }, undefined],
  ['an invoice type that the deposit cannot pay', undefined, IDInvoiceType.COD],
  ['a session that is gone at the PIN', sessionGone('AddPINToken'), undefined],
  ['a session that is gone at the order', sessionGone('checkoutPickup'), undefined],
  ['a refused order', { call: 'checkoutPickup', mode: 'refuse' }, undefined],
])('is free again after %s', async (_case, fault, invoiceType) => {
  if (fault) sandbox.faults.add(fault);
  await openToPay(invoiceType);
  await typePin();
  expect(screen.getByTestId('loadingModal')).toBeTruthy();

  await waitFor(() => expect(screen.queryAllByTestId('loadingModal').length).toBe(0));
  expect(screen.getByTestId('textInput').props.value).toBe('');
  expect(sandbox.calls('checkout*')).toHaveLength(fault?.call === 'checkoutPickup' ? 1 : 0);
});
