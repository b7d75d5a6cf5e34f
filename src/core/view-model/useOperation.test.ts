/*
 * Runs the useOperation hook inside the rendered app against a sandboxed shop, and judges it by
 * the requests the sandbox has recorded, the state the hook returns and what its listeners were
 * told. A typical test loads something, sets a fault with sandbox.faults.add, and then causes the
 * next event, such as another request, a sign-in or a return to the app. A fault has to be set
 * before the request it is meant for, and a held answer waits for the function that add returned.
 * Request counts cover the whole test, so a later expectation includes the requests made earlier
 * in it.
 */
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { revokeTokens } from '@sandbox/shop/tokens';
import { app, renderHookWithApp, signIn, until } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { phone } from '@test/sdk/phone';
import { act, waitFor } from '@testing-library/react-native';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import {
  AddItemsToCartDocument,
  AddProductSkuToWatchlistDocument,
  CurrentCartDocument,
  DeleteItemsFromCartDocument,
  GetProductListDocument,
  GetWatchListDocument,
  ProductBySkuIdDocument,
} from '@/graphql/generated/operations';
import { translateOrFallback } from '@/i18n/translator';
import { navigator } from '@/navigation/navigator';
import { markStale } from './staleQueries';
import { type OperationOptions, useOperation } from './useOperation';

const sandbox = setUpSandbox();

const LIST = 'GetProductList';
const listen = () => ({ onSuccess: jest.fn(), onError: jest.fn() });
/**
 * Waits for the request to reach the shop, not for its answer, so it also works while the answer
 * is held. The count is exact: one request too many fails as well.
 */
const arrival = (name: string, count = 1) => waitFor(() => expect(sandbox.calls(name)).toHaveLength(count));

function renderList(options: OperationOptions = {}) {
  const listener = listen();
  const { result, unmount } = renderHookWithApp(() =>
    useOperation(GetProductListDocument, { ...options, ...listener }),
  );
  // The request function is stable, so the one from the first render serves the whole test. The
  // state is replaced by each render and has to be read afresh.
  const [request] = result.current;
  const state = () => result.current[1];
  return {
    ...listener,
    request,
    state,
    unmount,
    // Gives undefined while there is no data and an empty array for an empty list, and the tests
    // tell the two apart.
    ids: () => state().data?.getProductList.edges.map(({ id }) => id),
  };
}

it('sends exactly the variables of each call, and reports each answer once, even an identical one', async () => {
  const list = renderList();
  // The second call would show a keyword carried over from the first. The third repeats the
  // second, so its answer is equal and must still be reported.
  const calls = [{ keyword: 'speaker', limit: 2 }, { limit: 2 }, { limit: 2 }];
  // Each call is awaited in its own act, so its listener hears of it before the next one starts.
  // Sent together, the last would win and onSuccess would be called once.
  for (const variables of calls) await act(() => list.request(variables));

  expect(sandbox.calls(LIST).map(({ body }) => body)).toEqual(calls);
  expect(list.onSuccess.mock.calls.map(([, variables]) => variables)).toEqual(calls);
});

it('lets the latest request win, while each call still resolves to its own answer', async () => {
  const list = renderList();
  // Only the request with limit 1 is held, so the later one with limit 2 can overtake it.
  const release = sandbox.faults.add({ call: LIST, mode: 'hold', where: { limit: 1 } });

  await act(async () => {
    // Not awaited here, since its answer cannot come before release is called below.
    const overtaken = list.request({ limit: 1 });
    await list.request({ limit: 2 });
    release();
    // An overtaken request returns its outcome before it touches the state. The caller gets one
    // edge, while the list keeps the two of the later request.
    expect((await overtaken)?.data?.getProductList.edges).toHaveLength(1);
  });

  expect(list.ids()).toHaveLength(2);
  expect(list.onSuccess).toHaveBeenCalledTimes(1);
});

it('calls the listener of the render that shows the answer, and none after closing', async () => {
  const seen: unknown[] = [];
  const { result, unmount } = renderHookWithApp(() => {
    const [request, { data }] = useOperation(GetProductListDocument, {
      // The data belongs to the render that made this listener. A listener kept from the first
      // render would push undefined instead of 3.
      onSuccess: (): void => void seen.push(data?.getProductList.edges.length),
    });
    return request;
  });

  await act(() => result.current({ limit: 3 }));
  await act(async () => {
    const pending = result.current({ limit: 4 });
    // Closes the hook while the answer is on its way: the promise still resolves, but no 4 may
    // turn up in seen.
    unmount();
    await pending;
  });

  expect(seen).toEqual([3]);
});

