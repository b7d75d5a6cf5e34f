import type { TypedDocumentNode } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ErrorContext } from '@/core/errors/AppError';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { useOperation } from '@/core/view-model/useOperation';
import {
  AddProductSkuToWatchlistDocument,
  type AddProductSkuToWatchlistMutationVariables,
  RemoveProductSkuFromWatchlistDocument,
} from '@/graphql/generated/operations';

/** Several hearts can be pressed before the first answer, so each call names the SKU of its own request. */
interface WatchlistListener {
  onSuccess?: (isWatched: boolean, skuId: string) => void;
  onError?: (code: string, message: string, context: ErrorContext | undefined, skuId: string) => void;
}

function useWatchlistChange<Answer extends object>(
  document: TypedDocumentNode<Answer, AddProductSkuToWatchlistMutationVariables>,
  isWatchedIn: (answer: Answer) => boolean,
  listener: WatchlistListener | undefined,
) {
  const [send, { loading }] = useOperation(document);
  const latest = useAlwaysUpdateRef(listener);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const change = useLatestCallback((skuId: string) => {
    void send({ id: skuId }).then((outcome) => {
      if (!outcome || !isMounted.current) return;
      const { data, error } = outcome;
      if (data) latest.current?.onSuccess?.(isWatchedIn(data), skuId);
      // Without a message, the session is gone and has its own alert.
      else if (error?.message !== undefined)
        latest.current?.onError?.(String(error.code || ''), error.message, error.context, skuId);
    });
  });
  return [change, loading] as const;
}

export function useAddToWatchlistSKU(listener?: WatchlistListener) {
  const [add, isLoadingAddWatchlistSKU] = useWatchlistChange(
    AddProductSkuToWatchlistDocument,
    (answer) => answer.addProductSKUToWatchlist.isWatched,
    listener,
  );
  return [add, { isLoadingAddWatchlistSKU }] as const;
}

export function useRemoveToWatchlistSKU(listener?: WatchlistListener) {
  const [remove, isLoadingRemoveWatchlistSKU] = useWatchlistChange(
    RemoveProductSkuFromWatchlistDocument,
    (answer) => answer.removeProductSKUFromWatchlist.isWatched,
    listener,
  );
  return [remove, { isLoadingRemoveWatchlistSKU }] as const;
}
