/*
 * Runs the cart hooks inside the app against a sandbox shop and checks the mirror in the store
 * when answers come late, get lost, are refused or are overtaken. A typical test fills the shop's
 * cart, mounts the hooks, presses something, and then waits for a listener, a state of the mirror
 * or a recorded call. All tests share one sandbox and the state behind `app`. Faults have to be
 * added before the call they are meant for goes out, and a held answer is let go only after the
 * competing change has been made.
 */
import { cartContents, openCart as cartOf, fillCart, removeFromCart } from '@sandbox/shop/carts';
import { SKUS } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { app, currentRoute, renderHookWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { LoginActions } from '@/core/session/login';
import {
  CurrentCartDocument,
  ProductBySkuIdDocument,
  ProductDetailAdditionalDocument,
} from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { CartActions } from '@/state/cart/cart';
import { CartActionsOld } from '@/state/cart/cartOld';
import { getCartOwnerId } from '@/state/cart/cartOwnerId';
import { SavedCartActions } from '@/state/cart/savedCart';
import { useCartData } from './cart-screen/useCartData';
import { useCartEditing } from './cart-screen/useCartEditing';
import { useCartNotices } from './cart-screen/useCartNotices';
import { dropOrderedLines } from './dropOrderedLines';
import { useAddToCart } from './useAddToCart';
import { useAddToCartBatch } from './useAddToCartBatch';
import { useCurrentCart } from './useCurrentCart';
import { useDeleteItemsFromCart } from './useDeleteItemsFromCart';
import { useSavedCartChange } from './useSavedCartChange';
import { useUpdateCartData } from './useUpdateCartData';
import { useUpdateQtyItemsFromCart } from './useUpdateQtyItemsFromCart';

/**
 * The tests compare absolute numbers of calls, such as exactly one `currentCart`, so each relies
 * on starting with no calls recorded.
 */
const sandbox = setUpSandbox();
const { plain, discounted, twoLevels } = SAMPLE_SKUS;

/**
 * Order is lost here, and two lines of one SKU would collapse into the later one. Tests that care
 * about order, ticks or `IDSKU` look at the payload itself.
 */
const mirrored = () =>
  Object.fromEntries(app.state.cart.payload.map((line) => [line.productSKU.id, line.quantity]));

/**
 * One component holds all the hooks, so they share a client and a store as on a real screen. The
 * functions returned are those of the first render and are used long after it, so the hooks must
 * not depend on what that render saw.
 */
function mountCart() {
  const listener = { onSuccess: jest.fn(), onError: jest.fn(), onUpdated: jest.fn() };
  const { result, unmount } = renderHookWithApp(() => {
    const [update, { flush }] = useUpdateQtyItemsFromCart({ onSuccess: listener.onUpdated });
    return {
      read: useCurrentCart(listener)[0],
      add: useAddToCart({ onError: listener.onError })[0],
      update,
      flush,
      remove: useDeleteItemsFromCart()[0],
      edit: useUpdateCartData(),
    };
  });
  return { ...result.current, listener, unmount };
}

/**
 * The shop's cart is filled before the first read, and the read is awaited, so changes start from
 * a full mirror. Tests that count `currentCart` calls must include this one.
 */
async function openCart(contents: Record<string, number>) {
  fillCart(sandbox.shop, 'guest', contents);
  const cart = mountCart();
  act(cart.read);
  await waitFor(() => expect(cart.listener.onSuccess).toHaveBeenCalled());
  return cart;
}

/** The sandbox can hold a call, but not an answer that it has given already. */
async function delayAnswer(send: () => void) {
  // Taken before the spy is set, so the slowed request goes straight to the real `fetch`.
  const realFetch = fetch;
  let deliver: (() => void) | undefined;
  // Only the next request is slowed; later ones pass through. `deliver` is set after the answer is
  // in, so once it exists the shop has already dealt with the request, and whatever happens next
  // is newer than that answer.
  const slowLine = jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    const answer = await realFetch(...request);
    await new Promise<void>((resolve) => (deliver = resolve));
    return answer;
  });
  act(send);
  await waitFor(() => expect(deliver).toBeDefined());
  // Restoring the spy does not release the held answer, since its implementation is already
  // running. It does allow a second `delayAnswer` to set its own spy while nothing else is slowed.
  slowLine.mockRestore();
  return () => deliver?.();
}

