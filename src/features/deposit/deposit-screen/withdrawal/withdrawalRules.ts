import { validate } from '@/components/inputs/validate';
import { translate } from '@/i18n/translator';

/** What a field that was left empty shows. It counts as not filled. */
export const FILLER = 'Input';

const isFilled = (text: string) => text !== '' && text !== FILLER;

export function ownerError(text: string): string {
  if (!isFilled(text)) return translate('deposit.withdraw_account_name_errror');
  return validate('full_name', text) ? '' : translate('deposit.withdraw_account_name_invalid');
}

export function accountNumberError(text: string): string {
  if (!isFilled(text)) return translate('deposit.withdraw_account_number_error');
  return validate('number', text) ? '' : translate('deposit.withdraw_account_number_invalid');
}
