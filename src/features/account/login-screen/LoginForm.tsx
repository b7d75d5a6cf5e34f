/*
 * Shows the e-mail and password inputs with the refusal text, the link for a forgotten password
 * and the submit button. Values, errors and the submitting state all belong to the form object
 * passed in, so they outlive this component if it is unmounted. The only thing kept here is a ref
 * for moving the focus.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { ErrorView } from '@/components/feedback/ErrorView';
import type { InputTextHandle } from '@/components/inputs/InputText';
import { EmailInput, FieldInput } from '@/features/account/formInputs';
import { TextLink } from '@/features/account/TextLink';
import { translate } from '@/i18n/translator';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { LoginFormState } from './useLoginForm';

interface Props {
  form: LoginFormState;
  onForgotPassword: () => void;
}

/**
 * Both inputs are locked while a sign-in runs, so the values on screen stay the ones that were
 * sent. The keyboard's next key moves from e-mail to password, and its done key submits. That key
 * is not bound by the button's disabled state, so form.submit has to check for itself whether it
 * may run.
 */
export function LoginForm({ form, onForgotPassword }: Props) {
  const passwordInput = useRef<InputTextHandle>(null);
  return (
    <View>
      <EmailInput
        testID="txtEmail"
        field={form.email}
        editable={!form.isSubmitting}
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.onFocus()}
      />
      <FieldInput
        ref={passwordInput}
        testID="txtPassword"
        type="password"
        label="Password"
        field={form.password}
        editable={!form.isSubmitting}
        autoComplete="current-password"
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
      <ErrorView message={form.refusal} style={styles.refusal} />
      <TextLink testID="btnForgotPassword" style={styles.forgotPassword} onPress={onForgotPassword}>
        {translate('login.forgot')}
      </TextLink>
      <SkyButton
        testID="btnSignIn"
        disabled={!form.canSubmit}
        loading={form.isSubmitting}
        style={styles.submit}
        onPress={form.submit}
      >
        {translate('navigation.masuk')}
      </SkyButton>
    </View>
  );
}

const styles = StyleSheet.create({
  refusal: { marginBottom: theme.space.medium },
  forgotPassword: { alignSelf: 'flex-end' },
  submit: { height: Metrics.button.height, marginTop: theme.space.large },
});
