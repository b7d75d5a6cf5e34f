/*
 * Moves deposit: it pays for orders, withdraws balances, and accepts or cancels what is waiting.
 * An activity is opened first, which takes its amount off the balance, then confirmed, and settled
 * at once unless a processing delay is set; in that case later questions through `askAbout` settle
 * it. Cancelling either the activity or its order puts the amount back. The listener for cancelled
 * orders is registered when this module loads.
 */
import type { DepositActivityAddDepositActivityWithdrawalInput } from '@/graphql/generated/schema';
import { type Branch, findBranch } from '../branches';
import type { Member } from '../members';
import { confirmDeposit, onOrderCancelled, totalOf, withdrawDeposit } from '../orders/lifecycle';
import type { Order } from '../orders/Order';
import { orderByCode } from '../orders/orders';
import { notFound, ShopError } from '../ShopError';
import { defineState, type Shop } from '../shop';
import type { DepositActivity } from './DepositActivity';
import { allActivities, balanceAt, changeBalance, openActivity, pendingAt, requireActivity } from './ledger';
import { spendPinToken } from './pin';

const MINIMUM_TRANSFER = 10_000;
const MINIMUM_WITHDRAWAL = 10_000;
const PAYOUT_BANKS = ['BCA', 'Mandiri'];

const processing = defineState(() => ({ pendingAnswers: 0 }));

/** What is confirmed from now on stays "PENDING" for that many questions about it. */
export function delayProcessing(shop: Shop, pendingAnswers: number): void {
  processing(shop).pendingAnswers = pendingAnswers;
}

/**
 * Does nothing unless the activity is waiting, confirmed and no delay is left, so it can be called
 * again at any time. The order's deposit is confirmed before the activity counts as accepted.
 */
function settle(shop: Shop, activity: DepositActivity): void {
  if (activity.status !== 'PENDING' || !activity.isConfirmed || processing(shop).pendingAnswers > 0) return;
  const order = activity.orderCode ? orderByCode(shop, activity.orderCode) : undefined;
  if (order && !order.deposit?.isConfirmed) confirmDeposit(shop, order);
  activity.status = 'ACCEPTED';
}

function confirm(shop: Shop, activity: DepositActivity): DepositActivity {
  activity.isConfirmed = true;
  settle(shop, activity);
  return activity;
}

/**
 * Adds the amount back without looking at the status, so callers must rule out an activity that is
 * already cancelled, or it would be paid back twice.
 */
function refund(shop: Shop, activity: DepositActivity): void {
  activity.status = 'CANCELED';
  changeBalance(shop, activity, activity.value);
}

onOrderCancelled((shop, { code }) => {
  for (const activity of allActivities(shop)) {
    // Accepted payments are refunded too, as the money was taken when the activity was opened.
    if (activity.orderCode === code && activity.status !== 'CANCELED') refund(shop, activity);
  }
});

export function askAbout(shop: Shop, member: Member, id: string): DepositActivity {
  const activity = requireActivity(shop, member, id);
  // Settling comes before the count goes down. With a delay of 1, the first question lowers it to
  // 0 and still answers PENDING, and the second answers ACCEPTED.
  settle(shop, activity);
  if (activity.status === 'PENDING' && processing(shop).pendingAnswers > 0)
    processing(shop).pendingAnswers -= 1;
  return activity;
}

const notWaiting = () =>
  new ShopError('DEPOSIT_ACTIVITY_NOT_PENDING', 'Aktivitas deposit ini tidak lagi menunggu konfirmasi.', {
    status: 409,
  });

/** Accepting an accepted activity again moves nothing. */
export function acceptActivity(shop: Shop, member: Member, id: string, token: string): DepositActivity {
  const activity = requireActivity(shop, member, id);
  // The activity's type picks the intention: a SHOPPING activity needs a token for
  // DEPOSIT_SHOPPING.
  spendPinToken(shop, member, token, `DEPOSIT_${activity.type}`);
  if (activity.status === 'CANCELED') throw notWaiting();
  return confirm(shop, activity);
}

