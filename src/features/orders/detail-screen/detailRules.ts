import { sum } from '@/components/utils/sum';
import {
  type OrderDetail,
  type OrderItem,
  type OrderParticulars,
  type OrderPayment,
  showsBankTransfer,
} from '@/features/orders/Order';
import { OrderTypeId } from '@/graphql/generated/schema';
import { formatRupiah } from '@/i18n/money';
import { type TranslationKey, translate } from '@/i18n/translator';

export const canCancel = ({ state, type }: OrderDetail) =>
  Boolean(state?.isNeedPaymentConfirmation) && type?.id !== OrderTypeId.Direct;

export const canConfirmPayment = (order: OrderDetail) => canCancel(order) && showsBankTransfer(order);

/** How the part that is still open will be paid. */
export function paymentMethodOf({ type, paymentInformation }: OrderDetail): string {
  const deposit = paymentInformation?.deposit;
  if (deposit) return translate(deposit.isConfirmed ? 'payment.bank' : 'payment.deposit');
  return translate(type?.id === OrderTypeId.Cod ? 'payment.cod' : 'payment.bank');
}

export const canDownloadWarranty = ({ state }: OrderDetail, item: OrderItem) =>
  (state?.isCompleted || state?.isFinished) && Boolean(item.guarantee?.isDownloadable);

export interface Costs {
  totalInformation?: OrderParticulars['totalInformation'] | null;
  paymentInformation: Pick<OrderPayment, 'bankTransfer'> | null;
  totalBox: number;
  items: readonly Pick<OrderItem, 'weight'>[];
  totalAmount: number | null;
  orderType: OrderDetail['type'];
}

const uniqueCodeOf = (costs: Costs) => costs.paymentInformation?.bankTransfer?.uniqueCode?.code ?? 0;

export const amountToPay = (costs: Costs) =>
  costs.totalAmount === null ? null : costs.totalAmount + uniqueCodeOf(costs);

/** Empty when the order shows no weight. A line's weight is taken as the whole line's. */
function weightOf({ items, orderType }: Costs): string {
  const grams = Math.round(sum(items, ({ weight }) => weight ?? 0) * 1000);
  if (!grams || orderType?.id === OrderTypeId.Cod || orderType?.id === OrderTypeId.Direct) return '';
  return grams < 1000
    ? translate('history.weight', { weight: grams })
    : translate('history.kg', { weight: grams / 1000 });
}

export function costRowsOf(costs: Costs): { label: string; value: string }[] {
  const { totalBox, totalInformation: totals } = costs;
  const money = (amount?: number | null) => (amount ? formatRupiah(amount) : '');
  const rows: [TranslationKey, string][] = [
    ['detail_invoice.total_box', totalBox > 1 ? `${totalBox} Box` : ''],
    ['detail_invoice.weight_total', weightOf(costs)],
    ['detail_invoice.spending_total', money(totals?.items)],
    ['detail_invoice.shipping_cost', money(totals?.shipping)],
    ['detail_invoice.additional_cost', money(totals?.additional)],
    ['shipment.insurance', money(totals?.insurance)],
    ['detail_invoice.dropshipping_fee', money(totals?.dropship)],
    ['shipment.voucher_discount', money(totals?.voucher)],
    ['shipment.unique_code_title', money(uniqueCodeOf(costs))],
  ];
  return rows.filter(([, value]) => value).map(([key, value]) => ({ label: translate(key), value }));
}

/** Any one character may stand before "pdf", so the name can hold a separator. */
export const pdfNameOf = (url: string) => url.match(/\w+.pdf(?=\?)/)?.[0].replace(/[/\\]/, '_');
