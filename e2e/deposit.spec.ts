import { DEFAULT_BRANCH, ONLINE_BRANCH } from '@sandbox/shop/branches';
import { activitiesOf, balanceAt } from '@sandbox/shop/deposit/ledger';
import { pinStatusOf } from '@sandbox/shop/deposit/pin';
import { delayProcessing } from '@sandbox/shop/deposit/spending';
import { demoMember, type MemberKey } from '@sandbox/shop/members';
import { statusOf } from '@sandbox/shop/orders/lifecycle';
import { orderByCode } from '@sandbox/shop/orders/orders';
import { SAMPLE_ORDERS } from '@sandbox/shop/orders/samples';
import type { App } from './support/App';
import { button } from './support/account';
import { comeBack } from './support/checkout';
import { BANK_ACCOUNT, confirmWithdrawal, createPin, enterPin } from './support/deposit';
import { expect, test } from './support/test';

const HISTORY = 'allHistoryDepositActivities';

async function openMenu(app: App, member: MemberKey = 'verified') {
  await app.openShop({ member });
  await app.openTab('AKUN');
  await button(app, 'Deposit').click();
  await expect(app.byId('menuDepositFilter')).toBeVisible();
}

async function filterByType(app: App, name: string) {
  await app.byId('btnTransactionFilter').click();
  const option = app.page.getByRole('radio', { name });
  await option.click();
  await expect(option).toBeChecked();
  await app.byText('Terapkan').click();
  await expect(app.byId('txtTransactionFilterLabel')).toHaveText(name);
}

test('a member sets a PIN with the mailed code', async ({ app, sandbox }) => {
  await openMenu(app, 'dealer');
  await expect(app.byId('btnWithdraw')).toBeDisabled();
  await app.byText('Atur Sekarang').click();
  await app.byId('btnSend').click();
  await expect(app.byText('Email berhasil dikirim')).toBeVisible();
  await app.byId('btnOk').click();
  await expect(app.byId('btnResend')).toBeDisabled();

  const code = sandbox.shop.outbox.at(-1)?.code ?? '';
  await enterPin(app, '000000');
  await expect(app.byId('txtError')).toHaveText('Kode verifikasi salah, silahkan coba lagi');
  await enterPin(app, code);
  await enterPin(app, '802461');
  await enterPin(app, '802469');
  await expect(app.byId('txtError')).toHaveText('PIN tidak sama, silahkan coba lagi');
  await enterPin(app, '802461');
  await enterPin(app, '802461');

  await expect(app.byText('PIN Deposit Berhasil Dibuat')).toBeVisible();
  await expect(app.byId('btnWithdraw')).toBeEnabled();
  await expect(app.byId('viewDepositPinSetup')).toHaveCount(0);
  expect(sandbox.calls('AddPINVerificationCode')).toHaveLength(1);
});

test('a withdrawal keeps its branch apart from the selection, and returns to the one menu', async ({
  app,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'verified');
  await openMenu(app);
  // The second card only peeks in, and a scroll towards it would select it.
  const otherLink = app.byId('btnWithdraw').nth(1);
  await expect(otherLink).toBeEnabled();
  await otherLink.dispatchEvent('click');
  await app.byId('btnBtmSheetClose').click();
  await filterByType(app, 'Belanja');
  await expect
    .poll(() => sandbox.calls(HISTORY).at(-1)?.body)
    .toMatchObject({ branchId: DEFAULT_BRANCH.id, type: 'SHOPPING' });

  await app.byId('btnWithdraw').first().click();
  await app.byId('btnConfirmWithdraw').click();
  await expect(app.byId('errorText')).toHaveCount(3);
  await expect(app.byId('inputBankAccountOwner')).toHaveValue('Input');
  await confirmWithdrawal(app);
  await enterPin(app);

  await expect(app.byText('Permintaan berhasil dibuat')).toBeVisible();
  await expect(app.byId('txtBranchDeposit0')).toHaveText('Rp0');
  await expect(app.page.getByTestId('viewDeposit')).toHaveCount(1);
  expect(activitiesOf(sandbox.shop, member)[0]).toMatchObject({
    status: 'ACCEPTED',
    value: 145_000,
    withdrawal: { bankName: 'Mandiri', ...BANK_ACCOUNT },
  });
  expect(sandbox.calls('allDepositBalances')).toHaveLength(2);
});

