import { useRef } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useBranchContext } from '@/core/branch/AppProvider';
import { useBranchesForStock } from '@/core/branch/useBranchViewModel';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useOnReturn } from '@/core/view-model/useOnReturn';
import { useCurrentAuthenticatedMemberViewModel } from '@/features/member/useCurrentAuthenticatedMemberViewModel';
import { useGetWatchlist } from '@/features/product/lists/useGetWatchlist';
import type { CurrentCartQuery } from '@/graphql/generated/operations';
import { useAppNavigation } from '@/navigation/useAppNavigation';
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
  const groupId = useBranchContext().selectedBranch?.group_id;
  const isSignedIn = useAppSelector((state) => Boolean(checkIsUserLogin(state.login)));
  const loadedGroupId = useRef<string>(undefined);

  // The tab and a pushed cart follow the same cart, and would both report its failures.
  function onError(code: string, message: string) {
    if (navigation.isFocused()) notices.onError(code, message);
  }

  const [loadMember, member] = useCurrentAuthenticatedMemberViewModel();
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
      onError(code, message);
      load();
    },
  });

  function loadContents(): void {
    const { login, watchListCart } = store.getState();
    loadedGroupId.current = groupId;
    // Just after a sign-in the store holds no e-mail either.
    const isMemberHeld = member.data && member.data.email === login.payload.data?.user?.email;
    if (isSignedIn && !isMemberHeld) loadMember();
    loadCart();
    if (!isSignedIn || watchListCart.isFetching) return;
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
  useOnChange(groupId, () => {
    if (navigation.isFocused() && loadedGroupId.current && loadedGroupId.current !== groupId) onRefresh();
  });

  /** The shop's lines with the customer's ticks, less what the chosen group cannot sell. */
  function toLines({ currentCart }: CurrentCartQuery) {
    const lines = withServerLines(store.getState().cart.payload, currentCart.items);
    const split = CartLineUtils.splitDataError(lines, groupId, branches.data);
    return CartLineUtils.updateEnabledData(lines, split).cart;
  }

  // Whoever has prices of their own must not be shown those of others.
  const arePricesKnown = !isSignedIn || member.data !== undefined;
  const shown = useCartSplit(groupId, arePricesKnown ? branches.data : undefined);
  const lacksPrices = !arePricesKnown && shown.lines.length > 0;
  const isLoading =
    cart.isLoadingCurrentCart ||
    Boolean(branches.loading) ||
    isLoadingAddToCart ||
    (!arePricesKnown && Boolean(member.loading));
  const isFirstLoading = isLoading && !cart.data;
  return {
    ...shown,
    groupId,
    isSignedIn,
    memberType: isSignedIn ? member.data?.memberType : undefined,
    watchlist: watchlist?.data,
    /** Why the last load ended without a cart, or without its prices. */
    failure: isLoading
      ? undefined
      : (branches.error ?? cart.error ?? (lacksPrices ? member.error : undefined)),
    isFirstLoading,
    isRefreshing: isLoading && !isFirstLoading,
    onRefresh,
    toLines,
  };
}

export type CartData = ReturnType<typeof useCartData>;
