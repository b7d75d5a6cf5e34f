import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { translate } from '@/i18n/translator';
import { Colors } from '@/theme/Colors';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { FilterPurchaseHistory } from './FilterPurchaseHistory';
import { PurchaseDateFilterModal } from './PurchaseDateFilterModal';
import { PurchaseHistoryEmptyData } from './PurchaseHistoryEmptyData';
import { PurchaseHistoryItem, PurchaseHistoryItemPlaceholder } from './PurchaseHistoryItem';
import { StatusInvoiceFilterModal } from './StatusInvoiceFilterModal';
import { type HistoryRow, usePurchaseHistoryScreen } from './usePurchaseHistoryScreen';

const keyOf = (row: HistoryRow) => (typeof row === 'number' ? String(row) : row.code);
const kindOf = (row: HistoryRow) => typeof row;

export function PurchaseHistoryScreen() {
  const bottomPadding = useBottomPadding(theme.space.xs);
  const { isScreenReady } = useBaseScreen('PurchaseHistoryScreen');
  const { openOrder, ...history } = usePurchaseHistoryScreen();
  const failure = history.failure && <RetryView {...history.failure} />;

  const renderRow = useCallback(
    ({ item }: { item: HistoryRow }) =>
      typeof item === 'number' ? (
        <PurchaseHistoryItemPlaceholder />
      ) : (
        <PurchaseHistoryItem item={item} onPress={openOrder} />
      ),
    [openOrder],
  );

  return (
    <Container style={styles.screen}>
      <CustomHeader title={translate('navigation.history')} />
      {isScreenReady && (
        <>
          <FilterPurchaseHistory {...history.bar} />
          <List
            ref={history.list}
            data={history.rows}
            renderItem={renderRow}
            keyExtractor={keyOf}
            getItemType={kindOf}
            refreshing={history.isLoadingFirst}
            onRefresh={history.reload}
            onEndReached={history.loadMore}
            onEndReachedThreshold={0.1}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.cards, bottomPadding]}
            ListFooterComponent={
              history.isLoadingMore ? <LoadingIndicator /> : history.rows.length > 0 ? failure : null
            }
            ListEmptyComponent={
              failure ?? (
                <PurchaseHistoryEmptyData
                  type={history.isFiltering ? 'emptyResult' : 'emptyData'}
                  onPress={history.goShopping}
                />
              )
            }
          />
        </>
      )}
      <StatusInvoiceFilterModal {...history.statusSheet} />
      <PurchaseDateFilterModal {...history.dateSheet} />
      <AlertMessage ref={history.toast} />
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: Colors.gray10 },
  cards: { paddingTop: theme.space.xs },
});