it("drops the previous run's mirror at start, then keeps ticks and untouched records through a change", async () => {
  // Stands for a mirror left over from an earlier run. Quantity 9 and the missing tick must both
  // give way to the shop's quantity 1 and a fresh tick.
  app.dispatch(CartActions.cartResponse([{ productSKU: { id: plain }, quantity: 9, selected: false }]));
  const cart = await openCart({ [plain]: 1, [discounted]: 1 });
  expect(app.state.cart.payload[0]).toMatchObject({ quantity: 1, selected: true, IDSKU: plain });

  act(() => cart.edit({ skuId: plain, selected: false }));
  // Taken after the tick was removed, and compared with `toBe` below: the line must stay the very
  // same object, not just an equal one, while the other line changes.
  const [untouched] = app.state.cart.payload;
  act(() => cart.update(discounted, 3));
  await waitFor(() => expect(cart.listener.onUpdated).toHaveBeenCalled());
  expect(mirrored()[discounted]).toBe(3);
  expect(app.state.cart.payload[0]).toBe(untouched);
  // The answer to the change was enough to update the mirror; the only read is the one from
  // `openCart`.
  expect(sandbox.calls('currentCart')).toHaveLength(1);
});

it('keeps changes that overtook a slow read, while it runs and after it', async () => {
  const { read, update, remove, listener } = await openCart({ [plain]: 1, [discounted]: 1 });
  // The shop has answered this read with both lines at quantity 1. Taken as it stands, it would
  // undo the removal and the new quantity that follow.
  const deliver = await delayAnswer(read);

  act(() => {
    remove([discounted]);
    update(plain, 3);
  });
  await waitFor(() => expect(listener.onUpdated).toHaveBeenCalled());
  // The read in `openCart` has already called `onSuccess`; without clearing it, the wait below
  // would pass before the late answer is handled.
  listener.onSuccess.mockClear();
  deliver();

  await waitFor(() => expect(listener.onSuccess).toHaveBeenCalled());
  expect(mirrored()).toEqual({ [plain]: 3 });
});

it('does not bring a deleted line back with the late answer to another change', async () => {
  const { update, remove } = await openCart({ [plain]: 1, [discounted]: 1 });
  // This answer was made while the second line was still in the cart, and it arrives after that
  // line has been removed.
  const deliver = await delayAnswer(() => update(plain, 2));
  act(() => remove([discounted]));
  await until(() => !mirrored()[discounted]);

  // The late answer is followed by another read. Holding that read makes sure the mirror is judged
  // by what the answer did to it, and not by a fresh cart that would hide a mistake.
  sandbox.faults.add({ call: 'currentCart', mode: 'hold' });
  deliver();
  await waitFor(() => expect(sandbox.calls('currentCart')).toHaveLength(2));
  expect(mirrored()).toEqual({ [plain]: 2 });
});

it('counts a quantity at once, also over an earlier answer, and goes back to that after a refusal', async () => {
  const { update } = await openCart({ [plain]: 1 });
  const answer = await delayAnswer(() => update(plain, 2));
  sandbox.faults.add({
    call: 'updateItemFromCart',
    mode: 'refuse',
    code: 'LIMIT',
    message: 'Terlalu banyak',
  });
  act(() => update(plain, 3));
  // Delivering the answer for 2 lets the waiting change to 3 go out, and its refusal is held back
  // in turn. In between, the mirror must show 3, although the last answer said 2.
  const refuse = await delayAnswer(answer);
  expect(mirrored()).toEqual({ [plain]: 3 });

  // With the read held, the 2 can only come from the earlier answer. Going back to 1, the quantity
  // before both changes, would be wrong, as the shop has accepted 2.
  sandbox.faults.add({ call: 'currentCart', mode: 'hold' });
  refuse();
  await until(() => mirrored()[plain] === 2);
});

it('shows the last choice, also an earlier one again, while those between are answered', async () => {
  const { update, flush, listener } = await openCart({ [plain]: 1 });
  const shown = new Set<number | undefined>();
  act(() => {
    // `flush` after each update makes three separate changes; without it they would count as one
    // burst, of which only the last quantity is sent.
    for (const quantity of [2, 3, 2]) {
      update(plain, quantity);
      flush();
    }
  });
  // Subscribed after the presses, so the set holds only what the mirror shows while the answers
  // come in. The answer for 3 must not show through, not even for a moment, hence a set of just 2.
  const unsubscribe = app.store.subscribe(() => shown.add(mirrored()[plain]));
  await waitFor(() => expect(listener.onUpdated).toHaveBeenCalledTimes(3));
  unsubscribe();
  expect([...shown]).toEqual([2]);
});

