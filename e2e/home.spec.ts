import type { Locator } from '@playwright/test';
import { EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { setHomeParade } from '@sandbox/shop/home/parade';
import { demoMember } from '@sandbox/shop/members';
import { revokeRefreshTokens } from '@sandbox/shop/tokens';
import type { App } from './support/App';
import { enterOneTimeCode } from './support/account';
import { scrollBy, scrollTo } from './support/home';
import { signedInEmail, submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const events = async (app: App) => (await app.records()).analytics.map(({ name }) => name);

/** Presses the first match, checks where it leads, and comes back. */
async function expectToOpen(app: App, target: Locator, routeName: string, params: object = {}) {
  await scrollTo(app, target);
  await target.first().click();
  await expect.poll(() => app.topRoute()).toMatchObject({ routeName, params });
  if (routeName === 'ProductDetailScreen') await expect(app.byId('viewInfoSku')).toBeVisible();
  if (routeName === 'ProductListScreen2') await expect(app.byText(/^Rp[\d.]+$/).first()).toBeVisible();
  // Not by the back key: two presses that land on the home in quick succession leave the app.
  await app.openRoute('BERANDA');
  await app.expectRoute('BERANDA');
}

test("a guest's way down the home, where every section leads somewhere", async ({ app, sandbox }) => {
  await app.openShop();
  const list = 'ProductListScreen2';
  const feedPages = () =>
    sandbox
      .calls('GetProductList')
      .filter(({ body }) => body.productListType === 'JUST_ARRIVED')
      .map(({ body }) => body.page);
  await expectToOpen(app, app.byId('viewBannerItem'), list, { eventKey: EVENT_KEYS.running });
  await expectToOpen(app, app.byId('viewSmallBannerItem'), list, { tagName: 'Rumah Sejuk' });
  await app.byText('Lainnya').click();
  await app.byText('Gajian Seru').click();
  await expect(app.byText('Segera dimulai')).toBeVisible();
  expect(feedPages(), 'a covered home loads no further page').toEqual([1]);
  await app.device('pressBack');

  await expect(app.byId('viewCountDown')).toHaveText(/^0[56]\d{4}$/);
  await expect(app.byId('viewItemLimitedDeal').nth(1)).toContainText('TERJUAL HABIS');
  await expectToOpen(app, app.byId('btnLimitedDealsMore'), list, { type: 'Flash Sale' });
  await expectToOpen(app, app.byId('btnLongBanner'), 'WebViewScreen');
  await scrollTo(app, app.byText('Kategori Populer'));
  await expectToOpen(app, app.byId('btnPopularCategory'), list, { plpCategoryPath: 'smartphone' });
  await expectToOpen(app, app.byId('btnVideoItem'), 'VideoShoppingScreen', { id: 'goreng-tanpa-minyak' });
  await scrollTo(app, app.byText('Lagi Banyak Dicari'));
  await expectToOpen(app, app.byId('btnMostSearched'), list, { searchValue: 'air fryer' });
  await scrollTo(app, app.byText('Rekomendasi Untukmu'));
  await expectToOpen(app, app.byId('viewHomeSectionItem'), 'ProductDetailScreen', {
    idSku: expect.any(String),
  });
  expect(await events(app)).toEqual(
    expect.arrayContaining(['home_banner', 'product_video_viral', 'product_just_arrived']),
  );

  await expect(async () => {
    await scrollBy(app, 2000);
    expect(feedPages().slice(0, 3)).toEqual([1, 2, 3]);
  }).toPass({ intervals: [100] });
  await app.openTab('BERANDA');
  await expect(app.byId('viewSmallBannerItem').first()).toBeInViewport();
});

test('a slow section holds up others briefly, a failed one none; a pull and a new branch group ask again', async ({
  app,
  sandbox,
}) => {
  const release = sandbox.faults.add({
    call: 'GetHomeData',
    where: { homeDataTypes: 'BANNER' },
    mode: 'hold',
  });
  const restore = sandbox.faults.add({
    call: 'GetHomeData',
    where: { homeDataTypes: 'PARADE' },
    mode: 'refuse',
  });
  await app.openShop();
  await expect(app.byText('Diskon Besar')).toBeVisible();
  await expect(app.byId('btnLongBanner')).toBeVisible();
  await expect(app.byId('viewBannerPlaceholder')).toBeVisible();
  await expect(app.byId('viewCountDown')).toBeHidden();
  release();
  restore();
  await expect(app.byId('viewIndicatorItem')).toHaveCount(8);

  const callsBefore = sandbox.calls('GetHomeData').length;
  setHomeParade(sandbox.shop, { type: 'DISPLAY' });
  await app.device('pullToRefresh');
  await expect(app.byText('Berakhir dalam')).toBeVisible();
  await expectToOpen(app, app.byId('viewItemLimitedDeal'), 'ProductDetailScreen');
  expect(sandbox.calls('GetHomeData')).toHaveLength(callsBefore + 8);

  const answer = sandbox.faults.add({
    call: 'GetHomeData',
    where: { homeDataTypes: 'PARADE' },
    mode: 'hold',
  });
  await app.openRoute('WebViewScreen', { url: `${sandbox.origin}/about` });
  await app.byId('webView').contentFrame().getByRole('link', { name: 'Belanja di Bandung' }).click();
  await expect.poll(() => sandbox.calls('GetHomeData').length).toBe(callsBefore + 16);
  await expect(app.byId('btnLongBanner')).toBeVisible();
  await expect(app.byId('viewItemLimitedDeal'), "another region's sale").toHaveCount(0);
  answer();
  await expect(app.byId('viewItemLimitedDeal').first()).toBeVisible();
});

test('a home without any answer offers a retry, and nothing on it moves while it cannot be seen', async ({
  app,
  page,
  sandbox,
}) => {
  await page.clock.install();
  const faults = ['GetHomeData', 'GetProductList'].map((call) =>
    sandbox.faults.add({ call, mode: 'refuse' }),
  );
  await app.openShop();
  await expect(app.byId('viewError')).toBeVisible();
  for (const lift of faults) lift();
  await app
    .byId('viewError')
    .getByText(/coba lagi/i)
    .click();
  await expect(app.byId('viewIndicatorItem')).toHaveCount(8);
  await expect(app.byId('viewCountDown')).toBeVisible();

  const movers = async () => ({
    clock: await page.getByTestId('viewCountDown').textContent(),
    slide: await page
      .getByTestId('viewIndicatorItem')
      .evaluateAll((dots: HTMLElement[]) => dots.findIndex(({ style }) => style.width === '24px')),
  });
  async function expectRest(leave: () => Promise<unknown>, comeBack: () => Promise<unknown>) {
    await leave();
    await page.clock.runFor(100);
    const left = await movers();
    await page.clock.runFor(8000);
    expect(await movers()).toEqual(left);

    await comeBack();
    await expect(app.byId('viewCountDown')).not.toHaveText(`${left.clock}`);
    await page.clock.runFor(6000);
    await expect.poll(async () => (await movers()).slide).not.toBe(left.slide);
  }
  await expectRest(
    () => app.byId('btnHomeSearch').click(),
    () => app.device('pressBack'),
  );
  await expectRest(
    () => app.device('setAppState', 'background'),
    () => app.device('setAppState', 'active'),
  );
});

test('push links, results, a lost connection and the account tab of a guest', async ({ app, sandbox }) => {
  const url = `${sandbox.origin}/help`;
  await app.openShop({ device: { launchPush: { data: { url } } } });
  await expect.poll(() => app.topRoute()).toMatchObject({ routeName: 'WebViewScreen', params: { url } });

  await app.device('pressBack');
  await expect(app.byText('Lainnya')).toBeVisible();
  await app.openRoute('BERANDA', { deleteAccountSuccess: true });
  await expect(app.byText('Akun torvakstore anda berhasil dihapus')).toBeVisible();
  await app.device('tapPush', { data: {} });
  await app.device('tapPush', { data: { url: 'javascript:alert(1)' } });
  await app.device('tapPush', { data: { url } });
  await app.expectRoute('WebViewScreen');
  expect((await app.slice('nav')).routes).toHaveLength(2);
  await app.openRoute('BERANDA');

  await app.device('setOnline', false);
  await expect(app.byId('alertDialog')).toContainText('Gagal koneksi, pastikan internet Anda terhubung.');
  await app.device('setOnline', true);
  await app.byText('OK').click();

  await app.openTab('KERANJANG');
  await app.openTab('BERANDA');
  await expect
    .poll(async () => (await app.records()).analytics)
    .toContainEqual({ name: 'main_navigation', params: { name: 'BERANDA' } });

  await app.openTab('AKUN');
  await app.expectRoute('LoginScreen');
  await app.device('pressBack');
  await app.expectRoute('BERANDA');
});

test('a member without a phone is reminded once', async ({ app, sandbox }) => {
  sandbox.faults.add({ call: 'GET */users/me/profile', mode: 'nullFields', fields: ['is_phone_verified'] });
  await app.openShop({ member: 'noPhone', storage: { VERIFY_PHONE_NUMBER: '' } });
  await expect(app.byText('Nanti Saja')).toBeVisible();
  await app.openRoute('CustomerServiceScreen');
  await expect(app.byText('Nanti Saja')).toBeHidden();
  await app.device('pressBack');
  await app.byText('Nanti Saja').click();
  await expect.poll(() => app.stored('VERIFY_PHONE_NUMBER')).toBe('true');

  await app.restart();
  await app.byText('Lainnya').click();
  await expect(app.byText('Gajian Seru')).toBeVisible();
  await expect(app.byText('Nanti Saja')).toBeHidden();
});

test('an unverified member is led to both verifications', async ({ app, sandbox }) => {
  await app.openShop({ member: 'unverified', storage: { VERIFY_PHONE_NUMBER: '' } });
  await app.byText('Lanjut').click();
  await enterOneTimeCode(app, sandbox, demoMember(sandbox.shop, 'unverified').phone);
  await expect(app.byText('Nomor HP berhasil diverifikasi')).toBeVisible();
  await app.expectRoute('BERANDA');

  const sent = () => sandbox.calls('GetUserAttributeVerificationCode').length;
  await app.byText('Kirim Ulang Email').click();
  await app.expectRoute('EmailVerificationScreen');
  await expect.poll(sent).toBe(1);

  await app.openRoute('BERANDA', { verify: true });
  await expect(app.byId('snackbar')).toHaveText('Akun Anda sudah terverifikasi. Selamat berbelanja!');
  await expect(app.byText('Kirim Ulang Email')).toBeHidden();
  await expect(app.byId('snackbar')).toBeHidden();
});

test('a revoked refresh token ends the session, and the member signs in again', async ({ app, sandbox }) => {
  await app.openShop({ member: 'verified' });
  await expect(app.byId('viewCountDown')).toBeVisible();
  revokeRefreshTokens(sandbox.shop);
  await app.device('pullToRefresh');
  await expect(app.byId('messageDialog')).toContainText('Sesi Anda telah habis silahkan login kembali');
  await app.byId('btnPositive').click();
  await app.expectRoute('LoginScreen');
  expect(await signedInEmail(app)).toBeUndefined();

  await app.byId('btnSignInView').click();
  await submitSignIn(app);
  await app.expectRoute('BERANDA');
  expect(await signedInEmail(app)).toBe('budi@example.com');
});

test('the anniversary pop-up gives way to a side banner that follows the scrolling', async ({
  app,
  page,
}) => {
  await page.clock.install({ time: '2023-09-10T10:00:00+07:00' });
  await app.openShop();
  const promo = app.byLabel('Promo HUT Torvak');
  await expectToOpen(app, promo, 'WebViewScreen', { url: expect.stringContaining('pop-up-banner') });
  await expect(promo).toBeInViewport({ ratio: 1 });

  await app.byLabel('Sembunyikan promo').click();
  await scrollBy(app, 300);
  await expect(promo).not.toBeInViewport();
  await scrollBy(app, -100);
  await expect(app.byLabel('Tampilkan promo')).toBeInViewport();
  await expect(promo).toBeDisabled();

  await app.restart();
  await expect(app.byLabel('Sembunyikan promo')).toBeVisible();
  await expectToOpen(app, promo, 'WebViewScreen', { url: expect.stringContaining('pop-up-side-banner') });
});

test('the older home shows its sections, and offers a retry when none of them answers', async ({
  app,
  sandbox,
}) => {
  const restore = sandbox.faults.add({ call: 'GET /v1.6/products/homescreen', mode: 'drop' });
  await app.openShop({ device: { flags: { home_new: false, regional_price: false } } });
  await expect(app.byId('snackbar')).toContainText('Terjadi Kesalahan.');
  restore();
  await app.byText('Coba Lagi').click();
  await expectToOpen(app, app.byId('btnSideBanner'), 'ProductListScreen2', { tagName: 'Dapur Impian' });
  await expect(app.byId('snackbar')).toBeHidden();
  await expectToOpen(app, app.byId('viewItemLimitedDeal'), 'ProductDetailScreen');

  await app.restart({ flags: { home_new: false } });
  await expectToOpen(app, app.byId('viewBannerItem'), 'EventListScreen');
  await expectToOpen(app, app.byId('viewItemLimitedDeal'), 'ProductDetailScreen');
  await scrollTo(app, app.byText("Today's Deal"));
  await expectToOpen(app, app.byId('txtShowAll'), 'ProductListScreen2', { type: 'Just Arrived' });
  await expectToOpen(app, app.byId('brandItem'), 'ProductListScreen2', { brandSearch: true });
  await expectToOpen(app, app.byId('btnOurStore'), 'WebViewScreen', { type: 'contact us' });
});
