import type { AppError } from '@/core/errors/AppError';

export interface ViewModelState<Data, Meta = undefined> {
  /** Absent until the first request. */
  loading?: boolean;
  data?: Data;
  meta?: Meta;
  message?: string;
  error?: AppError;
}

export interface ViewModelListener<Data, Meta = unknown> {
  onSuccess?: (data: Data, meta: Meta | undefined) => void;
  /** Also told when the session is gone; that error has no message, and nothing is to be shown for it. */
  onError?: (error: AppError) => void;
}