it('does not bring ordered goods back with a read that the shop answered before the order', async () => {
  const { add } = await openCart({ [plain]: 1 });
  const answerAdd = sandbox.faults.add({ call: 'addItemsToCart', mode: 'hold' });
  act(() => add({ productSKU: { id: discounted }, quantity: 1 }));
  await waitFor(() => expect(sandbox.calls('addItemsToCart')).toHaveLength(1));
  // The new line is incomplete, so the cart is read again.
  const deliver = await delayAnswer(answerAdd);

  // The order is played in two halves: the shop's cart loses the line, then the app's cache does.
  // The read held above was answered before both and still lists the ordered line.
  removeFromCart(cartOf(sandbox.shop, undefined, getCartOwnerId(app.state)).cart, [plain]);
  act(() => dropOrderedLines(app.client.cache, [{ id: plain }]));
  deliver();

  // Waits for `IDSKU` on the added line, which shows that the late read has been worked in.
  // Checking sooner would prove nothing about the ordered line.
  await until(({ cart }) => cart.payload.at(-1)?.IDSKU === discounted);
  expect(mirrored()).toEqual({ [discounted]: 1 });
});

it('reads the cart once for all who show it, and once for the message, after an add whose answer was lost', async () => {
  const { add, listener } = await openCart({ [plain]: 1 });
  const other = mountCart();
  act(other.read);
  await waitFor(() => expect(other.listener.onSuccess).toHaveBeenCalled());

  sandbox.faults.add({ call: 'addItemsToCart', mode: 'loseAnswer' });
  act(() => add({ productSKU: { id: plain }, quantity: 1 }));
  await waitFor(() => expect(listener.onError).toHaveBeenCalledTimes(1));
  // The shop did carry out the add, 1 + 1 = 2, although its answer never arrived. Only a new read
  // can tell the app so.
  expect(mirrored()).toEqual({ [plain]: 2 });
  // Two reads came from opening the two carts. The lost add causes two more: one that serves both
  // mounted hooks, and one for the message.
  expect(sandbox.calls('currentCart')).toHaveLength(4);
});

it('reports a failed SKU conversion, and still shows the lines', async () => {
  sandbox.faults.add({ call: '*sku-converter', mode: 'refuse', message: 'Sedang gangguan' });
  fillCart(sandbox.shop, 'guest', { [plain]: 2 });
  const { read, listener } = mountCart();
  act(read);

  // The cart itself was read, but the conversion after it failed. That counts as an error and not
  // as a success, yet the lines are shown, because a line can do without `IDSKU`.
  await waitFor(() => expect(listener.onError).toHaveBeenCalledTimes(1));
  expect(listener.onSuccess).not.toHaveBeenCalled();
  expect(mirrored()).toEqual({ [plain]: 2 });
});

it('ticks and counts an add once, ignores a second one in flight, and fills in the line of another product', async () => {
  const { add, edit } = await openCart({ [plain]: 1 });
  act(() => edit({ skuId: plain, selected: false }));
  // The second add of the same product comes while the first is in flight and is dropped, so the
  // count is 1 + 2 = 3 and not 5. The add of another product is not held up by that.
  act(() => {
    add({ productSKU: { id: plain }, quantity: 2 });
    add({ productSKU: { id: plain }, quantity: 2 });
    add({ productSKU: { id: discounted }, quantity: 1 });
  });
  await until(({ cart }) => cart.payload[1]?.IDSKU && mirrored()[plain] !== 1);
  expect(mirrored()).toEqual({ [plain]: 3, [discounted]: 1 });
  // The first line was unticked before the add; adding more of it ticks it again.
  expect(app.state.cart.payload.map(({ selected }) => selected)).toEqual([true, true]);
});

