/*
 * Sends a buyer's payment confirmation and stores that it was taken. The saga runs the request
 * inside a Sentry span, marks both order queries as outdated and puts a success whose data says
 * `success: true`. A failure closes the Sentry transaction here and is then thrown on to
 * `guarded`.
 */
import { put } from 'redux-saga/effects';
import { ConfirmPaymentSentry } from '@/core/reporting/transactions';
import { optional, record } from '@/core/rest/readers';
import { LoginSelectors } from '@/core/session/login';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { outdating } from '@/core/view-model/staleQueries';
import { AllOrdersDocument, OrderByCodeDocument } from '@/graphql/generated/operations';
import type { RestBody } from '@/state/restBody';

export interface PaymentConfirmation {
  readonly invoice_code: string;
  readonly email: string;
  readonly bank_id: number | string;
  /** Digits only. */
  readonly total_payment: string;
  /** DD/MM/YYYY. */
  readonly transaction_date: string;
  readonly note?: string;
}

/** The shop has taken the confirmation, whatever it says besides. */
const answer = optional(record({ data: optional(record({})) }));

/**
 * `success: true` is written by the saga after the shop's own fields, so it wins over a field of
 * that name. An answer without a body still gives `{ data: { success: true } }`, because spreading
 * null or undefined adds nothing.
 */
type Confirmed = RestBody<{ readonly success: true }>;

const INITIAL_STATE: RequestState<PaymentConfirmation, Confirmed | null> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    confirmPayment: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('confirmPayment', INITIAL_STATE, { onRequest: { payload: null } });

export const {
  actions: ConfirmPaymentActions,
  types: ConfirmPaymentTypes,
  reducer: confirmPaymentReducer,
} = slice;

export const postConfirmPayment = guarded(
  slice.failure,
  function* (api, { data }: { data: PaymentConfirmation }) {
    // Read before the request, so a failure is reported under the route the buyer sent it from,
    // even if the screen changes meanwhile.
    const routeName = yield* read(LoginSelectors.getCurrentRouteName);
    ConfirmPaymentSentry.createApiRequestSpan();
    try {
      // `finally` ends the span whether the call resolves or rejects.
      const body = yield* fetchBody(
        (token) =>
          outdating([OrderByCodeDocument, AllOrdersDocument], api.postConfirmPayment(data, token)).finally(
            () => ConfirmPaymentSentry.finishApiRequestSpan(),
          ),
        answer,
      );
      // The transaction stays open: the result screen finishes it.
      yield put(slice.success({ ...body, data: { ...body?.data, success: true } }));
    } catch (error) {
      ConfirmPaymentSentry.finishTransaction(routeName, 'Fail');
      // Thrown again so that `guarded` still sees the error and can turn it into `slice.failure`.
      throw error;
    }
  },
);
