import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

interface AppStatusBody {
  readonly data?: {
    /** "online" while the shop is open. */
    readonly site_status?: string;
    readonly force_update?: boolean;
  };
}

const INITIAL_STATE: RequestState<undefined, AppStatusBody | null> = {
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

export const getAppStatus = requestWorker(slice, (api) => api.checkStatus());
