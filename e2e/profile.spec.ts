import { readFileSync } from 'node:fs';
import { demoMember } from '@sandbox/shop/members';
import { revokeRefreshTokens } from '@sandbox/shop/tokens';
import type { App } from './support/App';
import { button, dismissDialog, enterOneTimeCode, logOut, messageTo } from './support/account';
import { openLogin, submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const NEW_PHONE = '081377700022';
const PHOTO = readFileSync('assets/icon.png');

const shownPhoto = (app: App) => app.inView(app.page.getByAltText('Foto profil')).last();

async function uploadPhoto(app: App, buffer: Buffer) {
  await app.device('configure', { pickedImage: 'ask' });
  const chooser = app.page.waitForEvent('filechooser');
  await button(app, 'Unggah').click();
  await (await chooser).setFiles({ name: 'foto.png', mimeType: 'image/png', buffer });
}

async function confirmNewNumber(app: App) {
  await app.byLabel('Nomor HP').fill(NEW_PHONE);
  await button(app, 'Lanjut').click();
  await expect(app.byText(/Nomor\s\*+022$/)).toBeVisible();
  await button(app, 'Lanjut').last().click();
}

test('a member changes name and e-mail, and the password link then goes to the new address', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified', device: { flags: { verify_phone_number: false } } });
  await app.openTab('AKUN');
  await expect(button(app, 'Atur PIN Deposit')).toBeVisible();
  await button(app, 'Edit Profile').click();

  await button(app, 'edit Nama Lengkap').click();
  await app.byLabel('Nama Lengkap').fill('B');
  await button(app, 'Simpan').click();
  await expect(app.byText('Nama minimal 3 karakter.')).toBeVisible();
  await app.byLabel('Nama Lengkap').fill('Budi Hartono');
  await button(app, 'Simpan').click();
  await expect(app.byText('Nama berhasil diubah')).toBeVisible();
  await expect(app.byText('Budi Hartono')).toBeVisible();

  await button(app, 'edit Nomor Telepon').click();
  await app.byLabel('Nomor Telepon').fill(NEW_PHONE);
  await button(app, 'Simpan').click();
  await expect(app.byText(NEW_PHONE)).toBeVisible();

  await button(app, 'edit Email').click();
  await app.byLabel('Email baru').fill('hartono@example.com');
  await app.byLabel('Password').fill('salah-sandi');
  await button(app, 'Ubah Email').click();
  await expect(app.byText('Password salah.')).toBeVisible();
  await app.byLabel('Password').fill('belanja123');
  await button(app, 'Ubah Email').click();
  await expect(app.byText(/^Email verifikasi berhasil dikirim ke hartono@example.com/)).toBeVisible();
  await app.byId('btnBack').click();
  await app.expectRoute('AKUN');

  const { link } = await messageTo(sandbox, 'hartono@example.com');
  const confirmation = 'confirmEmailUpdateCurrentAuthenticatedMember';
  const release = sandbox.faults.add({ call: confirmation, mode: 'hold' });
  await app.device('openLink', link);
  await expect.poll(() => sandbox.calls(confirmation)).toHaveLength(1);
  await app.device('openLink', link);
  release();
  await expect(app.byText('Berhasil mengubah email Anda')).toBeVisible();
  await expect(app.byText('hartono@example.com')).toBeVisible();
  await app.byId('btnBack').click();
  await button(app, 'Atur Password').click();
  await expect(button(app, 'Kirim Email')).toBeVisible();
  await button(app, 'Kirim Email').click();
  await expect(app.byId('messageDialog')).toContainText(/Email Telah Dikirim.*hartono@example.com/);
});

test('a verified number is replaced with one code to the old number and one to the new', async ({
  app,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'verified');
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  await button(app, 'Edit Profile').click();
  await button(app, 'edit Nomor Telepon').click();
  await expect(app.byText('Verifikasi Nomor HP Lama')).toBeVisible();
  await button(app, 'Lanjut').click();

  await expect(app.byText('Batas kirim kode OTP 3 kali dalam waktu 60 menit.')).toBeVisible();
  await expect(app.byText(/^Kirim Ulang OTP \(\d+\)$/)).toBeVisible();
  await app.byId('textInput').fill('000000');
  await expect(app.byText('Kode yang Anda masukkan salah')).toBeVisible();
  await enterOneTimeCode(app, sandbox, member.phone);

  await expect(app.byText('Masukkan Nomor HP Baru')).toBeVisible();
  await app.byLabel('Nomor HP').fill(demoMember(sandbox.shop, 'dealer').phone);
  await button(app, 'Lanjut').click();
  await expect(app.byText('Nomor HP sudah terdaftar.')).toBeVisible();
  await confirmNewNumber(app);
  await enterOneTimeCode(app, sandbox, NEW_PHONE);

  await expect(app.byText('Nomor HP berhasil diverifikasi')).toBeVisible();
  await expect(app.byText(NEW_PHONE)).toBeVisible();
  expect(member).toMatchObject({ phone: NEW_PHONE, isPhoneVerified: true });
  expect(sandbox.calls('CreateMemberOtp')).toHaveLength(2);
});

