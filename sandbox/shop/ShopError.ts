interface Details {
  /** The HTTP status of a REST answer. */
  status?: number;
  /** Reaches GraphQL clients as `extensions.responseBody.context`, REST clients as `errors`. */
  context?: Record<string, unknown>;
}

/** A refusal by the shop's rules. Each interface writes it in its own error format. */
export class ShopError extends Error {
  readonly status: number;
  readonly context: Record<string, unknown>;

  constructor(
    readonly code: string,
    message: string,
    { status = 400, context = {} }: Details = {},
  ) {
    super(message);
    this.status = status;
    this.context = context;
  }
}

export const notFound = (message: string) => new ShopError('NOT_FOUND', message, { status: 404 });

export const invalid = (message: string) => new ShopError('LEGACY_VALIDATION', message, { status: 422 });
