import { StyleSheet } from 'react-native';
import type { FlatListGenericMediator } from '@/components/lists/FlatListGenericView';
import { ListSectionStyles } from '@/components/lists/ListSectionStyles';
import { DepositPinSetupView } from '@/features/deposit/pin-prompt/DepositPinSetupView';
import { MemberPinStatus } from '@/features/member/pin/MemberPinStatus';
import type { DepositActivityFragment } from '@/graphql/generated/operations';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { theme } from '@/theme/theme';
import { MenuDepositHistoryItem } from './activities/MenuDepositHistoryItem';
import {
  LoadFailureView,
  MenuDepositHistoryEmptyView,
  MenuDepositHistorySectionPlaceholder,
  SectionFooterView,
  WaitingConfirmationSectionPlaceholderView,
  WaitingConfirmationSectionView,
} from './activities/sectionViews';
import { MenuDepositBalanceView, MenuDepositBalanceViewPlaceholder } from './balances/MenuDepositBalanceView';
import { MenuDepositFilterView } from './filter/MenuDepositFilterView';
import { isPinUnusable, RowKind } from './menuRows';
import type { DepositMenu } from './useDepositScreen';

const FIXED: FlatListGenericMediator[] = [
  { id: RowKind.balancesPlaceholder, onRender: () => <MenuDepositBalanceViewPlaceholder /> },
  { id: RowKind.waitingPlaceholder, onRender: () => <WaitingConfirmationSectionPlaceholderView /> },
  { id: RowKind.waitingFooter, onRender: () => <SectionFooterView /> },
  { id: RowKind.historyPlaceholder, onRender: () => <MenuDepositHistorySectionPlaceholder /> },
  { id: RowKind.historyEmpty, onRender: () => <MenuDepositHistoryEmptyView /> },
  { id: RowKind.historyFooter, onRender: () => <SectionFooterView /> },
  {
    id: RowKind.historyItem,
    onRender: (activity: DepositActivityFragment) => (
      <MenuDepositHistoryItem testID={`viewHistoryitem${activity.id}`} data={activity} />
    ),
  },
];

export function menuMediators(menu: DepositMenu): FlatListGenericMediator[] {
  const { balances = [], pinStatus } = menu;
  const selectedIndex = balances.findIndex(({ branch }) => branch?.id === menu.branchId);
  return [
    ...FIXED,
    {
      id: RowKind.balances,
      onRender: () => (
        <MenuDepositBalanceView
          depositData={balances}
          activeIndex={Math.max(0, selectedIndex)}
          isDisable={isPinUnusable(pinStatus)}
          onPressWithDraw={(branch) => branch && menu.openSheet({ kind: 'withdraw', branchId: branch.id })}
          onPressChangeBranch={menu.changeBranch}
        />
      ),
    },
    {
      id: RowKind.pinPrompt,
      onRender: () => (
        <DepositPinSetupView
          isSetup={pinStatus === MemberPinStatus.NotFound}
          email={menu.email}
          onSendPress={menu.setUpPin}
          style={[styles.prompt, ListSectionStyles.sectionView]}
        />
      ),
    },
    {
      id: RowKind.pinFailure,
      onRender: () => (
        <LoadFailureView message={translate('deposit_pin.status_unknown')} onRetry={menu.readPinStatus} />
      ),
    },
    {
      id: RowKind.waitingHeader,
      onRender: () => <WaitingConfirmationSectionView isDepositActive={!isPinUnusable(pinStatus)} />,
    },
    {
      id: RowKind.waitingFailure,
      onRender: () => <LoadFailureView onRetry={menu.reloadPending} />,
    },
    {
      id: RowKind.waitingItem,
      onRender: (activity: DepositActivityFragment) => (
        <MenuDepositHistoryItem
          testID={`viewWaitingConfirmation${activity.id}`}
          data={activity}
          isDisableConfirm={isPinUnusable(pinStatus)}
          onPressCancel={menu.askToCancel}
          onPressConfirm={menu.confirmActivity}
        />
      ),
    },
    {
      id: RowKind.historyFailure,
      onRender: () => <LoadFailureView onRetry={() => menu.applyFilter(menu.filter)} />,
    },
    {
      id: RowKind.filter,
      onRender: () => (
        <MenuDepositFilterView
          filter={menu.filter}
          onPressDateFilter={() => menu.openSheet({ kind: 'dateFilter' })}
          onPressStatusFilter={() => menu.openSheet({ kind: 'typeFilter' })}
          onClearFilter={() => menu.applyFilter({})}
        />
      ),
    },
  ];
}

const styles = StyleSheet.create({ prompt: { padding: theme.space.large, backgroundColor: Colors.white } });
