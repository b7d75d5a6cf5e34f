import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutByPickup,
  checkoutBySelfRequest,
  comeBack,
  enterVoucher,
  expectOneOrder,
  NO_DEPOSIT,
  payByTransfer,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, discounted } = SAMPLE_SKUS;

test('a pickup refuses a shipping voucher, and a voucher can ask for a verified phone', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'unverifiedPhone', { [plain]: 1 });
  await app.openShop({ member: 'unverifiedPhone' });
  // A shop link may have led from an open verification to a product, and on to the cart.
  await app.openRoute('VerifyPhoneNumberScreen');
  await app.openRoute('SecondaryCartScreen');
  await app.byId('btnCheckout').click();
  await checkoutByPickup(app);
  await expect(app.byId('txtValue')).toHaveText('Pickup di Toko Jakarta Pusat');
  await enterVoucher(app, VOUCHERS.shipping);
  await expect(app.byText('Voucher hanya untuk pesanan yang dikirim.')).toBeVisible();
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byId('btnBayar')).toBeDisabled();

  await enterVoucher(app, VOUCHERS.product);
  await expect(app.byText('Kamu Hemat Rp25.000')).toBeVisible();
  await enterVoucher(app, VOUCHERS.verifiedPhone);
  await app.byText('Verifikasi Nomor HP').click();
  await app.byText('Lanjut').click();
  await app.expectRoute('VerifyPhoneNumberScreen');
  await expect.poll(() => sandbox.shop.outbox.length).toBe(1);
  await app.inView(app.page.getByRole('textbox')).fill(sandbox.shop.outbox[0]?.code ?? '');
  await expect(app.byText('Kamu Hemat Rp15.000')).toBeVisible();

  await expectOneOrder(sandbox, await payByTransfer(app), 'unverifiedPhone');
});

test('cash on delivery is ordered once, through a failure on each screen', async ({ app, sandbox }) => {
  sandbox.faults.add({ call: 'getCheckoutOptions', mode: 'refuse', times: 1 });
  await startCheckout(app, sandbox, { [plain]: 5 });
  await expect(app.byId('viewError')).toBeVisible();
  await app.device('pullToRefresh');
  await app.byId('btnShippingTypeCOD').click();
  await expect(app.byId('viewShippingMethodCODFee')).toContainText('Rp35.000 (5.1 kg - 12 kg)');
  await app.byId('btnInfo').click();
  await expect(app.byId('bottomSheetCODFee')).toContainText('Rp135.000 - Rp175.000');
  await app.byId('btnBtmSheetClose').click();

  await checkoutByCod(app);
  await expect(app.byId('txtValue')).toHaveText('Cash on Delivery (COD)');
  await expect(totalToPay(app)).toHaveText('Rp785.000');
  await app.byId('btnInfo').click();
  await expect(app.byText('Rp135.000 - Rp175.000')).toBeVisible();
  await app.byId('btnBtmSheetClose').click();

  sandbox.faults.add({
    call: 'checkoutCOD',
    mode: 'refuse',
    code: 'BUSY',
    message: 'Kurir penuh.',
    times: 1,
  });
  await app.byId('btnBayar').click();
  await expect(app.byText('Kurir penuh.')).toBeVisible();
  await app.byId('btnPositive').click();

  sandbox.faults.add({ call: 'OrderByCode', mode: 'refuse', code: 'BUSY', message: 'Sibuk', times: 1 });
  await app.byId('btnBayar').click();

  await expect(app.byText('Sibuk')).toBeVisible();
  await expect(app.byId('btnDetail')).toHaveCount(0);
  await app.byText('Coba Lagi').click();
  await expect(app.byId('txtSuccessTitle')).toHaveText('Menunggu Konfirmasi');
  await expect(app.byId('viewPaymentCODSection')).toContainText('Rp785.000');
  await expectOneOrder(sandbox, 'Rp785.000');
  expect(sandbox.calls('checkoutCOD')).toHaveLength(2);
  await app.byId('btnGotoHome').click();
  await app.expectRoute('BERANDA');
});

test('a self-service request needs the camera, a known code and a yes from the shop', async ({
  app,
  sandbox,
}) => {
  await startCheckout(
    app,
    sandbox,
    { [plain]: 2, [discounted]: 1 },
    { member: 'dealer', device: { permissions: { camera: 'blocked' } } },
  );
  await app.byId('btnShippingTypePickup').click();
  await app.byId('btnShippingMethodSelfRequest').click();
  await app.byText('Open Settings').click();
  await expect.poll(async () => (await app.records()).system).toContain('openSettings');
  await app.device('setPermission', 'camera', 'granted');
  await comeBack(app);
  await expect(app.byId('qrScanner')).toBeVisible();
  await app.device('pressBack');

  await checkoutBySelfRequest(app, 'some other code');
  await expect(app.byText(/Kode QR tidak dikenali/)).toBeVisible();
  await app.byText('OK').click();
  await app.expectRoute('ShippingMethodScreen');

  await checkoutBySelfRequest(app);
  await expect(app.byId('txtValue')).toHaveText('Self-request di toko Jakarta Pusat');
  await expect(app.byId('txtProductname')).toHaveCount(2);
  expect(await app.stack()).toEqual(['TabBarScreen', 'ShippingMethodScreen', 'CheckoutScreen']);
  sandbox.faults.add({
    call: 'checkoutSsd',
    mode: 'answer',
    body: { data: { checkoutSsd: { isSuccess: false } } },
    times: 1,
  });
  await app.byText('Request').click();
  await expect(app.byText(/Terjadi kesalahan/)).toBeVisible();
  await app.byId('btnPositive').click();

  const shown = await totalToPay(app).innerText();
  await app.byText('Request').click();
  await expect(app.byId('txtTitleInfo')).toHaveText('Request Anda Berhasil');
  await expectOneOrder(sandbox, shown, 'dealer');
  await app.byId('btnBackToHome').click();
  await app.expectRoute('BERANDA');
});

test('a total that lacks its insurance says so, and a voucher never makes it negative', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);
  await expect(app.byId('itemprotection')).toContainText('Rp300');
  await app.byId('btnBack').click();
  await app.expectRoute('CheckoutDetailScreen');

  const mend = sandbox.faults.add({ call: 'GET /v1.6/orders/invoice-information', mode: 'refuse' });
  await app.byId('btnCheckout').click();
  await enterVoucher(app, VOUCHERS.large);
  await expect(app.byText('Kamu Hemat Rp150.000')).toBeVisible();
  await expect(totalToPay(app)).toHaveText('Rp0');
  await app.byLabel('Hapus voucher').click();
  await expect(totalToPay(app)).toHaveText('Rp150.000');

  await enterVoucher(app, VOUCHERS.shipping);
  await expect(app.byId('txtDeliveryName')).toHaveText('Kilat Reguler');
  await expect(app.byText('Kamu Hemat Rp9.000')).toBeVisible();
  await expect(app.byId('viewError')).toContainText('proteksi pengiriman gagal dimuat');

  expect(await payByTransfer(app)).toBe('Rp150.000');
  const question = app.byId('messageDialog');
  await expect(question).toContainText('belum termasuk dalam Total Bayar');
  mend();
  await question.getByText('Coba Lagi').click();
  await expect(app.byId('txtAmountToPay')).toHaveText('Rp150.300');
  await app.byId('buttonPay').click();
  await expectOneOrder(sandbox, 'Rp150.300');
});
