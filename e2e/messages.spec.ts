/*
 * Checks that one failed write shows the customer one message, even though the reads behind it
 * fail too. Each entry of the table walks up to a press and names the call that the press sends.
 * The shared test lets the traffic settle, starts counting alerts in the page, breaks every call
 * of the sandbox and only then presses. An entry must therefore leave the sending press to its
 * send step, or the write would go out before anything is broken.
 */
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import type { App } from './support/App';
import { button } from './support/account';
import { expect, test } from './support/test';
import { watchTraffic } from './support/traffic';

interface Failure {
  /** The write whose service, with all that reads behind it, is out of order. */
  call: string;
  /** Walks up to the press that sends it. */
  prepare(app: App): Promise<unknown>;
  send(app: App): Promise<unknown>;
}

const FAILURES: Record<string, Failure> = {
  'a cancelled order': {
    call: 'CancelOrderByCode',
    async prepare(app) {
      await app.openTab('AKUN');
      await app.byText('Riwayat Belanja').click();
      await app.byRole('button', { name: SAMPLE_ORDERS.unpaidTransfer }).click();
      await button(app, 'Batalkan Pesanan').click();
      await expect(app.byText('Apakah anda yakin ingin membatalkan pesanan?')).toBeVisible();
    },
    // The order page and its question both have a button with this label; last() takes the one in
    // the question, which comes later in the document.
    send: (app) => button(app, 'Batalkan Pesanan').last().click(),
  },
  'a cancelled use of the deposit': {
    call: 'cancelDepositActivity',
    async prepare(app) {
      await app.openTab('AKUN');
      await button(app, 'Deposit').click();
      await app.byId('btnCancel').click();
    },
    send: (app) => app.byText('Iya').click(),
  },
  'a deleted address': {
    call: '*address*',
    async prepare(app) {
      await app.openTab('AKUN');
      await app.byText('Pengaturan Alamat').click();
      await app.byText('Hapus').first().click();
      await expect(app.byText('Hapus alamat ini?')).toBeVisible();
    },
    send: (app) => app.byText('OK').click(),
  },
  'a saved name': {
    call: 'updateNameCurrentAuthenticatedMember',
    async prepare(app) {
      await app.openTab('AKUN');
      await button(app, 'Edit Profile').click();
      await button(app, 'edit Nama Lengkap').click();
    },
    send: (app) => button(app, 'Simpan').click(),
  },
  'an uploaded photo': {
    call: 'POST */users/me/photo',
    async prepare(app) {
      await app.openTab('AKUN');
      await button(app, 'Edit Profile').click();
      // Makes the app ask for a picture through the browser's file chooser, which the send step
      // then fills.
      await app.device('configure', { pickedImage: 'ask' });
    },
    async send(app) {
      // The wait has to begin before the press, or the chooser could open unnoticed. Awaiting it
      // here would block, since the press comes after.
      const chooser = app.page.waitForEvent('filechooser');
      await button(app, 'Unggah').click();
      await (await chooser).setFiles('assets/icon.png');
    },
  },
};

/**
 * Runs inside the page, so it can use nothing from this module and leaves its set on window for
 * alertCount to read. The set holds elements, not texts: an alert that has already gone still
 * counts, and one that is found again on a later change is not counted twice.
 */
function countAlerts(): void {
  const seen = new Set<Element>();
  Object.assign(window, { seen });
  const look = () => {
    for (const alert of document.querySelectorAll('[role=alert]')) seen.add(alert);
  };
  new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
}

const alertCount = (app: App) => app.page.evaluate(() => (Reflect.get(window, 'seen') as Set<Element>).size);

for (const [name, { call, prepare, send }] of Object.entries(FAILURES)) {
  test(`${name} that fails gives one message`, async ({ app, sandbox }) => {
    const requestsEnd = await watchTraffic(app.page);
    await app.openShop({ member: 'verified' });
    await prepare(app);
    // Requests of the walk must be finished first; one still running when the faults begin could
    // fail and add a message of its own.
    await requestsEnd();
    await app.page.evaluate(countAlerts);
    sandbox.faults.add({ call: '*', mode: 'html' });

    await send(app);
    // Proves that the press did send its write, so the one alert is not there for some other
    // reason.
    await expect.poll(() => sandbox.calls(call)).not.toEqual([]);
    // Toasts wait their turn, which the clock brings forward.
    for (let turn = 0; turn < 3; turn++) await requestsEnd();
    expect(await alertCount(app)).toBe(1);
  });
}
