import { useRef, useState } from 'react';
import type { MessageDialogHandle } from '@/components/dialogs/MessageDialog';
import { useCheckAppStatus } from '@/components/hooks/useCheckAppStatus';
import { useIsFocus } from '@/components/hooks/useIsFocus';
import { CognitoErrorCode, CognitoHostUIErrorCode } from '@/core/errors/errorCodes';
import { SocialProvider } from '@/core/identity/IdentityUser';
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

export function useLoginScreen() {
  const navigation = useAppNavigation();
  const { quickLogin = false, onLoginSuccess } = useRouteParams('LoginScreen');
  const [isFormShown, setIsFormShown] = useState(quickLogin);
  const dialogRef = useRef<MessageDialogHandle>(null);
  const isFocused = useIsFocus();
  const [isMaintenance, isUpdateRequired, openStore] = useCheckAppStatus();

  useForceSignOut();
  const [signInSocial, { isLoadingSignInSocial }] = useSignInSocial();
  const [signIn] = useSignIn({ onSuccess: finish, onError: showFailure });
  const form = useLoginForm(signIn);

  function finish(): void {
    // Also removes the hosted page or the registration screen, if one lies on top.
    navigation.goBack();
    onLoginSuccess?.();
  }

  function showFailure(code: string, message: string): void {
    const isWrongPassword = code === CognitoErrorCode.IncorrectUsernameOrPassword;
    form.fail(isWrongPassword ? message : undefined);
    if (isWrongPassword || !message) return;

    const dismiss = () => {
      if (code === CognitoHostUIErrorCode.InvalidGrant) void cookies.clearAll();
      // After a social sign-in the hosted page is still open above this screen.
      navigation.navigate('LoginScreen');
    };
    dialogRef.current?.showAlert({ message, positiveButton: { name: translate('ok'), onClick: dismiss } });
  }

  function signInWith(provider: SocialProvider) {
    if (!isLoadingSignInSocial && !form.isSubmitting) signInSocial(provider);
  }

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
