/*
 * Lays out a product list's cards in rows of one or two, with a head, an empty state and a footer.
 * Products, or placeholders while loading, are cut into rows; each row is one item of the list,
 * and `cardOf` picks the card for each cell. Loading, paging and refreshing belong to the list
 * model, and marks and actions come from the parent, so the grid only derives what it shows.
 */
import { type ReactElement, type Ref, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/components/feedback/loaders';
import { RetryView } from '@/components/feedback/RetryView';
import { List, type ListHandle, type ListProps } from '@/components/lists/List';
import { useDrawDistance } from '@/components/lists/useDrawDistance';
import { Chunk } from '@/components/utils/Chunk';
import { ALL_FILTER, PLP_CATEGORY_HEIGHT } from '@/config/constants';
import { FeatureFlags } from '@/config/FeatureFlags';
import { ProductType } from '@/config/ProductType';
import type { EventEntry } from '@/features/product/model/converters';
import type { ProductListEntry } from '@/features/product/model/ProductUi';
import { useBottomPadding } from '@/theme/Metrics';
import { theme } from '@/theme/theme';
import { isEventType, isLaunchType } from '../context/listTypes';
import { useFilterData, useSearchData } from '../context/ProductListProvider';
import { EventPhase, eventPhaseOf } from '../events/EventPhase';
import { EventCard, ListCard } from './cards';
import { ProductPlaceHolderView } from './ProductPlaceHolderView';
import type { CardActions } from './useCardActions';
import type { ProductListModel } from './useProductList';

type Cell = ProductListEntry | EventEntry | 'placeholder';
export type Row = Cell[];

interface Props extends Pick<ListProps<Row>, 'onScroll'> {
  ref: Ref<ListHandle<Row>>;
  type: ProductType;
  list: ProductListModel;
  placeholderCount: number;
  marks: Readonly<Record<string, boolean | undefined>>;
  actions: CardActions;
  head: ReactElement;
  whenEmpty: ReactElement | null;
}

/**
 * Rows go by their position, as placeholders have no id from which to make a key.
 */
const keyOfRow = (_row: Row, index: number) => String(index);

/**
 * `ref` and `onScroll` are left in `scroll` and reach the List through the spread.
 */
export function ProductGrid({
  type,
  list,
  placeholderCount,
  marks,
  actions,
  head,
  whenEmpty,
  ...scroll
}: Props) {
  const bottomPadding = useBottomPadding(theme.space.small);
  const { isLoading } = list;
  // An empty `listProducts` still wins; only null or undefined falls through to the event's
  // products.
  const products = list.listProducts ?? list.eventProducts;
  const productCount = products?.length ?? 0;
  // A single column is for launch lists in the older layout, and only once loaded: their
  // placeholders still stand in twos.
  const columns = !FeatureFlags.plp && isLaunchType(type) && !isLoading ? 1 : 2;
  // Five products in two columns make rows of 2, 2 and 1. The memo keeps the rows' identity when
  // only marks or scrolling props change.
  const rows = useMemo(
    () => Chunk<Cell>(isLoading ? Array(placeholderCount).fill('placeholder') : (products ?? []), columns),
    [isLoading, placeholderCount, products, columns],
  );

  const drawDistance = useDrawDistance(!isLoading);

  // The hook comes first in the chain, so that `&&` cannot skip it. True when a keyword on the
  // default list finds exactly one product.
  const isSkuSearch = Boolean(useSearchData()?.keyword) && type === ProductType.DEFAULT && productCount === 1;
  const { stocks } = useFilterData();
  // ALL_FILTER among the chosen stocks lifts the restriction, so the cards get undefined, just as
  // when none is chosen.
  const filterStocks = stocks?.length && !stocks.some(({ id }) => id === ALL_FILTER) ? stocks : undefined;

  // Buying is held back only in a flash sale whose detail is present and whose phase is not
  // `started`.
  const { eventDetail } = list;
  // The goods of a regular event sell at any time.
  const canBuy =
    type !== ProductType.FLASH_SALE ||
    !eventDetail ||
    eventPhaseOf(eventDetail.schedule) === EventPhase.started;

  function cardOf(cell: Cell | undefined) {
    // The right cell of a last, odd row is undefined. Its empty view still takes half the width,
    // so the left card does not stretch.
    if (!cell) return null;
    // Has to be ruled out before the next line, because `in` throws on a string.
    if (cell === 'placeholder') return <ProductPlaceHolderView />;
    if ('event' in cell) return <EventCard product={cell} {...{ type, actions, canBuy }} />;
    // A mark overrides the loaded flag even when it is false; only a missing one falls back to the
    // product.
    const isWatched = marks[cell.id] ?? cell.isWatched;
    return <ListCard product={cell} {...{ type, actions, isWatched, isSkuSearch, filterStocks }} />;
  }

  // Leaves the category strip's height free above the head, except in event lists. It also offsets
  // the refresh spinner, which would otherwise appear behind the strip.
  const topBand = isEventType(type) ? 0 : PLP_CATEGORY_HEIGHT;
  // A next page alone does not bring up the loading indicator in the footer: there must be at
  // least two products too.
  return (
    <List
      {...scroll}
      {...list.pullToRefresh}
      testID="listProducts"
      data={rows}
      drawDistance={drawDistance}
      keyExtractor={keyOfRow}
      renderItem={({ item: [left, right] }) => (
        <View style={styles.row}>
          <View testID="viewProductCell" style={styles.cell}>
            {cardOf(left)}
          </View>
          {columns === 2 && (
            <View testID="viewProductCell" style={styles.cell}>
              {cardOf(right)}
            </View>
          )}
        </View>
      )}
      ListHeaderComponent={<View style={{ paddingTop: topBand }}>{head}</View>}
      ListEmptyComponent={whenEmpty}
      ListFooterComponent={
        <View style={[styles.footer, bottomPadding]}>
          {list.hasNextPage && productCount > 1 && <LoadingIndicator testID="viewLoadingMore" />}
          {list.pageFailure && <RetryView {...list.pageFailure} />}
        </View>
      }
      progressViewOffset={topBand}
      scrollEventThrottle={16}
      onEndReachedThreshold={0.3}
      onEndReached={list.loadNextPage}
    />
  );
}

/**
 * The spacing adds up: 5 + 5 = 10 between cells, and 7 + 5 = 12 at the sides.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 7 },
  cell: { flex: 1, margin: 5 },
  footer: { paddingTop: theme.space.small },
});
