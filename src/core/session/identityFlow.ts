import type { AppError } from '@/core/errors/AppError';
import { isRecord } from '@/core/errors/isRecord';

/** What the slices of the identity flows have in common. */
export interface IdentityFlowState<Payload> {
  /** The argument of the last request, never with a password or a social account's tokens. */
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

function withoutSecrets(data: unknown): unknown {
  if (!isRecord(data)) return data;
  const { password: _password, userCognito: _userCognito, ...rest } = data;
  return rest;
}

/** The handler of a flow's request action. */
export const load = (_state: unknown, { data }: { type: string; data?: unknown }) => ({
  isFetching: true,
  data: withoutSecrets(data),
  payload: null,
});
