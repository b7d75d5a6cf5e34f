import { ONLINE_BRANCH } from '@sandbox/shop/branches';
import { cartContents } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setInvoiceTerms } from '@sandbox/shop/checkout/invoiceTerms';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { demoMember } from '@sandbox/shop/members';
import { transferOf } from '@sandbox/shop/orders/lifecycle';
import type { App } from './support/App';
import { fillAddress } from './support/address';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutByDropship,
  checkoutByPickup,
  checkoutBySelfRequest,
  chooseCourier,
  chooseStore,
  confirmStore,
  enterVoucher,
  expectOneOrder,
  goToPayment,
  NO_DEPOSIT,
  openRoutes,
  payByTransfer,
  rupiah,
  startCheckout,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, discounted, fewLeft } = SAMPLE_SKUS;
const PIN_POINT = { flags: { pin_point_address: true } };

const total = (app: App) => app.byId('txtTotalValue');
const radio = (app: App, name: string) => app.inView(app.page.getByRole('radio', { name }));

test('by courier: the fee follows the address, and the voucher the courier, and back leads to the cart', async ({
  app,
  sandbox,
}) => {
  setInvoiceTerms(sandbox.shop, { isHandledByKordavi: true });
  setBalance(sandbox.shop, demoMember(sandbox.shop, 'verified'), ONLINE_BRANCH, 0);
  await startCheckout(app, sandbox, { [plain]: 2, [discounted]: 1 });
  await checkoutByCourier(app);
  await expect(app.byText('Diproses oleh')).toBeVisible();
  await app.byText('Lihat 1 produk lainnya').click();
  await expect(app.byId('txtpriceSection')).toHaveText(['2 x Rp150.000', '1 x Rp300.000']);
  await app.byId('btnBayar').click();
  await expect(app.byText(/Silakan pilih pengiriman untuk melanjutkan pembayaran/)).toBeVisible();

  await chooseCourier(app);
  await expect(total(app)).toHaveText('Rp637.200');
  await app.byId('btnSelectAddress').click();
  await expect(radio(app, 'Kilat Reguler')).toBeChecked();
  await app.byText('layanan pelanggan').click();
  await expect.poll(async () => JSON.stringify(await app.records())).toContain('tel:0215550102');
  await app.byLabel('Penyesuaian Tarif Kurif Torvak').click();
  await expect(app.byText('6 kg - 20 kg')).toBeVisible();
  await app.device('pressBack');
  await expect(app.byText('6 kg - 20 kg')).toBeHidden();
  await app.byText('Terapkan').click();

  // The other region's fees fail at first: nothing of the earlier ones is left, and the next look asks again.
  sandbox.faults.add({
    call: 'POST /v1.6/delivery-fees',
    mode: 'refuse',
    message: 'Ongkir gagal.',
    status: 400,
    times: 1,
  });
  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Ratna Santoso').click();
  await expect(app.byText('Ongkir gagal.')).toBeVisible();
  await app.byId('btnPositive').click();
  await expect(total(app)).toHaveText('Rp601.200');
  await chooseCourier(app);
  await expect(app.byId('txtShippingFee')).toHaveText('Rp56.000');

  await enterVoucher(app, VOUCHERS.courierBound);
  await expect(app.byText('Voucher hanya untuk Kilat Esok Sampai.')).toBeVisible();
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byText('Voucher tidak berlaku untuk pengiriman yang dipilih')).toBeVisible();
  await app.byId('btnBayar').click();
  const answerVoucher = sandbox.faults.add({ call: 'ValidateCheckoutVoucher', mode: 'hold' });
  await chooseCourier(app, 'Kilat Esok Sampai');
  await expect(app.byId('btnBayar')).toBeDisabled();
  answerVoucher();
  await expect(app.byText(/Berhasil Digunakan/)).toBeVisible();
  await expect(app.byId('itemvoucher_discount')).toContainText('-Rp20.000');

  const shown = await goToPayment(app);
  await expect(app.byId('paymentMethod')).toHaveText('Bank Transfer');
  await expect(app.byId('containerDeposit')).toHaveCount(0);
  await expect(app.byId('isDealer')).toBeVisible();
  await expect(app.byId('txtAmountToPay')).toHaveText(shown);
  await app.byId('buttonPay').dblclick();

  const order = await expectOneOrder(sandbox, shown);
  expect(order.delivery).toMatchObject({
    courier: 'Kilat Esok Sampai',
    address: { receiver: 'Ratna Santoso' },
  });
  expect(cartContents(sandbox.shop, 'verified')).toEqual({});
  await expect(app.byId('txtInvoiceCode')).toHaveText(order.code);
  await expect(app.byId('txtNominal')).toHaveText(rupiah(transferOf(order)?.total));
  await expect(app.byId('imgSuccess')).toHaveCount(0);
  await app.byText('Salin').first().click();
  await expect(app.byText('Nomor akun berhasil disalin')).toBeVisible();
  expect(sandbox.calls('checkoutOnlineStandard')).toHaveLength(1);
  expect((await app.records()).crashReports).toContainEqual({
    kind: 'span',
    content: expect.objectContaining({
      name: 'Order Generate Invoice',
      attributes: expect.objectContaining({ source: 'CheckoutScreen', status: 'Success' }),
    }),
  });

  // A back swipe uncovers whatever lies below.
  expect(await openRoutes(app)).toEqual(['TabBarScreen', 'CheckoutFinishScreen']);
  await app.byText('Halaman Konfirmasi Pembayaran').click();
  await expect(app.byId('inputOrderCode')).toHaveValue(order.code);
  await app.device('pressBack');
  await app.expectRoute('CheckoutFinishScreen');
  await app.device('pressBack');
  await app.expectRoute('KERANJANG');
});

