/*
 * Gathers all that the profile editing page shows and does. The user comes from the store, photo
 * and phone changes are delegated to their own hooks, and an e-mail change is confirmed with the
 * resetCode from the route. Messages leave by two ways: successes through the toast, errors
 * through the dialog. The photo hook is given the same dialog, so both refs must be attached to
 * mounted components for a message to appear.
 */
import { useRef } from 'react';
import type { AlertMessageHandle } from '@/components/dialogs/AlertMessage';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { FeatureFlags } from '@/config/FeatureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { useProfileConfirmUpdateEmail } from '@/features/member/useProfileUpdate';
import { translate } from '@/i18n/translator';
import { ProfileUpdateType } from '@/navigation/params/account';
import { useAppNavigation, useRouteParams } from '@/navigation/useAppNavigation';
import { useHoldRoute } from '@/navigation/useHoldRoute';
import { usePhoneChange } from './usePhoneChange';
import { usePhotoChange } from './usePhotoChange';

export function useEditProfileScreen() {
  const navigation = useAppNavigation();
  const { resetCode } = useRouteParams('EditProfileScreen');
  const user = useAppSelector((state) => state.profile.payload.data?.user);
  const [dialogRef, showError] = useMessageDialog();
  const toastRef = useRef<AlertMessageHandle>(null);
  // Without a mounted toast the optional call does nothing, and the message is dropped.
  const showSuccess = (message: string) => toastRef.current?.showAlert({ message, imageType: 'Success' });

  const photo = usePhotoChange(dialogRef);
  const phone = usePhoneChange(user, () => showSuccess(translate('edit_profile.verify_phone_success')));
  const { isLoadingProfileConfirmUpdateEmail } = useProfileConfirmUpdateEmail(resetCode, {
    onSuccess: showSuccess,
    onError: showError,
  });
  // The same link, pressed again, would open the screen anew, and its code works once.
  useHoldRoute(isLoadingProfileConfirmUpdateEmail);

  // Called while rendering, it returns the press handler for one kind of change. The form gets the
  // user's values as they were at that render, and reports success back through this screen's
  // toast.
  const openForm = (type: ProfileUpdateType) => () =>
    navigation.navigate('ProfileUpdateScreen', {
      type,
      fullName: user?.full_name,
      phoneNumber: user?.phone_number,
      email: user?.email,
      onUpdateSuccess: showSuccess,
    });

  // A photo uploaded during this visit goes before the stored one, so the new picture shows
  // without waiting for the profile in the store to change. The flag picks the phone row's path:
  // on, it starts verification; off, it opens the plain form as for name and e-mail.
  return {
    user,
    photo: photo.uploaded ?? user?.uriPhoto,
    choosePhoto: photo.choose,
    phoneNeedsVerification: phone.needsVerification,
    editName: openForm(ProfileUpdateType.Name),
    editPhone: FeatureFlags.verify_phone_number ? phone.start : openForm(ProfileUpdateType.Phone),
    editEmail: openForm(ProfileUpdateType.Email),
    isWaiting: photo.isUploading || isLoadingProfileConfirmUpdateEmail,
    sheetProps: phone.sheetProps,
    toastRef,
    dialogRef,
  };
}
