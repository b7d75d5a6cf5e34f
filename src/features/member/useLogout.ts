import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { getToken } from '@/core/push/pushMessaging';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LoginSelectors } from '@/core/session/login';
import { LogoutActions } from '@/core/session/logout';
import { store } from '@/core/store/storeHandle';

/** Gives `logout()`. `onDone` does not wait for the server, whose answer arrives in the `logout` slice. */
export function useLogout(onDone?: () => void) {
  return useLatestCallback(() => {
    void getToken((device_id) => {
      const access_token = LoginSelectors.getLoginToken(store.getState());
      if (access_token) store.dispatch(LogoutActions.logoutRequest({ data: { device_id }, access_token }));
      store.dispatch(CognitoSignOutActions.signOutRequest());
      onDone?.();
    });
  });
}
