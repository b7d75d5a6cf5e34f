/*
 * Walks one purchase from the product page through cart, store, courier and deposit to the
 * finished payment, on a 360 by 740 screen with enlarged fonts. At the stops on the way it asks
 * which elements are cut off and wants none. The walk is done twice: at factor 1.3 over the
 * elements with dir="auto", and at factor 2 over buttons, radios and switches.
 */
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { chooseCourier, chooseStore, confirmStore } from './support/checkout';
import { enterPin } from './support/deposit';
import { cutOff, enlargeFonts } from './support/fonts';
import { findProduct } from './support/product';
import { expect, test } from './support/test';

test.use({ viewport: { width: 360, height: 740 } });

const BUTTONS = 'button, [role="button"], [role="radio"], [role="switch"]';

for (const [factor, what, selector] of [
  [1.3, 'reads every label', '[dir="auto"]'],
  [2, 'reaches every button', BUTTONS],
] as const) {
  test(`with fonts ${factor} times as large, a purchase on a small phone ${what}`, async ({ app }) => {
    // Polled, so a layout that is still settling after a step gets time to reach the empty list.
    const expectWhole = () => expect.poll(() => cutOff(app, selector)).toEqual([]);
    await enlargeFonts(app, factor);
    await app.openShop({ member: 'verified' });
    await findProduct(app, SAMPLE_SKUS.twoLevels);
    await app.byId('btnBuy').click();
    await app.byId('btnHeaderCart').click();
    await expect(app.byId('txtCartTotal')).toBeVisible();
    await expectWhole();
    await app.byId('btnCheckout').click();
    await expect(app.byId('txtShippingTitle')).toBeVisible();
    await expectWhole();
    await chooseStore(app, 'Online', 'Gudang Online');
    await expectWhole();
    await confirmStore(app);
    await chooseCourier(app, 'Kilat Esok Sampai');
    await expectWhole();
    await app.byId('btnBayar').click();
    await expect(app.byId('depositSwitch')).toBeChecked();
    await expectWhole();
    await app.byId('buttonPay').click();
    await enterPin(app);
    await expect(app.byId('txtNominal').first()).toBeVisible();
    await expectWhole();
  });
}
