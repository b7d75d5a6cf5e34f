import type { Page } from '@playwright/test';
import type { Sandbox } from '@sandbox/Sandbox';
import { DEFAULT_BRANCH } from '@sandbox/shop/branches';
import { addToCart, fillCart, memberCart } from '@sandbox/shop/carts';
import { SAMPLE_SKUS } from '@sandbox/shop/catalogue/samples';
import { setBalance } from '@sandbox/shop/deposit/ledger';
import { demoMember, findMemberByEmail, type MemberKey } from '@sandbox/shop/members';
import { revokeRefreshTokens } from '@sandbox/shop/tokens';
import type { App } from './support/App';
import { button, dismissDialog, enterOneTimeCode, logOut, messageTo } from './support/account';
import { checkoutByPickup, goToPayment } from './support/checkout';
import { BANK_ACCOUNT, confirmWithdrawal, createPin, enterPin } from './support/deposit';
import { openLogin, submitSignIn, webPage } from './support/signIn';
import { expect, test } from './support/test';

const EMAIL = 'tania@example.com';
const PHONE = '081377700011';
const PASSWORD = 'sandi-tania-7';
const WRONG_PASSWORD = 'sandi-keliru-7';
const PIN = '802461';
const WRONG_PIN = '802469';

type Write = [name: string, value: string];

/** Hears every write, so that a secret that is stored only for a moment is caught too. */
async function watchStorage(page: Page): Promise<Write[]> {
  const writes: Write[] = [];
  await page.exposeFunction('noteWrite', (...write: Write) => writes.push(write));
  await page.addInitScript(() => {
    const { setItem } = Storage.prototype;
    Storage.prototype.setItem = function (name, value) {
      Reflect.get(window, 'noteWrite')(name, value);
      setItem.call(this, name, value);
    };
  });
  return writes;
}

function watchConsole(page: Page): Promise<unknown>[] {
  const lines: Promise<unknown>[] = [];
  page.on('console', (message) => {
    const values = message.args().map((value) => value.jsonValue().catch(() => undefined));
    lines.push(Promise.all([message.text(), ...values]));
  });
  return lines;
}

/** Puts each written value back, and reads it as the application would. */
const unseal = (page: Page, writes: Write[]) =>
  page.evaluate(async (sealed) => {
    const values: (string | null)[] = [];
    for (const [name, value] of sealed) {
      localStorage.setItem(name, value);
      values.push(await window.driver.stored(name));
    }
    return values;
  }, writes);

async function sessionTokens(app: App): Promise<string[]> {
  const session = JSON.stringify([await app.slice('login'), await app.slice('cognitoSignIn')]);
  return tokensIn(session);
}

