import { flag, optional, type Read, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const body = record({
  data: optional(
    record({
      /** "online" while the shop is open. */
      site_status: text,
      force_update: flag,
    }),
  ),
});

const INITIAL_STATE: RequestState<undefined, Read<typeof body> | null> = {
  ...IDLE,
  isFailure: null,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    appStatus: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('appStatus', INITIAL_STATE);

export const { actions: AppStatusActions, types: AppStatusTypes, reducer: appStatusReducer } = slice;

export const getAppStatus = requestWorker(slice, (api) => api.checkStatus(), body);
