/*
 * Follows the video feed through viewing, sharing, products, sign-in, seeking and failures. The
 * helpers read the video elements themselves, while the views and requests are checked against
 * what the sandbox has recorded. Expected titles and ids come from the shop's own list, in feed
 * order.
 */
import { BROKEN_VIDEO_ID, videos, videoViews } from '@sandbox/shop/videos';
import type { App } from './support/App';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

/**
 * One entry for each video that is not paused: an empty list means that all stand still, and a
 * single entry that no two run at once.
 */
const playing = (app: App) =>
  app.page
    .getByTestId('videoPlayer')
    .evaluateAll((players: HTMLVideoElement[]) =>
      players.filter(({ paused }) => !paused).map(({ muted }) => ({ muted })),
    );

const position = (app: App) =>
  app.byId('videoPlayer').evaluate((player: HTMLVideoElement) => player.currentTime);

/**
 * Counts from zero and jumps by whole screens: index 2 in a feed 800 pixels high scrolls to 1600.
 */
async function swipeTo(app: App, index: number) {
  await app.byId('listVideos').evaluate((feed, page) => {
    feed.scrollTop = page * feed.clientHeight;
  }, index);
}

test('watches videos from the home, one at a time, and opens a product', async ({ app, sandbox }) => {
  const [first, second, , , fifth, sixth] = videos(sandbox.shop);
  const views = () => videoViews(sandbox.shop);
  await app.openShop();
  await app.byId('btnVideoItem').first().click();
  await expect.poll(views).toEqual([{ id: first?.id, type: 'VIDEO_VIEW' }]);
  await expect.poll(() => playing(app)).toEqual([{ muted: false }]);

  await app.byLabel('Matikan suara').click();
  await swipeTo(app, 1);
  // The second view is awaited first, since the next line reads the players just once. Its single
  // muted entry shows that the first video stopped and that the sound setting carried over.
  await expect.poll(views).toHaveLength(2);
  expect(await playing(app)).toEqual([{ muted: true }]);
  await app.device('setAppState', 'background');
  await expect.poll(() => playing(app)).toEqual([]);
  await app.device('setAppState', 'active');

  await app.byLabel('Bagikan').click();
  expect((await app.records()).shares).toEqual([
    { title: second?.title, message: second?.caption, url: second?.pageUrl },
  ]);
  await app.byId('btnVideoProducts').click();
  await expect(app.byText('Daftar Produk')).toBeVisible();
  await app.byId('txtSkuCode').first().click();
  await expect(app.byId('viewInfoSku')).toContainText(`${second?.skus[0]?.id}`);
  // The feed stays underneath the product's screen, but its video must pause there and go on after
  // the way back.
  await expect.poll(() => playing(app)).toEqual([]);
  await app.device('pressBack');
  await expect.poll(() => playing(app)).toHaveLength(1);
  await expect(app.byId('txtVideoTitle')).toHaveText(`${second?.title}`);
  // Leaves out the first video's view. Exactly two entries remain, so coming back from the
  // background or from the product does not count as another view.
  expect(views().slice(1)).toEqual([
    { id: second?.id, type: 'VIDEO_VIEW' },
    { id: second?.id, type: 'PRODUCT_VIEW', skuId: second?.skus[0]?.id },
  ]);

  // Index 4 is the fifth video, whose id the second list request must carry as the point to go on
  // from.
  await swipeTo(app, 4);
  await expect(app.byId('txtVideoTitle')).toHaveText(`${fifth?.title}`);
  await expect
    .poll(() => sandbox.calls('videoShoppingListDetail')[1]?.body)
    .toEqual({ lastId: fifth?.id, limit: 5 });
  // Until the next videos have arrived, the browser stops the scroll at the last one, so the swipe
  // itself has to be repeated.
  await expect(async () => {
    await swipeTo(app, 5);
    await expect(app.byId('txtVideoTitle')).toHaveText(`${sixth?.title}`, { timeout: 1000 });
  }).toPass();
});

