import { changeAddress } from '@sandbox/shop/addresses';
import { DEFAULT_BRANCH, ONLINE_BRANCH } from '@sandbox/shop/branches';
import { fillCart, memberCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { VOUCHERS } from '@sandbox/shop/checkout/vouchers';
import { balanceAt, setBalance } from '@sandbox/shop/deposit/ledger';
import { delayProcessing } from '@sandbox/shop/deposit/spending';
import { demoMember } from '@sandbox/shop/members';
import { statusOf, transferOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { button } from './support/account';
import { fillAddress } from './support/address';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutByDropship,
  checkoutByPickup,
  chooseCourier,
  enterVoucher,
  expectOneOrder,
  goToPayment,
  rupiah,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { createPin, enterPin } from './support/deposit';
import { expect, test } from './support/test';

const KETTLE = { [SAMPLE_SKUS.plain]: 1 };

test('a balance just short of the total leaves the least transfer', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, KETTLE);
  await checkoutByPickup(app);
  const shown = await goToPayment(app);

  await expect(app.byId('depositSwitch')).toBeChecked();
  await app.byId('toggleDetail').click();
  await app.byId('depositSwitch').click();
  await expect(app.byId('bank')).toContainText('Rp150.000');
  await expect(app.byId('depositTerms')).toHaveCount(0);
  await app.byId('depositSwitch').click();
  await expect(app.byId('deposit')).toContainText('Rp140.000');
  await expect(app.byId('bank')).toContainText('Rp10.000');
  await app.byId('buttonPay').click();
  await expect(app.byText('Masukkan PIN Deposit Anda')).toBeVisible();
  const release = sandbox.faults.add({ call: 'ProcessingDepositById', mode: 'hold' });
  await enterPin(app);
  await expect(app.byText('Pembayaran Sedang Diproses')).toBeVisible();
  // The order exists now, so no way back leads to the pay button.
  expect(await app.stack()).toEqual(['TabBarScreen', 'DepositPinInputScreen', 'DepositProcessingScreen']);
  release();

  await expect(app.byText('Informasi Pembayaran')).toBeVisible();
  await expect(app.byId('txtPaymentMethod')).toHaveText('Bank Transfer & Deposit');
  const order = await expectOneOrder(sandbox, shown);
  expect(order.deposit).toEqual({ amount: 140_000, isConfirmed: true });
  expect(balanceAt(sandbox.shop, demoMember(sandbox.shop, 'verified'), DEFAULT_BRANCH).value).toBe(5_000);
  await app.byId('btnDetail').click();
  await expect(app.byId('txtDepositRight')).toHaveText('Rp140.000');
  await expect(app.byId('txtBankRight')).toHaveText(rupiah(transferOf(order)?.total));
  await app.byId('btnBtmSheetClose').click();
  expect(await app.stack()).toEqual(['TabBarScreen', 'CheckoutFinishScreen']);
  await app.byId('btnBack').click();
  await app.expectRoute('KERANJANG');
});

test('a member without a PIN sets one at the payment step and pays a pickup wholly by deposit', async ({
  app,
  sandbox,
}) => {
  const dealer = demoMember(sandbox.shop, 'dealer');
  setBalance(sandbox.shop, dealer, DEFAULT_BRANCH, 500_000);
  await startCheckout(app, sandbox, KETTLE, { member: 'dealer' });
  await checkoutByPickup(app);
  const shown = await goToPayment(app);

  await expect(app.byId('depositDisabled')).toBeVisible();
  await expect(app.byId('depositSwitch')).not.toBeChecked();
  await app.byText('Atur Sekarang').click();
  await app.byId('btnSend').click();
  await createPin(app, sandbox, '802461');
  await expect(app.byId('depositSwitch')).toBeChecked();
  await expect(app.byId('paymentMethod')).toHaveCount(0);
  await app.byId('buttonPay').click();
  await enterPin(app, '802461');

  await expect(app.byText('Transaksi Anda Berhasil!')).toBeVisible();
  await expect(app.byId('txtNominal')).toHaveText(shown);
  await expect(app.byId('viewPickupInStore')).toBeVisible();
  await expect(app.byId('viewPickupCode')).toBeVisible();
  await expect(app.byId('viewPaymentBankTransfer')).toHaveCount(0);
  expect(statusOf(await expectOneOrder(sandbox, shown, 'dealer'))).toBe('paid');
  expect(rupiah(500_000 - balanceAt(sandbox.shop, dealer, DEFAULT_BRANCH).value)).toBe(shown);
  await app.byId('btnGotoDetail').click();
  await app.expectRoute('PurchaseHistoryDetailScreen');
});

