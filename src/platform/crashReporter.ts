import * as Sentry from '@sentry/react-native';
import type { CrashReporter, TraceSpan, TransactionContext } from './crashReporter.types';

const OP = 'sentry.op';
const STATUS_OK = 1;
const STATUS_ERROR = 2;

// A span's attributes are flat, so records travel as JSON.
function toAttribute(value: unknown) {
  const isFlat = typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean';
  return isFlat ? value : JSON.stringify(value);
}

function spanOptions({ name, op, tags, data }: TransactionContext) {
  const entries = Object.entries({ ...tags, ...data }).map(
    ([key, value]) => [key, toAttribute(value)] as const,
  );
  // The SDK makes `op` an attribute only after it has asked the sampler.
  return { name, op, attributes: { ...Object.fromEntries(entries), [OP]: op }, forceTransaction: true };
}

function toTraceSpan(span: Sentry.Span): TraceSpan {
  return {
    startChild: (op) => toTraceSpan(Sentry.startInactiveSpan({ name: op, op, parentSpan: span })),
    setTag: (name, value) => span.setAttribute(name, value),
    setData: (name, value) => span.setAttribute(name, toAttribute(value)),
    setStatus: (status) =>
      span.setStatus(
        /^(ok|success)$/i.test(status) ? { code: STATUS_OK } : { code: STATUS_ERROR, message: status },
      ),
    setHttpStatus(status) {
      span.setAttribute('http.response.status_code', status);
      span.setStatus({ code: status < 400 ? STATUS_OK : STATUS_ERROR });
    },
    finish: () => span.end(),
  };
}

// The iOS SDK's own record of a request holds the query, and joins the event past `beforeBreadcrumb`.
// The script's SDK hands options that it does not know to the native one.
const NATIVE_OPTIONS = { enableNetworkBreadcrumbs: false, enableNetworkTracking: false };

function withoutNativeRequests<Sent extends Sentry.Event>(event: Sent): Sent {
  return { ...event, breadcrumbs: event.breadcrumbs?.filter(({ category }) => category !== 'http') };
}

export const crashReporter: CrashReporter = {
  init({ dsn, environment, release, tracedOrigins, sampleTrace, keepBreadcrumb }) {
    if (!dsn) return;
    Sentry.init({
      dsn,
      environment,
      release,
      // Native crashes go to the crash log's service.
      enableNativeCrashHandling: false,
      ...NATIVE_OPTIONS,
      sampleRate: 1,
      tracePropagationTargets: tracedOrigins,
      tracesSampler: ({ attributes, parentSampled }) =>
        sampleTrace({ op: attributes?.[OP]?.toString(), parentSampled }),
      beforeBreadcrumb: (breadcrumb) => (keepBreadcrumb(breadcrumb) ? breadcrumb : null),
      beforeSend: withoutNativeRequests,
      beforeSendTransaction: withoutNativeRequests,
      integrations: [
        Sentry.reactNativeTracingIntegration({
          shouldCreateSpanForRequest: (url) => tracedOrigins.some((origin) => url.startsWith(origin)),
        }),
      ],
    });
  },
  setUser: (user) => Sentry.setUser(user),
  addBreadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  captureMessage: (message, { tags, extras } = {}) =>
    Sentry.captureMessage(message, { level: 'info', tags, extra: extras }),
  captureError: (error) => Sentry.captureException(error),
  startTransaction: (context) =>
    toTraceSpan(Sentry.startInactiveSpan({ ...spanOptions(context), parentSpan: null })),
  startNavigation(context) {
    if (Sentry.getClient()) Sentry.startIdleNavigationSpan(spanOptions(context));
  },
};
