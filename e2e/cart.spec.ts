import { cartContents, fillCart } from '@sandbox/shop/carts';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { saveCart, savedCartsOf } from '@sandbox/shop/savedCarts';
import { revokeRefreshTokens } from '@sandbox/shop/tokens';
import { watchlistOf } from '@sandbox/shop/watchlist';
import { findProduct } from './support/product';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const { plain, discounted, twoLevels, onlyInBandung } = SAMPLE_SKUS;
const ONE_KETTLE = [{ legacyId: requireSku(plain).legacyId, quantity: 1 }];

test('a guest changes a quantity, is refused another, and signs in for checkout', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'guest', { [plain]: 1 });
  await app.openShop();
  await app.openTab('KERANJANG');

  await app.byId('btnSteperPlus').click();
  await expect(app.byText('(2 pcs)')).toBeVisible();
  await expect(app.byId('txtCartBadge')).toHaveText('2');
  await expect.poll(() => cartContents(sandbox.shop, 'guest')).toEqual({ [plain]: 2 });

  sandbox.faults.add({
    call: 'updateItemFromCart',
    mode: 'refuse',
    code: 'LIMIT',
    message: 'Terlalu banyak',
    times: 1,
  });
  await app.byId('inputQty').fill('50');
  await expect(app.byText('Terlalu banyak')).toBeVisible();
  await app.byText('Ok').click();
  await expect(app.byId('inputQty')).toHaveValue('2');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp300.000');

  const answer = sandbox.faults.add({ call: 'updateItemFromCart', mode: 'hold' });
  await app.byId('btnSteperPlus').click();
  await expect(app.byId('txtCartTotal')).toHaveText('Rp450.000');
  await app.byText('Pilih Metode Belanja').click();
  await expect(app.byId('btnCheckout')).toHaveAttribute('aria-busy', 'true');
  answer();
  await app.expectRoute('LoginScreen');

  // The dealer's price must not depend on the profile having arrived.
  const profile = sandbox.faults.add({ call: 'GET /v1.6/users/me/profile', mode: 'hold' });
  await submitSignIn(app, 'dealer');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp432.000');
  profile();
  expect(cartContents(sandbox.shop, 'dealer')).toEqual({ [plain]: 3 });
});

test('a guest whose cart cannot be read still adds to it, and finds the line on a retry', async ({
  app,
  sandbox,
}) => {
  const mend = sandbox.faults.add({ call: 'currentCart', mode: 'refuse', code: 'BUSY', message: 'Sibuk' });
  await app.openShop();
  await findProduct(app, plain);
  await app.byId('btnBuy').click();
  await app.pressToast();
  await app.byId('messageDialog').getByText('Ok').click();
  await expect(app.byId('viewError')).toContainText('Sibuk');

  mend();
  await app.byText('Coba Lagi').click();
  await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');
});

test('a member saves the cart and puts it back, which takes two tries', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'newcomer', { [plain]: 2, [discounted]: 1 });
  await app.openShop({ member: 'newcomer' });
  await app.openTab('KERANJANG');

  await app.byId('cbProduct').last().click();
  await app.byText('Simpan Keranjang').click();
  await app.byId('inputCartName').fill('Dapur');
  // Another phone of the member adds something meanwhile.
  fillCart(sandbox.shop, 'newcomer', { [twoLevels]: 1 });
  await app.byId('btnSaveCart').click();
  await expect(app.byText('Keranjang berhasil disimpan')).toBeVisible();
  await app.pressToast();
  await app.byText('LIHAT DETAIL').click();
  await app.byText('Add to Cart').click();
  await expect(app.byText('1 Produk telah dimasukkan ke keranjang')).toBeVisible();
  await app.byText('OK').click();

  sandbox.faults.add({ call: 'addItemsToCart', mode: 'drop', times: 1 });
  await app.byId('btnBack').click();
  await app.expectRoute('SavedCartScreen');
  await app.byId('btnBack').click();
  await app.byId('messageDialog').getByText('Ok').click();
  await expect(app.byId('txtCartBadge')).toHaveText('6');
  await expect(app.byId('inputQty').first()).toHaveValue('2');

  await app.device('pullToRefresh');
  await expect(app.byId('inputQty').first()).toHaveValue('4');
  await expect(app.byId('txtCartBadge')).toHaveText('6');
  expect(cartContents(sandbox.shop, 'newcomer')).toEqual({ [plain]: 4, [discounted]: 1, [twoLevels]: 1 });

  // The line that was unticked at the start stays.
  await app.byText('Hapus').click();
  await app.byId('btnDeleteOnly').click();
  await expect(app.byText('Produk berhasil dihapus')).toBeVisible();
  expect(cartContents(sandbox.shop, 'newcomer')).toEqual({ [discounted]: 1 });
});

