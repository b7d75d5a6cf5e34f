import { configureStore, type Reducer, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { DebugSettings } from '@/config/DebugSettings';
import { screenTracking } from '@/core/reporting/screenTracking';
import type { Endpoints } from '@/core/rest/endpoints';
import { create } from '@/core/rest/legacyClient';
import { PersistSettings, updateReducers, withPersistence } from '@/core/store/persistence';
import type { RootState } from '@/core/store/RootState';
import { bindStore } from '@/core/store/storeHandle';
import { PERSISTED_SLICES } from './persistedSlices';
import { reducers } from './reducers';
import { root } from './root';

const api: Endpoints = DebugSettings.useFixtures ? require('@/dev/fixtures/FixtureApi').FixtureApi : create();

/** Makes a store with its workers running, and publishes it to the code outside the view tree. */
export function createStore(rootReducer: Reducer<RootState>) {
  const workers = createSagaMiddleware();
  const store = configureStore({
    reducer: rootReducer,
    middleware: () => new Tuple(screenTracking, workers),
    // Actions carry passwords and tokens.
    devTools: false,
  });
  bindStore(store);
  return { store, rootTask: workers.run(root, api) };
}

/** The application's store. Without persistence it has no `persistor`. */
export function buildStore() {
  if (!PersistSettings.active) return { ...createStore(reducers), persistor: undefined };
  const built = createStore(withPersistence(reducers, PERSISTED_SLICES));
  return { ...built, persistor: updateReducers(built.store) };
}
