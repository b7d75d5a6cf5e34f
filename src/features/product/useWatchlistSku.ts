import { type ApolloClient, type TypedDocumentNode, useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import type { AppError, ErrorContext } from '@/core/errors/AppError';
import { watchSession } from '@/core/session/sessionWatch';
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

interface Outcome {
  isWatched?: boolean;
  error?: AppError;
}

interface Change {
  wantsWatched: boolean;
  outcome: Promise<Outcome>;
  /** What the shop holds since it ended. Where nothing tells, that is what it held before. */
  held?: boolean;
}

/** By SKU id, the last change that was asked for, on whichever screen. */
const lastChanges = new Map<string, Change>();

const MAX_TRIES = 3;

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

/** Hears what the shop holds after a heart was pressed, on whichever screen, also if the change has failed. */
export function useOnWatchedChange(listener: HeartListener): void {
  const latest = useLatestCallback(listener);
  useEffect(() => {
    heartListeners.add(latest);
    return () => void heartListeners.delete(latest);
  }, [latest]);
}

function useWatchlistChange<Answer extends object>(
  document: TypedDocumentNode<Answer, AddProductSkuToWatchlistMutationVariables>,
  wantsWatched: boolean,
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

  /** The shop refuses to add what it holds already, so its list tells whether a lost call has to go out again. */
  async function sendUntilAnswered(skuId: string, triesLeft = MAX_TRIES): Promise<Outcome> {
    const { data, error } = (await send({ id: skuId })) ?? {};
    if (data) return { isWatched: isWatchedIn(data) };
    if (error?.code !== 0) return { error };
    const isWatched = await lookUp(client, skuId);
    if (isWatched === wantsWatched) return { isWatched };
    return isWatched === undefined || triesLeft === 1 ? { error } : sendUntilAnswered(skuId, triesLeft - 1);
  }

  async function request(skuId: string) {
    const last = lastChanges.get(skuId);
    const running = last?.held === undefined ? last : undefined;
    // Pressed twice for the same.
    if (running?.wantsWatched === wantsWatched) return;
    const hasLeft = watchSession();
    const outcome: Promise<Outcome> = running
      ? running.outcome.then(() => (hasLeft() ? {} : sendUntilAnswered(skuId)))
      : sendUntilAnswered(skuId);
    const own: Change = { wantsWatched, outcome };
    lastChanges.set(skuId, own);

    const { isWatched, error } = await outcome;
    own.held = isWatched ?? running?.held ?? !wantsWatched;
    // Without a message, the session is gone and has its own alert, or the member has left.
    const message = error?.message;
    if (isMounted.current) {
      if (isWatched !== undefined) latest.current?.onSuccess?.(isWatched, skuId);
      else if (message !== undefined)
        latest.current?.onError?.(String(error?.code || ''), message, error?.context, skuId);
    }

    function tell(isWatched: boolean) {
      if (lastChanges.get(skuId) === own) for (const hear of heartListeners) hear(skuId, isWatched);
    }
    tell(own.held);
    // After a lost call the list has been asked already.
    const found = error?.code ? await lookUp(client, skuId) : undefined;
    if (found !== undefined) tell(found);
  }

  const change = useLatestCallback((skuId: string) => void request(skuId));
  return [change, loading] as const;
}

export function useAddToWatchlistSKU(listener?: WatchlistListener) {
  const [add, isLoadingAddWatchlistSKU] = useWatchlistChange(
    AddProductSkuToWatchlistDocument,
    true,
    (answer) => answer.addProductSKUToWatchlist.isWatched,
    listener,
  );
  return [add, { isLoadingAddWatchlistSKU }] as const;
}

export function useRemoveToWatchlistSKU(listener?: WatchlistListener) {
  const [remove, isLoadingRemoveWatchlistSKU] = useWatchlistChange(
    RemoveProductSkuFromWatchlistDocument,
    false,
    (answer) => answer.removeProductSKUFromWatchlist.isWatched,
    listener,
  );
  return [remove, { isLoadingRemoveWatchlistSKU }] as const;
}
