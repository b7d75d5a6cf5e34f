/** Validation messages by the name of the value they are about. */
export type LocalContext = Record<string, string[]>;

/** What the GraphQL API adds to some refusals. */
export interface ErrorContext {
  /** PIN attempts left. */
  remaining?: number;
  /** Seconds until the request may be made again. */
  retry_after?: number;
  [detail: string]: unknown;
}

/**
 * Every failure, from any back end. It has no `message` only when there is nothing to show:
 * the session is gone and its own alert is on the way, or validation refused the request.
 */
export interface AppError {
  /** 0 when no answer arrived. */
  code?: string | number;
  message?: string;
  context?: ErrorContext;
  /** Of a GraphQL mutation: the shop neither confirmed nor refused it, so it may have acted. */
  isUnanswered?: boolean;
  /** Of a read that only followed a write or a sign-in, whose own outcome the customer has been told. */
  isFollowUp?: boolean;
  /** The attribute that the identity service refused. */
  field?: string;
  name?: string;
  className?: string;
  errors?: Record<string, unknown>;
  localContext?: LocalContext;
}

export interface ErrorListener {
  onError?: (code: string, message: string, context?: ErrorContext) => void;
}
