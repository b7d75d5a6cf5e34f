import { useOnMount } from '@/components/hooks/useOnMount';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { LoginActions } from '@/core/session/login';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { store } from '@/core/store/storeHandle';
import { useDeleteLocalData } from './useDeleteLocalData';

/** Ends a session that is still stored when the screen opens. The server is not told. */
export function useForceSignOut(): void {
  const deleteLocalData = useDeleteLocalData();

  useOnMount(() => {
    if (!checkIsUserLogin(store.getState().login)) return;
    store.dispatch(LoginActions.logoutRequest());
    store.dispatch(CognitoSignOutActions.signOutRequest());
    // An expired session had no logout to wipe the phone, and the next member must inherit nothing.
    deleteLocalData();
  });
}
