/*
 * Decides which error, as a translation key, belongs to each field of the address form.
 * `typingError` judges one field during input and is lenient, while `validateAddress` judges the
 * whole form on saving; both rest on `errorOf` and the `CHECKS` table. The mode changes the
 * outcome: dropship adds the shipper's fields, and without pin point the text must also fit the
 * lines of `splitAddress`.
 */
import { validate } from '@/components/inputs/validate';
import type { TranslationKey } from '@/i18n/translator';
import { type AddressForm, postalCodeOf } from './addressForm';
import { splitAddress } from './splitAddress';

export const MAX_NAME_LENGTH = 50;

/**
 * 132 is the sum of the three line widths in `splitAddress`, 36 + 48 + 48. Staying below it does
 * not prove that the text fits, because words are not broken.
 */
export const addressTextLimit = (isPinPoint: boolean) => (isPinPoint ? 180 : 132);

export type TextField =
  'receiver' | 'telephone' | 'text' | 'postalCode' | 'shipperName' | 'shipperPhoneNumber';

/**
 * A key may be present with the value undefined, which means no error. Test the values, not the
 * keys.
 */
export type FormErrors = Partial<Record<TextField | 'region', TranslationKey>>;

export interface FormMode {
  isDropship: boolean;
  isPinPoint: boolean;
}

interface Check {
  /**
   * Only asked about text that is not blank, and only the truthiness of its result counts.
   */
  isValid: (value: string) => unknown;
  empty: TranslationKey;
  invalid: TranslationKey;
}

const isPlainText = (value: string) => validate('address', value);
const isPhoneNumber = (value: string) => validate('phone_number', value) && validate('phone_max', value);

const CHECKS: Record<TextField, Check> = {
  receiver: {
    isValid: isPlainText,
    empty: 'address.full_name_error_message',
    invalid: 'address.full_name_invalid_error_message',
  },
  telephone: {
    isValid: isPhoneNumber,
    empty: 'address.phone_number_error_message',
    invalid: 'address.phone_number_invalid_error_message',
  },
  text: {
    isValid: isPlainText,
    empty: 'address.top_error_message',
    invalid: 'address.top_invalid_error_message',
  },
  postalCode: {
    isValid: (value) => validate('postal_code', value),
    empty: 'address.postal_code_error_message',
    invalid: 'address.postal_code_invalid_error_message',
  },
  shipperName: {
    isValid: isPlainText,
    empty: 'address.shipper_full_name_error_message',
    invalid: 'address.shipper_full_name_invalid_error_message',
  },
  shipperPhoneNumber: {
    isValid: isPhoneNumber,
    empty: 'address.shipper_phone_number__error_message',
    invalid: 'address.shipper_phone_number_invalid_error_message',
  },
};

/**
 * Same rule as the normal receiver, with messages of its own for a dropship order.
 */
const DROPSHIP_RECEIVER: Check = {
  isValid: isPlainText,
  empty: 'address.receiver_full_name_error_message',
  invalid: 'address.receiver_full_name_invalid_error_message',
};

function errorOf(field: TextField, value: string, { isDropship }: FormMode): TranslationKey | undefined {
  const check = field === 'receiver' && isDropship ? DROPSHIP_RECEIVER : CHECKS[field];
  // Blank text counts as empty, so '  ' gets the `empty` message and never reaches `isValid`.
  if (!value.trim()) return check.empty;
  return check.isValid(value) ? undefined : check.invalid;
}

export const isPhone = (field: TextField) => field === 'telephone' || field === 'shipperPhoneNumber';

/** Phones, and names that are still empty, are only judged on saving. */
export function typingError(field: TextField, value: string, mode: FormMode): TranslationKey | undefined {
  if (isPhone(field)) return undefined;
  const isName = field === 'receiver' || field === 'shipperName';
  // Only names are spared while blank; clearing the address text or a typed postal code shows its
  // `empty` error at once.
  return isName && !value.trim() ? undefined : errorOf(field, value, mode);
}

export function validateAddress(form: AddressForm, mode: FormMode): FormErrors {
  // A blank text is whole, since it has no words to lose, and so falls through to the `empty`
  // message of `errorOf`.
  const losesWords = !mode.isPinPoint && !splitAddress(form.text).isWhole;
  return {
    receiver: errorOf('receiver', form.receiver, mode),
    telephone: errorOf('telephone', form.telephone, mode),
    text: losesWords ? 'address.top_too_long_error_message' : errorOf('text', form.text, mode),
    region: form.region ? undefined : 'address.region_error_message',
    postalCode: errorOf('postalCode', postalCodeOf(form), mode),
    ...(mode.isDropship && {
      shipperName: errorOf('shipperName', form.shipperName, mode),
      shipperPhoneNumber: errorOf('shipperPhoneNumber', form.shipperPhoneNumber, mode),
    }),
  };
}
