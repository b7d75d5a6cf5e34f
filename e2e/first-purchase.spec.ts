import { App } from './support/App';
import { button, dismissDialog } from './support/account';
import { fillAddress } from './support/address';
import { chooseCourier, chooseStore } from './support/checkout';
import { expect, test } from './support/test';

test.use({ viewport: { width: 1100, height: 900 } });

// Uses only what a person has after `npm start`: the phone in its frame, and the page beside it.
for (const system of ['android', 'ios']) {
  test(`a first purchase on ${system}, from onboarding to the completed order`, async ({
    app: { page },
    sandbox,
  }) => {
    const app = new App(page, sandbox, page.frameLocator('#phone'));
    await page.goto(sandbox.origin);
    await page.getByLabel('system').selectOption(system);

    await test.step('onboarding and the branch choice', async () => {
      for (const slide of [1, 2, 3, 4]) {
        await expect(app.byId(`viewItem${slide}`)).toBeInViewport({ ratio: 0.99 });
        await app.byId('btnNext').click();
      }
      await expect(app.byId('txtSelected')).toHaveText('Jabodetabek');
      await app.byId('btnNext').click();
    });

    await test.step('registering', async () => {
      await app.byId('btnTabAKUN').click();
      await app.byId('btnSignUp').click();
      await app.byLabel('Nama Lengkap').fill('Tania Kusuma');
      await app.byLabel('Email').fill('tania@example.com');
      await app.byLabel('Nomor HP').fill('081377700011');
      await app.byLabel('Password').fill('rahasia1');
      await button(app, 'Daftar').click();
    });

    await test.step('verifying the phone and the e-mail address from the outbox', async () => {
      const sent = (subject: string) => page.getByRole('listitem').filter({ hasText: subject });
      await app.byText('Lanjut').click();
      await app.byId('textInput').fill(await sent('Kode verifikasi').locator('strong').innerText());
      await expect(app.byText('Nomor HP berhasil diverifikasi')).toBeVisible();

      const mail = sent('Aktivasi akun');
      await mail.getByRole('button', { name: 'Open on the phone' }).click();
      await expect(app.byLabel('Kode verifikasi')).toHaveValue(await mail.locator('strong').innerText());
      await button(app, 'VERIFIKASI').click();
      await expect(app.byText('Akun Anda sudah terverifikasi. Selamat berbelanja!')).toBeVisible();
    });

    await test.step('from the search to the cart', async () => {
      await app.byId('btnHomeSearch').click();
      await app.byId('txtSearch').fill('teko mini');
      await app.byId('txtSearch').press('Enter');
      await app.byId('viewProductCell').getByText('Tirtava Teko Mini').click();
      await app.byId('btnBuy').click();
      await app.pressToast();
      await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');
    });

    await test.step('checkout with a first address', async () => {
      await app.byId('btnCheckout').click();
      await chooseStore(app, 'Online', 'Gudang Online');
      await app.byId('btnCheckout').click();
      await app.byText('Isi Data Alamat').click();
      await fillAddress(app);
      await app.byText('Simpan').click();
      await dismissDialog(app);
      await chooseCourier(app);
      await app.byId('btnBayar').click();
      await app.byId('buttonPay').click();
    });

    const code = await app.byId('txtInvoiceCode').innerText();

    await test.step('confirming the transfer', async () => {
      const amount = await app.byId('txtNominal').innerText();
      await app.byId('btnGotoDetail').click();
      await app.byText('Konfirmasi Pembayaran').click();
      await app.byId('btnSelectBank').click();
      await app.byId('btnItem0').click();
      await app.byId('inputAmount').click();
      await app.byId('inputAmount').pressSequentially(amount.replace(/\D/g, ''));
      await app.byId('btnConfirmPayment').click();
      await app.byText('Selesai').click();
    });

    await test.step('the order is paid, and the shop completes it', async () => {
      await app.byId('btnTabAKUN').click();
      await button(app, 'Riwayat Belanja').click();
      await expect(app.byText(code)).toBeVisible();
      await expect(app.byText('Paid')).toBeVisible();
      for (const status of ['Processing', 'Shipped', 'Completed']) {
        const advanced = page.waitForResponse('**/control/advanceNewestOrder');
        await page.getByRole('button', { name: 'advanceNewestOrder' }).click();
        await advanced;
        await page.getByRole('button', { name: 'Pull to refresh' }).click();
        await expect(app.byText(status)).toBeVisible();
      }
    });
  });
}
