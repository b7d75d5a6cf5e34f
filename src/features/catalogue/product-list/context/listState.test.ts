import { ProductType } from '@/config/ProductType';
import type { ProductListParams } from '@/navigation/params/catalogue';
import { activeChipsOf, withoutField } from '../header/activeChips';
import { NOTHING_PENDING } from '../sheets/pendingFilter';
import { countFilters, type FilterData, InitialFilterData } from './FilterData';
import {
  builtFromRoute,
  headerCategoryOf,
  type ListState,
  NO_LIST,
  withFilter,
  withoutFilter,
} from './listState';
import { SORT_DATA, sortOptionsOf } from './sortOptions';

const open = (params: ProductListParams) =>
  builtFromRoute(NO_LIST, { type: ProductType.DEFAULT, ...params }, '1;3');
const filtered = (state: ListState, changes: FilterData) =>
  withFilter(state, { ...state.filter, ...changes });
const countOf = ({ filter, search }: ListState) => countFilters(filter, search);
const AUDIO = { id: 'c1', name: 'Audio', path: 'audio' };

test.each<[ProductListParams, object, number]>([
  [
    { type: ProductType.WHATS_NEW },
    { productListType: 'WHATS_NEW', productListSort: 'NEWEST', keyword: null, branch: '1;3' },
    0,
  ],
  [
    { searchValue: 'teko', plpBannerPath: 'teko' },
    { productListSort: 'BEST_MATCH', plpBannerPath: 'teko' },
    0,
  ],
  [
    { searchValue: '', plpBannerPath: 'teko', plpCategoryPath: '' },
    { keyword: '', plpBannerPath: null, path: null },
    0,
  ],
  [{ brand: 'b1', brands: 'b1' }, { brand: 'b1', initialBrand: 'b1' }, 0],
  [
    { brands: 'b1;b2', priceMin: 0, priceMax: 900, ready: 'true' },
    { brand: 'b1;b2', minPrice: null, maxPrice: 900, isReadyStock: true },
    3,
  ],
  [{ categoryID: 'c1' }, { category: 'c1', path: null }, 1],
])('the route %j', (params, search, count) => {
  const state = open(params);
  expect(state.search).toMatchObject(search);
  expect(countOf(state)).toBe(count);
});

test('a filter that changes no value keeps the search object, so nothing reloads', () => {
  const state = open({ searchValue: 'teko' });
  expect(filtered(state, { price: { min: 0, max: 0 } }).search).toBe(state.search);
});

test('the sort outlasts later filters, and a reset returns to what the list was opened with', () => {
  const opened = open({ plpCategoryPath: 'dapur', categoryName: 'Dapur', brand: 'own' });
  const sorted = filtered(opened, { sort: 'PRICE_ASC' });
  const narrowed = withFilter(sorted, { category: AUDIO, brands: [{ id: 'b1' }, { id: 'b2' }] });
  expect(narrowed.search).toMatchObject({ productListSort: 'PRICE_ASC', path: 'audio', brand: 'b1;b2' });
  expect(headerCategoryOf(narrowed)).toEqual({ path: 'audio', name: 'Audio' });

  const reset = withoutFilter(narrowed);
  expect(reset.search).toEqual(opened.search);
  expect(headerCategoryOf(reset)).toEqual({ path: 'dapur', name: 'Dapur' });
});

test.each<FilterData>([
  { category: AUDIO },
  { colors: [{ id: 'RE' }] },
  { showSkuReady: true },
  { brands: [{ id: 'b1' }] },
])('removing the only chip of %j widens the list again', (choice) => {
  const opened = open({ searchValue: 'teko' });
  const narrowed = filtered(opened, choice);
  const chips = activeChipsOf(narrowed.filter, narrowed.search, []);
  expect(chips).toHaveLength(1);
  const rest = chips.reduce((filter, { field }) => withoutField(filter, field), narrowed.filter);
  expect(withFilter(narrowed, rest).search).toEqual(opened.search);
});

test("going back to the list's own category counts as no filter", () => {
  expect(
    countOf(filtered(open({ plpCategoryPath: 'dapur' }), { category: { name: '', path: 'dapur' } })),
  ).toBe(0);
});

test('a carried search keeps its choices uncounted, and a branch change drops chosen filters', () => {
  const prevSearch = filtered(open({}), { colors: [{ id: 'RE' }] }).search;
  const params = { type: ProductType.DEFAULT, searchValue: 'teko', prevSearch };
  const carried = open(params);
  expect(carried.search).toMatchObject({ color: 'RE', keyword: 'teko', productListSort: 'BEST_MATCH' });
  expect(countOf(carried)).toBe(0);

  const moved = builtFromRoute(filtered(carried, { showSkuReady: true }), params, '7');
  expect(moved.filter).toEqual(InitialFilterData);
  expect(moved.search).toEqual({ ...carried.search, branch: '7' });
});

