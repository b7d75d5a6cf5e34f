import { cartContents, fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutBySelfRequest,
  chooseCourier,
  chooseStore,
  confirmStore,
  enterVoucher,
  expectOneOrder,
  NO_DEPOSIT,
  payByTransfer,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, fewLeft } = SAMPLE_SKUS;

test('cash on delivery shows no total and takes no order until its fee is known', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 5 });
  const mend = sandbox.faults.add({ call: 'GetCheckoutCodData', mode: 'refuse' });
  await checkoutByCod(app);
  await expect(app.byId('viewError')).toBeVisible();
  await expect(totalToPay(app)).toHaveText('-');
  await expect(app.byText('Rp0')).toBeHidden();
  await expect(app.byId('btnBayar')).toBeDisabled();

  mend();
  await app.byText('Coba Lagi').click();
  await expect(totalToPay(app)).toHaveText('Rp785.000');
  // Cash on delivery is not offered where Ratna lives.
  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Ratna Santoso').click();
  await expect(totalToPay(app)).toHaveText('-');
  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Budi Santoso').click();
  await expect(totalToPay(app)).toHaveText('Rp785.000');
  await app.byId('btnBayar').click();
  await expectOneOrder(sandbox, 'Rp785.000');
});

test("a self request shows no price until the member's kind is known", async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { member: 'dealer' });
  const mend = sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'refuse' });
  await checkoutBySelfRequest(app);
  await expect(app.byId('viewError')).toBeVisible();
  await expect(app.byText(/Rp\d/)).toHaveCount(0);
  await expect(app.byId('btnBayar')).toBeDisabled();

  mend();
  await app.byText('Coba Lagi').click();
  await expect(totalToPay(app)).toContainText('Rp');
  const shown = await totalToPay(app).innerText();
  await app.byId('btnBayar').click();
  await expectOneOrder(sandbox, shown, 'dealer');
});

test('a self request orders none of the goods that reach the cart while it is open', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 });
  await checkoutBySelfRequest(app);
  await expect(totalToPay(app)).toHaveText('Rp150.000');
  fillCart(sandbox.shop, 'verified', { [fewLeft]: 1 });
  await app.openRoute('SecondaryCartScreen');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp270.000');
  await app.device('pressBack');
  await app.expectRoute('CheckoutScreen');
  await app.byId('btnBayar').click();
  await expectOneOrder(sandbox, 'Rp150.000');
  expect(cartContents(sandbox.shop, 'verified')).toEqual({ [fewLeft]: 1 });
});

test('amounts that arrive as text add up, and a courier without a fee cannot be chosen', async ({
  app,
  sandbox,
}) => {
  const courier = { DeliveryServiceName: 'Kilat', Fee: '9000', TotalWeight: 1, Day: 2, IsHideFee: false };
  const list = [
    { ...courier, DeliveryTypeName: 'Kargo', delivery_type_code: 'cargo', TotalFee: null },
    { ...courier, DeliveryTypeName: 'Reguler', delivery_type_code: 'regular', TotalFee: '9000' },
  ];
  const insurance_information = { is_insurance_show: true, calculated_insurance: '300' };
  sandbox.faults.add({ call: 'POST /v1.6/delivery-fees', mode: 'answer', body: { data: list } });
  sandbox.faults.add({
    call: 'GET /v1.6/orders/invoice-information',
    mode: 'answer',
    body: { data: { invoice_information: { insurance_information } } },
  });
  const voucher = { deliveryTypeCode: 'cargo', discountDeliveryPrice: 5_000, discountSkuPrice: 0 };
  sandbox.faults.add({
    call: 'ValidateCheckoutVoucher',
    mode: 'answer',
    body: { data: { validateCheckoutVoucher: voucher } },
  });
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);

  // The voucher names the courier that cannot be had.
  await enterVoucher(app, VOUCHERS.shipping);
  await expect(app.byId('inputVoucher')).toBeHidden();
  await app.byId('btnSelectAddressEmpty').click();
  await expect(app.byRole('radio', { name: 'Kilat Kargo' })).toBeDisabled();
  await app.byText('Terapkan').click();

  await chooseCourier(app);
  await expect(app.byId('itemshipping')).toContainText('Rp9.000');
  await expect(totalToPay(app)).toHaveText('Rp154.300');
  await payByTransfer(app);
});