const tokensIn = (json: string) => json.match(/(?<=token":")[^"]+/gi) ?? [];

const pinTokens = (sandbox: Sandbox) =>
  ['AddPIN', 'checkoutPickup', 'AddDepositActivityWithdrawal'].flatMap((call) =>
    tokensIn(JSON.stringify(sandbox.calls(call).map(({ body }) => body))),
  );

function readableIn(place: unknown, secrets: string[]): string[] {
  const text = JSON.stringify(place);
  // Six digits may well be part of a longer number, such as a time.
  return secrets.filter((secret) => new RegExp(`(?<!\\d)${secret}(?!\\d)`).test(text));
}

test('from registering to a withdrawal, no secret reaches storage, the console or a report', async ({
  app,
  page,
  sandbox,
}) => {
  test.slow();
  const writes = await watchStorage(page);
  const consoleLines = watchConsole(page);
  const tokens: string[] = [];
  await app.openShop();

  await test.step('register and activate', async () => {
    await app.openTab('AKUN');
    await app.byId('btnSignUp').click();
    await app.byLabel('Nama Lengkap').fill('Tania Kusuma');
    await app.byLabel('Email').fill(EMAIL);
    await app.byLabel('Nomor HP').fill(PHONE);
    await app.byLabel('Password').fill(PASSWORD);
    await button(app, 'Daftar').click();
    await app.expectRoute('BERANDA');
    await app.device('openLink', (await messageTo(sandbox, EMAIL)).link);
    await button(app, 'VERIFIKASI').click();
    await expect(app.byText('Akun Anda sudah terverifikasi. Selamat berbelanja!')).toBeVisible();
    tokens.push(...(await sessionTokens(app)));
  });

  await test.step('sign in with the password', async () => {
    await app.openTab('AKUN');
    await logOut(app);
    await app.byId('btnSignInView').click();
    await app.byId('txtEmail').fill(EMAIL);
    await app.byId('txtPassword').fill(WRONG_PASSWORD);
    await app.byId('btnSignIn').click();
    await expect(app.byText('Email / password tidak sesuai.')).toBeVisible();
    await app.byId('txtPassword').fill(PASSWORD);
    await app.byId('btnSignIn').click();
    await app.expectRoute('BERANDA');
    tokens.push(...(await sessionTokens(app)));
  });

  await test.step('verify the phone', async () => {
    await app.openTab('AKUN');
    await button(app, 'Edit Profile').click();
    await button(app, 'Verifikasi Nomor Telepon').click();
    await button(app, 'Lanjut').click();
    await enterOneTimeCode(app, sandbox, PHONE);
    await expect(app.byText('Nomor HP berhasil diverifikasi')).toBeVisible();
    await app.byId('btnBack').click();
  });

  await test.step('set a PIN and pay with the deposit', async () => {
    const member = findMemberByEmail(sandbox.shop, EMAIL);
    if (!member) throw new Error('The shop has no such member');
    setBalance(sandbox.shop, member, DEFAULT_BRANCH, 500_000);
    addToCart(memberCart(sandbox.shop, member), [{ skuId: SAMPLE_SKUS.plain, quantity: 1 }]);
    await app.openTab('KERANJANG');
    await app.byId('btnCheckout').click();
    await checkoutByPickup(app);
    await goToPayment(app);
    await app.byText('Atur Sekarang').click();
    await app.byId('btnSend').click();
    await createPin(app, sandbox, PIN);
    await app.byId('buttonPay').click();
    await enterPin(app, WRONG_PIN);
    await expect(app.byId('txtPinError')).toBeVisible();
    await enterPin(app, PIN);
    await expect(app.byText('Transaksi Anda Berhasil!')).toBeVisible();
    await app.device('pressBack');
  });

  await test.step('withdraw the rest', async () => {
    await app.openTab('AKUN');
    await button(app, 'Deposit').click();
    await app.byId('btnWithdraw').click();
    await confirmWithdrawal(app);
    await enterPin(app, PIN);
    await expect(app.byText('Permintaan berhasil dibuat')).toBeVisible();
  });

  const codes = sandbox.shop.outbox.flatMap(({ code }) => code ?? []);
  expect(codes).toHaveLength(3);
  expect(pinTokens(sandbox)).toHaveLength(3);
  const neverKept = [
    PASSWORD,
    WRONG_PASSWORD,
    PIN,
    WRONG_PIN,
    BANK_ACCOUNT.number,
    ...codes,
    ...pinTokens(sandbox),
  ];

  const records = await app.records();
  const places = {
    records,
    writes,
    console: await Promise.all(consoleLines),
    cookies: await page.context().cookies(),
  };
  for (const [name, place] of Object.entries(places)) {
    expect(readableIn(place, [...neverKept, ...tokens]), name).toEqual([]);
  }
  for (const reports of [records.analytics, records.crashLog, records.crashReports]) {
    expect(readableIn(reports, ['RegisterScreen', 'DepositPinInputScreen'])).toHaveLength(2);
  }

  // Under the seal the session's tokens are kept, and nothing else is.
  const unsealed = await unseal(page, writes);
  expect(readableIn(unsealed, tokens)).not.toEqual([]);
  expect(readableIn(unsealed, neverKept)).toEqual([]);
});

async function signInOnHostedPage(app: App, account: string): Promise<void> {
  await app.byId('btnSignInGoogle').click();
  await webPage(app).getByTestId(account).click();
}

async function signInByPassword(app: App, key: MemberKey): Promise<void> {
  await app.byId('btnSignInView').click();
  await submitSignIn(app, key);
}

async function deleteAccount(app: App, sandbox: Sandbox, email: string): Promise<void> {
  await button(app, 'Hapus Akun').click();
  await app.inView(app.page.getByRole('checkbox')).click();
  await button(app, 'Konfirmasi').click();
  await dismissDialog(app);
  await app.device('openLink', (await messageTo(sandbox, email)).link);
  await button(app, 'Ya, Hapus Akun').click();
  await app.expectRoute('LoginScreen');
}

const everythingStored = (page: Page) =>
  page.evaluate(() => Promise.all(Object.keys(localStorage).map((name) => window.driver.stored(name))));

const wholeState = (page: Page) => page.evaluate(() => JSON.stringify(window.driver.state()));

const WAYS_IN: [MemberKey, (app: App) => Promise<void>][] = [
  ['newcomer', (app) => signInByPassword(app, 'newcomer')],
  ['social', (app) => signInOnHostedPage(app, 'hostedDirect')],
  ['linked', (app) => signInOnHostedPage(app, 'hostedLinked')],
];

async function letExpire(app: App, sandbox: Sandbox): Promise<void> {
  revokeRefreshTokens(sandbox.shop);
  await app.dispatch({ type: 'GET_PROFILE_REQUEST' });
  await button(app, 'OK').click();
  await app.expectRoute('LoginScreen');
}

const ENDINGS = { logout: logOut, deletion: deleteAccount, expiry: letExpire };

for (const [key, signIn] of WAYS_IN) {
  for (const [ending, end] of Object.entries(ENDINGS)) {
    test(`nothing of the ${key} member stays on the phone after the ${ending}`, async ({
      app,
      page,
      sandbox,
    }) => {
      const { email, name, phone, username, social } = demoMember(sandbox.shop, key);
      fillCart(sandbox.shop, key, { [SAMPLE_SKUS.plain]: 1 });
      await app.openShop({ device: { os: 'ios' } });
      await openLogin(app);
      await signIn(app);
      await app.expectRoute('BERANDA');
      await expect.poll(async () => (await app.slice('cart')).payload).toHaveLength(1);
      // What a registration on this phone leaves until the address is verified.
      await app.dispatch({
        type: 'SAVE_DATA_REGISTER_REQUEST',
        data: { email, data: { isNeedVerify: true } },
      });
      const tokens = await sessionTokens(app);
      // Every signed token begins alike, also those of the linked account's social identity.
      const traces = [
        ...tokens,
        ...tokens.map((token) => token.split('.')[0] ?? ''),
        email,
        social?.email ?? email,
        name,
        phone,
        username,
      ];
      await expect.poll(async () => readableIn(await everythingStored(page), tokens)).toEqual(tokens);
      const clearings = async () =>
        (await app.records()).system.filter((each) => each === 'clearCookies').length;
      const clearedAtSignIn = await clearings();

      await app.openTab('AKUN');
      await end(app, sandbox, email);
      await expect.poll(async () => (await app.slice('logout')).undelivered).toEqual([]);

      await expect.poll(clearings).toBeGreaterThan(clearedAtSignIn);
      const { crashReports, crashLog } = await app.records();
      expect(crashReports.findLast(({ kind }) => kind === 'user')?.content).toBeNull();
      expect(crashLog.findLast((line) => line.startsWith('USER'))).toBe('USER ');
      // The page's text includes the covered tabs.
      expect(readableIn([await wholeState(page), await page.textContent('body')], traces)).toEqual([]);
      await expect.poll(async () => readableIn(await everythingStored(page), traces)).toEqual([]);

      await app.restart();
      expect(readableIn([await wholeState(page), await everythingStored(page)], traces)).toEqual([]);
    });
  }
}

test("the next member's cart tab shows nothing of the last one's, even while its reads fail", async ({
  app,
  sandbox,
}) => {
  fillCart(sandbox.shop, 'verified', { [SAMPLE_SKUS.plain]: 1 });
  await app.openShop({ member: 'verified' });
  await app.openTab('KERANJANG');
  await expect(app.byId('viewCartLine')).toBeVisible();
  await expect(app.byId('viewCartWatchlist')).toBeVisible();

  for (const call of ['currentCart', 'GetWatchList']) sandbox.faults.add({ call, mode: 'refuse' });
  await app.openTab('AKUN');
  await logOut(app);
  await signInByPassword(app, 'newcomer');
  await app.expectRoute('BERANDA');
  await app.openTab('KERANJANG');

  await expect(app.byText('Coba Lagi')).toBeVisible();
  // Drawn together with the watchlist, after the lines.
  await expect(app.byText('Rekomendasi')).toBeVisible();
  await expect(app.byId('viewCartLine')).toBeHidden();
  await expect(app.byId('viewCartWatchlist')).toBeHidden();
});
