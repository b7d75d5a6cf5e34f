/*
 * Takes an e-mail address and has a link for a new password mailed to it. A press checks the
 * field, and only a valid address reaches the request hook. The hook later reports either the
 * address it used, for the confirming alert, or a message for the error dialog; both appear in the
 * dialog that the form page holds.
 */
import { StyleSheet } from 'react-native';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { AppText } from '@/components/text/AppText';
import { FormPage } from '@/features/account/FormPage';
import { emailError } from '@/features/account/fieldRules';
import { EmailInput } from '@/features/account/formInputs';
import { useFormField } from '@/features/account/useFormField';
import { showAlertEmailSend } from '@/features/member/alertPresets';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { theme } from '@/theme/theme';
import { useForgotPassword } from './passwordHooks';

export function ForgotPasswordScreen() {
  const navigation = useAppNavigation();
  const [dialogRef, showError] = useMessageDialog();
  const email = useFormField(emailError);
  const [requestLink, { isLoadingForgotPassword }] = useForgotPassword(
    (sentTo) => showAlertEmailSend(dialogRef, sentTo, navigation.goBack),
    (message) => showError('', message),
  );

  function submit() {
    // A failed check also makes the field show its error, so the press is not left unexplained.
    if (email.check()) requestLink({ email: email.value });
  }

  return (
    <FormPage
      title="Atur Ulang Password"
      submitLabel={translate('forgot_password.sent')}
      fields={[email]}
      isSubmitting={isLoadingForgotPassword}
      onSubmit={submit}
      dialogRef={dialogRef}
    >
      <AppText lineHeight={21} style={styles.intro}>
        {translate('forgot_password.input')}
      </AppText>
      <EmailInput
        field={email}
        hint={translate('forgot_password.example_forgot')}
        editable={!isLoadingForgotPassword}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  intro: { marginBottom: theme.space.large },
});
