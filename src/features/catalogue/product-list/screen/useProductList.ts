import { useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useFocus } from '@/components/hooks/useFocus';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { usePullToRefresh } from '@/components/lists/usePullToRefresh';
import { ProductType } from '@/config/ProductType';
import { useBranchContext } from '@/core/branch/AppProvider';
import type { MainfilterFragment } from '@/graphql/generated/operations';
import type { SearchData } from '@/navigation/params/catalogue';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { categoryTrail } from '../context/categoryTrail';
import { useAction, useFilterData, useSearchData } from '../context/ProductListProvider';
import { useConfirmedStocks } from './useConfirmedStocks';
import { useFacets } from './useFacets';
import { useListSource } from './useListSource';

const BRANCH_RELOAD_DELAY_MS = 200;

/** Keeps the products in step with the search, and the filter in step with the answers. */
export function useProductList(type: ProductType, onError: (message: string) => void) {
  const search = useSearchData();
  const filter = useFilterData();
  const { setFilterData } = useAction();
  const groupId = useBranchContext().selectedBranch?.group_id;
  const navigation = useAppNavigation();
  const [facets, takeFacets] = useFacets(type, groupId);
  const stocks = useConfirmedStocks();
  const [isChangingBranch, setIsChangingBranch] = useState(false);

  /** A link names its category by id alone. One of the top level stays so. */
  function fillInCategory({ category: tree }: MainfilterFragment) {
    const { id, name } = filter.category ?? {};
    if (!id || name) return;
    const [, ...belowTop] = categoryTrail(tree, (node) => node.id === id);
    if (belowTop.length > 0) setFilterData({ ...filter, category: belowTop.at(-1) });
  }

  const { loadFirstPage, retryPage, canAsk, ...source } = useListSource({
    stockToSend: () => stocks.joinedIds() ?? search?.stock ?? null,
    onFacets(offered) {
      takeFacets(offered);
      if (type !== ProductType.DEFAULT) return;
      stocks.takeOffer(offered.stock);
      fillInCategory(offered);
    },
    onError,
  });

  const requested = useRef<SearchData>(null);
  const reload = useLatestCallback(() => {
    requested.current = search;
    loadFirstPage();
  });
  // A search that had to wait, for the focus or for a branch change, is loaded as soon as it may be.
  function catchUp() {
    if (navigation.isFocused() && !isChangingBranch && search !== requested.current) reload();
  }
  useFocus(catchUp);
  useOnChange(filter, () => {
    // The same choice once more, after its answer was lost.
    if (source.failure) requested.current = null;
    catchUp();
  });
  useOnChange(search, catchUp);
  useOnChange(isChangingBranch, catchUp);

  const reloadForBranch = useDebounce(reload, BRANCH_RELOAD_DELAY_MS);
  useFlagFell(source.isFetching, () => setIsChangingBranch(false));

  function applyBranch() {
    setIsChangingBranch(true);
    // Without a group, nobody knows whose stock locations were chosen.
    setFilterData({ ...filter, stocks: groupId ? stocks.changeBranch() : [] });
    reloadForBranch();
  }

  const pull = () => source.isLoading || reload();
  const pullToRefresh = usePullToRefresh(source.isLoading || source.isFetching, canAsk ? pull : undefined);

  return {
    ...source,
    failure: source.failure && { message: source.failure.message, onRetry: reload },
    pageFailure: source.pageFailure && { message: source.pageFailure.message, onRetry: retryPage },
    groupId,
    facets,
    pullToRefresh,
    reload,
    applyBranch,
    confirmStocks: stocks.confirm,
  };
}

export type ProductListModel = ReturnType<typeof useProductList>;
