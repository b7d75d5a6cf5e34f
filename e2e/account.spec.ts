/*
 * Drives the account screens from the outside and checks the outcome on both sides: what the app
 * shows and holds, and what the sandbox's shop has recorded. The tests cover registering,
 * activating, correcting an e-mail address, replacing a password, and deleting an account or
 * browsing data. Links and codes are taken from the shop's own messages and handed to the app as a
 * device or a member would. Faults lose, hold or replace single answers, which lets a test act
 * while a request is pending; a hold lasts until the function returned by adding it is called.
 */
import { newsletterSubscribers } from '@sandbox/shop/accountChanges';
import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { cartContents, fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember, findMemberByEmail } from '@sandbox/shop/members';
import { button, dismissDialog, messageTo } from './support/account';
import { openLogin, signedInEmail, submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

test('a customer registers after three refusals, and activates the account from a gated row', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await app.openTab('AKUN');
  await app.byId('btnSignUp').click();
  await app.expectRoute('RegisterScreen');
  const register = button(app, 'Daftar');
  await register.click();
  await expect(app.byText(/harus diisi$/)).toHaveCount(4);

  await app.byLabel('Nama Lengkap').fill('Tania Kusuma');
  // The e-mail address and the phone number both belong to a member already, yet the refusals come
  // one by one: the address first, the number once that is corrected.
  await app.byLabel('Email').fill('budi@example.com');
  await app.byLabel('Nomor HP').fill(demoMember(sandbox.shop, 'verified').phone);
  await app.byLabel('Password').fill('rahasia1');
  await app.byText('Subscribe Newsletter Kami').click();
  await register.click();
  await expect(app.byText('Email sudah terdaftar sebelumnya.')).toBeVisible();
  await button(app, 'Ubah Email').click();
  await expect(app.byLabel('Email')).toBeFocused();
  await app.byLabel('Email').fill('');
  // Typed key by key, with a capital and a trailing space; the subscription further down must hold
  // the address in lower case and without the space.
  await app.byLabel('Email').pressSequentially('Tania@example.com ');
  await register.click();
  await expect(app.byText(/^Nomor HP sudah terdaftar\..*hubungi Customer Service/s)).toBeVisible();
  // The refused number is still in the field, so sending it again is barred until it changes.
  await expect(register).toBeDisabled();
  await app.byLabel('Nomor HP').fill('');
  await app.byLabel('Nomor HP').pressSequentially('+62 813-7770-0011');
  await register.click();
  await app.expectRoute('BERANDA');
  await expect.poll(() => [...newsletterSubscribers(sandbox.shop)]).toEqual(['tania@example.com']);

  await app.openTab('AKUN');
  await expect(app.byText('Tania Kusuma')).toBeVisible();
  await button(app, 'Deposit').click();
  await expect(app.byText('Akun Anda Belum Terverifikasi')).toBeVisible();
  await button(app, 'Verifikasi').click();
  const { code } = await messageTo(sandbox, 'tania@example.com', 2);
  await dismissDialog(app);
  await expect(app.byText(/^Kirim Ulang \(\d+\)$/)).toBeVisible();
  await app.byLabel('Kode verifikasi').fill('000000');
  await button(app, 'VERIFIKASI').click();
  await expect(app.byText('Kode verifikasi tidak sesuai.')).toBeVisible();
  await dismissDialog(app);
  // Empties the field with one press per character of the real code, which is enough as long as
  // that code is no shorter than the six zeros.
  for (const _digit of code) await app.byLabel('Kode verifikasi').press('Backspace');
  await app.byLabel('Kode verifikasi').fill(code);
  await button(app, 'VERIFIKASI').click();
  await expect(app.byText('Akun Anda sudah terverifikasi. Selamat berbelanja!')).toBeVisible();
  // The stored profile may lag behind the dialog, and the next press on Deposit needs the verified
  // state to get through.
  await expect.poll(async () => (await app.slice('profile')).payload.data?.user.is_verified).toBe(true);
  await button(app, 'Deposit').click();
  await app.expectRoute('DepositScreen');
});

test('a member who mistyped the e-mail address corrects it, and then gets to the orders', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'unverified' });
  await app.openTab('AKUN');
  await button(app, 'Edit Profile').click();
  await button(app, 'edit Email').click();
  await app.byLabel('Email baru').fill('sari.baru@example.com');
  await app.byLabel('Password').fill('belanja123');
  await button(app, 'Ubah Email').click();
  await app.device('openLink', (await messageTo(sandbox, 'sari.baru@example.com')).link);
  await expect(app.byText('Berhasil mengubah email Anda')).toBeVisible();
  await app.byId('btnBack').click();

  await app.openTab('AKUN');
  await button(app, 'Riwayat Belanja').click();
  await button(app, 'Verifikasi').click();
  const { code } = await messageTo(sandbox, 'sari.baru@example.com', 2);
  await dismissDialog(app);
  await app.byLabel('Kode verifikasi').fill(code);
  await button(app, 'VERIFIKASI').click();
  await button(app, 'Riwayat Belanja').click();
  await app.expectRoute('PurchaseHistoryScreen');
});

