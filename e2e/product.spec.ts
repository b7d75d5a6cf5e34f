import { BRANCHES, ONLINE_BRANCH } from '@sandbox/shop/branches';
import { cartContents } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal, requireEvent } from '@sandbox/shop/catalogue/events';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { stockReminders } from '@sandbox/shop/catalogue/reminders';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { HOUR } from '@sandbox/shop/catalogue/seed';
import { setQuantity } from '@sandbox/shop/catalogue/stock';
import type { App } from './support/App';
import { chooseCourier, goToPayment } from './support/checkout';
import { findProduct } from './support/product';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';
import { watchTraffic } from './support/traffic';

const tab = (app: App, name: string) => app.inView(app.page.getByRole('tab', { name })).first();

const LIST_STACK = ['TabBarScreen', 'ProductListScreen2'];

async function openFlashSale(app: App) {
  await app.byId('btnLimitedDealsMore').click();
  await app.expectRoute('ProductListScreen2');
}

async function openDeal(app: App, idSku: string) {
  await app
    .byId('viewProductCell')
    .filter({ hasText: requireSku(idSku).product.name.slice(0, 17) })
    .getByTestId('txtName')
    .first()
    .click();
  await expect(app.byId('viewInfoSku')).toContainText(idSku);
}

test('a guest picks a colour that is sold, shares it and puts two in the cart', async ({ app, sandbox }) => {
  setQuantity(sandbox.shop, requireSku(SAMPLE_SKUS.inactiveColor), ONLINE_BRANCH, 5);
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.colors);
  await app.byRole('radio', { name: /^Hijau/ }).click();
  await expect(app.byText('Untuk sementara produk ini tidak dijual.')).toBeVisible();
  await expect(app.byId('btnBuy')).toBeHidden();
  await app.byRole('radio', { name: /^Hitam Putih/ }).click();
  await expect(app.byId('viewInfoSku')).toContainText(SAMPLE_SKUS.twoTone);

  await app.byLabel('Bagikan').click();
  await expect
    .poll(async () => (await app.records()).shares)
    .toMatchObject([{ message: expect.stringContaining(requireSku(SAMPLE_SKUS.twoTone).slug) }]);

  await app.byId('btnPdpQtyPlus').click();
  await app.byId('inputPdpQty').fill('');
  await app.byId('btnBuy').click();
  await expect(app.byText('Produk berhasil ditambahkan ke keranjang')).toBeVisible();
  await app.pressToast();
  await expect(app.byId('inputQty')).toHaveValue('2');
  expect(cartContents(sandbox.shop, 'guest')).toEqual({ [SAMPLE_SKUS.twoTone]: 2 });
  const ownerIds = (name: string) => sandbox.calls(name).map(({ headers }) => headers['cart-owner-id']);
  const { payload: ownerId } = await app.slice('cartOwnerId');
  expect(ownerIds('currentCart')[0]).toBe('');
  expect([...ownerIds('addItemsToCart'), ownerIds('currentCart').at(-1)]).toEqual([ownerId, ownerId]);
});

test('another variant opens over the page, which stays as it was', async ({ app }) => {
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.twoLevels);
  for (const strip of ['viewProductRelated', 'viewProductPopular'])
    await expect(app.byId(strip)).toBeVisible();
  const pageText = () =>
    app.byId(/^(viewColorAndVariant|viewProductRelated|viewProductPopular)$/).allInnerTexts();
  const before = await pageText();

  await app.byId('txtShowAllVariant').click();
  await app.byId('btnVariantvariant11').click();
  await expect(app.byId('txtVariantUnavailable')).toHaveText('penyimpanan 128gb');
  await expect(app.byId('btnApply')).toBeDisabled();
  await app.byId('btnVariantvariant20').click();
  await app.byId('btnApply').click();
  await expect.poll(() => app.stack()).toEqual([...LIST_STACK, 'ProductDetailScreen', 'ProductDetailScreen']);
  await expect(app.byId('viewSimplevariant')).toContainText('RAM : 12GB');

  await tab(app, 'Produk Rekomendasi').click();
  await expect(app.byText('Produk Serupa')).toBeInViewport();
  await app.page.mouse.move(200, 400);
  // The browser drops a turn of the wheel while the tab's own scroll is still gliding.
  await expect(async () => {
    await app.page.mouse.wheel(0, -10_000);
    await expect(tab(app, 'Informasi Produk')).toHaveAttribute('aria-selected', 'true', { timeout: 1000 });
  }).toPass();

  await app.device('pressBack');
  await expect(app.byId('viewInfoSku')).toContainText(SAMPLE_SKUS.twoLevels);
  await expect.poll(pageText).toEqual(before);
});

