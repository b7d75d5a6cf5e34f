/*
 * Sends the device's id with the token to the REST API and keeps the untyped answer in the store.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const INITIAL_STATE: RequestState<{ readonly device_id: string }, unknown> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    deviceId: typeof INITIAL_STATE;
  }
}

/**
 * A new request empties the payload, so an earlier answer is not taken for the current one.
 */
const slice = requestSlice('deviceId', INITIAL_STATE, { onRequest: { payload: null } });

export const { actions: DeviceIdActions, types: DeviceIdTypes, reducer: deviceIdReducer } = slice;

export const postDeviceId = requestWorker(slice, (api, device, token) => api.postDeviceId(device, token));
