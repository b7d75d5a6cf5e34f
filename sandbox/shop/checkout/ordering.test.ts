/*
 * Runs the checkout methods against a shop in memory and checks order totals, cart contents and
 * stock. customer builds a new shop with a filled cart for each case, so a case may sell and
 * cancel without changing the numbers another one expects.
 */
import { DEFAULT_BRANCH, ONLINE_BRANCH } from '../branches';
import { cartContents, fillCart } from '../carts';
import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal } from '../catalogue/events';
import { requireSku } from '../catalogue/products';
import { SAMPLE_SKUS } from '../catalogue/samples';
import { quantityAt } from '../catalogue/stock';
import { demoMember } from '../members';
import { cancelOrder, totalOf } from '../orders/lifecycle';
import { Shop } from '../shop';
import { orderByCourier, orderDeal, orderForPickup } from './ordering';
import { outletId } from './outlets';
import { VOUCHERS } from './vouchers';

const { plain, discounted } = SAMPLE_SKUS;
const skuList = [{ id: plain, quantity: 2 }];
const shipment = { addressId: 'ad-501', deliveryTypeCode: 'kilat-reguler' };
const online = { ...shipment, optionId: outletId('ONLINE', ONLINE_BRANCH), skuList };

function customer() {
  const shop = new Shop('http://shop.test');
  fillCart(shop, 'verified', { [plain]: 2, [discounted]: 1 });
  return { shop, member: demoMember(shop, 'verified') };
}

// The gaps to the first row are what the vouchers take off: 25,000, 300,000 and 12,000. The last
// one takes off nothing with this courier, yet the order still goes through.
it.each([
  ['', 318_600],
  [VOUCHERS.product, 293_600],
  [VOUCHERS.large, 18_600],
  [VOUCHERS.shipping, 306_600],
  [VOUCHERS.courierBound, 318_600],
])('two pieces by courier with the voucher "%s" come to %d', (voucher, total) => {
  expect(totalOf(orderByCourier(customer(), { ...online, voucher }).order)).toBe(total);
});

it('takes the lines and the stock, also for a repeated order, and nothing when it refuses', () => {
  const buyer = customer();
  const stock = () => quantityAt(buyer.shop, requireSku(plain), DEFAULT_BRANCH);
  const pickup = { optionId: outletId('PICKUP', DEFAULT_BRANCH), skuList };

  // orderForPickup hands the token to closeSale alone, so this refusal comes at the last step. The
  // wrong address in the next line fails before a sale is built.
  expect(() => orderForPickup(buyer, { ...pickup, depositToken: 'forged' })).toThrow('Token PIN');
  expect(() => orderByCourier(buyer, { ...online, addressId: 'ad-503' })).toThrow('Alamat tidak ditemukan');
  const { order } = orderForPickup(buyer, pickup);
  orderForPickup(buyer, pickup);
  expect(cartContents(buyer.shop, 'verified')).toEqual({ [discounted]: 1 });
  // Two orders of 2 pieces bring 200 down to 196, and cancelling one gives 2 back. Had a refused
  // order taken stock, the count would be lower.
  expect(stock()).toBe(196);
  cancelOrder(buyer.shop, order);
  expect(stock()).toBe(198);
});

it('sells a deal past the cart', () => {
  const buyer = customer();
  const eventLegacyId =
    findDeal(buyer.shop, dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open))?.deal.legacyId ?? 0;
  const input = { ...shipment, eventLegacyId, skuId: DEAL_SKUS.open };

  expect(totalOf(orderDeal(buyer, input).order)).toBe(84_200);
  // The cart keeps its 2 pieces, as a deal is ordered by event and SKU and not from the cart.
  expect(cartContents(buyer.shop, 'verified')[plain]).toBe(2);
});
