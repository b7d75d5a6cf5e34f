/*
 * Checks what the application does when a session ends, is refused or passes to another customer
 * while screens and requests are still open. A test first reaches a working state, then changes
 * the sandbox behind the application's back: it revokes or expires tokens, or adds a fault that
 * holds or drops a call. A held call has to be set up before the action that sends it, and the
 * function that `faults.add` returns lets it go on. The outcome is read from three places: the
 * screen, the slices of the store, and the sandbox's own record of calls, devices and subscribers.
 */
import { newsletterSubscribers } from '@sandbox/shop/accountChanges';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember, type MemberKey } from '@sandbox/shop/members';
import { expireTokens, revokeRefreshTokens } from '@sandbox/shop/tokens';
import { ProductType } from '@/config/ProductType';
import type { Destination } from '@/navigation/routes';
import type { App } from './support/App';
import { button, logOut } from './support/account';
import { checkoutByPickup, goToPayment, NO_DEPOSIT, startCheckout } from './support/checkout';
import { openLogin, signedInEmail, submitSignIn, webPage } from './support/signIn';
import { expect, test } from './support/test';

const EXPIRED = 'Sesi Anda telah habis silahkan login kembali';

/**
 * Undefined until a profile has loaded, so the tests poll it instead of reading it once.
 */
const profileName = async (app: App) => (await app.slice('profile')).payload.data?.user.full_name;

// The second entry is the label of the button that answers the notice. It belongs to the tab where
// the session ended, not to the one a link brings up later: the `KERANJANG` case moves on to
// `KATEGORI`, yet is still answered with "OK".
for (const [tab, answer] of [
  ['BERANDA', 'Login'],
  ['KATEGORI', 'Login'],
  ['KERANJANG', 'OK'],
  ['AKUN', 'OK'],
] as const) {
  test(`a session that ends under a screen over ${tab} is told once`, async ({ app, sandbox }) => {
    await app.openShop({ member: 'verified' });
    await app.openTab(tab);
    // Comes after the tab has opened, so that the notice is raised by the screen that opens next.
    revokeRefreshTokens(sandbox.shop);
    await app.openRoute('SecondaryCartScreen');
    await expect(app.byText(EXPIRED)).toBeVisible();

    // A link changes the tab beneath the alert, and that tab's requests are refused too.
    await app.openRoute(tab === 'KERANJANG' ? 'KATEGORI' : 'KERANJANG');
    // A request whose refusal can be observed. Without waiting for its failure, the count below
    // could pass before a second notice had its chance to appear.
    await app.dispatch({ type: 'GET_PROFILE_REQUEST' });
    await expect.poll(async () => (await app.slice('profile')).isFailure).toBe(true);
    // Searches the whole page, because `byText` leaves out covered elements and would overlook a
    // second notice beneath the first.
    await expect(app.page.getByText(EXPIRED)).toHaveCount(1);

    await button(app, answer).click();
    await app.expectRoute('LoginScreen');
    await app.device('pressBack');
    await expect(app.byText('#HematTiapHari')).toBeVisible();
    // One pattern for both dialog ids, so that neither kind is left over the home.
    await expect(app.byId(/^(alert|message)Dialog$/)).toHaveCount(0);
  });
}

test('"Bayar" with an ended session leads to the login, and leaves no checkout behind', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.plain]: 1 }, { device: NO_DEPOSIT });
  await checkoutByPickup(app);
  await goToPayment(app);
  // Only now, because the steps up to the payment need a session that works.
  revokeRefreshTokens(sandbox.shop);
  await app.byId('buttonPay').click();
  // A list of one pattern demands exactly one alert, and a pattern may match a part of the alert's
  // text.
  await expect(app.page.getByRole('alert')).toHaveText([new RegExp(EXPIRED)]);
  await button(app, 'OK').click();
  // Compares the whole stack, so a checkout route left between the tabs and the login would fail
  // here.
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'LoginScreen']);
});

