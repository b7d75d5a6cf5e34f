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
  checkoutByCourier,
  checkoutByDropship,
  checkoutByPickup,
  chooseCourier,
  chooseStore,
  confirmStore,
  enterVoucher,
  expectOneOrder,
  goToPayment,
  NO_DEPOSIT,
  payByTransfer,
  rupiah,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, discounted, fewLeft } = SAMPLE_SKUS;
const PIN_POINT = { flags: { pin_point_address: true } };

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
  await expect(totalToPay(app)).toHaveText('Rp637.200');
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
  await expect(totalToPay(app)).toHaveText('Rp601.200');
  await chooseCourier(app);
  await expect(app.byId('txtShippingFee')).toHaveText('Rp56.000');

  await enterVoucher(app, VOUCHERS.courierBound);
  await expect(app.byText('Voucher hanya untuk Kilat Esok Sampai.')).toBeVisible();
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byText('Voucher tidak berlaku untuk pengiriman yang dipilih')).toBeVisible();
  await expect(app.byId('btnBayar')).toBeDisabled();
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
  expect(await app.stack()).toEqual(['TabBarScreen', 'CheckoutFinishScreen']);
  await app.byText('Halaman Konfirmasi Pembayaran').click();
  await expect(app.byId('inputOrderCode')).toHaveValue(order.code);
  await app.device('pressBack');
  await app.expectRoute('CheckoutFinishScreen');
  await app.device('pressBack');
  await app.expectRoute('KERANJANG');
});

test('the chosen address and voucher outlast a step back, and the voucher only while it suits the goods', async ({
  app,
  sandbox,
}) => {
  async function changeQuantity(quantity: string) {
    for (const route of ['CheckoutDetailScreen', 'ShippingMethodScreen', 'KERANJANG'] as const) {
      await app.device('pressBack');
      await app.expectRoute(route);
    }
    await app.byId('inputQty').fill(quantity);
    await app.byId('btnCheckout').click();
    await checkoutByCourier(app);
    await expect(app.byId('txtpriceSection')).toContainText(`${quantity} x`);
  }

  await startCheckout(app, sandbox, { [plain]: 7 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);
  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Ratna Santoso').click();
  await enterVoucher(app, VOUCHERS.minimumPrice);
  await expect(app.byText('Kamu Hemat Rp100.000')).toBeVisible();
  await app.byId('btnVoucher').click();
  await app.byId('inputVoucher').fill('LAIN');
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byText('Kamu Hemat Rp100.000')).toBeVisible();

  // Another code is still being checked as the customer steps back, and is refused on the return.
  const answer = sandbox.faults.add({ call: 'ValidateCheckoutVoucher', mode: 'hold', times: 1 });
  await enterVoucher(app, 'LAIN');
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byId('inputVoucher')).toBeHidden();
  await changeQuantity('8');
  answer();
  await expect(app.byId('messageDialog')).toContainText('Kode voucher tidak ditemukan.');
  await app.byId('btnPositive').click();
  await expect(app.byId('messageDialog')).toBeHidden();
  await expect(app.byText('Ratna Santoso')).toBeVisible();
  await expect(app.byText('Kamu Hemat Rp100.000')).toBeVisible();

  await changeQuantity('2');
  await expect(app.byId('messageDialog')).toContainText('belum mencapai batas minimum voucher');
  await app.byId('btnPositive').click();
  await expect(app.byText('Pakai Voucher')).toBeVisible();
  await chooseCourier(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order.delivery?.address.receiver).toBe('Ratna Santoso');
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
  await app.expectRoute('CheckoutScreen');
  await app.device('pressBack');
  await app.expectRoute('CheckoutDetailScreen');
  await confirmStore(app);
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

test("a refused flash sale leaves the cart's purchase alone, before the checkout and over its payment step", async ({
  app,
  sandbox,
}) => {
  sandbox.faults.add({ call: 'ValidateCheckoutSpecialEvent', mode: 'refuse' });
  async function failToBuy() {
    const eventId = dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open);
    await app.openRoute('ProductDetailScreen', { idSku: DEAL_SKUS.open, eventId });
    await app.byText('Beli Sekarang').click();
    await app.byId('btnPositive').click();
    await expect(app.byId('messageDialog')).toBeHidden();
    await app.device('pressBack');
  }

  await startCheckout(app, sandbox, { [SAMPLE_SKUS.plain]: 2 }, { device: NO_DEPOSIT });
  await failToBuy();
  await checkoutByCourier(app);
  await chooseCourier(app);
  const shown = await goToPayment(app);
  await expect(app.byId('txtAmountToPay')).toHaveText(shown);

  await failToBuy();
  await expect(app.byId('txtAmountToPay')).toHaveText(shown);
  await app.device('pressBack');
  await app.expectRoute('CheckoutScreen');
  expect(await payByTransfer(app)).toBe(shown);
  const order = await expectOneOrder(sandbox, shown);
  expect(order.lines.map(({ quantity }) => quantity)).toEqual([2]);
});
