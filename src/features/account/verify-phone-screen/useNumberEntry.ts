import { useState } from 'react';
import { toPhoneNumber } from '@/components/inputs/typedText';
import { validate } from '@/components/inputs/validate';
import { phoneError } from '@/features/account/fieldRules';
import { translate } from '@/i18n/translator';
import { keyboard } from '@/platform/keyboard';
import { useValidatePhoneNumber } from './otpViewModels';

export type NumberEntryState = ReturnType<typeof useNumberEntry>;

/** The typed number. `onAccepted` runs when the shop has no objection to it. */
export function useNumberEntry(onAccepted: () => void) {
  const [value, setValue] = useState('');
  const [error, setError] = useState<string>();
  const [askShop, { loading }] = useValidatePhoneNumber({
    onSuccess: ({ success }) => (success ? onAccepted() : setError(translate('verify_phone.number_refused'))),
    onError: ({ message }) => setError(message),
  });

  function change(text: string) {
    const number = toPhoneNumber(text, value);
    setValue(number);
    setError(validate('phone_max', number) ? undefined : translate('verify_phone.error_max_phone_number'));
  }

  function submit() {
    const problem = phoneError(value);
    setError(problem);
    if (problem) return;
    keyboard.dismiss();
    askShop({ requestBody: { phoneNumber: value } });
  }

  return {
    value,
    error,
    change,
    canSubmit: validate('phone_min', value),
    isSubmitting: Boolean(loading),
    submit,
  };
}
