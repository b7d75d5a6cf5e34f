/*
 * Looks up regions by the typed text and keeps the rows in the store, each with its two ids and
 * its name. The call passes no token, and the payload is the list itself, without a body around
 * it.
 */
import { needed, number, type Read, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { rows } from '@/state/restBody';

/** `id` is the legacy number, and `encoded_id` the id in the GraphQL API. */
const region = record({ id: needed(number), encoded_id: needed(text), name: needed(text) });

/**
 * `isFailure` stands after the spread so that null wins over the value in `IDLE`.
 */
const INITIAL_STATE: RequestState<string, readonly Read<typeof region>[] | null> = {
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

export const getRegion = requestWorker(slice, (api, typed) => api.getRegion(typed), rows(region));
