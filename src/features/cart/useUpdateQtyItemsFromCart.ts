import { useEffect, useRef, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { watchSession } from '@/core/session/sessionWatch';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { UpdateItemFromCartDocument } from '@/graphql/generated/operations';
import { cartWrite } from './cartOwner';
import { reportFailure } from './reportFailure';

const DEBOUNCE_MS = 500;

interface Change {
  timer: ReturnType<typeof setTimeout>;
  release: () => void;
}

/** Sends each line's quantity once its changes have paused, or when the screen closes. */
export function useUpdateQtyItemsFromCart(listener?: DataHookListener) {
  const [send] = useOperation(UpdateItemFromCartDocument, cartWrite);
  const latestListener = useAlwaysUpdateRef(listener);
  const [debounced] = useState(() => new Map<string, Change>());
  // One entry for each change that waits or is under way.
  const [updatingSkus, setUpdatingSkus] = useState<readonly string[]>([]);
  // They go one at a time, so that the shop ends on a line's last quantity.
  const queue = useRef(Promise.resolve());

  const update = useLatestCallback((skuCode: string, quantity: number) => {
    // Neither the pause nor the queue outlives the one who made the change.
    const hasSenderLeft = watchSession();
    const earlier = debounced.get(skuCode);
    if (earlier) clearTimeout(earlier.timer);
    else setUpdatingSkus((codes) => [...codes, skuCode]);

    function release() {
      clearTimeout(timer);
      debounced.delete(skuCode);
      queue.current = queue.current.then(async () => {
        const outcome = hasSenderLeft()
          ? undefined
          : await send({ productId: skuCode, quantity: Math.trunc(quantity) });
        setUpdatingSkus((codes) => codes.filter((_code, index) => index !== codes.indexOf(skuCode)));
        if (outcome?.error) reportFailure(outcome.error, latestListener.current);
        else if (outcome) latestListener.current?.onSuccess?.();
      });
    }
    const timer = setTimeout(release, DEBOUNCE_MS);
    debounced.set(skuCode, { timer, release });
  });

  const flush = useLatestCallback(() => {
    for (const { release } of debounced.values()) release();
  });
  useEffect(() => flush, [flush]);

  return [update, { isLoadingUpdateItemsCart: updatingSkus.length > 0, updatingSkus, flush }] as const;
}
