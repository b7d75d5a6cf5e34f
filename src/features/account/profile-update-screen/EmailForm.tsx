/*
 * Changes a member's e-mail address, which takes the current password as well. Both fields are
 * checked before the update is sent, and the outcome hook either closes the screen, puts a refusal
 * under the field it concerns or opens the dialog.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { InputTextHandle } from '@/components/inputs/InputText';
import { AppText } from '@/components/text/AppText';
import { GraphQLErrorCode } from '@/core/errors/errorCodes';
import { FormPage } from '@/features/account/FormPage';
import { emailError, passwordError } from '@/features/account/fieldRules';
import { EmailInput, FieldInput } from '@/features/account/formInputs';
import { checkAll, useFormField } from '@/features/account/useFormField';
import { useProfileUpdateEmail } from '@/features/member/useProfileUpdate';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { useUpdateOutcome } from './useUpdateOutcome';

/**
 * The current address is only displayed above the form; the field for the new one starts empty.
 */
export function EmailForm({ currentEmail }: { currentEmail?: string }) {
  // Lets the keyboard's next key in the e-mail field move the focus on to the password.
  const passwordInput = useRef<InputTextHandle>(null);
  const email = useFormField(emailError);
  const password = useFormField(passwordError);
  // Says which field answers for which error code: a wrong password is shown under the password,
  // an invalid value under the address. A code that is not listed here ends up in the dialog.
  const [listener, dialogRef] = useUpdateOutcome({
    [GraphQLErrorCode.ValidationError]: email,
    [GraphQLErrorCode.WrongPassword]: password,
  });
  const [updateEmail, { isLoadingUpdateEmail }] = useProfileUpdateEmail(listener);

  function submit() {
    // checkAll checks both fields even if the first one fails, so an invalid address and an
    // invalid password are reported by the same press.
    if (checkAll(email, password)) void updateEmail({ email: email.value, password: password.value });
  }

  return (
    <FormPage
      title="Ubah Email"
      submitLabel={translate('change_email')}
      fields={[email, password]}
      isSubmitting={isLoadingUpdateEmail}
      onSubmit={submit}
      dialogRef={dialogRef}
    >
      <AppText color={Colors.black500}>{translate('logged_email')}</AppText>
      <AppText font="base14Bold" style={styles.currentEmail}>
        {currentEmail}
      </AppText>
      <EmailInput
        field={email}
        label={translate('new_email')}
        editable={!isLoadingUpdateEmail}
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.onFocus()}
      />
      <FieldInput
        ref={passwordInput}
        field={password}
        type="password"
        label={translate('password')}
        editable={!isLoadingUpdateEmail}
        autoComplete="current-password"
        returnKeyType="done"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  currentEmail: { marginTop: theme.space.xxs, marginBottom: theme.space.xl },
});
