import { useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { CurrentCartDocument, UpdateItemFromCartDocument } from '@/graphql/generated/operations';
import { pause, timeSince } from '@/platform/clock';
import { cartWrite } from './cartOwner';
import { reportFailure } from './reportFailure';
import { useUpdateCartData } from './useUpdateCartData';

const DEBOUNCE_MS = 500;
/** Longer than a line waits for others. The phone may have stopped the app for hours, and another one set it since. */
const LATE_MS = 5 * 60_000;

interface Change {
  productId: string;
  quantity: number;
}

/** By SKU id, the customer's last change that the shop has not answered. Until it has, that quantity counts. */
export const awaitedChanges = new Map<string, Change>();

type AnsweredLines = readonly { id: string; quantity: number | null }[];

/**
 * Sends each line's quantity once its changes have paused, or when the customer leaves the screen or the app. The mirror
 * has it at once.
 */
export function useUpdateQtyItemsFromCart(listener?: DataHookListener) {
  const client = useApolloClient();
  const updateMirror = useUpdateCartData();
  const [send] = useOperation(UpdateItemFromCartDocument, cartWrite);
  const latestListener = useAlwaysUpdateRef(listener);
  const [debounced] = useState(() => new Map<string, () => void>());
  // Those that wait and those under way.
  const [changeCount, setChangeCount] = useState(0);
  // They go one at a time, so that the shop ends on a line's last quantity.
  const queue = useRef(Promise.resolve());

  /** The shop's number counts again, unless the customer has gone on. After a refusal, that is its last one. */
  function settle(change: Change, answered?: AnsweredLines) {
    const skuId = change.productId;
    if (awaitedChanges.get(skuId) !== change) return;
    awaitedChanges.delete(skuId);
    const known = answered ?? client.readQuery({ query: CurrentCartDocument })?.currentCart.items;
    const line = store.getState().cart.payload.find(({ productSKU }) => productSKU.id === skuId);
    updateMirror({ skuId, quantity: known?.find(({ id }) => id === line?.id)?.quantity });
  }

  const update = useLatestCallback((skuCode: string, wanted: number) => {
    const change = { productId: skuCode, quantity: Math.trunc(wanted) };
    awaitedChanges.set(skuCode, change);
    updateMirror({ skuId: skuCode, quantity: change.quantity });
    // Neither the pause nor the queue outlives the one who made the change.
    const hasSenderLeft = watchSession();
    const madeAt = Date.now();
    if (!debounced.has(skuCode)) setChangeCount((count) => count + 1);

    function release() {
      // It may have gone already, or a newer change has taken its place.
      if (debounced.get(skuCode) !== release) return;
      debounced.delete(skuCode);
      queue.current = queue.current.then(async () => {
        const isWanted = !hasSenderLeft() && timeSince(madeAt) < LATE_MS;
        const outcome = isWanted ? await send(change) : undefined;
        settle(change, outcome?.data?.updateItemFromCart.items);
        setChangeCount((count) => count - 1);
        if (outcome?.error) reportFailure(outcome.error, latestListener.current);
        else if (outcome) latestListener.current?.onSuccess?.();
      });
    }
    debounced.set(skuCode, release);
    void pause(DEBOUNCE_MS).then(release);
  });

  const flush = useLatestCallback(() => {
    for (const release of debounced.values()) release();
  });
  useEffect(() => flush, [flush]);

  return [update, { isLoadingUpdateItemsCart: changeCount > 0, flush }] as const;
}