test('a voucher is checked again for a new address, and is not ordered once removed', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);
  await enterVoucher(app, VOUCHERS.large);
  await expect(app.byText('Kamu Hemat Rp150.000')).toBeVisible();
  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Ratna Santoso').click();
  const checks = () => sandbox.calls('ValidateCheckoutVoucher').map(({ body }) => body.requestBody);
  await expect.poll(checks).toHaveLength(2);
  expect(checks()[0]).toMatchObject({ deliveryTypeCode: '' });
  expect(checks()[1]).not.toHaveProperty('deliveryTypeCode');

  await chooseCourier(app);
  await app.byLabel('Hapus voucher').click();
  await expect(app.byId('itemvoucher_discount')).toBeHidden();
  await expectOneOrder(sandbox, await payByTransfer(app));
  expect(sandbox.calls('checkoutOnlineStandard')).toMatchObject([{ body: { input: { voucher: '' } } }]);
});

for (const late of ['POST /v1.6/delivery-fees', 'ValidateCheckoutVoucher']) {
  test(`a shipping voucher brings its courier to a new address when ${late} is the last to answer`, async ({
    app,
    sandbox,
  }) => {
    await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
    await checkoutByCourier(app);
    await enterVoucher(app, VOUCHERS.shipping);
    await expect(app.byText('Kamu Hemat Rp9.000')).toBeVisible();

    const answer = sandbox.faults.add({ call: late, mode: 'hold' });
    await app.byText('Pilih Alamat Lain').click();
    await app.byText('Ratna Santoso').click();
    await expect.poll(() => sandbox.calls(late)).toHaveLength(2);
    await expect(
      late === 'ValidateCheckoutVoucher' ? app.byId('btnSelectAddressEmpty') : app.byText('Kamu Hemat Rp0'),
    ).toBeVisible();
    answer();
    await expect(app.byId('txtDeliveryName')).toHaveText('Kilat Reguler');
    await expect(app.byText('Kamu Hemat Rp12.000')).toBeVisible();
    await expectOneOrder(sandbox, await payByTransfer(app));
  });
}

test('a voucher that could not be checked again says so, and stays out of the order', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);
  await enterVoucher(app, VOUCHERS.product);
  await expect(app.byText('Kamu Hemat Rp25.000')).toBeVisible();
  const mend = sandbox.faults.add({ call: 'ValidateCheckoutVoucher', mode: 'refuse', code: 'BUSY' });
  await chooseCourier(app);
  await expect(app.byId('viewError')).toContainText('gagal diperiksa');
  mend();
  await app.byText('Coba Lagi').click();
  await expect(totalToPay(app)).toHaveText('Rp134.300');

  sandbox.faults.add({ call: 'ValidateCheckoutVoucher', mode: 'drop' });
  await chooseCourier(app);
  await expect(app.byId('viewError')).toBeVisible();
  await expectOneOrder(sandbox, await payByTransfer(app));
});

test('goods without a price are not offered for Rp0', async ({ app, sandbox }) => {
  sandbox.faults.add({ call: 'currentCart', mode: 'nullFields', fields: ['bottom', 'top'] });
  await startCheckout(app, sandbox, { [plain]: 1 });
  sandbox.faults.add({ call: 'getCheckoutOptions', mode: 'nullFields', fields: ['price'], times: 1 });
  await app.byId('btnShippingMethodGudang Online').click();
  await expect(app.byId('viewError')).toBeVisible();
  await expect(app.byId('txtTotal')).toHaveText('-');
  await expect(app.byId('btnCheckout')).toBeDisabled();

  await app.device('pressBack');
  await checkoutBySelfRequest(app);
  await expect(app.byId('viewError')).toBeVisible();
  await expect(totalToPay(app)).toHaveText('-');
  await expect(app.byId('btnBayar')).toBeDisabled();
});

test('a dropship that a reload withdraws is neither charged nor ordered', async ({ app, page, sandbox }) => {
  await startCheckout(app, sandbox, { [plain]: 1, [fewLeft]: 8 }, { device: NO_DEPOSIT });
  await chooseStore(app, 'Online', 'Gudang Online');
  await app.byId('checkboxDropship').click();
  await page.route('**/graphql/**', async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replaceAll('"isAllow":true', '"isAllow":false');
    await route.fulfill({ response, body });
  });
  await app.byId('btnEdit').click();
  await app.byId('inputQty').fill('5');
  await app.byText('Update Produk').click();
  await expect(app.byId('txtTotal')).toHaveText('Rp750.000');
  await expect(app.byId('checkboxDropship')).toBeHidden();
  await page.unrouteAll({ behavior: 'wait' });

  await confirmStore(app);
  await expect(app.byId('txtValue')).toHaveText('Online');
});
