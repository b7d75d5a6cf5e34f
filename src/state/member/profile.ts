import { put } from 'redux-saga/effects';
import type { LoginUser } from '@/core/session/LoginPayload';
import { LoginActions } from '@/core/session/login';
import { typesOf, withData, withPayload } from '@/core/store/actions';
import {
  failure,
  IDLE,
  type RequestState,
  request,
  requestActions,
  success,
} from '@/core/store/requestSlice';
import { fetchBody, guarded, read, requestWorker, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { convertPhotoUrl } from '@/state/links';
import type { RestBody } from '@/state/restBody';
import { onSignOut, untilSignOut } from '@/state/signOut';

interface Profile {
  readonly user: LoginUser;
  readonly meta?: { readonly address_limit?: number };
}

interface Photo {
  /** The picture's file on the phone. */
  readonly data: string;
  /** Its MIME type. */
  readonly type: string;
  readonly source?: { readonly uri: string };
}

type ProfileBody = RestBody<Profile>;
type ProfileChange = Partial<LoginUser>;

interface ProfileState extends RequestState<ProfileChange | Photo, RestBody<Profile | null>> {
  readonly isFetchingUpload: boolean;
}

/** No request outlives the process or the session, so neither may these flags. */
export const PROFILE_AT_REST = { isFetching: false, isFetchingUpload: false };

const INITIAL_STATE: ProfileState = { ...IDLE, ...PROFILE_AT_REST, isFailure: null, payload: { data: null } };

declare module '@/core/store/RootState' {
  interface RootState {
    profile: typeof INITIAL_STATE;
  }
}

const loading = requestActions('getProfile', withData<undefined>(), withPayload<ProfileBody>());
const updating = requestActions('profile', withData<ProfileChange>(), withPayload<ProfileBody>());
const uploading = requestActions('photo', withData<Photo>(), withPayload<ProfileBody>());

export const ProfileActions = {
  ...loading.actions,
  ...updating.actions,
  ...uploading.actions,
  logoutRequest: LoginActions.logoutRequest,
};
export const ProfileTypes = typesOf(ProfileActions);

export const profileReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(loading.request, request);
  on(updating.request, request);
  on([loading.success, updating.success], success);
  on([loading.failure, updating.failure], failure);

  on(uploading.request, (_state, { data }) => ({ isFetchingUpload: true, data }));
  on(uploading.success, (_state, { payload }) => ({
    isFetchingUpload: false,
    isFailure: false,
    error: null,
    payload,
  }));
  on(uploading.failure, (_state, { error }) => ({ isFetchingUpload: false, isFailure: true, error }));

  onSignOut(on, { ...PROFILE_AT_REST, isFailure: false, error: null, payload: { data: null } });
});

function* storeProfile(body: ProfileBody): Steps {
  const { user } = body.data;
  yield put(updating.success(body));
  yield put(LoginActions.updateUser({ user }));
}

function withAbsolutePhoto(body: ProfileBody): ProfileBody {
  const { user } = body.data;
  if (!user.uriPhoto) return body;
  return { ...body, data: { ...body.data, user: { ...user, uriPhoto: convertPhotoUrl(user.uriPhoto) } } };
}

export const getUsersMeProfile = untilSignOut(
  guarded(updating.failure, function* (api) {
    const body = yield* fetchBody<ProfileBody>((token) => api.getUsersMeProfile(token));
    yield* storeProfile(withAbsolutePhoto(body));
  }),
);

export const putUsersMeProfile = untilSignOut(
  guarded(updating.failure, function* (api, { data }: { data: ProfileChange }) {
    yield* storeProfile(yield* fetchBody<ProfileBody>((token) => api.putUsersMeProfile(data, token)));
  }),
);

const uploadPhoto = requestWorker(uploading, (api, photo, token) => api.usersMePhoto(photo, token));

export const usersMePhoto = untilSignOut(function* (api, action: { data: Photo }) {
  yield* uploadPhoto(api, action);
  // Only the answer may have been lost.
  if (yield* read((state) => state.profile.isFailure)) yield put(loading.request(undefined));
});
