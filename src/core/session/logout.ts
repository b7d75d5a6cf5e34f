import { put } from 'redux-saga/effects';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded } from '@/core/store/requestWorker';

/** Left out by a sign-out that the server is not told about. */
type ServerLogout =
  { readonly data: { readonly device_id: string }; readonly access_token: string } | undefined;

const INITIAL_STATE: RequestState<ServerLogout, unknown> = { ...IDLE, payload: null };

declare module '@/core/store/RootState' {
  interface RootState {
    logout: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('logout', INITIAL_STATE, {
  onRequest: { payload: null },
  onSuccess: { data: null },
});

export const { actions: LogoutActions, types: LogoutTypes, reducer: logoutReducer } = slice;

export const postLogout = guarded(slice.failure, function* (api, { data }: { data: ServerLogout }) {
  if (!data) return;
  yield put(slice.success(yield* fetchBody(() => api.postLogout(data.data, data.access_token))));
});
