import type { Action } from '@reduxjs/toolkit';
import { call, race, take } from 'redux-saga/effects';
import { LoginActions } from '@/core/session/login';
import type { Worker } from '@/core/store/requestWorker';
import type { On } from '@/core/store/sliceReducer';

const { loginEmailSuccess, logoutRequest } = LoginActions;

// An expired session empties the login slice without any logout request.
function isSignOut(action: Action & Partial<ReturnType<typeof loginEmailSuccess>>): boolean {
  if (action.type === loginEmailSuccess.type) return !action.data?.data;
  return action.type === logoutRequest.type;
}

/** Sets the given fields when the member's session ends, either way. */
export function onSignOut<State>(on: On<State>, fields: Partial<State>): void {
  on(logoutRequest, () => fields);
  on(loginEmailSuccess, (_state, action) => (isSignOut(action) ? fields : {}));
}

/** Drops an answer that arrives after the member has left; pair it with `onSignOut`. */
export function untilSignOut<Fields>(worker: Worker<Fields>): Worker<Fields> {
  return function* (api, action) {
    yield race([take(isSignOut), call(worker, api, action)]);
  };
}
