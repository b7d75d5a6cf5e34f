import { cartContents } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS, findDeal, requireEvent } from '@sandbox/shop/catalogue/events';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { stockReminders } from '@sandbox/shop/catalogue/reminders';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { isWatched } from '@sandbox/shop/watchlist';
import type { App } from './support/App';
import { lastListRequest, listRequests, searchFor } from './support/catalogue';
import { chooseCourier } from './support/checkout';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const followLink = (app: App, path: string) => app.device('openLink', `https://www.torvakstore.com/${path}`);

/** Reused cards lie in the document in any order, so the prices are read by position. */
const shownPrices = (app: App) =>
  app.byId('txtPriceFinal').evaluateAll((texts) =>
    texts
      .map((text) => ({
        card: text.closest('[data-testid="viewProductCell"]')?.getBoundingClientRect(),
        price: Number(text.textContent?.replace(/\D/g, '')),
      }))
      .sort((a, b) => (a.card?.top ?? 0) - (b.card?.top ?? 0) || (a.card?.left ?? 0) - (b.card?.left ?? 0))
      .map(({ price }) => price),
  );

async function submitSheet(app: App, sheet: string) {
  await app.byId(sheet).getByTestId('btnBtmSheet').click();
  await expect(app.page.getByTestId(sheet)).toHaveCount(0);
}

test('sorts and filters a search, and the chips take each filter off again', async ({ app, sandbox }) => {
  await app.openShop();
  await searchFor(app, 'a');
  await app.byText('Urutkan').click();
  await app.byText('Harga Terendah').click();
  await app.byText('Terapkan').click();
  await expect.poll(() => lastListRequest(sandbox)?.productListSort).toBe('PRICE_ASC');

  await app.byId('btnPlpFilter').click();
  await app.byText('Jakarta Pusat').click();
  await app.byLabel('Minimum').fill('1500000');
  await expect(app.byLabel('Minimum')).toHaveValue('Rp1.500.000');
  await submitSheet(app, 'viewFilterSheet');
  await expect(app.byId('viewActiveFilter')).toHaveText([/1Harga/, /1Lokasi Barang/, /Hanya yang tersedia/]);
  await expect.poll(async () => (await shownPrices(app))[0]).toBeGreaterThanOrEqual(1_500_000);
  const prices = await shownPrices(app);
  expect(prices).toEqual(prices.toSorted((a, b) => a - b));

  await app.byId('btnPlpFilter').click();
  await app.byText('Tangerang').click();
  await app.byLabel('Lihat Semua Brands').click();
  await app.byPlaceholder('Cari Brand').fill('zzz');
  await expect(app.byText('Brand Tidak Ditemukan')).toBeVisible();
  await app.byLabel('Hapus pencarian brand').click();
  for (const name of ['Cendrix', 'Semua Brand', 'Arunika', 'Cendrix'])
    await app.page.getByRole('checkbox', { name }).click();
  await submitSheet(app, 'viewBrandSheet');
  await submitSheet(app, 'viewFilterSheet');
  await expect(app.byId('viewActiveFilter')).toContainText(['2Lokasi Barang', '2Brand']);
  await expect
    .poll(() => lastListRequest(sandbox))
    .toMatchObject({
      stock: 'br-jakarta-pusat;br-tangerang',
      brand: 'brand-arunika;brand-cendrix',
      productListSort: 'PRICE_ASC',
    });

  for (const chip of ['Harga', 'Lokasi Barang', 'Hanya yang tersedia', 'Brand'])
    await app.byLabel(`Hapus filter ${chip}`).click();
  await expect(app.byId('btnPlpFilter')).toHaveText('Filter');
  await expect.poll(async () => (await shownPrices(app))[0]).toBeLessThan(100_000);
  expect(
    Object.keys(lastListRequest(sandbox) ?? {}).filter((key) => /^(stock|brand|minPrice)$/.test(key)),
  ).toEqual([]);
});

