/*
 * Checks that products on their way into the cart are not added twice when answers get lost, are
 * refused or come late. Each test sets faults on the sandbox shop, drives the hooks through
 * `mountCart` or `useCartData`, and then compares the listener, the store or the shop's own cart.
 * `cartOld` in the store holds the saved lines still to be moved. A fault has to be in place
 * before the call it should hit, and the function that `faults.add` returns lifts it or lets a
 * held answer go.
 */
import { cartContents, fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { app, renderHookWithApp, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { translate } from '@/i18n/translator';
import { navigator } from '@/navigation/navigator';
import { CartActionsOld } from '@/state/cart/cartOld';
import { useCartData } from './cart-screen/useCartData';
import { useCartNotices } from './cart-screen/useCartNotices';
import { useAddToCart } from './useAddToCart';
import { useAddToCartBatch } from './useAddToCartBatch';
import { useCartCount } from './useCartCount';
import { useCurrentCart } from './useCurrentCart';

const sandbox = setUpSandbox();
const { plain, discounted } = SAMPLE_SKUS;
const ADD = 'addItemsToCart';
/**
 * Reads the shop's side and not the app's store, so it shows what really arrived.
 */
const inCart = () => cartContents(sandbox.shop, 'guest');

function mountCart() {
  // The totals expected after `mountCart` include this one plain item.
  fillCart(sandbox.shop, 'guest', { [plain]: 1 });
  const listener = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = renderHookWithApp(() => ({
    read: useCurrentCart()[0],
    count: useCartCount(),
    add: useAddToCart(listener)[0],
    move: useAddToCartBatch(listener),
  }));
  // Successes and errors count alike, since a wait must end with either.
  const outcomes = () => [...listener.onSuccess.mock.calls, ...listener.onError.mock.calls].length;
  return {
    listener,
    count: () => result.current.count,
    read: () => act(result.current.read),
    async add(id: string) {
      act(() => result.current.add({ productSKU: { id }, quantity: 1 }));
      // Expects the first outcome of this listener, so `add` fits once per mounted cart; `move`
      // counts from where it began.
      await waitFor(() => expect(outcomes()).toBe(1));
    },
    async move() {
      const before = outcomes();
      act(() => result.current.move[0]());
      await waitFor(() => expect(outcomes()).toBe(before + 1));
    },
  };
}

// `loseAnswer` lets the shop act and loses the reply, so 1 + 1 gives the count of 2. With `drop`
// nothing arrives. In the third case the cart cannot be read afterwards, and the shop's message
// goes before the text.
it.each([
  ['arrived', plain, 'loseAnswer', undefined, translate('cart.add_unsure', { count: 2 })],
  ['did not arrive', discounted, 'drop', undefined, translate('cart.add_missing')],
  ['cannot be looked up', plain, 'loseAnswer', 'currentCart', `Sibuk ${translate('cart.add_unknown')}`],
] as const)(
  'lets the customer decide about an unanswered add that %s',
  async (_case, sku, mode, outage, text) => {
    const cart = mountCart();
    cart.read();
    // The first read has to be in the store before the faults are set, or the `currentCart` outage
    // would hit it.
    await until((state) => state.cart.payload[0]?.IDSKU);
    sandbox.faults.add({ call: ADD, mode });
    if (outage) sandbox.faults.add({ call: outage, mode: 'refuse', code: 'BUSY', message: 'Sibuk' });

    await cart.add(sku);

    expect(cart.listener.onError.mock.calls[0]?.[1]).toBe(text);
    // The app must not repeat the request by itself.
    expect(sandbox.calls(ADD)).toHaveLength(1);
  },
);

describe('a saved cart that is put back', () => {
  const putBack = () => app.dispatch(CartActionsOld.addSavedCartToCart([{ IDItem: 1, sku: plain, Qty: 2 }]));

  it('has arrived when the cart shows it, although its answer was lost', async () => {
    const cart = mountCart();
    putBack();
    sandbox.faults.add({ call: ADD, mode: 'loseAnswer', times: 1 });

    await cart.move();

    expect(cart.listener.onError).not.toHaveBeenCalled();
    expect(app.state.cartOld.payload).toEqual([]);
    // 1 + 2. A second request would have made it 5.
    expect(inCart()).toEqual({ [plain]: 3 });
  });

  it('is judged by the next read when none succeeds at once, and counted once', async () => {
    const cart = mountCart();
    putBack();
    sandbox.faults.add({ call: ADD, mode: 'loseAnswer', times: 1 });
    // Lets one read through without harm, before the refusal on the next line takes over.
    sandbox.faults.add({ call: 'currentCart', mode: 'delay', ms: 0, times: 1 });
    const mend = sandbox.faults.add({ call: 'currentCart', mode: 'refuse' });
    await cart.move();
    expect(app.state.cartOld.payload).toHaveLength(1);

    mend();
    cart.read();
    // Not 5: the saved lines are no longer counted on top of the cart that shows them.
    await waitFor(() => expect(cart.count()).toBe(3));
    await cart.move();
    expect(inCart()).toEqual({ [plain]: 3 });
  });

  it('goes again when the cart does not show it, with what was put back meanwhile', async () => {
    const cart = mountCart();
    putBack();
    sandbox.faults.add({ call: ADD, mode: 'drop', times: 1 });
    await cart.move();
    expect(cart.listener.onError).toHaveBeenCalledTimes(1);

    const answer = sandbox.faults.add({ call: ADD, mode: 'hold' });
    // Not awaited here, since it ends only after the held answer is let go.
    const moved = cart.move();
    await waitFor(() => expect(sandbox.calls(ADD)).toHaveLength(2));
    putBack();
    answer();
    await moved;
    // The first 2 have arrived. The 2 put back meanwhile still wait on the phone, and the next
    // move brings the cart to 5.
    expect(inCart()).toEqual({ [plain]: 3 });

    await cart.move();
    expect(inCart()).toEqual({ [plain]: 5 });
    expect(app.state.cartOld).toMatchObject({ payload: [], sent: {} });
  });

  it('goes again as soon as the connection is back', async () => {
    // There is no `mountCart` here, so the shop's cart starts empty and `useCartData` has to start
    // the move itself.
    putBack();
    const mend = sandbox.faults.add({ call: '*', mode: 'drop' });
    phone.setOnline(false);
    const { result } = renderHookWithApp(() => useCartData(useCartNotices()), { route: ['KERANJANG'] });
    await waitFor(() => expect(result.current.failure).toBeDefined());

    mend();
    act(() => phone.setOnline(true));
    await waitFor(() => expect(result.current.split?.available).toHaveLength(1));
    expect(inCart()).toEqual({ [plain]: 2 });
  });

  it('stays on the phone while the shop fails on every product', async () => {
    const cart = mountCart();
    const lines = [plain, discounted].map((sku, IDItem) => ({ IDItem, sku, Qty: 1 }));
    app.dispatch(CartActionsOld.addSavedCartToCart(lines));
    const mend = sandbox.faults.add({ call: ADD, mode: 'refuse' });
    await cart.move();
    expect(cart.listener.onError).toHaveBeenCalledTimes(1);

    mend();
    await cart.move();
    expect(inCart()).toEqual({ [plain]: 2, [discounted]: 1 });
  });

  it('comes without the one product that the shop no longer has', async () => {
    const cart = mountCart();
    const lines = [plain, 'GONE', discounted].map((sku, IDItem) => ({ IDItem, sku, Qty: 1 }));
    app.dispatch(CartActionsOld.addSavedCartToCart(lines));

    await cart.move();

    expect(cart.listener.onError).toHaveBeenCalledTimes(1);
    expect(inCart()).toEqual({ [plain]: 2, [discounted]: 1 });
    expect(app.state.cartOld.payload).toEqual([]);
  });

  it.each([
    ['when the customer is back at the cart', 'CustomerServiceScreen', 0],
    ['in a second cart that was opened above', 'SecondaryCartScreen', 1],
  ] as const)('names what the shop refused only once, %s', async (_case, onTop, toldThere) => {
    const onError = jest.fn();
    app.dispatch(CartActionsOld.addSavedCartToCart([{ IDItem: 1, sku: 'GONE', Qty: 1 }]));
    const answer = sandbox.faults.add({ call: ADD, mode: 'hold' });
    const route: ['SecondaryCartScreen'] = ['SecondaryCartScreen'];
    renderHookWithApp(() => useCartData({ ...useCartNotices(), onError }), { route });
    await waitFor(() => expect(sandbox.calls(ADD)).toHaveLength(1));
    act(() => navigator.push(onTop));
    answer();
    // By now the refusal has been dealt with, so the zero expected next is not just an early look.
    await until(({ cartOld }) => cartOld.payload.length === 0);
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(toldThere));

    act(() => navigator.pop());
    // Told on return in the first case, and not told again in the second.
    await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  });

  // `actAndRefuse` puts the product in the cart and still answers with a refusal. The cart then
  // shows that it arrived, so no error is told.
  it.each([
    ['fails on', 'refuse', { [plain]: 2 }, 1],
    ['takes without saying so', 'actAndRefuse', { [plain]: 2, [discounted]: 1 }, 0],
  ] as const)(
    'comes once, and ends, with a product that the shop %s',
    async (_case, mode, contents, errors) => {
      const cart = mountCart();
      const itemOf = (id: string) => ({ productSKU: { id }, quantity: 1 });
      const group = [plain, discounted];
      // The two together are refused, which makes the app send them one by one. Plain alone meets
      // no fault, so the outcome hangs on the answer for discounted alone.
      for (const ids of [group, [discounted]]) {
        const where = { cartItems: ids.map(itemOf) };
        sandbox.faults.add({ call: ADD, mode: ids === group ? 'refuse' : mode, where });
      }
      app.dispatch(CartActionsOld.addSavedCartToCart(group.map((sku, IDItem) => ({ IDItem, sku, Qty: 1 }))));

      await cart.move();

      expect(cart.listener.onError).toHaveBeenCalledTimes(errors);
      expect(inCart()).toEqual(contents);
      expect(app.state.cartOld).toMatchObject({ payload: [], sent: {} });
    },
  );
});