test('a save and a deletion wait for what was changed just before', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'newcomer', { [discounted]: 1 });
  await app.openShop({ member: 'newcomer' });
  await findProduct(app, plain);
  const convert = sandbox.faults.add({ call: '*sku-converter', mode: 'hold' });
  const update = sandbox.faults.add({ call: 'updateItemFromCart', mode: 'hold' });
  await app.byId('btnBuy').click();
  await app.pressToast();

  await app.byId('btnSteperPlus').last().click();
  await app.byText('Simpan Keranjang').click();
  await app.byId('inputCartName').fill('Dapur');
  await app.byId('btnSaveCart').click();
  await expect.poll(() => sandbox.calls('updateItemFromCart')).toHaveLength(1);
  update();
  await expect(app.byId('btnSaveCart')).toHaveAttribute('aria-busy', 'true');
  convert();
  await expect(app.byText('Keranjang berhasil disimpan')).toBeVisible();
  const [saved] = savedCartsOf(sandbox.shop, demoMember(sandbox.shop, 'newcomer'));
  expect(saved?.lines.map(({ sku, quantity }) => [sku.id, quantity])).toEqual([
    [discounted, 1],
    [plain, 2],
  ]);

  await app.byId('btnSteperPlus').last().click();
  await app.byId('btnDelete').last().click();
  await app.byId('btnDeleteOnly').click();
  await expect(app.byText('Produk berhasil dihapus')).toBeVisible();
  expect(cartContents(sandbox.shop, 'newcomer')).toEqual({ [discounted]: 1 });
  await expect(app.byId('messageDialog')).toBeHidden();
});

test("a dealer's cart shows everybody's prices while their record fails, and its own as soon as it has come", async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'dealer', { [plain]: 1 });
  const mend = sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'drop' });
  await app.openShop({ member: 'dealer' });
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');

  mend();
  const answer = sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'hold' });
  const tries = () => sandbox.calls('currentAuthenticatedMember').length;
  const before = tries();
  await app.openTab('KATEGORI');
  await app.openTab('KERANJANG');
  await expect.poll(tries).toBeGreaterThan(before);
  await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');
  answer();
  await expect(app.byId('txtCartTotal')).toHaveText('Rp144.000');
});

test('a saved cart that was on its way when the application was killed is added once', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'newcomer', { [plain]: 1 });
  const line = { IDItem: requireSku(plain).legacyId, sku: plain, Qty: 2 };
  await app.openShop({ member: 'newcomer', slices: { cartOld: { payload: [line] } } });
  const act = sandbox.faults.add({ call: 'addItemsToCart', mode: 'hold' });
  await app.openTab('KERANJANG');
  await expect.poll(() => sandbox.calls('addItemsToCart')).toHaveLength(1);

  await app.restart();
  act();
  await app.openTab('KERANJANG');
  await expect(app.byId('inputQty')).toHaveValue('3');
  await expect(app.byId('txtCartBadge')).toHaveText('3');
  expect(cartContents(sandbox.shop, 'newcomer')).toEqual({ [plain]: 3 });
});

test('the eleventh saved cart is refused and keeps its name', async ({ app, sandbox }) => {
  const member = demoMember(sandbox.shop, 'newcomer');
  for (let count = 1; count <= 10; count++) saveCart(sandbox.shop, member, `Daftar ${count}`, ONE_KETTLE);
  fillCart(sandbox.shop, 'newcomer', { [plain]: 1 });
  await app.openShop({ member: 'newcomer' });
  await app.openTab('KERANJANG');

  await app.byText('Simpan Keranjang').click();
  await app.byId('inputCartName').fill('Kesebelas');
  await app.byId('btnSaveCart').click();
  await expect(app.byText('Jumlah maksimal cart yang disimpan adalah 10 cart.')).toBeVisible();
  await app.byText('OK').click();
  await expect(app.byId('inputCartName')).toHaveValue('Kesebelas');
});

test('a saved cart is renamed, watched and deleted, and each refusal is told', async ({ app, sandbox }) => {
  const member = demoMember(sandbox.shop, 'newcomer');
  saveCart(sandbox.shop, member, 'Dapur', ONE_KETTLE);
  fillCart(sandbox.shop, 'newcomer', { [plain]: 1 });
  await app.openShop({ member: 'newcomer' });
  await app.openTab('KERANJANG');
  await app.byId('cbProduct').click();
  await app.openTab('AKUN');
  await app.byText('Saved Cart').click();
  await expect(app.byText('Rp150.000')).toBeVisible();
  await app.byText('LIHAT DETAIL').click();
  await expect(app.byText('1 x Rp150.000')).toBeVisible();

  async function confirm(message: string) {
    await expect(app.byId('alertDialog')).toContainText(message);
    await app.byText('OK').click();
    await expect(app.byId('alertDialog')).toBeHidden();
  }
  async function rename(title: string) {
    await app.byLabel('Ubah nama cart').click();
    await app.byId('inputRenameCart').fill(title);
    await app.byText('Simpan').click();
  }
  async function remove() {
    await app.byLabel('Hapus').click();
    await app.byId('removeModal').getByText('Hapus', { exact: true }).click();
  }

  await rename('  ');
  await confirm('Nama keranjang harus diisi.');
  await expect(app.byId('txtSavedCartName')).toHaveText('Dapur');
  await rename('Kantor');
  await confirm('Sukses mengubah nama cart');
  expect(savedCartsOf(sandbox.shop, member)).toMatchObject([{ title: 'Kantor' }]);

  await app.byText('Add to Watchlist').click();
  await confirm('Produk disimpan ke watchlist');
  await app.byText('Add to Watchlist').click();
  await confirm('Item sudah pernah ditambahkan ke dalam Watchlist');

  await app.byText('Add to Cart').click();
  await confirm('1 Produk telah dimasukkan ke keranjang');

  sandbox.faults.add({ call: 'DELETE *saved-cart*', mode: 'refuse', message: 'Coba lagi', times: 1 });
  await remove();
  await confirm('Coba lagi');
  await remove();
  await app.byText('View My Cart').click();
  expect(savedCartsOf(sandbox.shop, member)).toEqual([]);
  // What is put back is bought, although it was unticked before.
  await expect(app.byId('txtCartTotal')).toHaveText('Rp300.000');
});

