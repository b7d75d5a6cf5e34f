/*
 * Lays out the registration form: name, e-mail, phone, password and the newsletter choice. Values,
 * checks, sending and failures live in useRegisterScreen; this component binds them to inputs and
 * adds the way the focus travels. The fields are also handed to the form page together with the
 * submit function and the dialog's ref.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InputTextHandle } from '@/components/inputs/InputText';
import { CheckBox3 } from '@/components/selection/CheckBox3';
import { AppText } from '@/components/text/AppText';
import { FormPage } from '@/features/account/FormPage';
import { EmailInput, FieldInput, PhoneInput } from '@/features/account/formInputs';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { useRegisterScreen } from './useRegisterScreen';

export function RegisterScreen() {
  const form = useRegisterScreen();
  // This ref and the next serve only the keyboard's next key. The one for the e-mail input comes
  // from the hook, which also has to focus it after the alert about a duplicate address.
  const phoneInput = useRef<InputTextHandle>(null);
  const passwordInput = useRef<InputTextHandle>(null);
  // Locks the four text inputs while a sign-up is running, so the visible values stay those that
  // were sent.
  const editable = !form.isSubmitting;

  // The next key leads from name to e-mail, phone and password, where the keyboard offers done
  // instead. The newsletter's label toggles the choice just as its box does, which gives a larger
  // area to press.
  return (
    <FormPage
      title={translate('navigation.daftar')}
      submitLabel={translate('navigation.daftar')}
      fields={[form.fullName, form.email, form.phone, form.password]}
      isSubmitting={form.isSubmitting}
      onSubmit={form.submit}
      dialogRef={form.dialogRef}
    >
      <FieldInput
        field={form.fullName}
        label={translate('register.fullName')}
        editable={editable}
        autoComplete="name"
        returnKeyType="next"
        onSubmitEditing={() => form.emailInput.current?.onFocus()}
      />
      <EmailInput
        ref={form.emailInput}
        field={form.email}
        editable={editable}
        returnKeyType="next"
        onSubmitEditing={() => phoneInput.current?.onFocus()}
      />
      <PhoneInput
        ref={phoneInput}
        field={form.phone}
        label={translate('phone')}
        editable={editable}
        returnKeyType="next"
        onSubmitEditing={() => passwordInput.current?.onFocus()}
      />
      <FieldInput
        ref={passwordInput}
        field={form.password}
        type="password"
        label="Password"
        hint={translate('register.password')}
        editable={editable}
        autoComplete="new-password"
        returnKeyType="done"
      />
      <View style={styles.newsletter}>
        <CheckBox3
          accessibilityLabel={translate('register.subscribe')}
          status={form.newsletter ? 'checked' : 'unchecked'}
          size={22}
          color={Colors.orange500}
          onPress={form.toggleNewsletter}
        />
        <AppText suppressHighlighting onPress={form.toggleNewsletter}>
          {translate('register.subscribe')}
        </AppText>
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  newsletter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.small,
    marginBottom: theme.space.large,
  },
});
