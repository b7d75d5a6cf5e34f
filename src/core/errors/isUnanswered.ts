import { GraphQLErrorCode } from './errorCodes';
import { isRecord } from './isRecord';

/** With these the API turns a call away before anything is done about it. */
const TURNED_AWAY = new Set<unknown>([
  GraphQLErrorCode.TokenExpired,
  GraphQLErrorCode.TokenInvalid,
  GraphQLErrorCode.AuthUnauthorized,
]);

/** These deny even a status that blames the caller. */
const FAULT = /TIMED?_?OUT|INTERNAL|SERVICE_?UNAVAILABLE|BAD_?GATEWAY|\b5\d\d\b/i;
/** Without a status, a code that speaks of the machinery may come from a service that broke in the middle of the call. */
const BREAKDOWN = /ERROR|GATEWAY|SERVICE/i;
const REQUEST_TIMEOUT = 408;

function isRefusal(entry: unknown, httpStatus: number): boolean {
  if (!isRecord(entry)) return false;
  const { message, path, extensions } = entry;
  // Only a field inside the answer has failed, so the operation itself has run.
  if (Array.isArray(path) && path.length > 1) return false;
  const { code, statusCode, responseBody } = isRecord(extensions) ? extensions : {};
  if (TURNED_AWAY.has(code)) return true;
  // The API passes on what the shop's own service said. Without it, something in between has spoken.
  if (!message || !code || !isRecord(responseBody) || !responseBody.code) return false;

  const codes = `${code} ${responseBody.code}`;
  if (FAULT.test(codes)) return false;
  const status = Number(statusCode ?? httpStatus);
  if (status < 400) return !BREAKDOWN.test(codes);
  return status < 500 && status !== REQUEST_TIMEOUT;
}

/** Whether an answer of the GraphQL API refuses the operation as a whole, so that the shop has not acted on it. */
export function isRefused({ data, errors }: Record<string, unknown>, httpStatus = 200): boolean {
  const hasRun = isRecord(data) ? Object.values(data).some((root) => root !== null) : Boolean(data);
  return (
    !hasRun &&
    Array.isArray(errors) &&
    errors.length > 0 &&
    errors.every((entry) => isRefusal(entry, httpStatus))
  );
}

/** Whether the shop may have acted on a mutation that failed: always, unless it is known to have refused. */
export function isUnanswered(failure: unknown): boolean {
  const networkError = isRecord(failure) ? failure.networkError : undefined;
  if (!isRecord(networkError)) return true;
  // Neither is an `Error`: a token refresh that failed, and so only after a refusal, and a sender who has left.
  if (!(networkError instanceof Error)) return false;
  const { statusCode, result } = networkError as { statusCode?: number; result?: unknown };
  return !(Number(statusCode) < 500 && isRecord(result) && isRefused(result, statusCode));
}