it("gives a guest's first two reads one cart", async () => {
  fillCart(sandbox.shop, 'guest', { [plain]: 1 });
  const { result } = renderHookWithApp(() => [useCurrentCart(), useCurrentCart()]);
  // Both reads start in the same turn, before an owner id is held. `readAsOwner` sends the first
  // without one and keeps the second waiting, so that it goes out with the id the first brought
  // back.
  act(() => {
    for (const [read] of result.current) read();
  });

  await waitFor(() => expect(result.current.every(([, { data }]) => data)).toBe(true));
  const ownerIds = sandbox.calls('currentCart').map(({ headers }) => headers['cart-owner-id']);
  expect(ownerIds).toEqual(['', getCartOwnerId(app.state)]);
  expect(mirrored()).toEqual({ [plain]: 1 });
});

describe("a guest's first add", () => {
  const item = { productSKU: { id: plain }, quantity: 1 };
  const ownerIdOfAdd = () => sandbox.calls('addItemsToCart')[0]?.headers['cart-owner-id'];

  it('asks for an owner id when no read has given one, and is not sent without', async () => {
    // Refused once only: the first press fails without sending the add, and the second gets its id
    // and goes through.
    sandbox.faults.add({ call: 'currentCartOwnerId', mode: 'refuse', code: 'BUSY', times: 1 });
    const { add, read, listener } = mountCart();
    act(() => add(item));
    await waitFor(() => expect(listener.onError).toHaveBeenCalledTimes(1));
    expect(sandbox.calls('addItemsToCart')).toEqual([]);

    act(() => add(item));
    await until(() => mirrored()[plain]);
    // The add's line is read back under the id that is held now. Had the add gone out under
    // another id, this read would not find it.
    act(read);
    await until(({ cart }) => cart.payload[0]?.IDSKU);
    expect(ownerIdOfAdd()).toBe(getCartOwnerId(app.state));
  });

  it('is not sent when the id comes two minutes after the press', async () => {
    const release = sandbox.faults.add({ call: 'currentCartOwnerId', mode: 'hold' });
    const { add, listener } = mountCart();
    act(() => add(item));
    await waitFor(() => expect(sandbox.calls('currentCartOwnerId')).toHaveLength(1));

    // The clock is moved only once the request for the id is out, because the add notes the time
    // of the press before asking. The 120,000 ms are the two minutes that `isLate` then finds too
    // long.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 120_000);
    release();
    await waitFor(() => expect(listener.onError).toHaveBeenCalled());
    clock.mockRestore();
    expect(sandbox.calls('addItemsToCart')).toEqual([]);
  });

  it.each([
    ['', 0],
    [' again, by itself', 1],
  ])('waits for a first read under way%s, whose id would replace any other', async (_case, times) => {
    // With `times` 1 the first read is refused and the second is held; with 0 the first is held at
    // once. The add is then pressed while a read without an id is under way.
    sandbox.faults.add({ call: 'currentCart', mode: 'refuse', times });
    const answer = sandbox.faults.add({ call: 'currentCart', mode: 'hold', times: 1 });
    const { add, read, listener } = mountCart();
    act(read);
    if (times > 0) {
      await waitFor(() => expect(listener.onError).toHaveBeenCalled());
      // Nothing calls `read` again here: the app's return to the foreground repeats the failed
      // read.
      act(() => phone.setAppState('active'));
    }
    act(() => add(item));
    await waitFor(() => expect(sandbox.calls('currentCart')).toHaveLength(1 + times));
    answer();

    await until(({ cart }) => cart.payload[0]?.IDSKU);
    expect(ownerIdOfAdd()).toBe(getCartOwnerId(app.state));
    // The add took its id from the read it waited for. Had it asked for one of its own, the read's
    // answer would have replaced that id and left the added line in a cart nobody opens.
    expect(sandbox.calls('currentCartOwnerId')).toEqual([]);
  });
});

