/*
 * Tests the moments at which money moves: orders, deposit payments, withdrawals, a PIN change,
 * cancellations and the deletion of an account. A table describes the ways to spend, and one set
 * of tests runs over all of them: each walks up to the last step, sets a fault, takes that step
 * and looks at where the customer ends up. Throughout, the app must not call something failed that
 * the shop may have done, and must not send it twice. The remaining tests cover single races
 * between an answer, a tap, the back key and a link.
 */
import type { Sandbox } from '@sandbox/Sandbox';
import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { DEAL_SKUS, dealId, EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { DEMO_PIN } from '@sandbox/shop/deposit/pin';
import { demoMember } from '@sandbox/shop/members';
import { ordersOf } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import type { App } from './support/App';
import { button } from './support/account';
import { fillAddress } from './support/address';
import {
  checkoutByCod,
  checkoutByCourier,
  checkoutByDropship,
  checkoutByPickup,
  checkoutBySelfRequest,
  chooseCourier,
  goToPayment,
  NO_DEPOSIT,
  startCheckout,
} from './support/checkout';
import { confirmWithdrawal, enterPin } from './support/deposit';
import { expect, test } from './support/test';

const SITE = 'https://www.torvakstore.com';
const KETTLE = { [SAMPLE_SKUS.plain]: 1 };
const UNKNOWN = 'Hasil Transaksi Belum Diketahui';
/**
 * The reads that may follow a spending. Refusing them separates the result of the write from the
 * app's ability to show it.
 */
const FOLLOW_UPS = ['currentCart', 'OrderByCode', 'ProcessingDepositById'];

interface Spending {
  call: string;
  /** Where it began, and where the customer ends up. */
  start: 'KERANJANG' | 'ProductDetailScreen' | 'DepositScreen';
  /**
   * Set when the call goes out on entering the PIN; otherwise it goes out on pressing the pay
   * button.
   */
  byPin?: boolean;
  /** Walks up to the step that sends the call. */
  prepare(app: App, sandbox: Sandbox): Promise<unknown>;
}

/**
 * Builds an entry that begins in the cart. The steps run one after another in the given order,
 * each needing the screen that the one before it left open, and the last must stop short of the
 * sending press. The device starts with NO_DEPOSIT, so no PIN is involved.
 */
const fromCart = (call: string, ...steps: ((app: App) => Promise<unknown>)[]): Spending => ({
  call,
  start: 'KERANJANG',
  async prepare(app, sandbox) {
    await startCheckout(app, sandbox, KETTLE, { device: NO_DEPOSIT });
    for (const step of steps) await step(app);
  },
});

/**
 * Belongs between choosing dropship and choosing the courier.
 */
async function addRecipient(app: App) {
  await app.byText('Isi Data Alamat').click();
  await fillAddress(app);
  await app.byText('Simpan').click();
}

const SPENDINGS = {
  'a courier order': fromCart('checkoutOnlineStandard', checkoutByCourier, chooseCourier, goToPayment),
  'a dropship': fromCart(
    'checkoutOnlineDropship',
    checkoutByDropship,
    addRecipient,
    chooseCourier,
    goToPayment,
  ),
  'a pickup': fromCart('checkoutPickup', checkoutByPickup, goToPayment),
  'cash on delivery': fromCart('checkoutCOD', checkoutByCod),
  'a self request': fromCart('checkoutSsd', checkoutBySelfRequest),
  'a flash sale': {
    call: 'checkoutEvent',
    start: 'ProductDetailScreen',
    async prepare(app) {
      await app.openShop({ member: 'verified' });
      const eventId = dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open);
      await app.openRoute('ProductDetailScreen', { idSku: DEAL_SKUS.open, eventId });
      await app.byText('Beli Sekarang').click();
      await chooseCourier(app);
      await goToPayment(app);
    },
  },
  'a deposit payment': {
    call: 'checkoutPickup',
    start: 'KERANJANG',
    byPin: true,
    async prepare(app, sandbox) {
      // The balance is set before the shop opens, and NO_DEPOSIT is left out here, so the deposit
      // switch starts switched on.
      setBalance(sandbox.shop, demoMember(sandbox.shop, 'verified'), DEFAULT_BRANCH, 500_000);
      await startCheckout(app, sandbox, KETTLE);
      await checkoutByPickup(app);
      await goToPayment(app);
      // The entry is sent by PIN, so the deposit must really be the means of payment before the
      // button is pressed.
      await expect(app.byId('depositSwitch')).toBeChecked();
      await app.byId('buttonPay').click();
    },
  },
  'a withdrawal': {
    call: 'AddDepositActivityWithdrawal',
    start: 'DepositScreen',
    byPin: true,
    async prepare(app) {
      await app.openShop({ member: 'verified' });
      await app.openRoute('DepositScreen');
      await app.byId('btnWithdraw').first().click();
      await confirmWithdrawal(app);
    },
  },
} satisfies Record<string, Spending>;

