/*
 * Serves the deposit of a member: the PIN, balances per branch, pending and past activities, and
 * withdrawals. Resolvers are wrapped in `forMember`, which hands them the shop and the signed-in
 * member, so the ledger is always asked on behalf of that member. The rules live in the shop's
 * deposit modules; what happens here is the conversion of branches, balances and activities. The
 * PIN steps build on each other, with tokens obtained in one call and spent in a later one.
 */
import type {
  MutationAcceptDepositActivityArgs,
  MutationAddDepositActivityWithdrawalArgs,
  MutationAddPinArgs,
  MutationAddPinTokenArgs,
  MutationAddPinVerificationArgs,
  MutationCancelDepositActivityArgs,
  QueryAllHistoryDepositActivitiesArgs,
  QueryAllPendingDepositActivitiesArgs,
  QueryDepositBalanceByBranchIdArgs,
  QueryProcessingDepositByIdArgs,
} from '@/graphql/generated/schema';
import type { Area, Context } from '../http/area';
import type { Branch } from '../shop/branches';
import type { DepositActivity, DepositBalance } from '../shop/deposit/DepositActivity';
import { balancesOf, pendingAt, searchHistory } from '../shop/deposit/ledger';
import {
  createPin,
  pinStatusOf,
  sendPinCode,
  tradeCodeForToken,
  tradePinForToken,
} from '../shop/deposit/pin';
import {
  acceptActivity,
  askAbout,
  cancelActivity,
  delayProcessing,
  withdraw,
} from '../shop/deposit/spending';
import type { Member } from '../shop/members';
import type { Shop } from '../shop/shop';
import { requireMember } from '../shop/tokens';
import { connectionOf } from './paging';

/**
 * For lists whose queries bring no paging of their own: they are answered as one page of up to 100
 * entries.
 */
const UNPAGED = { limit: 100 };

/**
 * Passes on just the id and the city, so the other fields of a branch stay out of the answer.
 */
const toBranch = ({ id, city }: Branch) => ({ id, name: city });

const toBalance = (balance: DepositBalance) => ({ ...balance, branch: toBranch(balance.branch) });

/**
 * The three fields are taken out first so that the rest can be spread without their raw form. The
 * order code serves as both id and code. An activity without an order or a withdrawal keeps its
 * empty value there, because `&&` stops at it.
 */
const toActivity = ({ branch, orderCode, withdrawal, ...activity }: DepositActivity) => ({
  ...activity,
  branch: toBranch(branch),
  order: orderCode && { id: orderCode, code: orderCode },
  withdrawal: withdrawal && {
    bank: { idv1: withdrawal.bankName.toUpperCase(), name: withdrawal.bankName },
    bankAccount: withdrawal,
  },
});

/**
 * The id comes from the member, so it stays the same while the status changes.
 */
const toPin = (shop: Shop, member: Member) => ({ id: `pin-${member.id}`, status: pinStatusOf(shop, member) });

/**
 * Turns a function of shop, member and arguments into a resolver. `requireMember` runs before
 * `resolve` is called, so no deposit function starts without a member, and a new resolver gets the
 * same check by being wrapped.
 */
const forMember =
  <Args>(resolve: (shop: Shop, member: Member, args: Args) => unknown) =>
  (args: Args, context: Context) =>
    resolve(context.shop, requireMember(context), args);

export const depositArea: Area = {
  resolvers: {
    currentAuthenticatedMemberPIN: forMember(toPin),
    addPINVerificationCode: forMember((shop, member) => {
      // The code is sent before the outbox is counted, and the order matters for the id: an outbox
      // that then holds 3 messages gives `pin-code-3`.
      sendPinCode(shop, member);
      return { id: `pin-code-${shop.outbox.length}` };
    }),
    addPINVerification: forMember((shop, member, { requestBody }: MutationAddPinVerificationArgs) => ({
      token: tradeCodeForToken(shop, member, requestBody.code),
    })),
    addPINToken: forMember((shop, member, { requestBody }: MutationAddPinTokenArgs) => ({
      token: tradePinForToken(shop, member, requestBody.pin, requestBody.intention),
    })),
    addPIN: forMember((shop, member, { requestBody }: MutationAddPinArgs) => {
      // The PIN is created before `toPin` reads the status, so the answer shows the new state.
      createPin(shop, member, requestBody.pin, requestBody.token);
      return toPin(shop, member);
    }),

    allDepositBalances: forMember((shop, member) =>
      connectionOf(balancesOf(shop, member), UNPAGED, toBalance),
    ),
    depositBalanceByBranchId: forMember((shop, member, { branchId }: QueryDepositBalanceByBranchIdArgs) => {
      // Only the balances of this member are searched, so a branch without one gives null, not an
      // error.
      const balance = balancesOf(shop, member).find(({ branch }) => branch.id === branchId);
      return balance ? toBalance(balance) : null;
    }),
    allPendingDepositActivities: forMember(
      (shop, member, { branchId }: QueryAllPendingDepositActivitiesArgs) =>
        connectionOf(pendingAt(shop, member, branchId), UNPAGED, toActivity),
    ),
    allHistoryDepositActivities: forMember((shop, member, args: QueryAllHistoryDepositActivitiesArgs) =>
      connectionOf(searchHistory(shop, member, args), args, toActivity),
    ),
    processingDepositById: forMember((shop, member, { id }: QueryProcessingDepositByIdArgs) =>
      toActivity(askAbout(shop, member, id)),
    ),
    cancelDepositActivity: forMember((shop, member, { requestBody }: MutationCancelDepositActivityArgs) =>
      toActivity(cancelActivity(shop, member, requestBody.id)),
    ),
    acceptDepositActivity: forMember((shop, member, { requestBody }: MutationAcceptDepositActivityArgs) =>
      toActivity(acceptActivity(shop, member, requestBody.id, requestBody.token)),
    ),
    addDepositActivityWithdrawal: forMember(
      (shop, member, { requestBody }: MutationAddDepositActivityWithdrawalArgs) =>
        toActivity(withdraw(shop, member, requestBody)),
    ),
  },
  controls: {
    // A control, not a resolver: it receives the shop directly and needs no member, so the delay
    // is set for the shop and not for one person.
    delayDepositProcessing: (shop, { answers }: { answers: number }) => delayProcessing(shop, answers),
  },
};
