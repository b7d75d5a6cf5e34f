/*
 * These browser journeys check that the app ends up showing what the shop really holds when a
 * write or the read after it goes wrong. Each test drives the screens through `app` and plants
 * faults in `sandbox`, which answers the app's calls and keeps a log of them. A fault has to be
 * added before the tap that causes its call, but after the steps that still need that call to
 * work. Adding one returns a function that ends it, which tests call to release a held answer or
 * let reads succeed again.
 */
import { addressesOf } from '@sandbox/shop/addresses';
import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { button } from './support/account';
import { fillAddress } from './support/address';
import {
  checkoutByCod,
  checkoutByCourier,
  chooseCourier,
  expectOneOrder,
  NO_DEPOSIT,
  payByTransfer,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { findProduct } from './support/product';
import { expect, test } from './support/test';

const { plain, discounted } = SAMPLE_SKUS;
/**
 * Spread into a fault beside the name of its call. The message is what the app's dialog repeats,
 * as the second test checks.
 */
const BUSY = { mode: 'refuse', code: 'BUSY', message: 'Sibuk' } as const;

test('ordered lines leave the cart although it cannot be read', async ({ app, sandbox }) => {
  await startCheckout(app, sandbox, { [plain]: 5 });
  await checkoutByCod(app);
  await expect(totalToPay(app)).toHaveText('Rp785.000');
  // Added only once the total shows, so that checkout itself could still load. The badge and
  // button that vanish below therefore cannot owe it to a fresh read of the cart.
  sandbox.faults.add({ call: 'currentCart', ...BUSY });
  await app.byId('btnBayar').click();
  await app.expectRoute('CheckoutFinishScreen');

  await app.device('pressBack');
  await app.byId('messageDialog').getByText('Ok').click();
  await expect(app.byId('txtCartBadge')).toBeHidden();
  await expect(app.byId('btnCheckout')).toBeHidden();
});

test('after a change without an answer, checkout waits for a new read of the cart', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'verified', { [plain]: 1 });
  await app.openShop({ member: 'verified' });
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');
  // The shop carries out the change and only the answer is missing. The app still shows one piece
  // while the cart already holds two.
  sandbox.faults.add({ call: 'updateItemFromCart', mode: 'loseAnswer' });
  const mend = sandbox.faults.add({ call: 'currentCart', ...BUSY });
  // Waiting until the dialog is gone keeps the next call from matching the message of the one
  // before.
  async function confirm(message: string) {
    await expect(app.byId('messageDialog')).toContainText(message);
    await app.byId('messageDialog').getByText('Ok').click();
    await expect(app.byId('messageDialog')).toBeHidden();
  }

  await app.byId('btnSteperPlus').click();
  await confirm('Terjadi kesalahan');
  // This press has to read the cart first, and that read is refused, so checkout does not open.
  await app.byId('btnCheckout').click();
  await confirm('Sibuk');

  mend();
  // The read now succeeds but finds two pieces instead of one, so the customer is told and sees 2
  // x Rp150.000 = Rp300.000 before going on. Only the press after that opens checkout.
  await app.byId('btnCheckout').click();
  await confirm('telah berubah');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp300.000');
  expect(sandbox.calls('getCheckoutOptions')).toEqual([]);
  await app.byId('btnCheckout').click();
  await expect(app.byId('txtShippingTitle')).toBeVisible();
  // An array here must match in length too, so this also proves that the options were asked for
  // just once, with the new quantity.
  expect(sandbox.calls('getCheckoutOptions')).toMatchObject([
    { body: { input: { items: [{ quantity: 2 }] } } },
  ]);
});

test('checkout waits for an address that was left while it saved, and for its re-read', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByCourier(app);
  await chooseCourier(app);
  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Ubah').first().click();
  await fillAddress(app, { region: 'Sulawesi Selatan, Makassar, Panakkukang', postalCode: '90231' });
  // Two separate switches: `save` lets the held answer go, and `mend` ends the refusal of the
  // address list that is read afterwards.
  const save = sandbox.faults.add({ call: 'PUT *address*', mode: 'hold' });
  const mend = sandbox.faults.add({ call: 'currentAuthenticatedMemberAddress', ...BUSY });
  await app.byText('Simpan').click();
  // The request must have reached the sandbox before the form is left. Otherwise going back could
  // come before the save, and the test would prove nothing.
  await expect.poll(() => sandbox.calls('PUT *address*')).toHaveLength(1);
  await app.device('pressBack');
  await app.expectRoute('SelectAddressScreen');
  await app.device('pressBack');
  await app.expectRoute('CheckoutScreen');
  await expect(app.byId('txtValue')).toHaveText('Online');
  // While the save is pending the address may still change, so there is no pay button yet. After
  // the failed re-read it is there but disabled.
  await expect(app.byId('btnBayar')).toBeHidden();

  save();
  await expect(app.byText('Alamat pengiriman gagal dimuat.')).toBeVisible();
  await expect(app.byId('btnBayar')).toBeDisabled();
  mend();
  await app.byText('Coba Lagi').click();
  await expect(app.byId('viewAdrressSection')).toContainText('Makassar');
  // The courier is chosen a second time because the order now goes to another city.
  await chooseCourier(app);
  const order = await expectOneOrder(sandbox, await payByTransfer(app));
  expect(order.delivery?.address.cityName).toBe('Makassar');
});

