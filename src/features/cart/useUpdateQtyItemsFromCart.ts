import { useEffect, useRef, useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { UpdateItemFromCartDocument } from '@/graphql/generated/operations';
import { cartWrite } from './cartOwner';
import { reportFailure } from './reportFailure';

const DEBOUNCE_MS = 500;

/** Sends each line's quantity once its changes have paused, or when the screen closes. */
export function useUpdateQtyItemsFromCart(listener?: DataHookListener) {
  const [send] = useOperation(UpdateItemFromCartDocument, cartWrite);
  const latestListener = useAlwaysUpdateRef(listener);
  const [debounced] = useState(
    () => new Map<string, { quantity: number; timer: ReturnType<typeof setTimeout> }>(),
  );
  // One entry for each change that waits or is under way.
  const [updatingSkus, setUpdatingSkus] = useState<readonly string[]>([]);
  // They go one at a time, so that the shop ends on a line's last quantity.
  const queue = useRef(Promise.resolve());

  function release(skuCode: string, quantity: number) {
    clearTimeout(debounced.get(skuCode)?.timer);
    debounced.delete(skuCode);
    queue.current = queue.current.then(async () => {
      const outcome = await send({ productId: skuCode, quantity: Math.trunc(quantity) });
      setUpdatingSkus((codes) => codes.filter((_code, index) => index !== codes.indexOf(skuCode)));
      if (outcome?.error) reportFailure(outcome.error, latestListener.current);
      else latestListener.current?.onSuccess?.();
    });
  }

  const update = useLatestCallback((skuCode: string, quantity: number) => {
    const earlier = debounced.get(skuCode);
    if (earlier) clearTimeout(earlier.timer);
    else setUpdatingSkus((codes) => [...codes, skuCode]);
    debounced.set(skuCode, { quantity, timer: setTimeout(() => release(skuCode, quantity), DEBOUNCE_MS) });
  });

  const flush = useLatestCallback(() => {
    for (const [skuCode, { quantity }] of debounced) release(skuCode, quantity);
  });
  useEffect(() => flush, [flush]);

  return [update, { isLoadingUpdateItemsCart: updatingSkus.length > 0, updatingSkus, flush }] as const;
}
