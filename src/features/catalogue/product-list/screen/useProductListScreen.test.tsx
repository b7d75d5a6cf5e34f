import { CATEGORIES } from '@sandbox/shop/catalogue/categories';
import { app, currentRoute, renderWithApp, signIn } from '@test/renderWithApp';
import { setUpSandbox } from '@test/sandbox';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ProductType } from '@/config/ProductType';
import { useBranchContext } from '@/core/branch/AppProvider';
import { ProductItemView } from '@/features/product/cards/ProductItemView';
import { ProductView } from '@/features/product/cards/ProductView';
import { formatRupiah } from '@/i18n/money';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { ProductListProvider, useFilterData } from '../context/ProductListProvider';
import { ProductListScreenWithContext } from '../ProductListScreenWithContext';
import { useProductListScreen } from './useProductListScreen';

const sandbox = setUpSandbox();
const requests = () => sandbox.calls('GetProductList').map(({ body }) => body);
const routeOf = (params: ProductListParams) => ({
  route: ['ProductListScreen2', { type: ProductType.DEFAULT, ...params }] as [
    'ProductListScreen2',
    ProductListParams,
  ],
});

const useSubject = () => ({
  ...useProductListScreen(),
  filter: useFilterData(),
  branches: useBranchContext(),
});
let subject: ReturnType<typeof useSubject>;

function Probe() {
  subject = useSubject();
  return null;
}

async function settled(requestCount: number) {
  await waitFor(() =>
    expect([
      requests().length,
      subject.list.pullToRefresh.refreshing,
      subject.list.isLoading,
      subject.list.isFetching,
    ]).toEqual([requestCount, false, false, false]),
  );
  // What the answer sets off follows a turn later.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
}

async function openList(params: ProductListParams = {}) {
  renderWithApp(
    <ProductListProvider>
      <Probe />
    </ProductListProvider>,
    routeOf(params),
  );
  await waitFor(() => expect(subject.list.listProducts).toBeDefined());
}

const sortByPrice = () =>
  act(() => subject.sortSheet.onPressSort({ id: 2, name: '', value: 'PRICE_ASC', isActive: false }));

test('a branch change reloads once with its own stock locations, and a failed one does not block later loads', async () => {
  await openList();
  act(() => subject.branches.setSelectedGroupId('jabodetabek'));
  await settled(2);

  act(() => {
    subject.branches.setSelectedGroupId('bandung');
    subject.list.applyBranch();
  });
  await settled(3);
  expect(subject.filterSheet.initialFilterData?.stock.map(({ id }) => id)).toContain('br-bandung');

  sandbox.faults.add({ call: 'GetProductList', mode: 'refuse', times: 1 });
  act(() => subject.list.applyBranch());
  await settled(4);
  sortByPrice();
  await settled(5);
  expect(requests().at(-1)).toMatchObject({ productListSort: 'PRICE_ASC', page: 1 });
});

test('choices made before the branches have come outlast their arrival', async () => {
  const release = sandbox.faults.add({ call: 'allLegacyBranchesForStock', mode: 'hold' });
  await openList({ searchValue: 'a' });
  act(() => subject.branches.setSelectedGroupId('jabodetabek'));
  sortByPrice();
  act(() => subject.header.onPressClearSearch());
  await settled(3);

  release();
  await settled(4);
  expect(subject.list.groupId).toBe('jabodetabek');
  expect(requests().at(-1)).toEqual(requests().at(-2));
  expect(requests().at(-1)).toMatchObject({ productListSort: 'PRICE_ASC' });
});

test.each([false, true])(
  'the filter opens once it has its choices, unless the sort was pressed since: %s',
  async (isSorting) => {
    const release = sandbox.faults.add({ call: 'GetProductList', mode: 'hold' });
    const opening = openList();
    act(() => subject.controls.onPressOpenFilter());
    expect(subject.sheet).toBeUndefined();
    if (isSorting) act(() => subject.controls.onPressSort());

    release();
    await opening;
    await settled(1);
    expect(subject.sheet).toBe(isSorting ? 'sort' : 'filter');
  },
);

test('a lost search leaves no products of the one before, and the same choice asks again', async () => {
  await openList();
  const lift = sandbox.faults.add({ call: 'GetProductList', mode: 'refuse' });
  sortByPrice();
  await settled(2);
  expect(subject.list.listProducts).toBeUndefined();
  expect(subject.list.failure).toBeDefined();

  lift();
  sortByPrice();
  await settled(3);
  expect(subject.list.listProducts).toHaveLength(10);
});

test('no later page is asked for during a reload, twice, or after a failure', async () => {
  await openList();
  sortByPrice();
  act(() => subject.list.loadNextPage());
  await settled(2);

  sandbox.faults.add({ call: 'GetProductList', mode: 'refuse', where: { page: 2 } });
  act(() => {
    subject.list.loadNextPage();
    subject.list.loadNextPage();
  });
  await settled(3);
  expect(requests().map(({ page }) => page)).toEqual([1, 1, 2]);
  expect(subject.list.listProducts).toHaveLength(10);
  expect(subject.list.hasNextPage).toBe(false);
});

