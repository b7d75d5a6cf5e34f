import { useRef } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useLatch } from '@/components/hooks/useLatch';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useOnChange } from '@/components/hooks/useOnChange';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useBranchContext } from '@/core/branch/AppProvider';
import { MemoizeKey } from '@/core/branch/MemoizeKey';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useMemberTier } from '@/features/member/useMemberTier';
import { useGetWatchlist } from '@/features/product/lists/useGetWatchlist';
import type { CurrentCartQuery } from '@/graphql/generated/operations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CART_ROUTES } from '@/state/checkout/navigationParams';
import { WatchListCartActions } from '@/state/watch-list/watchListCart';
import { CartLineUtils } from '../CartLineUtils';
import { withServerLines } from '../mirrorLines';
import { useAddToCartBatch } from '../useAddToCartBatch';
import { useCurrentCart } from '../useCurrentCart';
import type { CartNotices } from './useCartNotices';
import { useCartSplit } from './useCartSplit';

const WATCHLIST_STRIP = { page: 1, limit: 5 };

/** What the cart screen loads, and when. */
export function useCartData(notices: CartNotices) {
  const navigation = useAppNavigation();
  const { selectedBranch, selectedGroupId: groupId } = useBranchContext();
  const branchId = selectedBranch?.graphql_id;
  /** The branch that the last load's requests carried. */
  const loadedFor = useRef<string>(undefined);

  // The tab and a pushed cart follow the same cart, and would both report its failures.
  function onError(code: string, message: string) {
    if (navigation.isFocused()) notices.onError(code, message);
  }

  const { isSignedIn, tier, isTierSettled, isTierLoading, hasTierFailed, loadTier } = useMemberTier();
  const [loadCart, cart] = useCurrentCart({ onError });
  const [loadWatchlist, watchlist] = useGetWatchlist();
  const [loadBranches, branches] = useBranchesForStock({
    onSuccess: () => loadContents(),
    onError: ({ message }) => message && onError('', message),
  });
  // Either way it goes on to load, not to refresh: lines that the move had to keep would start it again.
  const [addToCartBatch, { isLoadingAddToCart }] = useAddToCartBatch({
    onSuccess: () => load(),
    onError: (code, message) => {
      const isRepeated = store.getState().cartOld.payload.length > 0;
      const isCartInFront = CART_ROUTES.includes(LoginSelectors.getCurrentRouteName(store.getState()) ?? '');
      // What the phone's cart still holds goes again on the return. Anything else was given up, and only this says so:
      // of the carts that share the move, the one in front, or else the one that the customer comes back to.
      if (isRepeated || isCartInFront) onError(code, message);
      else notices.whenInFront(() => notices.onError(code, message));
      load();
    },
  });

  function loadContents(): void {
    loadedFor.current = MemoizeKey.get(MemoizeKey.BRANCH_ID);
    loadTier();
    loadCart();
    if (!isSignedIn || store.getState().watchListCart.isFetching) return;
    if (FeatureFlags.plp) loadWatchlist(WATCHLIST_STRIP);
    else store.dispatch(WatchListCartActions.watchListCartRequest({}));
  }

  function load(): void {
    if (branches.data) loadContents();
    else loadBranches();
  }

  function onRefresh() {
    const oldLines = store.getState().cartOld.payload;
    if (oldLines.length > 0) addToCartBatch();
    else load();
  }

  useFocus(() => navigation.isFocused() && onRefresh());
  const hasOldLines = useAppSelector(({ cartOld }) => cartOld.payload.length > 0);
  useOnReturn(hasOldLines ? addToCartBatch : undefined);
  useOnChange(branchId, () => {
    if (navigation.isFocused() && loadedFor.current && loadedFor.current !== branchId) onRefresh();
  });

  /** The shop's lines with the customer's ticks, less what the chosen group cannot sell. */
  const toLines = useLatestCallback(({ currentCart }: CurrentCartQuery) => {
    const lines = withServerLines(store.getState().cart.payload, currentCart.items);
    const split = CartLineUtils.splitDataError(lines, groupId, branches.data);
    return CartLineUtils.updateEnabledData(lines, split).cart;
  });

  // Until it is settled, the member may have prices of their own.
  const shown = useCartSplit(groupId, isTierSettled ? branches.data : undefined);
  const isLoading =
    cart.isLoadingCurrentCart || Boolean(branches.loading) || isLoadingAddToCart || isTierLoading;
  // What was moved shows only with the read that follows.
  const isMoving = useLatch(isLoadingAddToCart, isLoading);
  const isFirstLoading = isLoading && (!cart.data || (isMoving && shown.lines.length === 0));
  return {
    ...shown,
    groupId,
    isSignedIn,
    memberType: tier,
    hasTierFailed,
    watchlist: watchlist?.data,
    /** Why the last load ended without a cart. */
    failure: isLoading ? undefined : (branches.error ?? cart.error),
    isFirstLoading,
    isRefreshing: isLoading && !isFirstLoading,
    onRefresh,
    toLines,
  };
}

export type CartData = ReturnType<typeof useCartData>;