test('a line without stock in the chosen group leaves the total, and can be deleted', async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'guest', { [onlyInBandung]: 1, [plain]: 1 });
  await app.openShop({ group: 'bandung', device: { position: { latitude: -7.26, longitude: 112.75 } } });
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp930.000');

  await app.byId('btnCartBranch').click();
  await expect(app.byId('modalChooseBranch').getByRole('radio', { name: 'Bandung' })).toBeChecked();
  await app.byId('btnOptionjabodetabek').click();
  await app.byId('btnApply').click();
  await expect(app.byId('btnCartBranch')).toContainText('Jabodetabek');
  await expect(app.byText('Terdapat barang tidak dapat diproses')).toBeVisible();
  await expect(app.byText('Tidak dapat diproses (1)')).toBeVisible();
  await expect(app.byId('txtError')).toHaveText('Stok Habis');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');

  await app.byId('btnDelete').last().click();
  await app.byId('btnDeleteOnly').click();
  await expect(app.byText('Produk berhasil dihapus')).toBeVisible();
  await expect(app.byText('Terdapat barang tidak dapat diproses')).toBeHidden();
  expect(cartContents(sandbox.shop, 'guest')).toEqual({ [plain]: 1 });

  await app.byId('btnCartBranch').click();
  await app.byText('Deteksi Toko Terdekat').click();
  await expect(app.byId('btnCartBranch')).toContainText('Surabaya');
});

test('the watchlist pages, adds to the cart and removes a product', async ({ app, sandbox }) => {
  await app.openShop({ member: 'verified' });
  await app.openTab('KERANJANG');
  await expect(app.byId('viewCartWatchlist')).toBeVisible();
  sandbox.faults.add({ call: 'GetWatchList', mode: 'refuse', code: 'BUSY', message: 'Sibuk', times: 1 });
  await app.byText('Buka Watchlist').click();
  await expect(app.byId('viewError')).toContainText('Sibuk');
  await app.byText('Coba Lagi').click();
  await expect(app.byText('Watchlist (12/100)')).toBeVisible();

  const list = app.byId('listWatchlist');
  const watched = watchlistOf(sandbox.shop, demoMember(sandbox.shop, 'verified'));
  await list.getByText('Lihat Ketersediaan Stok').first().click();
  await expect(app.byId('txtBtmSheetTitle')).toHaveText('Ketersediaan Stok');
  await app.byId('btnBtmSheetClose').click();

  await list.getByText('Keranjang', { exact: true }).first().click();
  await expect(app.byText('Produk berhasil ditambahkan ke keranjang')).toBeVisible();
  await app.byText('OK').click();
  await expect(app.byId('txtSkuCode')).toContainText(watched[0]?.id ?? '');
  await app.byId('btnBack').click();

  const scrollTo = (index: number, distance: number) =>
    expect(async () => {
      await list.hover();
      await app.page.mouse.wheel(0, distance);
      await expect(list.getByText(watched[index]?.product.model.name ?? '')).toBeInViewport({ timeout: 500 });
    }).toPass();
  const secondPage = sandbox.faults.add({ call: 'GetWatchList', mode: 'hold' });
  await scrollTo(9, 3000);
  await scrollTo(0, -3000);
  await scrollTo(9, 3000);
  secondPage();
  await scrollTo(11, 3000);
  expect(sandbox.calls('GetWatchList').filter(({ body }) => body.page === 2)).toHaveLength(1);

  await app.byLabel('Hapus dari watchlist').last().click();
  await expect(app.byText('Hapus 1 Produk?')).toBeVisible();
  await app.byText('Hapus').click();
  await expect(app.byText('Produk dihapus dari Watchlist')).toBeVisible();
  await app.byText('Ok').click();
  await expect(app.byText('Watchlist (11/100)')).toBeVisible();
});

test('a lost session raises one alert although two carts are open', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'dealer', { [plain]: 1 });
  await app.openShop({ member: 'dealer' });
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).toHaveText('Rp144.000');

  revokeRefreshTokens(sandbox.shop);
  await app.openRoute('SecondaryCartScreen');
  await expect(app.byText('Sesi Anda telah habis silahkan login kembali')).toBeVisible();
  await app.byText('OK').click();
  await app.expectRoute('LoginScreen');
  await expect(app.byId('alertDialog')).toBeHidden();
});
