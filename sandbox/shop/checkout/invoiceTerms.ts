import { defineState, type Shop } from '../shop';

interface InvoiceTerms {
  /** Whether parcels sent by courier are insured, at the customer's cost. */
  isInsured: boolean;
  /** Whether the partner dealer processes the orders. */
  isHandledByKordavi: boolean;
}

export const invoiceTerms = defineState((): InvoiceTerms => ({ isInsured: true, isHandledByKordavi: false }));

export function setInvoiceTerms(shop: Shop, changes: Partial<InvoiceTerms>): void {
  Object.assign(invoiceTerms(shop), changes);
}

/** Rp100 for each Rp50.000 begun. */
export const insuranceOf = (shop: Shop, goodsTotal: number) =>
  invoiceTerms(shop).isInsured ? Math.ceil(goodsTotal / 50_000) * 100 : 0;
