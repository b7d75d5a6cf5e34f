import { type ApolloClient, type TypedDocumentNode, useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { ErrorContext } from '@/core/errors/AppError';
import { useAlwaysUpdateRef } from '@/core/view-model/useAlwaysUpdate';
import { useOperation } from '@/core/view-model/useOperation';
import {
  AddProductSkuToWatchlistDocument,
  type AddProductSkuToWatchlistMutationVariables,
  GetWatchListDocument,
  RemoveProductSkuFromWatchlistDocument,
} from '@/graphql/generated/operations';

/** Several hearts can be pressed before the first answer, so each call names the SKU of its own request. */
interface WatchlistListener {
  onSuccess?: (isWatched: boolean, skuId: string) => void;
  onError?: (code: string, message: string, context: ErrorContext | undefined, skuId: string) => void;
}

export const MAX_WATCHED = 100;

type HeartListener = (skuId: string, isWatched: boolean) => void;

const heartListeners = new Set<HeartListener>();

/** By SKU id, the last change that was sent. */
const lastChanges = new Map<string, object>();

/** After a failure, the shop may yet have acted on a try whose answer was lost. Only its list tells. */
async function lookUp(client: ApolloClient<object>, skuId: string): Promise<boolean | undefined> {
  const variables = { page: 1, limit: MAX_WATCHED };
  const answer = await client
    .query({ query: GetWatchListDocument, variables, fetchPolicy: 'no-cache' })
    .catch(() => undefined);
  const list = answer?.data.getWatchlist;
  if (list?.edges.some(({ id }) => id === skuId)) return true;
  return !list || list.pageInfo?.hasNextPage ? undefined : false;
}

/** Hears what the shop holds after a heart was pressed, on whichever screen. */
export function useOnWatchedChange(listener: HeartListener): void {
  const latest = useLatestCallback(listener);
  useEffect(() => {
    heartListeners.add(latest);
    return () => void heartListeners.delete(latest);
  }, [latest]);
}

function useWatchlistChange<Answer extends object>(
  document: TypedDocumentNode<Answer, AddProductSkuToWatchlistMutationVariables>,
  isWatchedIn: (answer: Answer) => boolean,
  listener: WatchlistListener | undefined,
) {
  const client = useApolloClient();
  const [send, { loading }] = useOperation(document, { outdates: [GetWatchListDocument] });
  const latest = useAlwaysUpdateRef(listener);
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const change = useLatestCallback((skuId: string) => {
    const sent = send({ id: skuId });
    lastChanges.set(skuId, sent);
    void sent.then(async (outcome) => {
      // Without a message, the member has left.
      const isWatched = outcome?.data
        ? isWatchedIn(outcome.data)
        : outcome?.error?.message
          ? await lookUp(client, skuId)
          : undefined;
      if (isWatched === undefined || lastChanges.get(skuId) !== sent) return;
      for (const hear of heartListeners) hear(skuId, isWatched);
    });
    void sent.then((outcome) => {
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
