/*
 * Answers what an order needs or allows from its invoice type alone; an undefined type gets false
 * from each.
 */
import { IDInvoiceType } from '@/config/constants';

type InvoiceType = IDInvoiceType | undefined;

export const isPickup = (type: InvoiceType) =>
  type === IDInvoiceType.PICKUP_IN_STORE || type === IDInvoiceType.PICKUP_ONLINE;

export const goesByCourier = (type: InvoiceType) =>
  type === IDInvoiceType.ONLINE || type === IDInvoiceType.DROPSHIP;

/**
 * COD needs an address although goesByCourier is false for it.
 */
export const needsAddress = (type: InvoiceType) => goesByCourier(type) || type === IDInvoiceType.COD;

/**
 * Dropship and COD orders take none.
 */
export const takesVouchers = (type: InvoiceType) => type === IDInvoiceType.ONLINE || isPickup(type);