test('an unverified number is exchanged, and a dead one is got round by e-mail', async ({ app, sandbox }) => {
  await app.openShop({ member: 'unverifiedPhone' });
  await app.openTab('AKUN');
  await button(app, 'Edit Profile').click();
  await button(app, 'Verifikasi Nomor Telepon').click();
  await button(app, 'Ubah Nomor HP').click();
  sandbox.faults.add({ call: 'CreateMemberOtp', mode: 'drop', times: 1 });
  await confirmNewNumber(app);
  await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
  await button(app, 'Kirim Ulang OTP').click();
  await expect(app.byText('Berhasil kirim ulang kode')).toBeVisible();
  await enterOneTimeCode(app, sandbox, NEW_PHONE);
  await expect(app.byText(NEW_PHONE)).toBeVisible();

  await button(app, 'edit Nomor Telepon').click();
  await button(app, 'Nomor HP Saya Tidak Aktif').click();
  await expect(app.byText('Verifikasi Email Terlebih Dahulu')).toBeVisible();
  await button(app, 'Lanjut').click();
  await expect(app.byText('Masukkan Kode Verifikasi')).toBeVisible();
  await enterOneTimeCode(app, sandbox, 'dewi@example.com');
  await expect(app.byText('Masukkan Nomor HP Baru')).toBeVisible();
});

const PROFILE = 'GET */users/me/profile';

test('what the shop has taken holds while the profile is lost, which loads when the customer comes back', async ({
  app,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'unverified');
  sandbox.faults.add({ call: PROFILE, mode: 'drop' });
  await app.openShop();
  await openLogin(app);
  await app.byId('btnSignInView').click();
  await submitSignIn(app, 'unverified');
  await app.openTab('AKUN');
  const newsletter = app.byLabel('Subscribe Newsletter');
  await expect(newsletter).toBeDisabled();
  await button(app, 'Riwayat Belanja').click();
  await button(app, 'Verifikasi').click();
  const { code } = await messageTo(sandbox, member.email);
  await dismissDialog(app);
  await app.byLabel('Kode verifikasi').fill(code);
  await button(app, 'VERIFIKASI').click();
  await expect(app.byText('Akun Anda sudah terverifikasi. Selamat berbelanja!')).toBeVisible();
  await expect.poll(async () => (await app.slice('profile')).isFetching).toBe(false);
  await expect(app.byText(member.name)).toBeHidden();

  sandbox.faults.clear();
  await button(app, 'Edit Profile').click();
  await expect(app.byText(member.name)).toBeVisible();
  sandbox.faults.add({ call: PROFILE, mode: 'drop' });
  await button(app, 'edit Nama Lengkap').click();
  await app.byLabel('Nama Lengkap').fill('Nama Baru');
  await button(app, 'Simpan').click();
  await expect(app.byText('Nama Baru')).toBeVisible();
});

test('the newsletter switch and the pushes follow what the shop holds', async ({ app, sandbox }) => {
  const member = demoMember(sandbox.shop, 'verified');
  await app.openShop({ member: 'verified' });
  await app.openTab('AKUN');
  const newsletter = app.byLabel('Subscribe Newsletter');
  await expect(newsletter).toBeChecked();
  sandbox.faults.add({ call: 'PATCH */users/me/push-notif', mode: 'drop', times: 3 });
  await newsletter.click();
  await expect(newsletter).not.toBeChecked();
  await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
  await expect(newsletter).toBeChecked();
  expect(member.pushNotif).toBe(true);
  const pushTopics = async () => (await app.records()).topics.filter(({ topic }) => topic === 'pushNotif');
  expect(await pushTopics()).toEqual([]);

  sandbox.faults.add({ call: 'PATCH */users/me/push-notif', mode: 'loseAnswer' });
  await newsletter.click();
  await expect.poll(pushTopics).toEqual([{ topic: 'pushNotif', isSubscribed: false }]);
  await expect(newsletter).not.toBeChecked();
  expect(member.pushNotif).toBe(false);
});

for (const ending of ['a logout', 'an expired session']) {
  test(`a photo is uploaded, and after ${ending} nothing of that member shows to the next`, async ({
    app,
    sandbox,
  }) => {
    const member = demoMember(sandbox.shop, 'verified');
    await app.openShop({ member: 'verified', slices: { lastSearch: { payload: ['kipas'] } } });
    await app.openTab('AKUN');
    await expect(button(app, 'Atur PIN Deposit')).toBeVisible();
    const newsletter = app.byLabel('Subscribe Newsletter');
    await newsletter.click();
    await expect
      .poll(async () => (await app.records()).topics)
      .toContainEqual({ topic: 'pushNotif', isSubscribed: false });

    await button(app, 'Edit Profile').click();
    await uploadPhoto(app, Buffer.alloc(1_500_001));
    await expect(app.byText('Ukuran file harus kurang dari 1.5MB')).toBeVisible();
    await dismissDialog(app);
    await uploadPhoto(app, PHOTO);
    await expect(app.byText('Edit Profile success')).toBeVisible();
    await dismissDialog(app);
    await app.expectRoute('AKUN');
    await expect(shownPhoto(app)).toHaveAttribute('src', /^blob:/);
    expect((await (await app.page.request.get(member.photoUrl)).body()).equals(PHOTO)).toBe(true);

    if (ending === 'a logout') await logOut(app);
    else {
      revokeRefreshTokens(sandbox.shop);
      await app.device('pullToRefresh');
      await expect(app.byId('alertDialog')).toContainText('Sesi Anda telah habis');
      await button(app, 'OK').click();
    }
    await app.byId('btnSignInView').click();
    await submitSignIn(app, 'newcomer');
    await app.expectRoute('BERANDA');
    await app.openTab('AKUN');

    await expect(app.byText('Nadia Putri')).toBeVisible();
    await expect(shownPhoto(app)).toHaveAttribute('src', /defaultProfile/);
    await expect(newsletter).toBeChecked();
    await expect(button(app, 'Atur PIN Deposit')).toBeHidden();
    await expect(app.page.getByText(/Budi Santoso|budi@example/)).toHaveCount(0);
    expect((await app.slice('lastSearch')).payload).toEqual([]);
    expect(JSON.stringify(await app.page.evaluate(() => window.driver.state()))).not.toMatch(/budi/i);
  });
}
