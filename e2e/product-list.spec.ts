import type { Sandbox } from '@sandbox/Sandbox';
import { cartContents } from '@sandbox/shop/carts';
import { EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { stockReminders } from '@sandbox/shop/catalogue/reminders';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { isWatched } from '@sandbox/shop/watchlist';
import type { ProductListParams } from '@/navigation/params/catalogue';
import type { App } from './support/App';
import { expect, test } from './support/test';

async function openList(app: App, params: ProductListParams) {
  await app.openRoute('BERANDA');
  await app.expectRoute('BERANDA');
  await app.openRoute('ProductListScreen2', { type: 'DEFAULT', ...params });
}

// The home, which lies underneath, asks for lists too.
const listRequests = (sandbox: Sandbox) =>
  sandbox
    .calls('GetProductList')
    .map(({ body }) => body)
    .filter((body) => 'isShowMainFilter' in body);
const lastRequest = (sandbox: Sandbox) => listRequests(sandbox).at(-1);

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
  await openList(app, { searchValue: 'a' });
  await app.byText('Urutkan').click();
  await app.byText('Harga Terendah').click();
  await app.byText('Terapkan').click();
  await expect.poll(() => lastRequest(sandbox)?.productListSort).toBe('PRICE_ASC');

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
  for (const name of ['Arunika', 'Cendrix']) await app.page.getByRole('checkbox', { name }).click();
  await submitSheet(app, 'viewBrandSheet');
  await submitSheet(app, 'viewFilterSheet');
  await expect(app.byId('viewActiveFilter')).toContainText(['2Lokasi Barang', '2Brand']);
  await expect
    .poll(() => lastRequest(sandbox))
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
    Object.keys(lastRequest(sandbox) ?? {}).filter((key) => /^(stock|brand|minPrice)$/.test(key)),
  ).toEqual([]);
});

test('a long list asks for each page once and keeps few cards mounted', async ({ app, sandbox }) => {
  await app.openShop();
  await openList(app, { stock: 'br-online' });
  await expect(app.byId('txtPriceFinal').first()).toBeVisible();

  await expect(async () => {
    await app.byId('listProducts').evaluate((list) => {
      for (const part of [list, ...list.querySelectorAll('div')]) {
        if (getComputedStyle(part).overflowY === 'auto') part.scrollTop = part.scrollHeight;
      }
    });
    expect(lastRequest(sandbox)?.page).toBeGreaterThanOrEqual(10);
  }).toPass({ intervals: [100], timeout: 40_000 });

  const pages = listRequests(sandbox).map(({ page }) => page);
  expect(pages).toEqual(pages.map((_, index) => index + 1));
  expect(await app.byId('listProducts').getByTestId('txtPriceFinal').count()).toBeLessThanOrEqual(60);
  await expect(app.byId('btnPlpFilter')).not.toBeInViewport();
  await expect(app.byId('viewActiveFilter')).toContainText(['Lokasi Barang']);
});

test("a card's controls: cart, heart and stock reminder", async ({ app, sandbox }) => {
  await app.openShop({ member: 'newcomer' });
  await openList(app, { searchValue: SAMPLE_SKUS.discounted });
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

  await openList(app, { searchValue: SAMPLE_SKUS.soldOut });
  await expect(app.byText('TERJUAL HABIS')).toBeVisible();
  await expect(app.byText('Lihat Ketersediaan Stok')).toBeVisible();
  await app.byId('btnRemindMe').click();
  await app.page.getByRole('checkbox', { name: /Online/ }).click();
  await app.byId('btnSendRemindMe').click();
  await expect(
    app.byText('Berhasil mendaftarkan email untuk diingatkan ketika stok tersedia.'),
  ).toBeVisible();
  expect(stockReminders(sandbox.shop)).toContainEqual(
    expect.objectContaining({ skuId: SAMPLE_SKUS.soldOut }),
  );

  await openList(app, { searchValue: SAMPLE_SKUS.inactive });
  await expect(app.byId('viewInactive')).toHaveText('TIDAK TERSEDIA');
  await expect(app.byId(/^(txtPriceFinal|btnAddToCart|btnRemindMe)$/)).toHaveCount(0);
});

