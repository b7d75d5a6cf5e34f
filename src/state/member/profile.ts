/*
 * Loads and updates the member's profile and uploads a new picture. A load and an update both end
 * in `storeProfile`, which puts the profile in this slice and its user in the login state, so the
 * two copies agree. An upload has its own flag and asks for a fresh load when it is over. Changes
 * made through `LoginActions.changeUser` are merged into the stored profile as well.
 */
import { put } from 'redux-saga/effects';
import type { Endpoints } from '@/core/rest/endpoints';
import { flag, number, optional, type Read, type Reader, record, text } from '@/core/rest/readers';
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
import { fetchBody, guarded, requestWorker, type Steps } from '@/core/store/requestWorker';
import { sliceReducer } from '@/core/store/sliceReducer';
import { convertPhotoUrl } from '@/state/links';
import type { RestBody } from '@/state/restBody';

const user: Reader<LoginUser> = record({
  // A missing or unreadable uid becomes 0, so 0 stands for no known id.
  uid: (value) => number(value) ?? 0,
  full_name: text,
  email: text,
  phone_number: text,
  push_notif: (value) => flag(value) ?? false,
  is_verified: flag,
  is_phone_verified: flag,
  uriPhoto: (link) => text(link) && convertPhotoUrl(text(link)),
});

const profile = record({ user, meta: optional(record({ address_limit: number })) });
type Profile = Read<typeof profile>;
const profileBody = record({ data: profile });

interface Photo {
  /** The picture's file on the phone. */
  readonly data: string;
  /** Its MIME type. */
  readonly type: string;
  readonly source?: { readonly uri: string };
}

type ProfileBody = RestBody<Profile>;
type ProfileChange = Partial<LoginUser>;

/**
 * `isFetching` covers loads and updates; the upload's flag is apart from it, so a load that ends
 * does not end an upload.
 */
interface ProfileState extends RequestState<ProfileChange | Photo, RestBody<Profile | null>> {
  readonly isFetchingUpload: boolean;
}

/** No request outlives the process, so neither may these flags. */
export const PROFILE_AT_REST = { isFetching: false, isFetchingUpload: false };

/**
 * The later entries win over `IDLE`. The null inside the body marks that no profile is loaded,
 * which the reducer checks before merging.
 */
const INITIAL_STATE: ProfileState = { ...IDLE, ...PROFILE_AT_REST, isFailure: null, payload: { data: null } };

declare module '@/core/store/RootState' {
  interface RootState {
    profile: typeof INITIAL_STATE;
  }
}

const loading = requestActions('getProfile', withData<undefined>(), withPayload<ProfileBody>());
const updating = requestActions('profile', withData<ProfileChange>(), withPayload<ProfileBody>());
const uploading = requestActions('photo', withData<Photo>(), withPayload<unknown>());

/**
 * Loading uses the prefix `getProfile` and updating `profile`, so the spread keeps both sets of
 * actions.
 */
export const ProfileActions = { ...loading.actions, ...updating.actions, ...uploading.actions };
export const ProfileTypes = typesOf(ProfileActions);

export const profileReducer = sliceReducer(INITIAL_STATE, (on) => {
  on(loading.request, request);
  on(updating.request, request);
  on([loading.success, updating.success], success);
  on([loading.failure, updating.failure], failure);
  // Only the fields in `data` change: a new phone number leaves the name and `meta` as they were.
  // With no profile loaded the state stays as it is, since a few fields do not make a profile.
  on(LoginActions.changeUser, ({ payload }, { data }) =>
    payload.data ? { payload: { data: { ...payload.data, user: { ...payload.data.user, ...data } } } } : {},
  );

  on(uploading.request, (_state, { data }) => ({ isFetchingUpload: true, data }));
  // The answer is not stored, because it may lack the rest of the profile; the reload brings the
  // new link.
  on(uploading.success, () => ({ isFetchingUpload: false, isFailure: false, error: null }));
  on(uploading.failure, (_state, { error }) => ({ isFetchingUpload: false, isFailure: true, error }));
});

/**
 * Used after a load and after an update. The login state gets the user alone, so its token is not
 * touched.
 */
function* storeProfile(body: ProfileBody): Steps {
  const { user } = body.data;
  yield put(updating.success(body));
  yield put(LoginActions.updateUser({ user }));
}

/**
 * The outcome is reported with the updating actions, success and failure alike; the reducer treats
 * them the same as the loading ones.
 */
export const getUsersMeProfile = guarded(updating.failure, function* (api) {
  yield* storeProfile(yield* fetchBody((token) => api.getUsersMeProfile(token), profileBody));
});

export const putUsersMeProfile = guarded(
  updating.failure,
  function* (api, { data }: { data: ProfileChange }) {
    // The answer is read as a whole profile and replaces the stored one; the change that was sent
    // is not merged in.
    yield* storeProfile(yield* fetchBody((token) => api.putUsersMeProfile(data, token), profileBody));
  },
);

const uploadPhoto = requestWorker(uploading, (api, photo, token) => api.usersMePhoto(photo, token));

/**
 * `yield*` waits for the upload to end before the load is requested, so the load can already bring
 * the new picture.
 */
export function* usersMePhoto(api: Endpoints, action: { data: Photo }): Steps {
  yield* uploadPhoto(api, action);
  // Its answer may hold the photo alone, or may have been lost.
  yield put(loading.request(undefined));
}
