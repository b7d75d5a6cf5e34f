import { shallowEqual } from 'react-redux';
import type { ProductListParams, SearchData } from '@/navigation/params/catalogue';
import { type FilterData, filterFromRoute, InitialFilterData, isInitialFilter } from './FilterData';
import { narrowSearch, searchFromRoute } from './searchData';

export interface HeaderCategory {
  path?: string | null;
  name?: string | null;
}

export interface ListState {
  /** Null for a route without a list type. */
  search: SearchData | null;
  filter: FilterData;
  /** What the list was opened with, less the link's filters. A reset returns to it. */
  first: { search: SearchData; category: HeaderCategory } | null;
}

export const NO_LIST: ListState = { search: null, filter: InitialFilterData, first: null };

/** Every new search object reloads the list, so one with the same values keeps the old object. */
function publish(state: ListState, wanted: SearchData | null, filter: FilterData): ListState {
  const search = wanted && !isInitialFilter(filter) ? narrowSearch(wanted, filter) : wanted;
  return { ...state, filter, search: shallowEqual(search, state.search) ? state.search : search };
}

/** What the chips of a link's list show. The list's own brand and category are not among it. */
const NO_CHOICES = { priceMin: null, priceMax: null, color: null, stock: null, isReadyStock: false };

/** Stock locations belong to one branch group. */
const withoutStocks = ({ prevSearch, ...params }: ProductListParams): ProductListParams => ({
  ...params,
  stock: null,
  prevSearch: prevSearch && { ...prevSearch, stock: null },
});

export function builtFromRoute(state: ListState, route: ProductListParams, branch?: string): ListState {
  if (!route.type) return state;
  const formerBranch = (state.search ?? route.prevSearch)?.branch;
  const params = formerBranch && formerBranch !== branch ? withoutStocks(route) : route;
  const first = {
    search: searchFromRoute({ ...params, ...NO_CHOICES }, branch),
    category: { path: params.plpCategoryPath || null, name: params.categoryName },
  };
  const filter = params.prevSearch ? InitialFilterData : filterFromRoute(params);
  return publish({ ...state, first }, searchFromRoute(params, branch), filter);
}

export function movedToBranch(state: ListState, route: ProductListParams, branch?: string): ListState {
  const { search, first } = state;
  if (!search || !first || search.branch !== undefined) return builtFromRoute(state, route, branch);
  // The branches have only just come, and the customer may have sorted and filtered the list before.
  return {
    ...state,
    search: { ...search, branch },
    first: { ...first, search: { ...first.search, branch } },
  };
}

export function withFilter(state: ListState, filter: FilterData): ListState {
  const held = state.filter.category;
  // The sheet's reset leaves the field there, but empty. It returns to the list's own category.
  const isReset = held && !filter.category && 'category' in filter;
  // The category that a link has opened the list with goes as soon as the customer chooses another, or takes it off.
  const isKept = !isReset && filter.category?.id === held?.id;
  const category = (isReset && state.first?.search.category) || null;
  const search = state.search && (isKept ? state.search : { ...state.search, category });
  // Taking away a category that was the only filter leaves the initial filter, yet must widen the list again.
  const isEmptied = search && isInitialFilter(filter) && !isInitialFilter(state.filter);
  return publish(state, isEmptied ? narrowSearch(search, filter) : search, filter);
}

export const withoutFilter = (state: ListState) =>
  publish(state, state.first?.search ?? null, InitialFilterData);

export const withoutKeyword = (state: ListState) =>
  publish(state, state.search && { ...state.search, keyword: null }, state.filter);

/** Whether `search` finds what `held` did: it may only have learnt its branches. */
export const isSameList = (held: SearchData, search: SearchData) =>
  shallowEqual({ ...held, branch: held.branch ?? search.branch }, search);

export const headerCategoryOf = ({ filter: { category }, first }: ListState): HeaderCategory | null =>
  category ? { path: category.path, name: category.name } : (first?.category ?? null);