test('a sold-out colour takes a reminder, and is kept when another region has it', async ({
  app,
  sandbox,
}) => {
  for (const branch of BRANCHES.filter(({ groupId }) => groupId === 'bandung'))
    setQuantity(sandbox.shop, requireSku(SAMPLE_SKUS.soldOutColor), branch, 4);
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.soldOutColor);
  await expect(app.byText('Terjual Habis')).toBeVisible();

  await app.byId('btnPdpRemindMe').click();
  await app.page.getByRole('checkbox').first().click();
  await app.byLabel('Email').fill('tamu@');
  await expect(app.byText('Format email salah')).toBeVisible();
  await app.byLabel('Email').fill('tamu@example.com');
  await app.byId('btnSendRemindMe').click();
  await expect(app.byText(/Email berhasil terdaftar untuk diingatkan/)).toBeVisible();
  expect(stockReminders(sandbox.shop)).toMatchObject([{ email: 'tamu@example.com' }]);
  await app.byId('btnBtmSheetClose').click();

  await app.byId('btnShowBranchSelectModal').click();
  await app.page.getByRole('button', { name: /^Bandung/ }).click();
  await expect(app.byId('btnBuy')).toHaveText('+ Keranjang');
  await expect(app.byId('txtBranchSelected')).toHaveText('Bandung');
  await expect(app.byId('viewInfoSku')).toContainText(SAMPLE_SKUS.soldOutColor);
  expect(await app.stack()).toEqual([...LIST_STACK, 'ProductDetailScreen']);
});

test('a customer whom a link shows another region can choose it, and buys there', async ({ app }) => {
  await app.openShop({ group: 'surabaya' });
  await app.openRoute('ProductDetailScreen', {
    idSku: SAMPLE_SKUS.onlyInBandung,
    branch_group_id: 'bandung',
  });
  await app.byId('btnShowBranchSelectModal').click();
  await app.page.getByRole('button', { name: /^Bandung Tersedia di/ }).click();
  await expect.poll(() => app.stored('branch_group_id')).toBe('bandung');
  await app.byId('btnBuy').click();
  await app.pressToast();
  await expect(app.byId('inputQty')).toHaveValue('1');
});

test('a dealer who signs in on the page sees no price but theirs, and hearts keep to their colours', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.colors);
  const retailPrice = await app.byId('txtPdpPriceFinal').innerText();
  await app.byId('imgWatchlistInActive').click();
  await app.byId('btnSignInView').click();
  const answerMember = sandbox.faults.add({ call: 'currentAuthenticatedMember', mode: 'hold' });
  await submitSignIn(app, 'dealer');
  await app.expectRoute('ProductDetailScreen');
  await app.byId('imgWatchlistInActive').click();
  await expect(app.byText('Produk disimpan ke watchlist')).toBeVisible();
  await expect(app.byId('txtPdpPriceFinal')).toHaveCount(0);
  answerMember();
  await expect(app.byId('txtPdpPriceFinal')).not.toHaveText(retailPrice);

  await app.byId('colorItemView1').click();
  await expect(app.byId('imgWatchlistInActive')).toBeVisible();
  await app.byId('colorItemView1').click();
  await app.byId('imgWatchlistActive').click();
  await expect(app.byText('Produk dihapus dari Watchlist')).toBeVisible();
});

test('the end of a promotion changes the price and nothing else, and a pull that fails changes nothing', async ({
  app,
  sandbox: { shop, faults },
}) => {
  await app.page.clock.install();
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.promo);
  const price = app.byId('txtPdpPriceFinal');
  await app.byId('btnPdpQtyPlus').click();
  const lift = faults.add({ call: 'productBySKUId', mode: 'refuse' });
  await app.device('pullToRefresh');
  await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
  await expect(price).toHaveText('Rp450.000');
  lift();

  const end = shop.now() + 2 * HOUR;
  Object.assign(shop, { now: () => end });
  await app.page.clock.fastForward((2 * HOUR + 2) * 1000);
  await expect(price).toHaveText('Rp600.000');
  await expect(app.byId('inputPdpQty')).toHaveValue('2');
});