test('picks a category and colours from the full lists, and another branch group starts afresh', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await searchFor(app, 'a');
  await expect(app.byId('branchJKP').first()).toBeVisible();
  await app.byId('btnPlpFilter').click();
  await app.byLabel('Lihat Semua Kategori').click();
  for (const name of ['Peralatan Rumah', 'Dapur']) await app.page.getByRole('radio', { name }).click();
  await submitSheet(app, 'viewCategorySheet');
  await app.byLabel('Lihat Semua Warna').click();
  for (const name of ['Hitam', 'Merah']) await app.page.getByRole('checkbox', { name, exact: true }).click();
  await submitSheet(app, 'viewColorSheet');
  await submitSheet(app, 'viewFilterSheet');
  await expect(app.byId('viewActiveFilter')).toHaveText([/^Dapur/, /^2Warna/]);
  await expect.poll(() => lastListRequest(sandbox)?.path).toBe('dapur');

  const asked = listRequests(sandbox).length;
  await app.byText('Dikirim dari Jabodetabek').click();
  await app.byId('btnOptionbandung').click();
  await app.byId('btnApply').click();
  await expect(app.byId('branchBDG').first()).toBeVisible();
  await expect(app.byId('viewActiveFilter')).toHaveCount(0);
  expect(listRequests(sandbox).slice(asked)).toEqual([expect.not.objectContaining({ path: 'dapur' })]);
  await app.byId('btnPlpFilter').click();
  await expect(app.byId('viewFilterSheet')).not.toContainText('Jakarta Pusat');
});

test('a long list asks for each page once, keeps few cards mounted, and keeps its place', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await followLink(app, 'search?stock=br-online');
  await expect(app.byId('txtPriceFinal').first()).toBeVisible();

  await expect(async () => {
    await app.byId('listProducts').evaluate((list) => {
      for (const part of [list, ...list.querySelectorAll('div')]) {
        if (getComputedStyle(part).overflowY === 'auto') part.scrollTop = part.scrollHeight;
      }
    });
    expect(lastListRequest(sandbox)?.page).toBeGreaterThanOrEqual(10);
  }).toPass({ intervals: [100] });

  const pages = listRequests(sandbox).map(({ page }) => page);
  expect(pages).toEqual(pages.map((_, index) => index + 1));
  expect(await app.byId('listProducts').getByTestId('txtPriceFinal').count()).toBeLessThanOrEqual(60);
  // A jump to the end can bounce, which brings the bar back.
  await expect(async () => {
    await app.byId('listProducts').hover();
    await app.page.mouse.wheel(0, 300);
    await expect(app.byId('btnPlpFilter')).not.toBeInViewport({ timeout: 1000 });
  }).toPass();
  await expect(app.byId('viewActiveFilter')).toContainText(['Lokasi Barang']);

  const shown = app.byId('txtPriceFinal').first();
  await shown.click();
  await expect(app.byId('txtPdpName')).toBeVisible();
  await app.device('pressBack');
  await app.expectRoute('ProductListScreen2');
  await expect(shown).toBeInViewport();
  expect(await app.byId('txtPriceFinal').count()).toBeLessThanOrEqual(60);
});

test("a card's controls: cart, heart and stock reminder", async ({ app, sandbox }) => {
  await app.openShop({ member: 'newcomer' });
  await searchFor(app, SAMPLE_SKUS.discounted);
  await expect(app.byId(/^txt(PriceFinal|PriceNormal|Discount)$/)).toHaveText([
    'Rp300.000',
    'Rp500.000',
    '40%',
  ]);
  await app.byId('btnAddToCart').click();
  await expect(app.byText('Produk berhasil ditambahkan ke keranjang')).toBeVisible();
  await expect(app.byId('txtCartBadge')).toHaveText('1');
  expect(cartContents(sandbox.shop, 'newcomer')).toEqual({ [SAMPLE_SKUS.discounted]: 1 });

  await app.byLabel('Simpan ke watchlist').click();
  await expect(app.byText('Produk disimpan ke watchlist')).toBeVisible();
  expect(
    isWatched(sandbox.shop, demoMember(sandbox.shop, 'newcomer'), requireSku(SAMPLE_SKUS.discounted)),
  ).toBe(true);

  await searchFor(app, SAMPLE_SKUS.soldOut);
  await expect(app.byText('TERJUAL HABIS')).toBeVisible();
  await expect(app.byId(/^txt(Name|PriceFinal|PriceNormal|Discount)$/)).toHaveText([
    /^Kilatek Gamepad/,
    'Rp425.000',
  ]);
  await app.byText('Lihat Ketersediaan Stok').click();
  await expect(app.byLabel(/^Ingatkan Saya .*Online/).first()).toBeVisible();
  await app.byId('btnBtmSheetClose').click();
  await app.byId('btnRemindMe').click();
  await app.page.getByRole('checkbox', { name: /Online/ }).click();
  await app.byId('btnSendRemindMe').click();
  await expect(
    app.byText('Berhasil mendaftarkan email untuk diingatkan ketika stok tersedia.'),
  ).toBeVisible();
  expect(stockReminders(sandbox.shop)).toContainEqual(
    expect.objectContaining({ skuId: SAMPLE_SKUS.soldOut }),
  );

  await searchFor(app, SAMPLE_SKUS.inactive);
  await expect(app.byId('viewInactive')).toHaveText('TIDAK TERSEDIA');
  await expect(app.byId(/^(txtPriceFinal|btnAddToCart|btnRemindMe)$/)).toHaveCount(0);
});

