/*
 * Places orders by courier, as dropship, for a flash sale deal, for pickup, by cash on delivery
 * and at a counter. The methods share one course: they resolve the outlet, lines and recipient
 * that their way needs, check them, gather the costs and hand the finished sale to closeSale. As
 * that call comes last, a failed check here means it is never reached. Prices are looked up in the
 * shop and not taken from the input, through linesOf or, for a deal, from the deal itself.
 */
import type {
  CheckoutCheckoutSsdInput,
  CheckoutCodInput,
  CheckoutEventInput,
  CheckoutOnlineDropshipInput,
  CheckoutOnlineStandardInput,
  CheckoutPickupInput,
} from '@/graphql/generated/schema';
import { type AddressDetails, fullAddress, knownRegion, requireAddress } from '../addresses';
import { ONLINE_BRANCH } from '../branches';
import { canBuyDeal, findDeal } from '../catalogue/events';
import type { OrderAddress, OrderLine } from '../orders/Order';
import { findRegion, type Region } from '../regions';
import { ShopError } from '../ShopError';
import type { Shop } from '../shop';
import { checkPurchase, checkStock, linesOf, subtotalOf, weightOf } from './basket';
import { type CodBand, codBandOf } from './codFees';
import { isAroundJakarta, requireQuote } from './couriers';
import { insuranceOf } from './invoiceTerms';
import { COD_OUTLET, DROPSHIP_FEE, type Outlet, outletId, requireOutlet } from './outlets';
import { type Buyer, closeSale, type Sale } from './sales';
import { requireTokenBranch } from './selfRequest';
import { discountOf } from './vouchers';

/**
 * Fits both a saved address and one typed in for a dropship order. courierSale looks only at
 * whether a pin is there, not at its content.
 */
type Recipient = Omit<AddressDetails, 'isPrimary' | 'pin'> & { pin?: object };

const toOrderAddress = (recipient: Recipient): OrderAddress => ({
  receiver: recipient.receiver,
  telephone: recipient.telephone,
  address: fullAddress(recipient),
  cityName: recipient.region.city,
  provinceName: recipient.region.province,
  postalCode: recipient.postalCode,
});

/**
 * The two branches differ for a pre-order, where the store sells and the online branch supplies.
 */
const soldBy = ({ storeBranch, stockBranch }: Outlet) => ({ branch: storeBranch, stockBranch });

interface Shipment {
  outlet: Outlet;
  lines: OrderLine[];
  recipient: Recipient;
  deliveryTypeCode: string;
  note?: string | null;
  isDropship?: boolean;
}

function courierSale(shop: Shop, { outlet, lines, recipient, deliveryTypeCode, note, isDropship }: Shipment) {
  // Comes before the quote, so a basket over 70 kg is refused for its weight even if the chosen
  // service would carry it.
  checkPurchase(shop, outlet, lines, isDropship);
  // The fee is counted from the chosen store, also when a pre-order draws on the stock of the
  // online branch.
  const { company, service, fee } = requireQuote(
    {
      from: outlet.storeBranch,
      to: recipient.region,
      weightKg: weightOf(lines),
      isPinned: Boolean(recipient.pin),
    },
    deliveryTypeCode,
  );
  return {
    ...soldBy(outlet),
    type: 'ONLINE',
    lines,
    isDropship,
    costs: {
      shipping: fee,
      insurance: insuranceOf(shop, subtotalOf(lines)),
      dropship: isDropship ? DROPSHIP_FEE : 0,
    },
    delivery: {
      address: toOrderAddress(recipient),
      courier: `${company} ${service}`,
      note: note || undefined,
    },
  } satisfies Sale;
}

export function orderByCourier(buyer: Buyer, input: CheckoutOnlineStandardInput) {
  const { shop, member } = buyer;
  const lines = linesOf(shop, member, input.skuList);
  const recipient = requireAddress(shop, member, input.addressId);
  const sale = courierSale(shop, {
    ...input,
    lines,
    recipient,
    outlet: requireOutlet(input.optionId, 'ONLINE'),
  });
  const use = { member, goodsTotal: subtotalOf(lines), isPickup: false, courierCode: input.deliveryTypeCode };
  // Has to follow courierSale, because the discount is worked out with the shipping fee known. The
  // insurance is already set by then, on the goods total before any discount.
  const voucher = discountOf(input.voucher, use, sale.costs.shipping);
  return closeSale(buyer, { ...sale, costs: { ...sale.costs, voucher } }, input.depositToken);
}

