/*
 * Holds the deposit balances and activities of a shop, both seeded from the samples. A balance is
 * what is free to use, so opening an activity lowers it at once, and whoever cancels one must add
 * the amount back with `changeBalance`. Balances are told apart by member and branch, and lookups
 * of activities go through the member's own list.
 */
import dayjs from 'dayjs';
import type { Branch } from '../branches';
import type { Member } from '../members';
import { notFound } from '../ShopError';
import { defineState, type Shop } from '../shop';
import type { DepositActivity } from './DepositActivity';
import { seedActivities, seedBalances } from './samples';

/**
 * The serial is the position in the list: the first activity is dep-5001. Ids stay unique as long
 * as activities are only appended and never removed.
 */
const idOf = (serial: number) => `dep-${5001 + serial}`;

const allBalances = defineState(seedBalances);

export const allActivities = defineState((shop): DepositActivity[] =>
  seedActivities(shop).map((plan, serial) => ({ ...plan, id: idOf(serial) })),
);

type Owner = Pick<Member, 'id'>;

export const balancesOf = (shop: Shop, member: Owner) =>
  allBalances(shop).filter(({ memberId }) => memberId === member.id);

/** Empty at a branch where the member has never had deposit. */
export const balanceAt = (shop: Shop, member: Owner, branch: Branch) =>
  balancesOf(shop, member).find((balance) => balance.branch.id === branch.id) ?? {
    memberId: member.id,
    branch,
    value: 0,
    isUserWithdrawable: true,
  };

export function setBalance(shop: Shop, member: Owner, branch: Branch, value: number): void {
  const balance = balanceAt(shop, member, branch);
  // `balanceAt` hands out a fresh object when nothing is stored, and a value set on that would be
  // lost. The test is by identity, so a stored balance is not added twice.
  if (!allBalances(shop).includes(balance)) allBalances(shop).push(balance);
  balance.value = value;
}

export function changeBalance(shop: Shop, { memberId, branch }: DepositActivity, change: number): void {
  const owner = { id: memberId };
  // A negative change lowers the balance. Nothing here stops it from going below zero, so callers
  // check the amount first.
  setBalance(shop, owner, branch, balanceAt(shop, owner, branch).value + change);
}

/** Records a waiting activity and takes its amount off the balance. */
export function openActivity(shop: Shop, draft: Omit<DepositActivity, 'id' | 'createdAt' | 'status'>) {
  // Taken before the push, while the length still equals the new activity's position.
  const id = idOf(allActivities(shop).length);
  const activity: DepositActivity = { ...draft, id, createdAt: shop.now(), status: 'PENDING' };
  allActivities(shop).push(activity);
  changeBalance(shop, activity, -activity.value);
  return activity;
}

/** Newest first. */
export const activitiesOf = (shop: Shop, member: Owner) =>
  allActivities(shop)
    .filter(({ memberId }) => memberId === member.id)
    .reverse()
    .sort((a, b) => b.createdAt - a.createdAt);

/**
 * The search covers only the member's own activities, so another member's id gets the same answer
 * as an unknown one.
 */
export function requireActivity(shop: Shop, member: Member, id: string): DepositActivity {
  const activity = activitiesOf(shop, member).find((each) => each.id === id);
  if (!activity) throw notFound('Aktivitas deposit tidak ditemukan.');
  return activity;
}

export const pendingAt = (shop: Shop, member: Member, branchId: string) =>
  activitiesOf(shop, member).filter(({ branch, status }) => branch.id === branchId && status === 'PENDING');

interface HistorySearch {
  branchId: string;
  type?: string | null;
  /** YYYY-MM-DD, both inclusive. */
  startDate?: string | null;
  endDate?: string | null;
}

export function searchHistory(shop: Shop, member: Member, search: HistorySearch): DepositActivity[] {
  const { branchId, type, startDate, endDate } = search;
  return activitiesOf(shop, member).filter((activity) => {
    // Dates in this format sort as text in calendar order, which is why plain string comparison
    // works below. The day is that of the process's time zone.
    const day = dayjs.unix(activity.createdAt).format('YYYY-MM-DD');
    return (
      activity.branch.id === branchId &&
      activity.status !== 'PENDING' &&
      (!type || activity.type === type) &&
      (!startDate || day >= startDate) &&
      (!endDate || day <= endDate)
    );
  });
}
