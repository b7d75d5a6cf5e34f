/*
 * Binds text inputs to a form field, which supplies the value and error and takes each change. The
 * e-mail and phone inputs build on the plain one and clean the typed text before it reaches the
 * field.
 */
import { InputText, type InputTextProps } from '@/components/inputs/InputText';
import { toPhoneNumber, withoutBlanks } from '@/components/inputs/typedText';
import { translate } from '@/i18n/translator';
import type { FormField } from './useFormField';

type Props = InputTextProps & { field: FormField };

/**
 * The caller's props are spread last and win over the defaults. That is how the two inputs below
 * replace onChangeText with their own.
 */
export function FieldInput({ field, ...props }: Props) {
  return (
    <InputText
      value={field.value}
      error={field.error}
      onChangeText={field.change}
      autoCapitalize="none"
      {...props}
    />
  );
}

export function EmailInput({ field, ...props }: Props) {
  return (
    <FieldInput
      field={field}
      onChangeText={(text) => field.change(withoutBlanks(text))}
      label="Email"
      hint={translate('login.example_login')}
      keyboardType="email-address"
      autoComplete="email"
      autoCorrect={false}
      {...props}
    />
  );
}

/**
 * The former value goes along with the new text, so the conversion can compare the two.
 */
export function PhoneInput({ field, ...props }: Props) {
  return (
    <FieldInput
      field={field}
      onChangeText={(text) => field.change(toPhoneNumber(text, field.value))}
      hint={translate('register.phone')}
      keyboardType="phone-pad"
      {...props}
    />
  );
}
