import { shallowEqual } from 'react-redux';
import type { ProductListParams, SearchData } from '@/navigation/params/catalogue';
import { type FilterData, filterFromRoute, InitialFilterData } from './FilterData';
import { filteredSearch, searchFromRoute } from './searchData';

export interface HeaderCategory {
  path?: string | null;
  name?: string | null;
}

export interface ListState {
  /** Follows from the other fields. Null for a route without a list type. */
  search: SearchData | null;
  /** What the list was opened with. */
  route: ProductListParams | null;
  branch?: string;
  /** What the customer has taken away from that. `withoutFilter` brings it back, the filter sheet's reset does not. */
  removed: { keyword?: null; category?: null };
  /** What the customer has chosen, or a link before them. */
  filter: FilterData;
}

export const NO_LIST: ListState = { search: null, route: null, removed: {}, filter: InitialFilterData };

/** Every new search object reloads the list, so one with the same values keeps the old object. */
function withSearch(state: ListState): ListState {
  const { route, branch, removed, filter } = state;
  const opened = route && { ...searchFromRoute(route, branch), ...removed };
  const search = opened && filteredSearch(opened, filter, route.categoryID);
  return { ...state, search: shallowEqual(search, state.search) ? state.search : search };
}

export function builtFromRoute(state: ListState, params: ProductListParams, branch?: string): ListState {
  if (!params.type) return state;
  // The branches have only just come, and the customer may have sorted and filtered the list before.
  if (state.route && state.branch === undefined) return withSearch({ ...state, branch });
  // Stock locations belong to one branch group.
  const route = state.route ? { ...params, stock: null } : params;
  const filter = route.prevSearch ? InitialFilterData : filterFromRoute(route);
  return withSearch({ search: state.search, route, branch, removed: {}, filter });
}

export function withFilter(state: ListState, filter: FilterData): ListState {
  const { route, removed, filter: held } = state;
  const isFromLink = held.category?.id && held.category.id === route?.categoryID;
  // The sheet's reset leaves the field there, but empty.
  const isReset = 'category' in filter && !filter.category;
  // Only its own chip takes a link's category away. The sheet's reset keeps it, and it returns when another one goes.
  const isTakenOff = isFromLink && !isReset && !filter.category?.id;
  return withSearch({
    ...state,
    removed: isTakenOff ? { ...removed, category: null } : removed,
    // The filter sheet names no sort.
    filter: { ...filter, sort: filter.sort ?? held.sort },
  });
}

export const withoutFilter = (state: ListState) =>
  withSearch({ ...state, removed: {}, filter: InitialFilterData });

export const withoutKeyword = (state: ListState) =>
  withSearch({ ...state, removed: { ...state.removed, keyword: null } });

/** Whether `search` finds what `held` did: it may only have learnt its branches. */
export const isSameList = (held: SearchData, search: SearchData) =>
  shallowEqual({ ...held, branch: held.branch ?? search.branch }, search);

export const headerCategoryOf = ({ filter: { category }, route }: ListState): HeaderCategory | null =>
  category?.name
    ? { path: category.path, name: category.name }
    : route && { path: route.plpCategoryPath || null, name: route.categoryName };
