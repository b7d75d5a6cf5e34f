import type { PaymentShare } from '@/features/checkout/PaymentShare';
import { OrderTypeId } from '@/graphql/generated/schema';
import type { TranslationKey } from '@/i18n/translator';

type Amount = number | null | undefined;

/** What these rules read of an order. */
export interface PaidOrder {
  total: Amount;
  type: { id: OrderTypeId } | null;
  detail: {
    totalInformation?: Partial<
      Record<'items' | 'shipping' | 'additional' | 'insurance' | 'dropship' | 'voucher', Amount>
    > | null;
  } | null;
  paymentInformation?: {
    billing?: { value: Amount } | null;
    deposit?: { value: Amount } | null;
    bankTransfer?: { uniqueCode?: { code: Amount; total: Amount } | null } | null;
  } | null;
}

/** The way of paying goes by which records the order has, whatever their amounts. */
export function methodOf({ type, paymentInformation }: PaidOrder): {
  name: TranslationKey;
  shares: PaymentShare[];
} {
  const { billing, deposit, bankTransfer } = paymentInformation ?? {};
  if (type?.id === OrderTypeId.Cod) return { name: 'payment.cod', shares: [] };
  if (!deposit) return { name: 'payment.bank_transfer', shares: [{ means: 'Bank', amount: billing?.value }] };
  const depositShare: PaymentShare = { means: 'Deposit', amount: deposit.value };
  if (!billing) return { name: 'payment.deposit', shares: [depositShare] };
  return {
    name: 'payment.bank_and_deposit',
    shares: [depositShare, { means: 'Bank', amount: bankTransfer?.uniqueCode?.total }],
  };
}

export function totalPaymentOf({ total, paymentInformation }: PaidOrder): Amount {
  const { billing, deposit } = paymentInformation ?? {};
  return billing?.value ? billing.value + (deposit?.value ?? 0) : total;
}

/** A zero keeps its row, and every amount the server's sign. */
export function costRowsOf({ detail, paymentInformation }: PaidOrder) {
  const costs = detail?.totalInformation;
  const uniqueCode = paymentInformation?.bankTransfer?.uniqueCode?.code;
  const rows: { id: string; label: TranslationKey; amount: Amount }[] = [
    { id: 'Item', label: 'shipment.total_shop', amount: costs?.items },
    { id: 'Shipping', label: 'shipment.shipping_fee_title', amount: costs?.shipping },
    { id: 'Additional', label: 'shipment.additional_fee_title', amount: costs?.additional },
    { id: 'Protection', label: 'shipment.insurance', amount: costs?.insurance },
    { id: 'Dropship', label: 'shipment.dropship_fee_title', amount: costs?.dropship },
    { id: 'Voucher', label: 'shipment.voucher_discount', amount: costs?.voucher },
    { id: 'UniqueCode', label: 'shipment.unique_code_title', amount: uniqueCode },
  ];
  return rows.filter(({ id, amount }) => id === 'Item' || amount != null);
}