test('a second PIN makes no second withdrawal, from the card whose link was pressed', async ({
  app,
  sandbox,
}) => {
  const member = demoMember(sandbox.shop, 'verified');
  const earlier = activitiesOf(sandbox.shop, member).length;
  const sent = () => sandbox.calls('AddDepositActivityWithdrawal');
  await openMenu(app);
  await expect(app.byId('btnWithdraw').nth(2)).toBeEnabled();
  await app.byId('btnWithdraw').nth(2).dispatchEvent('click');
  await confirmWithdrawal(app);
  delayProcessing(sandbox.shop, 1);
  await enterPin(app);
  await expect(app.byText('Proses Penarikan Saldo Gagal')).toBeVisible();
  await app.device('pressBack');

  await enterPin(app);
  await expect(app.byText('Permintaan berhasil dibuat')).toBeVisible();
  expect(sent()).toHaveLength(1);
  expect(activitiesOf(sandbox.shop, member).slice(0, -earlier)).toMatchObject([
    { type: 'WITHDRAWAL', value: 10_000, branch: { id: 'br-bandung' } },
  ]);
  await expect(app.byId('txtBranchDeposit2')).toHaveText('Rp0');
});

test('a waiting payment is confirmed, and survives a slow and a failed answer', async ({ app, sandbox }) => {
  await openMenu(app);
  delayProcessing(sandbox.shop, 1);
  await app.byId('btnConfirm').click();
  await enterPin(app);
  await expect(app.byText('Proses Pembayaran Gagal')).toBeVisible();

  sandbox.faults.add({
    call: 'ProcessingDepositById',
    mode: 'refuse',
    code: 'BUSY',
    message: 'Sibuk',
    times: 1,
  });
  await app.byId('btnRetry').click();
  await expect(app.byText('Sibuk')).toBeVisible();
  await app.byId('btnRetry').click();
  await expect(app.byText('Pembayaran Sedang Diproses')).toBeVisible();
  await app.expectRoute('CheckoutFinishScreen');
  expect(statusOf(orderByCode(sandbox.shop, SAMPLE_ORDERS.depositPending))).toBe('paid');
  expect(sandbox.calls('AcceptDepositActivity')).toHaveLength(1);

  await app.device('pressBack');
  await expect(app.byId('viewDeposit')).toBeVisible();
  await expect(app.byId('btnConfirm')).toHaveCount(0);
});

test('the menu recovers from failed loads, and takes a null list for an empty one', async ({
  app,
  sandbox,
}) => {
  const pageInfo = { currentPage: 1, totalPage: 0, hasNextPage: false };
  const answerNull = (call: string) =>
    sandbox.faults.add({ call, mode: 'answer', body: { data: { [call]: { edges: null, pageInfo } } } });
  for (const call of ['allDepositBalances', HISTORY]) sandbox.faults.add({ call, mode: 'refuse', times: 1 });
  answerNull(HISTORY);
  await app.openShop({ member: 'verified' });
  await app.openRoute('DepositScreen');
  await app.byText('Ulangi').click();
  await expect(app.byId('menuDepositFilter')).toBeVisible();
  await app.byText('Ulangi').click();
  await expect(app.byText('Belum ada transaksi')).toBeVisible();

  answerNull('allDepositBalances');
  await app.device('pullToRefresh');
  await app.byText('Mulai Belanja').click();
  await app.expectRoute('BERANDA');
});

test('the menu needs no PIN status, and asks again for what was lost', async ({ app, sandbox }) => {
  // The status is read at the start, too.
  sandbox.faults.add({ call: 'currentAuthenticatedMemberPIN', mode: 'refuse', times: 2 });
  sandbox.faults.add({ call: 'allPendingDepositActivities', mode: 'refuse', times: 1 });
  await app.openShop({ member: 'verified' });
  await app.openRoute('DepositScreen');
  await expect(app.byText('Status PIN Deposit gagal dimuat.')).toBeVisible();
  await expect(app.byText('Menunggu Konfirmasi')).toBeVisible();
  await expect(app.byId('btnWithdraw').first()).toBeEnabled();

  await comeBack(app);
  await expect(app.byId('btnConfirm')).toBeEnabled();
  await expect(app.byId('viewError')).toHaveCount(0);
});

