import { useApolloClient } from '@apollo/client';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { clearCache } from '@/core/graphql/clearCache';
import { useAppDispatch } from '@/core/store/hooks';
import { CartActionsOld } from '@/state/cart/cartOld';
import { LastSearchActions } from '@/state/catalogue/lastSearch';
import { LastSeenActions } from '@/state/product/lastSeen';
import { useHavePin } from './pin/MemberPinStatus';

/** Gives `deleteLocalData()`, which removes what the phone keeps of a customer's browsing. */
export function useDeleteLocalData() {
  const dispatch = useAppDispatch();
  const { cache } = useApolloClient();
  const [, setPinStatus] = useHavePin();

  return useLatestCallback(() => {
    dispatch(LastSearchActions.lastSearchDeleteAll());
    dispatch(LastSeenActions.lastSeenDelete());
    dispatch(CartActionsOld.deleteCartAll());
    setPinStatus(undefined);
    clearCache(cache);
  });
}