it('keeps the data through a failed reload, but never shows it as the answer to another question', async () => {
  const list = renderList();
  await act(() => list.request({ limit: 2 }));
  // Set without a number of times, so it refuses both the reload and the request with a keyword
  // that follows.
  sandbox.faults.add({
    call: LIST,
    mode: 'refuse',
    code: 'BUSY',
    message: 'Sibuk',
    context: { retry_after: 9 },
  });

  await act(() => list.request({ limit: 2 }));
  expect(list.ids()).toHaveLength(2);
  expect(list.onError.mock.calls).toEqual([['BUSY', 'Sibuk', { retry_after: 9 }]]);

  // The keyword changes the subject of the query, so the two edges move from data to previousData
  // and the failure leaves data undefined.
  await act(() => list.request({ limit: 2, keyword: 'kipas' }));
  expect(list.state()).toMatchObject({ loading: false, data: undefined, error: { code: 'BUSY' } });
  expect(list.state().previousData?.getProductList.edges).toHaveLength(2);
});

it('appends each page once, whatever is repeated, fails or is loaded by another screen', async () => {
  const whole = renderList();
  // One request for nine gives the ids, in order, that three pages of three must add up to. It is
  // also the call that slice(1) leaves out below.
  await act(() => whole.request({ limit: 9 }));
  whole.unmount();
  const list = renderList({ appendPages: true });
  const page = (number: number) => list.request({ limit: 3, page: number });

  // Page 2 is dropped, because page 1 is still running and there is nothing yet to append to.
  await act(() => Promise.all([page(1), page(2)]));
  // The first call is sent and the second is dropped while it runs. The single call after that is
  // dropped because page 2 is held by then.
  await act(() => Promise.all([page(2), page(2)]));
  await act(() => page(2));
  // Stands for another screen that reads page 1 from the shop. It adds a 1 to the recorded pages
  // but must not add edges to this list.
  await act(() =>
    app.client.query({
      query: GetProductListDocument,
      variables: { limit: 3, page: 1 },
      fetchPolicy: 'network-only',
    }),
  );
  sandbox.faults.add({ call: LIST, mode: 'refuse', times: 1 });
  await act(() => page(3));
  expect(list.onError).toHaveBeenCalledTimes(1);
  // The failure left pages 1 and 2 in place, so page 3 is still above the held page and may be
  // sent again.
  await act(() => page(3));

  expect(list.ids()).toEqual(whole.ids());
  expect(
    sandbox
      .calls(LIST)
      .slice(1)
      .map(({ body }) => body.page),
  ).toEqual([1, 2, 1, 3, 3]);
  // Page 1 is not appended: its answer replaces the nine edges with three.
  await act(() => page(1));
  expect(list.ids()).toHaveLength(3);
});

it('ignores a double press, and reports a lost answer without rejecting or sending again', async () => {
  const listener = listen();
  const context = { headers: { 'Cart-Owner-Id': 'owner-1' } };
  const { result } = renderHookWithApp(() =>
    useOperation(AddItemsToCartDocument, { ignoreWhileLoading: true, context, ...listener }),
  );
  sandbox.faults.add({ call: 'addItemsToCart', mode: 'drop' });
  const add = () => result.current[0]({ cartItems: { productSKU: { id: SAMPLE_SKUS.plain }, quantity: 1 } });

  // The hook marks itself as loading before its first await, so the second press is dropped
  // although both happen in the same turn.
  await act(() => Promise.all([add(), add()]));

  expect(sandbox.calls('addItemsToCart').map(({ headers }) => headers['cart-owner-id'])).toEqual(['owner-1']);
  // No onUnanswered listener is given, so onError is the one to hear of the lost answer.
  expect(listener.onError.mock.calls).toEqual([['', translateOrFallback('error.undefined'), undefined]]);
});

