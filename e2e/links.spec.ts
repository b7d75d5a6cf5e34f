/*
 * Drives links into the app from three sides: as the launch link, as a link opened while the app
 * runs, and as a press inside a web page the app shows. The tests then compare the navigation
 * stack, the stored link values and the recorded device calls with what the link should lead to.
 * Several of them hold, refuse or drop the translation request, so that the answer comes late,
 * badly or not at all. Faults and request counts belong to the sandbox and carry on through a
 * test.
 */
import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import type { App } from './support/App';
import { seedFor } from './support/seed';
import { submitSignIn, webPage } from './support/signIn';
import { expect, test } from './support/test';

/**
 * A string name matches any part of the link's text, so several links may fit; first() keeps the
 * click from failing on more than one match.
 */
const follow = (app: App, name: string) => webPage(app).getByRole('link', { name }).first().click();

test('a product link that starts the app opens the product, and is then forgotten', async ({
  app,
  sandbox,
}) => {
  const sku = requireSku(SAMPLE_SKUS.plain);
  await app.launch({ launchLink: `https://www.torvakstore.com/p/${sku.slug}` }, seedFor(sandbox.shop, {}));
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'ProductDetailScreen']);
  await expect(app.byText(new RegExp(sku.product.name)).first()).toBeVisible();
  // Both values are read in one go and must be null together; the link counts as forgotten when
  // neither its address nor its translated data is left.
  await expect
    .poll(() => Promise.all([app.stored('deeplink'), app.stored('deeplinkData')]))
    .toEqual([null, null]);
});

test("a guest's account link opens after the sign-in, and a second one opens it anew", async ({
  app,
  sandbox,
}) => {
  // Every call sends a new mail and takes the newest one from the outbox, so call it once per link
  // and keep the result if it is needed again.
  const mailLink = () => {
    sendAccountLink(sandbox.shop, 'delete', demoMember(sandbox.shop, 'verified'));
    return sandbox.shop.outbox.at(-1)?.link ?? '';
  };
  await app.openShop({ device: { launchLink: mailLink() } });
  await submitSignIn(app);
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'DeleteAccountConfirmScreen']);
  const first = await app.topRoute();

  const link = mailLink();
  await app.device('openLink', link);
  // The code is the last part of the link's path: a link ending in /abc must give the params {
  // code: 'abc' }.
  await expect.poll(async () => (await app.topRoute())?.params).toEqual({ code: link.split('/').at(-1) });
  // New params alone could also come from updating the open screen; a different key shows that
  // another route has taken its place.
  expect((await app.topRoute())?.key).not.toBe(first?.key);
});

for (const os of ['android', 'ios'] as const) {
  test(`on ${os} the links of a shop page become screens, or leave the app`, async ({ app, sandbox }) => {
    await app.openShop({ member: 'verified', device: { os } });
    await app.openTab('AKUN');
    await app.byText(/^Tentang/).click();
    await follow(app, 'Blog');
    await expect
      .poll(async () => (await app.records()).openedLinks)
      .toEqual(['https://blog.example.org/torvak']);

    await follow(app, 'peralatan dapur');
    await app.expectRoute('ProductListScreen2');
    await app.device('pressBack');

    // With times: 1 the refusal is used up by the next link, so later translations are answered
    // normally again.
    sandbox.faults.add({
      call: 'POST */page/deeplink',
      mode: 'refuse',
      message: 'Halaman ditutup',
      times: 1,
    });
    await follow(app, 'produk terlaris');
    await expect(app.byId('alertDialog')).toContainText('Halaman ditutup');
    await app.byText('OK').click();
    await expect(app.byId('loadingFull')).toBeHidden();
    // After the refused link the web page is still there, which the next press relies on.
    expect(await app.stack()).toEqual(['TabBarScreen', 'WebViewScreen']);

    await follow(app, 'Belanja di Bandung');
    await app.expectRoute('BERANDA');
    await expect.poll(() => app.stored('branch_group_id')).toBe('bandung');
  });
}