it('buys only what was shown at the press, which arrives a moment later', async () => {
  const onError = jest.fn();
  fillCart(sandbox.shop, 'guest', { [plain]: 1 });
  const { result } = renderHookWithApp(
    () => {
      const notices = { ...useCartNotices(), onError };
      const cart = useCartData(notices);
      return { ...cart, checkout: useCartEditing(cart, notices).onPressBayar };
    },
    { route: ['KERANJANG'] },
  );
  await waitFor(() => expect(result.current.lines).toHaveLength(1));
  // The handler from the render that showed one line, as if the finger had come down then. It is
  // called only after a refresh has brought a second line.
  const { checkout: pressed } = result.current;

  fillCart(sandbox.shop, 'guest', { [discounted]: 1 });
  act(() => result.current.onRefresh());
  await waitFor(() => expect(result.current.lines).toHaveLength(2));
  act(pressed);
  await waitFor(() => expect(onError).toHaveBeenCalledWith('', translate('cart.changed')));
  // The handler of the latest render knows both lines, so it passes the check and takes the guest
  // on to the login screen.
  act(() => result.current.checkout());
  await waitFor(() => expect(currentRoute()?.routeName).toBe('LoginScreen'));
});

it.each([
  ['the screen closes', ({ unmount }: ReturnType<typeof mountCart>) => unmount()],
  ['the app is left, which stops its timers', () => act(() => phone.setAppState('background'))],
])("sends each line's last quantity of a burst, also when %s", async (_when, leave) => {
  const cart = await openCart({ [plain]: 1, [discounted]: 1 });
  // Timers are accepted but never run, so a delayed send cannot happen by itself: what reaches the
  // shop was sent by leaving. This starts after `openCart` and ends before the next wait.
  const timers = jest.spyOn(globalThis, 'setTimeout').mockReturnValue(0 as never);
  act(() => {
    cart.update(plain, 2);
    cart.update(plain, 3);
    cart.update(discounted, 4);
  });
  leave(cart);
  timers.mockRestore();

  await waitFor(() => expect(cartContents(sandbox.shop, 'guest')).toEqual({ [plain]: 3, [discounted]: 4 }));
  // One call for each line: the 2 was replaced by 3 before anything went out.
  expect(sandbox.calls('updateItemFromCart')).toHaveLength(2);
});

it('does not send a quantity that has waited for hours behind another, over what is in the cart by then', async () => {
  const { update, flush } = await openCart({ [plain]: 1, [discounted]: 1 });
  const answer = sandbox.faults.add({ call: 'updateItemFromCart', mode: 'hold' });
  // The first quantity goes out and is held, while the second waits behind it with the time of its
  // press. Three hours pass on the clock before its turn comes.
  act(() => {
    update(plain, 3);
    update(discounted, 4);
    flush();
  });
  await waitFor(() => expect(sandbox.calls('updateItemFromCart')).toHaveLength(1));
  const now = Date.now();
  jest.spyOn(Date, 'now').mockReturnValue(now + 3 * 3_600_000);
  answer();
  // The mirror showed 4 at once. Since that change is given up, it has to go back to 1, the
  // quantity the shop still has.
  await until(() => mirrored()[discounted] === 1);
  expect(sandbox.calls('updateItemFromCart')).toHaveLength(1);
});

it('sends a lost quantity again although another product has been added since', async () => {
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const cart = await openCart({ [plain]: 1 });
  sandbox.faults.add({ call: 'updateItemFromCart', mode: 'drop', times: 1 });
  act(() => cart.update(plain, 3));
  await waitFor(() => expect(sandbox.calls('updateItemFromCart')).toHaveLength(1));
  // A newer change of another product must not make the app give up the lost quantity; only a
  // newer change of the same line would replace it.
  act(() => cart.add({ productSKU: { id: discounted }, quantity: 1 }));
  await waitFor(() => expect(cartContents(sandbox.shop, 'guest')).toEqual({ [plain]: 3, [discounted]: 1 }));
});

it("takes a guest's lines into the member's cart, which the owner id alone does not open", async () => {
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
  await openCart({ [plain]: 2 });
  await signIn();
  // The member's 1 and the guest's 2 are added up.
  await until(() => mirrored()[plain] === 3);

  // Sent with plain `fetch`, so the request carries the owner id but nothing of the member's
  // session. The shop must answer with an empty cart, not with the member's three pieces.
  const headers = { 'Cart-Owner-Id': getCartOwnerId(app.state), 'Content-Type': 'application/json' };
  const body = JSON.stringify({ query: '{ currentCart { totalQuantity } }' });
  const answer = await fetch(`${sandbox.shop.origin}/graphql/v3`, { method: 'POST', headers, body });
  expect(await answer.json()).toEqual({ data: { currentCart: { totalQuantity: 0 } } });
});