test('a search inside a list keeps its category, and all that it carries through a sort', () => {
  const prevSearch = filtered(open({}), {
    category: AUDIO,
    colors: [{ id: 'RE' }],
    price: { max: 9 },
  }).search;
  const carried = open({ searchValue: 'teko', prevSearch });
  expect(filtered(carried, { sort: 'PRICE_ASC' }).search).toEqual({
    ...carried.search,
    productListSort: 'PRICE_ASC',
  });
  expect(filtered(carried, { showSkuReady: true }).search).toMatchObject({ path: 'audio', color: null });
});

test('branches that come late undo no choice, and outlast a reset', () => {
  const params = { type: ProductType.DEFAULT, searchValue: 'teko' };
  const opened = builtFromRoute(NO_LIST, params);
  const moved = builtFromRoute(filtered(opened, { sort: 'PRICE_ASC' }), params, '7');
  expect(moved.search).toMatchObject({ productListSort: 'PRICE_ASC', branch: '7' });
  expect(withoutFilter(moved).search).toEqual({ ...opened.search, branch: '7' });
});

test("a reset drops a link's filters and keeps what the list is about", () => {
  const own = { searchValue: 'teko', categoryID: 'c1', categoryName: 'Dapur', brand: 'own', tagId: 'promo' };
  const link = { priceMin: 9, priceMax: 99, color: 'RE', stock: 's1', brands: 'b1', ready: 'true' };
  const opened = open({ ...own, ...link });
  expect(withoutFilter(opened).search).toEqual(open(own).search);
});

test("a link's category returns with a reset and when another one's chip goes, but not when its own does", () => {
  const opened = open({ categoryID: 'c1', categoryName: 'Audio' });
  const elsewhere = withFilter(opened, { category: { id: 'c2', path: 'dapur' } });
  expect(elsewhere.search).toMatchObject({ category: null, path: 'dapur' });
  for (const filter of [NOTHING_PENDING, withoutField(elsewhere.filter, 'category')]) {
    expect(withFilter(elsewhere, filter).search).toMatchObject({ category: 'c1', path: null });
  }
  expect(withFilter(opened, NOTHING_PENDING).search).toBe(opened.search);
  const emptied = withFilter(opened, withoutField(opened.filter, 'category'));
  const unnamed = withFilter(open({ categoryID: 'c1' }), NOTHING_PENDING);
  for (const { search } of [emptied, unnamed]) expect(search?.category).toBeNull();
});

test("a link's category stays away once it was taken off, and a search inside that list keeps it", () => {
  const withoutCategory = (state: ListState) => withFilter(state, withoutField(state.filter, 'category'));
  const opened = open({ categoryID: 'c1', categoryName: 'Audio' });
  const elsewhere = filtered(withoutCategory(opened), { category: { id: 'c2', path: 'dapur' } });
  expect(withoutCategory(elsewhere).search).toMatchObject({ category: null, path: null });

  const inside = open({ searchValue: 'teko', prevSearch: opened.search });
  expect(withoutCategory(filtered(inside, { category: AUDIO })).search).toEqual(inside.search);
});

test.each<ProductListParams>([{ stock: 's1' }, { prevSearch: open({ stock: 's1' }).search }])(
  "no search keeps another branch group's stock location, nor does a reset bring it back (%#)",
  (params) => {
    expect(open(params).search?.stock).toBe('s1');
    const moved = builtFromRoute(open(params), { type: ProductType.DEFAULT, ...params }, '7');
    for (const { search } of [moved, withoutFilter(moved)]) {
      expect(search).toMatchObject({ stock: null, branch: '7' });
    }
  },
);

test.each([
  ['teko', false, [], 'BEST_MATCH'],
  ['teko', true, ['BEST_MATCH'], undefined],
  ['', false, ['BEST_MATCH'], 'NEWEST'],
])('sorts for the keyword "%s", tag list: %s', (searchValue, isTagList, missing, active) => {
  const options = sortOptionsOf(open({ searchValue }).search, isTagList);
  const offered = options.map(({ value }) => value);
  expect(SORT_DATA.map(({ value }) => value).filter((value) => !offered.includes(value))).toEqual(missing);
  expect(options.find(({ isActive }) => isActive)?.value).toBe(active);
});
