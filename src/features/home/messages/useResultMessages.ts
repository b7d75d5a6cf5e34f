import { type RefObject, useEffect, useState } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useTimeout } from '@/components/hooks/useTimeout';
import { checkIsUserLogin } from '@/core/session/loginChecks';
import { useAppSelector } from '@/core/store/hooks';
import { translate } from '@/i18n/translator';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';

const NOTICE_MS = 4000;

const TOASTS = [
  { flag: 'alreadyVerify', imageType: 'Error', text: 'account_already_active' },
  { flag: 'deleteAccountSuccess', imageType: 'Success', text: 'delete_user.success_message' },
  { flag: 'deleteAccountCancel', imageType: 'Error', text: 'delete_user.cancel_message' },
  { flag: 'deleteUserSuccess', imageType: 'Success', text: 'delete_user.guess_success_message' },
] as const;

/** Shows, once each, the results that account screens leave in the tab's parameters. */
export function useResultMessages(toast: RefObject<AlertMessageHandle | null>) {
  const navigation = useAppNavigation<'BERANDA'>();
  const params = useRouteParams('BERANDA');
  const isSignedIn = useAppSelector((state) => Boolean(checkIsUserLogin(state.login)));
  const profile = useAppSelector((state) => state.profile.payload.data);
  const [isAccountActiveShown, setIsAccountActiveShown] = useState(false);
  // Still says "not verified", until the next profile takes its place.
  const [profileAtActivation, setProfileAtActivation] = useState<typeof profile>(null);

  const due = TOASTS.find(({ flag }) => params[flag]);
  useEffect(() => {
    if (!due) return;
    navigation.setParams({ [due.flag]: false });
    toast.current?.showAlert({ imageType: due.imageType, message: translate(due.text) });
  }, [due, navigation, toast]);

  useEffect(() => {
    if (!params.verify || isAccountActiveShown) return;
    navigation.setParams({ verify: false });
    setProfileAtActivation(profile);
    setIsAccountActiveShown(true);
  }, [params.verify, isAccountActiveShown, navigation, profile]);
  useTimeout(() => setIsAccountActiveShown(false), isAccountActiveShown ? NOTICE_MS : null);

  const isUnverified = isSignedIn && profile?.user.is_verified === false;
  const showPhoneVerified = () =>
    toast.current?.showAlert({
      imageType: 'Success',
      message: translate('edit_profile.verify_phone_success'),
    });

  return {
    showPhoneVerified,
    isAccountActiveShown,
    isShowEmailVerification: isUnverified && profile !== profileAtActivation,
  };
}
