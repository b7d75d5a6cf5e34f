/*
 * Puts the account tab together: header, menu and footer in a scroll area that can be pulled to
 * refresh, and over them the messages and modals. useAccountTab supplies the state and the
 * actions, while the other hooks cover the result of an activation, the way to the login and the
 * refresh alert. A single modal value decides which question shows, so the logout and verification
 * modals cannot both be visible.
 */
import { StyleSheet, View } from 'react-native';
import { AlertDialog } from '@/components/dialogs/AlertDialog';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { Snackbar } from '@/components/dialogs/Snackbar';
import { Container } from '@/components/layout/Container';
import { ScrollArea } from '@/components/lists/ScrollArea';
import { TextLink } from '@/features/account/TextLink';
import { useMemberEmail } from '@/features/account/useMemberEmail';
import { VersionLine } from '@/features/account/VersionLine';
import { translate } from '@/i18n/translator';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { AccountMenu } from './AccountMenu';
import { EmailVerificationModal, LogoutModal } from './accountModals';
import { ProfileHeader } from './ProfileHeader';
import { useAccountTab } from './useAccountTab';
import { useActivationResult } from './useActivationResult';
import { useLoginAfterLogout } from './useLoginAfterLogout';
import { useRefreshAlert } from './useRefreshAlert';

export function AkunSayaScreen() {
  const { navBarPaddingTop } = useBarMetrics();
  const tab = useAccountTab();
  const email = useMemberEmail();
  const activation = useActivationResult();
  // 'leaving' marks a logout confirmed here, whose own callback in useAccountTab opens the login.
  // The hook is told of it so that it does not navigate a second time.
  useLoginAfterLogout(tab.modal === 'leaving');
  // Passes on whether a pull is under way, since a failed profile load is reported only then. The
  // returned ref must reach the AlertDialog below, or showAlert has no target.
  const alertRef = useRefreshAlert(tab.refresh.refreshing);

  return (
    <Container>
      <ScrollArea {...tab.refresh} progressViewOffset={navBarPaddingTop}>
        <ProfileHeader user={tab.user} photo={tab.photo} />
        <AccountMenu tab={tab} />
        <View style={styles.footer}>
          <TextLink onPress={tab.askLogout}>{translate('my_account.log_out')}</TextLink>
          <VersionLine />
          <TextLink onPress={() => tab.openShopPage('terms')}>{translate('navigation.term')}</TextLink>
        </View>
      </ScrollArea>

      <Snackbar visible={activation.isSnackbarShown} message={translate('account_active')} />
      <LogoutModal
        visible={tab.modal === 'logout' || tab.modal === 'leaving'}
        isBusy={tab.modal === 'leaving'}
        onPressModal={tab.closeModal}
        onPressLogout={tab.logout}
      />
      <EmailVerificationModal
        visible={tab.modal === 'verification'}
        email={email}
        onPressModal={tab.closeModal}
        onPressResendEmail={tab.startVerification}
      />
      <AlertDialog ref={alertRef} />
      <MessageDialog ref={activation.dialogRef} />
      <AlertMessage ref={tab.toastRef} addSafeArea={false} />
    </Container>
  );
}

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: theme.space.large,
    paddingTop: theme.space.small,
    paddingBottom: theme.space.xxl,
  },
});
