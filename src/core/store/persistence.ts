import { createAction, freeze, type Reducer, type Store } from '@reduxjs/toolkit';
import { type Persistor, persistReducer, persistStore } from 'redux-persist';
import { isRecord } from '@/core/errors/isRecord';
import { storage } from '@/platform/storage';
import type { RootState } from './RootState';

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

async function mayRestore(): Promise<boolean> {
  const { reducerVersion, storeConfig } = PersistSettings;
  const stored = await storage.getItem(VERSION_KEY);
  if (stored === reducerVersion) return true;

  // A version that is there but cannot be read, as under a locked keychain, says nothing against the state.
  const isUnreadable = stored === null && (await storage.getAllKeys()).includes(VERSION_KEY);
  if (!isUnreadable) await storage.removeItem(storeConfig.key);
  void storage.setItem(VERSION_KEY, reducerVersion);
  return isUnreadable;
}

/** redux-persist reads at once, so the version gate sits inside that read. */
const gatedStorage = {
  ...storage,
  getItem: async (key: string) => ((await mayRestore()) ? storage.getItem(key) : null),
};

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
      storage: gatedStorage,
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
