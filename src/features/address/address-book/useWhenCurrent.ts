import type { DocumentNode } from '@apollo/client';
import { useIsBeingChanged } from '@/core/view-model/useIsBeingChanged';
import type { ViewModelState } from '@/core/view-model/ViewModel';

/**
 * Runs what sends a card's address back to the shop, or adds one, but only while the list holds what the shop does: an
 * older one would undo the last change, or lack the address just added. After a failed read, the list is asked for again
 * in place of it.
 */
export function useWhenCurrent(
  query: DocumentNode,
  { loading, error }: ViewModelState<unknown>,
  reload: () => void,
) {
  const isChanging = useIsBeingChanged(query);
  return (act: () => void) => {
    if (isChanging || loading) return;
    if (error) reload();
    else act();
  };
}
