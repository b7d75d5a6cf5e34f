import type { Sandbox } from '@sandbox/Sandbox';
import { addressesOf, changeAddress } from '@sandbox/shop/addresses';
import { ONLINE_BRANCH } from '@sandbox/shop/branches';
import { fillCart, memberCart, removeFromCart } from '@sandbox/shop/carts';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setQuantity } from '@sandbox/shop/catalogue/stock';
import { demoMember } from '@sandbox/shop/members';
import { REGIONS } from '@sandbox/shop/regions';
import type { App } from './support/App';
import {
  checkoutByCourier,
  chooseCourier,
  chooseStore,
  expectOneOrder,
  NO_DEPOSIT,
  payByTransfer,
  startCheckout,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, discounted } = SAMPLE_SKUS;
const CHANGED = /telah berubah/;

async function confirm(app: App, message: string | RegExp) {
  await expect(app.byId('messageDialog')).toContainText(message);
  await app.byId('messageDialog').getByText('Ok').click();
  await expect(app.byId('messageDialog')).toBeHidden();
}

const optionsAsked = (sandbox: Sandbox) =>
  sandbox.calls('getCheckoutOptions').flatMap(({ body }) => (body.input as { items: unknown[] }).items);

test('goods that were ordered elsewhere are not offered again, and what is left is shown first', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'verified', { [plain]: 1, [discounted]: 1 });
  await app.openShop({ member: 'verified' });
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp450.000');
  removeFromCart(memberCart(sandbox.shop, demoMember(sandbox.shop, 'verified')), [plain]);

  await app.byId('btnCheckout').click();
  await confirm(app, CHANGED);
  await expect(app.byId('txtCartTotal')).toHaveText('Rp300.000');
  await app.byId('btnCheckout').click();
  await expect(app.byId('txtShippingTitle')).toBeVisible();
  expect(optionsAsked(sandbox)).toEqual([{ id: discounted, quantity: 1 }]);
});

test('a press that still waits for the shop ends when the cart is left', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
  await app.openShop({ member: 'verified' });
  await app.openRoute('SecondaryCartScreen');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');
  const answer = sandbox.faults.add({ call: 'currentCart', mode: 'hold' });
  await app.byId('btnCheckout').click();
  await expect(app.byId('btnCheckout')).toHaveAttribute('aria-busy', 'true');
  await app.openRoute('CustomerServiceScreen');
  await app.device('pressBack');
  await expect(app.byId('btnCheckout')).toHaveAttribute('aria-busy', 'false');
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
  answer();
  await expect(app.byId('txtCartTotal')).toHaveText('Rp300.000');
  expect(await app.stack()).toEqual(['TabBarScreen', 'SecondaryCartScreen']);
  await app.byId('btnCheckout').click();
  await app.expectRoute('ShippingMethodScreen');
});

test('a quantity that another cart screen still sends is not left out', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
  await app.openShop({ member: 'verified' });
  await app.openTab('KERANJANG');
  await app.openRoute('SecondaryCartScreen');
  const save = sandbox.faults.add({ call: 'updateItemFromCart', mode: 'hold' });
  await app.byId('btnSteperPlus').click();
  await app.device('pressBack');
  await app.expectRoute('KERANJANG');
  await expect.poll(() => sandbox.calls('updateItemFromCart')).toHaveLength(1);

  await app.byId('btnCheckout').click();
  await expect(app.byId('btnCheckout')).toHaveAttribute('aria-busy', 'true');
  save();
  await expect(app.byId('txtShippingTitle')).toBeVisible();
  expect(optionsAsked(sandbox)).toEqual([{ id: plain, quantity: 2 }]);
});

test('no goods go to the checkout that were unticked while the shop was asked', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'verified', { [plain]: 1, [discounted]: 1 });
  await app.openShop({ member: 'verified' });
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp450.000');
  async function untickDuringCheck(row: number) {
    const answer = sandbox.faults.add({ call: 'currentCart', mode: 'hold' });
    await app.byId('btnCheckout').click();
    await expect(app.byId('btnCheckout')).toHaveAttribute('aria-busy', 'true');
    await app.byId('cbProduct').nth(row).click();
    answer();
  }
  await untickDuringCheck(0);
  await expect(app.byId('txtShippingTitle')).toBeVisible();
  expect(optionsAsked(sandbox)).toEqual([{ id: discounted, quantity: 1 }]);
  await app.device('pressBack');

  await untickDuringCheck(1);
  await expect(app.byId('btnCheckout')).toHaveAttribute('aria-busy', 'false');
  await expect(app.byId('btnCheckout')).toBeDisabled();
  expect(await app.stack()).toEqual(['TabBarScreen']);
});

test('a store that has sold out of some shows what is left, and every store follows the corrected quantity', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 5 });
  await chooseStore(app, 'Online', 'Gudang Online');
  setQuantity(sandbox.shop, requireSku(plain), ONLINE_BRANCH, 3);
  await app.byId('btnCheckout').click();
  await expect(app.byId('alertMessage')).toContainText('tidak mencukupi');
  await expect(app.byId('txtStock')).toHaveText('Stok Sisa 3');

  const field = app.byId('inputQty');
  await app.byId('btnEdit').click();
  await field.click();
  await field.pressSequentially('12');
  await expect(field).toHaveValue('3');
  await field.blur();
  await field.click();
  await field.press('2');
  await app.byText('Update Produk').click();
  await expect(app.byId('txtStockEnoughtOrnot')).toHaveText('Semua stok mencukupi');
  await app.device('pressBack');
  for (const store of ['Gudang Online', 'Toko Jakarta Pusat'])
    await expect(app.byId(`btnShippingMethod${store}`)).toContainText('Total Produk (2 pcs');
});

test('an address that was moved on another device is read anew by the next checkout', async ({
  app,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'verified');
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);
  await expect(app.byId('viewAdrressSection')).toContainText('Jakarta Pusat');
  for (const route of ['CheckoutDetailScreen', 'ShippingMethodScreen', 'KERANJANG'] as const) {
    await app.device('pressBack');
    await app.expectRoute(route);
  }
  const region = REGIONS.find(({ city }) => city === 'Makassar');
  changeAddress(sandbox.shop, member, addressesOf(sandbox.shop, member)[0]?.id ?? '', { region });

  await app.byId('btnCheckout').click();
  await checkoutByCourier(app);
  await expect(app.byId('viewAdrressSection')).toContainText('Makassar');
  await chooseCourier(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order.delivery?.address.cityName).toBe('Makassar');
});
