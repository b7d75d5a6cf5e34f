import type { Action } from '@reduxjs/toolkit';
import { transformErrorCode } from '@/core/errors/transformError';
import { watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';
import type { DataHookListener } from '@/core/view-model/useOperation';
import { InvoiceDownloadActions } from '@/state/orders/downloadInvoice';
import { WarrantyCardDownloadActions } from '@/state/orders/downloadWarrantyCard';

/** `onSuccess` receives the address of the PDF file. Both are told even after their screen has closed. */
type LinkListener = DataHookListener<string>;

type LinkSlice = 'downloadInvoice' | 'downloadWarrantyCard';

/** A slice holds one request, so the next one waits for its end. */
const ended: { [Slice in LinkSlice]?: Promise<void> } = {};
/** The files whose link is on its way. A second press for one of them is ignored. */
const awaited = new Set<string>();

const ask = (slice: LinkSlice, request: Action, listener?: LinkListener) =>
  new Promise<void>((resolve) => {
    store.dispatch(request);
    const stop = store.subscribe(() => {
      const { data, isFetching, isFailure, error, payload } = store.getState()[slice];
      if (isFetching) return;
      stop();
      resolve();
      if (isFailure) transformErrorCode(error, listener);
      // A sign-out has emptied the slice.
      else if (data) listener?.onSuccess?.(payload?.data.url ?? '');
    });
  });

function requestLink(slice: LinkSlice, request: Action, listener?: LinkListener) {
  const file = JSON.stringify(request);
  if (awaited.has(file)) return;
  awaited.add(file);
  const hasSenderLeft = watchSession();
  const turn = ended[slice] ?? Promise.resolve();
  ended[slice] = turn
    .then(() => (hasSenderLeft() ? undefined : ask(slice, request, listener)))
    .finally(() => awaited.delete(file));
}

export const useDownloadInvoice = (listener?: LinkListener) => (legacyId: number) =>
  requestLink('downloadInvoice', InvoiceDownloadActions.invoiceDownloadRequest(legacyId), listener);

export const useDownloadWarrantyBySku =
  (listener?: LinkListener) => (card: { invoiceId: number; skuCode?: string }) =>
    requestLink(
      'downloadWarrantyCard',
      WarrantyCardDownloadActions.warrantyCardDownloadRequest(card),
      listener,
    );

/** The same under its other name. */
export const useDownloadWarranty = (listener?: LinkListener) => useDownloadWarrantyBySku(listener);
