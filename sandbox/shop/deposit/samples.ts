/*
 * Builds the deposit balances and activities that a new shop starts with. The ledger stores these
 * results as they are, without running them through `openActivity`, so the balances are written
 * with the waiting amounts already taken off. Payments are derived from the sample orders, so that
 * both sides agree on amount and state.
 */
import { BRANCHES, type Branch, DEFAULT_BRANCH, ONLINE_BRANCH } from '../branches';
import { DAY, HOUR, MINUTE } from '../catalogue/seed';
import { demoMemberId, type MemberKey } from '../members';
import { orderByCode } from '../orders/orders';
import { SAMPLE_ORDERS } from '../orders/samples';
import type { Shop } from '../shop';
import type { DepositActivity, DepositBalance } from './DepositActivity';

/** In the order of the menu's cards. The dealer has deposit but no PIN. */
const BALANCES: [member: MemberKey, branchId: string, value: number, isUserWithdrawable?: boolean][] = [
  ['verified', DEFAULT_BRANCH.id, 145_000],
  ['verified', ONLINE_BRANCH.id, 2_500_000],
  ['verified', 'br-bandung', 10_000],
  ['verified', 'br-surabaya', 9_999],
  ['verified', 'br-tangerang', 75_000, false],
  ['pinBlocked', ONLINE_BRANCH.id, 320_000],
  ['dealer', ONLINE_BRANCH.id, 1_250_000],
];

/**
 * The filter finds the one branch with that id; an unknown id would add no balance instead of
 * failing.
 */
export const seedBalances = (): DepositBalance[] =>
  BALANCES.flatMap(([member, branchId, value, isUserWithdrawable = true]) =>
    BRANCHES.filter(({ id }) => id === branchId).map((branch) => ({
      memberId: demoMemberId(member),
      branch,
      value,
      isUserWithdrawable,
    })),
  );

const ACCOUNT = { bankName: 'BCA', owner: 'Budi Santoso', number: '5550123456' };

type Plan = Omit<DepositActivity, 'id'>;

/** Three pages within the last week, then one every four days until past the 90 that can be asked for. */
function historyAt(shop: Shop, branch: Branch): Plan[] {
  // Ages from 1 hour up to about 5.1 days, in steps of 5 hours 17 minutes.
  const recent = Array.from({ length: 24 }, (_, index) => HOUR + index * (5 * HOUR + 17 * MINUTE));
  // Ages of 8, 12, 16 days and so on up to 100.
  const older = Array.from({ length: 24 }, (_, index) => (8 + index * 4) * DAY);
  // The remainders vary the rows without randomness, so each shop gets the same history. Row 1 is
  // worth 25,000 + 7 × 15,000 = 130,000, and values run from 25,000 to 190,000.
  return [...recent, ...older].map((age, index) => ({
    memberId: demoMemberId('verified'),
    branch,
    createdAt: shop.now() - age,
    status: index % 5 === 3 ? 'CANCELED' : 'ACCEPTED',
    value: 25_000 + ((index * 7) % 12) * 15_000,
    ...(index % 3 === 1
      ? { type: 'WITHDRAWAL', withdrawal: ACCOUNT }
      : { type: 'SHOPPING', orderCode: `INV${69_900 - index * 13}` }),
  }));
}

export function seedActivities(shop: Shop): Plan[] {
  const payments = [SAMPLE_ORDERS.depositPending, SAMPLE_ORDERS.depositAndTransfer, SAMPLE_ORDERS.depositPaid]
    .map((code) => orderByCode(shop, code))
    .map(
      ({ memberId, branch, createdAt, code, deposit }): Plan => ({
        memberId,
        branch,
        createdAt,
        type: 'SHOPPING',
        status: deposit?.isConfirmed ? 'ACCEPTED' : 'PENDING',
        value: deposit?.amount ?? 0,
        orderCode: code,
      }),
    );
  // The 200,000 is on top of the member's online balance above, not part of it.
  const waitingWithdrawal = (member: MemberKey, owner: string): Plan => ({
    memberId: demoMemberId(member),
    branch: ONLINE_BRANCH,
    createdAt: shop.now() - 3 * HOUR,
    type: 'WITHDRAWAL',
    status: 'PENDING',
    value: 200_000,
    withdrawal: { ...ACCOUNT, owner },
  });
  // The order decides the ids in the ledger: 48 history rows take dep-5001 to dep-5048, then come
  // three payments and two withdrawals.
  return [
    ...historyAt(shop, DEFAULT_BRANCH),
    ...payments,
    waitingWithdrawal('verified', ACCOUNT.owner),
    waitingWithdrawal('pinBlocked', 'Lina Marlina'),
  ];
}