test("a screen's own failure is not told beside the ended session", async ({ app, sandbox }) => {
  await app.openShop({ member: 'verified' });
  await app.openRoute('DetailSavedCartScreen', {
    id: 1,
    cartName: 'Dapur',
    date: '2026-01-05',
    products: [],
  });
  await app.expectRoute('DetailSavedCartScreen');
  revokeRefreshTokens(sandbox.shop);
  await app.dispatch({ type: 'WATCH_LIST_ADD_REQUEST', data: { product_id: 1 } });
  // The refused request has to end first; until then its own failure message could still be to
  // come.
  await expect.poll(async () => (await app.slice('watchList')).isFetchingAddToList).toBe(false);
  await expect(app.page.getByRole('alert')).toHaveText([new RegExp(EXPIRED)]);
});

test('a session that is refused at the start is told on the screen that a link opens over the splash', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  revokeRefreshTokens(sandbox.shop);
  // Uses `launch` and not `restart`, because `restart` would leave the splash, and this test needs
  // the refusal to arrive while the splash is still up. The stored session survives, since no new
  // seed is given.
  await app.launch({ updateScript: [] });
  // The driver may not exist yet while the page loads, hence the `?.`; the poll simply tries
  // again.
  await expect
    .poll(() => app.page.evaluate(() => window.driver?.state().cognitoSignIn.isFailureCurrenntSession))
    .toBe(true);
  await expect(app.byText(EXPIRED)).toBeHidden();

  await app.openRoute('EditProfileScreen');
  await button(app, 'Login').click();
  // The screen that the link opened is gone as well: only the tabs lie beneath the login.
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'LoginScreen']);
});

test('a home that failed with a lapsed session loads for whoever comes next', async ({ app, sandbox }) => {
  await app.openShop({ member: 'verified' });
  // Proves that the home can load with this session, so the failure after the restart comes from
  // the revoked tokens.
  await expect(app.byText('#HematTiapHari')).toBeVisible();
  revokeRefreshTokens(sandbox.shop);
  await app.restart();
  await expect(app.byText('Coba Lagi')).toBeVisible();
  await button(app, 'Login').click();
  await app.byId('btnSignInView').click();
  await submitSignIn(app);

  // Nobody presses "Coba Lagi" here: the sign-in alone has to make the home load again.
  await expect(app.byText('#HematTiapHari')).toBeVisible();
  await expect(app.byText(EXPIRED)).toBeHidden();
});

test('a sign-in is finished although its screen was closed', async ({ app, sandbox }) => {
  await app.openShop();
  await openLogin(app);
  // The sign-in request stays unanswered until `release()`, which gives the test time to close the
  // screen.
  const release = sandbox.faults.add({ call: 'InitiateAuth', mode: 'hold' });
  await app.byId('btnSignInView').click();
  await submitSignIn(app);
  // The request must have reached the sandbox before the back key is pressed; otherwise the screen
  // might close with nothing under way.
  await expect.poll(() => sandbox.calls('InitiateAuth')).toHaveLength(1);
  await app.device('pressBack');
  await app.expectRoute('BERANDA');
  release();

  await expect.poll(() => profileName(app)).toBe('Budi Santoso');
  // The profile alone is not enough: a finished sign-in also registers the phone with the shop.
  await expect.poll(() => demoMember(sandbox.shop, 'verified').deviceIds).toHaveLength(1);
});

test('so is a social one', async ({ app, sandbox }) => {
  await app.openShop();
  await openLogin(app);
  // The star stands for the start of the name, so calls that differ only there are held and
  // counted alike.
  const release = sandbox.faults.add({ call: '*inkedEmailBySocialAccount', mode: 'hold' });
  await app.byId('btnSignInGoogle').click();
  await webPage(app).getByTestId('hostedLinked').click();
  await expect.poll(() => sandbox.calls('*inkedEmailBySocialAccount')).toHaveLength(1);
  await app.openRoute('BERANDA');
  await app.expectRoute('BERANDA');
  release();

  await expect.poll(() => profileName(app)).toMatch(/^Rizky/);
});

