import type { AppError } from '@/core/errors/AppError';

/** What the slices of the identity flows have in common. */
export interface IdentityFlowState<Payload> {
  /** The argument of the last request, never with its password. */
  readonly data: unknown;
  readonly isFetching: boolean | null;
  readonly isFailure: boolean | null;
  readonly payload: Payload | null;
  readonly error: AppError | null;
}

export const NOT_STARTED = {
  data: null,
  isFetching: null,
  isFailure: null,
  payload: null,
  error: null,
} as const;

function withoutPassword(data: unknown): unknown {
  if (typeof data !== 'object' || data === null || !('password' in data)) return data;
  const { password: _password, ...rest } = data;
  return rest;
}

/** The handler of a flow's request action. */
export const load = (_state: unknown, { data }: { type: string; data?: unknown }) => ({
  isFetching: true,
  data: withoutPassword(data),
  payload: null,
});
