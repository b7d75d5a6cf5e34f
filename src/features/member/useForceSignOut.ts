import { useOnMount } from '@/components/hooks/useOnMount';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LoginActions } from '@/core/session/login';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { store } from '@/core/store/storeHandle';
import { useHavePin } from './pin/MemberPinStatus';

/** Ends a session that is still stored when the screen opens. The server is not told. */
export function useForceSignOut(): void {
  const [, setPinStatus] = useHavePin();

  useOnMount(() => {
    // An expired session is followed by no wipe, and the next member must not inherit this.
    setPinStatus(undefined);
    if (!checkIsUserLogin(store.getState().login)) return;
    store.dispatch(LoginActions.logoutRequest());
    store.dispatch(CognitoSignOutActions.signOutRequest());
  });
}