test('so is a registration, with its newsletter', async ({ app, sandbox }) => {
  await app.openShop();
  await openLogin(app);
  await app.byId('btnSignUp').click();
  await app.byLabel('Nama Lengkap').fill('Tania Kusuma');
  // Typed with a capital on purpose: the newsletter list below is expected to hold the address in
  // lower case.
  await app.byLabel('Email').fill('Tania@example.com');
  await app.byLabel('Nomor HP').fill('081377700011');
  await app.byLabel('Password').fill('rahasia1');
  await app.byText('Subscribe Newsletter Kami').click();
  const release = sandbox.faults.add({ call: 'SignUp', mode: 'hold' });
  await button(app, 'Daftar').click();
  await expect.poll(() => sandbox.calls('SignUp')).toHaveLength(1);
  await app.openRoute('BERANDA');
  await app.expectRoute('BERANDA');
  release();

  await expect.poll(() => profileName(app)).toBe('Tania Kusuma');
  // Spread into an array, so that the comparison covers every subscriber and not just the new one.
  await expect.poll(() => [...newsletterSubscribers(sandbox.shop)]).toEqual(['tania@example.com']);
});

test("a slow logout with an expired token stops that member's pushes, and leaves the next one alone", async ({
  app,
  sandbox,
}) => {
  // Looks the member up at each call, so a poll sees the current devices.
  const devicesOf = (key: 'verified' | 'dealer') => demoMember(sandbox.shop, key).deviceIds;
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  // Without a registered device at this point, the zero at the end would prove nothing.
  await expect.poll(() => devicesOf('verified')).toHaveLength(1);
  const release = sandbox.faults.add({ call: 'POST */users/logout', mode: 'hold' });
  await logOut(app);
  // The order matters: the logout is already on its way with the old token, and the dealer signs
  // in only afterwards, with new ones.
  expireTokens(sandbox.shop);
  await app.byId('btnSignInView').click();
  await submitSignIn(app, 'dealer');
  await expect.poll(() => devicesOf('dealer')).toHaveLength(1);
  release();

  // A payload shows that the late logout has been answered. The checks after it read once, without
  // polling, and so depend on this wait.
  await expect.poll(async () => (await app.slice('logout')).payload).toBeTruthy();
  // The first member's device is gone and the dealer's is kept, in one comparison: `[0, 1]`.
  expect([devicesOf('verified').length, devicesOf('dealer').length]).toEqual([0, 1]);
  // The late answer must not send the dealer back to the login.
  expect(await app.stack()).not.toContain('LoginScreen');
  expect(await signedInEmail(app)).toBe(demoMember(sandbox.shop, 'dealer').email);
});

test('a logout that the shop does not hear of ends the visit at once, and reaches the shop after a restart', async ({
  app,
  sandbox,
}) => {
  // The polls below read this same object again, so they rely on the sandbox changing it in place.
  const member = demoMember(sandbox.shop, 'verified');
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  await expect.poll(() => member.deviceIds).toHaveLength(1);
  // A dropped call fails, whereas a held one waits.
  sandbox.faults.add({ call: 'POST */users/logout', mode: 'drop' });
  await logOut(app);
  await expect.poll(async () => (await app.slice('logout')).isFailure).toBe(true);
  await app.device('pressBack');
  await app.expectRoute('BERANDA');
  await expect(app.byId(/^(alert|message)Dialog$/)).toHaveCount(0);

  // The shop still knows the phone, which is why the logout has to be delivered later.
  expect(member.deviceIds).toHaveLength(1);
  // Must come before the restart, or the second attempt would be dropped too.
  sandbox.faults.clear();
  await app.restart();
  await expect.poll(() => member.deviceIds).toEqual([]);
  await expect.poll(async () => (await app.slice('logout')).undelivered).toEqual([]);
  await app.expectRoute('BERANDA');
});

