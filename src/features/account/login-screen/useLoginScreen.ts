/*
 * Runs the login page: it starts sign-ins by password or by social account and handles how they
 * end. Both ways report through the same two callbacks, finish and showFailure, which have to work
 * out what the result belongs to. A result may arrive while another screen is on top, so acting on
 * it can be put off until this one is in front. The remaining values open other screens or reflect
 * the state of the app.
 */
import { useRef, useState } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useCheckAppStatus } from '@/components/hooks/useCheckAppStatus';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { CognitoErrorCode, CognitoHostUIErrorCode } from '@/core/errors/errorCodes';
import { SocialProvider } from '@/core/identity/IdentityUser';
import { LoginSelectors } from '@/core/session/login';
import { store } from '@/core/store/storeHandle';
import { useOpenShopPage } from '@/features/account/useOpenShopPage';
import { useForceSignOut } from '@/features/member/useForceSignOut';
import { useSignIn } from '@/features/member/useSignIn';
import { useSignInSocial } from '@/features/member/useSignInSocial';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { cookies } from '@/platform/cookies';
import { device } from '@/platform/device';
import { useLoginForm } from './useLoginForm';

const { Apple, Facebook, Google } = SocialProvider;

/** They lie on top of this screen during a sign-in, and close together with it. */
const WAYS_IN = ['RegisterScreen', 'WebViewAuthScreen'];

export function useLoginScreen() {
  const navigation = useAppNavigation();
  const { quickLogin = false, onLoginSuccess } = useRouteParams('LoginScreen');
  const [isFormShown, setIsFormShown] = useState(quickLogin);
  const dialogRef = useRef<MessageDialogHandle>(null);
  const whenInFront = useWhenInFront();
  // True from the start of a sign-in on this screen until its failure is handled. A ref suffices,
  // as nothing drawn depends on it.
  const hasAsked = useRef(false);
  const isFocused = useIsFocus();
  const [isMaintenance, isUpdateRequired, openStore] = useCheckAppStatus();

  useForceSignOut();
  const [signInSocial, { isLoadingSignInSocial }] = useSignInSocial();
  const [signIn] = useSignIn({ onSuccess: finish, onError: showFailure });
  const form = useLoginForm((credentials) => {
    hasAsked.current = true;
    signIn(credentials);
  });

  // The current route is read from the store when the result arrives, not when the screen was
  // drawn. If RegisterScreen is on top, the act runs at once; with CustomerServiceScreen there, it
  // waits until this screen is in front.
  function whenSigningIn(act: () => void): void {
    const current = LoginSelectors.getCurrentRouteName(store.getState()) ?? '';
    if (WAYS_IN.includes(current)) act();
    else whenInFront(act);
  }

  // The screen closes before the callback runs, so whatever the callback opens is not closed again
  // by goBack.
  function finish(): void {
    whenSigningIn(() => {
      navigation.goBack();
      onLoginSuccess?.();
    });
  }

  function showFailure(code: string, message: string): void {
    // An earlier visit's sign-in, or a registration, which tells of its own.
    if (!hasAsked.current) return;
    // Cleared first, so one attempt reports a single failure.
    hasAsked.current = false;
    // The service refuses a linked social account with the same code, while its page still covers the form.
    const isWrongPassword = form.isSubmitting && code === CognitoErrorCode.IncorrectUsernameOrPassword;
    // Runs for each failure, as it also unlocks the form. A wrong password shows its message under
    // the fields and needs no dialog. Other failures clear that text and use the dialog, unless
    // they come without a message.
    form.fail(isWrongPassword ? message : undefined);
    if (isWrongPassword || !message) return;

    const dismiss = () => {
      if (code === CognitoHostUIErrorCode.InvalidGrant) void cookies.clearAll();
      // After a social sign-in the hosted page is still open above this screen.
      navigation.navigate('LoginScreen');
    };
    const positiveButton = { name: translate('ok'), onClick: dismiss };
    whenSigningIn(() => dialogRef.current?.showAlert({ message, positiveButton }));
  }

  // Ignored while a sign-in of either kind is running, so two cannot compete.
  function signInWith(provider: SocialProvider) {
    if (isLoadingSignInSocial || form.isSubmitting) return;
    hasAsked.current = true;
    signInSocial(provider);
  }

  // The social loading state shows only while this screen has the focus, so it does not cover the
  // hosted page but does appear if that page is closed early. The privacy policy handler exists on
  // iOS only, which leaves the link out elsewhere.
  return {
    form,
    isFormShown,
    showForm: () => setIsFormShown(true),

    socialProviders: device.supportsAppleSignIn ? [Apple, Facebook, Google] : [Facebook, Google],
    signInWith,
    isFinishingSocialSignIn: isLoadingSignInSocial && isFocused,

    dialogRef,
    isMaintenance,
    isUpdateRequired,
    openStore,

    close: navigation.goBack,
    openRegistration: () => navigation.navigate('RegisterScreen'),
    openForgotPassword: () => navigation.navigate('ForgotPasswordScreen'),
    openShopPage: useOpenShopPage(),
    openPrivacyPolicy: device.os === 'ios' ? () => navigation.navigate('PrivacyPolicyScreen') : undefined,
  };
}
