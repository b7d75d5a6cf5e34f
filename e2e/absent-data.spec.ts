/*
 * Opens screens of the shop while chosen fields are null in the sandbox's answers, and checks that
 * the rest still reads well. The table holds one case per test: the fields to blank, the route to
 * open, steps to take there, and texts that must or must not show. The loop at the end runs them
 * all in the same way, for a member with two products in the cart. A check that belongs to an
 * earlier moment than the end has to sit in the case's act.
 */
import { fillCart } from '@sandbox/shop/carts';
import { DEAL_SKUS, dealId, EVENT_KEYS } from '@sandbox/shop/catalogue/events';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { ProductType } from '@/config/ProductType';
import type { Destination } from '@/navigation/routes';
import type { App } from './support/App';
import { checkoutByPickup, chooseStore } from './support/checkout';
import type { ShopVisit } from './support/seed';
import { expect, test } from './support/test';

interface Case {
  /** Null in every answer, from the start on. */
  fields: string[];
  open: Destination;
  /**
   * Device settings for the start, such as the flag that switches the pin-point addresses on.
   */
  device?: ShopVisit['device'];
  /**
   * Runs after the route has opened and before the final checks; a failed expectation in it fails
   * the test.
   */
  act?: (app: App) => Promise<unknown>;
  shows: string | RegExp;
  /**
   * Must match nothing at all, whereas for shows one visible match is enough.
   */
  hides?: string | RegExp;
}

const CARD = ['group', 'price', 'variants', 'pageInfo'];
/** The first entry of every list. */
const HOLES = ['0'];
const PRODUCT: Destination = ['ProductDetailScreen', { idSku: SAMPLE_SKUS.plain }];
const UNPAID: Destination = ['PurchaseHistoryDetailScreen', { id: SAMPLE_ORDERS.unpaidTransfer }];
const ORDER = ['type', 'status', 'state', 'detail', 'paymentInformation'].map(
  (name) => `orderByCode.${name}`,
);

