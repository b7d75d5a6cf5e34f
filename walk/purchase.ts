/*
 * Drives the app from its first slides through sign-in, search, cart and checkout to an invoice,
 * then checks the result against the sandbox's own records. Between taps it waits either for
 * something on the screen or for a change in storage or the shop. The total and code read from the
 * screen must match the one new order, and a second launch then checks that the member is still
 * signed in.
 */
import assert from 'node:assert/strict';
import type { Sandbox } from '@sandbox/Sandbox';
import { ONLINE_BRANCH } from '@sandbox/shop/branches';
import { cartContents } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { demoMember } from '@sandbox/shop/members';
import { totalOf } from '@sandbox/shop/orders/lifecycle';
import { ordersOf } from '@sandbox/shop/orders/orders';
import { PUSH_TOKEN } from './phone/libraryModules';
import type { Phone } from './phone/Phone';

export async function purchase(phone: Phone, { shop }: Sandbox): Promise<void> {
  const member = demoMember(shop, 'verified');
  setBalance(shop, member, ONLINE_BRANCH, 0);
  // Taken before the launch, so that orders the member already has are not mistaken for the one
  // placed here.
  const earlierOrders = ordersOf(shop, member).map(({ code }) => code);

  await phone.launch();
  for (const slide of [0, 1, 2, 3]) {
    // Each tap waits for its own slide to become active; without this, two quick taps could land
    // on the same slide.
    await phone.see(`viewIndicatoritem${slide}active`);
    await phone.tap('btnNext');
  }
  await phone.see('Jabodetabek');
  await phone.tap('btnNext');

  await phone.tap('btnTabAKUN');
  await phone.tap('btnSignInView');
  await phone.type('txtEmail', member.email);
  await phone.type('txtPassword', member.password);
  await phone.tap('btnSignIn');
  // The app carries on without push, so a failure of it shows nowhere else.
  await phone.until('the push topic', () => phone.storage.topics.has('all'));
  // Looks at the sandbox's member, not the phone, so it passes only once the token has reached the
  // back end.
  await phone.until("the member's push token", () => member.deviceIds.includes(PUSH_TOKEN));

  await phone.tap('btnHomeSearch');
  await phone.type('txtSearch', 'teko mini');
  await phone.submit('txtSearch');
  await phone.see('viewProductCell');
  await phone.tap('Tirtava Teko Mini');
  await phone.tap('btnBuy');
  // The cart is opened only after the shop holds the line; a missing entry or a quantity of zero
  // keeps it waiting.
  await phone.until('the line in the cart', () => cartContents(shop, 'verified')[SAMPLE_SKUS.plain]);
  await phone.tap('btnHeaderCart');

  await phone.see('txtCartTotal');
  await phone.tap('btnCheckout');
  await phone.tap('btnShippingTypeOnline');
  await phone.tap('btnShippingMethodGudang Online');
  await phone.see('txtMetodeBelanja');
  await phone.tap('btnCheckout');
  await phone.tap('btnSelectAddressEmpty');
  await phone.tap('Kilat Reguler');
  await phone.tap('Terapkan');
  await phone.see('txtDeliveryName');
  await phone.tap('btnBayar');
  // Keeps the digits only, so a text such as "Rp 125.000" becomes 125000. It must be read before
  // the payment tap moves the app on.
  const total = Number((await phone.read('txtAmountToPay')).replace(/\D/g, ''));
  await phone.tap('buttonPay');
  const code = await phone.read('txtInvoiceCode');

  // Comparing the whole list also catches a second order, an extra line or a wrong quantity, not
  // just a missing order.
  const placed = ordersOf(shop, member).filter((order) => !earlierOrders.includes(order.code));
  assert.deepEqual(
    placed.map((order) => ({
      code: order.code,
      total: totalOf(order),
      courier: order.delivery?.courier,
      lines: order.lines.map(({ sku, quantity }) => [sku.id, quantity]),
    })),
    [{ code, total, courier: 'Kilat Reguler', lines: [[SAMPLE_SKUS.plain, 1]] }],
  );

  // The sealed storage keeps quiet about its failures, so only a second start shows them.
  await phone.launch();
  // There is no sign-in this time, so the name can only appear if the session outlived the first
  // launch.
  await phone.tap('btnTabAKUN');
  await phone.see(member.name);
}