test('an empty or failed list shows a way on', async ({ app, sandbox }) => {
  await app.openShop();
  await openList(app, { searchValue: 'zzz' });
  await expect(app.byId('emptyContainer')).toContainText('Ubah Pencarian');
  await app.byId('btnPlpFilter').click();
  await app.byText('Hanya yang tersedia').click();
  await submitSheet(app, 'viewFilterSheet');
  await app.byText('Atur Ulang Filter').click();
  await app.byText('Ubah Pencarian').click();
  await app.expectRoute('SearchScreen');

  const lift = sandbox.faults.add({ call: 'GetProductList', where: { keyword: 'teko' }, mode: 'refuse' });
  await openList(app, { searchValue: 'teko' });
  await expect(app.byId('alertMessage')).toBeVisible();
  await expect(app.byId('emptyContainer')).toBeVisible();
  lift();
  await app.device('pullToRefresh');
  await expect(app.byId('txtPriceFinal').first()).toBeVisible();
  await expect(app.byId('refreshSpinner')).toHaveCount(0);

  await app.byLabel('Simpan ke watchlist').first().click();
  await app.expectRoute('LoginScreen');
});

test('events in each phase, their terms, banners and sharing', async ({ app }) => {
  await app.openShop();
  await openList(app, { type: 'EVENT', eventKey: EVENT_KEYS.running });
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

  await openList(app, { type: 'EVENT', eventKey: EVENT_KEYS.upcoming });
  await expect(app.byText('Segera dimulai')).toBeVisible();

  await openList(app, { type: 'EVENT', eventKey: EVENT_KEYS.unscheduled });
  await expect(app.byText('Event Telah Berakhir')).toBeVisible();
  await app.byText('Info Promo').click();
  await expect(app.byText(/^Terjadi kesalahan\./)).toBeVisible();
});

test('buying from a flash sale opens the checkout only while the sale runs', async ({ app }) => {
  await app.openShop({ member: 'verified' });
  await openList(app, { type: 'Flash Sale', eventKey: EVENT_KEYS.flashFinished });
  await app.byText('Beli Sekarang').first().click();
  await expect(app.byText('Produk flash sale ini tidak dapat dibeli saat ini.')).toBeVisible();

  await openList(app, { type: 'Flash Sale', eventKey: EVENT_KEYS.flashRunning });
  await app.byText('Beli Sekarang').first().click();
  await app.expectRoute('CheckoutScreen');
  expect((await app.slice('navigationParams')).params?.item.newData).toMatchObject({
    id: SAMPLE_SKUS.plain,
    price: 75_000,
    images: [{ large: expect.stringContaining('kettle') }],
    variants: { variant_color: 'Putih' },
  });
});

test('the older layout filters from its header and counts down on a flip clock', async ({ app, sandbox }) => {
  await app.openShop({ device: { flags: { plp: false } } });
  await openList(app, { searchValue: 'a' });
  await app.byText('Komputer & Laptop').click();
  await app.byText('Best Match').click();
  await app.byText('Harga Tertinggi').click();
  await app.byText('Terapkan').click();
  await expect
    .poll(() => lastRequest(sandbox))
    .toMatchObject({ productListSort: 'PRICE_DESC', path: 'pc-and-laptop' });

  await openList(app, { type: 'Flash Sale', eventKey: EVENT_KEYS.flashRunning });
  await expect(app.byText('Countdown to End')).toBeVisible();
  const clock = app.byLabel(/^0[56]:\d\d:\d\d$/);
  await expect(clock).not.toHaveAttribute('aria-label', (await clock.getAttribute('aria-label')) ?? '');
});
