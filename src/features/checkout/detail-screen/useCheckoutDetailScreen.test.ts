import { ONLINE_BRANCH } from '@sandbox/shop/branches';
import { cartContents, fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { outletId } from '@sandbox/shop/checkout/outlets';
import { renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { useCheckoutDetailScreen } from './useCheckoutDetailScreen';

const sandbox = setUpSandbox();
const { plain, discounted } = SAMPLE_SKUS;

test('the checkout waits for every changed quantity, and each refusal is told', async () => {
  await signIn();
  fillCart(sandbox.shop, 'verified', { [plain]: 1, [discounted]: 1 });
  const params = {
    shippingMethodType: 'ONLINE',
    optionId: outletId('ONLINE', ONLINE_BRANCH),
    itemsSelected: [plain, discounted].map((skuID) => ({ skuID, qty: 1 })),
  } as const;
  const { result } = renderHookWithApp(useCheckoutDetailScreen, { route: ['CheckoutDetailScreen', params] });
  await waitFor(() => expect(result.current.canCheckout).toBe(true));
  const showAlert = jest.fn();
  result.current.toast.current = { showAlert, hideAlert: jest.fn() };

  const call = 'updateItemFromCart';
  sandbox.faults.add({ call, mode: 'refuse', code: 'BUSY', message: 'Sibuk', where: { productId: plain } });
  const answer = sandbox.faults.add({ call, mode: 'hold' });
  act(() => result.current.updateQuantity({ productId: plain, quantity: 2 }));
  act(() => result.current.updateQuantity({ productId: discounted, quantity: 3 }));
  expect(result.current.canCheckout).toBe(false);
  answer();

  await waitFor(() => expect(result.current.canCheckout).toBe(true));
  expect(showAlert).toHaveBeenCalledWith({ message: 'Sibuk' });
  expect(cartContents(sandbox.shop, 'verified')).toEqual({ [plain]: 1, [discounted]: 3 });
});
