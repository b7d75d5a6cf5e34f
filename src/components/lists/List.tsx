import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type Ref, useMemo } from 'react';
import { ListCell } from './ListCell';
import { type RefreshProps, refreshControl } from './refreshControl';

export type ListHandle<Item> = FlashListRef<Item>;

export interface ListProps<Item>
  extends Omit<FlashListProps<Item>, keyof RefreshProps | 'refreshControl'>,
    RefreshProps {
  ref?: Ref<ListHandle<Item>>;
  /** A sticky row stays at the top until the next one takes its place. */
  isSticky?: (item: Item) => boolean | undefined;
}

// Rows that arrive above the visible ones (a refresh, a late section) must show, not push the view down.
const KEEP_OFFSET = { disabled: true };

/** The virtualised list. It fills its parent and reuses its rows' views. */
export function List<Item>({
  onRefresh,
  refreshing,
  refreshColor,
  progressViewOffset,
  isSticky,
  ...props
}: ListProps<Item>) {
  const { data } = props;
  const stickyHeaderIndices = useMemo(
    () => isSticky && data?.flatMap((item, index) => (isSticky(item) ? [index] : [])),
    [data, isSticky],
  );
  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      maintainVisibleContentPosition={KEEP_OFFSET}
      stickyHeaderIndices={stickyHeaderIndices}
      CellRendererComponent={ListCell}
      {...props}
      refreshControl={refreshControl({ onRefresh, refreshing, refreshColor, progressViewOffset })}
    />
  );
}
