import type { Sandbox } from '@sandbox/Sandbox';
import { DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { fillCart } from '@sandbox/shop/carts';
import { branchToken } from '@sandbox/shop/checkout/selfRequest';
import { demoMember, type MemberKey } from '@sandbox/shop/members';
import { totalOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode, ordersOf } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import type { App } from './App';
import type { ShopVisit } from './seed';
import { expect } from './test';

export const NO_DEPOSIT = { flags: { deposit_payment: false } };

/** Fills a member's cart with quantities by SKU id, and goes from there to the choice of how to receive them. */
export async function startCheckout(
  app: App,
  sandbox: Sandbox,
  quantities: Record<string, number>,
  { member = 'verified', ...visit }: ShopVisit = {},
): Promise<void> {
  fillCart(sandbox.shop, member, quantities);
  await app.openShop({ member, ...visit });
  await app.openTab('KERANJANG');
  await app.byId('btnCheckout').click();
  await expect(app.byId('txtShippingTitle')).toBeVisible();
}

/** Opens a store's detail. */
export async function chooseStore(app: App, way: 'Online' | 'Pickup' | 'COD', store: string): Promise<void> {
  await app.byId(`btnShippingType${way}`).click();
  await expect(app.byId(`btnShippingType${way}`)).toBeChecked();
  await app.byId(`btnShippingMethod${store}`).click();
  await expect(app.byId('txtMetodeBelanja')).toHaveText(store);
}

/** Goes on from a store's detail. */
export async function confirmStore(app: App): Promise<void> {
  await app.byId('btnCheckout').click();
  await app.expectRoute('CheckoutScreen');
}

export async function checkoutByCourier(app: App, store = 'Gudang Online'): Promise<void> {
  await chooseStore(app, 'Online', store);
  await confirmStore(app);
}

export async function checkoutByDropship(app: App, store = 'Gudang Online'): Promise<void> {
  await chooseStore(app, 'Online', store);
  await app.byId('checkboxDropship').click();
  await confirmStore(app);
}

export async function checkoutByPickup(app: App, store = 'Toko Jakarta Pusat'): Promise<void> {
  await chooseStore(app, 'Pickup', store);
  await confirmStore(app);
}

export async function checkoutByCod(app: App): Promise<void> {
  await chooseStore(app, 'COD', 'Jakarta');
  await confirmStore(app);
}

export async function checkoutBySelfRequest(app: App, token = branchToken(DEFAULT_BRANCH)): Promise<void> {
  await app.byId('btnShippingTypePickup').click();
  await app.byId('btnShippingMethodSelfRequest').click();
  await expect(app.byId('qrScanner')).toBeVisible();
  await app.device('scanQr', token);
  await app.expectRoute('CheckoutScreen');
}

/** On the checkout screen. */
export async function chooseCourier(app: App, name = 'Kilat Reguler'): Promise<void> {
  await app.byId(/^btnSelectAddress/).click();
  const row = app.byRole('radio', { name });
  await row.click();
  await expect(row).toBeChecked();
  await app.byText('Terapkan').click();
  await expect(app.byId('txtDeliveryName')).toHaveText(name);
}

/** Leaves the sheet open when the code is refused. */
export async function enterVoucher(app: App, code: string): Promise<void> {
  await app.byId('btnVoucher').click();
  await app.byId('inputVoucher').fill(code);
  await app.byId('btnUseVoucher').click();
}

/** Goes from the checkout screen to the payment step. @returns the total that the checkout showed */
export async function goToPayment(app: App): Promise<string> {
  const total = await app.byId('txtTotalValue').innerText();
  await app.byId('btnBayar').click();
  await app.expectRoute('CheckoutPaymentScreen');
  return total;
}

/** From the checkout screen, where no deposit is offered. @returns the total that both steps showed */
export async function payByTransfer(app: App): Promise<string> {
  const shown = await goToPayment(app);
  await expect(app.byId('txtAmountToPay')).toHaveText(shown);
  await app.byId('buttonPay').click();
  return shown;
}

export const rupiah = (amount = 0) => `Rp${amount.toLocaleString('id-ID')}`;

export const totalToPay = (app: App) => app.byId('txtTotalValue');

/** Leaves the app for a moment, as for a message. */
export async function comeBack(app: App): Promise<void> {
  await app.device('setAppState', 'background');
  await app.device('setAppState', 'active');
}

/** Waits for the member's one new order, and checks that it costs what the customer was shown. */
export async function expectOneOrder({ shop }: Sandbox, shown: string, member: MemberKey = 'verified') {
  const newestSeeded = orderByCode(shop, SAMPLE_ORDERS.unpaidTransfer);
  const placed = () =>
    ordersOf(shop, demoMember(shop, member)).filter(({ legacyId }) => legacyId > newestSeeded.legacyId);
  await expect.poll(() => placed().map((order) => rupiah(totalOf(order)))).toEqual([shown]);
  return orderByCode(shop, placed()[0]?.code ?? '');
}
