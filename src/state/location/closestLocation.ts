/*
 * Keeps the chosen branch group, the list of groups and the phone's position in the store. The
 * closest group and the position are handed in with a request action, and a small saga passes each
 * on as a success. The group list has no saga here: its success action carries the finished
 * models. The request and success pairs share the fields `data` and `isFetching`.
 */
import { put } from 'redux-saga/effects';
import { createActions, typesOf, withData, withPayload } from '@/core/store/actions';
import type { RootState } from '@/core/store/RootState';
import type { Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import type { Coordinates } from '@/platform/types';
import type { BranchGroupModel } from './branchTransforms';

interface ClosestLocationState {
  readonly data: unknown;
  /**
   * One flag serves the three pairs, so a success of one kind also lowers it for the others.
   */
  readonly isFetching: boolean;
  /** The splash screen falls back on this group when none is stored. */
  readonly closest: BranchGroupModel | null;
  /**
   * Null until a list has been stored, which tells that apart from an empty list.
   */
  readonly store: readonly BranchGroupModel[] | null;
  /** The phone's last position; every branch load clears it. */
  readonly location: Coordinates | null;
}

const INITIAL_STATE: ClosestLocationState = {
  data: null,
  isFetching: false,
  closest: null,
  store: null,
  location: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    closestLocation: typeof INITIAL_STATE;
  }
}

export const ClosestLocationActions = createActions({
  closestRequest: withData<BranchGroupModel>(),
  closestSuccess: withPayload<BranchGroupModel>(),
  locationRequest: withData<Coordinates>(),
  locationSuccess: withPayload<Coordinates>(),
  newStoresRequest: withData<unknown>(),
  newStoresSuccess: withPayload<readonly BranchGroupModel[]>(),
});
export const ClosestLocationTypes = typesOf(ClosestLocationActions);
const {
  closestRequest,
  closestSuccess,
  locationRequest,
  locationSuccess,
  newStoresRequest,
  newStoresSuccess,
} = ClosestLocationActions;

export const closestLocationReducer = sliceReducer(INITIAL_STATE, (on) => {
  // The old group is dropped at once, so `closest` is null until `closestSuccess` follows.
  on(closestRequest, (_state, { data }) => ({ isFetching: true, data, closest: null }));
  on(closestSuccess, (_state, { payload }) => ({ isFetching: false, closest: payload }));
  on([locationRequest, newStoresRequest], (_state, { data }) => ({ isFetching: true, data, location: null }));
  on(locationSuccess, (_state, { payload }) => ({ isFetching: false, location: payload }));
  // Storing the groups clears the position, so whoever needs it for the distances has to read it
  // before this action goes out.
  on(newStoresSuccess, (_state, { payload }) => ({ isFetching: false, store: payload, location: null }));
});

export const ClosestLocationSelectors = {
  getLocation: (state: RootState) => state.closestLocation.location,
};

/**
 * Nothing is fetched: the group in the request comes straight back as the payload.
 */
export function* saveClosest({ data }: { data: BranchGroupModel }): Steps {
  yield put(closestSuccess(data));
}

export function* saveLocation({ data }: { data: Coordinates }): Steps {
  yield put(locationSuccess(data));
}
