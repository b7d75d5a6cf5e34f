import { BRANDS } from '@sandbox/shop/catalogue/brands';
import { lastListRequest, searchFor } from './support/catalogue';
import { scrollTo } from './support/home';
import { expect, test } from './support/test';

test('searches from the home, with suggestions that outlast a failed request', async ({ app, sandbox }) => {
  const suggestionCall = 'GET /v1.6/products/autocomplete';
  await app.openShop();
  await app.byId('btnHomeSearch').click();
  await expect(app.byText('Pencarian Populer')).toBeVisible();
  const field = app.byId('txtSearch');
  await expect(field).toBeFocused();
  await field.press('Enter');
  await expect(field).not.toBeFocused();

  await field.pressSequentially('bLend');
  await expect(app.byText('"Blend" di TorvakStore')).toBeVisible();
  await expect(app.byId('btnSuggestion').first()).toContainText('Blender');
  await expect(app.byId('btnSearchScope')).toHaveCount(0);
  expect(sandbox.calls(suggestionCall)).toHaveLength(1);

  sandbox.faults.add({ call: suggestionCall, mode: 'drop' });
  await field.fill('bLender');
  await app.byId('alertDialog').getByRole('button').click();
  sandbox.faults.clear();
  await app.byId('btnSuggestion').first().click();
  await app.expectRoute('ProductDetailScreen');
  await app.device('pressBack');

  await field.press('Enter');
  await expect(app.byId('txtName').first()).toContainText('Blender');
  expect(lastListRequest(sandbox)).toMatchObject({ keyword: 'bLender' });
  await app.device('pressBack');
  await app.expectRoute('BERANDA');
});

test('offers the products seen last and the last searches, and forgets them', async ({ app, sandbox }) => {
  const searches = ['kulkas', 'setrika', 'laptop', 'kamera', 'lampu', 'teko'];
  await app.openShop({ slices: { lastSearch: { payload: searches } } });
  await searchFor(app, 'speaker');
  const lastSeen = async () => (await app.slice('lastSeen')).payload.at(-1)?.idSku;
  const seen: (string | undefined)[] = [];
  for (let card = 0; card < 6; card++) {
    await app.byId('txtPriceFinal').nth(card).click();
    await expect.poll(lastSeen).not.toBe(seen[0]);
    seen.unshift(await lastSeen());
    await app.device('pressBack');
    await app.expectRoute('ProductListScreen2');
  }
  await expect.poll(() => app.stored('primary')).toContain(seen[0]);
  await app.restart();
  await app.byId('btnHomeSearch').click();
  await expect(app.byId('btnLastSeen')).toHaveCount(5);
  await expect(app.byId('btnLastSeen').first()).toHaveAccessibleName(`Produk ${seen[0]}`);
  await expect(app.byId('viewLastSearch')).toHaveText(['teko', 'lampu', 'kamera', 'laptop', 'setrika']);

  await app.byLabel('Hapus kamera').click();
  await expect(app.byId('viewLastSearch')).toHaveText(['teko', 'lampu', 'laptop', 'setrika', 'kulkas']);
  await app.byText('Hapus').click();
  await app.byId('removeModal').getByText('Hapus', { exact: true }).click();
  await expect(app.byText('Terakhir Dilihat')).toHaveCount(0);
  await app.byText('teko').click();
  await expect.poll(() => lastListRequest(sandbox)?.keyword).toBe('teko');
});

test('goes from a category to its list, and searches inside it', async ({ app, sandbox }) => {
  await app.openShop();
  const release = sandbox.faults.add({ call: 'GetCategoryList', mode: 'hold' });
  await app.openTab('KATEGORI');
  await expect(app.byId('viewCategoryPlaceholder')).toBeVisible();
  release();
  await expect(app.byId('txtName')).toHaveText('Komputer & Laptop');
  await app.byText('Peralatan Rumah').click();
  await expect(app.byId('btnCategoryChip')).toHaveCount(5);
  await app.byText('Dapur').click();
  await app.byText('Lihat Dapur').click();
  await app.byId('btnAddToCart').first().click();
  await expect(app.byText('Produk berhasil ditambahkan ke keranjang')).toBeVisible();
  expect((await app.records()).analytics).toEqual(
    expect.arrayContaining([
      { name: 'category_navigation', params: { name: 'Peralatan Rumah' } },
      { name: 'category_item', params: { name: 'Dapur' } },
    ]),
  );

  await app.byId('btnPlpSearch').click();
  await app.byId('txtSearch').fill('teko');
  await expect(app.byId('btnSearchScope')).toHaveText(['Cari "Teko"di Dapur', 'Cari "Teko"di TorvakStore']);
  await app.byId('btnSuggestion').first().click();
  await app.byId('btnPdpSearch').click();
  await expect(app.byId('txtSearch'), "a product's own search is a new one").toHaveValue('');
  await app.device('pressBack');
  await app.expectRoute('ProductDetailScreen');
  await app.device('pressBack');
  await app.byId('txtSearch').press('Enter');
  await expect.poll(() => lastListRequest(sandbox)).toMatchObject({ keyword: 'teko', path: 'dapur' });
});

test('a pull loads the categories after a failure, and ten taps on the hidden target change the environment', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  sandbox.faults.add({ call: 'GetCategoryList', mode: 'refuse' });
  await app.openTab('KATEGORI');
  await expect(app.byText('Coba Lagi')).toBeVisible();
  await expect(app.byId('btnCategoryCard')).toHaveCount(0);
  sandbox.faults.clear();
  await app.device('pullToRefresh');

  for (const message of ['Ouch', 'Silahkan restart (force close) aplikasi anda']) {
    await app.byId('btnChangeEnvironment').click({ clickCount: 5 });
    await expect(app.byId('messageDialog')).toContainText(message);
    await app.byId('btnPositive').click();
  }
  await expect(app.byText('Development')).toBeVisible();
});

test('the older home leads to all brands, which page on in the chosen order', async ({ app, sandbox }) => {
  await app.openShop({ device: { flags: { home_new: false } } });
  await scrollTo(app, app.byId('brandItem'));
  await app.byId('btnMore').click();
  await expect(app.byId('btnBrand')).toHaveCount(BRANDS.length);

  await app.byLabel('Urutkan').click();
  await app.byText('Alphabet (A-Z)').click();
  const loadedNames = async () => (await app.slice('brands')).payload.map(({ brand }) => brand.Name);
  await expect.poll(loadedNames).toEqual(BRANDS.map(({ name }) => name).sort());
  await app.byText('Arunika').click();
  await expect
    .poll(() => lastListRequest(sandbox)?.brand)
    .toBe(BRANDS.find(({ name }) => name === 'Arunika')?.id);

  await app.device('pressBack');
  await app.byId('btnBack').click();
  await expect.poll(loadedNames).toHaveLength(8);
});
