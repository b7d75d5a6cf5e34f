import { createAction, freeze, type Reducer, type Store } from '@reduxjs/toolkit';
import { FLUSH, type Persistor, persistReducer, persistStore } from 'redux-persist';
import { isRecord } from '@/core/errors/isRecord';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { storage } from '@/platform/storage';
import type { RootState } from './RootState';
import { store } from './storeHandle';

export const PersistSettings = {
  active: true,
  /** Raise it when a persisted slice changes shape: what older builds stored is then thrown away. */
  reducerVersion: '1.3.6',
  storeConfig: { key: 'primary' },
};

const VERSION_KEY = 'reducerVersion';

/** Marks the moment from which the store holds the restored state. */
export const startup = createAction('STARTUP');

export interface PersistedSlice {
  /** A stored slice that fails this starts from its initial value. */
  isSound(stored: Record<string, unknown>): boolean;
  /** Fields that describe work in progress, which ended with the last process. */
  atRest?: object;
}

export type PersistedSlices = { readonly [Key in keyof RootState]?: PersistedSlice };

/** Null when there is none. Undefined when it is damaged or cannot be read, which says nothing against the state. */
async function readVersion(): Promise<string | null | undefined> {
  try {
    const stored = await storage.getItem(VERSION_KEY);
    return stored ?? ((await storage.getAllKeys()).includes(VERSION_KEY) ? undefined : null);
  } catch {
    return undefined;
  }
}

async function dropOtherLayout(): Promise<void> {
  const { reducerVersion, storeConfig } = PersistSettings;
  const stored = await readVersion();
  if (stored === reducerVersion) return;
  if (stored !== undefined) await storage.removeItem(storeConfig.key);
  void storage.setItem(VERSION_KEY, reducerVersion);
}

/** The stored state is a record of each slice's JSON. One that cannot be parsed may hold anybody's. */
function holdsSession(state: string): boolean {
  try {
    return Boolean(checkIsUserLogin(JSON.parse(JSON.parse(state).login ?? 'null')));
  } catch {
    return true;
  }
}

/** redux-persist reads at once, so the version gate sits inside that read. */
function gatedStorage() {
  let isUnread = false;
  let wasSignedIn = false;

  return {
    removeItem: storage.removeItem,
    async getItem(key: string) {
      await dropOtherLayout();
      try {
        const state = await storage.getItem(key);
        wasSignedIn = state !== null && holdsSession(state);
        return state;
      } catch {
        isUnread = true;
        return null;
      }
    },
    async setItem(key: string, value: string) {
      const isSignedIn = holdsSession(value);
      // What could not be read waits for the next start, unless a sign-in has replaced it.
      if (isUnread && !isSignedIn) return;
      if (isSignedIn && !wasSignedIn) void storage.recoverKey();
      // A write that fails, as on a full disk, must not bring the last member back at the next start.
      if (isUnread || (wasSignedIn && !isSignedIn)) void storage.removeItem(key);
      isUnread = false;
      wasSignedIn = isSignedIn;
      await storage.setItem(key, value);
    },
  };
}

function restore(slices: PersistedSlices, stored: unknown, initial: RootState): RootState {
  const restored = Object.entries(slices).flatMap(([key, { isSound, atRest }]) => {
    const slice = isRecord(stored) ? stored[key] : undefined;
    if (!isRecord(slice) || !isSound(slice)) return [];
    return [[key, freeze({ ...initial[key as keyof RootState], ...slice, ...atRest }, true)]];
  });
  return { ...initial, ...Object.fromEntries(restored) };
}

/** Wraps the root reducer so that these slices are kept in the encrypted storage. */
export function withPersistence(reducer: Reducer<RootState>, slices: PersistedSlices): Reducer<RootState> {
  const persisting = persistReducer<RootState>(
    {
      ...PersistSettings.storeConfig,
      keyPrefix: '',
      storage: gatedStorage(),
      whitelist: Object.keys(slices),
      // Giving up on a slow read would overwrite the stored session with an empty one.
      timeout: 0,
      stateReconciler: (stored: unknown, _before: RootState, initial: RootState) =>
        restore(slices, stored, initial),
    },
    reducer,
  );
  // The library's own bookkeeping key stays out of the store's type.
  return persisting as unknown as Reducer<RootState>;
}

/** Restores the stored slices, unless a build with another state layout wrote them. */
export function updateReducers(store: Store): Persistor {
  return persistStore(store, null, () => store.dispatch(startup()));
}

/** Resolves once the present state is on the phone, for what must outlast a process that is killed. */
export async function stateStored(): Promise<void> {
  const writes: unknown[] = [];
  store.dispatch({ type: FLUSH, result: (write: unknown) => writes.push(write) });
  await Promise.all(writes);
}
