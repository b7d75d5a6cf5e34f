/*
 * Builds the rows of the cost summary and the total to pay from one set of charges, so the two
 * cannot drift apart. The kind of order decides which amounts count, and surchargesOf supplies the
 * extra fees. The rows come out in the order in which ROWS declares them.
 */
import { sum } from '@/components/utils/sum';
import { IDInvoiceType } from '@/config/constants';
import { isPickup, needsAddress } from '@/features/orders/placing/invoiceTypes';
import { type TranslationKey, translate } from '@/i18n/translator';
import type { CheckoutShippingMethod } from '@/navigation/params/checkout';
import type { InvoiceInformation } from '@/state/checkout/kordaviInfo';
import { amountToPay, type Charges, surchargesOf } from '../charges';

/**
 * Of the optional amounts, a missing totalPrice holds back the whole summary, and so does a
 * missing shippingCost for cash on delivery. Any other missing amount only leaves out its row.
 */
export interface Costs {
  shippingMethod: CheckoutShippingMethod;
  cart: readonly { quantity: number }[];
  totalPrice?: number;
  shippingCost?: number;
  insurance?: InvoiceInformation['insurance_information'];
  discount?: number;
}

/** Each row's key, of which its test id is made, and its title, in the order of the rows. */
const ROWS: Record<keyof Charges, readonly [key: string, title: TranslationKey]> = {
  totalAmount: ['total', 'shipment.count_item'],
  shippingAmount: ['shipping', 'shipment.shipment'],
  additionalFee: ['additional', 'shipment.additional'],
  dropshipFee: ['dropship', 'shipment.dropship_fee_title'],
  protectionAmount: ['protection', 'shipment.insurance'],
  voucherDiscount: ['voucher_discount', 'shipment.voucher_discount'],
};
/**
 * Object.keys returns such keys in the order they were written, so reordering ROWS reorders the
 * summary.
 */
const CHARGES = Object.keys(ROWS) as (keyof Charges)[];

/** Undefined while an amount is unknown. */
export function costSummary({ shippingMethod, cart, totalPrice, shippingCost, insurance, discount }: Costs) {
  const type = shippingMethod.invoice_type;
  // A courier's fee is simply absent until one is chosen, but cash on delivery always has one.
  if (totalPrice === undefined || (type === IDInvoiceType.COD && shippingCost === undefined))
    return undefined;

  // For other kinds, such as a direct store order, shipping and discount are dropped even when
  // given: 100,000 with shipping of 9,000 and a discount of 5,000 stays 100,000.
  const isItemised = needsAddress(type) || isPickup(type);
  // A shipping cost or discount of 0 becomes undefined and loses its row. The surcharges are not
  // treated this way, so a dropship fee of 0 is still listed.
  const charges: Charges = {
    totalAmount: totalPrice,
    shippingAmount: (isItemised && shippingCost) || undefined,
    ...surchargesOf(shippingMethod, insurance),
    voucherDiscount: (isItemised && discount) || undefined,
  };

  const count = sum(cart, ({ quantity }) => quantity);
  // Returning an empty array makes flatMap skip the charge. The discount is negated for display
  // only; amountToPay gets it as a positive amount.
  const rows = CHARGES.flatMap((charge) => {
    const [key, title] = ROWS[charge];
    const amount = charges[charge];
    if (amount === undefined) return [];
    return {
      key,
      title: translate(title, { count }),
      value: charge === 'voucherDiscount' ? -amount : amount,
    };
  });
  return { rows, total: amountToPay(charges) };
}
