import { statusOf, transferOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import type { VirtualDeviceOptions } from '@/platform/virtual-device/types';
import type { App } from './support/App';
import { expect, test } from './support/test';

async function openHistory(app: App) {
  await app.openShop({ member: 'verified' });
  await app.openRoute('PurchaseHistoryScreen');
  await expect(app.byText(SAMPLE_ORDERS.unpaidTransfer)).toBeVisible();
}

async function openOrder(app: App, id: string, device?: Partial<VirtualDeviceOptions>) {
  await app.openShop({ member: 'verified', device });
  await app.openRoute('PurchaseHistoryDetailScreen', { id });
  await expect(app.byText(id)).toBeVisible();
}

const option = (app: App, name: string) => app.page.getByRole('radio', { name, exact: true });
const button = (app: App, name: string) => app.inView(app.page.getByRole('button', { name, exact: true }));
const savedFiles = async (app: App) => (await app.records()).downloads.map(({ fileName }) => fileName);

test('a member pages, filters and searches the purchase history', async ({ app, page, sandbox }) => {
  const lastQuery = () => sandbox.calls('AllOrders').at(-1)?.body;
  await openHistory(app);

  await app.byText(SAMPLE_ORDERS.unpaidTransfer).hover();
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(app.byText(SAMPLE_ORDERS.codCompleted)).toBeVisible({ timeout: 500 });
  }).toPass();

  await app.byText('Status Pesanan').click();
  await option(app, 'COD').click();
  await option(app, 'Completed').click();
  await expect(option(app, 'Completed')).toBeChecked();
  // A second press on the marked type clears only the status.
  await option(app, 'COD').click();
  await expect(option(app, 'Semua COD')).toBeChecked();
  await app.byText('Terapkan').click();
  await expect(app.byText('Terapkan')).toBeHidden();
  await expect(app.byText('Semua COD')).toBeVisible();
  await expect(app.byText(/^INV/)).toHaveCount(3);

  await app.byText('Semua Tanggal').click();
  await option(app, '7 Hari Terakhir').click();
  await expect(option(app, '7 Hari Terakhir')).toBeChecked();
  await app.byText('Terapkan').click();
  await expect(app.byText(/^INV/)).toHaveText([SAMPLE_ORDERS.codOpen]);

  await app.byLabel('Hapus filter').click();
  await expect(app.byText(SAMPLE_ORDERS.unpaidTransfer)).toBeVisible();
  expect(lastQuery()).toEqual({ page: 1, limit: 10 });
  await app.byText('Status Pesanan').click();
  await expect(option(app, 'Semua Status Pesanan')).toBeChecked();
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byText('Terapkan')).toBeHidden();

  await app.byPlaceholder(/^Cari Kode Pesanan/).fill('tidak ada');
  await expect(app.byText('Transaksi Tidak Ditemukan')).toBeVisible();
  await app.byText('Mulai Belanja').click();
  await app.expectRoute('BERANDA');
  expect(sandbox.calls('AllOrderStatusList')).toHaveLength(1);
});

test('an unpaid order tells how to pay, and is cancelled once the connection is back', async ({
  app,
  sandbox,
}) => {
  const order = orderByCode(sandbox.shop, SAMPLE_ORDERS.unpaidTransfer);
  await openHistory(app);
  await app.byText(order.code).click();
  await expect(app.byId('viewPaymentBankTransfer')).toBeVisible();

  await app.byId('btnNominalCopy').click();
  await expect(app.byText('Nominal berhasil disalin')).toBeVisible();
  await app.byId('btnCopy').first().click();
  await expect
    .poll(async () => (await app.records()).clipboard)
    .toEqual([String(transferOf(order)?.total), '5550123456']);

  await app.byId('btnHotToPay').click();
  await expect(app.byId('mdlHowToPay')).toBeVisible();
  await app.device('pressBack');
  await expect(app.byId('mdlHowToPay')).toBeHidden();

  await app.byText('Konfirmasi Pembayaran').click();
  await app.expectRoute('ConfirmPaymentScreen');
  expect(await app.slice('navigationParams')).toMatchObject({ invoiceCode: order.code });
  await app.device('pressBack');

  await app.byText('Batalkan Pesanan').click();
  const question = app.byText('Apakah anda yakin ingin membatalkan pesanan?');
  await expect(question).toBeVisible();
  await app.goOffline();
  await button(app, 'Batalkan Pesanan').last().click();
  await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
  await expect(question).toBeVisible();

  await app.device('setOnline', true);
  await button(app, 'Batalkan Pesanan').last().click();
  await expect(app.byText('Pesanan berhasil dibatalkan')).toBeVisible();
  const card = app.inView(app.page.getByRole('button', { name: order.code }));
  await expect(card.getByTestId('txtBadgeLabel')).toHaveText('Cancelled');
  expect(statusOf(order)).toBe('cancelled');
});

