import { DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { cartContents } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { branchToken } from '@sandbox/shop/checkout/selfRequest';
import type { App } from './support/App';
import {
  checkoutByCod,
  checkoutBySelfRequest,
  chooseStore,
  confirmStore,
  startCheckout,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, fewLeft, heavy, onlyOnline } = SAMPLE_SKUS;
const routes = async (app: App) => (await app.slice('nav')).routes;
const handedOver = async (app: App) => (await routes(app)).at(-1)?.params;

test('a short line blocks the checkout until its quantity is lowered, and then goes as a dropship', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 2, [fewLeft]: 8 });
  const row = app.byId('btnShippingMethodGudang Online');
  await expect(row).toContainText('1 produk tidak dapat diproses');
  await expect(row).toContainText('Total Produk (2 pcs · 2.0 kg)');

  await chooseStore(app, 'Online', 'Gudang Online');
  await expect(app.byId('txtStock')).toHaveText('Stok Sisa 5');
  await app.byId('btnCheckout').click();
  await expect(app.byId('alertMessage')).toContainText(`Stok ${fewLeft} tidak mencukupi`);

  await app.byId('btnEdit').click();
  await app.byId('inputQty').fill('4');
  await app.byId('btnSteperPlus').click();
  await expect(app.byId('btnSteperPlus')).toBeDisabled();
  await expect(app.byId('inputQty')).toHaveValue('5');
  await app.byText('Update Produk').click();
  await expect(app.byId('txtStockEnoughtOrnot')).toHaveText('Semua stok mencukupi');
  expect(cartContents(sandbox.shop, 'verified')).toEqual({ [plain]: 2, [fewLeft]: 5 });

  await app.byId('checkboxDropship').click();
  await app.byId('btnExpandFooter').click();
  await expect(app.byId('txtRightdropshipRow')).toHaveText('Rp3.000');
  await expect(app.byId('txtTotal')).toHaveText('Rp903.000');
  await confirmStore(app);
  expect(await handedOver(app)).toMatchObject({ total: 900_000, shipping_method: { method: 'dropship' } });
  expect((await app.slice('cart')).payload).toMatchObject([
    { quantity: 2, selected: true },
    { quantity: 5, selected: true },
  ]);
});

test('an overweight order is pointed to the sales contacts, and can be picked up', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [heavy]: 1 });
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
  expect(await handedOver(app)).toMatchObject({
    shipping_method: { invoice_type: 4 },
    cityChosenMethod: { IDBranch: DEFAULT_BRANCH.legacyId },
  });
});

test('a failed load is asked again by a pull, and cash on delivery shows its fee', async ({
  app,
  sandbox,
}) => {
  sandbox.faults.add({ call: 'getCheckoutOptions', mode: 'refuse', times: 1 });
  await startCheckout(app, sandbox, { [plain]: 5 });
  await expect(app.byId('viewShippingMethodPlaceholder')).toBeVisible();
  await app.device('pullToRefresh');

  await app.byId('btnShippingTypeCOD').click();
  await expect(app.byId('viewShippingMethodCODFee')).toContainText('Rp35.000 (5.1 kg - 12 kg)');
  await app.byId('btnInfo').click();
  await expect(app.byId('bottomSheetCODFee')).toContainText('Rp135.000 - Rp175.000');
  await app.byId('btnBtmSheetClose').click();
  await checkoutByCod(app);
  expect(await handedOver(app)).toMatchObject({ shipping_method: { cod: true, fee: 35_000 } });
});

test('Makassar has no cash on delivery, and pre-orders what its store lacks', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [onlyOnline]: 1 }, { group: 'makassar' });
  await app.byId('btnShippingTypeCOD').click();
  await expect(app.byId('alertMessage')).toHaveText('Tersedia di wilayah Jabodetabek');

  await chooseStore(app, 'Pickup', 'Toko Makassar');
  await expect(app.byId('txtTersedia')).toHaveText('Pre-Order');
  await app.byId('btnHeaderSelection0').click();
  await expect(app.byId('txtEmptyTitle')).toHaveText('Layanan tidak tersedia');
  await expect(app.byId('btnCheckout')).toBeDisabled();
  await app.byId('btnHeaderSelection1').click();
  await confirmStore(app);
  expect(await handedOver(app)).toMatchObject({ total: 320_000, shipping_method: { invoice_type: 7 } });
});

test('the self request needs the camera, and a scan takes the place of the scanner once', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: { permissions: { camera: 'blocked' } } });
  await app.byId('btnShippingTypePickup').click();
  await app.byId('btnShippingMethodSelfRequest').click();
  await app.byText('Open Settings').click();
  await expect.poll(async () => (await app.records()).openedSettings).toEqual(['app']);
  await app.device('setPermission', 'camera', 'granted');
  await app.device('pressBack');

  await checkoutBySelfRequest(app);
  expect((await routes(app)).slice(1)).toMatchObject([
    { routeName: 'ShippingMethodScreen' },
    {
      routeName: 'CheckoutScreen',
      params: { qrData: { method: { invoice_type: 2 }, token: branchToken(DEFAULT_BRANCH) } },
    },
  ]);
});
