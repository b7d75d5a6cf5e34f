/*
 * Asks for the PDF of a warranty card. The worker passes the whole query on with a token, and
 * `pdfLink` reads the link out of the answer.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { type PdfLink, pdfLink } from './pdfLink';

/**
 * The invoice id is required; the SKU code may be left out.
 */
interface WarrantyCardQuery {
  readonly invoiceId: number | string;
  readonly skuCode?: string;
}

/**
 * A null `isFailure` overrides the one from `IDLE` until a request changes it.
 */
const INITIAL_STATE: RequestState<WarrantyCardQuery, PdfLink | null> = {
  ...IDLE,
  isFailure: null,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    downloadWarrantyCard: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('warrantyCardDownload', INITIAL_STATE);

export const {
  actions: WarrantyCardDownloadActions,
  types: WarrantyCardDownloadTypes,
  reducer: downloadWarrantyCardReducer,
} = slice;

export const getOrderWarrantyCardDownload = requestWorker(
  slice,
  (api, query, token) => api.getOrderWarrantyCardDownload(query, token),
  pdfLink,
);
