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
  /** An error without a message is only told, not to be shown: the session is gone, or the request followed a write. */
  onError?: (error: AppError) => void;
}
