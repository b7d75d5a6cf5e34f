import { BRANCHES, DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { memberCart, removeFromCart } from '@sandbox/shop/carts';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setQuantity } from '@sandbox/shop/catalogue/stock';
import { demoMember } from '@sandbox/shop/members';
import {
  chooseStore,
  confirmStore,
  expectOneOrder,
  NO_DEPOSIT,
  payByTransfer,
  startCheckout,
} from './support/checkout';
import { expect, test } from './support/test';

const { heavy, onlyOnline, promo } = SAMPLE_SKUS;

test('an overweight order is pointed to the sales contacts, and can be picked up', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [heavy]: 1 }, { device: NO_DEPOSIT });
  await chooseStore(app, 'Online', 'Gudang Online');
  await app.byId('btnCheckout').click();
  await expect(app.byText('Berat Pembelian Melebihi Batas')).toBeVisible();
  await app.byId('itemTelfon:').getByTestId('txtItemValue').click();
  await expect
    .poll(async () => (await app.records()).openedLinks)
    .toEqual([expect.stringMatching(/^tel:\S+$/)]);
  await app.byId('btnBtmSheetClose').click();
  await app.expectRoute('ShippingMethodScreen');

  await chooseStore(app, 'Pickup', 'Toko Jakarta Pusat');
  await confirmStore(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order).toMatchObject({ type: 'PICKUP', pickupBranch: DEFAULT_BRANCH });
});

test('Makassar has no cash on delivery, and pre-orders what its store lacks', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [onlyOnline]: 1 }, { device: NO_DEPOSIT });
  await app.byId('btnShippingTypeCOD').click();
  await expect(app.byId('btnShippingTypeCOD')).toBeChecked();
  await app.openRoute('SecondaryCartScreen');
  await app.byId('btnCartBranch').click();
  await app.byId('btnOptionmakassar').click();
  await app.byId('btnApply').click();
  await app.byId('btnBack').click();
  await expect(app.byId('btnShippingTypeOnline')).toBeChecked();
  await app.byId('btnShippingTypeCOD').click();
  await expect(app.byId('alertMessage')).toHaveText('Tersedia di wilayah Jabodetabek');

  sandbox.faults.add({
    call: 'getCheckoutOptions',
    mode: 'refuse',
    code: 'BUSY',
    message: 'Sibuk',
    times: 1,
  });
  await app.byId('btnShippingTypePickup').click();
  await expect(app.byId('btnShippingTypePickup')).toBeChecked();
  await app.byId('btnShippingMethodToko Makassar').click();
  await expect(app.byId('viewError')).toContainText('Sibuk');
  await expect(app.byId('txtTotal')).toHaveText('-');
  await app.byText('Coba Lagi').click();
  await expect(app.byId('txtTersedia')).toHaveText('Pre-Order');
  await app.byId('btnHeaderSelection0').click();
  await expect(app.byId('txtEmptyTitle')).toHaveText('Layanan tidak tersedia');
  await expect(app.byId('btnCheckout')).toBeDisabled();
  await app.byId('btnHeaderSelection1').click();
  await confirmStore(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order).toMatchObject({ type: 'ONLINE', pickupBranch: { groupId: 'makassar' } });
});

test('a return keeps the chosen tab though the stock has changed, shows a new price, and drops what has left the cart', async ({
  app,
  page,
  sandbox,
}) => {
  const { shop } = sandbox;
  const asked = () =>
    sandbox.calls('getCheckoutOptions').map(({ body }) => (body.input as { items: unknown[] }).items.length);
  async function stayAway() {
    const reads = () => sandbox.calls('currentCart').length;
    const before = reads();
    await app.device('setAppState', 'background');
    await page.clock.fastForward(60_000);
    await app.device('setAppState', 'active');
    await expect.poll(reads).toBeGreaterThan(before);
  }
  await page.clock.install();
  const quantities = { [promo]: 1, [onlyOnline]: 1 };
  await startCheckout(app, sandbox, quantities, { group: 'makassar', device: NO_DEPOSIT });
  await chooseStore(app, 'Pickup', 'Toko Makassar');
  await expect(app.byId('txtTotal')).toHaveText('Rp770.000');
  await app.byId('btnHeaderSelection0').click();

  for (const branch of BRANCHES) setQuantity(shop, requireSku(promo), branch, 7);
  const afterSale = shop.now() + 3 * 60 * 60;
  Object.assign(shop, { now: () => afterSale });
  await stayAway();
  await expect(app.byId('txtTotal')).toHaveText('Rp600.000');
  removeFromCart(memberCart(shop, demoMember(shop, 'verified')), [onlyOnline]);
  await stayAway();
  await expect(app.byId('txtStockEnoughtOrnot')).toHaveText('Semua stok mencukupi');
  expect(asked()).toEqual([2, 2, 2, 1]);
  await confirmStore(app);
  await expectOneOrder(sandbox, await payByTransfer(app));
});
