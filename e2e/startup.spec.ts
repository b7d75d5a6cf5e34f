/*
 * Follows the application from a cold start to the home: onboarding, the choice of a branch,
 * updates, lost connections, restored sessions and the first requests. `app.launch` stops at
 * whatever the start shows, while `openShop` and `restart` also leave the splash, so the choice
 * between them decides what a test can see. Storage and the phone's options outlast a second
 * `launch` within a test, and the checks of what is remembered rest on that. The phone's side is
 * driven through `app.device` and read back from `app.records()`; the shop's side is read from the
 * sandbox's calls.
 */
import { setAppStatus } from '@sandbox/shop/appStatus';
import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { expireTokens } from '@sandbox/shop/tokens';
import type { App } from './support/App';
import { seedFor } from './support/seed';
import { expect, test } from './support/test';
import { watchTraffic } from './support/traffic';

const EXIT_WARNING = 'Tekan tombol kembali sekali lagi untuk keluar';
/**
 * Serves both as the phone's position and as the body expected in the location reports.
 */
const SURABAYA = { latitude: -7.26, longitude: 112.75 };
const BRANCH_HEADER = 'x-client-selected-branch-id';

const systemEvents = async (app: App) => (await app.records()).system;

test('a first start leads through onboarding and the branch choice, and only once', async ({
  app,
  sandbox,
}) => {
  await app.launch({ position: SURABAYA });
  // The indicators count from 0 and the pages from 1: the first round looks for
  // `viewIndicatoritem0active` and `viewItem1`.
  for (const page of [0, 1, 2, 3]) {
    await expect(app.byId(`viewIndicatoritem${page}active`)).toBeVisible();
    // Waits until the page has slid almost fully into view, so that the next press does not fall
    // into the movement.
    await expect(app.byId(`viewItem${page + 1}`)).toBeInViewport({ ratio: 0.99 });
    await app.byId('btnNext').click();
  }
  const legacyCalls = sandbox.calls('* /v1.6/*').map(({ name }) => name);
  // These calls must be among those made; their order and any further ones are left open.
  expect(legacyCalls).toEqual(
    expect.arrayContaining([
      'GET /v1.6/apps/check-status',
      'GET /v1.6/products/popular-search',
      'GET /v1.6/stores/group',
      'GET /v1.6/announcement/checkout',
    ]),
  );

  await expect(app.byText('Tentukan Lokasi Toko Terdekat')).toBeVisible();
  await expect(app.byId('txtSelected')).toHaveText('Surabaya');
  await app.byId('btnLocation').click();
  // The group found by position is already ticked when the list opens.
  await expect(app.byId('checkbox2Activesurabaya')).toBeVisible();
  await expect(app.byId('btnOptiononline')).toHaveCount(0);
  await app.byId('btnOptionbandung').click();
  await app.byId('btnApply').click();
  await expect(app.byId('txtSelected')).toHaveText('Bandung');
  await app.byId('btnNext').click();
  await expect(app.byText('Cari di TorvakStore')).toBeVisible();

  const reports = () => sandbox.calls('POST /v1.6/device-location').map(({ body }) => body);
  // One report for the group that was found and one for the group chosen by hand. The position is
  // the same in both, so only the branch tells them apart.
  await expect.poll(reports).toMatchObject([SURABAYA, SURABAYA]);
  expect(reports()[1]?.IDBranch).not.toBe(reports()[0]?.IDBranch);
  await expect.poll(() => app.stored('branch_id')).toBe('br-bandung');
  await expect.poll(() => sandbox.calls('GetHomeData').length).toBe(8);
  // A set makes one stray branch visible: a single request with another branch, or with none,
  // would add a second member. An empty set fails too, so each call must have been made.
  for (const call of ['GetHomeData', 'GetProductList', 'GET */products/homescreen']) {
    const branches = sandbox.calls(call).map(({ headers }) => headers[BRANCH_HEADER]);
    expect(new Set(branches), `the home's first ${call}`).toEqual(new Set(['br-bandung']));
  }

  // Marks where the second run begins, so that the requests of the first cannot satisfy the checks
  // below.
  const callsBefore = sandbox.calls().length;
  await app.launch();
  await expect(app.byText('Cari di TorvakStore')).toBeVisible();
  await app.device('openLink', 'https://www.torvakstore.com/about');
  const branchesSent = (pattern: RegExp) =>
    new Set(
      sandbox
        .calls()
        .slice(callsBefore)
        .filter(({ kind, name }) => pattern.test(`${kind} ${name}`))
        .map(({ headers }) => headers[BRANCH_HEADER]),
    );
  // Each pattern is tested against the kind and the name together, as in `rest GET
  // /v1.6/apps/check-status`. The poll goes on while no matching call has been made, since an
  // empty set is not equal to the expected one.
  for (const client of [/^graphql /, /^rest GET \/v1\.6\//, /\/v2\//]) {
    await expect.poll(() => branchesSent(client)).toEqual(new Set(['br-bandung']));
  }
});

test('without the location permission the customer is helped, and can go on with the capital', async ({
  app,
  sandbox,
}) => {
  await app.launch({ permissions: { location: 'denied' } });
  await app.byId('btnSkip').click();
  await expect(app.byId('txtSelected')).toHaveText('Pilih Lokasi Terdekatmu');
  await app.byId('btnLocation').click();
  // Nothing has been found or chosen yet, so there is nothing to apply.
  await expect(app.byId('btnApply')).toBeDisabled();
  await app.byText('Deteksi Toko Terdekat').click();

  await expect(app.byText('Lokasi Tidak Terdeteksi')).toBeVisible();
  await app.byText('Aktifkan Layanan Lokasi').click();
  await expect.poll(() => systemEvents(app)).toContain('openSettings');
  await app.byId('btnBtmSheetClose').click();

  // Goes on without any choice; the capital's group is stored in its place.
  await app.byText('Lanjutkan').click();
  await app.expectRoute('BERANDA');
  expect(await app.stored('branch_group_id')).toBe('jabodetabek');
  // Exactly one report, with zeros for the position that was never found.
  await expect
    .poll(() => sandbox.calls('POST /v1.6/device-location').map(({ body }) => body))
    .toMatchObject([{ IDBranch: 12, latitude: 0, longitude: 0 }]);
});

test('a first start without the branch groups goes on with the capital, for that run only', async ({
  app,
  sandbox,
}) => {
  // The returned function lifts this fault later, in the second run.
  const restore = sandbox.faults.add({ call: 'Branches', mode: 'drop' });
  await app.launch({ position: SURABAYA });
  await app.byId('btnSkip').click();
  await expect(app.byText('Coba Lagi')).toBeVisible();
  await app.byId('btnNext').click();
  await app.expectRoute('BERANDA');
  // Looks at the latest request; the `?.` covers the time before there is one.
  await expect
    .poll(() => sandbox.calls('GetHomeData').at(-1)?.headers[BRANCH_HEADER])
    .toBe('br-jakarta-pusat');

  // Onboarding appears again, because the capital was only a way out for the first run. The fault
  // is still in force, so the groups fail once more.
  await app.launch();
  await app.byId('btnSkip').click();
  await expect(app.byText('Coba Lagi')).toBeVisible();
  // The connection has to work before the application returns to the foreground, as that return is
  // what makes it ask again.
  restore();
  await app.device('setAppState', 'active');
  await expect(app.byId('txtSelected')).toHaveText('Surabaya');
  await app.byId('btnNext').click();
  await expect.poll(() => app.stored('branch_group_id')).toBe('surabaya');
});

test('with location services off on iOS, switching them on in the settings finds the nearest group', async ({
  app,
}) => {
  await app.launch({ os: 'ios', position: SURABAYA, permissions: { location: 'unavailable' } });
  await app.byId('btnSkip').click();
  await app.byText('Aktifkan Layanan Lokasi').click();
  await expect.poll(() => systemEvents(app)).toContain('openSettings');

  // The permission changes before the application becomes active, so that it finds the new state
  // when it looks again.
  await app.device('setPermission', 'location', 'granted');
  await app.device('setAppState', 'active');
  await expect(app.byId('txtSelected')).toHaveText('Surabaya');
  await expect(app.byText('Lokasi Tidak Terdeteksi')).toBeHidden();
});

test('an update survives a lost connection, and is announced after the restart', async ({ app }) => {
  // The script stops at the download, which leaves room to cut the connection halfway; the later
  // stages are reported by hand.
  await app.launch({ updateScript: ['downloading'] });
  await expect(app.byText('Mengunduh Pembaruan (50%)')).toBeVisible();
  await app.device('setOnline', false);
  await expect(app.byText('Tidak ada Koneksi Internet')).toBeVisible();
  await app.device('setOnline', true);
  await expect(app.byText('Tidak ada Koneksi Internet')).toBeHidden();

  await app.device('reportUpdate', 'installing');
  await expect(app.byText('Memasang Pembaruan')).toBeVisible();
  await app.device('reportUpdate', 'installed');
  await expect(app.byText('Pembaruan Berhasil')).toBeVisible();
  await app.byText('OK').click();
  await expect(app.byText('Aplikasi selesai diperbarui')).toBeVisible();
  await app.expectRoute('OnboardingScreen');
});

test('neither an offline start nor a failed download is a dead end', async ({ app }) => {
  await app.launch({ online: false, updateScript: ['error'] });
  await expect(app.byText('Coba Lagi')).toBeVisible();
  expect(await systemEvents(app)).toContain('hideLaunchScreen');

  // Sets both in one step, so the connection does not return before the new script is in place.
  // Nobody presses "Coba Lagi": being online again is enough.
  await app.device('configure', { online: true, updateScript: ['downloading', 'error'] });
  await expect(app.byText('Gagal Memasang Pembaruan')).toBeVisible();
  await app.byText('OK').click();
  await app.expectRoute('OnboardingScreen');
});

test('the back key closes screens, returns to the home tab, warns and then leaves', async ({ app }) => {
  // Takes over the clock from the start: the timer of any earlier press would withdraw the warning too.
  const settle = await watchTraffic(app.page);
  // Must follow `watchTraffic`, which has to be in place before the application starts.
  await app.openShop();
  await app.openTab('KATEGORI');
  await app.openRoute('CustomerServiceScreen');
  await app.expectRoute('CustomerServiceScreen');
  await app.device('pressBack');
  await app.expectRoute('KATEGORI');
  // Closing a screen is not a step towards leaving, so it gives no warning.
  expect((await app.records()).toasts).toEqual([]);

  // The clock stands still, so that the second press is in time however slow the machine is.
  await settle();
  // The clock can only be paused at a time ahead of it, so the target is the page's own time plus
  // a minute.
  await app.page.clock.pauseAt((await app.page.evaluate(() => Date.now())) + 60_000);
  await app.device('pressBack');
  await app.expectRoute('BERANDA');
  // A single press does both here: it returns from `KATEGORI` to the home and gives the warning.
  await expect.poll(async () => (await app.records()).toasts).toEqual([EXIT_WARNING]);
  expect(await systemEvents(app)).not.toContain('exit');

  // Moves the clock by half a second, within which the warning must still hold, so the second
  // press leaves.
  await app.page.clock.runFor(500);
  await app.device('pressBack');
  expect(await systemEvents(app)).toContain('exit');
  await app.expectRoute('MySplashScreen');
});

test('the home header opens the search and the customer service', async ({ app }) => {
  await app.openShop();
  await app.byId('btnHomeSearch').click();
  await app.expectRoute('SearchScreen');
  await app.openRoute('BERANDA');
  await app.byId('btnCustomerService').click();
  await app.expectRoute('CustomerServiceScreen');
  expect((await app.records()).analytics).toContainEqual({
    name: 'button_action',
    params: { screen: 'Live Chat', type: 'navigate' },
  });
});

test('the development environment is in force from the first request, and wears a badge', async ({
  app,
  sandbox,
}) => {
  // Seeds the setting into the store before the start; a dispatch afterwards would come too late
  // for the first request.
  await app.openShop({ slices: { appConfig: { payload: { isProduction: false } } } });
  await expect(app.byText('Development')).toBeVisible();
  // The list has one entry, so the status must have been asked for exactly once, and from staging.
  expect(sandbox.calls('GET /v1.6/apps/check-status')).toMatchObject([
    { environment: 'staging', status: 200 },
  ]);
});

test('the forced update notice opens the store on iOS too, and cannot be closed', async ({
  app,
  sandbox,
}) => {
  // Comes before the start, so that the application learns of the update by itself.
  setAppStatus(sandbox.shop, { force_update: true, storeVersion: '9.0.0' });
  await app.openShop({ device: { os: 'ios' } });
  await app.openRoute('LoginScreen');
  // The notice can be on the page more than once, so the test keeps to the last match.
  const notice = app.byText('Pembaruan telah tersedia, silakan perbarui aplikasi.').last();
  await expect(notice).toBeVisible();
  await app.device('pressBack');
  await app.byText('OK').last().click();
  await expect
    .poll(async () => (await app.records()).openedLinks)
    .toEqual([expect.stringContaining('/store/')]);
  // Neither the back key nor the trip to the store closes it.
  await expect(notice).toBeVisible();
});

test('a member stays signed in over a restart, and renews an expired token once', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  // Kept for comparison: the renewed session must carry a different token.
  const firstToken = (await app.slice('login')).payload.data?.access_token;
  expireTokens(sandbox.shop);

  await app.restart();
  // Takes the last profile request, since an earlier one may have been refused for the expired
  // token.
  await expect.poll(() => sandbox.calls('GET /v1.6/users/me/profile').at(-1)?.status).toBe(200);
  const { data } = (await app.slice('login')).payload;
  expect(data?.user?.full_name).toBe('Budi Santoso');
  expect(data?.access_token).not.toBe(firstToken);
  // `openShop` seeds the session without signing in, so this single call is the renewal. The
  // second expiry brings the total to 2.
  expect(sandbox.calls('InitiateAuth')).toHaveLength(1);

  expireTokens(sandbox.shop);
  fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 1 });
  await app.openTab('KERANJANG');
  // A digit from 1 to 9 must follow "Rp", so an empty total of Rp0 does not pass.
  await expect(app.byId('txtCartTotal')).toHaveText(/Rp[1-9]/);
  expect(sandbox.calls('InitiateAuth')).toHaveLength(2);
  await expect(app.byText('Sesi Anda telah habis silahkan login kembali')).toBeHidden();
});

