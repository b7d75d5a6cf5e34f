/*
 * Puts the login page together from its parts and passes each the state and handlers it needs from
 * useLoginScreen. One flag switches the body between the choice of signing in or up and the form
 * itself. The modals and the dialog stand outside the scrolling content, so they do not depend on
 * which of the two is shown.
 */
import { StyleSheet, View } from 'react-native';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { UpdateModal } from '@/components/dialogs/UpdateModal';
import { LoadingModal } from '@/components/feedback/loaders';
import { Container } from '@/components/layout/Container';
import { Content } from '@/components/layout/Content';
import { theme } from '@/theme/theme';
import { LoginChoice } from './LoginChoice';
import { LoginFooter } from './LoginFooter';
import { LoginForm } from './LoginForm';
import { LoginHeader } from './LoginHeader';
import { MaintenanceModal } from './MaintenanceModal';
import { SignUpPrompt } from './SignUpPrompt';
import { SocialMediaButton } from './SocialMediaButton';
import { useLoginScreen } from './useLoginScreen';

/**
 * The form's state lives in the hook and not in LoginForm, so sign-in results can reach it
 * whatever the body shows. The second way to sign up appears only with the form, since LoginChoice
 * already has a button for it. The social buttons are there in both cases.
 */
export function LoginScreen() {
  const login = useLoginScreen();
  return (
    <Container>
      <Content contentContainerStyle={styles.page}>
        <LoginHeader onClose={login.close} />
        <View style={styles.body}>
          {login.isFormShown ? (
            <LoginForm form={login.form} onForgotPassword={login.openForgotPassword} />
          ) : (
            <LoginChoice onSignIn={login.showForm} onSignUp={login.openRegistration} />
          )}
          <SocialMediaButton providers={login.socialProviders} onPress={login.signInWith} />
          {login.isFormShown && <SignUpPrompt onSignUp={login.openRegistration} />}
        </View>
        <LoginFooter onOpenPage={login.openShopPage} onOpenPrivacyPolicy={login.openPrivacyPolicy} />
      </Content>

      <MaintenanceModal visible={login.isMaintenance} />
      <UpdateModal visible={login.isUpdateRequired} onPressAction={login.openStore} />
      <MessageDialog ref={login.dialogRef} isForEveryScreen />
      <LoadingModal visible={login.isFinishingSocialSignIn} />
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  body: { flexGrow: 1, gap: theme.space.xxl, paddingHorizontal: theme.space.xxl },
});
