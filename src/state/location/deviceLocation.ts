/*
 * Reports the phone's system, its position and a branch to the REST API, with the token, and keeps
 * the answer in the store. The report is the request's data, and `anyBody` reads the answer.
 */
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { type AnyBody, anyBody } from '@/state/restBody';

interface DeviceLocationReport {
  readonly device_type: string;
  readonly base_os: 'android' | 'ios';
  readonly os_version: string;
  readonly latitude: number;
  readonly longitude: number;
  readonly IDBranch: number;
}

const INITIAL_STATE: RequestState<DeviceLocationReport, AnyBody | null> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    deviceLocation: typeof INITIAL_STATE;
  }
}

/**
 * A new report empties the payload, so an answer found there belongs to the latest request and not
 * to an earlier report.
 */
const slice = requestSlice('deviceLocation', INITIAL_STATE, { onRequest: { payload: null } });

export const {
  actions: DeviceLocationActions,
  types: DeviceLocationTypes,
  reducer: deviceLocationReducer,
} = slice;

export const postDeviceLocation = requestWorker(
  slice,
  (api, report, token) => api.postDeviceLocation(report, token),
  anyBody,
);
