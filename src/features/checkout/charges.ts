import { IDInvoiceType } from '@/config/constants';
import { goesByCourier } from '@/features/orders/placing/invoiceTypes';
import type { CheckoutShippingMethod } from '@/navigation/params/checkout';
import type { InvoiceInformation } from '@/state/checkout/kordaviInfo';

/** What an order costs, by cause. */
interface Charges {
  totalAmount: number;
  shippingAmount: number;
  /** Absent when the shop does not insure the order. */
  protectionAmount?: number;
  dropshipFee: number;
  voucherDiscount: number;
}

/** The two charges that follow from the way of receiving alone. */
export const surchargesOf = (
  { invoice_type, name }: CheckoutShippingMethod,
  insurance: InvoiceInformation['insurance_information'],
) => ({
  protectionAmount:
    goesByCourier(invoice_type) && insurance?.is_insurance_show ? insurance.calculated_insurance : undefined,
  dropshipFee: invoice_type === IDInvoiceType.DROPSHIP ? (name?.Fee ?? 0) : 0,
});

export const amountToPay = (charges: Charges) =>
  charges.totalAmount +
  charges.shippingAmount +
  (charges.protectionAmount ?? 0) +
  charges.dropshipFee -
  charges.voucherDiscount;
