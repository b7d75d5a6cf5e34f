import type { Action } from '@reduxjs/toolkit';
import { call, type Effect, put, select } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
import { TransformErrorResponse } from '@/core/errors/TransformErrorResponse';
import type { ApiResponse } from '@/core/rest/api';
import type { Endpoints } from '@/core/rest/endpoints';
import { type Reader, unread } from '@/core/rest/readers';
import { LoginSelectors } from '@/core/session/login';
import { crashReporter } from '@/platform/crashReporter';
import type { RootState } from './RootState';

/** A worker's steps; run one inside another with `yield*`, which keeps the result's type. */
export type Steps<Result = void> = Generator<Effect, Result, unknown>;

export type Worker<Fields = unknown> = (api: Endpoints, action: Fields) => Steps;

/** Action type to worker. Each is run as `takeLatest(type, worker, api)`. */
export type SliceWorkers = Readonly<Record<string, Worker<never>>>;

/** The workers by the slice that records their requests: what empties it for the next customer ends them, too. */
export type Bindings = { readonly [Slice in keyof RootState]?: SliceWorkers };

/** What `fetchBody` throws. */
export class RequestFailed extends Error {
  constructor(readonly response: ApiResponse) {
    super('The request failed');
  }
}

export function* read<Value>(selector: (state: RootState) => Value): Steps<Value> {
  return (yield select(selector)) as Value;
}

type Send = (token: string | null) => Promise<ApiResponse>;

/** Sends one request and reads the answer's body. A failure of either ends the worker: see `guarded`. */
export function fetchBody(send: Send): Steps<unknown>;
export function fetchBody<Body>(send: Send, reader: Reader<Body>): Steps<Body>;
export function* fetchBody(send: Send, reader: Reader<unknown> = unread): Steps<unknown> {
  const token = yield* read(LoginSelectors.getLoginToken);
  const response = (yield call(send, token)) as ApiResponse;
  if (!response.ok) throw new RequestFailed(response);
  return reader(response.data);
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

type SendData<Data> = (api: Endpoints, data: Data, token: string | null) => Promise<ApiResponse>;

/** The usual worker: one call, then the success with its body or the failure. An `unknown` payload needs no reader. */
export function requestWorker<Data>(
  creators: Outcomes<Data, unknown>,
  send: SendData<Data>,
): Worker<{ data: Data }>;
export function requestWorker<Data, Payload>(
  creators: Outcomes<Data, Payload>,
  send: SendData<Data>,
  reader: Reader<NoInfer<Payload>>,
): Worker<{ data: Data }>;
export function requestWorker<Data>(
  creators: Outcomes<Data, unknown>,
  send: SendData<Data>,
  reader: Reader<unknown> = unread,
): Worker<{ data: Data }> {
  return guarded(creators.failure, function* (api, { data }) {
    yield put(creators.success(yield* fetchBody((token) => send(api, data, token), reader)));
  });
}

/** Binds a worker that has no use for the REST client. */
export function local<Fields>(worker: (action: Fields) => Steps): Worker<Fields> {
  return (_api, action) => worker(action);
}
