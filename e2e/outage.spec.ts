import type { Sandbox } from '@sandbox/Sandbox';
import { cartContents } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import type { App } from './support/App';
import { button, dismissDialog } from './support/account';
import {
  checkoutByCourier,
  checkoutByPickup,
  chooseCourier,
  expectOneOrder,
  payByTransfer,
} from './support/checkout';
import { openLogin, submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const IDENTITY = ['InitiateAuth', 'GetUser'];
const GOODS = ['productBySKUId', 'allLegacyBranchesForStock', 'currentCart*', 'addItemsToCart'];
const CHECKOUT = ['getCheckoutOptions', 'ValidateCheckoutOption', 'currentAuthenticatedMember'];

/** Of the faults that aim at a call, the first one strikes. */
function refuseAllBut({ faults }: Sandbox, needed: string[]) {
  faults.clear();
  for (const call of needed) faults.add({ call, mode: 'delay', ms: 0 });
  faults.add({ call: '*', mode: 'refuse' });
}

const bought = { [SAMPLE_SKUS.plain]: 1 };

const WAYS = {
  'at a store': {
    needed: ['checkoutPickup'],
    async order(app: App) {
      await checkoutByPickup(app);
      await payByTransfer(app);
    },
    total: 'Rp150.000',
  },
  'by courier': {
    needed: ['checkoutOnlineStandard', 'currentAuthenticatedMemberAddress', 'POST /v1.6/delivery-fees'],
    async order(app: App) {
      await checkoutByCourier(app);
      await chooseCourier(app);
      expect(await payByTransfer(app)).toBe('Rp159.000');
      // The insurance, which could not be read, is charged all the same.
      await app.byText('Tetap Bayar').click();
    },
    total: 'Rp159.300',
  },
};

for (const [way, { needed, order, total }] of Object.entries(WAYS)) {
  test(`a member buys ${way} from a first start on, while every side service refuses`, async ({
    app,
    sandbox,
  }) => {
    refuseAllBut(sandbox, [...IDENTITY, ...GOODS]);
    await app.launch();
    await app.byId('btnSkip').click();
    await app.byId('btnNext').click();
    await openLogin(app);
    await button(app, 'Masuk').click();
    await submitSignIn(app);
    await app.expectRoute('BERANDA');

    // No list or search leads there now.
    await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.plain });
    // The stock of other regions did not come.
    await dismissDialog(app);
    await app.byId('btnBuy').click();
    await app.pressToast();
    await expect(app.byId('txtCartTotal')).toHaveText('Rp150.000');
    // Nor did the item ids, which only the older services use.
    await dismissDialog(app);

    refuseAllBut(sandbox, [...IDENTITY, ...GOODS, ...CHECKOUT, ...needed]);
    await app.byId('btnCheckout').click();
    await order(app);
    const { lines } = await expectOneOrder(sandbox, total);
    expect(Object.fromEntries(lines.map(({ sku, quantity }) => [sku.id, quantity]))).toEqual(bought);
    expect(cartContents(sandbox.shop, 'verified')).toEqual({});
    await app.expectRoute('CheckoutFinishScreen');
  });
}
