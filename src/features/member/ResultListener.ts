import type { ErrorListener } from '@/core/errors/AppError';

/** What a screen hands to an account hook. One of its functions is called when a request has ended. */
export interface ResultListener<Result = string> extends ErrorListener {
  onSuccess?: (result: Result) => void;
}
