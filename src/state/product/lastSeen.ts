import { createActions, typesOf, withNothing, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import { sliceReducer } from '@/core/store/sliceReducer';

/** A product is known by its SKU id, or by its legacy item id when the REST API delivered it. */
export interface LastSeenItem {
  readonly idSku?: string;
  readonly id?: number;
  readonly imageUrl: string;
}

const MAX_LAST_SEEN = 5;

/** Oldest first. */
const INITIAL_STATE: { readonly payload: readonly LastSeenItem[] } = { payload: [] };

declare module '@/core/store/RootState' {
  interface RootState {
    lastSeen: typeof INITIAL_STATE;
  }
}

export const LastSeenActions = createActions({
  lastSeenSuccess: withPayload<readonly LastSeenItem[]>(),
  lastSeenDelete: withNothing,
});
/** @public */
export const LastSeenTypes = typesOf(LastSeenActions);

export const lastSeenReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(LastSeenActions.lastSeenSuccess, (_state, { payload }) => ({ payload }));
  on(LastSeenActions.lastSeenDelete, () => INITIAL_STATE);
});

export const LastSeenSelectors = {
  getLastSeen: (state: RootState) => state.lastSeen.payload,
};

/** The list after a visit: a known product moves to the end, a new one may push the oldest out. */
export function withLastSeen(list: readonly LastSeenItem[], seen: LastSeenItem): LastSeenItem[] {
  const known = list.find(({ id, idSku }) => id === seen.id && idSku === seen.idSku);
  return [...list.filter((entry) => entry !== known), known ?? seen].slice(-MAX_LAST_SEEN);
}
