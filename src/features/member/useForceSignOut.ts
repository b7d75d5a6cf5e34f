import { useLayoutEffect } from 'react';
import { useOnMount } from '@/components/hooks/useOnMount';
import { IdentitySetup } from '@/core/identity/IdentitySetup';
import { CognitoSignOutActions } from '@/core/session/cognitoSignOut';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { LogoutActions } from '@/core/session/logout';
import { AppConfigActions, selectIsProduction } from '@/core/store/appConfig';
import { store } from '@/core/store/storeHandle';
import { navigator } from '@/navigation/navigator';
import { useDeleteLocalData } from './useDeleteLocalData';

/** The server is not told. */
function endStoredSession(deleteLocalData: () => void): void {
  if (!checkIsUserLogin(store.getState().login)) return;
  store.dispatch(CognitoSignOutActions.signOutRequest());
  // An expired session had no logout to wipe the phone, and the next member must inherit nothing.
  deleteLocalData();
}

/** Ends a session that is still stored when the screen opens. */
export function useForceSignOut(): void {
  const deleteLocalData = useDeleteLocalData();
  useOnMount(() => {
    // No screen of that member may stay beneath the next one's login.
    if (checkIsUserLogin(store.getState().login)) navigator.closeBetween('BERANDA');
    endStoredSession(deleteLocalData);
  });
}

/** After the hidden switch, forgets the other environment's sessions before a request can carry one of their tokens. */
export function useDropForeignSession(): void {
  const deleteLocalData = useDeleteLocalData();

  useLayoutEffect(() => {
    const state = store.getState();
    const isProduction = selectIsProduction(state);
    if (state.appConfig.wasProduction === !isProduction) {
      IdentitySetup.forget(!isProduction);
      for (const foreign of state.logout.undelivered) store.dispatch(LogoutActions.logoutSettled(foreign));
      endStoredSession(deleteLocalData);
    }
    store.dispatch(AppConfigActions.environmentBooted(isProduction));
  }, [deleteLocalData]);
}
