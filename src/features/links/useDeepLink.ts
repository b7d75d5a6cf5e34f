import { useEffect, useRef } from 'react';
import { useLatestCallback } from '@/components/hooks/useLatestCallback';
import { LoginSelectors } from '@/core/session/login';
import { store } from '@/core/store/storeHandle';
import { isAnyRouteHeld, navigator } from '@/navigation/navigator';
import type { Destination } from '@/navigation/routes';
import { links } from '@/platform/links';
import { useDeepLinkContext } from './DeeplinkContext';
import { getUrlCode, getUrlType } from './linkParsing';
import { usePageTranslate } from './usePageTranslate';

/** Links of the app's own scheme are answers of the hosted sign-in page, which the identity client handles. */
const OWN_SCHEME = 'torvak:';

/** Handles the link that started the app and every later one. Account links open at once; the home tab opens the rest. */
export function useDeepLink(): void {
  const { setDeeplinkUrl, changeData, clearDeeplink } = useDeepLinkContext();
  const cameDuringHold = useRef(false);
  const isWaiting = useRef(false);
  const [pageTranslate] = usePageTranslate(
    {
      onSuccess(target) {
        if (!isWaiting.current) return;
        isWaiting.current = false;
        // The translation may outlast the call that held a screen, and the home would then close that call's result.
        if (cameDuringHold.current && target.type === 'home') clearDeeplink();
        else changeData(target);
      },
    },
    { isOneOff: false },
  );

  function open(...screen: Destination) {
    // These screens use their code when they mount, so one that is showing has to be made anew.
    if (LoginSelectors.getCurrentRouteName(store.getState()) === screen[0]) navigator.reset('MySplashScreen');
    clearDeeplink();
    isWaiting.current = false;
    navigator.navigate(...screen);
  }

  function openForMember(...screen: Destination) {
    if (LoginSelectors.getLoginToken(store.getState())) return open(...screen);
    navigator.navigate('BERANDA');
    navigator.navigate('LoginScreen', { quickLogin: true, onLoginSuccess: () => open(...screen) });
  }

  const handleLink = useLatestCallback((url: string | null) => {
    if (!url) return;
    const code = getUrlCode(url);

    switch (getUrlType(url)) {
      case 'account_activation':
      case 'verification':
        return LoginSelectors.isUserVerified(store.getState())
          ? navigator.navigate('BERANDA', { alreadyVerify: true })
          : openForMember('EmailVerificationScreen', { url, urlCode: code });
      case 'password_recovery':
      case 'password-recovery':
        return open('ResetPasswordScreen', { resetCode: code });
      case 'update_email':
      case 'email-update':
        return openForMember('EditProfileScreen', { resetCode: code });
      case 'delete':
        return openForMember('DeleteAccountConfirmScreen', { code });
      case OWN_SCHEME:
        return;
      default:
        cameDuringHold.current = isAnyRouteHeld();
        isWaiting.current = true;
        setDeeplinkUrl(url);
        pageTranslate(url);
    }
  });

  useEffect(() => {
    void links.getInitialUrl().then(handleLink);
    return links.subscribe(handleLink);
  }, [handleLink]);
}