test('the menu cancels a waiting payment, filters, pages and changes branch', async ({ app, sandbox }) => {
  await openMenu(app);
  await app.byId('btnCancel').click();
  await app.byText('Iya').click();
  await expect(app.byText('Deposit berhasil dibatalkan')).toBeVisible();
  await expect(app.byId('txtBranchDeposit0')).toHaveText('Rp295.000');
  expect(orderByCode(sandbox.shop, SAMPLE_ORDERS.depositPending).deposit).toBeUndefined();

  const payments = app.byId('txtTypeTransaction').filter({ hasText: 'Belanja' });
  await filterByType(app, 'Tarik Saldo');
  await expect(payments).toHaveCount(0);

  // A filter that is applied while the history loads is asked for too.
  const release = sandbox.faults.add({ call: HISTORY, mode: 'hold', times: 1 });
  await app.byId('btnClear').click();
  await expect(app.byId('btnClear')).toHaveCount(0);
  await filterByType(app, 'Belanja');
  await expect(payments.first()).toBeVisible();
  release();
  await expect(app.byId('txtTransactionAmount')).toHaveCount(0);
  await app.byId('btnClear').click();
  await expect(app.byId('txtTransactionAmount').first()).toBeVisible();

  const list = app.byId('listDeposit');
  await expect(async () => {
    await list.evaluate((view) => view.scrollBy(0, view.scrollHeight));
    expect(sandbox.calls(HISTORY).at(-1)?.body.page).toBe(3);
  }).toPass();
  await list.evaluate((view) => view.scrollBy(0, -view.scrollHeight));

  const requests = sandbox.calls(HISTORY).length;
  await app.byId('txtBranchName1').dispatchEvent('click');
  await expect(app.byId('txtTransactionCode')).toHaveText([SAMPLE_ORDERS.depositAndTransfer]);
  expect(sandbox.calls(HISTORY).slice(requests)).toMatchObject([{ body: { branchId: ONLINE_BRANCH.id } }]);
});

test.describe('west of Greenwich', () => {
  test.use({ timezoneId: 'America/Los_Angeles' });

  test('a chosen range is at most seven local days', async ({ app, sandbox }) => {
    const dayAgo = (days: number) =>
      app.page.evaluate((back) => {
        const date = new Date();
        date.setDate(date.getDate() - back);
        return date.toLocaleDateString('sv');
      }, days);
    async function chooseStart(day: string, shown: string, turn: 'left' | 'right') {
      await app.byId('manualDateLeft').click();
      if (day.slice(0, 7) !== shown.slice(0, 7)) await app.byId(`calendar.header.${turn}Arrow`).click();
      await app.byId(`calendar.day_${day}`).click();
    }
    await openMenu(app);
    const [today, tooEarly, start] = [await dayAgo(0), await dayAgo(7), await dayAgo(2)];

    await app.byId('btnDateFilter').click();
    await app.byId('contaienrOption2').click();
    await chooseStart(tooEarly, await dayAgo(6), 'left');
    await expect(app.byId('alertMessage')).toHaveText('Periode tanggal yang dapat dipilih 7 hari.');
    await expect(app.byId('buttonApply')).toBeDisabled();
    await chooseStart(start, tooEarly, 'right');
    await app.byId('buttonApply').click();

    await expect(app.byId('txtDateFilterLabel')).toHaveText(`${start} - ${today}`);
    await expect
      .poll(() => sandbox.calls(HISTORY).at(-1)?.body)
      .toMatchObject({ startDate: start, endDate: today });
  });
});

test('five wrong PINs lock the deposit, and a mailed code opens it again', async ({ app, sandbox }) => {
  const member = demoMember(sandbox.shop, 'verified');
  await openMenu(app);
  await app.byId('btnConfirm').click();
  for (const remaining of [4, 3, 2, 1]) {
    await enterPin(app, '999999');
    await expect(app.byId('txtPinError')).toContainText(`${remaining} kali`);
  }
  await enterPin(app, '999999');
  await expect(app.byText('Deposit dikunci')).toBeVisible();
  await app.byText('Kembali ke Menu Deposit').click();
  await expect(app.byId('viewDepositPinSetup')).toContainText('Penggunaan PIN deposit dikunci. ');
  await expect(app.byId('btnConfirm')).toBeDisabled();
  expect(balanceAt(sandbox.shop, member, DEFAULT_BRANCH).value).toBe(145_000);

  await app.byId('btnBack').click();
  await button(app, 'Atur PIN Deposit').click();
  await app.byText('Buka Deposit').click();
  await createPin(app, sandbox, '802461');
  expect(await app.stack()).toEqual(['TabBarScreen']);
  await button(app, 'Deposit').click();
  await expect(app.byId('btnConfirm')).toBeEnabled();
  expect(pinStatusOf(sandbox.shop, member)).toBe('ACTIVE');
});