test('the hidden switch takes effect at the restart, which drops a session made meanwhile', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  // Keeps the logout dispatched below undelivered, so that there is one waiting when the
  // environment changes.
  sandbox.faults.add({ call: 'POST */users/logout', mode: 'drop' });
  const undelivered = { data: { device_id: 'this-phone' }, access_token: 'production-token' };
  await app.dispatch({ type: 'LOGOUT_REQUEST', data: undelivered });
  await app.dispatch({ type: 'SET_PRODUCTION', data: false });
  // The badge changes at once, although the requests keep their environment until the restart.
  await expect(app.byText('Development')).toBeVisible();
  await openLogin(app);
  await app.byId('btnSignInView').click();
  await submitSignIn(app);
  // Waits until the session is stored; a restart before that would have nothing to drop.
  await expect.poll(() => app.stored('primary')).toContain('Budi Santoso');
  await app.openTab('KATEGORI');
  const calls = () => sandbox.calls();
  // Up to the restart no call may go to staging, and none may carry this header. The filter keeps
  // offenders, so an empty list is the pass.
  expect(
    calls().filter((call) => call.environment === 'staging' || call.headers['api-authorization']),
  ).toEqual([]);

  await app.restart();
  await expect(app.byText('#HematTiapHari')).toBeVisible();
  expect(await signedInEmail(app)).toBeUndefined();
  // The waiting logout is dropped with the session, so its token is not sent to the other
  // environment.
  expect((await app.slice('logout')).undelivered).toEqual([]);
  expect(calls().filter((call) => call.environment === 'staging' && call.headers.authorization)).toEqual([]);
  expect(await app.stored('identity.sandboxproductionclient001')).toBeNull();
});

const SEARCH: Destination = ['ProductListScreen2', { type: ProductType.DEFAULT, searchValue: 'speaker' }];

/**
 * Signs in on top of whatever screen is open. It waits for the login to leave the stack instead of
 * expecting a route, because the screen beneath differs from caller to caller.
 */
async function signInOver(app: App, key?: MemberKey) {
  await app.openRoute('LoginScreen', { quickLogin: true });
  await submitSignIn(app, key);
  await expect.poll(() => app.stack()).not.toContain('LoginScreen');
}

test('no price of the last customer shows to the next', async ({ app, sandbox }) => {
  // A locator searches anew at each use, so this one serves the cart and the product list alike.
  // The pattern takes only texts that are a price from start to end.
  const prices = app.inView(app.page.getByText(/^Rp[\d.]+$/));
  await app.openShop();
  await app.openTab('KERANJANG');
  await expect(prices.first()).toHaveText('Rp4.139.300');
  await app.openRoute(...SEARCH);
  const retail = await prices.first().innerText();

  // Stretches the moment between the sign-in and the new list; the check for no prices falls
  // within it.
  const release = sandbox.faults.add({ call: 'GetProductList', mode: 'hold' });
  await signInOver(app, 'dealer');
  await expect(prices).toHaveCount(0);
  release();
  await expect(prices.first()).not.toHaveText(retail);
  await app.device('pressBack');
  // The same cart costs a guest Rp4.139.300 and the dealer Rp3.973.700, which is 165.600 less.
  // After the logout the guest's amount has to return.
  await expect(prices.first()).toHaveText('Rp3.973.700');

  await app.openTab('AKUN');
  await logOut(app);
  await app.device('pressBack');
  await app.openTab('KERANJANG');
  await expect(prices.first()).toHaveText('Rp4.139.300');
});

// Each row gives the test's name, the route to open, the call to hold, and something that shows
// only once the content has loaded.
for (const [name, route, call, content] of [
  ['a category tab', ['KATEGORI'], 'GetCategoryList', 'Elektronik'],
  ['a product list', SEARCH, 'GetProductList', /^Rp[\d.]+$/],
  ['a video feed', ['VideoShoppingScreen'], 'videoShoppingListDetail', /#/],
] satisfies [string, Destination, string, string | RegExp][]) {
  test(`${name} that still loads when a guest signs in loads for the member`, async ({ app, sandbox }) => {
    await app.openShop();
    const release = sandbox.faults.add({ call, mode: 'hold' });
    await app.openRoute(...route);
    // The guest's own request must be under way before the sign-in; otherwise only the member's
    // would be tested.
    await expect.poll(() => sandbox.calls(call).length).toBeGreaterThan(0);
    await signInOver(app);
    release();

    await expect(app.byText(content).first()).toBeVisible();
    await expect(app.byText('Coba Lagi')).toBeHidden();
  });
}
