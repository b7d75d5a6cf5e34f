import { sendAccountLink } from '@sandbox/shop/accountLinks';
import { requireSku } from '@sandbox/shop/catalogue/products';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { demoMember } from '@sandbox/shop/members';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import { ProductType } from '@/config/ProductType';
import type { Destination } from '@/navigation/routes';
import { listRequests, searchFor } from './support/catalogue';
import { submitSignIn } from './support/signIn';
import { expect, test } from './support/test';

const LIST: Destination = ['ProductListScreen2', { type: ProductType.DEFAULT }];
const linkTo = (idSku: string) => `https://www.torvakstore.com/p/${requireSku(idSku).slug}`;

test.describe('an exception while drawing', () => {
  // React writes what it caught to the console, where any error fails a journey.
  test.beforeEach(({ page }) =>
    page.addInitScript(() => {
      console.error = () => {};
    }),
  );

  test('costs that screen only, which can be left or tried again', async ({ app, sandbox }) => {
    await app.openShop({ member: 'verified', device: { os: 'ios' } });
    await app.openRoute(...LIST);
    const lift = sandbox.faults.add({
      call: 'allDepositBalances',
      mode: 'answer',
      body: { data: { allDepositBalances: { edges: 7 } } },
    });
    await app.openRoute('DepositScreen');

    await expect(app.byId('viewCrash')).toContainText('Terjadi kesalahan.');
    const { crashReports } = await app.records();
    expect(crashReports).toContainEqual({ kind: 'error', content: expect.stringContaining('TypeError') });
    await app.byId('btnBack').click();
    await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'ProductListScreen2']);

    await app.openRoute('DepositScreen');
    await expect(app.byId('viewCrash')).toBeVisible();
    lift();
    await app.byText('Coba Lagi').click();
    await expect(app.byText('Rp2.500.000')).toBeVisible();
  });

  test('costs that tab only', async ({ app, sandbox }) => {
    await app.openShop();
    sandbox.faults.add({
      call: 'GetCategoryList',
      mode: 'answer',
      body: { data: { getCategoryList: [{ id: 'c', path: 'c', name: { is: 'no text' }, children: [] }] } },
    });
    await app.openTab('KATEGORI');
    await expect(app.byId('viewCrash')).toBeVisible();
    await app.openTab('BERANDA');
    await searchFor(app, 'teko');
  });
});

const FIRST_LOADS: [call: string, screen: Destination][] = [
  ['GetProductList', LIST],
  ['AllOrders', ['PurchaseHistoryScreen']],
  ['GET */orders/saved-cart', ['SavedCartScreen']],
  ['GET */products/review', ['ReviewSayaScreen']],
  ['videoShoppingListDetail', ['VideoShoppingScreen', {}]],
];

test('a first load that fails is not taken for an empty list, and can be tried again', async ({
  app,
  sandbox,
}) => {
  const lifts = FIRST_LOADS.map(([call]) => sandbox.faults.add({ call, mode: 'refuse' }));
  await app.openShop({ member: 'verified' });
  for (const [index, [call, screen]] of FIRST_LOADS.entries()) {
    await test.step(call, async () => {
      await app.openRoute(...screen);
      await app.expectRoute(screen[0]);
      await expect(app.byId('viewError')).toContainText('Coba Lagi');
      await expect(app.byText(/belum pernah|tidak (ada yang )?ditemukan/i)).toBeHidden();

      const asked = sandbox.calls(call).length;
      lifts[index]?.();
      await app.byText('Coba Lagi').click();
      await expect.poll(() => sandbox.calls(call).length).toBeGreaterThan(asked);
      await expect(app.byId('viewError')).toBeHidden();
    });
  }
});

