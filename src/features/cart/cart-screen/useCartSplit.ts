import { useMemo } from 'react';
import { useFocus } from '@/components/hooks/useFocus';
import { useOnChange } from '@/components/hooks/useOnChange';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/storeHandle';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CartActions } from '@/state/cart/cart';
import { CartLineUtils } from '../CartLineUtils';
import type { LegacyBranches } from '../cartRules';

/** The mirror's lines sorted by what the group can sell. Those it cannot are disabled in the mirror. */
export function useCartSplit(groupId: string | undefined, branches: LegacyBranches | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const lines = useAppSelector((state) => state.cart.payload);

  const split = useMemo(() => {
    if (!branches || !lines[0]?.productSKU.stocks) return undefined;
    // A line that was just added would pass for inactive until the next read fills it in.
    const known = lines.filter((line) => line.productSKU.stocks);
    return CartLineUtils.splitDataError(known, groupId, branches);
  }, [lines, groupId, branches]);

  function disableUnsellable() {
    if (!split || !navigation.isFocused()) return;
    // The store may be ahead of this render.
    const { isAnyChange, cart } = CartLineUtils.updateEnabledData(store.getState().cart.payload, split);
    if (isAnyChange) dispatch(CartActions.cartResponse(cart));
  }
  useFocus(disableUnsellable);
  useOnChange(split, disableUnsellable);

  return { lines, split };
}
