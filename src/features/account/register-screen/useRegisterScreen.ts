/*
 * Holds the state of the registration form and carries out the sign-up. A submit checks every
 * field, sends the values and waits for the sign-up hook to report. Success closes the screen; a
 * failure is sorted by its code into a refusal under a field, the alert about a duplicate address
 * or a plain alert. The error codes for fields are the keys of the map, so these must stay as the
 * service spells them.
 */
import { useRef, useState } from 'react';
import { useDebounce } from '@/components/hooks/useDebounce';
import { useMessageDialog } from '@/components/hooks/useMessageDialog';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import type { InputTextHandle } from '@/components/inputs/InputText';
import { CognitoErrorCode, CognitoHostUIErrorCode } from '@/core/errors/errorCodes';
import { emailError, fullNameError, passwordError, phoneError } from '@/features/account/fieldRules';
import { checkAll, useFormField } from '@/features/account/useFormField';
import { showAlertEmailDuplicate } from '@/features/member/alertPresets';
import { useSignUp } from '@/features/member/useSignIn';
import { translate } from '@/i18n/translator';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { cookies } from '@/platform/cookies';
import { keyboard } from '@/platform/keyboard';

/** A field cannot take the focus until the dialog over it has gone. */
const FOCUS_DELAY_MS = 250;

/** A password that does not open the account shows that it is another customer's. */
const REFUSED_AS_DUPLICATE: string[] = [
  CognitoErrorCode.EmailDuplicate,
  CognitoErrorCode.IncorrectUsernameOrPassword,
];

export function useRegisterScreen() {
  const navigation = useAppNavigation();
  const whenInFront = useWhenInFront();
  // Only the ref is needed, as showFailure builds its alerts itself.
  const [dialogRef] = useMessageDialog();
  const emailInput = useRef<InputTextHandle>(null);
  const focusEmailSoon = useDebounce(() => emailInput.current?.onFocus(), FOCUS_DELAY_MS);

  const fullName = useFormField(fullNameError);
  const email = useFormField(emailError);
  const phone = useFormField(phoneError);
  const password = useFormField(passwordError);
  const [newsletter, setNewsletter] = useState(false);
  // Under the names by which the identity service refuses them.
  const fields = new Map(Object.entries({ NAME: fullName, EMAIL: email, PHONE: phone, PASSWORD: password }));

  const [signUp, { isLoadingSignUp }] = useSignUp({
    // Goes back by way of whenInFront, because the answer may come while another screen covers
    // this one.
    onSuccess: () => whenInFront(navigation.goBack),
    onError: showFailure,
  });

  function openSignInForm() {
    // Goes to BERANDA first, so that the sign-in form is opened from there and not from the
    // registration.
    navigation.navigate('BERANDA');
    navigation.navigate('LoginScreen', { quickLogin: true });
  }

  function showFailure(code: string, message: string) {
    // For the code PHONE this finds the phone field, whose refusal gets a second line with a hint;
    // EMAIL shows the message as it came. Any code that is no key yields undefined and falls
    // through to the alerts.
    const refusedField = fields.get(code);
    if (refusedField === phone) phone.refuse(`${message}\n${translate('register.own_phone')}`);
    else if (refusedField) refusedField.refuse(message);
    else if (REFUSED_AS_DUPLICATE.includes(code)) {
      // The alert gets two ways on: to the sign-in form, or back to the e-mail input after the
      // delay.
      showAlertEmailDuplicate(dialogRef, openSignInForm, focusEmailSoon);
    } else if (message) {
      // After this one code, the alert's button also clears all cookies; otherwise it has no
      // handler of its own. A failure that gets this far without a message shows nothing.
      const onClick =
        code === CognitoHostUIErrorCode.InvalidGrant ? () => void cookies.clearAll() : undefined;
      dialogRef.current?.showAlert({ message, positiveButton: { name: translate('ok'), onClick } });
    }
  }

  function submit() {
    // The loading test comes first, so a press during a running sign-up neither checks the fields
    // nor sends a second request. The map's values are the same four field objects, so all their
    // errors show together.
    if (isLoadingSignUp || !checkAll(...fields.values())) return;
    keyboard.dismiss();
    signUp({
      full_name: fullName.value,
      email: email.value,
      phone_number: phone.value,
      password: password.value,
      newsletter,
    });
  }

  return {
    fullName,
    email,
    phone,
    password,
    newsletter,
    toggleNewsletter: () => setNewsletter(!newsletter),
    isSubmitting: isLoadingSignUp,
    submit,
    emailInput,
    dialogRef,
  };
}
