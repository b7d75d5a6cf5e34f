/*
 * Checks single form values and turns the first broken rule into a translated text. The order of
 * the checks decides which text appears, and emptiness has a text of its own.
 */
import { validate } from '@/components/inputs/validate';
import { translate } from '@/i18n/translator';

// Each rule gives the text to show under its field, or nothing for a valid value.

export function emailError(email: string): string | undefined {
  if (!email) return translate('validation.email_empty');
  if (!validate('email', email)) return translate('validation.email_format');
  return undefined;
}

export function passwordError(password: string): string | undefined {
  if (!password) return translate('validation.password_empty');
  if (!validate('password_min', password)) return translate('validation.password_min_length');
  if (!validate('password_max', password)) return translate('validation.password_max_length');
  return undefined;
}

/**
 * Only the empty string is refused; a name of blanks alone passes.
 */
export const fullNameError = (name: string) => (name ? undefined : translate('validation.full_name_empty'));

/** Takes a number of any length. */
export function phoneFormatError(phone: string): string | undefined {
  if (!phone) return translate('validation.phone_number_empty');
  if (!validate('phone_number', phone)) return translate('validation.phone_number_format');
  return undefined;
}

/**
 * Length is judged before format, so '081234567' with its 9 digits is called too short. An empty
 * number skips the minimum check, so that phoneFormatError can report it as empty rather than
 * short.
 */
export function phoneError(phone: string): string | undefined {
  if (phone && !validate('phone_min', phone)) return translate('validation.phone_number_min');
  if (!validate('phone_max', phone)) return translate('validation.phone_number_max');
  return phoneFormatError(phone);
}
