import { useFlagFell } from '@/components/hooks/useFlagFell';
import { transformErrorCode } from '@/core/errors/transformError';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { DataHookListener } from '@/core/view-model/useOperation';
import { InvoiceDownloadActions } from '@/state/orders/downloadInvoice';
import { WarrantyCardDownloadActions } from '@/state/orders/downloadWarrantyCard';

/** `onSuccess` receives the address of the PDF file. */
type LinkListener = DataHookListener<string>;

function useLinkOutcome(slice: 'downloadInvoice' | 'downloadWarrantyCard', listener?: LinkListener) {
  const { isFetching, isFailure, error, payload } = useAppSelector((state) => state[slice]);
  useFlagFell(isFetching, () => {
    if (isFailure) transformErrorCode(error, listener);
    else listener?.onSuccess?.(payload?.data.url ?? '');
  });
}

export function useDownloadInvoice(listener?: LinkListener) {
  const dispatch = useAppDispatch();
  useLinkOutcome('downloadInvoice', listener);
  return (legacyId: number) => void dispatch(InvoiceDownloadActions.invoiceDownloadRequest(legacyId));
}

export function useDownloadWarrantyBySku(listener?: LinkListener) {
  const dispatch = useAppDispatch();
  useLinkOutcome('downloadWarrantyCard', listener);
  return (request: { invoiceId: number; skuCode?: string }) =>
    void dispatch(WarrantyCardDownloadActions.warrantyCardDownloadRequest(request));
}

/** Watches the same slice, so a screen that used both hooks would save each card twice. */
export const useDownloadWarranty = (listener?: LinkListener) => useDownloadWarrantyBySku(listener);
