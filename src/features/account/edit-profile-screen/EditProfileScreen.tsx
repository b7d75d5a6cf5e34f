/*
 * Draws the profile editing page: the photo with its upload button, and a card with one row each
 * for name, phone and e-mail. State and handlers come from useEditProfileScreen, so nothing here
 * decides what a press does. The body waits until the base screen reports ready, while the sheet,
 * toast, dialog and loading modal lie outside that condition. They are therefore mounted from the
 * first render, and the refs given to them can be used before the body appears.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButtonLight } from '@/components/buttons/SkyButtonLight';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { LoadingModal } from '@/components/feedback/loaders';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Card } from '@/components/layout/Card';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { AppText } from '@/components/text/AppText';
import { ProfilePhoto } from '@/features/account/ProfilePhoto';
import { VerifyBottomSheet } from '@/features/account/verify-sheet/VerifyBottomSheet';
import { translate } from '@/i18n/translator';
import { theme } from '@/theme/theme';
import { DetailRow } from './DetailRow';
import { useEditProfileScreen } from './useEditProfileScreen';

export function EditProfileScreen() {
  const { isScreenReady } = useBaseScreen('EditProfileScreen');
  // The user is taken out for the three rows, and all else stays together as screen. The user may
  // be undefined, in which case each row falls back to its placeholder. The phone row passes
  // undefined as its action unless the number awaits verification, which leaves the wording to
  // DetailRow's default.
  const { user, ...screen } = useEditProfileScreen();
  return (
    <Container>
      <CustomHeader title="Edit Profile" />
      {isScreenReady && (
        <ScrollArea contentContainerStyle={styles.body}>
          <View style={styles.photo}>
            <ProfilePhoto source={screen.photo} size={80} radius={24} />
            <SkyButtonLight style={styles.upload} onPress={screen.choosePhoto}>
              {translate('edit_profile.upload')}
            </SkyButtonLight>
          </View>
          <Card style={styles.details}>
            <AppText font="base16PoppinsSemiBold">{translate('edit_profile.detail')}</AppText>
            <DetailRow label={translate('name')} value={user?.full_name} onPress={screen.editName} />
            <DetailRow
              label={translate('telp')}
              value={user?.phone_number}
              action={screen.phoneNeedsVerification ? 'Verifikasi' : undefined}
              onPress={screen.editPhone}
            />
            <DetailRow label={translate('email')} value={user?.email} onPress={screen.editEmail} />
          </Card>
        </ScrollArea>
      )}
      <VerifyBottomSheet {...screen.sheetProps} />
      <AlertMessage ref={screen.toastRef} />
      <MessageDialog ref={screen.dialogRef} />
      <LoadingModal visible={screen.isWaiting} />
    </Container>
  );
}

/**
 * The fixed width and height of the upload button do not grow with its translated text, so a
 * longer wording has to fit in 110 by 34.
 */
const styles = StyleSheet.create({
  body: { gap: theme.space.xl, padding: theme.space.medium },
  photo: { alignItems: 'center', gap: theme.space.medium },
  upload: { width: 110, height: 34 },
  details: { padding: theme.space.large, paddingBottom: theme.space.xxl },
});
