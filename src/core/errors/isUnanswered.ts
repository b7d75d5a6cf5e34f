import { isRecord } from './isRecord';

const GATEWAY_STATUSES = new Set<unknown>([502, 503, 504]);

const records = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : []);

/**
 * Whether a GraphQL operation was rejected without a word from the shop: the connection broke or timed out,
 * a gateway spoke in its place, or the answer was empty or broke while it was made.
 */
export function isUnanswered(failure: unknown): boolean {
  if (!isRecord(failure)) return true;
  const { networkError, graphQLErrors } = failure;
  // A token refresh fails with a plain record, and only after the shop has refused the call.
  if (isRecord(networkError) && !(networkError instanceof Error)) return false;

  const { statusCode, result } = isRecord(networkError) ? networkError : ({} as Record<string, unknown>);
  if (GATEWAY_STATUSES.has(statusCode)) return true;
  const [refusal] = records(isRecord(result) ? result.errors : graphQLErrors);
  if (!refusal) return true;
  // Only a field inside the answer has failed, so the operation itself has run.
  if (Array.isArray(refusal.path) && refusal.path.length > 1) return true;
  // The GraphQL API is itself a gateway to older services, and passes on their silence.
  const behind = isRecord(refusal.extensions) ? refusal.extensions.statusCode : undefined;
  return refusal.message === 'Network request failed' || GATEWAY_STATUSES.has(behind);
}
