import { DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { demoMember } from '@sandbox/shop/members';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutByPickup,
  chooseCourier,
  chooseStore,
  comeBack,
  enterVoucher,
  NO_DEPOSIT,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { expect, test } from './support/test';

const { plain, fewLeft } = SAMPLE_SKUS;

for (const call of ['depositBalanceByBranchId', 'currentAuthenticatedMemberPIN']) {
  test(`no order becomes a transfer while ${call} is late, and the page says so once it is lost`, async ({
    app,
    sandbox,
  }) => {
    setBalance(sandbox.shop, demoMember(sandbox.shop, 'verified'), DEFAULT_BRANCH, 500_000);
    // It is read at the start, too, and then known for a while.
    sandbox.faults.add({ call: 'currentAuthenticatedMemberPIN', mode: 'refuse', times: 1 });
    await startCheckout(app, sandbox, { [plain]: 1 });
    await checkoutByPickup(app);
    const earlier = sandbox.calls(call).length;
    const release = sandbox.faults.add({ call, mode: 'hold' });
    await app.byId('btnBayar').click();
    await expect.poll(() => sandbox.calls(call)).toHaveLength(earlier + 1);
    await expect(app.byId('txtAmountToPay')).toHaveText('Rp150.000');
    await expect(app.byId('buttonPay')).toBeDisabled();
    await app.device('pressBack');
    await app.expectRoute('CheckoutScreen');
    release();

    const mend = sandbox.faults.add({ call, mode: 'refuse', message: 'Sibuk' });
    await app.byId('btnBayar').click();
    await expect(app.byText(/^Saldo deposit gagal dimuat/)).toBeVisible();
    if (call === 'currentAuthenticatedMemberPIN') await app.byText('Ok').click();
    await expect(app.byId('buttonPay')).toBeEnabled();
    mend();
    await app.byText('Coba Lagi').click();
    await expect(app.byId('depositSwitch')).toBeChecked();
    expect(sandbox.calls('checkoutPickup')).toHaveLength(0);
  });
}

test('what the way to an order lacks is asked for again on a return', async ({ app, sandbox }) => {
  const lose = (call: string) => sandbox.faults.add({ call, mode: 'refuse', code: 'BUSY', times: 1 });
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  lose('getCheckoutOptions');
  await app.device('pullToRefresh');
  await expect(app.byId('viewError')).toBeVisible();
  await comeBack(app);
  const store = app.byId('btnShippingMethodGudang Online');
  await expect(store).toBeVisible();

  lose('getCheckoutOptions');
  await store.click();
  await expect(app.byId('viewError')).toBeVisible();
  await comeBack(app);
  await expect(app.byId('btnCheckout')).toBeEnabled();

  for (const call of ['POST */delivery-fees', 'GET */invoice-information', 'ValidateCheckoutVoucher'])
    lose(call);
  await app.byId('btnCheckout').click();
  await app.byText('Ok').click();
  await enterVoucher(app, VOUCHERS.product);
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byId('viewError')).toHaveCount(2);
  await comeBack(app);
  await expect(app.byText('Kamu Hemat Rp25.000')).toBeVisible();
  await chooseCourier(app);
  await expect(totalToPay(app)).toHaveText('Rp134.300');
  expect(sandbox.calls('POST */delivery-fees')).toHaveLength(2);
});

test('no total lacks a charge that is on its way', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [plain]: 5 }, { device: NO_DEPOSIT });
  const release = sandbox.faults.add({ call: 'GET */invoice-information', mode: 'hold' });
  await checkoutByCourier(app);
  await chooseCourier(app);
  await expect(totalToPay(app)).toBeHidden();
  await expect(app.byId('btnBayar')).toBeDisabled();
  release();
  await expect(totalToPay(app)).toHaveText(/^Rp/);
  await expect(app.byId('btnBayar')).toBeEnabled();

  await app.device('pressBack');
  await app.device('pressBack');
  const mend = sandbox.faults.add({ call: 'GetCheckoutCodData', mode: 'refuse' });
  await checkoutByCod(app);
  await expect(totalToPay(app)).toHaveText('-');
  mend();
  await comeBack(app);
  await expect(totalToPay(app)).toHaveText('Rp785.000');
});

test('the checkout opens with the choice that was checked, and only where it was pressed', async ({
  app,
  sandbox,
}) => {
  const check = 'ValidateCheckoutOption';
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await chooseStore(app, 'Online', 'Gudang Online');
  let release = sandbox.faults.add({ call: check, mode: 'hold' });
  await app.byId('btnCheckout').click();
  await expect.poll(() => sandbox.calls(check)).toHaveLength(1);
  await app.openRoute('SecondaryCartScreen');
  await app.expectRoute('SecondaryCartScreen');
  release();
  const covered = app.page.getByTestId('viewFooterContainer').getByTestId('btnCheckout');
  await expect(covered).toHaveText('Checkout');
  await app.device('pressBack');
  await app.expectRoute('CheckoutDetailScreen');

  release = sandbox.faults.add({ call: check, mode: 'hold' });
  await app.byId('btnCheckout').click();
  await expect.poll(() => sandbox.calls(check)).toHaveLength(2);
  await app.byId('checkboxDropship').click();
  release();
  await app.expectRoute('CheckoutScreen');
  await expect(app.byId('txtValue')).toHaveText('Online');
});

test('a quantity on its way holds the checkout back, and a refused one says so', async ({ app, sandbox }) => {
  const call = 'updateItemFromCart';
  async function changeQuantity() {
    await app.byId('btnEdit').click();
    await app.byId('inputQty').fill('5');
    await app.byText('Update Produk').click();
  }
  await startCheckout(app, sandbox, { [plain]: 1, [fewLeft]: 8 }, { device: NO_DEPOSIT });
  await chooseStore(app, 'Online', 'Gudang Online');
  sandbox.faults.add({ call, mode: 'refuse', code: 'BUSY', message: 'Sibuk', times: 1 });
  await changeQuantity();
  await expect(app.byText('Sibuk')).toBeVisible();

  const release = sandbox.faults.add({ call, mode: 'hold' });
  await changeQuantity();
  await expect(app.byId('btnCheckout')).toBeDisabled();
  release();
  await expect(app.byId('txtTotal')).toHaveText('Rp750.000');
  await expect(app.byId('btnCheckout')).toBeEnabled();
});

test('a member whose record was lost verifies the number that the shop has', async ({ app, sandbox }) => {
  const member = 'unverifiedPhone';
  await startCheckout(app, sandbox, { [plain]: 1 }, { member, device: NO_DEPOSIT });
  await chooseStore(app, 'Pickup', 'Toko Jakarta Pusat');
  sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'refuse', times: 1 });
  await app.byId('btnCheckout').click();
  await enterVoucher(app, VOUCHERS.verifiedPhone);
  await app.byText('Verifikasi Nomor HP').click();
  const { phone } = demoMember(sandbox.shop, member);
  await expect(app.byText(new RegExp(`\\*${phone.slice(-3)}`))).toBeVisible();
});