test('a registration whose answer was lost goes on at the next try, but not into the account of another', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await app.openRoute('RegisterScreen');
  await app.byLabel('Nama Lengkap').fill('Tania Kusuma');
  await app.byLabel('Nomor HP').fill('081377700011');
  await app.byLabel('Password').fill('rahasia1');
  await app.byText('Subscribe Newsletter Kami').click();
  // Sends the form once and loses the answer, so the app reports an error without knowing what the
  // shop did. The fault is spent after one call, and the next press gets a real answer.
  async function registerInVain(call: string) {
    sandbox.faults.add({ call, mode: 'loseAnswer', times: 1 });
    await button(app, 'Daftar').click();
    await expect(app.byId('messageDialog')).toContainText('Terjadi kesalahan');
    await dismissDialog(app);
  }

  // This address has an owner, so the repeat after a lost answer must end in a refusal and not in
  // a sign-in.
  await app.byLabel('Email').fill('budi@example.com');
  await registerInVain('SignUp');
  await button(app, 'Daftar').click();
  await expect(app.byText('Email sudah terdaftar sebelumnya.')).toBeVisible();
  await button(app, 'Ubah Email').click();

  // Three presses for one account: the first loses the answer to SignUp, the second gets past that
  // and loses the one to InitiateAuth, the third arrives at the home.
  await app.byLabel('Email').fill('tania@example.com');
  await registerInVain('SignUp');
  await registerInVain('InitiateAuth');
  await button(app, 'Daftar').click();
  await app.expectRoute('BERANDA');
  expect(await signedInEmail(app)).toBe('tania@example.com');
  // One entry, although the form was sent five times, two of them with another member's address.
  await expect.poll(() => [...newsletterSubscribers(sandbox.shop)]).toEqual(['tania@example.com']);
});

test('an activation link fills in the code, and an account that is active already says so', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'unverified' });
  const member = demoMember(sandbox.shop, 'unverified');
  sendAccountLink(sandbox.shop, 'account_activation', member);
  const { code, link } = await messageTo(sandbox, member.email);
  await app.device('openLink', link);
  await expect(app.byLabel('Kode verifikasi')).toHaveValue(code);

  // Changes the shop's record behind the app's back, so the app still offers to verify an account
  // that is active.
  member.isEmailVerified = true;
  await button(app, 'VERIFIKASI').click();
  await expect(app.byText('Akun Anda sudah terverifikasi sebelumnya')).toBeVisible();
});

test('a forgotten password is replaced through the mailed link, which works once', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await openLogin(app);
  await app.byId('btnSignInView').click();
  await app.byId('btnForgotPassword').click();
  await app.expectRoute('ForgotPasswordScreen');
  await app.byLabel('Email').fill('siapa@example.com');
  await button(app, 'Kirim').click();
  await expect(app.byText('User tidak ditemukan.')).toBeVisible();
  await dismissDialog(app);
  // Shown back as it was typed, while the message is looked up under the address in lower case.
  await app.byLabel('Email').fill('Budi@example.com');
  await button(app, 'Kirim').click();
  await expect(app.byId('messageDialog')).toContainText(/Email Telah Dikirim.*Budi@example.com/);
  await dismissDialog(app);
  await app.expectRoute('LoginScreen');

  const { link } = await messageTo(sandbox, 'budi@example.com');
  // The same link goes through two rounds: the first sets the password, the second is refused
  // because the link is used up.
  for (const answer of [/Buat Password Baru Berhasil.*budi@example.com/, /Link tidak valid/]) {
    await app.device('openLink', link);
    await app.byLabel('Password Baru').fill('sandi-baru');
    const release = sandbox.faults.add({ call: 'resetMemberPassword', mode: 'hold' });
    await button(app, 'Konfirmasi').click();
    await expect(button(app, 'Konfirmasi')).toBeHidden();
    // Opens the link again while the answer is held; the answer must still be told after that.
    await app.device('openLink', link);
    release();
    await expect(app.byId('messageDialog')).toContainText(answer);
    await dismissDialog(app);
  }

  await app.byId('btnBack').click();
  await openLogin(app);
  await app.byId('btnSignInView').click();
  await submitSignIn(app, 'verified', 'sandi-baru');
  await expect.poll(() => signedInEmail(app)).toBe('budi@example.com');
});

