import { sum } from '@/components/utils/sum';
import { IDInvoiceType } from '@/config/constants';
import { goesByCourier } from '@/features/orders/placing/invoiceTypes';
import type { CheckoutShippingMethod } from '@/navigation/params/checkout';
import type { InvoiceInformation } from '@/state/checkout/kordaviInfo';

/**
 * What an order costs, by cause. An absent charge has no row. Each step's table must name the row of every charge, so
 * that none enters the total unseen.
 */
export interface Charges {
  totalAmount: number;
  shippingAmount?: number;
  /** No step fills it at present. */
  additionalFee?: number;
  /** Absent when the shop does not insure the order. */
  protectionAmount?: number;
  dropshipFee?: number;
  /** Taken off. */
  voucherDiscount?: number;
}

/** The two charges that follow from the way of receiving alone. */
export const surchargesOf = (
  { invoice_type, name }: CheckoutShippingMethod,
  insurance: InvoiceInformation['insurance_information'],
): Omit<Charges, 'totalAmount'> => ({
  protectionAmount:
    goesByCourier(invoice_type) && insurance?.is_insurance_show ? insurance.calculated_insurance : undefined,
  dropshipFee: invoice_type === IDInvoiceType.DROPSHIP ? (name?.Fee ?? 0) : undefined,
});

export const amountToPay = ({ voucherDiscount = 0, ...costs }: Charges) =>
  sum(Object.values(costs), (amount) => amount ?? 0) - voucherDiscount;
