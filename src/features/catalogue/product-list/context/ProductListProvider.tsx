import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { ProductType } from '@/config/ProductType';
import { useBranchContext } from '@/core/branch/AppProvider';
import { useRouteParams } from '@/navigation/useAppNavigation';
import { countFilters, type FilterData } from './FilterData';
import {
  builtFromRoute,
  headerCategoryOf,
  NO_LIST,
  withFilter,
  withoutFilter,
  withoutKeyword,
} from './listState';
import { sortOptionsOf } from './sortOptions';

interface ListActions {
  setFilterData(filter: FilterData): void;
  resetFilter(): void;
  clearSearchValue(): void;
}

const ignore = () => {};

const StateContext = createContext(NO_LIST);
const ActionContext = createContext<ListActions>({
  setFilterData: ignore,
  resetFilter: ignore,
  clearSearchValue: ignore,
});

/** Holds the search and the filter of one list, for as long as its route is in the stack. */
export function ProductListProvider({ children }: { children: ReactNode }) {
  const isFocused = useIsFocus();
  const params = useRouteParams('ProductListScreen2');
  const branch = useBranchContext()
    .selectedBranch?.branches.map(({ id }) => id)
    .join(';');
  const [state, setState] = useState(() => builtFromRoute(NO_LIST, params, branch));

  // A covered list follows a change of the branch group when it is back on top.
  if (isFocused && state.search && state.search.branch !== branch)
    setState(builtFromRoute(state, params, branch));

  const actions = useMemo<ListActions>(
    () => ({
      setFilterData: (filter) => setState((held) => withFilter(held, filter)),
      resetFilter: () => setState(withoutFilter),
      clearSearchValue: () => setState(withoutKeyword),
    }),
    [],
  );

  return (
    <ActionContext value={actions}>
      <StateContext value={state}>{children}</StateContext>
    </ActionContext>
  );
}

export const useAction = () => useContext(ActionContext);
export const useSearchData = () => useContext(StateContext).search;
export const useFilterData = () => useContext(StateContext).filter;
export const useFilterCountData = () => countFilters(useFilterData(), useSearchData());
export const useSearchCategoryData = () => headerCategoryOf(useContext(StateContext));

export function useSortData() {
  const { type, tagName } = useRouteParams('ProductListScreen2');
  return sortOptionsOf(useSearchData(), type === ProductType.DEFAULT && Boolean(tagName));
}
