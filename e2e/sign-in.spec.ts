/*
 * Takes the login screen through its mistakes, refusals and successes, with a password and with
 * social accounts, and then through a forced update and maintenance. Each test is one long visit
 * in which later steps build on earlier ones, such as text left in the form or a session kept in
 * storage, so the steps cannot be reordered freely. Failures come from the sandbox or from the
 * hosted web page, and success is confirmed by the signed-in email as well as by the route.
 */
import { setAppStatus } from '@sandbox/shop/appStatus';
import { logOut } from './support/account';
import { openLogin, signedInEmail, submitSignIn, webPage } from './support/signIn';
import { expect, test } from './support/test';

const WRONG_PASSWORD = 'Email / password tidak sesuai.';

test('the form reports every mistake, keeps what was typed, and signs in for good', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'newcomer' });
  await app.openRoute('LoginScreen');
  // Opening the login is enough to end the newcomer's session, and the next check shows that the
  // shop is not told of it.
  await expect.poll(() => signedInEmail(app)).toBeUndefined();
  expect(sandbox.calls('POST */users/logout')).toEqual([]);

  await app.byId('btnSignInView').click();
  await app.byId('btnSignIn').click();
  await expect(app.byId('txtEmailError')).toHaveText('Email harus diisi');
  await expect(app.byId('txtPasswordError')).toHaveText('Password harus diisi');
  await expect(app.byId('btnSignIn')).toBeDisabled();
  await app.byId('txtEmail').fill('budi@');
  await expect(app.byId('txtEmailError')).toHaveText('Format email salah');
  // Mistakes that the form finds by itself must not cost a request.
  expect(sandbox.calls('InitiateAuth')).toEqual([]);

  await submitSignIn(app, 'verified', 'salah-sandi');
  await expect(app.byText(WRONG_PASSWORD)).toBeVisible();
  // Only the password is filled again. The later sign-in as Budi succeeds because the email is
  // still in the form.
  await app.byId('txtPassword').fill('belanja123');
  await expect(app.byText(WRONG_PASSWORD)).toBeHidden();

  // A lost request is reported in a dialog, unlike a wrong password, which is told on the form.
  sandbox.faults.add({ call: 'InitiateAuth', mode: 'drop' });
  await app.byId('btnSignIn').click();
  await expect(app.byId('messageDialog')).toContainText('Terjadi kesalahan.');
  await app.byText('OK').click();

  sandbox.faults.clear();
  await app.byId('btnSignIn').click();
  await app.expectRoute('BERANDA');
  await expect
    .poll(async () => (await app.slice('profile')).payload.data?.user.full_name)
    .toBe('Budi Santoso');

  // The session must be in storage before the restart, which starts from what is stored.
  await expect.poll(() => app.stored('primary')).toContain('budi@example.com');
  await app.restart();
  expect(await signedInEmail(app)).toBe('budi@example.com');
});

test('a social sign-in can be closed or refused, and closes both screens when it succeeds', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await openLogin(app);
  await app.byId('btnSignInGoogle').click();
  await expect(app.byText('Masuk dengan Google')).toBeVisible();
  await app.device('pressBack');
  await app.expectRoute('LoginScreen');
  // Closing the web page has to end the attempt, and without a failure message, since the customer
  // chose to leave.
  await expect.poll(async () => (await app.slice('cognitoSignIn')).isFetching).toBe(false);
  await expect(app.byId('messageDialog')).toBeHidden();

  await app.byId('btnSignInFacebook').click();
  await webPage(app).getByTestId('hostedRefused').click();
  await expect(app.byText('Login gagal. Mohon coba kembali.')).toBeVisible();
  await app.byText('OK').click();
  await app.expectRoute('LoginScreen');

  await app.byId('btnSignInGoogle').click();
  await webPage(app).getByTestId('hostedDirect').click();
  await app.expectRoute('BERANDA');
  expect(await signedInEmail(app)).toBe('maya@example.com');
  // The first successful sign-in leaves the cookies alone. They are cleared only by the time of
  // the one after the logout, as the second check of these records shows.
  expect((await app.records()).system).not.toContain('clearCookies');

  await app.openTab('AKUN');
  await logOut(app);
  await app.byId('btnSignInGoogle').click();
  await webPage(app).getByTestId('hostedLinked').click();
  await app.expectRoute('BERANDA');
  expect(await signedInEmail(app)).toBe('rizky@example.com');
  expect((await app.records()).system).toContain('clearCookies');
  // Of the four attempts, one was closed and one refused, so only the two that succeeded reach
  // this call.
  await expect.poll(() => sandbox.calls('postSocialAuthenticate').length).toBe(2);
});

test('on iOS a forced update leads to the store, and maintenance covers the screen', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ device: { os: 'ios' } });
  const status = setAppStatus(sandbox.shop, { force_update: true, storeVersion: '9.0.0' });
  // The application started before the status changed, so it has to ask again; the poll makes sure
  // it knows before the login opens.
  await app.dispatch({ type: 'APP_STATUS_REQUEST' });
  await expect.poll(async () => (await app.slice('appStatus')).payload?.data?.force_update).toBe(true);
  await app.openRoute('LoginScreen');
  await app.byText('OK').click();
  await expect.poll(async () => (await app.records()).openedLinks).toEqual([`${sandbox.origin}/store/app`]);

  // Builds on the status returned earlier and overrides just two fields, so the update notice does
  // not get in the way of the maintenance one.
  setAppStatus(sandbox.shop, { ...status, force_update: false, site_status: 'maintenance' });
  await app.restart();
  await app.openRoute('LoginScreen');
  await expect(app.byId('maintenanceModal')).toBeVisible();
  // The back key must not get the customer past the maintenance cover.
  await app.device('pressBack');
  await app.expectRoute('LoginScreen');
});
