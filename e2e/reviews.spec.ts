import type { Locator } from '@playwright/test';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { reviewsOf } from '@sandbox/shop/reviews';
import { findProduct } from './support/product';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const { product } = requireSku(SAMPLE_SKUS.plain);

/** Scrolls a list to its end, again as it grows, until the text is there. */
async function scrollUntil(list: Locator, text: Locator) {
  await expect(async () => {
    await list.hover();
    await list.page().mouse.wheel(0, 2000);
    await expect(text.last()).toBeVisible({ timeout: 300 });
  }).toPass();
}

test('a member writes a review, marks one as helpful and finds it under "Review Saya"', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  await findProduct(app, SAMPLE_SKUS.plain);
  await app.byText('Tambah Ulasan').click();
  await app.byText('Beri Ulasan').click();
  await expect(app.byId('messageDialog')).toContainText('Rating harus diisi');
  await app.byId('btnPositive').click();
  await expect(app.byText('Ulasan Anda harus diisi')).toBeVisible();
  await expect(app.byText('Beri Ulasan harus diisi')).toBeVisible();

  await app.byLabel('3 bintang').click();
  await app.byLabel('Ulasan Anda').fill('Air cepat mendidih.');
  await app.byLabel('Kesimpulan Ulasan').fill('Pas untuk anak kos');
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byId('txtBtmSheetTitle')).toBeHidden();
  await app.byText('Tambah Ulasan').click();
  await expect(app.byLabel('Ulasan Anda')).toHaveValue('Air cepat mendidih.');

  sandbox.faults.add({ call: 'addProductReview', mode: 'drop', times: 1 });
  await app.byText('Beri Ulasan').click();
  await app.byId('btnPositive').click();
  await app.byText('Beri Ulasan').click();
  await expect(app.byId('messageDialog')).toContainText('Review berhasil dikirim');
  await app.byId('btnPositive').click();
  await expect(app.byId('txtBtmSheetTitle')).toBeHidden();
  expect(reviewsOf(sandbox.shop, product)).toHaveLength(24);
  expect(reviewsOf(sandbox.shop, product)[0]).toMatchObject({ stars: 3, content: 'Air cepat mendidih.' });

  const written = app.byId('viewReview').filter({ hasText: 'Pas untuk anak kos' });
  await written.getByText('Membantu').click();
  await expect(written.getByTestId('txtHelpfulCount')).toHaveText('1 orang terbantu');
  await app.byText('Tambah Ulasan').click();
  await expect(app.byLabel('Ulasan Anda')).toHaveValue('');
  await app.byId('btnBtmSheetClose').click();
  await expect(app.byId('txtBtmSheetTitle')).toBeHidden();

  await app.byLabel('Kembali').click();
  await app.expectRoute('ProductListScreen2');
  await app.device('pressBack');
  await app.openTab('AKUN');
  await app.byText('Review Saya').click();
  const held = async () => (await app.slice('myReview')).payload.data.length;
  await expect(app.byId('viewMyReview').first()).toBeVisible();
  await app.byId('listMyReview').hover();
  await app.page.mouse.wheel(0, 5000);
  await expect.poll(held).toBeGreaterThan(10);
  await app.page.mouse.wheel(0, -5000);
  await expect(app.byText('Sangat memuaskan').first()).toBeInViewport();
  await app.device('pullToRefresh');
  await expect.poll(held).toBe(10);
  await app.byId('viewMyReview').filter({ hasText: 'Pas untuk anak kos' }).getByText('LIHAT PRODUK').click();
  await expect(app.byId('txtPdpName')).toHaveText(product.name);
});

test('a guest pages, filters and reports reviews, and must sign in to mark one', async ({ app, sandbox }) => {
  const [oldest] = reviewsOf(sandbox.shop, product).slice(-1);
  Object.assign(oldest ?? {}, { title: 'Pembeli pertama' });
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.plain);
  await app.byText('Lihat semua ulasan (23)').click();
  await app.expectRoute('ProductReviewListScreen');
  await scrollUntil(app.byId('listReview'), app.byText('Pembeli pertama'));

  await expect(app.byId('btnRating1')).toBeDisabled();
  await app.byId('btnRating2').click();
  await expect(app.byId('txtTitle')).toHaveText(['Kardusnya penyok', 'Kardusnya penyok']);

  async function openReportForm() {
    await app.byLabel('Opsi ulasan').first().click();
    await app.byText('Laporkan Ulasan').click();
  }
  await openReportForm();
  await app.byPlaceholder('Tulis laporan Anda disini').fill('abc');
  await app.byText('Kirim').click();
  await expect(app.byText(/^Laporan harus lebih dari 3/)).toBeVisible();
  await app.byPlaceholder('Tulis laporan Anda disini').fill('Salah produk');
  await app.byText('Kirim').click();
  await expect(app.byText('Laporan anda sudah diterima')).toBeVisible();
  await openReportForm();
  await expect(app.page.getByRole('button', { name: 'Kirim', exact: true })).toBeDisabled();
  await expect(app.page.getByRole('radio').first()).toBeDisabled();
  await app.byId('btnBtmSheetClose').click();

  await app.byText('Membantu').first().click();
  await app.expectRoute('LoginScreen');
  const asked = () => sandbox.calls('allProductReviewsByProductId').length;
  const askedAsGuest = asked();
  await app.byId('btnSignInView').click();
  await submitSignIn(app);
  await expect.poll(asked).toBeGreaterThan(askedAsGuest);
  await app.expectRoute('ProductReviewListScreen');
  expect(sandbox.calls('addHelpfulProductReview')).toEqual([]);

  const refusal = { code: 'LEGACY_VALIDATION', message: 'Ulasan sudah dihapus' };
  sandbox.faults.add({ call: 'addHelpfulProductReview', mode: 'refuse', ...refusal });
  await app.byText('Membantu').first().click();
  await expect(app.byId('messageDialog')).toContainText(refusal.message);
});
