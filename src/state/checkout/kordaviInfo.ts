import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { asAmount, type RestBody } from '@/state/restBody';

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

/** Insurance that is charged at no readable price fails the request, so that checkout says it is missing. */
function withAmounts({ data }: RestBody<KordaviInfo>): KordaviInfo {
  const insurance = data?.invoice_information?.insurance_information;
  if (!insurance?.is_insurance_show) return data;
  const calculated_insurance = asAmount(insurance.calculated_insurance);
  if (calculated_insurance === undefined) throw new TypeError('The insurance has no price');
  const insurance_information = { ...insurance, calculated_insurance };
  return { ...data, invoice_information: { ...data.invoice_information, insurance_information } };
}

export const getKordaviInfo = requestWorker(
  slice,
  (api, query, token) => api.getKordaviInfo(query, token),
  withAmounts,
);