test('a dropship by deposit keeps its goods and its activity, whatever is opened above it', async ({
  app,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'verified');
  setBalance(sandbox.shop, member, ONLINE_BRANCH, 100_000);
  await startCheckout(app, sandbox, KETTLE);
  await checkoutByDropship(app);
  await app.byText('Isi Data Alamat').click();
  await fillAddress(app);
  await app.byText('Simpan').click();
  await chooseCourier(app);

  fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.fewLeft]: 1 });
  await app.openRoute('SecondaryCartScreen');
  await expect(app.byText('Rp270.000')).toBeVisible();
  await app.device('pressBack');
  await app.expectRoute('CheckoutScreen');

  const shown = await goToPayment(app);
  await expect(app.byId('depositSwitch')).toBeChecked();
  await app.byId('buttonPay').click();
  delayProcessing(sandbox.shop, 1);
  await enterPin(app);
  await expect(app.byText('Proses Pembayaran Gagal')).toBeVisible();
  const order = await expectOneOrder(sandbox, shown);

  await app.openRoute('DepositScreen');
  await app.byId('btnConfirm').click();
  await enterPin(app);
  await expect(app.byId('txtInvoiceCode')).toHaveText(SAMPLE_ORDERS.depositPending);
  await app.device('pressBack');
  await app.expectRoute('DepositScreen');
  await app.device('pressBack');

  await app.byId('btnRetry').click();
  await expect(app.byId('txtInvoiceCode')).toHaveText(order.code);
  expect(order).toMatchObject({ isDropship: true, deposit: { amount: 100_000, isConfirmed: true } });
  expect(balanceAt(sandbox.shop, member, ONLINE_BRANCH).value).toBe(0);
});

test('goods are not ordered at a price that the customer has not seen', async ({ app, sandbox }) => {
  const { shop } = sandbox;
  const duringSale = shop.now();
  const setTime = (time: number) => Object.assign(shop, { now: () => time });
  const endSale = () => setTime(duringSale + 3 * 60 * 60);
  async function expectInCart(price: string) {
    await expect(app.byId('messageDialog')).toContainText('Keranjang Anda telah berubah');
    await app.byText('OK').click();
    await app.expectRoute('KERANJANG');
    await expect(app.byId('txtCartTotal')).toHaveText(price);
    await app.byId('btnCheckout').click();
  }
  setBalance(shop, demoMember(shop, 'verified'), DEFAULT_BRANCH, 1_000_000);
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.promo]: 1 });

  await checkoutByPickup(app);
  await goToPayment(app);
  await expect(app.byId('depositSwitch')).toBeChecked();
  await app.byId('buttonPay').click();
  await app.expectRoute('DepositPinInputScreen');
  endSale();
  await enterPin(app);
  await expectInCart('Rp600.000');

  await checkoutByPickup(app);
  await goToPayment(app);
  await app.byId('depositSwitch').click();
  setTime(duringSale);
  await app.byId('buttonPay').click();
  await expectInCart('Rp450.000');

  await checkoutByCod(app);
  endSale();
  await app.byId('btnBayar').click();
  await expectInCart('Rp600.000');

  // A silent shop does not stop the sale.
  await checkoutByCod(app);
  const shown = await totalToPay(app).innerText();
  for (const call of ['currentCart', 'currentAuthenticatedMemberAddress'])
    sandbox.faults.add({ call, mode: 'hold' });
  await app.byId('btnBayar').click();
  await expectOneOrder(sandbox, shown);
});

