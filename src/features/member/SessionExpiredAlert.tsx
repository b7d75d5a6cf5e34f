import { useRef } from 'react';
import { AlertDialog, type AlertDialogHandle } from '@/components/dialogs/AlertDialog';
import { MessageDialog, type MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { ShownAlone } from '@/components/overlays/overlayStack';
import { LoginSelectors } from '@/core/session/login';
import { useAppSelector } from '@/core/store/hooks';
import { getCurrentRouteFromState } from '@/core/store/routeLookups';
import { store } from '@/core/store/storeHandle';
import { translate } from '@/i18n/translator';
import { heldRoutes, navigator } from '@/navigation/navigator';
import { showAlertTokenExpired } from './alertPresets';
import { useCheckRefreshTokenExpired } from './useCheckRefreshTokenExpired';

/** The alert waits for their end: the way to the login would cut them short, and an update with them. */
const START_SCREENS = ['MySplashScreen', 'OnboardingScreen'];

/** Mounted once, at the root. It hides what the screens say of the requests that failed with the session. */
export function SessionExpiredAlert() {
  const isSignedIn = useAppSelector(LoginSelectors.isSignedIn);
  const isStarting = useAppSelector(({ nav }) => START_SCREENS.includes(nav.routes.at(-1)?.routeName ?? ''));
  if (isStarting) return null;
  // The key takes away an alert that a logout or a sign-in has overtaken.
  return (
    <ShownAlone value>
      <Dialogs key={String(isSignedIn)} />
    </ShownAlone>
  );
}

function Dialogs() {
  const alert = useRef<AlertDialogHandle>(null);
  const dialog = useRef<MessageDialogHandle>(null);
  const isShown = useRef(false);

  function onClose() {
    isShown.current = false;
    // No screen of this member may stay beneath the next one's login.
    heldRoutes.clear();
  }

  function openLogin() {
    onClose();
    navigator.navigate('BERANDA');
    navigator.navigate('LoginScreen');
  }

  useCheckRefreshTokenExpired(() => {
    if (isShown.current) return;
    isShown.current = true;
    const tab = getCurrentRouteFromState(store.getState().nav.routes[0])?.routeName;
    if (tab === 'KERANJANG' || tab === 'AKUN')
      alert.current?.showAlert(translate('jwt_expired'), 'error', openLogin);
    else showAlertTokenExpired(dialog, navigator, onClose);
  });

  return (
    <>
      <AlertDialog ref={alert} />
      <MessageDialog ref={dialog} />
    </>
  );
}