/**
 * Both modes leave the app without a usable answer: in the first nothing comes back, in the second
 * comes an error although the shop has acted.
 */
const UNKNOWN_ENDS = [
  ['its answer is lost', 'loseAnswer'],
  ['the shop breaks after it has acted', 'actAndRefuse'],
] as const;

/**
 * No number of times is given, so the reads keep failing until the faults are cleared.
 */
const failFollowUps = (sandbox: Sandbox) => {
  for (const call of FOLLOW_UPS) sandbox.faults.add({ call, mode: 'refuse' });
};

/**
 * Wants the title followed later in the same dialog by the advice to look in the history, so a
 * dialog with the title alone does not pass.
 */
async function dismissUnknown(app: App) {
  await expect(app.byId('messageDialog')).toContainText(new RegExp(`${UNKNOWN}.*Periksa Riwayat`));
  await app.byId('btnPositive').click();
}

for (const [name, { call, start, byPin, prepare }] of Object.entries<Spending>(SPENDINGS)) {
  test.describe(name, () => {
    // Takes the one step that prepare left out. The pattern fits both ids the pay button can have,
    // depending on the way of checking out.
    const send = (app: App) => (byPin ? enterPin(app) : app.byId(/^(buttonPay|btnBayar)$/).click());

    /** And goes back from there. */
    async function expectOrderShown(app: App, { shop }: Sandbox) {
      // A self request ends with a message of its own instead of the finish screen, so there is no
      // invoice code to compare.
      if (call === 'checkoutSsd') await expect(app.byText('Request Anda Berhasil')).toBeVisible();
      else {
        await app.expectRoute('CheckoutFinishScreen');
        // The first order in the member's list is taken as the newest. If there is none, the empty
        // text cannot match an invoice code on the screen.
        const [newest] = ordersOf(shop, demoMember(shop, 'verified'));
        await expect(app.byId('txtInvoiceCode')).toHaveText(newest?.code ?? '');
      }
      await app.device('pressBack');
      // Going back once must lead straight to the tabs; a checkout screen left on the stack would
      // let the customer pay again.
      await expect.poll(() => app.stack()).toEqual(['TabBarScreen']);
      await expect(app.byId('btnCheckout')).toHaveCount(0);
    }

    // Runs before any fault is set, so the walk itself meets a working shop.
    test.beforeEach(({ app, sandbox }) => prepare(app, sandbox));
    // The central rule for every test in this group: whatever was pressed, lost or retried, the
    // spending reached the shop exactly once.
    test.afterEach(({ sandbox }) => expect(sandbox.calls(call)).toHaveLength(1));

    test('cannot be left while it runs', async ({ app, sandbox }) => {
      const release = sandbox.faults.add({ call, mode: 'hold' });
      await send(app);
      // The attempts to leave mean something only after the request has arrived and before it is
      // answered.
      await expect.poll(() => sandbox.calls(call).length).toBe(1);
      await expect(app.byId('loadingModal')).toBeVisible();
      const stack = await app.stack();
      await app.device('pressBack');
      // A normal click waits until nothing covers the button, which the loader may do; a
      // dispatched event reaches the handler regardless.
      await app.page.getByTestId('btnBack').last().dispatchEvent('click');
      await app.device('openLink', `${SITE}/member/account_activation/a1`);
      await app.device('openLink', `${SITE}/best-buy`);
      // The old stack plus one screen: neither attempt to go back removed anything, the account
      // link added nothing, and the product list was opened on top.
      await expect.poll(() => app.stack()).toEqual([...stack, 'ProductListScreen2']);
      release();

      if (start === 'DepositScreen') await expect(app.byText('Permintaan berhasil dibuat')).toBeVisible();
      else await expectOrderShown(app, sandbox);
    });

    for (const [event, mode] of UNKNOWN_ENDS) {
      test(`is unknown when ${event}`, async ({ app, sandbox }) => {
        sandbox.faults.add({ call, mode });
        failFollowUps(sandbox);
        await send(app);
        await dismissUnknown(app);
        await app.expectRoute(start);

        // The balance of zero shows that the withdrawal took place, although the app never got to
        // hear so.
        if (start === 'DepositScreen') await expect(app.byId('txtBranchDeposit0')).toHaveText('Rp0');
        // What follows is about the cart, so spendings that began elsewhere are done.
        if (start !== 'KERANJANG') return;
        const dismissCartFailure = () => app.byText('Ok').click();
        // The cart is still refused, so it fails twice: on coming back to it, and again on
        // pressing checkout. Each failure has to be dismissed before the next press.
        await dismissCartFailure();
        await app.byId('btnCheckout').click();
        await dismissCartFailure();
        sandbox.faults.clear();
        // Now the cart can be read again. The order has emptied it, so the kettle disappears and
        // no checkout opens for a second purchase.
        await app.byId('btnCheckout').click();
        await expect(app.byText(/Teko Mini/)).toHaveCount(0);
        expect(await app.stack()).toEqual(['TabBarScreen']);
      });
    }

    test('is not called failed when the reads after it fail', async ({ app, sandbox }) => {
      failFollowUps(sandbox);
      await send(app);
      if (byPin) {
        // A spending by PIN is followed by reading its state. The first read fails and retry makes
        // the second; when that fails as well, one more press brings the dialog that sends the
        // customer to the history.
        for (const reads of [1, 2]) {
          await expect.poll(() => sandbox.calls('ProcessingDepositById').length).toBe(reads);
          await expect(app.byId('txtTitle')).toHaveText(UNKNOWN);
          await app.byId('btnRetry').click();
        }
        await dismissUnknown(app);
      }

      if (start === 'DepositScreen') await expect(app.byId('txtBranchDeposit0')).toHaveText('Rp0');
      else await expectOrderShown(app, sandbox);
    });
  });
}

