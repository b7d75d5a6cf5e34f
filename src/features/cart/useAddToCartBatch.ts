import { useState } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { Chunk } from '@/components/utils/Chunk';
import type { AppError } from '@/core/errors/AppError';
import { ErrorCodeLocalType } from '@/core/errors/errorCodes';
import { store } from '@/core/store/storeHandle';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { AddItemsToCartDocument } from '@/graphql/generated/operations';
import { CartActionsOld } from '@/state/cart/cartOld';
import type { LegacyCartItem } from '@/state/cart/legacyCartLines';
import { cartWrite, useEnsureOwnerId } from './cartOwner';
import { reportFailure } from './reportFailure';

type OldLines = readonly LegacyCartItem[];

const CHUNK_SIZE = 25;

/** Shared by all cart screens: lines stay in the old cart while they are under way, and must not go twice. */
let running: Promise<AppError | undefined> | undefined;

const toInput = (line: LegacyCartItem) => ({
  productSKU: { id: line.IDSKU ?? line.sku ?? '' },
  quantity: line.Qty ?? 1,
});

/** A lost connection and a lost session have no code of the shop's: it has not judged the lines. */
const isRefusal = ({ code }: AppError) => Boolean(code) && code !== ErrorCodeLocalType.NoInternet;

/** Moves lines of the old local cart into the server cart. A call during a move waits for that move. */
export function useAddToCartBatch(listener?: DataHookListener) {
  const [isLoadingAddToCart, setIsLoading] = useState(false);
  const [send] = useOperation(AddItemsToCartDocument, cartWrite);
  const ensureOwnerId = useEnsureOwnerId();
  const latestListener = useAlwaysUpdateRef(listener);

  async function moveChunk(chunk: OldLines) {
    const error = (await send({ cartItems: chunk.map(toInput) }))?.error;
    if (!error || isRefusal(error)) store.dispatch(CartActionsOld.deleteIndexCart(chunk));
    return error;
  }

  async function move(lines: OldLines) {
    const noOwner = await ensureOwnerId();
    const errors = noOwner ? [noOwner] : await Promise.all(Chunk(lines, CHUNK_SIZE).map(moveChunk));
    running = undefined;
    return errors.find(Boolean);
  }

  const addToCartBatch = useLatestCallback((lines: OldLines) => {
    if (isLoadingAddToCart) return;
    setIsLoading(true);
    running ??= move(lines);
    void running.then((error) => {
      setIsLoading(false);
      if (error) reportFailure(error, latestListener.current);
      else latestListener.current?.onSuccess?.();
    });
  });

  return [addToCartBatch, { isLoadingAddToCart }] as const;
}