test('a short line is lowered and goes as a dropship, whose changed recipient needs a new courier', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 2, [fewLeft]: 8 }, { device: NO_DEPOSIT });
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
  await app.byText('Update Produk').click();
  await expect(app.byId('txtStockEnoughtOrnot')).toHaveText('Semua stok mencukupi');
  await app.byId('checkboxDropship').click();
  await app.byId('btnExpandFooter').click();
  await expect(app.byId('txtRightdropshipRow')).toHaveText('Rp3.000');
  await expect(app.byId('txtTotal')).toHaveText('Rp903.000');
  await confirmStore(app);

  await app.byId('btnBayar').click();
  await expect(app.byText(/Silakan mengisi data alamat untuk melanjutkan pemesanan/)).toBeVisible();
  await app.byText('Isi Data Alamat').click();
  await fillAddress(app);
  await app.byText('Simpan').click();
  await expect(app.byId('viewDropship')).toContainText('Wulan Sari');
  await chooseCourier(app);

  await app.byText('Ubah Alamat').click();
  await fillAddress(app, { region: 'Jawa Timur, Surabaya, Gubeng', postalCode: '60281' });
  await app.byText('Simpan').click();
  await expect(app.byId('btnSelectAddressEmpty')).toBeVisible();
  await expect(app.byId('itemshipping')).toBeHidden();
  await chooseCourier(app);
  await expect(app.byId('itemdropship')).toHaveText('Biaya DropshipRp3.000');

  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order).toMatchObject({ isDropship: true, delivery: { address: { cityName: 'Surabaya' } } });
  expect(order.lines.map(({ quantity }) => quantity)).toEqual([2, 5]);
});

test('a pickup refuses a shipping voucher, and a voucher can ask for a verified phone', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { member: 'unverifiedPhone' });
  await checkoutByPickup(app);
  await expect(app.byId('txtValue')).toHaveText('Pickup di Toko Jakarta Pusat');
  await enterVoucher(app, VOUCHERS.shipping);
  await expect(app.byText('Voucher hanya untuk pesanan yang dikirim.')).toBeVisible();
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byId('btnBayar')).toBeDisabled();

  await enterVoucher(app, VOUCHERS.verifiedPhone);
  await app.byText('Verifikasi Nomor HP').click();
  await app.byText('Lanjut').click();
  await app.expectRoute('VerifyPhoneNumberScreen');
  await expect.poll(() => sandbox.shop.outbox.length).toBe(1);
  await app.inView(app.page.getByRole('textbox')).fill(sandbox.shop.outbox[0]?.code ?? '');
  await expect(app.byText('Kamu Hemat Rp15.000')).toBeVisible();

  await expectOneOrder(sandbox, await payByTransfer(app), 'unverifiedPhone');
});

