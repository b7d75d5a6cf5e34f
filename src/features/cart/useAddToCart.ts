import { useCallback, useState } from 'react';
import { LoginSelectors } from '@/core/session/login';
import { watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef, useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddItemsToCartDocument } from '@/graphql/generated/operations';
import type { CartItemInput } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';
import { withDeadline } from '@/platform/withDeadline';
import { CartActions } from '@/state/cart/cart';
import { cartWrite, useEnsureOwnerId } from './cartOwner';
import { withAddedItem } from './mirrorLines';
import { reportFailure } from './reportFailure';
import { quantitiesOf, useReadCart } from './useReadCart';

/** "add" stays on the page; "buy" goes on to the cart. */
type AddToCartType = 'add' | 'buy';

const LOOK_UP_MS = 10_000;

/** Several products may be on their way at once. A second press for one of them is ignored. */
export function useAddToCart(listener?: DataHookListener<AddToCartType>) {
  const [addToCartType, setAddToCartType] = useState<AddToCartType>('add');
  const [getAdding, setAdding, adding] = useAlwaysUpdateState<readonly string[]>([]);
  const latestListener = useAlwaysUpdateRef(listener);
  const [send] = useOperation(AddItemsToCartDocument, { ...cartWrite, takeTurn: useEnsureOwnerId() });
  const readCart = useReadCart();

  /** The add may have arrived. By what the cart holds, the customer decides whether to repeat it. */
  const describeCart = useCallback(
    async (skuId: string) => {
      const cart = await withDeadline(readCart(), LOOK_UP_MS).catch(() => undefined);
      if (!cart?.data) return [cart?.error?.message, translate('cart.add_unknown')].filter(Boolean).join(' ');
      const count = quantitiesOf(cart.data.currentCart.items)[skuId] ?? 0;
      return translate(count > 0 ? 'cart.add_unsure' : 'cart.add_missing', { count });
    },
    [readCart],
  );

  const add = useCallback(
    (item: CartItemInput, type: AddToCartType = 'add') => {
      const skuId = item.productSKU.id;
      if (getAdding().includes(skuId)) return;
      setAdding([...getAdding(), skuId]);
      setAddToCartType(type);
      const isGuest = !LoginSelectors.isSignedIn(store.getState());
      // A sign-in cuts a guest's add off without a message, but they still wait for the product.
      const hasLeft = isGuest ? () => false : watchSession();

      void send({ cartItems: item }).then(async (outcome) => {
        const error = outcome?.error;
        const isUnknown = error && (error.isUnanswered || (isGuest && error.message === undefined));
        const message = isUnknown ? await describeCart(skuId) : error?.message;
        setAdding(getAdding().filter((id) => id !== skuId));
        if (error && !hasLeft()) reportFailure({ ...error, message }, latestListener.current);
        if (!outcome?.data) return;
        const lines = withAddedItem(store.getState().cart.payload, item, outcome.data.addItemsToCart.items);
        store.dispatch(CartActions.cartResponse(lines));
        latestListener.current?.onSuccess?.(type);
      });
    },
    [send, getAdding, setAdding, describeCart, latestListener],
  );

  return [add, { isLoadingAddToCart: adding.length > 0, addToCartType }] as const;
}