const CASES: Record<string, Case> = {
  'the home, without slides, prices and branches': {
    fields: ['banner.slide', 'price', 'shoppingMethod', 'branch'],
    open: ['BERANDA'],
    act: (app) => expect(app.byId('viewBannerPlaceholder')).toHaveCount(0),
    shows: 'Lihat Semua',
  },
  'the categories, without their targets': { fields: ['appScreen'], open: ['KATEGORI'], shows: 'Fotografi' },
  'a list of bare records': {
    fields: CARD,
    open: ['ProductListScreen2', { type: ProductType.DEFAULT, searchValue: 'blender' }],
    shows: 'Rp0',
  },
  'a deal without a price, which cannot be ordered': {
    fields: CARD,
    open: ['ProductListScreen2', { type: ProductType.FLASH_SALE, eventKey: EVENT_KEYS.flashRunning }],
    // The deal can still be opened for ordering, but without a price the pay button has to stay
    // disabled.
    async act(app) {
      await app.byText('Beli Sekarang').first().click();
      await expect(app.byId('btnBayar')).toBeDisabled();
    },
    shows: 'Coba Lagi',
  },
  "a video's bare products": {
    fields: CARD,
    open: ['VideoShoppingScreen', { id: 'kopi-kafe-di-rumah' }],
    act: (app) => app.byId('btnVideoProducts').first().click(),
    shows: /^SKU: \w+$/,
    hides: /^Rp/,
  },
  'a product, without reviews, measures and specification': {
    fields: ['reviewSummary', 'weight', 'volume.width', 'specification', ...CARD],
    open: PRODUCT,
    // The missing reviews are checked before the tap, as the final checks are about the details
    // that it opens.
    async act(app) {
      await expect(app.byText('Belum ada ulasan').first()).toBeVisible();
      await app.byText('Baca selengkapnya').click();
    },
    shows: 'Rincian Produk',
    hides: 'Spesifikasi',
  },
  'a weightless deal': {
    fields: ['product.weight', 'productBySKUId.weight'],
    open: [
      'ProductDetailScreen',
      { idSku: DEAL_SKUS.open, eventId: dealId(EVENT_KEYS.flashRunning, DEAL_SKUS.open) },
    ],
    act: (app) => app.byText('Beli Sekarang').click(),
    shows: '1 x Rp75.000',
  },
  'reviews without their texts': {
    fields: ['edges.content', 'edges.title', 'pageInfo'],
    open: PRODUCT,
    // A product's name could show before its reviews do, so this waits for a rating among them.
    act: (app) => app.byId('viewProductReview').getByTestId('rating').first().waitFor(),
    shows: 'Tirtava Teko Mini',
  },
  'a weightless cart line': { fields: ['product.weight'], open: ['KERANJANG'], shows: 'Berat: 0 Kg' },
  'a cart line without its SKU': { fields: ['productSKU'], open: ['KERANJANG'], shows: /kosong/i },
  'a cart whose recommendations have no item': {
    fields: ['parade_items.item'],
    open: ['KERANJANG'],
    shows: 'Pilih Metode Belanja',
    hides: 'Rekomendasi',
  },
  'a cart whose recommendations have a hole': {
    fields: ['parade_items.0'],
    open: ['SecondaryCartScreen'],
    shows: 'Rekomendasi',
  },
  'suggestions without a name': {
    fields: ['data.Name'],
    open: ['SearchScreen'],
    async act(app) {
      await app.byRole('textbox').or(app.byRole('searchbox')).fill('blender');
      await app.byId('btnSuggestion').first().click();
    },
    shows: 'Rincian Produk',
  },
  'searches and suggestions with a hole': {
    fields: HOLES,
    open: ['SearchScreen'],
    // Two lists have a hole here: the searches show before typing and the suggestions after it, so
    // each needs its own check.
    async act(app) {
      const field = app.byRole('textbox').or(app.byRole('searchbox'));
      await expect(app.byText('smartphone')).toBeVisible();
      await field.fill('blender');
      await expect(app.byId('btnSuggestion').first()).toBeVisible();
    },
    shows: /Blender/,
  },
  'regions with a hole': {
    fields: HOLES,
    open: ['SearchRegionScreen'],
    act: (app) => app.byId('inputSearchRegion').fill('jakarta'),
    shows: /^DKI Jakarta/,
  },
  'payment rules and banks with a hole': {
    fields: ['methods.0'],
    open: ['ConfirmPaymentScreen', { code: SAMPLE_ORDERS.unpaidTransfer, createdAt: 0 }],
    // The first method is the null one, so BCA goes missing while Mandiri, further on, is still
    // offered.
    act: (app) => app.byId('btnSelectBank').click(),
    shows: 'Mandiri',
    hides: 'BCA',
  },
  "a member's reviews without page numbers, which still load": {
    fields: ['meta'],
    open: ['ReviewSayaScreen'],
    // Reads the number of loaded reviews from the app's state: more than 10 proves that a second
    // page came without page numbers, and exactly 10 after the refresh that the list began again.
    async act(app) {
      const held = async () => (await app.slice('myReview')).payload.data.length;
      // The wheel acts on what lies under the pointer, so the pointer goes onto the list first.
      await app.byId('viewMyReview').first().hover();
      await app.page.mouse.wheel(0, 5000);
      await expect.poll(held).toBeGreaterThan(10);
      await app.page.mouse.wheel(0, -5000);
      // At its end, the reloaded list would go straight on to its second page.
      await expect(app.byText(/^Nusavo Smartphone Senja/)).toBeInViewport();
      await app.device('pullToRefresh');
      await expect.poll(held).toBe(10);
    },
    shows: 'LIHAT PRODUK',
  },
  'a store option with a hole in its lines': {
    fields: ['skuList.0'],
    open: ['KERANJANG'],
    // Either product name will do at the end, as this case does not fix which line comes first and
    // is lost.
    async act(app) {
      await app.byId('btnCheckout').click();
      await chooseStore(app, 'Online', 'Gudang Online');
    },
    shows: /Merdu 500|Teko Mini/,
  },
  'a pickup by a member whose addresses have no region': {
    fields: ['region'],
    open: ['KERANJANG'],
    async act(app) {
      await app.byId('btnCheckout').click();
      await checkoutByPickup(app);
    },
    shows: 'Rp450.000',
  },
  'pin-point addresses without their texts': {
    fields: ['address', 'region.name', 'postalCode'],
    device: { flags: { pin_point_address: true } },
    open: ['SettingAddressScreen'],
    shows: 'Ratna Santoso',
  },
  'a watchlist without its page numbers': {
    fields: CARD,
    open: ['WatchListScreen'],
    shows: 'Rp0',
    hides: 'Coba Lagi',
  },
  'balances of unnamed branches, which leave no placeholder': {
    fields: ['edges.branch.name'],
    open: ['DepositScreen'],
    // The amount shows that the balances have come; before that, finding no busy placeholder would
    // prove nothing.
    async act(app) {
      await expect(app.byText('Rp2.500.000')).toBeVisible();
      await expect(app.inView(app.page.locator('[aria-busy="true"]'))).toHaveCount(0);
    },
    shows: 'Rp2.500.000',
  },
  'a bare order, which is not called paid': {
    fields: ORDER,
    open: UNPAID,
    shows: SAMPLE_ORDERS.unpaidTransfer,
    hides: 'Lunas',
  },
  'a bare placed order': {
    fields: ORDER,
    open: ['CheckoutFinishScreen', { code: SAMPLE_ORDERS.unpaidTransfer }],
    shows: SAMPLE_ORDERS.unpaidTransfer,
  },
  'an order without its code and amounts': {
    fields: ['orderByCode.code', 'total'],
    open: UNPAID,
    // An unknown amount reads as a dash, since Rp0 would tell the member that nothing is due.
    act: (app) => expect(app.byId('txtNominal')).toHaveText('-'),
    shows: 'Total Bayar',
    hides: 'Rp0',
  },
  'a placed order without the amount to transfer': {
    fields: ['uniqueCode'],
    open: ['CheckoutFinishScreen', { code: SAMPLE_ORDERS.unpaidTransfer }],
    async act(app) {
      await expect(app.byId('txtNominal')).toHaveText('-');
      await expect(app.byId('btnNominalCopy')).toHaveCount(0);
    },
    shows: SAMPLE_ORDERS.unpaidTransfer,
  },
  'addresses without ids, which stay apart': {
    fields: ['getMemberAddress.id'],
    device: { flags: { pin_point_address: true } },
    open: ['SettingAddressScreen'],
    // With null ids the addresses cannot be told apart by id: one must show exactly once, and the
    // other beside it.
    act: (app) => expect(app.byText(/Jl\. Cendana/)).toHaveCount(1),
    shows: /Jl\. Kenanga/,
  },
  'an order without city and postal code': {
    fields: ['cityName', 'postalCode', 'quantity'],
    open: UNPAID,
    shows: /No\. 17\sDKI Jakarta$/,
  },
};

for (const [name, { fields, open, device, act, shows, hides }] of Object.entries(CASES)) {
  test(name, async ({ app, sandbox }) => {
    fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 1, [SAMPLE_SKUS.discounted]: 1 });
    // Set before the shop opens, so that the answers of the start have the blanks too, not just
    // those of the screen.
    sandbox.faults.add({ call: '*', mode: 'nullFields', fields });
    await app.openShop({ member: 'verified', device });
    await app.openRoute(...open);
    await act?.(app);

    // Comes first because the counts of zero below would pass at once on a screen that is still
    // empty.
    await expect(app.byText(shows).first()).toBeVisible();
    // The word boundaries catch a value printed by mistake, as in null Kg, but not a longer word
    // that contains it.
    await expect(app.byText(/\b(null|undefined|NaN)\b/)).toHaveCount(0);
    if (hides) await expect(app.byText(hides)).toHaveCount(0);
  });
}
