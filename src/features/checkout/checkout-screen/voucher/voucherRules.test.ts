import { IDInvoiceType } from '@/config/constants';
import { courierFor, refusesTheWay, ValidationErrorCode, voucherDiscount } from './voucherRules';

const { ONLINE, PICKUP_ONLINE, PICKUP_IN_STORE } = IDInvoiceType;

const voucher = (
  discountSkuPrice: number,
  discountDeliveryPrice: number,
  deliveryTypeCode: string | null = null,
) => ({
  discountSkuPrice,
  discountDeliveryPrice,
  deliveryTypeCode,
});

it.each([
  [25_000, 0, ONLINE, 9_000, 25_000],
  [500_000, 0, ONLINE, 9_000, 100_000],
  [500_000, 0, ONLINE, 0, 100_000],
  [500_000, 0, ONLINE, undefined, 100_000],
  [0, 12_000, ONLINE, 9_000, 9_000],
  [0, 12_000, ONLINE, 18_000, 12_000],
  [0, 12_000, ONLINE, undefined, 0],
  [25_000, 12_000, ONLINE, 9_000, 37_000],
  [0, 12_000, PICKUP_IN_STORE, 0, 12_000],
  [500_000, 0, PICKUP_ONLINE, 0, 100_000],
])(
  '%d off goods of 100000 and %d off shipping, on invoice type %d with shipping %s, saves %d',
  (goods, shipping, invoiceType, shippingCost, saving) => {
    expect(voucherDiscount(voucher(goods, shipping), { invoiceType, total: 100_000, shippingCost })).toBe(
      saving,
    );
  },
);

it.each([
  [voucher(0, 12_000), 'first'],
  [voucher(0, 12_000, 'second'), 'second'],
  [voucher(25_000, 0), undefined],
])('%j chooses the courier %s', (answer, code) => {
  expect(courierFor(answer, [{ code: 'first' }, { code: 'second' }])?.code).toBe(code);
});

it.each([
  [ValidationErrorCode.CheckoutDelyveryTypeInvalid, ONLINE, true],
  [ValidationErrorCode.CheckoutDelyveryTypeInvalid, PICKUP_IN_STORE, false],
  [ValidationErrorCode.VoucherCheckoutPickupDeliveryTypeInvalid, PICKUP_ONLINE, true],
  [ValidationErrorCode.VoucherCheckoutPickupDeliveryTypeInvalid, ONLINE, false],
  [ValidationErrorCode.CodeInvalid, ONLINE, false],
])('%s on invoice type %d holds the order: %s', (code, type, holds) => {
  expect(refusesTheWay({ code }, type)).toBe(holds);
});
