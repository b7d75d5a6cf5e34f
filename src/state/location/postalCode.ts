/*
 * Looks up the postal codes of a region by its numeric id and keeps them in the store as a list of
 * texts. The call passes no token.
 */
import { text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { rows } from '@/state/restBody';

/**
 * A null payload means no list has been stored yet, unlike an empty list.
 */
const INITIAL_STATE: RequestState<number, readonly string[] | null> = {
  ...IDLE,
  isFailure: null,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    postalCode: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('postalCode', INITIAL_STATE);

export const { actions: PostalCodeActions, types: PostalCodeTypes, reducer: postalCodeReducer } = slice;

export const getPostalCode = requestWorker(slice, (api, regionId) => api.getPostalCode(regionId), rows(text));
