/*
 * Keeps the list of past search texts in the `lastSearch` state, to be replaced, shortened by one
 * text or emptied.
 */
import { createActions, typesOf, withData, withNothing, withPayload } from '@/core/store/actions';
import { sliceReducer } from '@/core/store/sliceReducer';

/** Oldest first. */
const INITIAL_STATE: { readonly payload: readonly string[] } = { payload: [] };

declare module '@/core/store/RootState' {
  interface RootState {
    lastSearch: typeof INITIAL_STATE;
  }
}

export const LastSearchActions = createActions({
  lastSearchSuccess: withPayload<readonly string[]>(),
  lastSearchDelete: withData<string>(),
  lastSearchDeleteAll: withNothing,
});
/** @public */
export const LastSearchTypes = typesOf(LastSearchActions);

export const lastSearchReducer = sliceReducer(INITIAL_STATE, (on) => {
  // Replaces the whole list, so the sender has to include the earlier texts it wants to keep.
  on(LastSearchActions.lastSearchSuccess, (_state, { payload }) => ({ payload }));
  // Removes only the first match: deleting 'a' from a, b, a leaves b, a. For an unknown text
  // `first` is -1, which no index equals, so the list keeps its entries.
  on(LastSearchActions.lastSearchDelete, ({ payload }, { data }) => {
    const first = payload.indexOf(data);
    return { payload: payload.filter((_text, index) => index !== first) };
  });
  on(LastSearchActions.lastSearchDeleteAll, () => INITIAL_STATE);
});