test('the contact page opens at a branch and pages back; a campaign page takes its height', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await app.openRoute('WebViewScreen', {
    url: `${sandbox.origin}/contact`,
    type: 'contact us',
    scrollToId: 'makassar',
  });
  await expect(webPage(app).locator('#makassar')).toBeInViewport();
  await follow(app, 'Bantuan');
  await expect(app.byId('txtHeaderTitle')).toHaveText('Pusat Bantuan');
  // Back returns from the help page to the contact page within the same screen; the close button
  // is what leaves the screen.
  await app.byId('btnBack').click();
  await app.byId('btnClose').click();
  await app.expectRoute('BERANDA');

  await app.device('openLink', 'https://www.torvakstore.com/hut-torvak');
  await expect.poll(async () => (await app.byId('webView').boundingBox())?.height).toBeGreaterThan(800);
  await follow(app, 'Rp');
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'EventListScreen', 'ProductDetailScreen']);
});

test('a late or lost translation opens nothing over what the customer has gone on to', async ({
  app,
  sandbox,
}) => {
  const TRANSLATION = 'POST */page/deeplink';
  // Counts from the start of the test, so the numbers awaited below keep growing and are never
  // reset.
  const translations = () => sandbox.calls(TRANSLATION).length;
  await app.openShop();
  // Holds the banner's translation and that of the link after it, while the customer moves on to
  // another tab and then another screen.
  let release = sandbox.faults.add({ call: TRANSLATION, mode: 'hold' });
  await app.byId('viewSmallBannerItem').first().click();
  await expect.poll(translations).toBe(1);
  await app.openTab('KATEGORI');
  await app.device('openLink', 'https://www.torvakstore.com/best-buy');
  await expect.poll(translations).toBe(2);
  await app.openRoute('CustomerServiceScreen');
  release();
  // Waiting for the stored data proves that the released answer has arrived; without it the stack
  // below could be checked too early and pass for nothing.
  await expect.poll(() => app.stored('deeplinkData')).not.toBeNull();
  expect(await app.stack()).toEqual(['TabBarScreen', 'CustomerServiceScreen']);
  await app.openRoute('BERANDA');
  // The late link was kept rather than thrown away: it opens once the customer is back at the
  // home.
  await expect.poll(() => app.topRoute()).toMatchObject({ params: { type: 'Best Buy' } });
  expect(await app.stack()).toHaveLength(2);

  release = sandbox.faults.add({ call: TRANSLATION, mode: 'drop' });
  await app.device('openLink', 'https://www.torvakstore.com/hut-torvak');
  // The two held requests are part of this count, so 5 means three more since then.
  await expect.poll(translations).toBe(5);
  release();
  // The signal is sent again on every attempt, because a single one could come before the app has
  // noticed that the answer is lost.
  await expect(async () => {
    await app.device('setAppState', 'active');
    await app.expectRoute('EventListScreen');
  }).toPass();
});

test('a slow page can be left, and one that did not load comes with the connection', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  // The handler neither answers nor passes on the request, so the page keeps loading for as long
  // as the test runs.
  await app.page.route('**/hut-torvak', () => {});
  for (const leave of [() => app.device('pressBack'), () => app.byId('btnBack').click()]) {
    await app.openRoute('EventListScreen', { url: `${sandbox.origin}/hut-torvak` });
    await expect(app.byId('loadingFull')).toBeVisible();
    await leave();
    await app.expectRoute('BERANDA');
  }

  await app.goOffline();
  await app.openRoute('WebViewScreen', { url: `${sandbox.origin}/help` });
  await expect(app.byText('Coba Lagi')).toBeVisible();
  // Nobody presses the retry button here; the return of the connection has to load the page by
  // itself.
  await app.device('setOnline', true);
  await expect(app.byId('txtHeaderTitle')).toHaveText('Pusat Bantuan');
  await expect(app.byText('Coba Lagi')).toBeHidden();
});