test('who leaves the app while ordering finds nothing ordered hours later that was not shown', async ({
  app,
  page,
  sandbox,
}) => {
  const { shop } = sandbox;
  const hours = 3 * 60 * 60;
  const afterSale = shop.now() + hours;
  /** The phone stops the app's timers until the return. */
  async function pressAndLeave(after: 'atOnce' | 'duringCheck', change?: () => void) {
    await expect(app.byId('btnBayar')).toBeEnabled();
    await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
    const reads = sandbox.calls('currentCart').length;
    const release = sandbox.faults.add({ call: 'currentCart', mode: 'hold' });
    await app.byId('btnBayar').click();
    if (after === 'duringCheck') {
      await page.clock.runFor(300);
      await expect.poll(() => sandbox.calls('currentCart').length).toBeGreaterThan(reads);
    }
    await app.device('setAppState', 'background');
    change?.();
    await page.clock.fastForward(hours * 1000);
    release();
    await page.clock.resume();
    await app.device('setAppState', 'active');
  }
  async function expectRefusal() {
    await expect(app.byId('messageDialog')).toContainText('Keranjang Anda telah berubah');
    await app.byText('OK').click();
    await app.expectRoute('KERANJANG');
  }
  await page.clock.install();
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.promo]: 1 });
  await checkoutByCod(app);
  await pressAndLeave('atOnce');
  await pressAndLeave('duringCheck');
  await pressAndLeave('duringCheck', () => Object.assign(shop, { now: () => afterSale }));
  await expectRefusal();

  await app.byId('btnCheckout').click();
  await checkoutByCod(app);
  // Meanwhile the cart is ordered on the web.
  await pressAndLeave('duringCheck', () => memberCart(shop, demoMember(shop, 'verified')).lines.splice(0));
  await expectRefusal();
  expect(sandbox.calls('checkoutCOD')).toEqual([]);
});

test('what another phone changes is neither ordered nor paid for unseen', async ({ app, page, sandbox }) => {
  const { shop } = sandbox;
  const member = demoMember(shop, 'verified');
  const balance = () => balanceAt(shop, member, ONLINE_BRANCH).value;
  async function stayAway() {
    await app.device('setAppState', 'background');
    await page.clock.fastForward(6 * 60_000);
    await app.device('setAppState', 'active');
  }
  async function expectInCart(refusal: string) {
    await expect(app.byId('messageDialog')).toContainText(refusal);
    await app.byText('OK').click();
    await app.expectRoute('KERANJANG');
    await app.byId('btnCheckout').click();
    await checkoutByCourier(app);
  }

  await page.clock.install();
  setBalance(shop, member, ONLINE_BRANCH, 1_000_000);
  await startCheckout(app, sandbox, KETTLE);
  await checkoutByCourier(app);
  await expect(app.byText('Budi Santoso')).toBeVisible();
  const reads = sandbox.calls('currentAuthenticatedMemberAddress').length;
  changeAddress(shop, member, 'ad-502', { isPrimary: true });
  await stayAway();
  await expect.poll(() => sandbox.calls('currentAuthenticatedMemberAddress').length).toBeGreaterThan(reads);
  await chooseCourier(app);
  await enterVoucher(app, VOUCHERS.verifiedPhone);
  await expect(app.byText('Kamu Hemat Rp15.000')).toBeVisible();
  await expect(app.byText('Budi Santoso')).toBeVisible();

  await goToPayment(app);
  await app.byId('depositSwitch').click();
  setBalance(shop, member, ONLINE_BRANCH, 900_000);
  await stayAway();
  await expect(app.byId('depositAmount')).toContainText('Rp900.000');
  await expect(app.byId('depositSwitch')).not.toBeChecked();
  member.isPhoneVerified = false;
  await app.byId('buttonPay').click();
  await expectInCart('Nomor HP belum diverifikasi.');

  await app.byId('btnPositive').click();
  await expect(app.byText('Ratna Santoso')).toBeVisible();
  await chooseCourier(app);
  await goToPayment(app);
  await app.byId('buttonPay').click();
  await app.expectRoute('DepositPinInputScreen');
  changeAddress(shop, member, 'ad-502', { receiver: 'Tante Ratna' });
  await enterPin(app);
  await expectInCart('Alamat pengiriman telah berubah');
  expect(balance()).toBe(900_000);

  await expect(app.byText('Tante Ratna')).toBeVisible();
  await chooseCourier(app);
  const shown = await goToPayment(app);
  await app.byId('buttonPay').click();
  await enterPin(app);
  await expectOneOrder(sandbox, shown);
  expect(rupiah(900_000 - balance())).toBe(shown);
});

