import { signalSessionExpired } from '@/core/session/sessionExpired';
import { translateOrFallback } from '@/i18n/translator';
import type { AppError, ErrorListener } from './AppError';
import { CognitoErrorCode, ErrorCodeLocalType, GraphQLErrorCode, LegacyErrorCode } from './errorCodes';
import { mapToError } from './mapToError';

const SESSION_GONE = new Set<AppError['code']>([
  LegacyErrorCode.NotAuthenticated,
  GraphQLErrorCode.TokenInvalid,
  GraphQLErrorCode.AuthUnauthorized,
  CognitoErrorCode.RefreshToken,
  CognitoErrorCode.UserNotFound,
]);

/** Tells the listener of the error, unless it means that the session is gone: that has an alert of its own. */
export function transformErrorCode(error: AppError | null | undefined, listener?: ErrorListener): AppError {
  if (error?.code === ErrorCodeLocalType.MemberChanged) return {};
  if (SESSION_GONE.has(error?.code)) {
    signalSessionExpired();
    return {};
  }
  const shown: AppError =
    error?.code === GraphQLErrorCode.TokenExpired
      ? { message: translateOrFallback('error.undefined') }
      : { code: error?.code, message: error?.message, context: error?.context };
  listener?.onError?.(String(shown.code || ''), shown.message ?? '', shown.context);
  return shown;
}

/** `transformErrorCode` for whatever a GraphQL operation was rejected with. */
export function transformError(error: unknown, listener?: ErrorListener): AppError {
  return transformErrorCode(mapToError(error), listener);
}
