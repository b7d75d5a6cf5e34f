import { cartContents, fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { app, renderHookWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { translate } from '@/i18n/translator';
import { CartActionsOld } from '@/state/cart/cartOld';
import { useCartData } from './cart-screen/useCartData';
import { useCartNotices } from './cart-screen/useCartNotices';
import { useAddToCart } from './useAddToCart';
import { useAddToCartBatch } from './useAddToCartBatch';
import { useCurrentCart } from './useCurrentCart';
import { useUpdateQtyItemsFromCart } from './useUpdateQtyItemsFromCart';

const sandbox = setUpSandbox();
const { plain, discounted, twoLevels } = SAMPLE_SKUS;

function mountCart() {
  const onError = jest.fn();
  const { result, unmount } = renderHookWithApp(() => ({
    read: useCurrentCart()[0],
    add: useAddToCart({ onError })[0],
    move: useAddToCartBatch({ onError })[0],
    update: useUpdateQtyItemsFromCart({ onError })[0],
  }));
  return { ...result.current, onError, unmount };
}
type Cart = ReturnType<typeof mountCart>;

const addOne = ({ add }: Cart) => add({ productSKU: { id: plain }, quantity: 1 });

/** What is set off, and the call whose answer it waits for. */
const QUEUES: [what: string, hangs: string, setOff: (cart: Cart) => void][] = [
  ['a quantity that may still change', '-', ({ update }) => update(plain, 7)],
  [
    'a quantity behind others',
    'updateItemFromCart',
    ({ update, unmount }) => {
      for (const skuId of [discounted, twoLevels, plain]) update(skuId, 7);
      unmount();
    },
  ],
  [
    'an add behind the first read',
    'currentCart',
    (cart) => {
      cart.read();
      addOne(cart);
    },
  ],
  [
    'a saved cart behind the first read',
    'currentCart',
    ({ read, move }) => {
      read();
      app.dispatch(CartActionsOld.addSavedCartToCart([{ IDItem: 1, sku: plain, Qty: 5 }]));
      move();
    },
  ],
];

describe.each(QUEUES)('%s', (_what, hangs, setOff) => {
  it.each([
    ['a member', 'newcomer'],
    ['a guest', undefined],
  ] as const)('of %s is not sent for the next one', async (_who, member) => {
    fillCart(sandbox.shop, 'dealer', { [plain]: 1, [discounted]: 1 });
    if (member) await signIn(member);
    const answer = sandbox.faults.add({ call: hangs, mode: 'hold' });
    const cart = mountCart();
    act(() => setOff(cart));
    if (hangs !== '-') await waitFor(() => expect(sandbox.calls(hangs)).toHaveLength(1));

    if (member) {
      app.dispatch(CognitoSignOutActions.signOutRequest());
      await until(({ login }) => !login.payload.data);
    }
    await signIn('dealer');
    answer();
    // It sends at once what still waits for a pause.
    cart.unmount();
    const next = mountCart();
    act(next.read);
    await until((state) => state.cart.payload[0]?.IDSKU);

    expect(sandbox.calls('addItemsToCart')).toEqual([]);
    expect(cartContents(sandbox.shop, 'dealer')).toEqual({ [plain]: 1, [discounted]: 1 });
  });
});

it.each([
  ['before it is sent', 'currentCartOwnerId'],
  ['on its way', 'addItemsToCart'],
])('tells a guest of an add that the sign-in cuts off %s', async (_when, hangs) => {
  const answer = sandbox.faults.add({ call: hangs, mode: 'hold' });
  const cart = mountCart();
  act(() => addOne(cart));
  await waitFor(() => expect(sandbox.calls(hangs)).toHaveLength(1));

  await signIn('newcomer');

  await waitFor(() => expect(cart.onError).toHaveBeenCalledTimes(1));
  expect(cart.onError.mock.calls[0]?.[1]).toBe(translate('cart.add_missing'));
  answer();
});

it('prices the cart that is in front when a slow sign-in ends', async () => {
  fillCart(sandbox.shop, 'guest', { [plain]: 1 });
  const { result } = renderHookWithApp(() => useCartData(useCartNotices()), { route: ['KERANJANG'] });
  await waitFor(() => expect(result.current.split?.available).toHaveLength(1));

  await signIn('dealer');

  await waitFor(() => expect(result.current.split?.available).toHaveLength(1));
  expect(result.current.memberType).toBe('DEALER');
});