test('the address book opens on a new list, so a new primary address keeps an edit made elsewhere', async ({
  app,
  sandbox,
}) => {
  // Looked up anew on each call, by a first name that fits both "Ratna Santoso" and "Ratna Dewi",
  // so it finds the record before and after the rename.
  const second = () =>
    addressesOf(sandbox.shop, demoMember(sandbox.shop, 'verified')).find(({ receiver }) =>
      receiver.startsWith('Ratna'),
    );
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  await app.byText('Pengaturan Alamat').click();
  await expect(app.byText('Ratna Santoso')).toBeVisible();
  await app.device('pressBack');
  // Changes the shop's record directly, behind the app's back, like an edit from another device.
  // Were nothing found, the empty object would take the change and the checks below would fail.
  Object.assign(second() ?? {}, { receiver: 'Ratna Dewi' });

  await app.byText('Pengaturan Alamat').click();
  sandbox.faults.add({ call: 'PUT *address*', mode: 'loseAnswer' });
  await app.byText('Jadikan Alamat Utama').click();
  await expect(
    app.byId('viewOnlineAddress').filter({ hasText: 'Ratna Dewi' }).getByTestId('viewBadgePrimary'),
  ).toBeVisible();
  // An app that sent the address from its earlier list would have written "Ratna Santoso" back.
  expect(second()).toMatchObject({ receiver: 'Ratna Dewi', isPrimary: true });
});

test('a cancelled order and a cancelled deposit use show although their answers are lost', async ({
  app,
  sandbox,
}) => {
  sandbox.faults.add({ call: 'CancelOrderByCode', mode: 'loseAnswer' });
  sandbox.faults.add({ call: 'cancelDepositActivity', mode: 'loseAnswer' });
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  await app.byText('Riwayat Belanja').click();
  // A locator searches again at each use, so the same one serves to open the order and to check
  // its badge after the return.
  const card = app.inView(app.page.getByRole('button', { name: SAMPLE_ORDERS.unpaidTransfer }));
  await card.click();
  await button(app, 'Batalkan Pesanan').click();
  const question = app.byText('Apakah anda yakin ingin membatalkan pesanan?');
  await expect(question).toBeVisible();
  // The order's own button has the same label as the one that confirms the question, so the last
  // match is taken.
  await button(app, 'Batalkan Pesanan').last().click();
  await expect(question).toBeHidden();
  await expect(app.byId('viewPaymentBankTransfer')).toBeHidden();
  await app.byId('btnBack').click();
  await expect(card.getByTestId('txtBadgeLabel')).toHaveText('Cancelled');

  await app.byId('btnBack').click();
  await button(app, 'Deposit').click();
  await app.byId('btnCancel').click();
  await app.byText('Iya').click();
  await expect(app.byId('txtBranchDeposit0')).toHaveText('Rp295.000');
  await expect(app.byId('btnCancel')).toBeHidden();

  // Nothing of one branch stays under another whose lists fail.
  await expect(app.byId('txtTransactionCode').first()).toBeVisible();
  // Codes of the first branch must be visible before this, or a count of zero below would also
  // hold for lists that never loaded.
  sandbox.faults.add({ call: 'allHistoryDepositActivities', ...BUSY });
  // Sends the event straight to the element, without Playwright's usual checks that it is visible
  // and can be hit.
  await app.byId('txtBranchName1').dispatchEvent('click');
  await expect(app.byId('txtTransactionCode')).toHaveCount(0);
});

test('a name shows although its form was left during the save', async ({ app, sandbox }) => {
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  await button(app, 'Edit Profile').click();
  await button(app, 'edit Nama Lengkap').click();
  await app.byLabel('Nama Lengkap').fill('Budi Hartono');
  // Holds the answer so that the form can be left in between. The name must then appear on the
  // profile screen, where no form is waiting for it.
  const answer = sandbox.faults.add({ call: 'updateName*', mode: 'hold' });
  await button(app, 'Simpan').click();
  await expect.poll(() => sandbox.calls('updateName*')).toHaveLength(1);
  await app.device('pressBack');
  await app.expectRoute('EditProfileScreen');
  answer();
  await expect(app.byText('Budi Hartono')).toBeVisible();
});

test('a heart shows what the shop holds although every answer is lost', async ({ app, sandbox }) => {
  await app.openShop({ member: 'newcomer' });
  await findProduct(app, plain);
  // The product does get onto the list, so the active heart is the truth although the app hears
  // nothing back.
  sandbox.faults.add({ call: 'addProductSKUToWatchlist', mode: 'loseAnswer' });
  await app.byId('imgWatchlistInActive').click();
  await expect(app.byId('imgWatchlistActive')).toBeVisible();
});

test('a cart is saved without a line that has no legacy id, and then emptied at once', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'newcomer', { [plain]: 1, [discounted]: 1 });
  // The converter gives null for the discounted product, so one of the two lines can be saved and
  // the message counts 1 left out.
  sandbox.faults.add({ call: '*sku-converter', mode: 'nullFields', fields: [discounted] });
  await app.openShop({ member: 'newcomer' });
  await app.openTab('KERANJANG');
  await app.byText('Simpan Keranjang').click();
  await app.byId('inputCartName').fill('Dapur');
  sandbox.faults.add({ call: 'GET *saved-cart', mode: 'drop' });
  // Refuses a single read, so later ones get through. With the dropped list of saved carts, it
  // makes both reads around the save fail.
  sandbox.faults.add({ call: 'currentCart', mode: 'refuse', times: 1 });
  await app.byId('btnSaveCart').click();
  await expect(app.byText('Keranjang disimpan tanpa 1 produk yang tidak dapat disimpan')).toBeVisible();

  await app.byText('Hapus').click();
  await app.byId('btnDeleteOnly').click();
  await expect(app.byText('Keranjang Anda Kosong')).toBeVisible();
});