test('an empty or failed list shows a way on', async ({ app, sandbox }) => {
  await app.openShop();
  await searchFor(app, 'zzz');
  await expect(app.byId('emptyContainer')).toContainText('Ubah Pencarian');
  await app.byId('btnPlpFilter').click();
  await app.byText('Hanya yang tersedia').click();
  await submitSheet(app, 'viewFilterSheet');
  await app.byText('Atur Ulang Filter').click();
  await app.byText('Ubah Pencarian').click();
  await expect(app.byId('txtSearch')).toHaveValue('zzz');

  const lift = sandbox.faults.add({ call: 'GetProductList', where: { keyword: 'teko' }, mode: 'refuse' });
  await app.byId('txtSearch').fill('teko');
  await app.byId('txtSearch').press('Enter');
  await expect(app.byId('viewError')).toContainText('Coba Lagi');
  await expect(app.byId('emptyContainer')).toBeHidden();
  lift();
  await app.device('pullToRefresh');
  await expect(app.byId('txtPriceFinal').first()).toBeVisible();
  await expect(app.byId('refreshSpinner')).toHaveCount(0);

  await app.byLabel('Simpan ke watchlist').first().click();
  await app.expectRoute('LoginScreen');
  await app.device('pressBack');
  await expect(app.byLabel('Hapus dari watchlist')).toHaveCount(0);
});

test('events in each phase, their terms, banners and sharing', async ({ app }) => {
  await app.openShop();
  await app.byId('viewBannerItem').first().click();
  await expect(app.byText('Berakhir dalam')).toBeVisible();
  await expect(app.byText('2 Hari Lagi')).toBeVisible();
  await app.byText('Info Promo').click();
  await expect(app.byText(/^\d\. $/)).toHaveText(['1.', '2.', '4.']);
  await app.byId('btnBtmSheetClose').click();
  await app.byLabel('Bagikan').click();
  await expect
    .poll(async () => (await app.records()).shares)
    .toEqual([
      {
        title: 'Share Event',
        message: expect.stringMatching(/^Festival Elektronik\n\n.*\n\n.*\/festival-elektronik$/),
        url: expect.stringContaining('data:image/png;base64,'),
      },
    ]);
  await app.byLabel('Buka promo').first().click();
  await expect(app.byText('Cari di Arunika')).toBeVisible();

  await followLink(app, `event/${EVENT_KEYS.upcoming}`);
  await expect(app.byText('Segera dimulai')).toBeVisible();

  await followLink(app, `event/${EVENT_KEYS.unscheduled}`);
  await expect(app.byText('Event Telah Berakhir')).toBeVisible();
  await app.byText('Info Promo').click();
  await expect(app.byText(/^Terjadi kesalahan\./)).toBeVisible();
});