test('a refusal keeps the cart, and an answer without an order is no refusal', async ({ app, sandbox }) => {
  const member = demoMember(sandbox.shop, 'verified');
  async function payByTransfer() {
    await checkoutByPickup(app);
    await goToPayment(app);
    await app.byId('depositSwitch').click();
    await app.byId('buttonPay').click();
  }
  await startCheckout(app, sandbox, KETTLE);
  sandbox.faults.add({
    call: 'checkoutPickup',
    mode: 'refuse',
    code: 'CLOSED',
    message: 'Toko tutup',
    times: 1,
  });
  await payByTransfer();
  await expect(app.byId('messageDialog')).toContainText('Toko tutup');
  await app.byText('OK').click();
  await app.expectRoute('KERANJANG');
  await expect(app.byText(/Teko Mini/)).toBeVisible();
  expect(memberCart(sandbox.shop, member).lines).toHaveLength(1);

  const checkoutPickup = { __typename: 'CheckoutResult', depositActivityId: null, order: null };
  sandbox.faults.add({ call: 'checkoutPickup', mode: 'answer', body: { data: { checkoutPickup } } });
  await app.byId('btnCheckout').click();
  await payByTransfer();
  await expect(app.byId('messageDialog')).toContainText('Periksa Riwayat Belanja');
  await app.byText('OK').click();
  await app.expectRoute('KERANJANG');
  expect(sandbox.calls('checkoutPickup')).toHaveLength(2);
});

test('a transfer is confirmed from its order, and a refusal keeps the form', async ({ app, sandbox }) => {
  const order = orderByCode(sandbox.shop, SAMPLE_ORDERS.unpaidTransfer);
  const amount = transferOf(order)?.total ?? 0;
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  await button(app, 'Riwayat Belanja').click();
  await app.byText(order.code).click();
  await app.expectRoute('PurchaseHistoryDetailScreen');
  await app.byText('Konfirmasi Pembayaran').click();
  await expect(app.byId('inputOrderCode')).toHaveValue(order.code);

  await app.byId('btnConfirmPayment').click();
  await expect(app.byId('errorText')).toHaveText([
    'Bank transfer belum dipilih',
    'Total pembayaran harus diisi',
  ]);
  await expect(app.byId('btnConfirmPayment')).toBeDisabled();
  await app.byId('btnSelectBank').click();
  await expect(app.byId(/^btnItem/)).toHaveText(['BCA', 'Mandiri', 'BNI']);
  await app.byId('btnItem0').click();
  await expect(app.byId('errorText')).toHaveCount(1);
  await app.byId('inputAmount').pressSequentially(String(amount));
  await expect(app.byId('inputAmount')).toHaveValue(amount.toLocaleString('id-ID'));
  await app.byId('inputNote').fill('Lewat ATM');

  sandbox.faults.add({
    call: 'POST */payment/confirmation',
    mode: 'refuse',
    status: 503,
    message: 'Sibuk',
    times: 1,
  });
  await app.byId('btnConfirmPayment').click();
  await expect(app.byId('messageDialog')).toContainText('Sibuk');
  await app.byText('Ok').click();
  await app.byId('btnConfirmPayment').dblclick();

  await expect(app.byText('Konfirmasi Pembayaran Berhasil')).toBeVisible();
  const date = await app.page.evaluate(() => new Date().toLocaleDateString('en-GB'));
  expect(order.confirmations).toEqual([
    { bankId: 1, amount, date, email: 'budi@example.com', note: 'Lewat ATM' },
  ]);
  expect(statusOf(order)).toBe('paid');
  await app.byText('Selesai').click();
  await app.expectRoute('BERANDA');
});
