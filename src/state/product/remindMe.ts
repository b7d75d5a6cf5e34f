import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';

const INITIAL_STATE: RequestState<object, RestBody<unknown> | null> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    remindMe: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('remindMe', INITIAL_STATE, {
  onRequest: { payload: null },
  onFailure: { payload: null },
});

/** @public */
export const { actions: RemindMeActions, types: RemindMeTypes, reducer: remindMeReducer } = slice;

export const postRemindMe = requestWorker(slice, (api, data, token) => api.postRemindMe(data, token));
