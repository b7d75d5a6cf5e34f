import type { Sandbox } from '@sandbox/Sandbox';
import { cartContents, fillCart } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal } from '@sandbox/shop/catalogue/events';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setInvoiceTerms } from '@sandbox/shop/checkout/invoiceTerms';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import { demoMember, type MemberKey } from '@sandbox/shop/members';
import { totalOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode, ordersOf } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { FlashSaleShippingMethod } from '@/features/cart/flash-sale/FlashSaleShippingMethod';
import type { App } from './support/App';
import { fillAddress } from './support/address';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutByDropship,
  checkoutByPickup,
  checkoutBySelfRequest,
  chooseCourier,
  enterVoucher,
  goToPayment,
  startCheckout,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, discounted } = SAMPLE_SKUS;
const NO_DEPOSIT = { flags: { deposit_payment: false } };
const PIN_POINT = { flags: { pin_point_address: true } };

const total = (app: App) => app.byId('txtTotalValue');
const radio = (app: App, name: string) => app.inView(app.page.getByRole('radio', { name }));

/** Waits for the member's one new order, and checks that it costs what the customer was shown. */
async function expectOneOrder({ shop }: Sandbox, shown: string, member: MemberKey = 'verified') {
  const newestSeeded = orderByCode(shop, SAMPLE_ORDERS.unpaidTransfer);
  const placed = () =>
    ordersOf(shop, demoMember(shop, member)).filter(({ legacyId }) => legacyId > newestSeeded.legacyId);
  await expect
    .poll(() => placed().map((order) => `Rp${totalOf(order).toLocaleString('id')}`))
    .toEqual([shown]);
  return placed()[0];
}

async function payByTransfer(app: App) {
  const shown = await goToPayment(app);
  await expect(app.byId('toggleDetail')).toContainText(shown);
  await app.byId('buttonPay').click();
  return shown;
}

test('by courier: the fee follows the address, and the voucher the courier', async ({ app, sandbox }) => {
  setInvoiceTerms(sandbox.shop, { isHandledByKordavi: true });
  await startCheckout(app, sandbox, { [plain]: 2, [discounted]: 1 }, { device: NO_DEPOSIT });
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
  await chooseCourier(app, 'Kilat Esok Sampai');
  await expect(app.byText(/Berhasil Digunakan/)).toBeVisible();
  await expect(app.byId('itemvoucher_discount')).toContainText('-Rp20.000');

  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order?.delivery).toMatchObject({
    courier: 'Kilat Esok Sampai',
    address: { receiver: 'Ratna Santoso' },
  });
  expect(cartContents(sandbox.shop, 'verified')).toEqual({});
});

test('a dropship needs its recipient, and a changed one a new choice of courier', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByDropship(app);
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
  await expect(total(app)).toHaveText('Rp167.300');

  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order).toMatchObject({ isDropship: true, delivery: { address: { cityName: 'Surabaya' } } });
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

test('cash on delivery is ordered once, after a refusal and with a second press', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 });
  await checkoutByCod(app);
  await expect(app.byId('txtValue')).toHaveText('Cash on Delivery (COD)');
  await expect(total(app)).toHaveText('Rp170.000');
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
  release();
  await app.expectRoute('CheckoutFinishScreen');
  await expectOneOrder(sandbox, 'Rp170.000');
  expect(sandbox.calls('checkoutCOD')).toHaveLength(2);
});

test('a self-service request needs a known code and a yes from the shop', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [plain]: 2, [discounted]: 1 }, { member: 'dealer' });
  await checkoutBySelfRequest(app, 'some other code');
  await expect(app.byText(/Kode QR tidak dikenali/)).toBeVisible();
  await app.byText('OK').click();
  await app.expectRoute('ShippingMethodScreen');

  await checkoutBySelfRequest(app);
  await expect(app.byId('txtValue')).toHaveText('Self-request di toko Jakarta Pusat');
  await expect(app.byId('txtProductname')).toHaveCount(2);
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

test("an earlier checkout's insurance is not shown, and a voucher never makes the total negative", async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 });
  await checkoutByCourier(app);
  await expect(app.byId('itemprotection')).toContainText('Rp300');
  await app.byId('btnBack').click();
  await app.expectRoute('CheckoutDetailScreen');

  sandbox.faults.add({ call: 'GET /v1.6/orders/invoice-information', mode: 'refuse' });
  await app.byId('btnCheckout').click();
  await enterVoucher(app, VOUCHERS.large);
  await expect(app.byText('Kamu Hemat Rp150.000')).toBeVisible();
  await expect(total(app)).toHaveText('Rp0');
  await app.byLabel('Hapus voucher').click();

  await enterVoucher(app, VOUCHERS.shipping);
  await expect(app.byId('txtDeliveryName')).toHaveText('Kilat Reguler');
  await expect(app.byText('Kamu Hemat Rp9.000')).toBeVisible();
});

test('pin-point addresses: a flash sale is weighed without the cart, and the picker manages the list', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.heavy]: 1 });
  await app.openShop({ member: 'verified', device: PIN_POINT });
  await app.openTab('KERANJANG');
  await expect(app.byId('btnCheckout')).toBeEnabled();
  const deal = findDeal(sandbox.shop, dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open))?.deal;
  const newData = { id: DEAL_SKUS.open, name: 'Lampu', price: deal?.price, eventId: deal?.legacyId };
  await app.dispatch({ type: 'SAVE_PARAMS', params: { flashSale: true, item: { newData } } });
  await app.openRoute('CheckoutScreen', FlashSaleShippingMethod);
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
  await app.device('pressBack');
  await expect(app.byText('Pilih Alamat')).toBeHidden();

  await chooseCourier(app);
  await expectOneOrder(sandbox, await payByTransfer(app));
  expect(cartContents(sandbox.shop, 'verified')).toEqual({ [SAMPLE_SKUS.heavy]: 1 });
});