test('goes on from the same video after a sign-in', async ({ app, sandbox }) => {
  const [, , third] = videos(sandbox.shop);
  await app.openShop();
  await app.openRoute('VideoShoppingScreen');
  // An empty feed has no height to scroll through, so the swipe waits for the first title.
  await expect(app.byId('txtVideoTitle')).toBeVisible();
  await swipeTo(app, 2);
  await expect(app.byId('txtVideoTitle')).toHaveText(`${third?.title}`);

  await app.openRoute('LoginScreen', { quickLogin: true });
  await submitSignIn(app);
  await expect(app.byId('txtVideoTitle')).toHaveText(`${third?.title}`);
});

test('seeks back to the very start, and unfolds a long caption', async ({ app, page }) => {
  await app.openShop();
  await app.openRoute('VideoShoppingScreen', { id: 'kopi-kafe-di-rumah' });
  await expect(app.byId('txtVideoTime')).toContainText('/ 00:12');
  // Paused first, so that playback does not shift the position. The click then lands in the middle
  // of the bar, which is 6 of the 12 seconds.
  await app.byLabel('Jeda video').click();
  await app.byLabel('Posisi video').click();
  await expect.poll(() => position(app)).toBeCloseTo(6, 0);

  const bar = await app.byLabel('Posisi video').boundingBox();
  // The mouse still rests where the last click left it, so the press begins on the bar and the
  // drag runs to the screen's left edge.
  await page.mouse.down();
  await page.mouse.move(0, bar?.y ?? 0, { steps: 4 });
  await page.mouse.up();
  await expect.poll(() => position(app)).toBe(0);
  await expect(app.byId('txtVideoTime')).toHaveText('00:00 / 00:12');
  expect(await playing(app)).toEqual([]);

  const captionHeight = async () => (await app.byId('viewVideoCaption').boundingBox())?.height;
  const folded = await captionHeight();
  const pageHeight = (await app.byId('listVideos').boundingBox())?.height ?? 0;
  await app.byId('txtVideoTitle').click();
  // Unfolded, the caption takes half the feed's height, to within half a pixel; a press on it must
  // bring back the exact folded height.
  await expect.poll(captionHeight).toBeCloseTo(pageHeight / 2, 0);
  await app.byId('viewVideoCaption').click();
  await expect.poll(captionHeight).toBe(folded);
});

test('says so when a video is unknown, its stream is broken or lost, or the feed fails', async ({
  app,
  page,
  sandbox,
}) => {
  await app.openShop({ device: { launchLink: `${sandbox.origin}/videos/sudah-dihapus` } });
  await expect(app.byText('Maaf, video tidak ditemukan.')).toBeVisible();
  await app.device('pressBack');

  await app.openRoute('VideoShoppingScreen', { id: BROKEN_VIDEO_ID });
  await expect(app.byText('Video unavailable')).toBeVisible();
  await app.openRoute('BERANDA');

  // The trailing star also covers a query string after the address. Only the first video's stream
  // is dropped.
  const streams = `${videos(sandbox.shop)[0]?.videoUrl}*`;
  await page.route(streams, (route) => route.abort());
  await app.openRoute('VideoShoppingScreen');
  await expect(app.byText('Video unavailable')).toBeVisible();
  // The stream has to be reachable again before the app returns to the foreground, because that
  // return alone must get the video playing.
  await page.unroute(streams);
  await app.device('setAppState', 'background');
  await app.device('setAppState', 'active');
  await expect.poll(() => playing(app)).toHaveLength(1);
  await app.openRoute('BERANDA');

  // Added only now, as the earlier steps need the feed to load.
  sandbox.faults.add({ call: 'videoShoppingListDetail', mode: 'refuse' });
  await app.openRoute('VideoShoppingScreen');
  await expect(app.byId('viewError')).toContainText('Coba Lagi');
});
