import type { Action } from '@reduxjs/toolkit';
import { call, type Effect, put, select } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
import { TransformErrorResponse } from '@/core/errors/TransformErrorResponse';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
import { LoginSelectors } from '@/core/session/login';
import { crashReporter } from '@/platform/crashReporter';
import type { RootState } from './RootState';

/** A worker's steps; run one inside another with `yield*`, which keeps the result's type. */
export type Steps<Result = void> = Generator<Effect, Result, unknown>;

export type Worker<Fields = unknown> = (api: Endpoints, action: Fields) => Steps;

/** Action type to worker. Each is run as `takeLatest(type, worker, api)`. */
export type Bindings = Readonly<Record<string, Worker<never>>>;

class RequestFailed extends Error {
  constructor(readonly response: ApiResponse) {
    super('The request failed');
  }
}

export function* read<Value>(selector: (state: RootState) => Value): Steps<Value> {
  return (yield select(selector)) as Value;
}

/** Sends one request and gives the answer's body. A failure ends the worker: see `guarded`. */
export function* fetchBody<Body>(send: (token: string | null) => Promise<ApiResponse>): Steps<Body> {
  const token = yield* read(LoginSelectors.getLoginToken);
  const response = (yield call(send, token)) as ApiResponse;
  if (!response.ok) throw new RequestFailed(response);
  // The body is taken on trust; a worker that trips over it still ends in its failure action.
  return response.data as Body;
}

/**
 * Puts the slice's failure when a request of the worker fails or the worker throws, so that no
 * screen is left waiting. `body` is the failed answer's own body, null when there was none.
 */
export function guarded<Fields>(
  failure: (error: AppError, body: unknown) => Action,
  worker: Worker<Fields>,
): Worker<Fields> {
  return function* (api, action) {
    try {
      yield* worker(api, action);
    } catch (thrown) {
      if (!(thrown instanceof RequestFailed)) crashReporter.captureError(thrown);
      const body = thrown instanceof RequestFailed ? thrown.response.data : undefined;
      yield put(failure(TransformErrorResponse({ data: body }), body ?? null));
    }
  };
}

interface Outcomes<Data, Payload> {
  request: (...args: never) => { data: Data };
  success: (payload: Payload) => Action;
  failure: (error: AppError, body: unknown) => Action;
}

/** The usual worker: one call, then the success with its body (reshaped on demand) or the failure. */
export function requestWorker<Data, Payload, Body = Payload>(
  creators: Outcomes<Data, Payload>,
  send: (api: Endpoints, data: Data, token: string | null) => Promise<ApiResponse>,
  reshape?: (body: Body) => NoInfer<Payload>,
): Worker<{ data: Data }> {
  return guarded(creators.failure, function* (api, { data }) {
    const body = yield* fetchBody<Body & Payload>((token) => send(api, data, token));
    yield put(creators.success(reshape ? reshape(body) : body));
  });
}

/** Binds a worker that has no use for the REST client. */
export function local<Fields>(worker: (action: Fields) => Steps): Worker<Fields> {
  return (_api, action) => worker(action);
}
