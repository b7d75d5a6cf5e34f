import { GraphQLErrorCode } from './errorCodes';
import { isRecord } from './isRecord';

/** With these the API turns a call away before anything is done about it. */
const TURNED_AWAY = new Set<unknown>([
  GraphQLErrorCode.TokenExpired,
  GraphQLErrorCode.TokenInvalid,
  GraphQLErrorCode.AuthUnauthorized,
]);

/** A service that breaks can answer in the form of a refusal, but its code then speaks of the machinery. */
const BREAKDOWN = /ERROR|TIMEOUT|TIMED_OUT|GATEWAY|SERVICE|\b5\d\d\b/;

function isRefusal(entry: unknown): boolean {
  if (!isRecord(entry)) return false;
  const { message, path, extensions } = entry;
  // Only a field inside the answer has failed, so the operation itself has run.
  if (Array.isArray(path) && path.length > 1) return false;
  const { code, statusCode = 400, responseBody } = isRecord(extensions) ? extensions : {};
  if (TURNED_AWAY.has(code)) return true;
  // The API passes on what the shop's own service said. Without it, something in between has spoken.
  if (!message || !code || !isRecord(responseBody) || !responseBody.code) return false;
  return /^4/.test(String(statusCode)) && !BREAKDOWN.test(`${code} ${responseBody.code}`);
}

/** Whether an answer of the GraphQL API refuses the operation as a whole, so that the shop has not acted on it. */
export function isRefused({ data, errors }: Record<string, unknown>): boolean {
  const hasRun = isRecord(data) && Object.values(data).some((root) => root !== null);
  return !hasRun && Array.isArray(errors) && errors.length > 0 && errors.every(isRefusal);
}

/** Whether the shop may have acted on a mutation that failed: always, unless it is known to have refused. */
export function isUnanswered(failure: unknown): boolean {
  const networkError = isRecord(failure) ? failure.networkError : undefined;
  if (!isRecord(networkError)) return true;
  // Neither is an `Error`: a token refresh that failed, and so only after a refusal, and a sender who has left.
  if (!(networkError instanceof Error)) return false;
  const { statusCode, result } = networkError as { statusCode?: number; result?: unknown };
  return !(Number(statusCode) < 500 && isRecord(result) && isRefused(result));
}