test('a late answer to a forgotten password is not told on the form that was opened since', async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await app.openRoute('ForgotPasswordScreen');
  const release = sandbox.faults.add({ call: 'ForgotPassword', mode: 'hold' });
  await app.byLabel('Email').fill('budi@example.com');
  await button(app, 'Kirim').click();
  // Makes sure the request is out before the form is left; otherwise going back could come first
  // and there would be no late answer.
  await expect.poll(() => sandbox.calls('ForgotPassword')).toHaveLength(1);
  await app.device('pressBack');
  await app.openRoute('ForgotPasswordScreen');
  await expect(app.byLabel('Email')).toHaveValue('');
  await expect(button(app, 'Kirim')).toBeEnabled();
  release();

  // The message shows that the shop did act on the abandoned request. The dialog at the end must
  // then name the second address, where a late answer would have named the first.
  await messageTo(sandbox, 'budi@example.com');
  await app.byLabel('Email').fill('maya@example.com');
  await button(app, 'Kirim').click();
  await expect(app.byId('messageDialog')).toContainText(/Email Telah Dikirim.*maya@example.com/);
});

test('on iOS a member deletes the account, and only when the shop agrees', async ({ app, sandbox }) => {
  fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 2 });
  await app.openShop({ member: 'verified', device: { os: 'ios' } });
  await app.openTab('AKUN');
  // This row comes late, and moves those below it from under a press.
  await expect(app.byText('Atur PIN Deposit')).toBeVisible();
  await button(app, 'Hapus Akun').click();
  await expect(button(app, 'Konfirmasi')).toBeDisabled();
  await app.inView(app.page.getByRole('checkbox')).click();
  await button(app, 'Konfirmasi').click();
  await expect(app.byId('messageDialog')).toContainText(/Email berhasil dikirim.*b\*\*i@example.com/);
  await dismissDialog(app);
  const { link } = await messageTo(sandbox, 'budi@example.com');

  const refusal = app.byText('Permintaan penghapusan akun tidak dapat diproses');
  // Answers in place of the shop for a single call, so the same link can be used again afterwards.
  const refuseOnce = (call: string, field: string) =>
    sandbox.faults.add({ call, mode: 'answer', times: 1, body: { data: { [field]: { success: false } } } });
  refuseOnce('ValidateDeleteAuthenticatedMember', 'validateDeleteAuthenticatedMember');
  await app.device('openLink', link);
  await expect(refusal).toBeVisible();
  await app.byText('Kembali').click();
  await app.expectRoute('BERANDA');

  await app.device('openLink', link);
  await button(app, 'Tidak').click();
  await expect(app.byText('Permintaan penghapusan akun dibatalkan')).toBeVisible();

  const message = 'Masih ada transaksi yang berjalan';
  const refused = { code: 'DELETE_MEMBER_SERVICE_ERROR', message, status: 422, times: 1 };
  sandbox.faults.add({ call: 'ConfirmDeleteAuthenticatedMember', mode: 'refuse', ...refused });
  await app.device('openLink', link);
  await expect(button(app, 'Tidak')).toBeVisible();
  await button(app, 'Ya, Hapus Akun').click();
  await expect(app.byText(message)).toBeVisible();
  expect(await signedInEmail(app)).toBe('budi@example.com');
  // The two pieces from the start are gone from the cart by now, although the deletion was refused
  // and the member is still signed in.
  expect(cartContents(sandbox.shop, 'verified')).toEqual({});
  await dismissDialog(app);

  // Holding the logout shows that the message and the removal from the shop do not wait for it;
  // the login screen is checked after the release.
  const answerLogout = sandbox.faults.add({ call: 'POST */users/logout', mode: 'hold' });
  await button(app, 'Ya, Hapus Akun').click();
  await expect(app.byText('Akun torvakstore anda berhasil dihapus')).toBeVisible();
  expect(findMemberByEmail(sandbox.shop, 'budi@example.com')).toBeUndefined();
  answerLogout();
  await app.expectRoute('LoginScreen');
  expect(await signedInEmail(app)).toBeUndefined();
});

test('on iOS a visitor deletes the browsing data; customer service opens a chat', async ({ app }) => {
  // Starts with a stored search, as an empty list at the end would otherwise prove nothing.
  await app.openShop({ device: { os: 'ios' }, slices: { lastSearch: { payload: ['kipas'] } } });
  await openLogin(app);
  await app.byText('Kebijakan Privasi').click();
  await button(app, 'Hapus').click();
  await expect(app.byText('Apakah Anda yakin ingin menghapus data?')).toBeVisible();
  await button(app, 'Iya').click();
  await expect(app.byText('Data Anda berhasil dihapus')).toBeVisible();
  expect((await app.slice('lastSearch')).payload).toEqual([]);

  await app.byId('btnCustomerService').click();
  await app.byId('btnWa').click();
  // Just one link may have been opened, and it has to end in a slash, 62 and more digits: /62811
  // fits, /0811 does not.
  await expect
    .poll(async () => (await app.records()).openedLinks)
    .toEqual([expect.stringMatching(/\/62\d+$/)]);
});
