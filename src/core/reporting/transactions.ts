import { AppSettings } from '@/config/AppSettings';
import type { ApiResponse } from '@/core/rest/api';
import { crashReporter } from '@/platform/crashReporter';
import type { TraceSpan } from '@/platform/crashReporter.types';
import { redact, redactBody } from './redact';

export const TransactionStatus = { Success: 'Success', Fail: 'Fail' } as const;
export type TransactionStatus = (typeof TransactionStatus)[keyof typeof TransactionStatus];

const SCREEN_UNKNOWN = 'unknown';

const SPAN = {
  PrepareProcess: 'Prepare Process',
  ApiRequest: 'Api Request',
  ProcessingApiResponse: 'Processing Api Response',
} as const;

/** What is open, under the transaction's name, followed by the span's for a span. */
const sentryStore = new Map<string, TraceSpan>();

function open(key: string, start: () => TraceSpan): TraceSpan {
  const item = sentryStore.get(key) ?? start();
  sentryStore.set(key, item);
  return item;
}

function finishSentry(
  key: string,
  { httpStatus, datas = {} }: { httpStatus?: number | null; datas?: object } = {},
) {
  const item = sentryStore.get(key);
  if (!item) return;
  sentryStore.delete(key);
  if (httpStatus) item.setHttpStatus(httpStatus);
  item.setTag('APP_VERSION', AppSettings.codeVersion);
  for (const [name, value] of Object.entries(datas)) item.setData(name, value);
  item.finish();
}

function describeResponse({ ok, status, config, data: body }: ApiResponse, data: object | undefined) {
  const request = { data: redactBody(config.data), params: redact(config.params) };
  return { httpStatus: status, datas: ok ? { ...data, request } : { request, error: body } };
}

/** Times one named process that spans screens and workers. Creating what is open already keeps it. */
function PerformanceFactory(name: string) {
  const createTransaction = (screen?: string | null) =>
    open(name, () =>
      crashReporter.startTransaction({ name, op: 'process', data: { source: screen ?? SCREEN_UNKNOWN } }),
    );
  const createSpan = (span: string) => () => {
    const transaction = createTransaction();
    return open(name + span, () => transaction.startChild(span));
  };
  const finishSpan = (span: string) => () => finishSentry(name + span);
  const cancelSpan = (span: string) => () => void sentryStore.delete(name + span);

  return {
    createTransaction,
    finishTransaction: (screen?: string | null, status: TransactionStatus = TransactionStatus.Success) =>
      finishSentry(name, { datas: { target: screen ?? SCREEN_UNKNOWN, status } }),
    cancelTrannsaction() {
      for (const span of ['', ...Object.values(SPAN)]) sentryStore.delete(name + span);
    },

    createPrepareProcessSpan: createSpan(SPAN.PrepareProcess),
    finishPrepareProcessSpan: finishSpan(SPAN.PrepareProcess),
    cancelPrepareProcessSpan: cancelSpan(SPAN.PrepareProcess),

    createApiRequestSpan: createSpan(SPAN.ApiRequest),
    finishApiRequestSpan: (response?: ApiResponse, data?: object) =>
      finishSentry(name + SPAN.ApiRequest, response && describeResponse(response, data)),
    cancelApiRequestSpan: cancelSpan(SPAN.ApiRequest),

    createProcessingApiResponseSpan: createSpan(SPAN.ProcessingApiResponse),
    finishProcessingApiResponseSpan: finishSpan(SPAN.ProcessingApiResponse),
    cancelProcessingApiResponseSpan: cancelSpan(SPAN.ProcessingApiResponse),
  };
}

export const ConfirmPaymentSentry = PerformanceFactory('Konfirmasi Pembayaran');
export const OrderGenerateInvoiceSentry = PerformanceFactory('Order Generate Invoice');
/** @public */
export const DeeplinkSentry = PerformanceFactory('Deeplink');
/** @public */
export const SearchProductSentry = PerformanceFactory('Pencarian Produk');
