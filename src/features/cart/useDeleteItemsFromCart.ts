/*
 * Removes several products from the server cart with a single mutation and passes its outcome to
 * the listener.
 */
import { useCallback } from 'react';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import { DeleteItemsFromCartDocument } from '@/graphql/generated/operations';
import { cartWrite } from './cartOwner';

export function useDeleteItemsFromCart(listener?: DataHookListener) {
  const [send, { loading }] = useOperation(DeleteItemsFromCartDocument, {
    ...cartWrite,
    ignoreWhileLoading: true,
    onSuccess: () => listener?.onSuccess?.(),
    onError: listener?.onError,
  });
  // The codes travel as one comma-separated string, "a1" and "b2" as "a1,b2", so no code may
  // contain a comma itself.
  const deleteItems = useCallback(
    (skuCodes: readonly string[]) => void send({ productIds: skuCodes.join(',') }),
    [send],
  );
  return [deleteItems, { isLoadingDeleteItemsCart: loading }] as const;
}
