import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { asList } from '@/state/restBody';

interface RegionRecord {
  /** The legacy number; `encoded_id` is the id in the GraphQL API. */
  readonly id: number;
  readonly encoded_id: string;
  readonly name: string;
}

const INITIAL_STATE: RequestState<string, readonly RegionRecord[] | null> = {
  ...IDLE,
  isFailure: null,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    region: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('region', INITIAL_STATE);

export const { actions: RegionActions, types: RegionTypes, reducer: regionReducer } = slice;

export const getRegion = requestWorker(slice, (api, text) => api.getRegion(text), asList<RegionRecord>);