test("the former filter's orders do not stand under a filter that failed", async ({ app, sandbox }) => {
  await app.openShop({ member: 'verified' });
  await app.openRoute('PurchaseHistoryScreen');
  const cards = app.byText(/^INV/);
  await expect(cards.first()).toBeVisible();

  sandbox.faults.add({ call: 'AllOrders', mode: 'refuse', times: 1 });
  await app.byPlaceholder(/^Cari Kode Pesanan/).fill(SAMPLE_ORDERS.direct);
  await expect(app.byId('viewError')).toBeVisible();
  await expect(cards).toHaveCount(0);

  const lift = sandbox.faults.add({ call: 'AllOrders', mode: 'hold' });
  await app.byText('Coba Lagi').click();
  await expect(app.byId('viewError')).toBeHidden();
  await expect(cards).toHaveCount(0);
  lift();
  await expect(cards).toHaveCount(1);
});

test("a covered list follows a change of region, and never shows the former one's stock", async ({
  app,
  sandbox,
}) => {
  await app.openShop();
  await searchFor(app, 'speaker');
  await expect(app.byId('branchJKP').first()).toBeVisible();
  await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.plain });
  await app.byId('btnShowBranchSelectModal').click();
  await app.byRole('button', { name: /^Bandung/ }).click();
  await expect(app.byId('txtBranchSelected')).toHaveText('Bandung');

  const lift = sandbox.faults.add({ call: 'GetProductList', mode: 'refuse' });
  await app.device('pressBack');
  await expect(app.byId('viewError')).toBeVisible();
  await expect(app.byId('branchJKP')).toHaveCount(0);
  lift();
  await app.byText('Coba Lagi').click();
  await expect(app.byId('branchBDG').first()).toBeVisible();
  expect(listRequests(sandbox).at(-1)).toMatchObject({ keyword: 'speaker' });
});

test('the variant sheet shows the price of a dealer who signs in on the page', async ({ app }) => {
  await app.openShop();
  await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.oneLevel });
  await app.byId('imgWatchlistInActive').click();
  await app.byId('btnSignInView').click();
  await submitSignIn(app, 'dealer');
  await expect(app.byId('txtPdpPriceFinal')).toHaveText('Rp192.000');
  await app.byId('txtShowAllVariant').click();
  await expect(app.page.getByRole('dialog').getByTestId('txtPriceNormal')).toHaveText('Rp192.000');
});

test("a link's screen is not hidden by a sheet or the preview, which are back with their own", async ({
  app,
}) => {
  await app.openShop();
  await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.soldOut });
  const visitLink = async () => {
    await app.device('openLink', linkTo(SAMPLE_SKUS.plain));
    await expect(app.byId('viewInfoSku')).toContainText(SAMPLE_SKUS.plain);
    await expect(app.page.getByRole('dialog')).toHaveCount(0);
    await app.device('pressBack');
  };

  await app.byLabel('Perbesar gambar 1').click();
  await visitLink();
  await expect(app.byId('viewGalleryPreview')).toBeVisible();
  await app.device('pressBack');

  await app.byId('btnPdpRemindMe').click();
  const email = app.page.getByRole('dialog').getByRole('textbox');
  await email.fill('tamu@example.com');
  await visitLink();
  await expect(email).toHaveValue('tamu@example.com');
});

test('an account link on a fresh install, during an update, leads to a shop that sells', async ({
  app,
  sandbox,
}) => {
  sendAccountLink(sandbox.shop, 'account_activation', demoMember(sandbox.shop, 'unverified'));
  await app.launch({ launchLink: sandbox.shop.outbox.at(-1)?.link, updateScript: ['downloading'] });
  await submitSignIn(app, 'unverified');
  await expect.poll(() => app.stack()).toEqual(['TabBarScreen', 'EmailVerificationScreen']);
  expect((await app.records()).system).toContain('hideLaunchScreen');

  await app.openRoute('ProductDetailScreen', { idSku: SAMPLE_SKUS.plain });
  await expect(app.byId('btnBuy')).toBeVisible();
  // The next start asks for the choice.
  expect(await app.stored('branch_group_id')).toBeNull();
});
