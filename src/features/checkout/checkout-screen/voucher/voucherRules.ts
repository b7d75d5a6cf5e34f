import { IDInvoiceType } from '@/config/constants';
import type { AppError } from '@/core/errors/AppError';
import { isPickup } from '@/features/orders/placing/invoiceTypes';
import type { CheckoutVoucher, ValidateCheckoutVoucherRequestInput } from '@/graphql/generated/schema';
import type { Purchase } from '../purchase';

export const ValidationErrorCode = {
  DailyMaxUsage: 'VOUCHER_QUOTA_DAILY_MAXIMUM_USAGE',
  QuotaEventMaxUsage: 'VOUCHER_QUOTA_EVENT_MAXIMUM_USAGE',
  CodeInvalid: 'VOUCHER_CODE_INVALID',
  CheckoutNotFirstBuyer: 'VOUCHER_CHECKOUT_NOT_FIRST_BUYER',
  FrequencyMax: 'VOUCHER_FREQUENCY_MAXIMUM',
  FreqDailyMax: 'VOUCHER_FREQUENCY_DAILY_MAXIMUM',
  CheckoutDateInvalid: 'VOUCHER_CHECKOUT_DATE_INVALID',
  CheckoutDelyveryTypeInvalid: 'VOUCHER_CHECKOUT_DELIVERY_TYPE_INVALID',
  CheckoutInvoiceTypeInvalid: 'VOUCHER_CHECKOUT_INVOICE_TYPE_INVALID',
  CheckoutSkuInvalid: 'VOUCHER_CHECKOUT_SKU_INVALID',
  BranchInvalid: 'VOUCHER_BRANCH_INVALID',
  CheckoutPlatformInvalid: 'VOUCHER_CHECKOUT_PLATFORM_INVALID',
  MinimumPriceInvalid: 'VOUCHER_MINIMUM_PRICE_INVALID',
  VoucherCheckoutPickupDeliveryTypeInvalid: 'VOUCHER_CHECKOUT_DELIVERY_INVOICE_TYPE_INVALID',
  PhoneNotVerified: 'VOUCHER_CHECKOUT_PHONE_NOT_VERIFIED',
} as const;

enum DiscountType {
  SHIPPING = 'shipping',
  PRODUCT = 'product',
}

function discountTypeOf({ discountSkuPrice, discountDeliveryPrice }: CheckoutVoucher) {
  if ((discountSkuPrice ?? 0) > 0) return DiscountType.PRODUCT;
  return (discountDeliveryPrice ?? 0) > 0 ? DiscountType.SHIPPING : undefined;
}

interface Amounts {
  invoiceType?: IDInvoiceType;
  /** The goods alone. */
  total?: number;
  shippingCost?: number;
}

/** Asks the shop what a voucher gives on this purchase. */
export const voucherRequest = (
  { route, invoiceType, lines }: Purchase,
  voucherCode: string,
  deliveryTypeCode: string | undefined,
): ValidateCheckoutVoucherRequestInput => ({
  voucherCode,
  optionId: route.optionId ?? null,
  items: lines.map(({ quantity, productSKU }) => ({ quantity, skuCode: productSKU?.id ?? '' })),
  ...(!isPickup(invoiceType) && { deliveryTypeCode }),
});

/** A voucher takes off no more than the thing that it is for costs. */
export function voucherDiscount(
  voucher: CheckoutVoucher,
  { invoiceType, total = 0, shippingCost = 0 }: Amounts,
) {
  const isForShipping = !isPickup(invoiceType) && discountTypeOf(voucher) === DiscountType.SHIPPING;
  return Math.min(
    (voucher.discountSkuPrice ?? 0) + (voucher.discountDeliveryPrice ?? 0),
    isForShipping ? shippingCost : total,
  );
}

/** The courier that a voucher chooses for a customer who has chosen none. */
export function courierFor<Courier extends { code: string }>(
  voucher: CheckoutVoucher,
  couriers: readonly Courier[],
): Courier | undefined {
  if (voucher.deliveryTypeCode) return couriers.find(({ code }) => code === voucher.deliveryTypeCode);
  return discountTypeOf(voucher) === DiscountType.SHIPPING ? couriers[0] : undefined;
}

/** The refusals that say the voucher is for another way of receiving. The order waits until it is changed. */
export function refusesTheWay(error: AppError | undefined, invoiceType: IDInvoiceType | undefined): boolean {
  if (isPickup(invoiceType))
    return error?.code === ValidationErrorCode.VoucherCheckoutPickupDeliveryTypeInvalid;
  return (
    invoiceType === IDInvoiceType.ONLINE && error?.code === ValidationErrorCode.CheckoutDelyveryTypeInvalid
  );
}
