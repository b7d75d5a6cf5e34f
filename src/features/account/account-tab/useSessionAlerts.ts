import { useRef } from 'react';
import type { AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { useFlagFell } from '@/components/hooks/useFlagFell';
import { useAppSelector } from '@/core/store/hooks';
import { useCheckRefreshTokenExpired } from '@/features/member/useCheckRefreshTokenExpired';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Reacts to the end of every logout, profile load and session check, whichever screen started it. */
export function useSessionAlerts() {
  const navigation = useAppNavigation();
  const alertRef = useRef<AlertDialogHandle>(null);
  const logout = useAppSelector((state) => state.logout);
  const profile = useAppSelector((state) => state.profile);
  const isSessionGone = useAppSelector((state) => state.cognitoSignIn.isFailureCurrenntSession);

  function openLogin() {
    navigation.navigate('BERANDA');
    navigation.navigate('LoginScreen');
  }

  useFlagFell(logout.isFetching, () => {
    // A logout that was refused for its token has still ended the session, and no alert would follow it.
    if (logout.isFailure && !isSessionGone) alertRef.current?.showAlert(logout.error?.message, 'error');
    else openLogin();
  });

  useFlagFell(profile.isFetching, () => {
    if (!isSessionGone && profile.isFailure) alertRef.current?.showAlert(profile.error?.message, 'error');
  });

  useCheckRefreshTokenExpired('AKUN', () =>
    alertRef.current?.showAlert(translate('jwt_expired'), 'error', openLogin),
  );

  return alertRef;
}
