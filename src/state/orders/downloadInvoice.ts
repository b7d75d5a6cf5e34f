/*
 * Asks for the invoice PDF of an order by its id. The worker sends the request with a token and
 * reads the answer with `pdfLink`, which gives the payload.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { type PdfLink, pdfLink } from './pdfLink';

/**
 * `isFailure` comes after the spread, so it starts as null: neither failed nor succeeded yet.
 */
const INITIAL_STATE: RequestState<number | string, PdfLink | null> = {
  ...IDLE,
  isFailure: null,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    downloadInvoice: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('invoiceDownload', INITIAL_STATE);

export const {
  actions: InvoiceDownloadActions,
  types: InvoiceDownloadTypes,
  reducer: downloadInvoiceReducer,
} = slice;

export const getOrdersInvoiceDownload = requestWorker(
  slice,
  (api, orderId, token) => api.getOrdersInvoiceDownload(orderId, token),
  pdfLink,
);
