import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { FlatListGenericView } from '@/components/lists/FlatListGenericView';
import { ListSectionStyles } from '@/components/lists/ListSectionStyles';
import { translate } from '@/i18n/translator';
import { useBottomPadding } from '@/theme/Metrics';
import { LoadFailureView } from './activities/sectionViews';
import { MenuDepositEmpty } from './MenuDepositEmpty';
import { MenuSheets } from './MenuSheets';
import { menuMediators } from './menuMediators';
import { menuRows } from './menuRows';
import { useDepositScreen } from './useDepositScreen';

export function DepositScreen() {
  const bottomPadding = useBottomPadding();
  const { isScreenReady } = useBaseScreen('DepositScreen');
  const menu = useDepositScreen();

  const withoutRows = menu.balances ? (
    <MenuDepositEmpty testID="viewEmpty" onPressStartShop={menu.startShopping} />
  ) : (
    <LoadFailureView onRetry={menu.refresh} />
  );

  return (
    <Container style={ListSectionStyles.rootContainer}>
      <CustomHeader title={translate('deposit.title')} />
      {isScreenReady && (
        <FlatListGenericView
          data={menuRows(menu)}
          registerMediator={menuMediators(menu)}
          isLoading={menu.isLoading}
          isLoadingMore={menu.isLoadingMore}
          onRefresh={menu.refresh}
          onLoadMore={menu.loadMore}
          flatListProps={{
            testID: 'listDeposit',
            ListEmptyComponent: withoutRows,
            contentContainerStyle: bottomPadding,
          }}
        />
      )}
      <MenuSheets menu={menu} />
      <AlertMessage ref={menu.toast} />
    </Container>
  );
}
