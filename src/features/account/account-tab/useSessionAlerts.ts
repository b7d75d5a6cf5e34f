import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { CognitoSignInSelectors } from '@/core/session/cognitoSignIn';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { isSigningIn } from '@/features/member/isSigningIn';
import { registerDevice } from '@/features/member/useLoadAllProfile';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Reacts to the end of every logout, whichever screen started it, and to that of a pull to refresh. */
export function useSessionAlerts(isRefreshing: boolean) {
  const navigation = useAppNavigation();
  const alertRef = useRef<AlertDialogHandle>(null);
  const logout = useAppSelector((state) => state.logout);
  const profile = useAppSelector((state) => state.profile);
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
  const isSessionGone = useAppSelector(CognitoSignInSelectors.isSessionGone);

  useFlagFell(logout.isFetching, () => {
    // A sign-in has overtaken the logout, which may have taken this phone off the pushes again.
    if (isSignedIn) return registerDevice();
    if (isSigningIn()) return;
    if (logout.error?.message) return alertRef.current?.showAlert(logout.error.message, 'error');
    navigation.navigate('BERANDA');
    navigation.navigate('LoginScreen');
  });

  // Any other load only follows a write or a sign-in, of which the customer has been told.
  useFlagFell(profile.isFetching, () => {
    if (isRefreshing && !isSessionGone && profile.isFailure)
      alertRef.current?.showAlert(profile.error?.message, 'error');
  });

  return alertRef;
}