export function cancelActivity(shop: Shop, member: Member, id: string): DepositActivity {
  const activity = requireActivity(shop, member, id);
  if (activity.status !== 'PENDING') throw notWaiting();
  // The order gives up its deposit as well, so it does not go on counting money that returns to
  // the balance.
  if (activity.orderCode) withdrawDeposit(orderByCode(shop, activity.orderCode));
  refund(shop, activity);
  return activity;
}

/** Pays out the branch's whole balance. */
export function withdraw(
  shop: Shop,
  member: Member,
  input: DepositActivityAddDepositActivityWithdrawalInput,
) {
  const { bankAccountOwner: owner, bankAccountNumber: number } = input;
  spendPinToken(shop, member, input.pinToken, 'DEPOSIT_WITHDRAWAL');
  const branch = findBranch(input.branchId);
  if (!branch) throw notFound('Cabang tidak ditemukan.');
  // The input names the bank in capitals, so MANDIRI finds "Mandiri". A bank that is not in the
  // list leaves this undefined and is refused below.
  const bankName = PAYOUT_BANKS.find((name) => name.toUpperCase() === input.bank);
  if (!bankName || !owner.trim() || !/^\d+$/.test(number)) {
    throw new ShopError('DEPOSIT_INVALID_BANK_ACCOUNT', 'Rekening tujuan tidak valid.');
  }
  // One waiting withdrawal per branch; a waiting payment for an order does not stand in the way.
  if (pendingAt(shop, member, branch.id).some(({ type }) => type === 'WITHDRAWAL')) {
    throw new ShopError('DEPOSIT_WITHDRAWAL_PENDING', 'Masih ada penarikan saldo yang menunggu konfirmasi.');
  }
  const { value, isUserWithdrawable } = balanceAt(shop, member, branch);
  if (!isUserWithdrawable || value < MINIMUM_WITHDRAWAL) {
    throw new ShopError('DEPOSIT_NOT_WITHDRAWABLE', 'Saldo deposit tidak dapat ditarik.');
  }
  const withdrawal = { bankName, owner, number };
  // The arguments run first, so the balance is down to zero before the withdrawal is confirmed.
  return confirm(
    shop,
    openActivity(shop, { memberId: member.id, branch, type: 'WITHDRAWAL', value, withdrawal }),
  );
}

/**
 * Calls `place` only for a good token and a balance at that branch, then pays what the balance can. What is left
 * to transfer is never below the minimum, so a very small order takes nothing and has no activity.
 */
export function payOrderByDeposit(
  shop: Shop,
  { member, token, branch }: { member: Member; token: string; branch: Branch },
  place: () => Order,
): { order: Order; depositActivityId?: string } {
  spendPinToken(shop, member, token, 'DEPOSIT_SHOPPING');
  // Token and balance are both tested before `place` runs, because placing takes stock and empties
  // the cart, and nothing here would undo that.
  const balance = balanceAt(shop, member, branch).value;
  if (balance <= 0) throw new ShopError('DEPOSIT_BALANCE_EMPTY', 'Saldo deposit Anda tidak mencukupi.');

  const order = place();
  const total = totalOf(order);
  // For 150,000 with a balance of 145,000 this gives min(145,000, 140,000) = 140,000, leaving
  // 10,000 to transfer. With a balance of 100,000 all of it is used and 50,000 remains.
  const value = total <= balance ? total : Math.min(balance, total - MINIMUM_TRANSFER);
  // Set before the activity is confirmed, since `settle` looks at the order's deposit to see
  // whether it still has to confirm it.
  order.deposit = { amount: value, isConfirmed: false };
  if (value <= 0) {
    confirmDeposit(shop, order);
    return { order };
  }
  const draft = { memberId: member.id, branch, type: 'SHOPPING', value, orderCode: order.code } as const;
  return { order, depositActivityId: confirm(shop, openActivity(shop, draft)).id };
}
