import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { getToken } from '@/core/push/pushMessaging';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LogoutActions } from '@/core/session/logout';
import { watchSession } from '@/core/session/sessionWatch';
import { store } from '@/core/store/storeHandle';

/** Gives `logout()`. `onDone` does not wait for the shop, which is told again until it answers. */
export function useLogout(onDone?: () => void) {
  return useLatestCallback(() => {
    const hasEnded = watchSession();
    void getToken((token) => {
      if (hasEnded()) return;
      const state = store.getState();
      const { access_token, refresh_token } = state.login.payload.data ?? {};
      // Without a connection there may be no token, and the shop must still know which phone to leave alone.
      const device_id = token || (state.deviceId.data?.device_id ?? '');
      const username = CognitoSignInSelectors.getUser(state)?.username;
      if (access_token) {
        store.dispatch(
          LogoutActions.logoutRequest({ data: { device_id }, access_token, refresh_token, username }),
        );
      }
      store.dispatch(CognitoSignOutActions.signOutRequest());
      onDone?.();
    });
  });
}