test('a completed order has its timeline, invoice and warranty card', async ({ app, page, sandbox }) => {
  const { code, lines } = orderByCode(sandbox.shop, SAMPLE_ORDERS.completed);
  await openOrder(app, code, { os: 'android' });
  await expect(app.byText('Lunas')).toBeVisible();

  await app.goOffline();
  await app.byText('Lihat Detail').click();
  await app.byText('Ok').click();
  await app.expectRoute('PurchaseHistoryDetailScreen');
  await app.device('setOnline', true);
  await app.byText('Lihat Detail').click();
  await expect(app.byText(/^[\w ]+ - \w{3}, /)).toHaveText([
    /^Completed/,
    /^Shipped/,
    /^Processing/,
    /^Paid/,
    /^Waiting/,
  ]);
  await app.byId('btnBack').click();

  await app.byLabel('Unduh').click();
  await expect(app.byText('Downloading ...')).toBeVisible();
  await expect.poll(() => savedFiles(app)).toEqual([`${code}.pdf`]);
  await app.byText('Lihat 2 produk lainnya').click();
  await expect(app.byText('Bergaransi')).toBeVisible();
  await app.byText('Download kartu garansi').click();
  await expect
    .poll(() => savedFiles(app))
    .toEqual([`${code}.pdf`, `Garansi_${code}_${lines[0]?.sku.id}.pdf`]);

  for (const { url } of (await app.records()).downloads) {
    expect(await (await page.request.get(url)).text()).toMatch(new RegExp(`^%PDF[^]*${code}`));
  }
});

test('on iOS a refused transfer is reported and saves nothing', async ({ app, page }) => {
  await openOrder(app, SAMPLE_ORDERS.completed, { os: 'ios' });
  await page.route('**/documents/**', (route) => route.fulfill({ status: 403, body: 'Forbidden' }));

  await app.byLabel('Unduh').click();

  await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
  expect(await app.byText('Downloading ...').count()).toBe(0);
  expect(await savedFiles(app)).toEqual([]);
});

test('a pickup order shows its hand-overs and its code, which no report receives', async ({
  app,
  sandbox,
}) => {
  const { code, pickupCode = '' } = orderByCode(sandbox.shop, SAMPLE_ORDERS.pickupReady);
  await openOrder(app, code);
  await expect(app.byId('txtPickupPointValue')).toHaveText('Torvak Jakarta Pusat');
  await expect(app.byId('txtCode')).toHaveText(pickupCode);

  await app.byText('Pickup Ke-1').click();
  await expect(app.byText(/^BOX-/)).toHaveCount(2);
  await app.byText('Pickup Ke-2').click();
  await expect(app.byText(/^BOX-/)).toHaveCount(1);

  await app.byId('btnStoreLocation').click();
  await expect(app.byId('webView').contentFrame().locator('#jakarta-pusat')).toBeInViewport();
  await app.device('pressBack');

  await app.byText('Scan Kode QR Pickup').click();
  await expect(app.byText('Scan Kode QR ini untuk mengambil pesanan')).toBeVisible();
  await app.byId('btnCopyCode').click();
  await expect(app.byText('Kode Pickup berhasil disalin')).toBeVisible();

  const { clipboard, ...leaving } = await app.records();
  expect(clipboard).toEqual([pickupCode]);
  expect(JSON.stringify(leaving)).toContain('QrPickupScreen');
  expect(JSON.stringify(leaving)).not.toContain(pickupCode);
});
