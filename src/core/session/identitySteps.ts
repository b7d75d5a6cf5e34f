import type { Action } from '@reduxjs/toolkit';
import { call, put } from 'redux-saga/effects';
import type { AppError } from '@/core/errors/AppError';
import { TransformErrorResponse } from '@/core/errors/TransformErrorResponse';
import type { Steps } from '@/core/store/requestWorker';

/** The action that a creator makes. */
export type Made<Creator extends (...args: never[]) => Action> = ReturnType<Creator>;

/** Runs one operation of the identity client and puts the actions that its result or its failure gives. */
export function* perform<Result>(
  operation: () => Promise<Result>,
  onSuccess: (result: Result) => Action | Action[],
  onFailure: (error: AppError) => Action | Action[],
): Steps {
  try {
    const result = (yield call(operation)) as Result;
    for (const action of [onSuccess(result)].flat()) yield put(action);
  } catch (failure) {
    for (const action of [onFailure(TransformErrorResponse(failure))].flat()) yield put(action);
  }
}
