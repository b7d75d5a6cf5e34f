import type { ApolloCache } from '@apollo/client';
import { store } from '@/core/store/storeHandle';
import { markStale } from '@/core/view-model/staleQueries';
import { CurrentCartDocument } from '@/graphql/generated/operations';
import { CartActions } from '@/state/cart/cart';

/** The shop has taken them out of the cart. That must not wait for the next read, which may fail. */
export function dropOrderedLines(cache: ApolloCache<unknown>, ordered: readonly { id: string }[]): void {
  const stays = (line: { productSKU: { id: string } | null }) =>
    !ordered.some(({ id }) => id === line.productSKU?.id);

  cache.updateQuery(
    { query: CurrentCartDocument },
    (held) => held && { currentCart: { ...held.currentCart, items: held.currentCart.items.filter(stays) } },
  );
  store.dispatch(CartActions.cartResponse(store.getState().cart.payload.filter(stays)));
  // A read that the shop answered before the order would bring them back.
  markStale(CurrentCartDocument);
}
