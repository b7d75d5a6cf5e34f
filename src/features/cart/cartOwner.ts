import { useCallback } from 'react';
import type { AppError } from '@/core/errors/AppError';
import { store } from '@/core/store/storeHandle';
import { useOperation } from '@/core/view-model/useOperation';
import { CurrentCartOwnerIdDocument, type CurrentCartOwnerIdQuery } from '@/graphql/generated/operations';
import { CartOwnerIdActions, getCartOwnerId } from '@/state/cart/cartOwnerId';

const heldId = () => getCartOwnerId(store.getState());

/** The context of every cart operation. The id is read on sending: it may be newer than the last render. */
export const cartContext = {
  get headers() {
    return { 'Cart-Owner-Id': heldId() };
  },
};

export function keepOwnerId({ currentCart }: CurrentCartOwnerIdQuery): void {
  store.dispatch(CartOwnerIdActions.cartOwnerIdResponse(currentCart.cartOwnerId));
}

/** Reads that went out without an id. Each is answered with a new cart, whose id replaces the held one. */
const firstReads = new Set<Promise<void>>();

export function trackRead(read: Promise<{ data?: CurrentCartOwnerIdQuery } | undefined>): void {
  if (heldId()) return;
  const ended = read.then((outcome) => {
    firstReads.delete(ended);
    if (outcome?.data?.currentCart) keepOwnerId(outcome.data);
  });
  firstReads.add(ended);
}

/**
 * An add's answer names no owner id, so lines added without one would lie in a cart that is never found
 * again. Gives the step to take before an add; it resolves to an error when no id could be had.
 */
export function useEnsureOwnerId() {
  const [ask] = useOperation(CurrentCartOwnerIdDocument, { context: cartContext, fetchPolicy: 'no-cache' });

  return useCallback(async (): Promise<AppError | undefined> => {
    await Promise.all(firstReads);
    if (heldId()) return undefined;
    const outcome = await ask();
    if (outcome?.data?.currentCart && !heldId()) keepOwnerId(outcome.data);
    await Promise.all(firstReads);
    return heldId() ? undefined : outcome?.error;
  }, [ask]);
}
