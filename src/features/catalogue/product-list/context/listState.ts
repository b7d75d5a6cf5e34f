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
  /** What the list was opened with. A reset returns to it. */
  first: { search: SearchData; category: HeaderCategory } | null;
}

export const NO_LIST: ListState = { search: null, filter: InitialFilterData, first: null };

/** Every new search object reloads the list, so one with the same values keeps the old object. */
function publish(
  state: ListState,
  wanted: SearchData | null,
  filter: FilterData,
  branch?: string,
): ListState {
  const search = wanted && !isInitialFilter(filter) ? narrowSearch(wanted, filter, branch) : wanted;
  return { ...state, filter, search: shallowEqual(search, state.search) ? state.search : search };
}

export function builtFromRoute(state: ListState, params: ProductListParams, branch?: string): ListState {
  if (!params.type) return state;
  const search = searchFromRoute(params, branch);
  const category = { path: params.plpCategoryPath || null, name: params.categoryName };
  const filter = params.prevSearch ? InitialFilterData : filterFromRoute(params);
  return publish({ ...state, first: state.first ?? { search, category } }, search, filter, branch);
}

export function withFilter(state: ListState, filter: FilterData, branch?: string): ListState {
  const { search } = state;
  // Taking away a category that was the only filter leaves the initial filter, yet must widen the list again.
  const isEmptied = search && isInitialFilter(filter) && !isInitialFilter(state.filter);
  return publish(state, isEmptied ? narrowSearch(search, filter, branch) : search, filter, branch);
}

export const withoutFilter = (state: ListState) =>
  publish(state, state.first?.search ?? null, InitialFilterData);

export const withoutKeyword = (state: ListState, branch?: string) =>
  publish(state, state.search && { ...state.search, keyword: null }, state.filter, branch);

export const headerCategoryOf = ({ filter: { category }, first }: ListState): HeaderCategory | null =>
  category ? { path: category.path, name: category.name } : (first?.category ?? null);