export function orderAsDropship(buyer: Buyer, { address, ...input }: CheckoutOnlineDropshipInput) {
  const texts = [
    address.recipientName,
    address.telephone,
    address.fullAddress,
    input.senderName,
    input.senderTelephone,
  ];
  // Text made of blanks alone counts as missing, and this is tested before any outlet or product
  // is looked up.
  if (texts.some((text) => !text.trim()))
    throw new ShopError('CHECKOUT_DROPSHIP_INCOMPLETE', 'Data pengirim dan penerima harus diisi.');
  const sale = courierSale(buyer.shop, {
    ...input,
    outlet: requireOutlet(input.optionId, 'ONLINE'),
    lines: linesOf(buyer.shop, buyer.member, input.skuList),
    isDropship: true,
    recipient: {
      receiver: address.recipientName,
      telephone: address.telephone,
      lines: [address.fullAddress.trim()],
      region: knownRegion(findRegion(address.regionId)),
      postalCode: address.postalCode,
      pin: address.latitude && address.longitude ? address : undefined,
    },
  });
  return closeSale(buyer, sale, input.depositToken);
}

/** One piece, sent from the warehouse. */
export function orderDeal(buyer: Buyer, input: CheckoutEventInput) {
  const { shop, member } = buyer;
  const deal = findDeal(shop, input.eventLegacyId)?.deal;
  // When no deal is found, the left side is undefined and differs from skuId. One test thus covers
  // an unknown event, a SKU that is not the deal's and a deal that cannot be bought now.
  if (deal?.sku.id !== input.skuId || !canBuyDeal(shop, deal.id))
    throw new ShopError('SPECIAL_EVENT_NOT_RUNNING', 'Flash sale ini tidak sedang berlangsung.');
  // The line is built by hand, since linesOf would charge the member's price instead of the
  // deal's. Stock is still checked, inside courierSale.
  const sale = courierSale(shop, {
    ...input,
    outlet: requireOutlet(outletId('ONLINE', ONLINE_BRANCH)),
    lines: [{ sku: deal.sku, quantity: 1, price: { top: deal.sku.normalPrice, bottom: deal.price } }],
    recipient: requireAddress(shop, member, input.addressId),
  });
  return closeSale(buyer, { ...sale, deal });
}

export function orderForPickup(buyer: Buyer, input: CheckoutPickupInput) {
  const outlet = requireOutlet(input.optionId, 'PICKUP');
  const lines = linesOf(buyer.shop, buyer.member, input.skuList);
  // For a pickup this checks the stock alone: the weight limit does not apply, and isDropship
  // stays false.
  checkPurchase(buyer.shop, outlet, lines);
  const voucher = discountOf(input.voucher, {
    member: buyer.member,
    goodsTotal: subtotalOf(lines),
    isPickup: true,
  });
  // Goods that first travel to the store make an online order that is collected.
  const type = outlet.outboundBranch ? 'ONLINE' : 'PICKUP';
  // A pre-order collected in Makassar is therefore of type ONLINE with the online branch as
  // stockBranch, while goods from the store's own shelves give PICKUP. The customer collects at
  // storeBranch either way.
  const sale: Sale = { ...soldBy(outlet), type, lines, costs: { voucher }, pickupBranch: outlet.storeBranch };
  return closeSale(buyer, sale, input.depositToken);
}

/** Without a region, the band is that of the weight alone. */
export function requireCodBand(lines: readonly OrderLine[], region: Region | undefined): CodBand {
  if (region && !isAroundJakarta(region.city))
    throw new ShopError('CHECKOUT_COD_OUT_OF_RANGE', 'COD hanya tersedia untuk alamat di Jabodetabek.');
  // A band ends just below its maximum: 12 kg already costs 55,000, and from 150 kg on there is no
  // band.
  const band = codBandOf(weightOf(lines));
  if (!band) throw new ShopError('CHECKOUT_TOTAL_WEIGHT', 'Berat pembelian melebihi batas COD.');
  return band;
}

export function orderByCod(buyer: Buyer, input: CheckoutCodInput) {
  const lines = linesOf(buyer.shop, buyer.member, input.skuList);
  const recipient = requireAddress(buyer.shop, buyer.member, input.addressId);
  // COD is not a pickup, so the 70 kg limit applies before a band is sought. The band's fee is
  // then charged as it stands, whatever its range says.
  checkPurchase(buyer.shop, COD_OUTLET, lines);
  return closeSale(buyer, {
    ...soldBy(COD_OUTLET),
    type: 'COD',
    lines,
    costs: { shipping: requireCodBand(lines, recipient.region).fee },
    delivery: { address: toOrderAddress(recipient) },
  });
}

export function requestAtCounter(buyer: Buyer, input: CheckoutCheckoutSsdInput) {
  const branch = requireTokenBranch(input.token);
  const lines = linesOf(buyer.shop, buyer.member, input.items);
  // The branch comes from the token and there is no outlet, so checkStock is called directly,
  // without the dropship and weight rules. It also refuses an empty list.
  checkStock(buyer.shop, lines, branch);
  return closeSale(buyer, { type: 'DIRECT', branch, stockBranch: branch, lines });
}
