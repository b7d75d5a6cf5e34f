/*
 * Has a signed-in member's password link mailed to the address of the account. Nothing is typed
 * here: the address comes from a hook, is shown in the text and goes into the request on a press.
 * The outcome returns through the listener, as an alert naming the address or as an error dialog.
 */
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { Picture } from '@/components/media/Picture';
import { AppText } from '@/components/text/AppText';
import { Span } from '@/components/text/Span';
import { useMemberEmail } from '@/features/account/useMemberEmail';
import { showAlertEmailSend } from '@/features/member/alertPresets';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Images } from '@/theme/Images';
import { theme } from '@/theme/theme';
import { useChangePassword } from './passwordHooks';

export function UbahPasswordScreen() {
  const navigation = useAppNavigation();
  // Only the body waits for this flag; the header and the dialog are rendered from the start, so
  // the dialog's ref does not depend on it.
  const { isScreenReady } = useBaseScreen('UbahPasswordScreen');
  const [dialogRef, showError] = useMessageDialog();
  const email = useMemberEmail();
  // Unlike the hook for a forgotten password, this one reports as soon as the request ends,
  // without the half second of delay.
  const [requestLink, { isLoadingChangePassword }] = useChangePassword({
    // The hook remembers the address at the press, so the alert names the one that was used even
    // if the account's address has changed since.
    onSuccess: (sentTo) => showAlertEmailSend(dialogRef, sentTo, navigation.goBack),
    onError: showError,
  });

  return (
    <Container>
      <CustomHeader title={translate('navigation.change_password')} />
      {isScreenReady && (
        <View style={styles.body}>
          <Picture source={Images.emailLock} size={60} />
          <AppText align="center" lineHeight={21}>
            {translate('change_password.info')}
            <Span face="OpenSansBold">{email}</Span>
          </AppText>
          <SkyButton
            loading={isLoadingChangePassword}
            style={styles.send}
            onPress={() => requestLink({ email })}
          >
            {translate('send_email')}
          </SkyButton>
        </View>
      )}
      <MessageDialog ref={dialogRef} />
    </Container>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: theme.space.xl, padding: theme.space.xxl },
  send: { minWidth: 120, paddingHorizontal: theme.space.medium },
});
