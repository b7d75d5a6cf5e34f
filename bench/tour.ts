import type { Locator } from '@playwright/test';
import { ONE_OF_EACH_MODEL } from '@sandbox/shop/assortment';
import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';

import type { App } from '../e2e/support/App';
import { chooseStore } from '../e2e/support/checkout';
import type { Visit } from './rig';

/** `theme.time.medium`; the theme itself needs React Native to load. */
const PRESS_DELAY_MS = 250;

interface Stop {
  name: string;
  /** Goes on from the stop before, and gives what to tap. */
  approach(app: App): Promise<Locator>;
  /** The test id of something that only the loaded screen has. */
  content: string;
  /** The button's own wait against double taps. */
  pressDelay?: number;
}

/** Starts at the home, as a member with five lines in the cart. */
export async function enterShop({ app, sandbox, settle }: Visit): Promise<void> {
  const skus = [
    SAMPLE_SKUS.plain,
    SAMPLE_SKUS.discounted,
    ...ONE_OF_EACH_MODEL.slice(0, 3).map(({ id }) => id),
  ];
  fillCart(sandbox.shop, 'verified', Object.fromEntries(skus.map((id) => [id, 1])));
  await app.openShop({ member: 'verified' });
  await app.byId('viewBannerItem').first().waitFor();
  await settle();
}

export const TOUR: readonly Stop[] = [
  {
    name: 'list',
    async approach(app) {
      await app.byId('btnHomeSearch').click();
      return app.byText('smartphone').first();
    },
    content: 'txtPriceFinal',
    pressDelay: PRESS_DELAY_MS,
  },
  {
    name: 'product',
    approach: async (app) => app.byId('txtPriceFinal').first(),
    content: 'txtPdpName',
  },
  {
    name: 'cart',
    async approach(app) {
      await app.openRoute('BERANDA');
      return app.byId('btnTabKERANJANG');
    },
    content: 'viewCartLine',
  },
  {
    name: 'checkout',
    async approach(app) {
      await app.byId('btnCheckout').click();
      await chooseStore(app, 'Online', 'Gudang Online');
      return app.byId('btnCheckout');
    },
    content: 'btnBayar',
    pressDelay: PRESS_DELAY_MS,
  },
  {
    name: 'order detail',
    async approach(app) {
      await app.openRoute('BERANDA');
      await app.openRoute('PurchaseHistoryScreen');
      return app.byText(SAMPLE_ORDERS.unpaidTransfer);
    },
    content: 'txtNominal',
    pressDelay: PRESS_DELAY_MS,
  },
];