it.each([
  ['but not once a newer one has changed the same thing', 1, 'cart'],
  ['also when a newer one has changed something else', 2, 'watchlist'],
])('sends a lost write again, %s', async (_case, times, changed) => {
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
  const sku = { id: SAMPLE_SKUS.plain };
  // The removal and the addition both name the cart in their updates, which makes them writes to
  // the same thing. The watchlist write names another query, so the removal may be repeated after
  // it.
  const { result } = renderHookWithApp(() => ({
    remove: useOperation(DeleteItemsFromCartDocument, { updates: [CurrentCartDocument] })[0],
    add: useOperation(AddItemsToCartDocument, { updates: [CurrentCartDocument] })[0],
    watch: useOperation(AddProductSkuToWatchlistDocument, { outdates: [GetWatchListDocument] })[0],
  }));
  const { remove, add, watch } = result.current;
  sandbox.faults.add({ call: 'deleteItemsFromCart', mode: 'loseAnswer', times: 1 });

  await act(async () => {
    const removal = remove({ productIds: sku.id });
    // The newer write must start after the removal has reached the shop, or it would not be the
    // newer one.
    await until(() => sandbox.calls('deleteItemsFromCart').length === 1);
    await (changed === 'cart' ? add({ cartItems: { productSKU: sku, quantity: 1 } }) : watch(sku));
    await removal;
  });
  expect(sandbox.calls('deleteItemsFromCart')).toHaveLength(times);
});

it('reads null as an empty list where the types promise one, and nowhere else', async () => {
  // Lists and other values are mixed at both levels: stocks and brand must become empty arrays,
  // while badge and mainFilter must stay null.
  const edges = [{ stocks: null, badge: null }];
  const getProductList = { edges, mainFilter: null, filter: { brand: null } };
  sandbox.faults.add({ call: LIST, mode: 'answer', body: { data: { getProductList } } });
  const { request, state } = renderList({ fetchPolicy: 'no-cache' });

  await act(() => request());

  expect(state().data).toEqual({
    getProductList: { edges: [{ stocks: [], badge: null }], mainFilter: null, filter: { brand: [] } },
  });
});

describe('when the customer comes back', () => {
  const leave = () => navigator.push('WebViewScreen', {});
  const comeBack = () => navigator.pop();

  it.each<[string, () => void, () => void]>([
    ['to the screen', leave, comeBack],
    ['to the app', () => phone.setAppState('background'), () => phone.setAppState('active')],
    ['out of a dead spot', () => phone.setOnline(false), () => phone.setOnline(true)],
  ])('%s, asks again for what is missing, page by page, and for nothing else', async (_case, go, back) => {
    const list = renderList({ appendPages: true });
    await act(() => list.request({ limit: 2 }));
    const lift = sandbox.faults.add({ call: LIST, mode: 'refuse', message: 'Sibuk' });
    await act(() => list.request({ limit: 2, page: 2 }));

    act(go);
    // Leaving sends nothing by itself: the two requests are page 1 and the refused page 2.
    expect(sandbox.calls(LIST)).toHaveLength(2);
    act(back);
    await arrival(LIST, 3);
    // The next return repeats the page only if the failure is in the state, and that is cleared
    // while a request runs. Without this wait the return below could be passed over.
    await waitFor(() => expect(list.state().loading).toBe(false));
    // The repeated request failed too, but as a follow-up, so the count stays at the one text for
    // the customer's own request.
    expect(list.onError).toHaveBeenCalledTimes(1);

    lift();
    act(go);
    act(back);
    // The return repeats the variables that failed, so page 2 is appended and two edges become
    // four.
    await waitFor(() => expect(list.ids()).toHaveLength(4));
    act(go);
    act(back);
    // Nothing is missing now, and a list that holds a second page is not renewed, so the count
    // stays at four.
    expect(sandbox.calls(LIST)).toHaveLength(4);
  });

  it('does nothing more about the press that they have left', async () => {
    const list = renderList({ isOneOff: true });
    const release = sandbox.faults.add({ call: LIST, mode: 'hold', times: 1 });
    act(() => void list.request({ limit: 2 }));
    await arrival(LIST);
    act(leave);
    release();
    // The answer still reaches the state after the customer has left. Only the listeners stay
    // silent.
    await waitFor(() => expect(list.ids()).toHaveLength(2));

    sandbox.faults.add({ call: LIST, mode: 'refuse', message: 'Sibuk' });
    await act(() => list.request({ limit: 3 }));
    act(comeBack);
    expect(list.onSuccess).not.toHaveBeenCalled();
    expect(list.onError).not.toHaveBeenCalled();
    expect(sandbox.calls(LIST)).toHaveLength(2);
  });
});

