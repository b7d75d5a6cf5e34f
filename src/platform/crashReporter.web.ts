/*
 * Turns messages, errors, breadcrumbs and spans into entries of the virtual device's records,
 * through `report`. Nothing is sampled, and a span appears only once it is finished. `init` takes
 * over just the breadcrumb filter, so until then every breadcrumb is kept.
 */
import type { CrashReporter, ReporterOptions, TraceSpan, TransactionContext } from './crashReporter.types';
import type { VirtualDeviceRecords } from './virtual-device/types';
import { virtualDevice } from './virtual-device/virtualDevice';

let keepBreadcrumb: ReporterOptions['keepBreadcrumb'] = () => true;

function report(kind: VirtualDeviceRecords['crashReports'][number]['kind'], content: unknown) {
  // As on the wire: a copy without functions.
  virtualDevice.records.crashReports.push({ kind, content: JSON.parse(JSON.stringify(content)) });
}

function startSpan({ name, op, tags, data }: TransactionContext): TraceSpan {
  const attributes = new Map(Object.entries({ ...tags, ...data }));
  return {
    // A child keeps the name but none of the attributes, and becomes an entry of its own.
    startChild: (childOp) => startSpan({ name, op: childOp }),
    setTag: (key, value) => attributes.set(key, value),
    setData: (key, value) => attributes.set(key, value),
    setStatus: (status) => attributes.set('status', status),
    setHttpStatus: (status) => attributes.set('httpStatus', status),
    finish: () => report('span', { name, op, attributes: Object.fromEntries(attributes) }),
  };
}

export const crashReporter: CrashReporter = {
  init(options) {
    keepBreadcrumb = options.keepBreadcrumb;
  },
  setUser: (user) => report('user', user),
  addBreadcrumb(breadcrumb) {
    if (keepBreadcrumb(breadcrumb)) report('breadcrumb', breadcrumb);
  },
  captureMessage: (message, context) => report('message', { message, ...context }),
  // An `Error` has no enumerable fields of its own, so JSON would leave `{}`; text keeps its name
  // and message.
  captureError: (error) => report('error', String(error)),
  startTransaction: startSpan,
  startNavigation: (context) => startSpan(context).finish(),
};
