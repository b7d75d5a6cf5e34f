/*
 * Checks paged lists and the watch list by running their requests against the sandbox shop. The
 * tests share one sandbox, but each makes its own store, so stored pages do not carry over. Faults
 * added to the sandbox make a call fail or wait at a chosen moment.
 */
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setUpSandbox } from '@test/sandbox';
import { workerStore } from '@test/workerStore';
import { waitFor } from '@testing-library/react-native';
import { BrandsActions } from './catalogue/brands';
import { MyReviewActions } from './product/myReview';
import { WatchListActions } from './watch-list/watchList';
import { WatchListCartActions } from './watch-list/watchListCart';

const sandbox = setUpSandbox();

test('brands grow by pages, survive a failed one, and start again from page 1', async () => {
  const store = workerStore(sandbox.shop);
  const call = 'GET /v1.6/products/brand';
  const nextPage = () => store.ask('brands', BrandsActions.brandsRequest());

  // Nothing is stored yet, so the stored page 0 leads to a request for page 1.
  await nextPage();
  expect(sandbox.calls(call)[0]?.query).toEqual({ page: '1', limit: '10', sort: 'default' });
  // The fault hits one call. The refused request for page 2 leaves the stored page at 1, so the
  // next one asks for page 2 again.
  sandbox.faults.add({ call, mode: 'refuse', message: 'Sibuk', times: 1 });
  expect(await nextPage()).toMatchObject({ error: { message: 'Sibuk' }, meta: { page: 1 } });
  // Two pages of 10 give 20 distinct names. The set would stay smaller if page 1 had been loaded
  // twice.
  expect(new Set((await nextPage()).payload.map(({ brand }) => brand.Name)).size).toBe(20);

  // Naming page 1 replaces the 20 stored brands instead of adding to them.
  const sorted = await store.ask(
    'brands',
    BrandsActions.brandsRequest({ page: 1, limit: 2, sort: 'alphabet' }),
  );
  expect(sorted.payload.map(({ brand }) => brand.Name)).toEqual(['Arunika', 'Bayuna']);
});

test('an empty page of reviews does not advance the page', async () => {
  const store = workerStore(sandbox.shop);
  // Each request is awaited, since the next page is worked out from the one stored before. The
  // third page is empty, so the page stays at 2.
  for (let page = 1; page <= 3; page++) await store.ask('myReview', MyReviewActions.myReviewRequest());

  const { data, meta } = store.getState().myReview.payload;
  expect([data.length, meta.page]).toEqual([meta.total, 2]);
  expect(
    (await store.ask('myReview', MyReviewActions.myReviewRequest({ page: 1 }))).payload.data,
  ).toHaveLength(10);
});

test('the watch list sets inactive products aside, and tells a refused add from a failed reload', async () => {
  const store = workerStore(sandbox.shop);
  const watchList = () => store.getState().watchList;
  // Waits for the add itself and not for the reload of the list that follows it.
  const add = async () => {
    const product_id = requireSku(SAMPLE_SKUS.plain).legacyId;
    store.dispatch(WatchListActions.watchListAddRequest({ product_id }));
    await waitFor(() => expect(watchList().isFetchingAddToList).toBe(false), { interval: 1 });
    return watchList();
  };

  // Holding the reload makes the moment visible when the add has succeeded and the list is still
  // being fetched.
  const release = sandbox.faults.add({ call: 'GET /v1.6/products/watchlist', mode: 'hold' });
  expect(await add()).toMatchObject({ isFetching: true, isFailure: false });
  release();
  // The inactive product is missing from these 13 entries and is listed by its id instead.
  await waitFor(() => expect(watchList().payload.data).toHaveLength(13));
  expect(watchList().inActiveItemIds).toEqual([requireSku(SAMPLE_SKUS.inactive).legacyId]);
  expect(
    (await store.ask('watchListCart', WatchListCartActions.watchListCartRequest())).payload.data,
  ).toHaveLength(4);

  // The same product is added a second time, and this time the add has to end as a failure.
  expect(await add()).toMatchObject({ isFailure: true });
});