describe('after half a minute away from the app', () => {
  // Keeps the real clock from before the spy is set, since a mock that called Date.now would call
  // itself.
  const now = Date.now;
  let away = 0;
  // The clock moves between the two app states, so the hook sees an absence of exactly this
  // length. With 0 the app merely leaves and returns.
  function stayAway(seconds: number) {
    act(() => phone.setAppState('background'));
    away += seconds * 1000;
    act(() => phone.setAppState('active'));
  }
  beforeEach(() => void jest.spyOn(Date, 'now').mockImplementation(() => now() + away));
  afterEach(() => void jest.restoreAllMocks());

  it('asks again without a sign of it, until an answer says something new', async () => {
    const list = renderList({ appendPages: true });
    await act(() => list.request({ limit: 2 }));
    // Twenty seconds are below the half minute, so the count stays at one. The forty seconds below
    // are above it.
    stayAway(20);
    expect(sandbox.calls(LIST)).toHaveLength(1);

    const shown = list.state();
    const lift = sandbox.faults.add({ call: LIST, mode: 'refuse', message: 'Sibuk' });
    stayAway(40);
    await arrival(LIST, 2);
    lift();
    // What has failed is still due at the next return, however soon.
    await waitFor(() => {
      // A renewal counts the absence as dealt with when it is sent, and takes that back only once
      // it has failed. A return before then sends nothing, so the return is repeated until the
      // third request goes out.
      stayAway(0);
      expect(sandbox.calls(LIST)).toHaveLength(3);
    });
    await act(async () => {});
    // Compares the object itself: a passing loading flag, an error or an equal but new answer
    // would each have replaced it.
    expect(list.state()).toBe(shown);

    // The null edges are read as an empty list, which differs from the two edges shown and so
    // counts as news.
    sandbox.faults.add({ call: LIST, mode: 'nullFields', fields: ['edges'], times: 1 });
    stayAway(40);
    expect(list.state()).toBe(shown);
    await waitFor(() => expect(list.ids()).toEqual([]));
    // The two successes are the first load and the empty list. The refused renewal and the one
    // with equal content went unreported.
    expect([list.onSuccess.mock.calls.length, list.onError.mock.calls.length]).toEqual([2, 0]);
  });

  it('waits until a covered screen is in front again, and leaves a list with more pages alone', async () => {
    const list = renderList({ appendPages: true });
    await act(() => list.request({ limit: 2 }));
    act(() => navigator.push('WebViewScreen', {}));
    stayAway(40);
    expect(sandbox.calls(LIST)).toHaveLength(1);
    act(() => navigator.pop());
    await arrival(LIST, 2);

    await act(() => list.request({ limit: 2, page: 2 }));
    // A renewal would read the first page only and leave two edges where four are shown.
    stayAway(40);
    expect(sandbox.calls(LIST)).toHaveLength(3);
    expect(list.ids()).toHaveLength(4);
  });

  it('shows what the cache holds at once, and then whatever has changed', async () => {
    const first = renderList();
    await act(() => first.request({ limit: 2 }));
    first.unmount();
    // The absence falls between the read that filled the cache and the next use of it, which makes
    // the cached answer due for renewal.
    stayAway(40);

    const list = renderList({ fetchPolicy: 'cache-first' });
    // Holds the renewal back, so that the two edges seen below can only have come from the cache.
    const release = sandbox.faults.add({ call: LIST, mode: 'hold' });
    await act(() => list.request({ limit: 2 }));
    expect([list.state().loading, list.ids()?.length]).toEqual([false, 2]);
    await arrival(LIST, 2);
    release();
  });
});

it('reads a later page again as it was asked for', async () => {
  const list = renderList();
  await act(() => list.request({ limit: 2, page: 2 }));
  await act(async () => markStale(GetProductListDocument));
  await arrival(LIST, 2);
  // The first request's variables are kept for follow-ups even if its page is not 1, so page 2 is
  // asked for again.
  expect(sandbox.calls(LIST).at(-1)?.body).toEqual({ limit: 2, page: 2 });
});

it('leaves a lost session to its own alert', async () => {
  await signIn();
  const list = renderList();
  revokeTokens(sandbox.shop);

  await act(() => list.request());
  // Waits until the lost session has been noticed, since the silence of onError proves nothing
  // before that.
  await until(({ cognitoSignIn }) => cognitoSignIn.isFailureCurrenntSession);

  expect(list.state().loading).toBe(false);
  expect(list.onError).not.toHaveBeenCalled();
});

