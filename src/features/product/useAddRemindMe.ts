/*
 * Sends one SKU to the remind-me list and gives the listener a translated text to show when that
 * succeeds.
 */
import { useCallback } from 'react';
import { type DataHookListener, useOperation } from '@/core/view-model/useOperation';
import {
  AddProductSkuToRemindMeDocument,
  GetCheckoutStockInfoBySkuIdDocument,
} from '@/graphql/generated/operations';
import type { ProductSkuAddProductSkuToRemindMeInput } from '@/graphql/generated/schema';
import { translate } from '@/i18n/translator';

export function useAddRemindMe({ onSuccess, onError }: DataHookListener<string> = {}) {
  const [send, { loading }] = useOperation(AddProductSkuToRemindMeDocument, {
    ignoreWhileLoading: true,
    outdates: [GetCheckoutStockInfoBySkuIdDocument],
    // The server's answer is dropped here; the listener's string is the finished, translated
    // message.
    onSuccess: () => onSuccess?.(translate('detail_product.remindme_success')),
    onError,
  });
  // It returns nothing to wait for: the outcome reaches the caller only through the listener and
  // the loading flag.
  const addRemindMe = useCallback(
    (requestBody: ProductSkuAddProductSkuToRemindMeInput) => void send({ requestBody }),
    [send],
  );
  return [addRemindMe, { isLoadingAddRemindMe: loading }] as const;
}
