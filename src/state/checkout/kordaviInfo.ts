/*
 * Fetches the invoice information for an order, namely its insurance and the dealer who processes
 * it, and holds it in the `kordaviInfo` state. The readers check the answer before it is stored.
 */
import { amount, flag, needed, optional, type Read, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

/** Absent unless it says whether it is charged, and for how much. Checkout then says that it is missing. */
function insurance(value: unknown) {
  // The flag is read first because it decides how the amount is read.
  const { is_insurance_show } = record({ is_insurance_show: needed(flag) })(value);
  // When insurance is charged, the amount must be there. When it is not, this reader ignores what
  // was sent and gives 0, so a missing amount does no harm.
  const price = is_insurance_show ? needed(amount) : () => 0;
  return { ...record({ calculated_insurance: price })(value), is_insurance_show };
}

const information = record({
  insurance_information: optional(insurance),
  /** The partner dealer who processes the order, if one does. */
  kordavi_data: optional(record({ is_kordavi: needed(flag), logo: text })),
});
export type InvoiceInformation = Read<typeof information>;

const body = record({ data: record({ invoice_information: information }) });

interface InvoiceQuery {
  readonly branch_id: number | string | undefined;
  readonly invoice_type: number | string | undefined;
  readonly total_item_cost: number;
}

const INITIAL_STATE: RequestState<InvoiceQuery, Read<typeof body>['data'] | null> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    kordaviInfo: typeof INITIAL_STATE;
  }
}

/**
 * Clears the old information on each request, so that an order is never shown with the insurance
 * of an earlier query.
 */
const slice = requestSlice('kordaviInfo', INITIAL_STATE, { onRequest: { payload: null } });

export const { actions: KordaviInfoActions, types: KordaviInfoTypes, reducer: kordaviInfoReducer } = slice;

export const getKordaviInfo = requestWorker(
  slice,
  (api, query, token) => api.getKordaviInfo(query, token),
  (answer) => body(answer).data,
);
