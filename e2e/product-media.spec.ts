import type { Page } from '@playwright/test';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import type { App } from './support/App';
import { findProduct } from './support/product';
import { expect, test } from './support/test';

const videoIn = (app: App, testId: string) => app.page.getByTestId(testId).contentFrame().locator('video');

/** Has the shop answer with other details of the product. */
const replaceDetail = (page: Page, detail: object) =>
  page.route('**/graphql/*', async (route) => {
    if (route.request().postDataJSON()?.operationName !== 'productBySKUId') return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    Object.assign(json.data.productBySKUId.detail, detail);
    await route.fulfill({ response, json });
  });

test('the video plays muted, goes on with sound in the preview, and a picture is saved', async ({ app }) => {
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.oneLevel);
  const inline = videoIn(app, 'viewInlineVideo');
  const full = videoIn(app, 'viewFullVideo');
  await expect(inline).toHaveJSProperty('paused', false);
  await expect(inline).toHaveAttribute('data-sound', 'off');

  await app.byLabel('Video produk').click();
  await expect(full).toHaveJSProperty('paused', false);
  await expect(full).toHaveAttribute('data-sound', 'on');
  await expect(inline).toHaveJSProperty('paused', true);
  await expect(app.byText('Unduh Gambar')).toBeHidden();

  await app.byLabel('Lihat gambar 3').click();
  await expect(full).toHaveJSProperty('paused', true);
  await app.byText('Unduh Gambar').click();
  await expect(app.byText('Berhasil simpan gambar')).toBeVisible();
  expect((await app.records()).downloads).toMatchObject([{ kind: 'picture', fileName: '2.png' }]);
  await app.page.route('**/2.png', (route) => route.abort());
  await app.byText('Unduh Gambar').click();
  await expect(app.byText('Gagal simpan gambar')).toBeVisible();

  await app.device('pressBack');
  await expect(app.byId('viewGalleryPreview')).toBeHidden();
  // The browser scrolls to the slide that gets the focus back, so the gallery is settled only after that.
  await expect(app.byLabel('Video produk')).toBeFocused();
  await expect(app.byLabel('Perbesar gambar 3')).toBeInViewport({ ratio: 0.9 });
  await expect(app.byId('txtGalleryCounter')).toHaveText('3/4');
  await app.byId('colorItemView1').click();
  await expect(app.byId('txtGalleryCounter')).toHaveText('2/4');
});

test('hostile product data reaches neither the app nor the system', async ({ app, page, sandbox }) => {
  const videoId = '</script>\'"';
  await replaceDetail(page, {
    displayVideoUrls: [`https://example.com/embed/${videoId}`],
    videoUrls: ['javascript:alert(1)', 'file:///etc/hosts', `${sandbox.origin}/video/embed/TVVA0000000`],
    guideUrl: 'intent://settings',
    content: `<p id="reach"></p><div style="height: 400px"></div><script>
      const tries = [() => parent.document.title, () => localStorage.length, () => document.cookie];
      reach.textContent = tries.map((read) => { try { read(); return 'read'; } catch { return 'refused'; } });
    </script>`,
  });
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.plain);
  await expect(videoIn(app, 'viewInlineVideo')).toHaveAttribute('data-video-id', videoId);
  await expect(videoIn(app, 'viewInlineVideo')).toHaveJSProperty('paused', false);

  await app.byText('Baca selengkapnya').click();
  const description = app.byId('viewDescription');
  await expect(description.contentFrame().locator('#reach')).toHaveText('refused,refused,refused');
  await expect(videoIn(app, 'viewInlineVideo')).toHaveJSProperty('paused', true);
  await expect(app.byId('viewProductVideo')).toHaveCount(1);
  await expect(app.byText('Buku Petunjuk Penggunaan')).toBeHidden();

  const height = async () => (await description.boundingBox())?.height;
  await expect.poll(height).toBeGreaterThan(400);
  await page.evaluate(async () => {
    const delivered = new Promise((resolve) =>
      window.addEventListener('message', ({ source }) => source === window && resolve(0)),
    );
    window.postMessage({ kind: 'message', text: '9000' }, '*');
    await delivered;
    await new Promise(requestAnimationFrame);
  });
  expect(await height()).toBeLessThan(600);
});

test('the description and the questions open from the product page', async ({ app }) => {
  await app.openShop();
  await findProduct(app, SAMPLE_SKUS.plain);
  await app.byText('Baca selengkapnya').click();
  await expect(app.byId('viewDescription').contentFrame().getByText('Hemat listrik')).toBeVisible();
  await app.byText('Selengkapnya').click();
  await expect(app.byText(/Bersertifikat SNI/)).toBeVisible();
  await app.byText('Buku Petunjuk Penggunaan').click();
  await expect.poll(async () => (await app.records()).openedLinks).toEqual([expect.stringMatching(/\.pdf$/)]);
  await app.byId('btnBack').click();

  await app.byText('Lihat Semua FAQ (5)').click();
  await app.expectRoute('FAQListScreen');
  await expect(app.byId('txtQuestion')).toHaveCount(12);
  await app.byId('txtQuestion').first().click();
  await expect(app.byId('viewAnswer')).toHaveCount(1);
});
