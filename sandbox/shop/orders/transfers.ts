/*
 * Checks a member's report of a bank transfer and hands it to `confirmTransfer` in typed form. The
 * order is looked up first, for this member, then the bank, then the text fields.
 */
import { PAYMENT_RULES } from '../banks';
import type { Member } from '../members';
import { ShopError } from '../ShopError';
import type { Shop } from '../shop';
import { confirmTransfer } from './lifecycle';
import { requireOrder } from './orders';

/** A member's report of a transfer, as it was sent. */
type TransferReport = Partial<
  Record<'invoice_code' | 'email' | 'bank_id' | 'total_payment' | 'transaction_date' | 'note', unknown>
>;

const TRANSFER_RULE = 1;

const invalid = (message: string) => new ShopError('PAYMENT_CONFIRMATION_INVALID', message);

/**
 * Refuses anything but a string, so a total sent as the number 50000 fails while "50000" passes.
 */
function requireText(value: unknown, form: RegExp, refusal: string): string {
  if (typeof value === 'string' && form.test(value)) return value;
  throw invalid(refusal);
}

export function reportTransfer(shop: Shop, member: Member, report: TransferReport) {
  const order = requireOrder(shop, member, String(report.invoice_code));
  const banks = PAYMENT_RULES.find(({ id }) => id === TRANSFER_RULE)?.banks;
  const bank = banks?.find(({ id }) => id === Number(report.bank_id));
  if (!bank) throw invalid('Bank tujuan tidak dikenal.');
  // The arguments are evaluated before the call, so a refused field leaves the order as it was.
  confirmTransfer(shop, order, {
    bankId: bank.id,
    email: requireText(report.email, /^\S+@\S+$/, 'Email tidak valid.'),
    amount: Number(requireText(report.total_payment, /^\d+$/, 'Total pembayaran tidak valid.')),
    date: requireText(report.transaction_date, /^\d\d\/\d\d\/\d{4}$/, 'Tanggal transaksi tidak valid.'),
    note: String(report.note ?? ''),
  });
  return order;
}
