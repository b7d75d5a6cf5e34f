import { addressesOf } from '@sandbox/shop/addresses';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import type { App } from './support/App';
import { fillAddress } from './support/address';
import { checkoutByCourier, startCheckout } from './support/checkout';
import { expect, test } from './support/test';

async function openAddressBook(app: App) {
  await app.openTab('AKUN');
  await app.byText('Pengaturan Alamat').click();
}

async function saveAndConfirm(app: App, message: string) {
  await app.byText('Simpan').click();
  await expect(app.byId('messageDialog')).toContainText(message);
  await app.byText('OK').click();
  await expect(app.byId('messageDialog')).toBeHidden();
}

test('a newcomer adds two addresses, changes the primary one and deletes the other', async ({
  app,
  sandbox,
}) => {
  const stored = () => addressesOf(sandbox.shop, demoMember(sandbox.shop, 'newcomer'));
  const card = (receiver: string) => app.byId('viewOnlineAddress').filter({ hasText: receiver });
  await app.openShop({ member: 'newcomer' });
  await openAddressBook(app);
  await expect(app.byText('Anda belum memiliki alamat yang tersimpan')).toBeVisible();

  await app.byText('Tambah Alamat').click();
  await app.byText('Simpan').click();
  for (const field of ['Nama lengkap', 'Kota/Kecamatan', 'Kode pos']) {
    await expect(app.byText(`${field} harus di isi`)).toBeVisible();
  }
  expect(sandbox.calls('POST /v1.6/users/me/address')).toEqual([]);

  await fillAddress(app);
  await saveAndConfirm(app, 'Alamat berhasil ditambahkan');
  await expect(card('Wulan Sari').getByTestId('viewBadgePrimary')).toBeVisible();
  await expect(card('Wulan Sari')).toContainText('Tebet, Jakarta Selatan, DKI Jakarta - 12810');

  await app.byText('Tambah Alamat').click();
  await fillAddress(app, {
    receiver: 'Yosef Wenda',
    region: 'Papua, Jayapura, Muara Tami',
    postalCode: 'Tambah Kode Pos',
  });
  await app.byId('inputPostalCode').fill('99351');
  await saveAndConfirm(app, 'Alamat berhasil ditambahkan');
  await app.byText('Jadikan Alamat Utama').click();
  await expect(card('Yosef Wenda').getByTestId('viewBadgePrimary')).toBeVisible();

  await card('Wulan Sari').getByText('Hapus').click();
  await expect(app.byText('Hapus alamat ini?')).toBeVisible();
  await app.byText('OK').click();
  await expect(app.byText('Alamat berhasil dihapus')).toBeVisible();
  await expect(card('Wulan Sari')).toBeHidden();
  expect(stored()).toMatchObject([{ receiver: 'Yosef Wenda', postalCode: '99351', isPrimary: true }]);
});

test('the checkout takes a new primary address, and the one that is edited and tapped in the address choice', async ({
  app,
  sandbox,
}) => {
  await startCheckout(app, sandbox, { [SAMPLE_SKUS.plain]: 1 });
  await checkoutByCourier(app);
  await app.byText('Pilih Alamat Lain').click();
  await expect(app.byLabel('Budi Santoso')).toBeChecked();
  await app.byText('Tambah Alamat').click();
  await fillAddress(app);
  await app.byText('Jadikan sebagai alamat utama pengiriman').click();
  await saveAndConfirm(app, 'Alamat berhasil ditambahkan');
  await expect(app.byLabel('Wulan Sari')).toBeVisible();
  await app.device('pressBack');
  await expect(app.byId('txtReceiverName')).toHaveText('Wulan Sari');

  await app.byText('Pilih Alamat Lain').click();
  await app.byText('Ubah').nth(1).click();
  await app.byLabel('Nama Penerima').fill('Ratna Dewi');
  await saveAndConfirm(app, 'Alamat berhasil diubah');
  await app.byText('Ratna Dewi').click();
  await app.expectRoute('CheckoutScreen');
  await expect(app.byId('txtReceiverName')).toHaveText('Ratna Dewi');
});