test('a PIN change starts over when the shop breaks after it has acted', async ({ app, sandbox }) => {
  // Limited to one use, because the second round below has to succeed.
  sandbox.faults.add({ call: 'AddPIN', mode: 'actAndRefuse', times: 1 });
  await app.openShop({ member: 'verified' });
  await app.openRoute('DepositPinSetupScreen');
  for (const digits of [DEMO_PIN, '802461', '802461']) await enterPin(app, digits);
  await expect(app.byId('txtError')).toHaveText(/^PIN Anda mungkin sudah berubah/);
  // The first round did change the PIN in spite of the error, so its new PIN is now the old one.
  // Starting again with DEMO_PIN would be turned down.
  for (const digits of ['802461', '135790', '135790']) await enterPin(app, digits);
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen']);
});

test('a cancellation is unknown when the shop breaks after it has acted', async ({ app, sandbox }) => {
  const expectUnknown = () => expect(app.byText(/^Pembatalan mungkin sudah diproses/)).toBeVisible();
  sandbox.faults.add({ call: 'cancelDepositActivity', mode: 'actAndRefuse' });
  sandbox.faults.add({ call: 'CancelOrderByCode', mode: 'actAndRefuse' });
  await app.openShop({ member: 'verified' });
  await app.openRoute('DepositScreen');
  await app.byId('btnCancel').click();
  await app.byText('Iya').click();
  await expectUnknown();
  // The button is gone because the shop did cancel; the screen must show that state and not offer
  // the same cancellation again.
  await expect(app.byId('btnCancel')).toHaveCount(0);

  await app.openRoute('PurchaseHistoryDetailScreen', { id: SAMPLE_ORDERS.codOpen });
  await app.byText('Batalkan Pesanan').click();
  await expect(app.byText('Apakah anda yakin ingin membatalkan pesanan?')).toBeVisible();
  // The label is on the page and in the question; the later one confirms.
  await button(app, 'Batalkan Pesanan').last().click();
  await expectUnknown();
  await expect(app.byText('Batalkan Pesanan')).toHaveCount(0);
});

