/*
 * Loads the parade section of the home screen and keeps its rows in the store. `homeSection`
 * supplies the call, and the product state's `paradeSection` reads each row.
 */
import { type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { type ParadeSection, paradeSection } from '@/state/product/restProduct';
import { listBody, type RestBody } from '@/state/restBody';
import { homeSection, IDLE_SECTION } from './homeSection';

const INITIAL_STATE: RequestState<undefined, RestBody<readonly ParadeSection[]>> = {
  ...IDLE_SECTION,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    parade: typeof INITIAL_STATE;
  }
}

/**
 * The actions are named after `paradeHome`, while the state key is `parade`.
 */
const slice = requestSlice('paradeHome', INITIAL_STATE);

export const { actions: ParadeHomeActions, types: ParadeHomeTypes, reducer: paradeReducer } = slice;

export const getParadeHome = requestWorker(slice, homeSection('parade'), listBody(paradeSection));
