import { sum } from '@/components/utils/sum';
import { IDInvoiceType } from '@/config/constants';
import { goesByCourier, isPickup, needsAddress } from '@/features/orders/placing/invoiceTypes';
import { translate } from '@/i18n/translator';
import type { CheckoutShippingMethod } from '@/navigation/params/checkout';
import type { InvoiceInformation } from '@/state/checkout/kordaviInfo';

export interface Costs {
  shippingMethod: CheckoutShippingMethod;
  cart: readonly { quantity: number }[];
  totalPrice?: number;
  shippingCost?: number;
  insurance?: InvoiceInformation['insurance_information'];
  discount?: number;
}

interface CostRow {
  key: 'total' | 'shipping' | 'dropship' | 'protection' | 'voucher_discount';
  title: string;
  value?: number;
}

export function costRows({
  shippingMethod,
  cart,
  totalPrice,
  shippingCost,
  insurance,
  discount,
}: Costs): CostRow[] {
  const type = shippingMethod.invoice_type;
  const count = sum(cart, ({ quantity }) => quantity);
  const rows: CostRow[] = [
    { key: 'total', title: translate('shipment.count_item', { count }), value: totalPrice },
  ];
  if (!needsAddress(type) && !isPickup(type)) return rows;

  if (shippingCost)
    rows.push({ key: 'shipping', title: translate('shipment.shipment'), value: shippingCost });
  if (type === IDInvoiceType.DROPSHIP)
    rows.push({
      key: 'dropship',
      title: translate('shipment.dropship_fee_title'),
      value: shippingMethod.name?.Fee,
    });
  if (goesByCourier(type) && insurance?.is_insurance_show)
    rows.push({
      key: 'protection',
      title: translate('shipment.insurance'),
      value: insurance.calculated_insurance,
    });
  if (discount)
    rows.push({ key: 'voucher_discount', title: translate('shipment.voucher_discount'), value: -discount });
  return rows;
}

/** Undefined while any amount is unknown. */
export function totalOf(rows: readonly CostRow[]): number | undefined {
  const total = sum(rows, ({ value }) => Number(value));
  return Number.isNaN(total) ? undefined : total;
}
