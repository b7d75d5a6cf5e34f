/*
 * Holds the state of the login form: two checked fields, whether a sign-in is running, and the
 * text of the last refusal. Submitting locks the form and hands over the credentials; the owner
 * must call fail to unlock it, as nothing here does so after a success.
 */
import { useState } from 'react';
import { emailError, passwordError } from '@/features/account/fieldRules';
import { checkAll, type FormField, useFormField } from '@/features/account/useFormField';
import { keyboard } from '@/platform/keyboard';

export type LoginFormState = ReturnType<typeof useLoginForm>;

export function useLoginForm(signIn: (credentials: { username: string; password: string }) => void) {
  const email = useFormField(emailError);
  const password = useFormField(passwordError);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [refusal, setRefusal] = useState<string>();

  // Typing in either field removes the refusal, since it spoke of the credentials as they were
  // sent.
  const clearingRefusal = (field: FormField): FormField => ({
    ...field,
    change(value) {
      field.change(value);
      setRefusal(undefined);
    },
  });

  // The submitting check comes first, so a second press during a sign-in sends nothing.
  function submit() {
    if (isSubmitting || !checkAll(email, password)) return;
    keyboard.dismiss();
    setIsSubmitting(true);
    signIn({ username: email.value, password: password.value });
  }

  /** Hands the form back to the customer, with the text to show under its fields, if any. */
  function fail(message: string | undefined) {
    setIsSubmitting(false);
    setRefusal(message);
  }

  return {
    email: clearingRefusal(email),
    password: clearingRefusal(password),
    refusal,
    isSubmitting,
    canSubmit: !isSubmitting && !email.error && !password.error,
    submit,
    fail,
  };
}
