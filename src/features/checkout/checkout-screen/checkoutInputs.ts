/*
 * Turns the purchase and the choices on the screen into requests. checkoutCall goes through the
 * kinds of order in a fixed sequence and returns the first that fits, with a kind that tells the
 * caller which input it holds. shownOrder collects the goods, address and discount that the
 * customer saw. Neither keeps state, though both depend on the voucher feature flag.
 */
import { IDInvoiceType } from '@/config/constants';
import { FeatureFlags } from '@/config/FeatureFlags';
import { recapCartOrderFinish, selectedLines, skuCodeOf } from '@/features/cart/cartRules';
import { isPickup, needsAddress } from '@/features/orders/placing/invoiceTypes';
import type {
  CheckoutCheckoutSsdInput,
  CheckoutCodInput,
  DropshipAddressInput,
} from '@/graphql/generated/schema';
import type { DropshipAddress } from '@/navigation/params/address';
import type { CheckoutPaymentParams } from '@/navigation/params/checkout';
import type { ShownOrder } from '@/navigation/params/deposit';
import { addressKey, type CheckoutAddress, isDropshipAddress } from './address/chosenAddress';
import { type Purchase, shownLines } from './purchase';
import { voucherRequest } from './voucher/voucherRules';

/**
 * Only the voucher is required. A missing address or courier does not stop checkoutCall from
 * building most inputs; it is sent as an empty string, so the caller has to check for them
 * beforehand.
 */
export interface Choices {
  address?: CheckoutAddress;
  courier?: { code: string };
  voucher: { code: string; isRefused: boolean };
}

type CheckoutCall =
  | { kind: 'cod'; input: CheckoutCodInput }
  | { kind: 'selfRequest'; input: CheckoutCheckoutSsdInput }
  | { kind: 'payment'; input: CheckoutPaymentParams['input'] };

/** The screen has no field for it. */
const note = '';

/**
 * The recipientName field tells the two shapes of dropship address apart. The shape made of lines
 * sends the empty coordinates of shared, while the other overrides them with its own where it has
 * them.
 */
function toRecipient(address: DropshipAddress): DropshipAddressInput {
  const shared = {
    telephone: address.telephone,
    regionId: address.region.id,
    latitude: '',
    longitude: '',
  } as const;
  if ('recipientName' in address) {
    const { recipientName, postal, top, mid, bottom } = address;
    // Empty parts are not dropped: 'Jl. A', '' and 'No. 1' give 'Jl. A  No. 1' with two spaces.
    return { ...shared, recipientName, postalCode: postal, fullAddress: [top, mid, bottom].join(' ') };
  }
  return {
    ...shared,
    recipientName: address.receiver,
    postalCode: address.postalCode,
    fullAddress: address.address,
    latitude: address.latitude ?? '',
    longitude: address.longitude ?? '',
  };
}

/** What the pay button sends or hands over. Undefined for a kind of order that cannot be placed here. */
export function checkoutCall(
  { route, invoiceType, cart, flashItem }: Purchase,
  { address, courier, voucher }: Choices,
): CheckoutCall | undefined {
  const skuList = recapCartOrderFinish(cart);
  const optionId = route.optionId ?? '';
  const addressId = address && !isDropshipAddress(address) ? addressKey(address) : '';
  const deliveryTypeCode = courier?.code ?? '';
  // With the flag off this is false, and spreading false adds nothing, so the field is absent from
  // the input.
  const voucherField = FeatureFlags.checkout_voucher && { voucher: voucher.code };

  // This comes before the checks on invoice type, so a flash sale item takes this shape whatever
  // the type is. It carries no skuList, optionId or voucher.
  if (flashItem) {
    const { eventId: eventLegacyId = 0, id: skuId = '' } = flashItem;
    return { kind: 'payment', input: { addressId, deliveryTypeCode, eventLegacyId, skuId, note } };
  }
  if (invoiceType === IDInvoiceType.COD) return { kind: 'cod', input: { addressId, skuList } };
  // Only the selected lines go along, and no address, courier or voucher.
  if (invoiceType === IDInvoiceType.DIRECT_STORE) {
    const items = selectedLines(cart).map((line) => ({ quantity: line.quantity, id: skuCodeOf(line) }));
    return { kind: 'selfRequest', input: { items, token: route.qrData?.token ?? '' } };
  }
  // A pickup has no address or courier to send. It is also the one kind for which a refused
  // voucher is withheld; the online input below sends the code regardless.
  if (isPickup(invoiceType))
    return { kind: 'payment', input: { optionId, skuList, ...(!voucher.isRefused && voucherField) } };

  const shipment = { deliveryTypeCode, optionId, skuList, note };
  if (invoiceType === IDInvoiceType.ONLINE)
    return { kind: 'payment', input: { addressId, ...shipment, ...voucherField } };
  // A dropship order without a dropship address fails this test and ends as undefined, just like
  // an unsupported type. The sender's name and telephone come from the same address as the
  // recipient, but go beside it in the input.
  if (invoiceType === IDInvoiceType.DROPSHIP && address && isDropshipAddress(address)) {
    const sender = { senderName: address.shipperName, senderTelephone: address.shipperPhoneNumber };
    return { kind: 'payment', input: { address: toRecipient(address), ...shipment, ...sender } };
  }
  return undefined;
}

/** What goes along with the order, for the shop to be asked whether it still holds. */
export function shownOrder(
  purchase: Purchase,
  { address, courier, voucher }: Choices,
  discount: number,
): ShownOrder {
  // A part that does not apply is left empty: a flash sale lists no goods, a dropship address is
  // not included, and a voucher counts only when it gives a discount. A code with a discount of 0
  // is therefore not part of the order shown.
  const { invoiceType, flashItem } = purchase;
  const request = voucherRequest(purchase, voucher.code, courier?.code);
  return {
    goods: flashItem ? [] : shownLines(purchase),
    address: needsAddress(invoiceType) && address && !isDropshipAddress(address) ? address : undefined,
    voucher: FeatureFlags.checkout_voucher && discount > 0 ? { request, discount } : undefined,
  };
}