test('the top of the home is asked for behind the splash screen, and not again', async ({ app, sandbox }) => {
  // Has to be registered before the launch, because it replaces `fetch` before the application's
  // own scripts run. It executes in the page and cannot use variables of the test.
  await app.page.addInitScript(() => {
    const send = window.fetch;
    window.fetch = (address, init) => {
      const [, section] = /"homeDataTypes":"(\w+)"/.exec(String(init?.body)) ?? [];
      // `??=` keeps the route of the first request for each section and ignores later ones. Before
      // the navigation reports a route, the splash is assumed.
      if (section) sessionStorage[section] ??= window.driver.currentRoute() ?? 'MySplashScreen';
      return send(address, init);
    };
  });
  // `openShop` would leave the splash by itself; here the application has to do so in its own
  // time.
  await app.launch({}, seedFor(sandbox.shop, { member: 'verified' }));
  await expect(app.byId('viewBannerItem').first()).toBeVisible();
  expect(await app.page.evaluate(() => sessionStorage.BANNER)).toBe('MySplashScreen');

  const sections = () => sandbox.calls('GetHomeData').map(({ body }) => body.homeDataTypes);
  // First eight different sections, then eight requests in all: a ninth would mean that a section
  // was asked for twice.
  await expect.poll(() => new Set(sections()).size).toBe(8);
  expect(sections()).toHaveLength(8);
});
