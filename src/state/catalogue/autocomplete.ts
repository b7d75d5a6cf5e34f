import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';
import type { RestBody } from '@/state/restBody';

export interface SearchSuggestion {
  readonly IDItem: number;
  readonly Name: string | null;
  readonly image?: { readonly medium?: readonly string[] | null } | null;
  readonly category?: readonly string[] | null;
  readonly isAvailable: boolean;
}

const INITIAL_STATE: RequestState<string, RestBody<readonly SearchSuggestion[] | null> | null> = {
  ...IDLE,
  payload: { data: null },
};

declare module '@/core/store/RootState' {
  interface RootState {
    autocomplete: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('searchAutocomplete', INITIAL_STATE, { onRequest: { payload: null } });

export const {
  actions: SearchAutocompleteActions,
  types: SearchAutocompleteTypes,
  reducer: autocompleteReducer,
} = slice;

export const getSearchAutocomplete = requestWorker(slice, (api, text) => api.getProductsAutoComplete(text));
