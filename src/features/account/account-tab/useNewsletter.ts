import type { RefObject } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useOnChange } from '@/components/hooks/useOnChange';
import type { LoginUser } from '@/core/session/LoginPayload';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { push } from '@/platform/push';
import { PushNotificationSettingActions } from '@/state/member/pushNotifSetting';

const TOPIC = 'pushNotif';

/** The newsletter's switch. It shows the choice while that is on its way, and otherwise what the shop holds. */
export function useNewsletter(user: LoginUser | undefined, toast: RefObject<AlertMessageHandle | null>) {
  const dispatch = useAppDispatch();
  const { data: choice, isFetching, isFailure, error } = useAppSelector((state) => state.pushNotifSetting);
  const isSubscribed = (isFetching ? choice : user)?.push_notif ?? false;

  // Not the choice: the shop may have taken it although its answer was lost.
  useOnChange(user?.push_notif, (isWanted) => {
    if (isWanted) void push.subscribeToTopic(TOPIC);
    else if (isWanted === false) void push.unsubscribeFromTopic(TOPIC);
  });
  useFlagFell(isFetching, () => {
    if (isFailure) toast.current?.showAlert({ message: error?.message, imageType: 'Error' });
  });

  function toggleSwitch() {
    dispatch(PushNotificationSettingActions.pushNotificationSettingRequest({ push_notif: !isSubscribed }));
  }

  return { switchValue: isSubscribed, disabled: !user || Boolean(isFetching), toggleSwitch };
}
