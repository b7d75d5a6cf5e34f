import type { Locator } from '@playwright/test';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { expect, test } from './support/test';

/** Drags from the middle of the target. */
async function drag(target: Locator, dx: number, dy: number) {
  const { mouse } = target.page();
  await target.hover();
  const { x = 0, y = 0, width = 0, height = 0 } = (await target.boundingBox()) ?? {};
  await mouse.down();
  await mouse.move(x + width / 2 + dx, y + height / 2 + dy, { steps: 6 });
  await mouse.up();
}

const boxOf = async (target: Locator) => ({ x: Number.NaN, y: Number.NaN, ...(await target.boundingBox()) });

test('the mouse drags rows and turns pages, and a drag presses nothing', async ({ app }) => {
  await app.openShop();
  const deal = app.byId('viewItemLimitedDeal').nth(1);
  const { x } = await boxOf(deal);
  await drag(deal, -120, 0);
  await expect.poll(async () => (await boxOf(deal)).x).toBeLessThanOrEqual(x - 120);

  await app.byId('btnVideoItem').first().click();
  const feed = app.byId('listVideos');
  const page = () => feed.evaluate(({ scrollTop, clientHeight }) => scrollTop / clientHeight);
  await drag(feed, 0, -90);
  await expect.poll(page).toBe(1);
  await drag(feed, 0, 90);
  await expect.poll(page).toBe(0);
  await app.byId('btnBack').click();
  await app.expectRoute('BERANDA');

  await app.openRoute('OnboardingScreen');
  const pictures = app.page.locator('img[src*="onboarding"]');
  const start = await boxOf(pictures.first());
  await drag(pictures.first(), -80, 0);
  await expect.poll(async () => (await boxOf(pictures.nth(1))).x).toBe(start.x);
});

test('on iOS toasts take turns, a sheet closes by its backdrop, and the arrow leads back', async ({
  app,
}) => {
  await app.openShop({ device: { os: 'ios' } });
  await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.twoLevels });
  await app.byId('txtShowAllVariant').click();
  await expect(app.byId('txtBtmSheetTitle')).toBeVisible();
  await app.byId('viewBtmSheetBackdrop').click({ position: { x: 20, y: 100 } });
  await expect(app.byId('txtBtmSheetTitle')).toBeHidden();

  const toast = app.byId('alertMessage');
  await app.byId('btnBuy').click();
  const first = await toast.elementHandle();
  await app.byId('btnBuy').click();
  await first?.waitForElementState('hidden');
  await expect(toast.getByTestId('txtMessage')).toHaveText('Produk berhasil ditambahkan ke keranjang');

  await app.byLabel('Kembali').click();
  await app.expectRoute('BERANDA');
});
