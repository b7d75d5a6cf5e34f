import { type FlatListGenericItem, flatlistGenerateKey } from '@/components/lists/FlatListGenericView';
import { MemberPinStatus } from '@/features/member/pin/MemberPinStatus';
import type { DepositMenu } from './useDepositScreen';

export const RowKind = {
  balances: 'DepositBalanceView',
  balancesPlaceholder: 'DepositBalanceViewPlaceholder',
  pinPrompt: 'DepositPinSetupView',
  pinFailure: 'DepositPinStatusFailureView',
  waitingHeader: 'WaitingConfirmationSectionView',
  waitingItem: 'WaitingConfirmationItemView',
  waitingFailure: 'WaitingConfirmationFailureView',
  waitingFooter: 'WaitingConfirmationSectionFooterView',
  waitingPlaceholder: 'WaitingConfirmationSectionPlaceholderView',
  filter: 'MenuDepositFilterView',
  historyItem: 'MenuDepositHistoryItem',
  historyEmpty: 'MenuDepositHistoryEmptyView',
  historyFailure: 'MenuDepositHistoryFailureView',
  historyFooter: 'MenuDepositHistorySectionFooterView',
  historyPlaceholder: 'MenuDepositHistorySectionPlaceholder',
} as const;

type Row = FlatListGenericItem;

const row = (kind: string, suffix: string | number = '', data?: unknown): Row => ({
  key: flatlistGenerateKey(kind, suffix),
  data,
});
const sticky = (kind: string): Row => ({ ...row(kind), isSticky: true });

const PLACEHOLDERS = [
  RowKind.balancesPlaceholder,
  RowKind.waitingPlaceholder,
  RowKind.historyPlaceholder,
].map((kind) => row(kind));

export const isPinUnusable = (status: MemberPinStatus | undefined) =>
  status === MemberPinStatus.Blocked || status === MemberPinStatus.NotFound;

function pinRows({ pinStatus, hasPinStatusFailed }: DepositMenu): Row[] {
  if (isPinUnusable(pinStatus)) return [row(RowKind.pinPrompt)];
  return hasPinStatusFailed ? [row(RowKind.pinFailure)] : [];
}

function waitingRows({ pending, hasPendingFailed, isAwaitingPending }: DepositMenu): Row[] {
  const isMissing = !pending && hasPendingFailed;
  if (!pending?.length && !isMissing) return isAwaitingPending ? [row(RowKind.waitingPlaceholder)] : [];
  const items = pending?.map((activity) => row(RowKind.waitingItem, activity.id, activity)) ?? [
    row(RowKind.waitingFailure),
  ];
  return [sticky(RowKind.waitingHeader), ...items, sticky(RowKind.waitingFooter)];
}

function historyRows({ history, hasHistoryFailed }: DepositMenu): Row[] {
  if (!history) {
    return hasHistoryFailed
      ? [sticky(RowKind.filter), row(RowKind.historyFailure)]
      : [row(RowKind.historyPlaceholder)];
  }
  const items = history.map((activity) => row(RowKind.historyItem, activity.id, activity));
  return [
    sticky(RowKind.filter),
    ...(items.length > 0 ? items : [row(RowKind.historyEmpty)]),
    sticky(RowKind.historyFooter),
  ];
}

export function menuRows(menu: DepositMenu): Row[] {
  if (!menu.balances?.length) {
    const hasAnswered = !menu.isLoadingBalances && (menu.balances || menu.haveBalancesFailed);
    return hasAnswered ? [] : PLACEHOLDERS;
  }
  // A new key after each load puts the carousel back on the selected branch.
  const balances = row(RowKind.balances, menu.balanceLoads);
  const first = menu.balances[0]?.branch;
  // Nothing is asked about an unnamed branch, so its placeholders would never go.
  if (!menu.branchId && !(first?.id && first.name)) return [balances];
  return [balances, ...pinRows(menu), ...waitingRows(menu), ...historyRows(menu)];
}