it('leaves the failure of a read that only follows a write without a text', async () => {
  const list = renderList();
  await act(() => list.request({ limit: 2 }));
  sandbox.faults.add({ call: LIST, mode: 'refuse', message: 'Sibuk' });

  await act(async () => markStale(GetProductListDocument));
  // The message is in the state, but the request was marked as a follow-up that nobody waits for,
  // so onError is not called.
  await waitFor(() => expect(list.state().error?.message).toBeTruthy());
  expect(list.onError).not.toHaveBeenCalled();
  expect(list.ids()).toHaveLength(2);

  // This one replaces a request that the customer is waiting for.
  await act(async () => {
    void list.request({ limit: 2 });
    markStale(GetProductListDocument);
  });
  // The follow-up overtakes the request and inherits that the customer is waiting. Its failure is
  // told, and the overtaken one is not told as well.
  await waitFor(() => expect(list.onError).toHaveBeenCalledTimes(1));
});

it('sends nothing of what still waits for its turn when its sender has left', async () => {
  await signIn('newcomer');
  let release = () => {};
  const turn = new Promise<void>((resolve) => {
    release = resolve;
  });
  const listener = listen();
  // The hook starts to watch the session before it asks for a turn, so it notices a change of
  // member while the request waits in the queue.
  const { result } = renderHookWithApp(() =>
    useOperation(AddItemsToCartDocument, { takeTurn: (send) => turn.then(send), ...listener }),
  );
  act(() => void result.current[0]({ cartItems: { productSKU: { id: SAMPLE_SKUS.plain }, quantity: 1 } }));

  app.dispatch(CognitoSignOutActions.signOutRequest());
  await until(({ login }) => !login.payload.data);
  // Somebody is signed in again when the turn comes, but it is not the sender, so the request must
  // still not go out.
  await signIn('verified');
  await act(async () => release());

  expect(result.current[1].loading).toBe(false);
  expect(sandbox.calls('addItemsToCart')).toEqual([]);
  expect(listener.onError).not.toHaveBeenCalled();
});

it.each([
  ['has seen', 0],
  ['still waits for', 1],
])('loads what a guest %s anew once they sign in, and shows nothing older', async (_case, pending) => {
  const list = renderList({ appendPages: true, ignoreWhileLoading: true });
  const variables = { limit: 2, page: 1 };
  const hold = () => sandbox.faults.add({ call: LIST, mode: 'hold', times: 1 });
  // Nothing releases this answer, so only the reload after the sign-in can end the loading.
  if (pending) hold();
  act(() => void list.request(variables));
  await arrival(LIST);
  if (!pending) await waitFor(() => expect(list.ids()).toHaveLength(2));
  // A guest who has seen the list holds two pages, which shows below that the reload starts again
  // from page 1.
  if (!pending) await act(() => list.request({ ...variables, page: 2 }));
  const release = hold();

  await signIn('dealer');

  // A sign-in clears previousData too, or a list drawn from it would go on showing what the guest
  // saw. The reload runs although ignoreWhileLoading is set, as that stops only the caller's
  // requests.
  expect(list.state()).toMatchObject({ loading: true, data: undefined, previousData: undefined });
  release();
  await waitFor(() => expect(list.ids()).toHaveLength(2));
  expect(sandbox.calls(LIST).at(-1)).toMatchObject({
    body: variables,
    headers: { authorization: expect.any(String) },
  });
  expect(list.onError).not.toHaveBeenCalled();
});

it.each([
  ['without a word when the guest had seen it', 0],
  ['with its text while the guest still waits', 1],
])('ends a reload that is lost after a sign-in %s', async (_case, told) => {
  const list = renderList();
  if (told) sandbox.faults.add({ call: LIST, mode: 'hold', times: 1 });
  await act(async () => {
    const first = list.request({ limit: 2 });
    // A guest who still waits has only sent the request, while one who has seen the list has its
    // answer. The refusal set afterwards therefore meets the reload in both cases.
    await (told ? arrival(LIST) : first);
  });
  sandbox.faults.add({ call: LIST, mode: 'refuse' });

  await signIn('dealer');
  await waitFor(() => expect(list.state().error).toBeDefined());
  // The sign-in keeps the mark of a waiting customer only if a request was running, so told is
  // both the case and the number of texts expected.
  expect(list.onError).toHaveBeenCalledTimes(told);
});