it('moves old lines in chunks, once, and keeps only those that did not arrive', async () => {
  await signIn();
  const lines = SKUS.slice(0, 60).map((sku) => ({ IDItem: sku.legacyId, sku: sku.id, Qty: 1 }));
  app.dispatch(CartActionsOld.cartResponseOld(lines));
  sandbox.faults.add({ call: 'addItemsToCart', mode: 'drop', times: 1 });
  const listener = { onSuccess: jest.fn(), onError: jest.fn() };
  // Two mounted hooks start the move in the same turn. The 60 lines must still go out once, as 25
  // + 25 + 10, and not twice.
  const { result } = renderHookWithApp(() => [useAddToCartBatch(listener)[0], useAddToCartBatch()[0]]);

  act(() => {
    for (const addToCartBatch of result.current) addToCartBatch();
  });
  await waitFor(() => expect(listener.onError).toHaveBeenCalledTimes(1));

  const calls = sandbox.calls('addItemsToCart').map(({ body }) => body.cartItems as unknown[]);
  expect(calls.map((items) => items.length).sort()).toEqual([10, 25, 25]);
  // The first call is the one that was dropped, so exactly its lines stay in the old cart. The
  // fallback of -1 makes the test fail if there was no call, as no list has that length.
  expect(app.state.cartOld.payload).toHaveLength(calls[0]?.length ?? -1);
  expect(listener.onSuccess).not.toHaveBeenCalled();
});

it("shares cached SKUs with the product page without either losing the other's fields", async () => {
  const page = { query: ProductBySkuIdDocument, variables: { skuId: twoLevels } };
  const related = {
    query: ProductDetailAdditionalDocument,
    variables: { skuId: twoLevels, productListLimit: 5 },
  };
  await app.client.query(page);
  const { data } = await app.client.query(related);
  const relatedSku = data.allRelatedProductsBySKUId.edges[0]?.skus[0]?.id ?? '';

  await openCart({ [twoLevels]: 1, [relatedSku]: 1 });
  // `readQuery` gives null as soon as one field of the query is missing from the cache. So this
  // fails if the cart's answer, which writes to the same SKU records, has thrown away what the
  // page needs.
  expect(app.client.readQuery(page)).not.toBeNull();

  // The same the other way round: `network-only` forces a new answer that writes over the SKUs the
  // cart has cached. A cart that lost fields by it would be read again, which the count below
  // rules out.
  await act(() => app.client.query({ ...related, fetchPolicy: 'network-only' }));
  expect(app.client.readQuery({ query: CurrentCartDocument })).not.toBeNull();
  expect(sandbox.calls('currentCart')).toHaveLength(1);
});

it('does not take the end of another request for that of a save', async () => {
  await signIn();
  const { result } = renderHookWithApp(useSavedCartChange);
  const outcome = { onSuccess: jest.fn(), onError: jest.fn() };
  const items = [{ item_id: SKUS[0]?.legacyId ?? 0, qty: 1 }];
  const answer = sandbox.faults.add({ call: 'POST *saved-cart', mode: 'hold' });
  act(() => result.current[0](SavedCartActions.postSavedCartRequest({ title: 'Dapur', items }), outcome));
  // Loads the list of saved carts while the save is held. Its end clears `isFetching`, which the
  // hook must not take for the end of its own request: it still reports a change under way.
  act(() => void app.dispatch(SavedCartActions.savedCartRequest()));
  await until(({ savedCart }) => !savedCart.isFetching);
  expect([result.current[1], outcome.onSuccess.mock.calls]).toEqual([true, []]);

  answer();
  await waitFor(() => expect(outcome.onSuccess).toHaveBeenCalledTimes(1));
});

it('does not take a save that the end of the session cut short for a success', async () => {
  await signIn();
  const { result } = renderHookWithApp(useSavedCartChange);
  const outcome = { onSuccess: jest.fn(), onError: jest.fn() };
  act(() => result.current[0](SavedCartActions.postSavedCartRequest({ title: 'Dapur', items: [] }), outcome));
  // A login without data ends the session while the save is open. The hook must stop reporting a
  // change, but may not call `onSuccess`, since nobody knows whether the cart was saved.
  act(() => void app.dispatch(LoginActions.loginEmailSuccess({ data: null })));

  expect(result.current[1]).toBe(false);
  expect(outcome.onSuccess).not.toHaveBeenCalled();
});
