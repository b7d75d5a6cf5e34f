import { MINIMUM_BANK_TRANSFER } from '@/config/constants';
import { amountToPay, type Charges, surchargesOf } from '@/features/checkout/charges';
import type { PaymentShare } from '@/features/checkout/PaymentShare';
import type { CheckoutPaymentParams } from '@/navigation/params/checkout';
import type { InvoiceInformation } from '@/state/checkout/kordaviInfo';

type Purchase = Pick<CheckoutPaymentParams, 'shippingMethod' | 'total' | 'totalBiayaPengiriman' | 'shown'>;

export function costsOf(
  { shippingMethod, total, totalBiayaPengiriman, shown }: Purchase,
  insurance: InvoiceInformation['insurance_information'],
) {
  const rows: Charges = {
    totalAmount: total,
    shippingAmount: totalBiayaPengiriman,
    ...surchargesOf(shippingMethod, insurance),
    voucherDiscount: shown.voucher?.discount ?? 0,
  };
  return { rows, amountToPay: amountToPay(rows) };
}

/**
 * Beside the deposit, a transfer is never below the minimum. When that is more than the whole amount, the
 * deposit's share is negative: the excess comes back as deposit.
 */
export function splitPayment(amount: number, balance: number, useDeposit: boolean): PaymentShare[] {
  if (!useDeposit) return [{ means: 'Bank', amount }];
  if (amount <= balance) return [{ means: 'Deposit', amount }];
  const transfer = Math.max(amount - balance, MINIMUM_BANK_TRANSFER);
  return [
    { means: 'Deposit', amount: amount - transfer },
    { means: 'Bank', amount: transfer },
  ];
}
