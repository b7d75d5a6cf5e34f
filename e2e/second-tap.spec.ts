import type { Locator } from '@playwright/test';
import { ONLINE_BRANCH } from '@sandbox/shop/branches';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { demoMember } from '@sandbox/shop/members';
import type { App } from './support/App';
import {
  checkoutByCourier,
  chooseCourier,
  expectOneOrder,
  startCheckout,
  totalToPay,
} from './support/checkout';
import { expect, test } from './support/test';

test.use({ hasTouch: true });

/** Taps with a finger where the target is. The time is the touch's own, in seconds, however slow the machine. */
async function tapper({ page }: App, target: Locator) {
  await target.hover();
  const { x, y, width, height } = (await target.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const finger = await page.context().newCDPSession(page);
  const start = Date.now() / 1000;
  return async (after: number) => {
    const timestamp = start + after;
    const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
    await finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints, timestamp });
    await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [], timestamp });
  };
}

for (const [how, taps] of [
  ['after a pause', [2.8]],
  ['by tapping on', [2.6, 3.5, 4.4, 5.3]],
] as const) {
  test(`who taps "Pesan" twice has not ordered yet, and orders ${how}`, async ({ app, sandbox }) => {
    setBalance(sandbox.shop, demoMember(sandbox.shop, 'verified'), ONLINE_BRANCH, 0);
    await startCheckout(app, sandbox, { [SAMPLE_SKUS.plain]: 1 });
    await checkoutByCourier(app);
    await chooseCourier(app);
    const shown = await totalToPay(app).innerText();

    const tap = await tapper(app, app.byId('btnBayar'));
    await tap(0);
    await expect(app.byId('buttonPay')).toBeEnabled();
    await tap(0.8);
    await tap(1.7);
    await app.byId('btnBack').click();
    await app.expectRoute('CheckoutScreen');
    expect(sandbox.calls('checkoutOnlineStandard')).toEqual([]);

    await app.byId('btnBayar').click();
    await expect(app.byId('buttonPay')).toBeEnabled();
    for (const time of taps) await tap(time);
    await expectOneOrder(sandbox, shown);
  });
}
