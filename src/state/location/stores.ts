/*
 * Loads the branch groups and stores them in two shapes: as models with distances in
 * `closestLocation`, and as a flat list of branches under `stores`. One fetch feeds both, so the
 * two come from the same answer.
 */
import { put } from 'redux-saga/effects';
import type { RootState } from '@/core/store/RootState';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, read } from '@/core/store/requestWorker';
import { listBody, type RestBody } from '@/state/restBody';
import {
  branchGroup,
  type RestBranch,
  transformIntoGroupStores,
  transformIntoStores,
} from './branchTransforms';
import { ClosestLocationActions, ClosestLocationSelectors } from './closestLocation';

const INITIAL_STATE: RequestState<undefined, RestBody<readonly RestBranch[]>> = {
  ...IDLE,
  payload: { data: [] },
};

declare module '@/core/store/RootState' {
  interface RootState {
    stores: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('store', INITIAL_STATE);

export const { actions: StoreActions, types: StoreTypes, reducer: storesReducer } = slice;

/** @public */
export const StoreSelectors = {
  getPayloadStore: (state: RootState) => state.stores.payload.data,
};

/**
 * The position has to be read before `newStoresSuccess`, whose reducer clears it; read afterwards
 * it would be null and no branch would get a distance. The success of this slice goes out last,
 * when the groups are already in the store.
 */
export const getStore = guarded(slice.failure, function* (api) {
  const { data: groups } = yield* fetchBody(() => api.getStore(), listBody(branchGroup));
  const position = yield* read(ClosestLocationSelectors.getLocation);
  yield put(ClosestLocationActions.newStoresSuccess(transformIntoGroupStores(groups, position).newStores));
  yield put(slice.success({ data: transformIntoStores(groups) }));
});
