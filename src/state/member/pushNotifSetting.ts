/*
 * Saves a member's push notification setting and then has the profile loaded again. `saveSetting`
 * sends the setting with a token, passes the same values to the login user and stores the answer.
 * The exported saga runs it first and asks for the profile afterwards.
 */
import { put } from 'redux-saga/effects';
import type { Endpoints } from '@/core/rest/endpoints';
import { LoginActions } from '@/core/session/login';
import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { fetchBody, guarded, type Steps } from '@/core/store/requestWorker';
import { ProfileActions } from './profile';

interface Setting {
  readonly push_notif: boolean;
}

const INITIAL_STATE: RequestState<Setting, unknown> = {
  ...IDLE,
  payload: null,
};

declare module '@/core/store/RootState' {
  interface RootState {
    pushNotifSetting: typeof INITIAL_STATE;
  }
}

const slice = requestSlice('pushNotificationSetting', INITIAL_STATE, { onRequest: { payload: null } });

export const {
  actions: PushNotificationSettingActions,
  types: PushNotificationSettingTypes,
  reducer: pushNotifSettingReducer,
} = slice;

const saveSetting = guarded(slice.failure, function* (api, { data }: { data: Setting }) {
  // If this call throws, neither `put` below runs, so the login user keeps the old setting.
  const body = yield* fetchBody((token) => api.patchUsersMePushNotif(data, token));
  yield put(LoginActions.changeUser(data));
  yield put(slice.success(body));
});

/**
 * `yield*` waits for the save to end. Requested any earlier, the profile could be read before the
 * shop has changed the setting.
 */
export function* patchUsersMePushNotif(api: Endpoints, action: { data: Setting }): Steps {
  yield* saveSetting(api, action);
  // The shop may have taken it although its answer was lost, and a profile that is under way may be older.
  yield put(ProfileActions.getProfileRequest());
}
