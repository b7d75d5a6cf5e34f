import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { Chunk } from '@/components/utils/Chunk';
import type { AppError } from '@/core/errors/AppError';
import { ErrorCodeLocalType } from '@/core/errors/errorCodes';
import { sharedByMember } from '@/core/session/sessionWatch';
import { stateStored } from '@/core/store/persistence';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef, useAlwaysUpdateState } from '@/core/view-model/useAlwaysUpdate';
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

interface Failure {
  skuIds: readonly string[];
  error: AppError;
}

/** Only what the shop itself says tells anything about the goods. Without a code, the session was lost. */
const isLost = ({ code }: AppError) => !code || code === ErrorCodeLocalType.NoInternet;

function takeOut(skuIds: readonly string[]): void {
  const all = skuIds.map((skuId) => [skuId, Number.POSITIVE_INFINITY]);
  store.dispatch(CartActionsOld.oldCartArrived(Object.fromEntries(all)));
}

const isMissing = (skuId: string) => skuId in store.getState().cartOld.sent;

/**
 * All cart screens share one move. The shop cannot tell an add from its repetition, so the cart is read before each:
 * what it shows of an earlier, unanswered one does not go again. A read that fails is left to the caller's own.
 */
const move = sharedByMember(async ({ readCart, add }: Calls, hasEnded) => {
  async function readArrivals() {
    const cart = await readCart();
    if (!cart?.data || hasEnded()) return undefined;
    const { items } = cart.data.currentCart;
    dropArrivedLines(items);
    return quantitiesOf(items);
  }

  async function send(skuIds: readonly string[]): Promise<Failure | undefined> {
    const { sent } = store.getState().cartOld;
    const items = skuIds.map((id) => ({ productSKU: { id }, quantity: sent[id]?.quantity ?? 0 }));
    const error = (await add(items))?.error;
    if (!error) takeOut(skuIds);
    return error && { skuIds, error };
  }

  const sendAll = async (groups: readonly (readonly string[])[]) =>
    (await Promise.all(groups.map(send))).filter((failure) => !!failure);

  const held = await readArrivals();
  if (!held) return undefined;
  const skuIds = [...piecesOf(store.getState().cartOld.payload).keys()];
  store.dispatch(CartActionsOld.oldCartSent(held));
  // The application may be killed before the answer.
  await stateStored();
  if (hasEnded()) return undefined;

  const groups = await sendAll(Chunk(skuIds, CHUNK_SIZE));
  const isMixed = ({ skuIds, error }: Failure) => skuIds.length > 1 && !isLost(error);
  const failures = groups.filter((group) => !isMixed(group));
  // One product that the shop does not take must not keep out the others.
  const alone = groups.filter(isMixed).flatMap(({ skuIds }) => skuIds);
  if (alone.length > 0) {
    if (!(await readArrivals())) return undefined;
    failures.push(...(await sendAll(alone.filter(isMissing).map((skuId) => [skuId]))));
  }

  const isRead = failures.length > 0 && (await readArrivals()) !== undefined;
  const missing = failures.filter(
    ({ skuIds, error }) => (isRead || !error.isUnanswered) && skuIds.some(isMissing),
  );
  // A shop that breaks down over every product says nothing about any of them.
  const hasTakenAny = !skuIds.every(isMissing);
  for (const { skuIds, error } of missing)
    if (!isLost(error) && (hasTakenAny || !error.isUnanswered)) takeOut(skuIds);
  return missing[0]?.error;
});

/** Moves the old local cart into the server cart. */
export function useAddToCartBatch(listener?: DataHookListener) {
  const [getIsLoading, setIsLoading, isLoadingAddToCart] = useAlwaysUpdateState(false);
  const [send] = useOperation(AddItemsToCartDocument, cartWrite);
  const readCart = useReadCart();
  const latestListener = useAlwaysUpdateRef(listener);

  const addToCartBatch = useLatestCallback(() => {
    if (getIsLoading()) return;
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
