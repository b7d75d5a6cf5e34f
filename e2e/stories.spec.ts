/*
 * Plays through the stories of the mock build, then checks that the normal build shows none of
 * them. `mockTest` runs the first test and the usual `test` the second. The stories share one
 * visit, and `backToList` has to follow each before the next can be picked.
 */
import { mockTest } from './support/mockBuild';
import { expect, test } from './support/test';

const STORY_TITLES = /^(CheckoutDetail|ShippingMethod|VideoShopping)Screen$/;

mockTest('the mock build replays the stories, and asks the shop for nothing', async ({ app, sandbox }) => {
  const backToList = async () => {
    await app.byId('btnBack').click();
    await app.expectRoute('StorybookScreen');
  };

  await app.launch();
  // A list checks the number and the order of the titles as well as their text.
  await expect(app.byText(STORY_TITLES)).toHaveText([
    'CheckoutDetailScreen',
    'ShippingMethodScreen',
    'VideoShoppingScreen',
  ]);

  await app.byText('ShippingMethodScreen').click();
  await app.byText('Loading').click();
  await expect(app.byId('viewShippingMethodPlaceholder')).toBeAttached();
  await backToList();

  await app.byText('All Type').click();
  await expect(app.byId('txtShippingTitle')).toHaveText('Bagaimana Anda memproses pesanan?');
  await app.byId('btnShippingTypeCOD').click();
  await app.byId('btnInfo').click();
  await expect(app.byId('txtBtmSheetTitle')).toHaveText('Daftar Panduan Tarif COD');
  await app.byId('btnBtmSheetClose').click();
  await backToList();

  await app.byText('COD Disable').click();
  await app.byId('btnShippingTypeCOD').click();
  // With this story, pressing the same button brings up a reason instead of a choice.
  await expect(app.byId('alertMessage')).toHaveText('Tersedia di wilayah Jabodetabek');
  await backToList();

  await app.byText('CheckoutDetailScreen').click();
  // Opening another title puts the previous one's stories away.
  await expect(app.byText('All Type')).toBeHidden();
  await app.byText('Area 2 - Case 1 - Semua stock tersedia - Tidak bisa PO').click();
  await expect(app.byId('txtTotal')).toHaveText('Rp98.802.000');
  await app.byId('btnHeaderSelection1').click();
  await expect(app.byId('txtEmptyTitle')).toHaveText('Layanan Pre-Order tidak tersedia');
  await backToList();

  await app.byText('VideoShoppingScreen').click();
  await app.byText('Empty').click();
  await expect(app.byText('Video tidak ditemukan')).toBeVisible();
  // Checkout stories have been played by now, so their data cannot have come from the shop.
  expect(sandbox.calls('getCheckoutOptions')).toEqual([]);
});

test('the normal build starts without them', async ({ app }) => {
  await app.launch();
  await app.expectRoute('OnboardingScreen');
  // Searches the whole page, so that even covered titles would be counted.
  await expect(app.page.getByText(STORY_TITLES)).toHaveCount(0);
});
