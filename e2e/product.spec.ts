import { BRANCHES } from '@sandbox/shop/branches';
import { cartContents } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal, requireEvent } from '@sandbox/shop/catalogue/events';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { stockReminders } from '@sandbox/shop/catalogue/reminders';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setQuantity } from '@sandbox/shop/catalogue/stock';
import type { App } from './support/App';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const stack = async (app: App) => (await app.slice('nav')).routes.map(({ routeName }) => routeName);
const tab = (app: App, name: string) => app.inView(app.page.getByRole('tab', { name })).first();

async function openProduct(app: App, idSku: string, eventId?: string) {
  await app.openRoute('ProductDetailScreen', { idSku, eventId });
  await expect(app.byId('viewInfoSku')).toContainText(idSku);
}

test('a guest picks a colour, shares it and puts two in the cart', async ({ app, sandbox }) => {
  await app.openShop();
  await openProduct(app, SAMPLE_SKUS.colors);
  await app.byId('colorItemView1').click();
  await expect(app.byId('viewInfoSku')).toContainText(SAMPLE_SKUS.twoTone);

  await app.byLabel('Bagikan').click();
  await expect
    .poll(async () => (await app.records()).shares)
    .toMatchObject([{ message: expect.stringContaining(requireSku(SAMPLE_SKUS.twoTone).slug) }]);

  await app.byId('btnPdpQtyPlus').click();
  await app.byId('inputPdpQty').fill('');
  await app.byId('btnBuy').click();
  await expect(app.byText('Produk berhasil ditambahkan ke keranjang')).toBeVisible();
  await app.byText('Lihat').click();
  await expect(app.byId('inputQty')).toHaveValue('2');
  expect(cartContents(sandbox.shop, 'guest')).toEqual({ [SAMPLE_SKUS.twoTone]: 2 });
});

test('another variant opens over the page, which stays as it was', async ({ app }) => {
  await app.openShop();
  await openProduct(app, SAMPLE_SKUS.twoLevels);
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
  await expect.poll(() => stack(app)).toEqual(['TabBarScreen', 'ProductDetailScreen', 'ProductDetailScreen']);
  await expect(app.byId('viewSimplevariant')).toContainText('RAM : 12GB');

  await tab(app, 'Produk Rekomendasi').click();
  await expect(app.byText('Produk Serupa')).toBeInViewport();
  await app.page.mouse.move(200, 400);
  await app.page.mouse.wheel(0, -10_000);
  await expect(tab(app, 'Informasi Produk')).toHaveAttribute('aria-selected', 'true');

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
  await openProduct(app, SAMPLE_SKUS.soldOutColor);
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
  expect(await stack(app)).toEqual(['TabBarScreen', 'ProductDetailScreen']);
});

test('a dealer who signs in on the page gets the dealer price, and hearts keep to their colours', async ({
  app,
}) => {
  await app.openShop();
  await openProduct(app, SAMPLE_SKUS.colors);
  const retailPrice = await app.byId('txtPdpPriceFinal').innerText();
  await app.byId('imgWatchlistInActive').click();
  await app.byId('btnSignInView').click();
  await submitSignIn(app, 'dealer');
  await expect(app.byId('txtPdpPriceFinal')).not.toHaveText(retailPrice);

  await app.byId('imgWatchlistInActive').click();
  await expect(app.byText('Produk disimpan ke watchlist')).toBeVisible();
  await app.byId('colorItemView1').click();
  await expect(app.byId('imgWatchlistInActive')).toBeVisible();
  await app.byId('colorItemView1').click();
  await app.byId('imgWatchlistActive').click();
  await expect(app.byText('Produk dihapus dari Watchlist')).toBeVisible();
});

test('a flash sale is bought after signing in, and falls back to the normal price when sold out', async ({
  app,
}) => {
  await app.openShop();
  await openProduct(app, DEAL_SKUS.soldOut, dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.soldOut));
  await expect(app.byText('Stok Flash Sale Habis')).toBeVisible();
  await app.byText('Oke').click();
  await expect(app.byId('txtPdpPriceFinal')).toHaveText('Rp459.000');
  await app.byLabel('Kembali').click();
  await expect.poll(() => stack(app)).toEqual(['TabBarScreen']);

  await openProduct(app, DEAL_SKUS.open, dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open));
  await app.byText('Beli Sekarang').click();
  await submitSignIn(app);
  await app.expectRoute('ProductDetailScreen');
  await app.byText('Beli Sekarang').click();
  await app.expectRoute('CheckoutScreen');
  const { params } = await app.slice('navigationParams');
  expect(params?.item.newData).toMatchObject({ id: DEAL_SKUS.open, price: 75_000 });
});

test('a sale priced 0 hands over the price shown, and its end waits for the return to the page', async ({
  app,
  sandbox,
}) => {
  const eventId = dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open);
  Object.assign(findDeal(sandbox.shop, eventId)?.deal ?? {}, { price: 0 });
  await app.openShop({ member: 'verified' });
  await openProduct(app, DEAL_SKUS.open, eventId);
  await app.byText('Beli Sekarang').click();
  await app.expectRoute('CheckoutScreen');
  expect((await app.slice('navigationParams')).params?.item.newData?.price).toBe(150_000);

  const end = requireEvent(sandbox.shop, EVENT_KEYS.flashRunning).schedule?.end ?? 0;
  await app.page.clock.setFixedTime(end * 1000);
  await expect(app.page.getByTestId('listPdp').getByTestId('viewCountDown')).toHaveText('000000');
  await expect(app.byText('Flash Sale Berakhir')).toBeHidden();
  await app.openRoute('ProductDetailScreen', {});
  await expect(app.byText('Flash Sale Berakhir')).toBeVisible();
});

test('an unknown product leads back to the first screen', async ({ app }) => {
  await app.openShop();
  await app.openRoute('ProductDetailScreen', { idSku: 'TIDAKADA' });
  await expect(app.byText('Produk tidak ditemukan')).toHaveCount(1);
  await app.byText('OK').click();
  await expect.poll(() => stack(app)).toEqual(['TabBarScreen']);
});
