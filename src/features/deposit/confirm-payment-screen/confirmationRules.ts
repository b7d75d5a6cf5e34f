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

export const withoutGrouping = (text: string) => text.replaceAll('.', '');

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
