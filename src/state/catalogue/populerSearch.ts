/*
 * Fetches the popular search keywords and holds them in the `populerSearch` state, with an empty
 * list until the first answer.
 */
import { needed, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { listBody, type RestBody } from '@/state/restBody';

const INITIAL_STATE: RequestState<undefined, RestBody<readonly { readonly keyword: string }[]>> = {
  ...IDLE,
  isFetching: false,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    populerSearch: typeof INITIAL_STATE;
  }
}

/**
 * A new request takes back the failure mark of the one before, so a retry does not show as failed
 * while it is still running.
 */
const slice = requestSlice('populerSearch', INITIAL_STATE, { onRequest: { isFailure: false } });

export const {
  actions: PopulerSearchActions,
  types: PopulerSearchTypes,
  reducer: populerSearchReducer,
} = slice;

export const getPopulerSearch = requestWorker(
  slice,
  (api) => api.getPopulerSearch(),
  listBody(record({ keyword: needed(text) })),
);