test('a link to the home that is translated after the order does not close it', async ({ app, sandbox }) => {
  const { call, prepare } = SPENDINGS['a pickup'];
  await prepare(app, sandbox);
  // Two separate holds, so the test decides the order of the answers: first the order, then the
  // link.
  const releaseOrder = sandbox.faults.add({ call, mode: 'hold' });
  const releaseLink = sandbox.faults.add({ call: '*/page/deeplink', mode: 'hold' });
  await app.byId('buttonPay').click();
  await expect(app.byId('loadingModal')).toBeVisible();
  await app.device('openLink', `${SITE}/`);
  // The link has to be waiting before the order is released, or it would not be the late one.
  await expect.poll(() => app.stored('deeplink')).not.toBeNull();
  releaseOrder();
  await app.expectRoute('CheckoutFinishScreen');
  releaseLink();
  // An emptied value means the link has been dealt with, so the stack can now be judged.
  await expect.poll(() => app.stored('deeplink')).toBeNull();
  expect(await app.stack()).toEqual(['TabBarScreen', 'CheckoutFinishScreen']);
});

for (const name of ['a pickup', 'cash on delivery'] as const) {
  test(`${name} ignores a tap and the back key that come before its loader`, async ({ app, sandbox }) => {
    const { call, prepare } = SPENDINGS[name];
    await prepare(app, sandbox);
    const button = app.byId(/^(buttonPay|btnBayar)$/);
    // Runs in the page, which cannot see the variables of the test; the name of the call is
    // therefore handed over as an argument.
    await button.evaluate((element: HTMLElement, order) => {
      const send = window.fetch;
      window.fetch = (url, init) => {
        // Other requests go through untouched; the order is recognised by its name in the request
        // body.
        if (!String(init?.body).includes(order)) return send(url, init);
        // Puts the real fetch back before the extra tap, so a second order caused by that tap
        // would reach the sandbox and be counted.
        window.fetch = send;
        // A microtask runs as soon as the current code has finished, before the browser draws
        // again. The tap and the back key thus fall between sending and the loader.
        queueMicrotask(() => {
          element.click();
          window.virtualDevice.pressBack();
        });
        // A rejected TypeError is how fetch reports a broken connection, so the app has to treat
        // the result as unknown.
        return Promise.reject(new TypeError('Network request failed'));
      };
    }, call);
    await button.click();
    await dismissUnknown(app);
    await app.expectRoute('KERANJANG');
    // The first never reached the shop.
    expect(sandbox.calls(call)).toEqual([]);
  });
}

test('"Tidak" just after "Ya" does not call a running deletion cancelled', async ({ app, sandbox }) => {
  sendAccountLink(sandbox.shop, 'delete', demoMember(sandbox.shop, 'verified'));
  await app.openShop({ member: 'verified', device: { launchLink: sandbox.shop.outbox.at(-1)?.link } });
  const call = 'ConfirmDeleteAuthenticatedMember';
  const release = sandbox.faults.add({ call, mode: 'hold' });
  // The elements are looked up beforehand so that both clicks happen in one loop inside the page.
  // Two clicks from the test would leave time in between for the second button to be disabled.
  const buttons = [
    await app.byText('Ya, Hapus Akun').elementHandle(),
    await app.byText('Tidak').elementHandle(),
  ];
  await app.page.evaluate((all) => {
    for (const button of all) if (button instanceof HTMLElement) button.click();
  }, buttons);
  await expect.poll(() => sandbox.calls(call).length).toBe(1);
  // The deletion is still held here, so "Tidak" must already be out of use while the request runs.
  await expect(app.byRole('button', { name: 'Tidak' })).toBeDisabled();
  release();
  await expect(app.byText('Akun torvakstore anda berhasil dihapus')).toBeVisible();
});
