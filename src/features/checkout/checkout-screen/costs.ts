import { sum } from '@/components/utils/sum';
import { IDInvoiceType } from '@/config/constants';
import { isPickup, needsAddress } from '@/features/orders/placing/invoiceTypes';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { CheckoutShippingMethod } from '@/navigation/params/checkout';
import type { InvoiceInformation } from '@/state/checkout/kordaviInfo';
import { amountToPay, surchargesOf } from '../charges';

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
  value: number;
}

/** Undefined while an amount is unknown. */
export function costSummary({
  shippingMethod,
  cart,
  totalPrice,
  shippingCost,
  insurance,
  discount = 0,
}: Costs) {
  const type = shippingMethod.invoice_type;
  // A courier's fee is simply absent until one is chosen, but cash on delivery always has one.
  if (totalPrice === undefined || (type === IDInvoiceType.COD && shippingCost === undefined))
    return undefined;

  const isItemised = needsAddress(type) || isPickup(type);
  const charges = {
    totalAmount: totalPrice,
    shippingAmount: isItemised ? (shippingCost ?? 0) : 0,
    ...surchargesOf(shippingMethod, insurance),
    voucherDiscount: isItemised ? discount : 0,
  };

  const count = sum(cart, ({ quantity }) => quantity);
  const rows: CostRow[] = [
    { key: 'total', title: translate('shipment.count_item', { count }), value: totalPrice },
  ];
  const add = (key: CostRow['key'], title: TranslationKey, value: number) =>
    rows.push({ key, title: translate(title), value });
  if (charges.shippingAmount) add('shipping', 'shipment.shipment', charges.shippingAmount);
  if (type === IDInvoiceType.DROPSHIP) add('dropship', 'shipment.dropship_fee_title', charges.dropshipFee);
  if (charges.protectionAmount !== undefined)
    add('protection', 'shipment.insurance', charges.protectionAmount);
  if (charges.voucherDiscount) add('voucher_discount', 'shipment.voucher_discount', -charges.voucherDiscount);
  return { rows, total: amountToPay(charges) };
}
