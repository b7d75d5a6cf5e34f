/*
 * Sends a reminder request with a token and keeps its state under `remindMe`.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const INITIAL_STATE: RequestState<object, unknown> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    remindMe: typeof INITIAL_STATE;
  }
}

/**
 * The payload is cleared on a new request and on a failure, so an earlier answer cannot pass for
 * the current one.
 */
const slice = requestSlice('remindMe', INITIAL_STATE, {
  onRequest: { payload: null },
  onFailure: { payload: null },
});

/** @public */
export const { actions: RemindMeActions, types: RemindMeTypes, reducer: remindMeReducer } = slice;

export const postRemindMe = requestWorker(slice, (api, data, token) => api.postRemindMe(data, token));
