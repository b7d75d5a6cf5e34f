/*
 * Follows a member's orders through the history: paging, filters and search, then payment,
 * cancellation, documents and pickup. The helpers build on one another: openOrder opens the shop
 * and the history, then searches for the code and presses its card. Results are checked on the
 * screen and also outside it, in the requests the sandbox received, in the state of its orders and
 * in what the virtual device recorded. Several tests cut the connection or refuse a permission
 * halfway, and go on from there in the same app.
 */
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { statusOf, transferOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import dayjs from 'dayjs';
import type { VirtualDeviceOptions } from '@/platform/virtual-device/types';
import type { App } from './support/App';
import { button } from './support/account';
import {
  checkoutByPickup,
  expectOneOrder,
  NO_DEPOSIT,
  payByTransfer,
  startCheckout,
} from './support/checkout';
import { expect, test } from './support/test';

async function openHistory(app: App) {
  await app.openTab('AKUN');
  await app.byText('Riwayat Belanja').click();
  // Returns once a first card is there, so callers can search or scroll at once.
  await expect(app.byText(/^INV/).first()).toBeVisible();
}

/** Searches the history for an order, and presses its card. */
async function findOrder(app: App, code: string) {
  await app.byPlaceholder(/^Cari Kode Pesanan/).fill(code);
  // The list must have shrunk to this one order before the press; until then the search has not
  // taken effect and the cards can still move.
  await expect(app.byText(/^INV/)).toHaveText([code]);
  await app.byText(code).click();
  await app.expectRoute('PurchaseHistoryDetailScreen');
}

async function openOrder(app: App, code: string, device?: Partial<VirtualDeviceOptions>) {
  await app.openShop({ member: 'verified', device });
  await openHistory(app);
  await findOrder(app, code);
  await expect(app.byText('Detail Produk')).toBeVisible();
}

/**
 * Exact, because 'COD' would otherwise also match 'Semua COD'.
 */
const option = (app: App, name: string) => app.page.getByRole('radio', { name, exact: true });
const savedFiles = async (app: App) => (await app.records()).downloads.map(({ fileName }) => fileName);

test('a member pages, filters and searches the purchase history', async ({ app, page, sandbox }) => {
  // The filter as the server received it, which shows more than the cards do: a wrong filter could
  // happen to give the same list.
  const lastQuery = () => sandbox.calls('AllOrders').at(-1)?.body;
  await app.openShop({ member: 'verified', device: { os: 'android' } });
  await openHistory(app);

  // The wheel scrolls whatever lies under the pointer, so the pointer is first put over the list.
  await app.byText(SAMPLE_ORDERS.unpaidTransfer).hover();
  // Further orders come in as the list is scrolled, so one turn of the wheel may not be enough.
  // The short timeout makes a failed attempt give way quickly to the next turn.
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
  // With the status cleared, all three COD samples are back: the open, the completed and the
  // cancelled one.
  await expect(app.byText(/^INV/)).toHaveCount(3);

  await app.byText('Semua Tanggal').click();
  await option(app, '7 Hari Terakhir').click();
  await expect(option(app, '7 Hari Terakhir')).toBeChecked();
  await app.byText('Terapkan').click();
  // Of those three, the open order alone falls in the last seven days; the type filter is still
  // on.
  await expect(app.byText(/^INV/)).toHaveText([SAMPLE_ORDERS.codOpen]);

  const monthAgo = dayjs().subtract(30, 'day').format('YYYY-MM-DD');
  const weekAgo = dayjs().subtract(7, 'day').format('YYYY-MM-DD');
  await app.byText('7 Hari Terakhir').click();
  await option(app, 'Pilih Tanggal').click();
  // The end is picked before the beginning. The button is checked before each pick, so it must
  // stay disabled with no date and also with just one.
  for (const [box, day] of Object.entries({ 'Tanggal Akhir': weekAgo, 'Tanggal Awal': monthAgo })) {
    await expect(button(app, 'Terapkan')).toBeDisabled();
    await app.byText(box).click();
    await app.byId('dateDialog').locator('input').fill(day);
    await app.byText('OK').click();
  }
  await app.byText('Terapkan').click();
  await expect(app.byText(/^INV/)).toHaveText([SAMPLE_ORDERS.codCompleted, SAMPLE_ORDERS.codCancelled]);
  // No status is sent, since the second press on the type cleared it, and a new filter starts
  // again at page 1.
  expect(lastQuery()).toEqual({ start: monthAgo, end: weekAgo, typeId: 'COD', page: 1, limit: 10 });

  await app.byLabel('Hapus filter').click();
  await expect(app.byText(SAMPLE_ORDERS.unpaidTransfer)).toBeVisible();
  // Clearing the filter removes type and both dates together, leaving nothing but the paging.
  expect(lastQuery()).toEqual({ page: 1, limit: 10 });
  await app.byText('Status Pesanan').click();
  // The sheet must agree with the cleared filter and not remember the earlier choice.
  await expect(option(app, 'Semua Status Pesanan')).toBeChecked();
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byText('Terapkan')).toBeHidden();

  await app.byPlaceholder(/^Cari Kode Pesanan/).fill('tidak ada');
  await expect(app.byText('Transaksi Tidak Ditemukan')).toBeVisible();
  await app.byText('Mulai Belanja').click();
  await app.expectRoute('BERANDA');
  // The sheet was opened twice, yet the list of statuses was fetched once.
  expect(sandbox.calls('AllOrderStatusList')).toHaveLength(1);
});

