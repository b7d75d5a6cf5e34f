import type { AppError, ErrorListener } from '@/core/errors/AppError';

/** For a request's own outcome. An error without a message is a lost session, which has its own alert. */
export function reportFailure({ code, message, context }: AppError, listener?: ErrorListener): void {
  if (message !== undefined) listener?.onError?.(String(code || ''), message, context);
}
