import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { Chunk } from '@/components/utils/Chunk';
import type { AppError } from '@/core/errors/AppError';
import { sharedByMember } from '@/core/session/sessionWatch';
import { stateStored } from '@/core/store/persistence';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddItemsToCartDocument } from '@/graphql/generated/operations';
import type { CartItemInput } from '@/graphql/generated/schema';
import { CartActionsOld } from '@/state/cart/cartOld';
import { piecesOf } from '@/state/cart/legacyCartLines';
import { cartWrite } from './cartOwner';
import { reportFailure } from './reportFailure';
import { dropArrivedLines, quantitiesOf, useReadCart } from './useReadCart';

const CHUNK_SIZE = 25;

interface Calls {
  readCart: ReturnType<typeof useReadCart>;
  add: (items: CartItemInput[]) => Promise<{ error?: AppError } | undefined>;
}

async function addInChunks(add: Calls['add'], items: CartItemInput[], size: number): Promise<AppError[]> {
  const errors = Chunk(items, size).map(async (chunk) => {
    const error = (await add(chunk))?.error;
    // Without a code, the session was lost before the shop could judge the items.
    if (error && (error.isUnanswered || !error.code)) return [error];
    // One item that the shop does not take must not keep out the others.
    if (error && chunk.length > 1) return addInChunks(add, chunk, Math.ceil(chunk.length / 2));
    const ended = chunk.map(({ productSKU }) => [productSKU.id, Number.POSITIVE_INFINITY]);
    store.dispatch(CartActionsOld.oldCartArrived(Object.fromEntries(ended)));
    return error ? [error] : [];
  });
  return (await Promise.all(errors)).flat();
}

const isAnyMissing = () => Object.keys(store.getState().cartOld.sent).length > 0;

/**
 * All cart screens share one move. The shop cannot tell an add from its repetition, so the cart is read before each:
 * what it shows of an earlier, unanswered one does not go again. A read that fails is left to the caller's own.
 */
const move = sharedByMember(async ({ readCart, add }: Calls, hasEnded) => {
  const before = await readCart();
  if (!before?.data || hasEnded()) return undefined;
  const { items } = before.data.currentCart;
  dropArrivedLines(items);
  const pieces = piecesOf(store.getState().cartOld.payload);
  store.dispatch(CartActionsOld.oldCartSent(quantitiesOf(items)));
  // The application may be killed before the answer.
  await stateStored();
  if (hasEnded()) return undefined;

  const inputs = [...pieces].map(([id, quantity]) => ({ productSKU: { id }, quantity }));
  const errors = await addInChunks(add, inputs, CHUNK_SIZE);
  const after = isAnyMissing() ? await readCart() : undefined;
  if (after?.data && !hasEnded()) dropArrivedLines(after.data.currentCart.items);
  return errors.find(({ isUnanswered }) => !isUnanswered || (after?.data && isAnyMissing()));
});

/** Moves the old local cart into the server cart. */
export function useAddToCartBatch(listener?: DataHookListener) {
  const [isLoadingAddToCart, setIsLoading] = useState(false);
  const [send] = useOperation(AddItemsToCartDocument, cartWrite);
  const readCart = useReadCart();
  const latestListener = useAlwaysUpdateRef(listener);

  const addToCartBatch = useLatestCallback(() => {
    if (isLoadingAddToCart) return;
    setIsLoading(true);
    void move({ readCart, add: (cartItems) => send({ cartItems }) })
      .then(
        (error) =>
          error ? reportFailure(error, latestListener.current) : latestListener.current?.onSuccess?.(),
        () => {}, // The member has left.
      )
      .then(() => setIsLoading(false));
  });

  return [addToCartBatch, { isLoadingAddToCart }] as const;
}