test('an order is placed, found, tells how to pay, and is cancelled once the connection is back', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByPickup(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  await expect(app.byId('txtInvoiceCode')).toHaveText(order.code);
  await app.device('pressBack');

  await openHistory(app);
  // A locator is looked up afresh at each use, so the same card serves again after the
  // cancellation, when its badge has changed.
  const card = app.inView(app.page.getByRole('button', { name: order.code }));
  await expect(card.getByTestId('txtBadgeLabel')).toHaveText('Waiting Payment');
  // Refuses one read, so the retry button in the error view gets the order.
  sandbox.faults.add({ call: 'OrderByCode', mode: 'refuse', code: 'BUSY', message: 'Sibuk', times: 1 });
  await card.click();
  await expect(app.byId('viewError')).toContainText('Sibuk');
  await app.byId('viewError').getByRole('button').click();
  await expect(app.byId('viewPaymentBankTransfer')).toBeVisible();

  await app.byId('btnNominalCopy').click();
  await expect(app.byText('Nominal berhasil disalin')).toBeVisible();
  await app.byId('btnCopy').first().click();
  // Holds both copies in the order they were made: first the amount, as plain digits without
  // currency or separators, then the text behind the first copy button.
  await expect
    .poll(async () => (await app.records()).clipboard)
    .toEqual([String(transferOf(order)?.total), '5550123456']);

  await app.byId('btnHotToPay').click();
  await expect(app.byId('mdlHowToPay')).toBeVisible();
  await app.device('pressBack');
  // The back key closes the sheet and leaves the order open, which the next step needs.
  await expect(app.byId('mdlHowToPay')).toBeHidden();

  await app.byText('Konfirmasi Pembayaran').click();
  await expect(app.byId('inputOrderCode')).toHaveValue(order.code);
  await app.device('pressBack');

  await app.byText('Batalkan Pesanan').click();
  const question = app.byText('Apakah anda yakin ingin membatalkan pesanan?');
  await expect(question).toBeVisible();
  // The connection goes while the question is already open. The alert about it lies on top and has
  // to be closed before the question can be answered.
  await app.device('setOnline', false);
  await expect(app.byId('alertDialog')).toContainText('Gagal koneksi, pastikan internet Anda terhubung.');
  await app.byId('alertDialog').getByText('OK', { exact: true }).click();
  await expect(app.byId('alertDialog')).toBeHidden();
  await button(app, 'Batalkan Pesanan').last().click();
  // Without an answer the app cannot know whether the request got through, so it must speak of a
  // possible cancellation and not of a failed one.
  await expect(app.byText(/^Pembatalan mungkin sudah diproses/)).toBeVisible();
  await expect(question).toHaveCount(0);

  await app.device('setOnline', true);
  await app.byText('Batalkan Pesanan').click();
  await expect(question).toBeVisible();
  // Asking again is allowed here, because the order is still open after the attempt without a
  // connection.
  await button(app, 'Batalkan Pesanan').last().click();
  await expect(app.byText('Pesanan berhasil dibatalkan')).toBeVisible();
  // The card belongs to the history list, so this also shows that the list learned of the
  // cancellation.
  await expect(card.getByTestId('txtBadgeLabel')).toHaveText('Cancelled');
  // Compares with the shop's own state, so the badge is not merely something the app assumed.
  expect(statusOf(order)).toBe('cancelled');
});

test('an order cancelled right after the checkout asks for no money any more', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByPickup(app);
  await payByTransfer(app);
  await expect(app.byId('viewPaymentBankTransfer')).toBeVisible();

  await app.byId('btnGotoDetail').click();
  await app.byText('Batalkan Pesanan').click();
  await expect(app.byText('Apakah anda yakin ingin membatalkan pesanan?')).toBeVisible();
  await button(app, 'Batalkan Pesanan').last().click();

  // The detail page was opened from the finish screen and leads back to it. That screen was drawn
  // before the cancellation and must now show the new status and drop the transfer instructions.
  await app.expectRoute('CheckoutFinishScreen');
  await expect(app.byText('Pesanan berhasil dibatalkan')).toBeVisible();
  await expect(app.byId('txtBadgeLabel')).toHaveText('Cancelled');
  await expect(app.byId('viewPaymentBankTransfer')).toHaveCount(0);
});