test('cash on delivery is ordered once, through a failure on each screen and a second press', async ({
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
  await expect(app.byId('txtValue')).toHaveText('Cash on Delivery (COD)');
  await expect(total(app)).toHaveText('Rp785.000');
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

  const release = sandbox.faults.add({ call: 'checkoutCOD', mode: 'hold' });
  await app.byId('btnBayar').click();
  await expect.poll(() => sandbox.calls('checkoutCOD').length).toBe(2);
  await app.byId('btnBayar').click();
  // This press is as delayed as that one, so its sheet shows that both have been delivered.
  await app.byId('btnInfo').click();
  await expect(app.byId('bottomSheetInfoShippingCod')).toBeVisible();
  sandbox.faults.add({ call: 'OrderByCode', mode: 'refuse', code: 'BUSY', message: 'Sibuk', times: 1 });
  release();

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
  await expect.poll(async () => (await app.records()).openedSettings).toEqual(['app']);
  await app.device('setPermission', 'camera', 'granted');
  await app.device('pressBack');

  await checkoutBySelfRequest(app, 'some other code');
  await expect(app.byText(/Kode QR tidak dikenali/)).toBeVisible();
  await app.byText('OK').click();
  await app.expectRoute('ShippingMethodScreen');

  await checkoutBySelfRequest(app);
  await expect(app.byId('txtValue')).toHaveText('Self-request di toko Jakarta Pusat');
  await expect(app.byId('txtProductname')).toHaveCount(2);
  expect(await openRoutes(app)).toEqual(['TabBarScreen', 'ShippingMethodScreen', 'CheckoutScreen']);
  sandbox.faults.add({
    call: 'checkoutSsd',
    mode: 'answer',
    body: { data: { checkoutSsd: { isSuccess: false } } },
    times: 1,
  });
  await app.byText('Request').click();
  await expect(app.byText(/Terjadi kesalahan/)).toBeVisible();
  await app.byId('btnPositive').click();

  const shown = await total(app).innerText();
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
  await expect(total(app)).toHaveText('Rp0');
  await app.byLabel('Hapus voucher').click();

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

test('pin-point addresses: a flash sale is weighed without the cart, and the picker manages the list', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.heavy]: 1 }, { device: PIN_POINT });
  await checkoutByPickup(app);
  // As a notification would, over the cart's checkout.
  const eventId = dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open);
  await app.openRoute('ProductDetailScreen', { idSku: DEAL_SKUS.open, eventId });
  await app.byText('Beli Sekarang').click();
  await app.expectRoute('CheckoutScreen');
  await expect(app.byId('txtpriceSection')).toHaveText('1 x Rp75.000');
  await chooseCourier(app, 'Sigap Instan');
  await expect(app.byId('txtTotalWeigth')).toHaveText('1 kilogram x Rp25.000');
  await expect(app.byId('btnVoucher')).toBeHidden();

  await app.byText('Ganti Alamat').click();
  await app.byText('Ratna Santoso').click();
  await app.byId('btnSelectAddressEmpty').click();
  await expect(radio(app, 'Sigap Instan')).toBeDisabled();
  await expect(app.byText('Alamat di luar jangkauan')).toHaveCount(2);
  await app.byText('Terapkan').click();

  await app.byText('Ganti Alamat').click();
  await app.byLabel('Pilihan Lainnya').click();
  await app.byText('Hapus').click();
  await expect(app.byText('Hapus Alamat')).toBeVisible();
  await app.byText('Hapus').click();
  await expect(app.byText('Hapus Alamat')).toBeHidden();
  await expect(app.byText('Pilih Alamat')).toBeVisible();
  await expect(app.byText('Ratna Santoso')).toBeHidden();
  await app.byLabel('Tambah Alamat').click();
  await fillAddress(app);
  await app.byText('Simpan').click();
  await app.byId('btnPositive').click();
  await app.byText('Wulan Sari').click();
  await expect(app.byText('Pilih Alamat')).toBeHidden();

  await chooseCourier(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order.delivery?.address.receiver).toBe('Wulan Sari');
  expect(cartContents(sandbox.shop, 'verified')).toEqual({ [SAMPLE_SKUS.heavy]: 1 });
});

test('pin-point addresses: a dropship goes to the recipient that was typed in', async ({ app, sandbox }) => {
  const flags = { ...PIN_POINT.flags, set_pin_deposit: false };
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: { flags } });
  await checkoutByDropship(app);
  await app.byText('Tambah Alamat').click();
  await fillAddress(app);
  await app.byText('Simpan').click();
  await chooseCourier(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order).toMatchObject({ isDropship: true, delivery: { address: { receiver: 'Wulan Sari' } } });
});