test('a list that a sign-in has reloaded goes on to the pages that the guest had seen', async () => {
  await openList();
  act(() => subject.list.loadNextPage());
  await settled(2);
  await signIn('dealer');
  await settled(3);

  act(() => subject.list.loadNextPage());
  await settled(4);
  expect(requests().map(({ page }) => page)).toEqual([1, 2, 1, 2]);
});

test('a deal without a discount is sold at the price on its card', async () => {
  await signIn('verified');
  sandbox.faults.add({ call: 'GetEvent', mode: 'nullFields', fields: ['bottom'] });
  const route = routeOf({ type: ProductType.FLASH_SALE, eventKey: 'flash-sale' });
  renderWithApp(<ProductListScreenWithContext />, route);
  const [price] = await screen.findAllByTestId('txtPriceFinal');
  fireEvent.press(screen.getAllByText('Beli Sekarang')[0]);
  await waitFor(() => expect(currentRoute()?.routeName).toBe('CheckoutScreen'));
  expect(price).toHaveTextContent(formatRupiah(app.state.navigationParams.params?.item.newData?.price));
});

test("a link's bare category id is filled in from the first answer, without another request", async () => {
  const { id, name } = CATEGORIES.find((each) => each.path === 'laptop-gaming') ?? {};
  await openList({ categoryID: id });
  await settled(1);
  expect(subject.filter.category).toMatchObject({ id, name });
  sortByPrice();
  await settled(2);
  expect(requests().at(-1)).toMatchObject({ category: id, productListSort: 'PRICE_ASC' });
});

test('a refused heart falls back, whichever heart was pressed meanwhile', async () => {
  await signIn('newcomer');
  await openList();
  const [first = '', second = ''] = subject.list.listProducts?.map(({ id }) => id) ?? [];
  sandbox.faults.add({ call: '*ToWatchlist', mode: 'refuse', where: { id: first } });
  sandbox.faults.add({ call: '*FromWatchlist', mode: 'refuse' });

  act(() => {
    subject.cards.actions.onWatchlistPress(true, first);
    subject.cards.actions.onWatchlistPress(true, second);
  });
  expect(subject.cards.marks).toEqual({ [first]: true, [second]: true });
  await waitFor(() => expect(subject.cards.marks).toEqual({ [first]: false, [second]: true }));

  act(() => subject.cards.actions.onWatchlistPress(false, second));
  expect(subject.cards.marks[second]).toBe(false);
  await waitFor(() => expect(subject.cards.marks[second]).toBe(true));
});

describe('the drawn screen', () => {
  // A card is given a new record each time it is redrawn.
  const cardRecords = (): unknown[] =>
    [
      ...screen.UNSAFE_queryAllByType(ProductItemView.type),
      ...screen.UNSAFE_queryAllByType(ProductView.type),
    ].map(({ props }) => props.data);
  const redrawnSince = (before: unknown[]) => before.filter((record) => !cardRecords().includes(record));
  // Without a real layout the list is always at its end.
  beforeEach(() => void sandbox.faults.add({ call: '*', where: { page: 2 }, mode: 'hold' }));

  test("one card's action redraws no other card", async () => {
    await signIn('newcomer');
    renderWithApp(<ProductListScreenWithContext />, routeOf({}));
    const [heart] = await screen.findAllByLabelText('Simpan ke watchlist');
    const before = cardRecords();
    expect(before.length).toBeGreaterThan(1);

    fireEvent.press(screen.getAllByTestId('btnAddToCart')[1]);
    await screen.findByText('Produk berhasil ditambahkan ke keranjang');
    fireEvent.press(heart);
    await waitFor(() => expect(sandbox.calls('*ToWatchlist')).toHaveLength(1));
    expect(redrawnSince(before)).toHaveLength(1);
  });

  test("a count-down's tick redraws no card, and a guest's buy-now leads to the sign-in", async () => {
    renderWithApp(
      <ProductListScreenWithContext />,
      routeOf({ type: ProductType.FLASH_SALE, eventKey: 'flash-sale' }),
    );
    const [buy] = await screen.findAllByText('Beli Sekarang');
    const before = cardRecords();
    expect(before.length).toBeGreaterThan(1);
    const digits = () => screen.getAllByText(/^\d\d$/).map(({ props }) => props.children);
    const shown = digits();
    await waitFor(() => expect(digits()).not.toEqual(shown));
    expect(redrawnSince(before)).toEqual([]);

    fireEvent.press(buy);
    await waitFor(() => expect(currentRoute()?.routeName).toBe('LoginScreen'));
  });
});
