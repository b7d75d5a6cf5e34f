import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkyButton } from '@/components/buttons/SkyButton';
import { ErrorView } from '@/components/feedback/ErrorView';
import { InputText, type InputTextHandle } from '@/components/inputs/InputText';
import { TextLink } from '@/features/account/TextLink';
import { translate } from '@/i18n/translator';
import { Metrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import type { LoginFormState } from './useLoginForm';

interface Props {
  form: LoginFormState;
  onForgotPassword: () => void;
}

export function LoginForm({ form, onForgotPassword }: Props) {
  const passwordInput = useRef<InputTextHandle>(null);
  return (
    <View>
      <InputText
        testID="txtEmail"
        label="Email"
        hint={translate('login.example_login')}
        value={form.email.value}
        error={form.email.error}
        editable={!form.isSubmitting}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        returnKeyType="next"
        onChangeText={form.email.change}
        onSubmitEditing={() => passwordInput.current?.onFocus()}
      />
      <InputText
        ref={passwordInput}
        testID="txtPassword"
        type="password"
        label="Password"
        value={form.password.value}
        error={form.password.error}
        editable={!form.isSubmitting}
        autoComplete="current-password"
        returnKeyType="done"
        onChangeText={form.password.change}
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
