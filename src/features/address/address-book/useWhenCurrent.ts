import type { DocumentNode } from '@apollo/client';
import { isStale } from '@/core/view-model/staleQueries';
import { useIsBeingChanged } from '@/core/view-model/useIsBeingChanged';
import type { ViewModelState } from '@/core/view-model/ViewModel';

/**
 * Runs what sends a card's address back to the shop, unless the list lacks the last change from this phone, which it
 * would undo. The list is then asked for again in place of it. While that is on its way, no address is added either: it
 * may be the one that is missing.
 */
export function useWhenCurrent(
  query: DocumentNode,
  { loading }: ViewModelState<unknown>,
  reload: () => void,
) {
  const isChanging = useIsBeingChanged(query);
  const isWaiting = isChanging || (isStale(query) && Boolean(loading));
  function whenCurrent(act: () => void) {
    if (isWaiting) return;
    if (isStale(query)) reload();
    else act();
  }
  return [whenCurrent, isWaiting] as const;
}
