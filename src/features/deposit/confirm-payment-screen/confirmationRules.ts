import { validate } from '@/components/inputs/validate';
import { IDPaymentRule } from '@/config/constants';
import { translate } from '@/i18n/translator';
import type { PaymentRule } from '@/state/checkout/payment';

export interface TransferBank {
  Id: number | string;
  Name: string;
}

export const transferBanksOf = (rules: readonly PaymentRule[] = []): TransferBank[] =>
  rules
    .filter((rule) => rule.IDPaymentRule === IDPaymentRule.DEFAULT_PAYMENT)
    .flatMap(({ methods }) => methods.map(({ IDBank, Name }) => ({ Id: IDBank, Name })));

/**
 * Also takes the currency and the cents off a pasted "Rp 1.500.000,00" or "1500000.00". Two texts have none: "1.500.00"
 * has just lost its last digit, and "150,00" is about to become "150,000".
 */
export const withoutGrouping = (text: string) =>
  text
    .replace(/\s/g, '')
    .replace(/^(rp.*|\d{4,})\.00$/i, '$1')
    .replace(/^([^,]{4,}),00$/, '$1')
    .replace(/^rp/i, '')
    .replaceAll('.', '');

export const withGrouping = (text: string) => withoutGrouping(text).replace(/\B(?=(\d{3})+(?!\d))/g, '.');

/** Any run of digits passes, 0 too: the shop compares it with the order. */
export function amountErrorOf(text: string): string | undefined {
  const digits = withoutGrouping(text);
  if (!digits) return translate('confirm_payment.total_payment_error');
  return validate('number', digits) ? undefined : translate('confirm_payment.total_payment_error_invalid');
}

export function emailErrorOf(email: string): string | undefined {
  if (!email) return translate('confirm_payment.email_error');
  return validate('email', email) ? undefined : translate('confirm_payment.email_invalid');
}
