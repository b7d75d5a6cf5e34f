import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { advance } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { expireTokens } from '@sandbox/shop/tokens';
import type { App } from './support/App';
import { confirmWithdrawal, enterPin } from './support/deposit';
import { expect, test } from './support/test';

/** Leaves the app for a minute, as for the bank's, and comes back. */
async function stayAway(app: App) {
  await app.device('setAppState', 'background');
  await app.page.clock.fastForward(60_000);
  await app.device('setAppState', 'active');
}

test('an order that is paid in the bank’s app no longer asks for the money, nor does its card', async ({
  app,
  page,
  sandbox,
}) => {
  const order = orderByCode(sandbox.shop, SAMPLE_ORDERS.unpaidTransfer);
  await page.clock.install();
  await app.openShop({ member: 'verified' });
  await app.openRoute('PurchaseHistoryScreen');
  await app.byPlaceholder(/^Cari Kode Pesanan/).fill(order.code);
  await expect(app.byText(/^INV/)).toHaveText([order.code]);
  await app.byText(order.code).click();
  await expect(app.byText('Konfirmasi Pembayaran')).toBeVisible();

  advance(order, sandbox.shop.now());
  const answer = sandbox.faults.add({ call: 'OrderByCode', mode: 'hold' });
  await stayAway(app);
  await expect.poll(() => sandbox.calls('OrderByCode').length).toBe(2);
  await expect(app.byText('Konfirmasi Pembayaran')).toBeVisible();
  answer();
  await expect(app.byText('Konfirmasi Pembayaran')).toBeHidden();
  await expect(app.byText('Paid')).toBeVisible();

  sandbox.faults.add({ call: 'AllOrders', mode: 'refuse' });
  await app.device('pressBack');
  await app.expectRoute('PurchaseHistoryScreen');
  await expect(app.byText('Paid')).toBeVisible();
});

test('the home, the account and the cart follow what has changed since last night', async ({
  app,
  page,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'unverified');
  fillCart(sandbox.shop, 'unverified', { [SAMPLE_SKUS.plain]: 1 });
  const noSale = sandbox.faults.add({ call: 'GetHomeData', mode: 'nullFields', fields: ['parade'] });
  await page.clock.install();
  await app.openShop({ member: 'unverified' });
  await app.openTab('KERANJANG');
  const retailPrice = await app.byId('txtCartTotal').innerText();
  await app.openTab('BERANDA');
  await expect(app.byText('Kirim Ulang Email')).toBeVisible();
  await expect(app.byId('viewCountDown')).toBeHidden();

  Object.assign(member, { isEmailVerified: true, memberType: 'DEALER' });
  noSale();
  await stayAway(app);
  await expect(app.byText('Kirim Ulang Email')).toBeHidden();
  await expect(app.byId('viewCountDown')).toBeVisible();
  await app.openTab('KERANJANG');
  await expect(app.byId('txtCartTotal')).not.toHaveText(retailPrice);
});

for (const [when, hold, payouts] of [
  ['a new token goes out as the customer leaves, and not on the return', undefined, 1],
  ['the shop for hours is not paid out on the return', 'AddPINToken', 0],
] as const) {
  test(`a withdrawal that waits for ${when}`, async ({ app, page, sandbox }) => {
    await page.clock.install();
    await app.openShop({ member: 'verified' });
    await app.openRoute('DepositScreen');
    await app.byId('btnWithdraw').first().click();
    await confirmWithdrawal(app);
    expireTokens(sandbox.shop);
    const release = hold && sandbox.faults.add({ call: hold, mode: 'hold', times: 1 });
    await enterPin(app);
    await expect.poll(() => sandbox.calls('AddPINToken').length).toBe(1);

    // A phone stops an app's timers as it leaves the screen.
    await page.clock.pauseAt(await page.evaluate(() => Date.now() + 1000));
    await app.device('setAppState', 'background');
    if (release) {
      await page.clock.setSystemTime(await page.evaluate(() => Date.now() + 3 * 60 * 60 * 1000));
      release();
      await page.clock.resume();
      await app.device('setAppState', 'active');
      await expect(app.byText(/^Terjadi kesalahan/)).toBeVisible();
    }
    await expect.poll(() => sandbox.calls('AddDepositActivityWithdrawal').length).toBe(payouts);
  });
}
