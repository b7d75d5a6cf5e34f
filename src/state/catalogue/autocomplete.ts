/*
 * Fetches suggestions for the text typed into a product search and holds the latest answer in the
 * `autocomplete` state. The request slice is named `searchAutocomplete`, so the two names differ.
 */
import { flag, list, needed, number, optional, type Read, record, text } from '@/core/rest/readers';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import { listBody, type RestBody } from '@/state/restBody';

const suggestion = record({
  IDItem: needed(number),
  Name: text,
  image: optional(record({ medium: list(text) })),
  category: list(text),
  isAvailable: flag,
});
export type SearchSuggestion = Read<typeof suggestion>;

const INITIAL_STATE: RequestState<string, RestBody<readonly SearchSuggestion[]> | null> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    autocomplete: typeof INITIAL_STATE;
  }
}

/**
 * Each request puts the payload back to null, so suggestions for the previous text are gone while
 * the new ones load. Readers must therefore cope with null.
 */
const slice = requestSlice('searchAutocomplete', INITIAL_STATE, { onRequest: { payload: null } });

export const {
  actions: SearchAutocompleteActions,
  types: SearchAutocompleteTypes,
  reducer: autocompleteReducer,
} = slice;

export const getSearchAutocomplete = requestWorker(
  slice,
  (api, typed) => api.getProductsAutoComplete(typed),
  listBody(suggestion),
);
