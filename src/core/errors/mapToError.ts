import { translateOrFallback } from '@/i18n/translator';
import type { AppError, ErrorContext } from './AppError';
import { ErrorCodeLocalType } from './errorCodes';
import { isRecord } from './isRecord';
import { TransformErrorResponse } from './TransformErrorResponse';

/** One entry of the `errors` list in an answer of the GraphQL API. */
export interface GraphQLErrorRecord {
  message?: string;
  path?: ReadonlyArray<string | number>;
  extensions?: {
    code?: string;
    statusCode?: number;
    statusText?: string;
    responseBody?: { code?: string; message?: string; context?: ErrorContext };
  };
}

/** Maps whatever a GraphQL operation was rejected with. */
export function mapToError(error: unknown): AppError {
  if (!isRecord(error) || !('graphQLErrors' in error || 'networkError' in error))
    return TransformErrorResponse(error);
  const record = firstErrorRecord(error);
  if (!record)
    return error.networkError ? TransformErrorResponse(error.networkError) : { code: '', message: '' };

  const code = record.extensions?.code;
  const context = record.extensions?.responseBody?.context;
  if (record.message === 'Network request failed') {
    return {
      code: ErrorCodeLocalType.NoInternet,
      message: translateOrFallback('error.no_internet'),
      context,
    };
  }
  const isShowable = record.message && typeof record.message === 'string' && code !== 'INTERNAL_SERVER_ERROR';
  return { code, message: isShowable ? record.message : translateOrFallback('error.undefined'), context };
}

function firstErrorRecord({
  networkError,
  graphQLErrors,
}: Record<string, unknown>): GraphQLErrorRecord | undefined {
  const body = isRecord(networkError) ? networkError.result : undefined;
  if (isRecord(body)) return errorRecords(body.errors)[0] ?? body;
  return errorRecords(graphQLErrors)[0];
}

/** What of an answer's `errors` can be read: a gateway may send anything under that name. */
export function errorRecords(errors: unknown): GraphQLErrorRecord[] {
  return Array.isArray(errors) ? errors.filter(isRecord) : [];
}
