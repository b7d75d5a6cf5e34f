import type { Fault } from '@sandbox/http/faults';
import type { Sandbox } from '@sandbox/Sandbox';
import { fillCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { expireTokens, revokeRefreshTokens } from '@sandbox/shop/tokens';
import { ProductType } from '@/config/ProductType';
import type { Destination } from '@/navigation/routes';
import type { App } from './support/App';
import { checkoutByCourier, chooseCourier, chooseStore, goToPayment } from './support/checkout';
import { seedFor } from './support/seed';
import { expect, test } from './support/test';
import { watchTraffic } from './support/traffic';

const FAULTS: Record<string, Fault> = {
  'a dropped connection': { call: '*', mode: 'drop' },
  'a 500': { call: '*', mode: 'refuse', status: 500 },
  'an HTML error page': { call: '*', mode: 'html' },
  'null for the data': { call: '*', mode: 'answer', body: { data: null } },
  'null for every field': { call: '*', mode: 'nulls' },
};

interface Screen {
  /** Its route, or the way to it from the first step of the checkout. */
  open: Destination | ((app: App) => Promise<unknown>);
  /** Asks for what the screen does not load by itself. */
  act?: (app: App) => Promise<unknown>;
  /** A call that is answered, since the screen sends its other calls only after that. */
  spared?: string;
  /** Drawn from the shop's answers. */
  loaded: RegExp;
  /** What the customer reads instead. */
  failed: RegExp;
  /** After a failure the skeleton stays, behind a dialog that closes the screen. */
  keepsSkeleton?: boolean;
}

const RETRY = /^Coba Lagi$/;
const KETTLE = /^Tirtava Teko Mini$/;
const PRODUCT: Destination = ['ProductDetailScreen', { idSku: SAMPLE_SKUS.plain }];
const ORDER = SAMPLE_ORDERS.unpaidTransfer;

async function walkToPayment(app: App) {
  await checkoutByCourier(app);
  await chooseCourier(app);
  await goToPayment(app);
}

const SCREENS: Record<string, Screen> = {
  home: { open: ['BERANDA'], loaded: /^#HematTiapHari$/, failed: RETRY },
  category: { open: ['KATEGORI'], loaded: /^Fotografi$/, failed: RETRY },
  search: {
    open: ['SearchScreen'],
    act: (app) => app.byId('txtSearch').fill('blend'),
    loaded: /Blender Halus/,
    failed: /^"Blend" di TorvakStore$/,
  },
  list: {
    open: ['ProductListScreen2', { type: ProductType.DEFAULT, searchValue: 'blender' }],
    loaded: /Blender Halus/,
    failed: RETRY,
  },
  product: {
    open: PRODUCT,
    loaded: KETTLE,
    failed: /^(Terjadi kesalahan|Produk tidak ditemukan)/,
    keepsSkeleton: true,
  },
  'product sections': { open: PRODUCT, spared: 'productBySKUId', loaded: /^Lihat 3 Wilayah/, failed: KETTLE },
  cart: { open: ['KERANJANG'], loaded: KETTLE, failed: RETRY },
  'shipping method': { open: async () => {}, loaded: /^Gudang Online$/, failed: RETRY },
  'store detail': {
    open: (app) => chooseStore(app, 'Online', 'Gudang Online'),
    loaded: KETTLE,
    failed: RETRY,
  },
  checkout: { open: checkoutByCourier, loaded: /Rp300 untuk asuransi/, failed: RETRY },
  payment: { open: walkToPayment, loaded: /^Pakai Saldo Deposit$/, failed: /^Bank Transfer$/ },
  'placed order': {
    open: ['CheckoutFinishScreen', { code: ORDER }],
    loaded: /^Waiting Payment$/,
    failed: RETRY,
  },
  orders: { open: ['PurchaseHistoryScreen'], loaded: /^Waiting Payment$/, failed: RETRY },
  'order detail': {
    open: ['PurchaseHistoryDetailScreen', { id: ORDER }],
    loaded: /^Waiting Payment$/,
    failed: RETRY,
  },
  deposit: { open: ['DepositScreen'], loaded: /^Rp2.500.000$/, failed: /^Ulangi$/ },
  'deposit sections': {
    open: ['DepositScreen'],
    spared: 'allDepositBalances',
    loaded: /^Konfirmasi$/,
    failed: /^Rp2.500.000$/,
  },
  account: {
    open: ['AKUN'],
    // The profile is loaded at the start, and after that only by a pull.
    act: async (app) => {
      await expect(app.byText('Budi Santoso')).toBeVisible();
      await app.device('pullToRefresh');
    },
    loaded: /^Atur PIN Deposit$/,
    failed: /^(Terjadi kesalahan|Internal server error)/,
  },
  // A null list counts as an empty one.
  addresses: {
    open: ['SettingAddressScreen'],
    loaded: /^Ratna Santoso$/,
    failed: /^(Coba Lagi|Tambah Alamat)$/,
  },
};

/** Leaves only a screen that asks the shop for nothing, so that the next one mounts anew. */
async function closeScreens(app: App) {
  await app.page.evaluate(() => window.driver.resetTo('CustomerServiceScreen'));
  await expect.poll(() => app.stack(), { intervals: [25] }).toEqual(['CustomerServiceScreen']);
}

/** Starts without the home, whose answers would fill the cache. */
async function start(app: App, sandbox: Sandbox) {
  const settle = await watchTraffic(app.page);
  fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 1 });
  await app.launch({}, seedFor(sandbox.shop, { member: 'verified' }));
  await app.page.waitForFunction(() => window.driver.currentRoute() === 'MySplashScreen');
  await closeScreens(app);
  await settle();
  // What the splash screen asked for on the home's behalf goes stale.
  await app.page.clock.fastForward(60_000);
  return settle;
}

