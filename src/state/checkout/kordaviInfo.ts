import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';

export interface InvoiceInformation {
  readonly insurance_information?: {
    readonly is_insurance_show: boolean;
    readonly calculated_insurance: number;
  };
  /** The partner dealer who processes the order, if one does. */
  readonly kordavi_data?: { readonly is_kordavi: boolean; readonly logo: string | null };
}

interface KordaviInfo {
  readonly invoice_information?: InvoiceInformation;
}

interface InvoiceQuery {
  readonly branch_id: number | string | undefined;
  readonly invoice_type: number | string | undefined;
  readonly total_item_cost: number;
}

const INITIAL_STATE: RequestState<InvoiceQuery, KordaviInfo | null> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    kordaviInfo: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('kordaviInfo', INITIAL_STATE, { onRequest: { payload: null } });

export const { actions: KordaviInfoActions, types: KordaviInfoTypes, reducer: kordaviInfoReducer } = slice;

export const getKordaviInfo = requestWorker(
  slice,
  (api, query, token) => api.getKordaviInfo(query, token),
  (body: RestBody<KordaviInfo>) => body.data,
);
