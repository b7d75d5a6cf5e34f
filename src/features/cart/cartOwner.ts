import { useCallback } from 'react';
import type { AppError } from '@/core/errors/AppError';
import { TransformErrorTimeOut } from '@/core/errors/TransformErrorResponse';
import { store } from '@/core/store/storeHandle';
import { useOperation } from '@/core/view-model/useOperation';
import {
  type AddItemsToCartMutationVariables,
  CurrentCartDocument,
  CurrentCartOwnerIdDocument,
  type CurrentCartOwnerIdQuery,
  type DeleteItemsFromCartMutationVariables,
  type UpdateItemFromCartMutationVariables,
} from '@/graphql/generated/operations';
import { isLate } from '@/platform/clock';
import { CartOwnerIdActions, getCartOwnerId } from '@/state/cart/cartOwnerId';

const heldId = () => getCartOwnerId(store.getState());

/** The context of every cart operation. The id is read on sending: it may be newer than the last render. */
export const cartContext = {
  get headers() {
    return { 'Cart-Owner-Id': heldId() };
  },
};

type CartChange = Partial<
  AddItemsToCartMutationVariables & DeleteItemsFromCartMutationVariables & UpdateItemFromCartMutationVariables
>;

/** The options of every cart mutation. */
export const cartWrite = {
  context: cartContext,
  updates: [CurrentCartDocument],
  about: ({ cartItems = [], productIds, productId }: CartChange) => [
    ...[cartItems].flat().map(({ productSKU }) => productSKU.id),
    ...((productIds ?? productId)?.split(',') ?? []),
  ],
};

export function keepOwnerId({ currentCart }: CurrentCartOwnerIdQuery): void {
  store.dispatch(CartOwnerIdActions.cartOwnerIdResponse(currentCart.cartOwnerId));
}

type OwnerAnswer = { data?: CurrentCartOwnerIdQuery; error?: AppError } | undefined;

/** The read that has gone out without an id. */
let firstRead: Promise<unknown> | undefined;

/** Each read without an id is answered with a new cart, so while one is under way the others wait for its id. */
async function readAsOwner<Answer extends OwnerAnswer>(read: () => Promise<Answer>): Promise<Answer> {
  if (heldId()) return read();
  if (firstRead) return firstRead.then(() => readAsOwner(read));
  const answer = read().then((outcome) => {
    firstRead = undefined;
    if (outcome?.data?.currentCart) keepOwnerId(outcome.data);
    return outcome;
  });
  firstRead = answer;
  return answer;
}

/** The options of every read of the cart. */
export const cartRead = { context: cartContext, takeTurn: readAsOwner };

/**
 * An add's answer names no owner id, so lines added without one would lie in a cart that is never found
 * again. Gives the `takeTurn` of an add, which fails when no id could be had.
 */
export function useEnsureOwnerId() {
  const [ask] = useOperation(CurrentCartOwnerIdDocument, {
    context: cartContext,
    fetchPolicy: 'no-cache',
    isOneOff: true,
  });

  return useCallback(
    async <Outcome>(add: () => Promise<Outcome>) => {
      const pressedAt = Date.now();
      const outcome = await readAsOwner(async () => (heldId() ? undefined : ask()));
      if (outcome?.error) return { error: outcome.error };
      // The id may have waited for the customer's return to the app.
      return isLate(pressedAt) ? { error: TransformErrorTimeOut() } : add();
    },
    [ask],
  );
}
