import { IDLE, type RequestState, requestSlice } from '@/core/store/requestSlice';
import { requestWorker } from '@/core/store/requestWorker';

const INITIAL_STATE: RequestState<{ readonly push_notif: boolean }, unknown> = {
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

export const patchUsersMePushNotif = requestWorker(slice, (api, setting, token) =>
  api.patchUsersMePushNotif(setting, token),
);