test('with pin-points, an address is pinned, made primary, and another one deleted', async ({
  app,
  sandbox,
}) => {
  const stored = () => addressesOf(sandbox.shop, demoMember(sandbox.shop, 'verified'));
  const cards = app.byId('viewAddressItem');
  async function choosePlace(name: string) {
    await app.byPlaceholder('Alamat').fill('taman');
    await app.byText(name).click();
    await expect(app.byId('txtPinAddress')).toContainText(name);
    await app.byText('Simpan').click();
  }
  await app.openShop({ member: 'verified', device: { flags: { pin_point_address: true } } });
  await openAddressBook(app);
  await app.byLabel('Tambah').click();
  await fillAddress(app, { region: 'DKI Jakarta, Jakarta Pusat, Menteng', postalCode: '10310' });

  await app.byText('Atur').click();
  await expect(app.byId('txtHeaderTitle')).toHaveText('Pinpoint Alamat');
  await expect(app.byId('txtPinAddress')).toBeVisible();
  await app.device('setPosition', null);
  await app.byLabel('Lokasi saya').click();
  await expect(app.byText(/^Lokasi anda tidak tedeteksi/)).toBeVisible();
  await app.device('setPosition', { latitude: -6.2297, longitude: 106.8523 });
  await app.byLabel('Lokasi saya').click();
  await expect(app.byId('txtPinAddress')).toContainText('Apartemen Tebet Asri');

  await choosePlace('Taman Teratai');
  await expect(app.byText('Lokasi pinpoint tidak sesuai dengan kode pos yang dipilih')).toBeVisible();
  await choosePlace('Taman Cendana');
  await app.expectRoute('AddressScreen');
  await saveAndConfirm(app, 'Alamat berhasil ditambahkan');
  await expect(cards.last()).toContainText(/Wulan Sari.*Sudah Pinpoint/s);
  expect(stored().at(-1)?.pin).toMatchObject({ latitude: -6.19631234, mapPostalCode: '10310' });

  await cards.last().getByLabel('Pilihan Lainnya').click();
  await app.byText('Jadikan Alamat Utama').click();
  await expect(cards.first()).toContainText(/Wulan Sari.*Utama/s);
  await expect(app.byId('txtBtmSheetTitle')).toBeHidden();

  await cards.last().getByLabel('Pilihan Lainnya').click();
  await app.byText('Hapus').click();
  await expect(app.byId('txtBtmSheetTitle')).toHaveText('Hapus Alamat');
  sandbox.faults.add({
    call: 'DeleteMemberAddress',
    mode: 'refuse',
    code: 'BUSY',
    message: 'Sibuk',
    times: 1,
  });
  await app.byText('Hapus').click();
  await expect(app.byText('Sibuk')).toBeVisible();
  await expect(app.byText('Sibuk')).toBeHidden();
  // The sheet has stayed for another try, and goes with the address although that try gets no answer.
  sandbox.faults.add({ call: 'DeleteMemberAddress', mode: 'loseAnswer' });
  await app.byText('Hapus').click();
  await expect(app.byId('txtBtmSheetTitle')).toBeHidden();
  await expect(cards).toHaveCount(2);
  expect(stored().map(({ receiver }) => receiver)).toEqual(['Budi Santoso', 'Wulan Sari']);
});

test('a form that a link has buried does not lend its address to the next one', async ({ app }) => {
  await app.openShop({ member: 'verified' });
  await openAddressBook(app);
  await app
    .byId('viewOnlineAddress')
    .filter({ hasText: 'Cendana' })
    .getByText(/^(Ubah|Edit)/)
    .click();
  await expect(app.byId('inputAddress')).toHaveValue(/Cendana/);
  await app.openRoute('CustomerServiceScreen');

  await app.openRoute('AddressScreen', { type: 'dropship' });

  await expect(app.byText('Alamat Dropship')).toBeVisible();
  await expect(app.byId('inputAddress')).toHaveValue('');
});

test('of two addresses tapped quickly the second is edited, and keeps a number that a chat showed with blanks', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  await openAddressBook(app);
  await expect(app.byText('Ubah')).toHaveCount(2);
  // Playwright's own clicks come too late.
  await app.byText('Ubah').evaluateAll((buttons: HTMLElement[]) => {
    for (const button of buttons) button.click();
  });
  await expect(app.byLabel('Nama Penerima')).toHaveValue('Ratna Santoso');

  await app.page.context().grantPermissions(['clipboard-write']);
  await app.page.evaluate(() => navigator.clipboard.writeText('+62 813-7770-0011'));
  await app.byLabel('Nomor Telepon Penerima').press('ControlOrMeta+A');
  await app.page.keyboard.press('ControlOrMeta+V');
  await saveAndConfirm(app, 'Alamat berhasil diubah');
  expect(addressesOf(sandbox.shop, demoMember(sandbox.shop, 'verified'))).toMatchObject([
    { receiver: 'Budi Santoso', telephone: '081255500501' },
    { receiver: 'Ratna Santoso', telephone: '081377700011' },
  ]);
});

test('a button pressed while it waits for the list does not undo the last change', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  await openAddressBook(app);
  await app.byText('Ubah').last().click();
  await app.byLabel('Nama Penerima').fill('Ratna Dewi');
  const release = sandbox.faults.add({ call: 'currentAuthenticatedMemberAddress', mode: 'hold' });
  await saveAndConfirm(app, 'Alamat berhasil diubah');
  await app.byText('Jadikan Alamat Utama').click();
  release();
  await expect(app.byText('Ratna Dewi')).toBeVisible();

  // Presses arrive late, and in their order.
  await app.byText('Ubah').last().click();
  await app.expectRoute('AddressScreen');
  expect(sandbox.calls('PUT /v1.6/users/me/address/502')).toHaveLength(1);
});
