export interface Breadcrumb {
  level?: 'debug' | 'info' | 'log' | 'warning' | 'error' | 'fatal';
  type?: string;
  category?: string;
  message?: string;
  data?: Record<string, unknown>;
}

export interface ReporterOptions {
  /** Without one, nothing is reported. */
  dsn: string;
  environment: string;
  release: string;
  /** Only requests to these addresses are traced. */
  tracedOrigins: string[];
  /** The share of such transactions to send, from 0 to 1. */
  sampleTrace(transaction: { op?: string; parentSampled?: boolean }): number;
  keepBreadcrumb(breadcrumb: Breadcrumb): boolean;
}

export interface TransactionContext {
  name: string;
  op: string;
  tags?: Record<string, string>;
  data?: Record<string, unknown>;
}

/** A transaction or one of its spans. It is sent only when it is finished. */
export interface TraceSpan {
  startChild(op: string): TraceSpan;
  setTag(name: string, value: string): void;
  setData(name: string, value: unknown): void;
  setStatus(status: string): void;
  setHttpStatus(status: number): void;
  finish(): void;
}

export interface CrashReporter {
  init(options: ReporterOptions): void;
  setUser(user: { id: string } | null): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  /** Sends a message at level "info". */
  captureMessage(
    message: string,
    context?: { tags?: Record<string, string>; extras?: Record<string, unknown> },
  ): void;
  captureError(error: unknown): void;
  startTransaction(context: TransactionContext): TraceSpan;
  /** Starts a transaction that ends by itself when the screen's requests have settled, or at the next one. */
  startNavigation(context: TransactionContext): void;
}