test('a flash sale is bought after signing in, and falls back to the normal price when sold out', async ({
  app,
}) => {
  await app.openShop();
  await openFlashSale(app);
  await openDeal(app, DEAL_SKUS.soldOut);
  await expect(app.byText('Stok Flash Sale Habis')).toBeVisible();
  await app.byText('Oke').click();
  await expect(app.byId('txtPdpPriceFinal')).toHaveText('Rp459.000');
  await app.byLabel('Kembali').click();
  await app.expectRoute('ProductListScreen2');

  await openDeal(app, DEAL_SKUS.open);
  await app.byId('btnShowBranchSelectModal').click();
  await app.page.getByRole('button', { name: /^Bandung/ }).click();
  await expect(app.byId('txtBranchSelected')).toHaveText('Bandung');
  await expect(app.byId('txtPdpPriceFinal')).toHaveText('Rp75.000');
  await app.byText('Beli Sekarang').click();
  await submitSignIn(app);
  await app.expectRoute('ProductDetailScreen');
  await app.byText('Beli Sekarang').click();
  await expect(app.byId(`viewProductItem${DEAL_SKUS.open}`)).toContainText('Rp75.000');
  await chooseCourier(app);
  // With the courier's Rp9.000 and Rp200 of protection.
  expect(await goToPayment(app)).toBe('Rp84.200');
});

test('a sale priced 0 hands over the price shown, and its end waits for the return to the page', async ({
  app,
  sandbox,
}) => {
  const eventId = dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open);
  Object.assign(findDeal(sandbox.shop, eventId)?.deal ?? {}, { price: 0 });
  await app.openShop({ member: 'verified' });
  // As a link opens it, without the legacy item id.
  await app.openRoute('ProductDetailScreen', { idSku: DEAL_SKUS.open, eventId });
  await app.byText('Beli Sekarang').click();
  await expect(app.byId(`viewProductItem${DEAL_SKUS.open}`)).toContainText('Rp150.000');
  await chooseCourier(app);

  const { schedule } = requireEvent(sandbox.shop, EVENT_KEYS.flashRunning);
  await app.page.clock.setFixedTime((schedule?.end ?? 0) * 1000);
  Object.assign(schedule ?? {}, { end: 0 });
  await expect(app.byText('Flash Sale Berakhir')).toBeHidden();
  await app.device('pressBack');
  await expect(app.byText('Flash Sale Berakhir')).toBeVisible();
});

test('an unknown product, an empty answer and a failed load lead back one screen', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ slices: { lastSeen: { payload: [{ idSku: 'TIDAKADA', imageUrl: '' }] } } });
  await app.byId('btnHomeSearch').click();
  async function openAndLeave(message: string | RegExp, button: string) {
    await app.byId('btnLastSeen').click();
    await expect(app.byText(message)).toHaveCount(1);
    await app.byText(button).click();
    await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'SearchScreen']);
  }
  await openAndLeave('Produk tidak ditemukan', 'OK');
  const once = { call: 'productBySKUId', times: 1 };
  sandbox.faults.add({ ...once, mode: 'answer', body: { data: { productBySKUId: null } } });
  await openAndLeave('Produk tidak ditemukan', 'OK');
  sandbox.faults.add({ ...once, mode: 'refuse' });
  await openAndLeave(/^Terjadi kesalahan/, 'Ok');
});

test('a page keeps open without its branches, stock groups or reviews, calls nothing sold out, and asks again', async ({
  app,
  sandbox,
}) => {
  sandbox.faults.add({ call: 'GetStockGroupBySKUId', mode: 'refuse' });
  sandbox.faults.add({ call: 'allLegacyBranchesForStock', mode: 'refuse' });
  sandbox.faults.add({ call: 'Branches', mode: 'refuse' });
  sandbox.faults.add({ call: 'allProductReviewsByProductId', mode: 'refuse' });
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.plain);
  await app.byId('btnPositive').click();
  await app.expectRoute('ProductDetailScreen');
  await expect(app.byId('viewError')).toHaveCount(2);
  await expect(app.byText(/^(Terjual Habis|Ingatkan Saya|Belum ada ulasan)$/)).toHaveCount(0);

  sandbox.faults.clear();
  await app.byId('viewProductReview').getByText('Coba Lagi').click();
  await expect(app.byId('viewReview')).toHaveCount(4);
  await app.byId('viewError').getByText('Coba Lagi').click();
  await expect(app.byId('btnBuy')).toBeVisible();
  const otherRegions = app.byId('btnShowBranchSelectModal');
  await otherRegions.getByText('Coba Lagi').click();
  await expect(otherRegions).toContainText('Wilayah Lainnya');
});

test('a product that fails to come too late leaves the next screen alone, and comes on the return', async ({
  app,
  sandbox,
}) => {
  const settle = await watchTraffic(app.page);
  await app.openShop();
  const lift = sandbox.faults.add({ call: 'productBySKUId', mode: 'drop' });
  await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.plain });
  await app.openRoute('CustomerServiceScreen');
  const tries = () => sandbox.calls('productBySKUId').length;
  await expect.poll(tries).toBe(3);
  await settle();
  lift();
  await app.device('pressBack');
  await expect(app.byId('txtPdpName')).toBeVisible();
  await expect(app.byId('messageDialog')).toBeHidden();
});