test('a completed order has its timeline, invoice and warranty card', async ({ app, page, sandbox }) => {
  const { code, lines } = orderByCode(sandbox.shop, SAMPLE_ORDERS.completed);
  // Up to API level 28 Android needs the storage permission for saving to shared storage, which
  // the refusal below depends on.
  await openOrder(app, code, { os: 'android', apiLevel: 28 });
  await expect(app.byText('Lunas')).toBeVisible();

  await app.goOffline();
  await app.byText('Lihat Detail').click();
  // Without a connection the timeline cannot be fetched: the message is closed, and the order
  // stays open for another try.
  await app.byText('Ok').click();
  await app.expectRoute('PurchaseHistoryDetailScreen');
  await app.device('setOnline', true);
  await app.byText('Lihat Detail').click();
  // Matches a status, a dash and a weekday of three letters, as in "Paid - Mon, ". The list is
  // compared in order, so the newest status has to come first.
  await expect(app.byText(/^[\w ]+ - \w{3}, /)).toHaveText([
    /^Completed/,
    /^Shipped/,
    /^Processing/,
    /^Paid/,
    /^Waiting/,
  ]);
  await app.byId('btnBack').click();

  await app.device('setPermission', 'storage', 'denied');
  await app.byLabel('Unduh').click();
  await expect(app.byText('Permission penyimpanan dibutuhkan')).toBeVisible();
  // After the refusal a second press must ask again and not remember the first answer.
  await app.device('setPermission', 'storage', 'granted');
  await app.byLabel('Unduh').click();
  await expect(app.byText('Downloading ...')).toBeVisible();
  await expect.poll(() => savedFiles(app)).toEqual([`${code}.pdf`]);
  await app.byText('Lihat 2 produk lainnya').click();
  await expect(app.byText('Bergaransi')).toBeVisible();
  await app.byText('Download kartu garansi').click();
  // The record keeps earlier downloads, so the invoice is still in front of the card. The card's
  // name is made of the order code and the id of the first line's product.
  await expect
    .poll(() => savedFiles(app))
    .toEqual([`${code}.pdf`, `Garansi_${code}_${lines[0]?.sku.id}.pdf`]);

  for (const { url } of (await app.records()).downloads) {
    // A file name alone proves little, so each address is fetched again: the content must begin as
    // a PDF and contain the order code. [^]* also runs across line breaks, which a dot would not.
    expect(await (await page.request.get(url)).text()).toMatch(new RegExp(`^%PDF[^]*${code}`));
  }

  await app.inView(page.getByRole('link')).first().click();
  await app.expectRoute('ProductDetailScreen');
  await expect(app.byText(lines[0]?.sku.id ?? '').first()).toBeVisible();
});

test('on iOS a refused transfer is reported and saves nothing', async ({ app, page }) => {
  await openOrder(app, SAMPLE_ORDERS.completed, { os: 'ios' });
  // Answers in place of the server, and is set before the press so that the download meets it.
  await page.route('**/documents/**', (route) => route.fulfill({ status: 403, body: 'Forbidden' }));

  await app.byLabel('Unduh').click();

  await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
  // Counted once without waiting, as the error is already on the screen; a waiting check would
  // also pass if the notice had been shown and then vanished.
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
  // Two boxes for the first hand-over, then one for the second: opening one closes the other, or
  // there would be three.
  await expect(app.byText(/^BOX-/)).toHaveCount(2);
  await app.byText('Pickup Ke-2').click();
  await expect(app.byText(/^BOX-/)).toHaveCount(1);
  await app.device('pullToRefresh');
  // Refreshing folds the hand-overs up again, while their headings stay.
  await expect(app.byText(/^BOX-/)).toHaveCount(0);
  await expect(app.byText('Pickup Ke-2')).toBeVisible();

  await app.byId('btnStoreLocation').click();
  await expect(app.byId('webView').contentFrame().locator('#jakarta-pusat')).toBeInViewport();
  await app.device('pressBack');

  await app.byText('Scan Kode QR Pickup').click();
  await expect(app.byText('Scan Kode QR ini untuk mengambil pesanan')).toBeVisible();
  await app.byId('btnCopyCode').click();
  await expect(app.byText('Kode Pickup berhasil disalin')).toBeVisible();

  // The clipboard is taken out because the code belongs there after the copy. What remains is
  // everything else the device recorded.
  const { clipboard, ...leaving } = await app.records();
  expect(clipboard).toEqual([pickupCode]);
  // Makes sure that the visit to the code's screen was recorded at all; without that, the missing
  // code in the next check would prove nothing.
  expect(JSON.stringify(leaving)).toContain('QrPickupScreen');
  expect(JSON.stringify(leaving)).not.toContain(pickupCode);
});