async function destinationOf(app: App, { open }: Screen): Promise<Destination> {
  if (Array.isArray(open)) return open;
  await app.openRoute('KERANJANG');
  await app.byId('btnCheckout').click();
  await expect(app.byId('txtShippingTitle')).toBeVisible();
  await open(app);
  const top = (await app.slice('nav')).routes.at(-1);
  return [top?.routeName, top?.params] as Destination;
}

/** Spinners and the bars of skeletons, but not a flash sale's stock bar. */
const loaders = (app: App) =>
  app.inView(app.page.locator('[role="progressbar"]:not([aria-valuenow]), [aria-busy="true"]'));

async function expectLoaded(app: App, { loaded }: Screen) {
  await expect(app.byText(loaded).first()).toBeVisible();
  await expect(loaders(app)).toHaveCount(0);
}

async function expectFailed(app: App, { failed, loaded, keepsSkeleton }: Screen, mayBeCached = false) {
  const text = mayBeCached ? app.byText(failed).or(app.byText(loaded)) : app.byText(failed);
  await expect(text.first()).toBeVisible();
  if (keepsSkeleton) {
    await expect(loaders(app)).not.toHaveCount(0);
    await app.byText(/^ok$/i).click();
  }
  await expect(loaders(app)).toHaveCount(0);
}

for (const [name, screen] of Object.entries(SCREENS)) {
  test(`${name}: outlasts every fault, and recovers`, async ({ app, sandbox }) => {
    const settle = await start(app, sandbox);
    const destination = await destinationOf(app, screen);
    if (screen.spared) sandbox.faults.add({ call: screen.spared, mode: 'delay', ms: 0 });

    /** @returns whether the screen asked the shop for anything */
    async function visit(fault?: Fault) {
      await closeScreens(app);
      const lift = fault && sandbox.faults.add(fault);
      const callsBefore = sandbox.calls().length;
      await app.openRoute(...destination);
      await screen.act?.(app);
      await settle();
      lift?.();
      return sandbox.calls().length > callsBefore;
    }

    for (const [faultName, fault] of Object.entries(FAULTS)) {
      await test.step(`${faultName}, before any answer`, async () => {
        expect(await visit(fault), 'the fault strikes').toBe(true);
        await expectFailed(app, screen);
      });
    }

    await test.step('an expired token is renewed', async () => {
      expireTokens(sandbox.shop);
      await visit();
      await expectLoaded(app, screen);
    });

    for (const [faultName, fault] of Object.entries(FAULTS)) {
      await test.step(`${faultName}, after a good answer`, async () => {
        await visit(fault);
        await expectFailed(app, screen, true);
        await visit();
        await expectLoaded(app, screen);
      });
    }
  });
}

const FAILED_STARTS = [
  { who: 'a member', member: 'verified', fault: { call: '*', mode: 'nulls' } },
  { who: 'a guest', member: undefined, fault: { call: '*', mode: 'refuse', status: 500 } },
] as const;

for (const { who, member, fault } of FAILED_STARTS) {
  test(`${who} gets past the splash screen although every call fails`, async ({ app, sandbox }) => {
    const settle = await watchTraffic(app.page);
    const lift = sandbox.faults.add(fault);
    await app.launch({}, seedFor(sandbox.shop, { member }));
    await expect(async () => {
      await settle();
      expect(await app.stack()).toEqual(['TabBarScreen']);
    }).toPass();
    await expect(app.byText(RETRY)).toBeVisible();
    await settle();

    lift();
    await app.byText(RETRY).click();
    await expect(app.byText('#HematTiapHari')).toBeVisible();
  });
}

test('a token that cannot be renewed leads to the sign-in, and leaves no skeleton behind', async ({
  app,
  sandbox,
}) => {
  await app.openShop({ member: 'verified' });
  await expect(app.byText('#HematTiapHari')).toBeVisible();
  revokeRefreshTokens(sandbox.shop);
  await app.openRoute(...PRODUCT);
  await expect(app.byText(/^Sesi Anda telah habis/)).toBeVisible();
  await app.byId('btnPositive').click();
  await app.expectRoute('LoginScreen');
  await app.device('pressBack');
  await expect(loaders(app)).toHaveCount(0);
});