test('the newest products are shared with the logo, unless it comes too late', async ({ app, sandbox }) => {
  const release = sandbox.faults.add({ call: 'GET */logo-blue.png', mode: 'hold' });
  await app.openShop();
  await app.byText('Baru Rilis').click();
  await expect(app.byText('Jelvita Earbuds Kuncup - EK20')).toBeVisible();
  await expect(app.byText('Urutkan')).toHaveCount(0);
  await app.byLabel('Bagikan').click();
  await app.byText('Jelvita Earbuds Kuncup - EK20').click();
  await expect(app.byId('txtPdpName')).toBeVisible();
  release();
  await expect.poll(() => sandbox.calls('GET */logo-blue.png').map(({ status }) => status)).toEqual([200]);
  // The product's own share comes after anything that the late picture sets off.
  await app.byLabel('Bagikan').click();
  await expect
    .poll(async () => (await app.records()).shares.map(({ message }) => message))
    .toEqual([expect.stringContaining('Jelvita')]);

  await app.device('pressBack');
  await app.byLabel('Bagikan').click();
  await expect
    .poll(async () => (await app.records()).shares)
    .toMatchObject([
      {},
      { message: expect.stringContaining('/whats-new'), url: expect.stringContaining('base64,') },
    ]);
});

test('a flash sale sells only while it runs and has stock, and only to a member', async ({
  app,
  sandbox,
}) => {
  const buy = app.byId('viewProductCell').filter({ hasText: 'Teko Mini' }).getByText('Beli Sekarang');
  const { shop } = sandbox;
  const { start = 0, end = 0 } = requireEvent(shop, EVENT_KEYS.flashUpcoming).schedule ?? {};
  const setTime = (time: number) => Object.assign(shop, { now: () => time });
  setTime(start - 60);
  await app.page.clock.install();
  await app.openShop();
  await followLink(app, `event/${EVENT_KEYS.flashUpcoming}`);
  await expect(app.byText('Segera dimulai')).toBeVisible();
  await expect(buy).toBeHidden();
  setTime(start);
  await app.page.clock.fastForward(62_000);
  await expect(app.byText('Berakhir dalam')).toBeVisible();
  await buy.click();
  await submitSignIn(app);
  await app.expectRoute('ProductListScreen2');
  setTime(end + 1);
  await buy.click();
  await expect(app.byText('Produk flash sale ini tidak dapat dibeli saat ini.')).toBeVisible();
  await app.page.clock.fastForward((end - start + 2) * 1000);
  await expect(app.byText('Event Telah Berakhir')).toBeVisible();
  await expect(buy).toBeHidden();

  setTime(requireEvent(shop, EVENT_KEYS.flashRunning).schedule?.start ?? 0);
  await app.byId('btnBack').click();
  await app.byId('btnLimitedDealsMore').click();
  await expect(app.byText('Berakhir dalam')).toBeVisible();
  const deal = findDeal(sandbox.shop, dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open))?.deal;
  if (!deal) throw new Error('The running flash sale has no open deal');
  deal.sold = deal.quota;
  await buy.click();
  await expect(app.byId('messageDialog')).toContainText('Stok flash sale sudah habis.');
  await app.byId('btnPositive').click();

  deal.sold = 0;
  await buy.click();
  await chooseCourier(app);
  await expect(app.byText(/Teko Mini/)).toBeVisible();
  await expect(app.byText(/Putih/)).toBeVisible();
  await expect(app.byText(/Rp75\.000/).first()).toBeVisible();
  await expect(app.inView(app.page.locator('img[src*="kettle"]'))).toBeVisible();
});

test('the older layout filters from its header and counts down on a flip clock', async ({ app, sandbox }) => {
  await app.openShop({ device: { flags: { plp: false } } });
  await searchFor(app, 'a');
  await app.byText('Komputer & Laptop').click();
  await app.byText('Best Match').click();
  await app.byText('Harga Tertinggi').click();
  await app.byText('Terapkan').click();
  await expect
    .poll(() => lastListRequest(sandbox))
    .toMatchObject({ productListSort: 'PRICE_DESC', path: 'pc-and-laptop' });

  await followLink(app, `event/${EVENT_KEYS.flashRunning}`);
  await expect(app.byText('Countdown to End')).toBeVisible();
  const clock = app.byLabel(/^0[56]:\d\d:\d\d$/);
  await expect(clock).not.toHaveAttribute('aria-label', (await clock.getAttribute('aria-label')) ?? '');
});
