/*
 * Shows the watchlist in one of two looks chosen by `FeatureFlags.watchlist`: a two-column grid of
 * product cards, or a single column of legacy rows. `useWatchlistScreen` owns the data, paging,
 * removal and messages, and the code here maps that state onto views. A skeleton stands in until a
 * first page exists, and a failure replaces list and skeleton alike with a retry view. The dialog,
 * toast and stock sheets are mounted outside that choice, so the refs the hook calls have a target
 * in each of these states.
 */
import { StyleSheet, View } from 'react-native';
import { AlertMessage } from '@/components/dialogs/AlertMessage';
import { MessageDialog } from '@/components/dialogs/MessageDialog';
import { RetryView } from '@/components/feedback/RetryView';
import { useBaseScreen } from '@/components/hooks/useBaseScreen';
import { Container } from '@/components/layout/Container';
import { CustomHeader } from '@/components/layout/CustomHeader';
import { List } from '@/components/lists/List';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ProductItemShimmerView } from '@/features/product/cards/ProductItemShimmerView';
import { ProductItemView, ProductItemViewType } from '@/features/product/cards/ProductItemView';
import type { WatchlistEntry } from '@/features/product/lists/useGetWatchlist';
import { StockSheets } from '@/features/stock/StockSheets';
import { useBarMetrics } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { cardStyles } from '../cardStyles';
import { ItemWatchList2, WatchlistPlaceHolder } from './legacy/ItemWatchList2';
import { LegacyWatchlistEmpty } from './legacy/LegacyWatchlistEmpty';
import { WatchlistLimitBox } from './legacy/RectangleBox';
import { RemoveWatchedSheet } from './RemoveWatchedSheet';
import { useWatchlistScreen } from './useWatchlistScreen';
import { WatchlistEmpty } from './WatchlistEmpty';

export function Watchlistscreen2() {
  const { navBarPaddingBottom } = useBarMetrics();
  const { isScreenReady } = useBaseScreen('Watchlistscreen2');
  const screen = useWatchlistScreen();
  const { entries, entryToRemove } = screen;
  const isGrid = FeatureFlags.watchlist;
  const Empty = isGrid ? WatchlistEmpty : LegacyWatchlistEmpty;

  // Both looks call the same handlers, so a tap behaves alike in either. The delete handler gets
  // the whole entry and only opens the confirmation sheet; the removal itself starts from that
  // sheet.
  const _renderItemCard = ({ item }: { item: WatchlistEntry }) =>
    isGrid ? (
      <View style={[styles.cell, cardStyles.wide]}>
        <ProductItemView
          type={ProductItemViewType.Watchlist}
          data={item}
          onPress={screen._onPressProduct}
          onAddToCartPress={screen._onPressMoveToCart}
          onRemovePress={screen._onPressDelete}
          onShowInfoStock={screen.showStock}
        />
      </View>
    ) : (
      <ItemWatchList2
        item={item}
        onPressProduct={screen._onPressProduct}
        onPressMoveToCart={screen._onPressMoveToCart}
        onPressRemove={screen._onPressDelete}
      />
    );

  // Undefined entries mean that no page has arrived, which gives the skeleton, while an empty
  // array is a loaded list and gives `Empty`. The limit box needs at least one entry because
  // `LegacyWatchlistEmpty` draws its own. `paddingBottom` wins over the grid's `padding`, hence
  // the margin is added again: a bar padding of 24 gives 29 in the grid and 24 in the legacy list.
  const body = entries ? (
    <>
      {!isGrid && entries.length > 0 && <WatchlistLimitBox containerStyle={styles.limit} />}
      <List
        {...screen.pull}
        testID="listWatchlist"
        data={entries}
        numColumns={isGrid ? 2 : 1}
        renderItem={_renderItemCard}
        onEndReached={screen.loadMore}
        onEndReachedThreshold={0.5}
        ListEmptyComponent={<Empty onPress={screen._onPressGotoHome} />}
        contentContainerStyle={[
          isGrid && styles.grid,
          { paddingBottom: navBarPaddingBottom + (isGrid ? CARD_MARGIN : 0) },
        ]}
      />
    </>
  ) : (
    <Skeleton isGrid={isGrid} />
  );

  // Failure is tested before readiness, so a retry view need not wait for the screen to be ready.
  // The removal sheet exists just while `entryToRemove` is set; cancelling or a successful removal
  // clears it.
  return (
    <Container style={cardStyles.ground}>
      <CustomHeader title={screen.title} />
      {screen.failure ? <RetryView {...screen.failure} /> : isScreenReady && body}
      {entryToRemove && (
        <RemoveWatchedSheet
          name={entryToRemove.group?.name ?? ''}
          isLoading={screen.isRemoving}
          onRemove={() => screen.remove(entryToRemove.id)}
          onClose={screen.cancelRemoval}
        />
      )}
      <StockSheets ref={screen.stockSheets} toast={screen.toast} />
      <MessageDialog ref={screen.dialog} />
      <AlertMessage ref={screen.toast} />
    </Container>
  );
}

/**
 * Cells of half the width wrap into two rows of two, matching the grid. Whatever does not fit the
 * screen is cut off, as the skeleton does not scroll.
 */
function Skeleton({ isGrid }: { isGrid: boolean }) {
  return (
    <View style={[styles.skeleton, isGrid && [styles.grid, styles.wrap]]}>
      {isGrid
        ? [1, 2, 3, 4].map((key) => (
            <View key={key} style={[styles.cell, styles.half]}>
              <ProductItemShimmerView />
            </View>
          ))
        : [1, 2, 3, 4, 5].map((key) => <WatchlistPlaceHolder key={key} />)}
    </View>
  );
}

/**
 * Used on the grid and on each cell, so the gaps come out equal: 5 + 5 = 10 at the screen's edge
 * and 5 + 5 = 10 between two neighbours.
 */
const CARD_MARGIN = 5;

const styles = StyleSheet.create({
  grid: { padding: CARD_MARGIN },
  cell: { padding: CARD_MARGIN },
  limit: { margin: theme.space.small },
  skeleton: { flex: 1, overflow: 'hidden' },
  wrap: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start' },
  half: { width: '50%' },
});
