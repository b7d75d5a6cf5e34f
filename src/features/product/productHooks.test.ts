/*
 * Runs the product hooks inside the app against a sandbox shop, and checks what their state and
 * listeners hold after the answers. Faults added to the sandbox refuse, hold or lose a named call,
 * which brings out failures, loading states and overlapping calls. The sandbox's call log and
 * stored watchlist show what reached the server. Tests of the watchlist sign in first.
 */
import { EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { isWatched } from '@sandbox/shop/watchlist';
import { app, renderHookWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, waitFor } from '@testing-library/react-native';
import { FeatureFlags } from '@/config/FeatureFlags';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { useGetEvent } from './lists/useGetEvent';
import { useGetProductList } from './lists/useGetProductList';
import { useGetWatchlist } from './lists/useGetWatchlist';
import { useProductJustArrived } from './lists/useProductJustArrived';
import { useProduct } from './useProduct';
import { useProductFAQ } from './useProductFAQ';
import { useGetProductStock } from './useProductStock';
import { useAddToWatchlistSKU, useRemoveToWatchlistSKU } from './useWatchlistSku';

const sandbox = setUpSandbox();
// Also puts back the feature flag that a test replaces.
afterEach(() => jest.restoreAllMocks());

describe('lists', () => {
  test('later pages are appended, failures keep what is held, and page 1 starts afresh', async () => {
    const listener = { onSuccess: jest.fn(), onError: jest.fn() };
    const { result } = renderHookWithApp(() => useGetProductList(listener));
    const ask = (page: number) => act(() => result.current[0]({ page, limit: 10 }));
    // Refuses just the next call, so the request after it succeeds again.
    const failNext = () => sandbox.faults.add({ call: 'GetProductList', mode: 'refuse', times: 1 });
    expect(result.current[1]).toBeUndefined();

    failNext();
    await ask(1);
    // The first request failed with nothing held, so the state is an empty list rather than
    // undefined.
    expect(result.current[1]).toEqual({ data: [], loading: false });

    await ask(1);
    await ask(2);
    failNext();
    await ask(3);
    // Two pages of ten distinct products; the refused page 3 changes neither the entries nor the
    // page number.
    expect(new Set(result.current[1]?.data.map(({ id }) => id)).size).toBe(20);
    expect(result.current[1]?.meta?.currentPage).toBe(2);

    await ask(1);
    expect(result.current[1]?.data).toHaveLength(10);
    // Pages 1, 2 and 1 again succeeded; the two refused calls account for the errors.
    expect(listener.onSuccess).toHaveBeenCalledTimes(3);
    expect(listener.onError).toHaveBeenCalledTimes(2);
  });

  test('an event holds each product once and keeps the detail of its first page', async () => {
    const { result } = renderHookWithApp(() => useGetEvent());
    // Asking for page 2 twice must add its products once: 3 + 3 + 0 makes 6. The detail is
    // requested with page 1 only and has to outlast the others.
    for (const page of [1, 2, 2])
      await act(() =>
        result.current[0]({ key: EVENT_KEYS.running, page, limit: 3, isShowDetail: page === 1 }),
      );
    expect(result.current[1]?.data).toHaveLength(6);
    expect(result.current[1]?.eventDetail?.key).toBe(EVENT_KEYS.running);
  });

  test('the watchlist keeps the count of withdrawn products through later pages', async () => {
    await signIn();
    const { result } = renderHookWithApp(() => useGetWatchlist());
    for (const page of [1, 2]) await act(() => result.current[0]({ page, limit: 10 }));
    expect(result.current[1]?.data).toHaveLength(12);
    expect(result.current[1]?.deletedCount).toBe(1);
  });

  test('a list that fails to load for the next customer holds nothing of the last one', async () => {
    await signIn();
    const { result } = renderHookWithApp(() => useGetWatchlist());
    await act(() => result.current[0]({ page: 1, limit: 10 }));
    expect(result.current[1]?.data).toHaveLength(10);

    // Signing out empties the query, at which `useListState` drops its entries. Otherwise the
    // refused call below would keep the ten of the last customer.
    app.dispatch(CognitoSignOutActions.signOutRequest());
    await signIn('newcomer');
    sandbox.faults.add({ call: 'GetWatchList', mode: 'refuse' });
    await act(() => result.current[0]({ page: 1, limit: 10 }));

    expect(result.current[1]?.data).toEqual([]);
  });

  test.each([true, false])('just arrived holds the last page only (regional prices: %s)', async (flag) => {
    // Set before rendering, as the hook reads the flag on each render.
    jest.replaceProperty(FeatureFlags, 'regional_price', flag);
    const { result } = renderHookWithApp(() => useProductJustArrived());
    act(() => result.current[0]({ page: 1, limit: 2 }));
    await waitFor(() => expect(result.current[1]?.data).toHaveLength(2));
    const first = result.current[1]?.data;

    act(() => result.current[0]({ page: 2, limit: 2 }));
    expect(result.current[1]).toMatchObject({ loading: true, data: first });
    // Both pages have two entries, so the length alone could not tell that the second has arrived.
    await waitFor(() => expect(result.current[1]?.meta?.currentPage).toBe(2));
    expect(result.current[1]?.data).toHaveLength(2);
    expect(result.current[1]?.data).not.toEqual(first);
  });
});

describe('useProduct', () => {
  // A function, so that each retry of `waitFor` reads the store anew.
  const lastSeen = () => app.state.lastSeen.payload.map(({ idSku }) => idSku);

  test('loads once unless forced, and records what was seen', async () => {
    const { result } = renderHookWithApp(() => useProduct());
    act(() => result.current[0](false, { skuId: SAMPLE_SKUS.plain, idItem: 1, eventId: '' }));
    // Unforced while a product is already being loaded, so it must send nothing.
    act(() => result.current[0](false, { skuId: SAMPLE_SKUS.soldOut }));
    await waitFor(() => expect(lastSeen()).toEqual([SAMPLE_SKUS.plain]));
    expect(sandbox.calls('productBySKUId')).toHaveLength(1);

    const { id, legacyId } = requireSku(SAMPLE_SKUS.soldOut);
    // Forced, and found by the legacy id alone, given as text. The former product must be gone at
    // once, not stay beside the loading flag.
    act(() => result.current[0](true, { idItem: String(legacyId) }));
    expect(result.current[1]).toMatchObject({ isLoadingProductDetail: true, productDetail: undefined });
    await waitFor(() => expect(lastSeen()).toEqual([SAMPLE_SKUS.plain, id]));
    expect(result.current[1].productDetail).toMatchObject({ selectedSku: id, legacyItemId: legacyId });
  });

  test('stays while a sign-in loads it anew, but not for a sign-out', async () => {
    const { result } = renderHookWithApp(() => useProduct());
    act(() => result.current[0](false, { skuId: SAMPLE_SKUS.plain }));
    await waitFor(() => expect(result.current[1].productDetail).toBeDefined());
    const { productDetail } = result.current[1];

    // Holds the answer back, so that the state during the reload can be looked at; calling
    // `answer` lets it go.
    const answer = sandbox.faults.add({ call: 'productBySKUId', mode: 'hold' });
    await signIn();
    expect(result.current[1]).toMatchObject({ isLoadingProductDetail: true, productDetail });
    app.dispatch(CognitoSignOutActions.signOutRequest());
    expect(result.current[1].productDetail).toBeUndefined();
    answer();
  });

  test('reports an unknown product, and leaves a further failure to the page', async () => {
    const onError = jest.fn();
    const { result } = renderHookWithApp(() => useProduct({ onError }));
    act(() => result.current[0](false, { skuId: 'NONE' }));
    // The first failure goes to the listener, so `untoldError` stays empty. The reload's failure
    // appears there instead, and `onError` is not called again.
    await waitFor(() => expect(onError.mock.calls.map(([code]) => code)).toEqual(['NOT_FOUND']));
    expect(result.current[1]).toMatchObject({ isLoadingProductDetail: false, untoldError: undefined });
    expect(lastSeen()).toEqual([]);

    act(() => result.current[1].reloadProduct());
    await waitFor(() => expect(result.current[1].untoldError?.code).toBe('NOT_FOUND'));
    expect(onError).toHaveBeenCalledTimes(1);
  });
});

test('the questions of a later page join those held', async () => {
  const productId = requireSku(SAMPLE_SKUS.plain).product.id;
  const { result } = renderHookWithApp(() => useProductFAQ());
  act(() => result.current[0]({ productId }));
  await waitFor(() => expect(result.current[1].productFAQs).toHaveLength(10));
  // Ten questions are held, and the two of page 2 are added to them.
  act(() => result.current[0]({ productId, page: 2 }));
  await waitFor(() => expect(result.current[1].productFAQs).toHaveLength(12));
});

test('the REST stock is read by legacy item id', async () => {
  const { result } = renderHookWithApp(() => useGetProductStock());
  // The hook takes the legacy id as text, not the SKU's own id.
  act(() => void result.current[0](String(requireSku(SAMPLE_SKUS.mixedStock).legacyId)));
  await waitFor(() =>
    expect(result.current[1].data?.branch).toContainEqual(expect.objectContaining({ stock_item: 3 })),
  );
});

test('watchlist changes that overlap each report their own SKU', async () => {
  await signIn();
  const listener = { onSuccess: jest.fn(), onError: jest.fn() };
  const { result } = renderHookWithApp(() => ({
    add: useAddToWatchlistSKU(listener)[0],
    remove: useRemoveToWatchlistSKU(listener)[0],
  }));
  // Both are asked for before either is answered, so each report must carry its own SKU as last
  // argument: the sold-out one is refused, the other succeeds.
  act(() => {
    result.current.add(SAMPLE_SKUS.soldOut);
    result.current.add(SAMPLE_SKUS.onlyOnline);
  });
  await waitFor(() => {
    expect(listener.onError.mock.calls).toEqual([
      ['LEGACY_VALIDATION', expect.any(String), {}, SAMPLE_SKUS.soldOut],
    ]);
    expect(listener.onSuccess.mock.calls).toEqual([[true, SAMPLE_SKUS.onlyOnline]]);
  });

  act(() => result.current.remove(SAMPLE_SKUS.soldOut));
  await waitFor(() => expect(listener.onSuccess).toHaveBeenLastCalledWith(false, SAMPLE_SKUS.soldOut));
});

describe('a heart', () => {
  const id = SAMPLE_SKUS.onlyOnline;
  const listener = { onSuccess: jest.fn(), onError: jest.fn() };
  // Reads the sandbox's own record, not the hook's report, so a lost answer cannot mislead the
  // check.
  const isStored = () => isWatched(sandbox.shop, demoMember(sandbox.shop, 'verified'), requireSku(id));
  async function openHeart() {
    await signIn();
    const { result } = renderHookWithApp(() => ({
      add: useAddToWatchlistSKU(listener)[0],
      remove: useRemoveToWatchlistSKU(listener)[0],
    }));
    return result.current;
  }
  // The listener is shared by these tests, and its calls are compared exactly.
  beforeEach(() => jest.clearAllMocks());

  test.each(['drop', 'loseAnswer'] as const)('is set once although its call is lost (%s)', async (mode) => {
    const { add } = await openHeart();
    // One call is lost, and the hook must recover from it by itself: the caller sees one success
    // and no error.
    sandbox.faults.add({ call: 'addProductSKUToWatchlist', mode, times: 1 });
    act(() => add(id));
    await waitFor(() => expect(listener.onSuccess.mock.calls).toEqual([[true, id]]));
    expect(listener.onError).not.toHaveBeenCalled();
    expect(isStored()).toBe(true);
  });

  test('that is pressed again before its answer is not set twice, and ends as it was pressed last', async () => {
    const { add, remove } = await openHeart();
    // With the answer held, the second press must add no call, and the removal must be reported
    // after the adding.
    const release = sandbox.faults.add({ call: 'addProductSKUToWatchlist', mode: 'hold' });
    act(() => {
      add(id);
      add(id);
      remove(id);
    });
    await waitFor(() => expect(sandbox.calls('addProductSKUToWatchlist')).toHaveLength(1));
    release();
    // Three presses end in two reports, since the repeated one has nothing of its own to tell.
    await waitFor(() =>
      expect(listener.onSuccess.mock.calls).toEqual([
        [true, id],
        [false, id],
      ]),
    );
    expect(listener.onError).not.toHaveBeenCalled();
    expect(isStored()).toBe(false);
  });
});