it('lets a covered screen wait until the member comes back to it', async () => {
  const list = renderList({ ignoreWhileLoading: true });
  await act(() => list.request({ limit: 2 }));
  act(() => navigator.push('WebViewScreen', {}));
  await signIn('dealer');
  // The hook says it is loading although nothing has been sent: the request is postponed until the
  // screen is in front.
  expect([list.state().loading, list.ids()]).toEqual([true, undefined]);
  expect(sandbox.calls(LIST)).toHaveLength(1);

  act(() => navigator.pop());
  await waitFor(() => expect(list.ids()).toHaveLength(2));
  expect(sandbox.calls(LIST)).toHaveLength(2);
});

it('keeps what is the same for everybody through a sign-in and a sign-out, and asks for it only if it is missing', async () => {
  const list = renderList({ isPublic: true });
  await act(() => list.request({ limit: 2 }));
  await signIn('dealer');
  expect([list.ids()?.length, sandbox.calls(LIST).length]).toEqual([2, 1]);

  const release = sandbox.faults.add({ call: LIST, mode: 'hold', times: 1 });
  act(() => void list.request({ limit: 3 }));
  await arrival(LIST, 2);
  // A public query that is running at the sign-out is sent again instead of being reset. The hold
  // was for one request, so the repeat is answered freely.
  app.dispatch(CognitoSignOutActions.signOutRequest());
  release();
  await waitFor(() => expect(list.ids()).toHaveLength(3));
});

describe('following the cache', () => {
  const variables = { skuId: SAMPLE_SKUS.plain };

  async function renderProduct() {
    await signIn('newcomer');
    const listener = listen();
    // Both hooks read the same product, but only the follower has listeners, so the counts speak
    // of it alone.
    const { result } = renderHookWithApp(() => ({
      follower: useOperation(ProductBySkuIdDocument, { followCache: true, ...listener }),
      other: useOperation(ProductBySkuIdDocument),
      watch: useOperation(AddProductSkuToWatchlistDocument)[0],
    }));
    await act(() => result.current.other[0](variables));
    await act(() => result.current.follower[0](variables));
    return { result, ...listener };
  }

  it("shows a mutation's change only to those who follow", async () => {
    const { result, onSuccess } = await renderProduct();

    await act(() => result.current.watch({ id: SAMPLE_SKUS.plain }));

    expect(result.current.follower[1].data?.productBySKUId?.skus[0]?.isWatched).toBe(true);
    expect(result.current.other[1].data?.productBySKUId?.skus[0]?.isWatched).toBe(false);
    // One call is for the follower's own answer and one for the change in the cache. The number of
    // reads stays at two, so the change came without asking the shop.
    expect(onSuccess).toHaveBeenCalledTimes(2);
    expect(sandbox.calls('productBySKUId')).toHaveLength(2);
  });

  it('forgets a member who signs out, also the answers still on their way', async () => {
    const { result, onSuccess, onError } = await renderProduct();
    const release = sandbox.faults.add({ call: 'productBySKUId', mode: 'hold', times: 1 });
    act(() => void result.current.other[0](variables));
    await arrival('productBySKUId', 3);

    app.dispatch(CognitoSignOutActions.signOutRequest());
    await until(({ login }) => !login.payload.data);
    release();
    await waitFor(() => expect(result.current.other[1].loading).toBe(false));
    // Checked after the held answer was released, so an answer that wrote to the cache late would
    // show up here.
    expect(app.client.extract()).toEqual({});
    // After a sign-out the hook is as if it had never been called, so there is nothing to repeat
    // and the count stays at three.
    expect(result.current.follower[1]).toEqual({ called: false, loading: false });
    expect(sandbox.calls('productBySKUId')).toHaveLength(3);
    expect([onSuccess.mock.calls.length, onError.mock.calls.length]).toEqual([1, 0]);
  });

  it('reads the cart again when a mutation adds a line that the cache does not know', async () => {
    await signIn('newcomer');
    const { onSuccess } = listen();
    const { result } = renderHookWithApp(() => ({
      read: useOperation(CurrentCartDocument, { followCache: true, onSuccess })[0],
      add: useOperation(AddItemsToCartDocument)[0],
    }));

    await act(() => result.current.read());
    // This write names no updates or outdates of its own. The second read comes from the hook that
    // follows the cache, which asks again when its entry is incomplete.
    await act(() =>
      result.current.add({ cartItems: { productSKU: { id: SAMPLE_SKUS.plain }, quantity: 1 } }),
    );

    await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(2));
    expect(onSuccess.mock.lastCall[0].currentCart.items).toMatchObject([
      { productSKU: { id: SAMPLE_SKUS.plain } },
    ]);
    expect(sandbox.calls('currentCart')).toHaveLength(2);
  });
});
